namespace Veltrane.Client;

/// <summary>One side of the house: its tiles, which scroll sideways.</summary>
public interface IOfficeMinimap
{
    SceneObject GetGameObject();

    ScrollView GetScrollRect();

    /// <summary>The section's left-most tile, to which its button scrolls.</summary>
    SceneObject? GetScrollTargetTileTransform(int sectionId);

    SceneObject? GetRightEndTileTransform();

    SceneObject? GetTileRectTransform(int roomId);

    float GetScrollRectContentOriginalWidth();

    void SetActive(bool value);

    void UpdateRoomStateAll();

    /// <summary>Updates the first room of that kind.</summary>
    void UpdateRoomState(ZVMOfficeRoomTemplet.RoomType roomType);

    void UpdateRoomStateInSection(int sectionId);

    /// <summary>Updates the room's name and members.</summary>
    void UpdateRoomInfo(ZVMOfficeRoom officeRoom);

    void UpdatePurchasedRoom(ZVMOfficeRoom officeRoom);

    void LockRoomsInSection(int sectionId);

    /// <summary>Makes room on the right, so that the last tile can stand beside a popup.</summary>
    void ExpandScrollRectRange();

    void RevertScrollRectRange();

    void UpdateCameraPosition();

    /// <summary>The section's rooms nod: on a wide screen there may be nowhere to scroll.</summary>
    void PointOut(int sectionId);

    bool IsRedDotOn();
}
