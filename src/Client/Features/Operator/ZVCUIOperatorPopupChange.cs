namespace Veltrane.Client;

/// <summary>A squad's operator and the one who would replace them, side by side.</summary>
[ScreenLayout("ab_ui_zvm_ui_unit_change_popup", "ZVM_UI_OPERATOR_CHANGE_POPUP", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIOperatorPopupChange : Popup<ZVCUIOperatorPopupChange>
{
    Action? m_CallBack;

    public PointerTriggers m_CloseEvent = null!;
    public ZVCUIComStateButton m_Ok = null!;
    public ZVCUIComStateButton m_Cancel = null!;
    public ZVCUIOperatorSelectListSlot m_BeforeOperator = null!;
    public ZVCUIOperatorSelectListSlot m_AfterOperator = null!;
    public ZVCUIOperatorSkill m_BeforeMainSkill = null!;
    public ZVCUIOperatorSkill m_BeforeSubSkill = null!;
    public ZVCUIOperatorSkill m_AfterMainSkill = null!;
    public ZVCUIOperatorSkill m_AfterSubSkill = null!;
    public List<StatComparison> m_lstStat = [];

    public override string MenuName => ZVCStringTable.GetString("SI_PF_OPERATOR_SKILL_POPUP");

    public void Open(ZVMDeckIndex deckIdx, long BeforeOperatorUID, long AfterOperatorUID, Action? callBack)
    {
        if (
            ZVCOperatorUtil.GetOperatorData(BeforeOperatorUID) is not { } before
            || ZVCOperatorUtil.GetOperatorData(AfterOperatorUID) is not { } after
        )
        {
            return;
        }

        m_CallBack = callBack;
        m_BeforeOperator.SetData(before, deckIdx, false, null);
        m_AfterOperator.SetData(after, ZVMDeckIndex.None, false, null);
        m_BeforeMainSkill.SetData(before.mainSkill);
        m_BeforeSubSkill.SetData(before.subSkill);
        m_AfterMainSkill.SetData(after.mainSkill);
        m_AfterSubSkill.SetData(after.subSkill);
        OperatorStats.Compare(m_lstStat, before, after);
        UIOpened();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetEventTriggerDelegate(m_CloseEvent, Close);
        Bind(m_Cancel, Close);
        Bind(m_Ok, () => CloseThen(m_CallBack), HotkeyEventType.Confirm);
    }
}
