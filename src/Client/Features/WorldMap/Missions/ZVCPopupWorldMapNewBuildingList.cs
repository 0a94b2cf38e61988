/*
 * Lists the buildings that can be built in a city and reports the one the player picks. InitUI
 * sorts the templets once and sets up the cells; Open then stores the city, its points and the
 * callback before it shows the list, because the cells are filled from those fields. A pick goes
 * through SlotSelected to the callback, and neither sends a request nor closes the popup by
 * itself.
 */
namespace Veltrane.Client;

/// <summary>Everything that can be built, with what is still in the way.</summary>
[ScreenLayout("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_WORLD_MAP_RENEWAL_BUILDING_LIST_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupWorldMapNewBuildingList : Popup<ZVCPopupWorldMapNewBuildingList>
{
    CellPool<ZVCUIWorldMapCityBuildingSlot> cells = null!;
    ZVMWorldMapCityData? m_cityData;
    int m_cityBuildingPointLeft;
    OnBuildingSelected? dOnBuildingSelected;
    List<ZVMWorldMapBuildingTemplet> m_lstBuildingTemplet = [];

    public ZVCUIWorldMapCityBuildingSlot m_pfbBuildingSlot = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public Label m_lbBuildingPointLeft = null!;
    public LoopingList m_LoopScroll = null!;

    public delegate void OnBuildingSelected(int buildingID);

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.ResourceOnly;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_MENU_NAME_WORLDMAP_NEW_BUILDING");

    public void Open(ZVMWorldMapCityData cityData, int cityBuildingPointLeft, OnBuildingSelected onBuildingSelected)
    {
        (m_cityData, m_cityBuildingPointLeft, dOnBuildingSelected) = (cityData, cityBuildingPointLeft, onBuildingSelected);
        m_lbBuildingPointLeft.Text = $"{cityBuildingPointLeft}";
        UIOpened();
        m_LoopScroll.Show(m_lstBuildingTemplet.Count, true);
    }

    public override void CloseInternal()
    {
        // The cell filler passes this field on as non-null, so the list must not be redrawn
        // between closing and the next Open.
        m_cityData = null;
        base.CloseInternal();
    }

    /// <summary>The building's slot, for tutorials. The list scrolls to it.</summary>
    public SceneObject? GetBuildingSlot(int buildingID)
    {
        // The jump comes first because the search below looks only through the cells now shown,
        // and a building scrolled out of view would not be among them.
        m_LoopScroll.JumpTo(m_lstBuildingTemplet.FindIndex(building => building.Key == buildingID));
        return cells.Shown.FirstOrDefault(slot => slot.BuildingID == buildingID)?.Object;
    }

    protected override void InitUI()
    {
        // The filler reads the fields when a cell is drawn, not now. That is why it sees the
        // sorted list assigned further down and the city of the latest Open.
        cells = new(
            m_LoopScroll,
            m_pfbBuildingSlot,
            (slot, index) => slot.SetDataForBuild(m_cityData!, m_cityBuildingPointLeft, m_lstBuildingTemplet[index], SlotSelected),
            static slot => slot.Init()
        );
        m_LoopScroll.PrepareCells();
        ZVCUtil.SetScrollHotKey(m_LoopScroll, this);
        // Templets without a first level sort last, and equal indexes are ordered by key, so the
        // order is stable: indexes 10, 10 and none with keys 7, 3 and 1 give 3, 7, 1.
        m_lstBuildingTemplet =
        [
            .. ZVMTempletContainer<ZVMWorldMapBuildingTemplet>
                .Values.OrderBy(static building => building.GetLevelTemplet(1)?.sortIndex ?? int.MaxValue)
                .ThenBy(static building => building.Key),
        ];
        Bind(m_csbtnClose, Close);
    }

    void SlotSelected(int buildingID) => dOnBuildingSelected?.Invoke(buildingID);
}
