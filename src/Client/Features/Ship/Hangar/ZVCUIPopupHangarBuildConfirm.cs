namespace Veltrane.Client;

[ScreenLayout("ab_ui_zvm_ui_hangar", "ZVM_UI_POPUP_HANGAR_BUILD_CONFIRM", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopupHangarBuildConfirm : Popup<ZVCUIPopupHangarBuildConfirm>
{
    Action? build;
    Action? dCloseAction;

    public ZVCUINPCHangarDaVivAva m_NPC = null!;
    public Label m_lbTitle = null!;
    public ZVCUIShipSelectListSlot m_Card = null!;
    public List<ZVCUIItemCostSlot> m_lstCost = [];
    public ZVCUIComStateButton m_btnOk = null!;
    public ZVCUIComStateButton m_btnCancel = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_POPUP_MENU_NAME_BUILD_CONFIRM");

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.ResourceOnly;

    public void Open(int shipID, Action<int> onTryBuildShip, Action? closeAction)
    {
        var kind = ZVMUnitTempletBase.Find(shipID);
        (build, dCloseAction) = (() => onTryBuildShip(shipID), closeAction);
        m_lbTitle.Text = ZVCStringTable.GetString("SI_DP_HANGAR_CONFIRM", kind?.GetUnitName());
        m_Card.SetData(kind, 0, false, null);
        Bill.Show(m_lstCost, ZVCUIHangarBuildSlot.PriceOf(ZVMShipManager.GetShipBuildTemplet(shipID)));
        UIOpened();
    }

    public override void CloseInternal()
    {
        dCloseAction?.Invoke();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        m_NPC.Init();
        Bind(m_btnOk, () => CloseThen(build), HotkeyEventType.Confirm);
        Bind(m_btnCancel, Close);
    }
}
