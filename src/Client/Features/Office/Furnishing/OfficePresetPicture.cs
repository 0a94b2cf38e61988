using System.Numerics;

namespace Veltrane.Client;

/// <summary>A kept room in small, as it would be in the room that is being decorated.</summary>
public sealed class OfficePresetPicture : Component
{
    /// <summary>Cells along both sides of the room that fills the picture at the scale of the layout.</summary>
    const float CellsAtFullScale = 20;

    Vector3 fullScale;
    ZVMOfficePreset? shown;
    int shownIn;

    /// <summary>Switched off in the layout: nobody looks around in here.</summary>
    public ZVCOfficeBuilding m_Room = null!;
    public SceneObject m_objEmpty = null!;

    public void Show(ZVMOfficePreset preset, int roomID)
    {
        var isEmpty = ZVCOfficeManager.IsEmpryPreset(preset);
        m_objEmpty.SetActive(isEmpty);
        m_Room.Object.SetActive(!isEmpty);
        if (isEmpty || (ReferenceEquals(preset, shown) && roomID == shownIn) || ZVMOfficeRoomTemplet.Find(roomID) is not { } room)
        {
            return;
        }

        (shown, shownIn) = (preset, roomID);
        m_Room.Object.LocalScale = fullScale * CellsAtFullScale / (room.CellX + room.CellY);
        m_Room.SetRoomSize(room.CellX, room.CellY, room.CellZ, m_Room.TileSize);
        m_Room.m_RightWall.bInvertRequired = true;
        m_Room.Furnish(preset);
    }

    protected override void OnCreated() => fullScale = m_Room.Object.LocalScale;

    protected override void OnDestroyed() => m_Room.CleanUp();
}
