namespace Veltrane.Client;

/// <summary>Names a price and asks; whether the player can pay is for the caller to find out.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_RESOURCE_WITHDRAW", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupResourceWithdraw : Popup<ZVCPopupResourceWithdraw>
{
    Action? dOnOk;

    public PointerTriggers m_btnBG = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;
    public Label m_lbTitle = null!;
    public Label m_lbText = null!;
    public Label m_lbOK = null!;
    public SceneObject m_objRegain = null!;
    public Label m_lbRegainItemCount = null!;
    public ZVCUIPriceTag m_tagPrice = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_POPUP_RESOURCE_WITHDRAW");

    public void OpenForShopBuyAll(ShopTabTemplet? tabTemplet, Action? onOK)
    {
        if (tabTemplet is not null)
        {
            var (itemID, price) = (ZVCShopManager.GetBundleItemPriceItemID(tabTemplet), ZVCShopManager.GetBundleItemPrice(tabTemplet));
            m_tagPrice.SetData(itemID, price, changeColor: false, bHidePriceIcon: true);
            Open("SI_DP_SHOP_BUY_ALL_TITLE", ZVCStringTable.GetString("SI_DP_SHOP_BUY_ALL_DESC"), "SI_DP_SHOP_BUY_ALL_TITLE", onOK);
        }
    }

    public void OpenForWorldmapBuildingRemove(ZVMWorldMapBuildingTemplet.LevelTemplet? targetBuildingTemplet, Action? onOK)
    {
        if (targetBuildingTemplet is not { } building)
        {
            return;
        }

        var text = ZVCStringTable.GetString(
            "SI_DP_WORLDMAP_BUILDING_REMOVE_DESC_TWO_PARAM",
            building.level,
            ZVCStringTable.GetString(building.name)
        );
        m_tagPrice.SetData(building.ClearCostItem.ItemID, building.ClearCostItem.Count, changeColor: false);
        Open("SI_DP_WORLDMAP_BUILDING_REMOVE", text, "SI_PF_COMMON_OK_2", onOK);
        m_lbRegainItemCount.Text = $"{ZVMWorldMapManager.GetTotalBuildingPointUsed(building)}";
        m_objRegain.Show();
        m_csbtnOK.UseRed(true);
    }

    /// <param name="restoreCnt">How often it has been restored already.</param>
    public void OpenForRestoreEnterLimit(ZVMStageTemplet? stageTemplet, Action? onOK, int restoreCnt = 0)
    {
        if (stageTemplet is null)
        {
            return;
        }

        var text = stageTemplet.EnterLimitCond switch
        {
            SHOP_RESET_TYPE.DAY or SHOP_RESET_TYPE.Unlimited => "SI_DP_WARFARE_GAME_HUD_RESTORE_LIMIT_DESC_DAY_02",
            SHOP_RESET_TYPE.MONTH => "SI_DP_WARFARE_GAME_HUD_RESTORE_LIMIT_DESC_MONTH_02",
            _ => "SI_DP_WARFARE_GAME_HUD_RESTORE_LIMIT_DESC_WEEK_02",
        };
        var limit = stageTemplet.RestoreLimit;
        m_tagPrice.SetData(stageTemplet.RestoreReqItem?.ItemId ?? 0, stageTemplet.RestoreReqItem?.Count32 ?? 0, changeColor: false);
        Open("SI_DP_NOTICE", ZVCStringTable.GetString(text, limit - restoreCnt, limit), "SI_PF_COMMON_OK_2", onOK);
    }

    protected override void InitUI()
    {
        ZVCUtil.SetEventTriggerDelegate(m_btnBG, Close);
        Bind(m_csbtnClose, Close);
        Bind(m_csbtnCancel, Close);
        Bind(m_csbtnOK, () => CloseThen(dOnOk), HotkeyEventType.Confirm);
    }

    void Open(string titleKey, string text, string okKey, Action? onOK)
    {
        (m_lbTitle.Text, m_lbText.Text, m_lbOK.Text) = (ZVCStringTable.GetString(titleKey), text, ZVCStringTable.GetString(okKey));
        dOnOk = onOK;
        m_csbtnOK.UseRed(false);
        m_objRegain.Hide();
        UIOpened();
    }
}
