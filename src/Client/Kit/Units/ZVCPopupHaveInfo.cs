namespace Veltrane.Client;

/// <summary>All copies of a unit that the player owns, the best first.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_UNIT_HAVE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupHaveInfo : Popup<ZVCPopupHaveInfo>
{
    List<ZVMUnitData> m_lstUnitData = [];

    public FittingPanel m_Panel = null!;
    public LoopingList m_loopScrollRect = null!;
    public ZVCUIUnitSelectListSlot m_pfbSlot = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public ZVCUIComStateButton m_btnOk = null!;

    public void Open(int unitID)
    {
        var copies = ZVCScenManager.CurrentUserData()?.m_ArmyData.GetUnitListByUnitID(unitID) ?? [];
        if (copies.Count == 0)
        {
            Log.Warn("보유중인 유닛이 없을 경우 여기 들어오면 안됨");
            return;
        }

        m_lstUnitData = [.. copies.OrderByDescending(static unit => (unit.m_LimitBreakLevel, unit.m_UnitLevel))];
        m_Panel.Fit(copies.Count);
        UIOpened();
        m_loopScrollRect.TotalCount = m_lstUnitData.Count;
        m_loopScrollRect.JumpTo(0);
    }

    protected override void InitUI()
    {
        Bind(m_btnClose, Close);
        Bind(m_btnOk, Close, HotkeyEventType.Confirm);
        _ = new CellPool<ZVCUIUnitSelectListSlot>(
            m_loopScrollRect,
            m_pfbSlot,
            (card, index) => card.SetData(m_lstUnitData[index], ZVMDeckIndex.None, false, null),
            static card => card.Init()
        );
        ZVCUtil.SetScrollHotKey(m_loopScrollRect, this);
    }
}
