/*
 * Shows an operator's card in several settings: lists, contracts, the collection, fierce battles
 * and bans. The methods for these let the base class fill the card, and ShowGrowth then sets
 * badges and level gauge, with null where no growth is to be seen. ShowGrowth also resets the
 * level background and the disabled cover, so a setting that wants them otherwise changes them
 * afterwards. Lock, delete and selection state decide through SetPassiveSkillInfo whether the sub
 * skill is named.
 */
using static Veltrane.Client.ZVCUIUnitSelectList;

namespace Veltrane.Client;

/// <summary>The card of an operator, with both skills.</summary>
public sealed class ZVCUIOperatorSelectListSlot : ZVCUIUnitSelectListSlotBase
{
    public SceneObject? m_ZVM_UI_OPERATOR_CARD_LEVEL_BG;
    public Image? m_ZVM_UI_OPERATOR_CARD_LEVEL_GAUGE;
    public SceneObject? m_objContractGainUnit;
    public SceneObject? m_ZVM_UI_OPERATOR_CARD_SKILL;
    public List<OperatorSkillBadge> m_lstSkill = [];
    public Label? m_ZVM_UI_OPERATOR_CARD_TITLE_TEXT;
    public Label? m_ZVM_UI_UNIT_SELECT_LIST_FIERCE_BATTLE_TEXT;
    public SceneObject? m_ObjPassiveSkill;
    public Image? m_ImgPassiveSkill;
    public Label? m_txtPassiveSkillName;
    public SceneObject? m_ZVM_UI_OPERATOR_CARD_SLOT_COLLECTION_EMPLOYEE;
    public Label? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EMPLOYEE_TEXT;
    public SceneObject? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_DISABLE;

    public static ZVCUIOperatorSelectListSlot? GetNewInstance(SceneObject? parent) =>
        OpenCard<ZVCUIOperatorSelectListSlot>("ab_ui_zvm_ui_operator_card", "ZVM_UI_OPERATOR_CARD_SLOT", parent);

    public void Clear() => CloseCard();

    /// <summary>
    /// Empty on purpose of the override: unit data leaves the card as it is, and the base class is
    /// not called.
    /// </summary>
    public override void SetData(
        ZVMUnitData? cZVMUnitData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot
    ) { }

    public override void SetData(
        ZVMOperator? operatorData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisOperatorSlot? onSelectThisSlot
    )
    {
        base.SetData(operatorData, deckIndex, bEnableLayoutElement, onSelectThisSlot);
        if (operatorData is not null)
        {
            ShowGrowth(operatorData);
            // Shown again because SetDataForBan hides the level and the skills, and the card may
            // have served there before.
            m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_LEVEL?.Show();
            m_ZVM_UI_OPERATOR_CARD_SKILL?.Show();
            // Clears the mark of an earlier use. SetDataForFierce sets its own state after this,
            // so the order matters.
            SetFierceBattleOtherBossAlreadyUsed(false);
        }
    }

    public override void SetData(
        ZVMUnitTempletBase? templetBase,
        int levelToDisplay,
        int skinID,
        bool bEnableLayoutElement,
        OnSelectThisOperatorSlot? onSelectThisSlot
    )
    {
        base.SetData(templetBase, levelToDisplay, skinID, bEnableLayoutElement, onSelectThisSlot);
        // A templet alone has no skills or experience: null hides the badges and empties the
        // gauge.
        ShowGrowth(null);
        m_objBan?.Hide();
    }

    public override void SetDataForContractSelection(ZVMOperator? cZVMOperData)
    {
        base.SetData(cZVMOperData, ZVMDeckIndex.None, bEnableLayoutElement: true, null);
        ShowGrowth(null);
        // Has to follow the base class, so that 1 stands there whatever level the operator has.
        m_lbLevel?.Text = "1";
        // After ShowGrowth, which has just shown it.
        m_ZVM_UI_OPERATOR_CARD_LEVEL_BG?.Hide();
    }

    public override void SetDataForCollection(
        ZVMOperator? operatorData,
        ZVMDeckIndex deckIndex,
        OnSelectThisOperatorSlot? onSelectThisSlot,
        bool bEnable
    )
    {
        base.SetData(operatorData, deckIndex, bEnableLayoutElement: true, onSelectThisSlot);
        ShowGrowth(null);
        ShowCollectionNumber(m_ZVM_UI_OPERATOR_CARD_SLOT_COLLECTION_EMPLOYEE, m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EMPLOYEE_TEXT);
        // Must come after ShowGrowth, which hides this cover; before it, a disabled entry would
        // look enabled.
        m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_DISABLE?.SetActive(!bEnable);
    }

