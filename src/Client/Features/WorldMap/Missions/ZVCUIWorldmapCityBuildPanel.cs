/*
 * Lists a city's standing buildings, followed by one cell for a new one, and starts building,
 * levelling up and removal. SetData caches the city and its usable points, sorts the buildings and
 * redraws the list; ProvideSlotData then gives each cell its look and its click handler. The empty
 * cell opens the list of new buildings and from there the detail popup, while a standing building
 * opens the detail popup at once. Requests are sent only from the callbacks handed to those
 * popups. Init has to come before the first SetData.
 */
namespace Veltrane.Client;

/// <summary>A city's buildings, and the place for the next.</summary>
public sealed class ZVCUIWorldmapCityBuildPanel : Component
{
    const float ScrollSeconds = 0.3f;

    CellPool<ZVCUIWorldMapCityBuildingSlot> cells = null!;
    /// <summary>
    /// Set by the first SetData, so that the cells are prepared once and not on every refresh.
    /// </summary>
    bool m_bSlotReady;
    ZVMWorldMapCityData? m_cityData;
    int m_cityBuildingPointCache;
    List<ZVMWorldmapCityBuildingData> m_lstBuildingData = [];

    /// <summary>The building that shines when the list is next drawn; 0 for none.</summary>
    [NotInLayout]
    public int m_fxBuildingID;

    public ZVCUIWorldMapCityBuildingSlot m_pfbBuildingSlot = null!;
    public Label m_lbBuildPoint = null!;
    public LoopingList m_LoopScroll = null!;

    public void Init()
    {
        cells = new(m_LoopScroll, m_pfbBuildingSlot, ProvideSlotData, static slot => slot.Init());
        ZVCUtil.SetScrollHotKey(m_LoopScroll);
    }

    public void SetData(ZVMWorldMapCityData cityData)
    {
        // Compared before the field is overwritten. With no city yet, or after CleanUp, the left
        // side is null and differs from any ID, so the city counts as another one.
        var isOther = m_cityData?.cityID != cityData.cityID;
        (m_cityData, m_cityBuildingPointCache) = (cityData, ZVMWorldMapManager.GetUsableBuildPoint(cityData));
        if (!m_bSlotReady)
        {
            m_LoopScroll.PrepareCells();
            m_bSlotReady = true;
        }

        // The sort index belongs to the level at which the building stands, so a level-up can move
        // it in the list. Buildings without a templet go last, and ties are settled by ID.
        m_lstBuildingData =
        [
            .. cityData
                .worldMapCityBuildingDataMap.Values.OrderBy(static building =>
                    ZVMWorldMapManager.GetCityBuildingTemplet(building.id, building.level)?.sortIndex ?? int.MaxValue
                )
                .ThenBy(static building => building.id),
        ];
        // Looked up before the list is shown, because drawing the cell resets m_fxBuildingID to 0
        // and the building to scroll to would be lost.
        var changed = m_lstBuildingData.FindIndex(building => building.id == m_fxBuildingID);
        // The extra cell is the place for the next building: four buildings make five cells, and
        // index 4 is the empty one.
        m_LoopScroll.Show(m_lstBuildingData.Count + 1, isOther);
        if (changed >= 0)
        {
            m_LoopScroll.ScrollTo(changed, ScrollSeconds, centered: true);
        }

        m_lbBuildPoint.Text = $"{m_cityBuildingPointCache}";
    }

    public void CleanUp() => (m_cityData, m_fxBuildingID, m_cityBuildingPointCache) = (null, 0, 0);

    /// <summary>Scrolls to the place for the next building; for tutorials. Null while other things are shown.</summary>
    public SceneObject? GetEmptySlot()
    {
        if (!Object.IsActive)
        {
            return null;
        }

        m_LoopScroll.JumpTo(m_lstBuildingData.Count);
        return cells.Shown.FirstOrDefault(static slot => slot.BuildingID == 0)?.Object;
    }

    void ProvideSlotData(ZVCUIWorldMapCityBuildingSlot slot, int index)
    {
        if (index >= m_lstBuildingData.Count)
        {
            slot.SetEmpty(_ => OnSelectBuildNewBuilding());
            // The cell may have been reused from a building that had just shone.
            slot.SetFx(bShow: false);
            return;
        }

        var building = m_lstBuildingData[index];
        slot.SetDataForManage(m_cityData!, building.id, building.level, OnSelectCityBuilding);
        var isNew = m_fxBuildingID == building.id;
        slot.SetFx(isNew);
        // The effect is used up by the first drawing, so scrolling away and back does not play it
        // again. Drawing other buildings leaves the ID waiting for its own cell.
        m_fxBuildingID = isNew ? 0 : m_fxBuildingID;
    }

    void OnSelectCityBuilding(int buildingID)
    {
        if (Find(buildingID) is not { } building)
        {
            Log.Error("Target Building Not Found!");
            return;
        }

        // Copied so that the callbacks below name the city for which the popup was opened, even if
        // the panel has moved on by the time the player confirms.
        var cityID = m_cityData!.cityID;
        ZVCPopupWorldMapBuildingInfo.Instance?.OpenForManagement(
            cityID,
            building,
            m_cityBuildingPointCache,
            id => ZVC_SCEN_WORLDMAP.Send_ZVMPacket_WORLDMAP_BUILD_LEVELUP_REQ(cityID, id),
            id => TryRemoveBuilding(cityID, id)
        );
    }

    void OnSelectBuildNewBuilding()
    {
        if (m_cityData is { } city)
        {
            ZVCPopupWorldMapNewBuildingList.Instance?.Open(city, m_cityBuildingPointCache, OnBuildTargetSelected);
        }
    }

    void OnBuildTargetSelected(int buildingID)
    {
        // The panel may have been cleaned up while the list was open. A new building is always
        // shown at level 1.
        if (m_cityData is { cityID: var cityID } && ZVMWorldMapManager.GetCityBuildingTemplet(buildingID, 1) is { } building)
        {
            ZVCPopupWorldMapBuildingInfo.Instance?.OpenForBuild(
                cityID,
                building,
                m_cityBuildingPointCache,
                id => ZVC_SCEN_WORLDMAP.Send_ZVMPacket_WORLDMAP_BUILD_REQ(cityID, id)
            );
        }
    }

    /// <summary>
    /// The level is looked up again when removal is chosen, and the request is left to the popup's
    /// confirmation.
    /// </summary>
    void TryRemoveBuilding(int cityID, int buildingID) =>
        ZVCPopupResourceWithdraw.Instance?.OpenForWorldmapBuildingRemove(
            Find(buildingID),
            () => ZVC_SCEN_WORLDMAP.Send_ZVMPacket_WORLDMAP_BUILD_EXPIRE_REQ(cityID, buildingID)
        );

    /// <summary>The building at the level at which it stands.</summary>
    ZVMWorldMapBuildingTemplet.LevelTemplet? Find(int buildingID) =>
        m_cityData?.GetBuildingData(buildingID) is { level: var level }
            ? ZVMWorldMapManager.GetCityBuildingTemplet(buildingID, level)
            : null;
}
