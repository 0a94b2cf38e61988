using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// A kept room in small, as it would be in the room that is being decorated. To furnish it takes milliseconds, so the pictures of a list
/// come one a frame.
/// </summary>
public sealed class OfficePresetPicture : Component
{
    /// <summary>Cells along both sides of the room that fills the picture at the scale of the layout.</summary>
    const float CellsAtFullScale = 20;

    static long lastFurnishing;

    Vector3 fullScale;
    (ZVMOfficePreset Preset, int RoomID)? wanted;
    (ZVMOfficePreset Preset, int RoomID)? shown;

    /// <summary>Switched off in the layout: nobody looks around in here.</summary>
    public ZVCOfficeBuilding m_Room = null!;
    public SceneObject m_objEmpty = null!;

    public void Show(ZVMOfficePreset preset, int roomID)
    {
        var isEmpty = ZVCOfficeManager.IsEmpryPreset(preset);
        wanted = isEmpty ? null : (preset, roomID);
        m_objEmpty.SetActive(isEmpty);
        m_Room.Object.SetActive(wanted is not null && wanted == shown);
    }

    protected override void OnCreated() => fullScale = m_Room.Object.LocalScale;

    protected override void OnFrame()
    {
        if (wanted is var (preset, roomID) && wanted != shown && lastFurnishing != Time.Frame)
        {
            (shown, lastFurnishing) = (wanted, Time.Frame);
            Furnish(preset, roomID);
        }
    }

    protected override void OnDestroyed() => m_Room.CleanUp();

    void Furnish(ZVMOfficePreset preset, int roomID)
    {
        if (ZVMOfficeRoomTemplet.Find(roomID) is { } room)
        {
            m_Room.Object.Show();
            m_Room.Object.LocalScale = fullScale * CellsAtFullScale / (room.CellX + room.CellY);
            m_Room.SetRoomSize(room.CellX, room.CellY, room.CellZ, m_Room.TileSize);
            m_Room.m_RightWall.bInvertRequired = true;
            m_Room.Furnish(preset);
        }
    }
}