    public override void SetDataForFierce(
        ZVMOperator? operatorData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisOperatorSlot? onSelectThisSlot
    )
    {
        SetData(operatorData, deckIndex, bEnableLayoutElement, onSelectThisSlot);
        // Without an operator the uid 0 is passed on.
        UpdateFierceBattleStat(operatorData?.uid ?? 0);
    }

    public override void SetDataForBan(ZVMOperator? operData, bool bEnableLayoutElement, OnSelectThisOperatorSlot? onSelectThisSlot)
    {
        SetData(operData, ZVMDeckIndex.None, bEnableLayoutElement, onSelectThisSlot);
        ProcessBanUI();
        // SetData has just shown the skills and the level, so both can be hidden only after it.
        m_ZVM_UI_OPERATOR_CARD_SKILL?.Hide();
        m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_LEVEL?.Hide();
    }

    public override void SetLock(bool bLocked, bool bBig = false)
    {
        base.SetLock(bLocked, bBig);
        // Only the big lock counts as covering the card; a small one leaves the sub skill unnamed.
        SetPassiveSkillInfo(bLocked && bBig);
    }

    public override void SetDelete(bool bSet)
    {
        base.SetDelete(bSet);
        SetPassiveSkillInfo(bSet);
    }

    public override void SetSlotSelectState(eUnitSlotSelectState eUnitSelectState)
    {
        base.SetSlotSelectState(eUnitSelectState);
        // The lock is asked too, so that a change of selection does not take the name from a card
        // under the big lock.
        SetPassiveSkillInfo(eUnitSelectState == eUnitSlotSelectState.DELETE || m_objLockBig is { ActiveSelf: true });
    }

    public override void SetContractedUnitMark(bool value) => m_objContractGainUnit?.SetActive(value);

    public void ProcessBanUI() => ProcessBanUIForOperator();

    public void UpdateFierceBattleStat(long unitUID) => ShowFierceUseOfOperator(unitUID, m_ZVM_UI_UNIT_SELECT_LIST_FIERCE_BATTLE_TEXT);

    /// <summary>Names the sub skill while the card is covered: it is what sets one copy apart from the next.</summary>
    public void SetPassiveSkillInfo(bool bActive)
    {
        // Null if the card is uncovered, has no operator or sub skill, or the skill has no
        // templet; each of these hides the name.
        var skill = bActive && m_OperatorData?.subSkill is { } passive ? ZVCOperatorUtil.GetSkillTemplet(passive.id) : null;
        m_ObjPassiveSkill?.SetActive(skill is not null);
        if (skill is not null)
        {
            m_ImgPassiveSkill?.Sprite = ZVCUtil.GetSkillIconSprite(skill);
            m_txtPassiveSkillName?.Text = ZVCStringTable.GetString(skill.m_OperSkillNameStrID);
        }
    }

    protected override void SetTempletData(ZVMUnitTempletBase templetBase)
    {
        base.SetTempletData(templetBase);
        m_ZVM_UI_OPERATOR_CARD_TITLE_TEXT?.Text = templetBase.GetUnitTitle();
    }

    protected override void OnClick() => TellOperatorClick();

    void ShowGrowth(ZVMOperator? grown)
    {
        for (var row = 0; row < m_lstSkill.Count; row++)
        {
            // Row 0 is the main skill, later rows the sub skill. With null for grown each badge
            // gets null and hides itself.
            m_lstSkill[row].SetData(row == 0 ? grown?.mainSkill : grown?.subSkill);
        }

        // Empty without an operator and full at the highest level; in between it shows the
        // progress towards the next level.
        m_ZVM_UI_OPERATOR_CARD_LEVEL_GAUGE?.FillAmount =
            grown is null ? 0
            : ZVCOperatorUtil.IsMaximumLevel(grown.level) ? 1
            : ZVCExpManager.GetOperatorNextLevelExpProgress(grown);
        m_ZVM_UI_OPERATOR_CARD_LEVEL_BG?.Show();
        m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_DISABLE?.Hide();
    }
}
