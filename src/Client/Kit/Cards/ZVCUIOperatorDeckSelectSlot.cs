/*
 * Fills a row in one of several ways, by SetData overload: as training material, as an operator in
 * a list, or from unit data whose uid belongs to an operator. Each of them lets the base class
 * fill the row first and then hands the skills to UpdateSkillEnhanceUI. OperatorUID is set by the
 * overload for material alone.
 */
namespace Veltrane.Client;

/// <summary>An operator as a row: in the lists of the squad screen and the draft, and as material for another one's skills.</summary>
public sealed class ZVCUIOperatorDeckSelectSlot : ZVCUIUnitSelectListSlotBase
{
    public List<OperatorSkillBadge> m_lstSkill = [];
    public Image? m_ImgBGGradation;
    public SceneObject? m_objSkillCombo;
    public ZVCUIOperatorTacticalSkillCombo? m_TacticalSkillCombo;

    /// <summary>The uid of the material shown; 0 for none.</summary>
    public long OperatorUID { get; private set; }

    public override ZVCResourceUtility.eUnitResourceType UseResourceType => ZVCResourceUtility.eUnitResourceType.INVEN_ICON;

    public static ZVCUIOperatorDeckSelectSlot? GetNewInstance(SceneObject? parent) =>
        OpenCard<ZVCUIOperatorDeckSelectSlot>("ab_ui_zvm_ui_operator_deck", "ZVM_UI_OPERATOR_DECK_SELECT_SLOT", parent);

    /// <summary>
    /// Ends the row for good: the object is destroyed after the card is closed, so the caller must
    /// drop its reference.
    /// </summary>
    public void DestoryInstance()
    {
        CloseCard();
        Object.Destroy();
    }

    /// <summary>Marks the skills by which <paramref name="curOperatorData"/> could train <paramref name="mainOperator"/>.</summary>
    public void SetData(ZVMOperator? mainOperator, ZVMOperator? curOperatorData, OnSelectThisOperatorSlot? onSelectThisSlot)
    {
        // Goes straight to the base class, past the override below, so the ban marks and the skill
        // combo of a list row are not set up for material.
        base.SetData(curOperatorData, ZVMDeckIndex.None, bEnableLayoutElement: true, onSelectThisSlot);
        OperatorUID = curOperatorData?.uid ?? 0;
        m_objSkillCombo?.Hide();
        if (ZVCOperatorUtil.GetOperatorData(OperatorUID) is { } material)
        {
            // True if the main operator is found and its sub skill has another id: 11 against 12
            // could be implanted, 11 against 11 could not. Without a main operator it is false.
            var implants =
                ZVCOperatorUtil.GetOperatorData(mainOperator?.uid ?? 0) is { } host && host.subSkill?.id != material.subSkill?.id;
            UpdateSkillEnhanceUI(
                material,
                ZVCOperatorUtil.IsCanEnhanceMainSkill(mainOperator, material),
                ZVCOperatorUtil.IsCanEnhanceSubSkill(mainOperator, material),
                implants
            );
        }
    }

    public override void SetData(
        ZVMOperator? operatorData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisOperatorSlot? onSelectThisSlot
    )
    {
        base.SetData(operatorData, deckIndex, bEnableLayoutElement, onSelectThisSlot);
        ProcessBanUIForOperator();
        m_objSkillCombo?.SetActive(operatorData is not null);
        if (operatorData is not null)
        {
            // Called without flags, which also switches off marks left from an earlier use of the
            // row as material.
            UpdateSkillEnhanceUI(operatorData);
            m_TacticalSkillCombo?.SetData(operatorData);
        }
    }

    public override void SetData(
        ZVMUnitData? cZVMUnitData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot
    )
    {
        base.SetData(cZVMUnitData, deckIndex, bEnableLayoutElement, onSelectThisSlot);
        // The unit's uid is looked up among the operators; if none is found, the badges are not
        // touched.
        if (cZVMUnitData is not null && ZVCOperatorUtil.GetOperatorData(cZVMUnitData.m_UnitUID) is { } owned)
        {
            UpdateSkillEnhanceUI(owned);
        }
    }

    public override void SetEmpty(
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot,
        OnSelectThisOperatorSlot? onSelectThisOperatorSlot = null
    )
    {
        base.SetEmpty(bEnableLayoutElement, onSelectThisSlot, onSelectThisOperatorSlot);
        // Otherwise the combo of the operator shown before would stay on an empty row.
        m_objSkillCombo?.Hide();
    }

    public override void SetSlotState(ZVCUnitSortSystem.eUnitState eUnitSlotState)
    {
        // The base class goes first, so that what follows has the last word on a duplicate. The
        // reason is written into the mission label, whose object is shown for it.
        base.SetSlotState(eUnitSlotState);
        if (eUnitSlotState == ZVCUnitSortSystem.eUnitState.DUPLICATE)
        {
            // One reason is enough for so small a row.
            m_objBusyRoot?.Hide();
            m_objInCityMission?.Show();
            m_lbMissionStatus?.Text = ZVCStringTable.GetString("SI_DP_DECK_UNIT_STATE_DUPLICATE");
        }
    }

    public void UpdateSkillEnhanceUI(
        ZVMOperator operatorData,
        bool bEnhanceMain = false,
        bool bEnhanceSub = false,
        bool bImplantSub = false
    )
    {
        // The first badge takes the main skill, all further ones the sub skill; an empty list is
        // fine. The main skill gets no implant mark, as only a sub skill can carry one here.
        m_lstSkill.FirstOrDefault()?.SetData(operatorData.mainSkill, bEnhanceMain);
        foreach (var badge in m_lstSkill.Skip(1))
        {
            badge.SetData(operatorData.subSkill, bEnhanceSub, bImplantSub);
        }
    }

    /// <summary>
    /// An unknown unit gives null and so ends in the last case, which clears the colour a former
    /// operator left.
    /// </summary>
    public void UpdateBackgroundGradationByGrade(int unitID) =>
        m_ImgBGGradation?.Color = ZVMUnitTempletBase.Find(unitID)?.m_ZVM_UNIT_GRADE switch
        {
            ZVM_UNIT_GRADE.NUG_N => Palette.GradeN,
            ZVM_UNIT_GRADE.NUG_R => Palette.GradeR,
            ZVM_UNIT_GRADE.NUG_SR => Palette.GradeSR,
            ZVM_UNIT_GRADE.NUG_SSR => Palette.GradeSSR,
            _ => Palette.Clear,
        };

    protected override void SetTempletData(ZVMUnitTempletBase templetBase)
    {
        base.SetTempletData(templetBase);
        UpdateBackgroundGradationByGrade(templetBase.m_UnitID);
    }

    protected override void OnClick() => TellOperatorClick();
}
