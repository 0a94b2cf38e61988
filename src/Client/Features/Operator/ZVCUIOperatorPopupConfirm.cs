namespace Veltrane.Client;

/// <summary>A last look at an operator who is about to be chosen, or used up for another one's skills.</summary>
[ScreenLayout("ab_ui_zvm_ui_operator_info", "ZVM_UI_POPUP_OPERATOR_CONFIRM", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIOperatorPopupConfirm : Popup<ZVCUIOperatorPopupConfirm>
{
    Action? m_OK;

    /// <summary>The key of a warning that has to be confirmed too.</summary>
    string? m_strFinalConfirmMsg;

    public Label m_lbTitle = null!;
    public ZVCUIOperatorSelectListSlot m_OperatorSlot = null!;
    public List<Label> m_lstStat = [];
    public ZVCUIOperatorSkill m_MainSkill = null!;
    public ZVCUIOperatorSkill m_Subskill = null!;
    public ZVCUIItemCostSlot m_CostItemSlot = null!;
    public ZVCUIComStateButton m_Confirm = null!;
    public ZVCUIComStateButton m_Cancel = null!;

    public override string MenuName => "POPUP_OPERATOR_CONFIRM";

    /// <summary>What growth would be lost with the material; none for a fresh one.</summary>
    public static string? WarningFor(ZVMOperator material) =>
        (material.level > 1, material.mainSkill?.level > 1, material.subSkill?.level > 1) switch
        {
            (false, false, false) => null,
            (true, false, false) => "SI_PF_OPERATOR_CONFIRM_POPUP_CONFIRM_WARNING_UNIT_LEVEL",
            (false, true, false) => "SI_PF_OPERATOR_CONFIRM_POPUP_CONFIRM_WARNING_ACTIVE_SKILL_LEVEL",
            (false, false, true) => "SI_PF_OPERATOR_CONFIRM_POPUP_CONFIRM_WARNING_PASSIVE_SKILL_LEVEL",
            _ => "SI_PF_OPERATOR_CONFIRM_POPUP_CONFIRM_WARNING",
        };

    /// <summary>As material for an operator of the kind <paramref name="BaseUnitID"/>.</summary>
    public void Open(long targetUID, int BaseUnitID, Action? callBack)
    {
        if (ZVCOperatorUtil.GetOperatorData(targetUID) is { } material)
        {
            var price = OperatorTraining.PriceFor(BaseUnitID);
            m_CostItemSlot.SetData(price?.itemId ?? 0, price?.itemCount ?? 0);
            Show(material, "SI_PF_OPERATOR_SKILL_CONFIRM_POPUP_TITLE", WarningFor(material), price is not null, callBack);
        }
    }

    public void Open(long targetUID, Action? callBack)
    {
        if (ZVCOperatorUtil.GetOperatorData(targetUID) is { } chosen)
        {
            Show(chosen, "SI_PF_OPERATOR_CONFIRM_POPUP_TITLE_SELECT", null, costs: false, callBack);
        }
    }

    protected override void InitUI()
    {
        Bind(m_Confirm, OnConfirm, HotkeyEventType.Confirm);
        Bind(m_Cancel, Close);
    }

    void Show(ZVMOperator one, string titleKey, string? warningKey, bool costs, Action? callBack)
    {
        (m_lbTitle.Text, m_strFinalConfirmMsg, m_OK) = (ZVCStringTable.GetString(titleKey), warningKey, callBack);
        m_CostItemSlot.Object.SetActive(costs);
        m_OperatorSlot.SetData(one, ZVMDeckIndex.None, true, null);
        m_MainSkill.SetData(one.mainSkill);
        m_Subskill.SetData(one.subSkill);
        OperatorStats.Write(m_lstStat, one);
        UIOpened();
    }

    void OnConfirm()
    {
        if (m_strFinalConfirmMsg is null)
        {
            CloseThen(m_OK);
        }
        else
        {
            Prompts.Ask(m_strFinalConfirmMsg, () => CloseThen(m_OK));
        }
    }
}
