/*
 * Builds a furnished, inhabited room from its record. Init prepares the four planes and comes
 * before SetRoomData, which clears the old furniture, sets the size and decorations, places
 * furniture and people, and finally starts their interactions. The other parts of the class read
 * m_currentRoomData, above all for the floor map.
 */
namespace Veltrane.Client;

/// <summary>A room that people live in, the player's own or one that is being visited: furnished as its record says.</summary>
public sealed partial class ZVCOfficeBuilding : ZVCOfficeBuildingBase
{
    /// <summary>Colours of the cells while furniture is placed.</summary>
    public Color m_colEmpty;
    public Color m_colSelect;
    public Color m_colOccupied;
    public Color m_colProhibited;

    /// <summary>The layout writes colours as they look, and the grid wants their opacity in them.</summary>
    public bool ApplyPremultifiledAlpha = true;

    /// <summary>
    /// Null until a room has been set; the floor map then has no furniture in it.
    /// </summary>
    ZVCOfficeRoomData? m_currentRoomData;
    /// <summary>
    /// Kept because AddFuniture hands it to each new piece.
    /// </summary>
    Action<int, long>? dOnSelectFuniture;

    public override void Init(Action<int, long>? onSelectFuniture)
    {
        base.Init(onSelectFuniture);
        dOnSelectFuniture = onSelectFuniture;
        if (ApplyPremultifiledAlpha)
        {
            (m_colEmpty, m_colSelect) = (PremultiflyAlpha(m_colEmpty), PremultiflyAlpha(m_colSelect));
            (m_colOccupied, m_colProhibited) = (PremultiflyAlpha(m_colOccupied), PremultiflyAlpha(m_colProhibited));
        }

        // The planes get their colours here, so the opacity must have been multiplied in before.
        InitPlane(m_Floor, BuildingFloor.Floor);
        InitPlane(m_FloorTile, BuildingFloor.Tile);
        InitPlane(m_LeftWall, BuildingFloor.LeftWall);
        InitPlane(m_RightWall, BuildingFloor.RightWall);
    }

    /// <returns>False where there is no such room; then nothing changes.</returns>
    public bool SetRoomData(ZVCOfficeRoomData? roomData, IReadOnlyList<ZVMUserProfileData> lstFriends)
    {
        Log.Info("SetRoomData");
        // Checked before anything is cleared, so that a failure leaves the present room standing.
        if (roomData?.GetTemplet() is not { } row)
        {
            return false;
        }

        CleanupFunitures();
        // Record and size come before the furniture, since adding it rebuilds the floor map from
        // both.
        m_currentRoomData = roomData;
        SetRoomSize(row.CellX, row.CellY, row.CellZ, m_fTileSize);
        (m_LeftWall.bInvertRequired, m_RightWall.bInvertRequired) = (false, true);
        SetDecoration(roomData.m_FloorInteriorID, InteriorTarget.Floor);
        SetDecoration(roomData.m_WallInteriorID, InteriorTarget.Wall);
        SetDecoration(roomData.m_BackgroundID, InteriorTarget.Background);
        AddFuniture(roomData.m_dicFuniture.Values);
        SortFloorObjects();
        // In the player's own room the guests come from the list passed in; elsewhere that list is
        // not used and the owner's uid is passed on.
        if (roomData.IsMyOffice)
        {
            SetSDCharacters(roomData.m_lstUnitUID, lstFriends);
        }
        else
        {
            SetSDCharacters(roomData.m_lstUnitUID, roomData.m_OwnerUID);
        }

        // Last, because it needs both furniture and people in the room.
        PlayInteractionOnEnter();
        return true;
    }

    public override void CleanUp()
    {
        base.CleanUp();
        CleanupFunitures();
        foreach (var floor in OfficeFloors)
        {
            floor.CleanUp();
        }
    }

    /// <summary>
    /// For example (1, 0.5, 0) at opacity 0.5 becomes (0.5, 0.25, 0), and the opacity stays 0.5.
    /// </summary>
    public static Color PremultiflyAlpha(Color color) => new(color.R * color.A, color.G * color.A, color.B * color.A, color.A);

    void InitPlane(ZVCOfficeFloorBase plane, BuildingFloor target) =>
        plane.Init(target, new(m_colEmpty, m_colSelect, m_colOccupied, m_colProhibited), OnBeginDrag, OnDrag, OnEndDrag);
}
