namespace Veltrane.Client;

/// <summary>An operator's skills, and the other sub skills that one of that kind can come with.</summary>
[ScreenLayout("ab_ui_zvm_ui_operator_info", "ZVM_UI_OPERATOR_POPUP_SKILL", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIOperatorPopUpSkill : Popup<ZVCUIOperatorPopUpSkill>
{
    readonly List<ZVCUIOperatorSkill> m_lstVisibleSlot = [];

    public Label m_lbTitle = null!;
    public OperatorCommandPanel m_Command = null!;
    public SceneObject m_objCurrentPassive = null!;
    public ZVCUIOperatorSkill m_PassiveSkill = null!;
    public SceneObject m_objOtherPassives = null!;
    public ZVCUIOperatorSkill m_pfbPassiveSlot = null!;
    public ZVCUIComStateButton m_btnCancel = null!;
    public PointerTriggers m_etBG = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_PF_OPERATOR_SKILL_POPUP");

    public void Open(long operatorUID) => Open(ZVCOperatorUtil.GetOperatorData(operatorUID));

    public void Open(ZVMOperator? Operator) => Open(Operator?.id ?? 0, Operator?.mainSkill?.level ?? 1, Operator?.subSkill);

    /// <summary>Shows the skills of a kind of operator, at the highest levels.</summary>
    public void OpenForCollection(int unitID) => Open(unitID, ZVCOperatorUtil.GetMainSkill(unitID)?.m_MaxSkillLevel ?? 1, null);

    public override void CloseInternal()
    {
        base.CloseInternal();
        m_lstVisibleSlot.ForEach(static slot => slot.Object.DestroyNow());
        m_lstVisibleSlot.Clear();
    }

    protected override void InitUI()
    {
        Bind(m_btnCancel, Close);
        ZVCUtil.SetEventTriggerDelegate(m_etBG, Close);
    }

    void Open(int unitID, int mainLevel, ZVMOperatorSkill? passive)
    {
        if (ZVMUnitTempletBase.Find(unitID) is not { } kind)
        {
            return;
        }

        m_lbTitle.Text = ZVCStringTable.GetString("SI_PF_OPERATOR_SKILL_INFO_POPUP_TITLE", kind.GetUnitName());
        m_Command.SetData(unitID, mainLevel);
        m_objCurrentPassive.SetActive(passive is { id: not 0 });
        m_PassiveSkill.SetData(passive);
        var group = ZVMOperatorRandomPassiveGroupTemplet.Find(kind.m_OprPassiveGroupID)?.Groups ?? [];
        foreach (var skill in group.Select(static entry => ZVCOperatorUtil.GetSkillTemplet(entry.operSkillId)))
        {
            if (skill is not null && skill.m_OperSkillID != passive?.id)
            {
                m_lstVisibleSlot.Add(m_pfbPassiveSlot.Copy(m_objOtherPassives));
                m_lstVisibleSlot[^1].SetData(skill, skill.m_MaxSkillLevel);
            }
        }

        UIOpened();
    }
}
