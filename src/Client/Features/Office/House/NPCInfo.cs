using System.Numerics;

namespace Veltrane.Client;

/// <summary>Somebody who stands beside a kind of room.</summary>
[LayoutRecord]
public sealed class NPCInfo
{
    public ZVMOfficeRoomTemplet.RoomType Type;

    /// <summary>From the middle of their place.</summary>
    public Vector2 Offset;

    /// <summary>BUNDLE@ASSET.</summary>
    public string BundleName = "";
}
