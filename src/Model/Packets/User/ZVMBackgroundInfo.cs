/*
 * Describes a background: its item, its music and the units placed on it.
 */
namespace ClientPacket.User;

public sealed partial class ZVMBackgroundInfo : ISerializable
{
    public int backgroundItemId;
    public int backgroundBgmId;
    public List<ZVMBackgroundUnitInfo> unitInfoList = [];
}
