/*
 * Offers the entry points through which special screens fill a card: ban, contract, collection,
 * fierce battle and rearmament. The filling methods do nothing here, and a derived card overrides
 * those it supports. The protected helpers are for such overrides: they look up whether a unit or
 * operator was already used against a boss, or its collection number, and show the result. Both
 * fierce helpers meet in ShowFierceUse, which sets the badge and its text.
 */
namespace Veltrane.Client;

/// <remarks>The ways in which other screens show a card. Each kind of card has those that make sense for it.</remarks>
public abstract partial class ZVCUIUnitSelectListSlotBase
{
    /// <summary>Says that this one has already been sent against another boss.</summary>
    public SceneObject? m_ZVM_UI_UNIT_SELECT_LIST_FIERCE_BATTLE;

    /// <summary>
    /// Looked up again at each read, and null while there is no scene manager, in which case the
    /// helpers below treat the unit as unused.
    /// </summary>
    protected static ZVCFierceBattleSupportDataMgr? Fierce => ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr();

    /// <summary>
    /// Without an override the call leaves the card as it was, including its former data and click
    /// callback.
    /// </summary>
    public virtual void SetDataForBan(
        ZVMUnitTempletBase? templetBase,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot,
        bool bUp = false,
        bool bSetOriginalCost = false
    ) { }

    public virtual void SetDataForBan(ZVMOperator? operData, bool bEnableLayoutElement, OnSelectThisOperatorSlot? onSelectThisSlot) { }

    public virtual void SetDataForContractSelection(ZVMUnitData? cZVMUnitData, bool bHave = true) { }

    public virtual void SetDataForContractSelection(ZVMOperator? cZVMOperData) { }

    public virtual void SetDataForCollection(
        ZVMUnitData? cZVMUnitData,
        ZVMDeckIndex deckIndex,
        OnSelectThisSlot? onSelectThisSlot,
        bool bEnable
    ) { }

    public virtual void SetDataForCollection(
        ZVMOperator? operatorData,
        ZVMDeckIndex deckIndex,
        OnSelectThisOperatorSlot? onSelectThisSlot,
        bool bEnable
    ) { }

    public virtual void SetDataForFierce(
        ZVMUnitData? cZVMUnitData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot
    ) { }

    public virtual void SetDataForFierce(
        ZVMOperator? operatorData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisOperatorSlot? onSelectThisSlot
    ) { }

    public virtual void SetDataForRearm(
        ZVMUnitData? unitData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot,
        bool bShowEqup = true,
        bool bShowLevel = true,
        bool bUnable = false
    ) { }

    /// <summary>
    /// ShowFierceUse goes through this method too, so an override also changes what the two helpers
    /// display.
    /// </summary>
    public virtual void SetFierceBattleOtherBossAlreadyUsed(bool bVal) => m_ZVM_UI_UNIT_SELECT_LIST_FIERCE_BATTLE?.SetActive(bVal);

    /// <summary>
    /// The boss name is fetched once the unit is known to be used. With no manager or an unused
    /// unit the name is null, which takes the badge off.
    /// </summary>
    protected void ShowFierceUseOfUnit(long unitUID, Label? text) =>
        ShowFierceUse(Fierce is { } fierce && fierce.IsAlreadyUsedUnit(unitUID) ? fierce.GetBossNameInBattle(unitUID) : null, text);

    protected void ShowFierceUseOfOperator(long uid, Label? text) =>
        ShowFierceUse(Fierce is { } fierce && fierce.IsAlreadyUsedOperator(uid) ? fierce.GetBossNameInBattleForOperator(uid) : null, text);

    protected void ShowCollectionNumber(SceneObject? block, Label? number)
    {
        // The block needs a collection entry that is not excluded; a missing entry hides it just
        // as an excluded one does. The number is written either way.
        block?.SetActive(ZVCCollectionManager.GetUnitTemplet(m_UnitID) is { m_bExclude: false });
        number?.Text = ZVCCollectionManager.GetEmployeeNumber(m_UnitID);
    }

    void ShowFierceUse(string? bossName, Label? text)
    {
        SetFierceBattleOtherBossAlreadyUsed(bossName is not null);
        // A null name has already hidden the badge, so its old text can stay. An empty name leaves
        // the badge on and the text unchanged.
        if (!string.IsNullOrEmpty(bossName))
        {
            text?.Text = ZVCStringTable.GetString("SI_PF_FIERCE_UNIT_SLOT_ALREADY_USED_OTHER_BOSS_GROUP_DESC_01", bossName);
        }
    }
}
