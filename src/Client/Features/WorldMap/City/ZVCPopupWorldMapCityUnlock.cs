namespace Veltrane.Client;

/// <summary>Offers a branch in a city that has none, for credits as far as the company's level allows, or for gems.</summary>
[ScreenLayout("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_WORLD_MAP_RENEWAL_BRANCH_OPEN_POPUP", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupWorldMapCityUnlock : SingleScreen<ZVCPopupWorldMapCityUnlock>
{
    int m_CityID;

    public Image m_imgCity = null!;
    public Label m_lbName = null!;
    public Label m_lbDescription = null!;
    public Label m_lbCurrentCityCount = null!;
    public ZVCUIPriceTag m_tagCashCost = null!;
    public ZVCUIComStateButton m_csbtnBuildCash = null!;
    public ZVCUIPriceTag m_tagCreditCost = null!;
    public Label m_lbCreditReqLevel = null!;
    public ZVCUIComStateButton m_csbtnBuildCredit = null!;

    static ZVMUserData User => ZVCScenManager.CurrentUserData()!;

    static ZVMWorldMapData Cities => User.m_WorldmapData;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_MENU_NAME_WORLDMAP_BUILDING");

    public void Open(int cityID)
    {
        if (Cities.IsCityUnlocked(cityID))
        {
            Log.Warn("Logic Warning : Trying to unlock already unlocked city");
            return;
        }

        if (ZVMWorldMapManager.GetCityTemplet(cityID) is not { } city)
        {
            Log.Error($"City Templet not found! (id : {cityID})");
            return;
        }

        m_CityID = cityID;
        (m_lbName.Text, m_lbDescription.Text, m_imgCity.Sprite) = (city.GetName(), city.GetDesc(), city.GetPicture());
        SetButtonData();
        m_lbCurrentCityCount.Text = ZVCStringTable.GetString("SI_DP_WORLDMAP_BUILDING_CITY_COUNT_ONE_PARAM", Cities.GetUnlockedCityCount());
        UIOpened();
    }

    public override void RefreshPrices() => SetButtonData();

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_csbtnBuildCash, () => Confirm(bCash: true));
        ZVCUtil.SetBindFunction(m_csbtnBuildCredit, OnBuildCredit);
    }

    void SetButtonData()
    {
        var isAllowed = Cities.CheckOpenCount(User.m_UserLevel);
        m_csbtnBuildCredit.SetLock(!isAllowed);
        m_lbCreditReqLevel.Object.SetActive(!isAllowed);
        m_lbCreditReqLevel.Text = ZVCStringTable.GetString(
            "SI_DP_WORLDMAP_BUILDING_CREDIT_REQ_LEVEL_ONE_PARAM",
            ZVMWorldMapManager.GetNextAreaUnlockLevel(Cities.GetUnlockedCityCount())
        );
        Show(m_tagCreditCost, bCash: false);
        Show(m_tagCashCost, bCash: true);
    }

    static void Show(ZVCUIPriceTag tag, bool bCash)
    {
        var (item, cost) = PriceOf(bCash);
        tag.SetData(item, cost, changeColor: false);
    }

    static (int Item, int Cost) PriceOf(bool bCash) =>
        (bCash ? ZVMMain.IMI_QUARTZ : ZVMMain.IMI_CREDIT, ZVMWorldMapManager.GetCityOpenCost(Cities, bCash));

    /// <summary>If the player's level allows no further city, the request itself is refused and says why.</summary>
    void OnBuildCredit()
    {
        if (Cities.CheckOpenCount(User.m_UserLevel))
        {
            Confirm(bCash: false);
        }
        else
        {
            Send(bCash: false);
        }
    }

    void Confirm(bool bCash)
    {
        var (item, cost) = PriceOf(bCash);
        ZVCPopupResourceConfirmBox.Instance?.Open(
            ZVCUtilString.GET_STRING_NOTICE,
            ZVCUtilString.GET_STRING_WORLDMAP_CITY_UNLOCK_DESC,
            item,
            cost,
            () => Send(bCash)
        );
    }

    void Send(bool bCash) => ZVC_SCEN_WORLDMAP.Send_ZVMPacket_WORLDMAP_SET_CITY_REQ(m_CityID, bCash);
}
