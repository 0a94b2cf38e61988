/*
 * Fills the card for particular screens: bans, contract selection, the collection, the fierce
 * battle and rearming. Each filling first runs a SetData and then changes what its screen shows
 * differently, so the order of steps matters. Contract selection and the collection call the base
 * class directly, which passes by the ban, cost and equipment steps of this class, and use
 * ShowRevealed to set what may be seen. The achievement display is worked out here as well, from
 * the counts of ZVCUnitMissionManager.
 */
namespace Veltrane.Client;

public partial class ZVCUIUnitSelectListSlot
{
    public SceneObject? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EMPLOYEE;
    public Label? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EMPLOYEE_TEXT;
    public SceneObject? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_CARD_DENIED;
    public SceneObject? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_STAR_GRADE;
    public SceneObject? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_COST;
    public SceneObject? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_BOTTOM;
    public SceneObject? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_UNIT_HAVE_COUNT;
    public Label? m_ZVM_UI_UNIT_SELECT_LIST_FIERCE_BATTLE_TEXT;
    public SceneObject? m_objUnitAchievement;
    public SceneObject? m_objAchievementGauge;
    public SceneObject? m_objAchievementComplete;
    public Image? m_imgAchieveGauge;
    public Label? m_lbAchieveCount;
    public SceneObject? m_objRedDot;

    public override void SetDataForBan(
        ZVMUnitTempletBase? templetBase,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot,
        bool bUp = false,
        bool bSetOriginalCost = false
    )
    {
        // Level 0 hides the level. This filling also hides the ban mark and writes the plain cost,
        // so both are set again below.
        SetData(templetBase, 0, bEnableLayoutElement, onSelectThisSlot);
        ProcessBanUIForUnit();
        // Leaves the plain cost that SetClass wrote, while the ban or boost mark stays.
        if (bSetOriginalCost)
        {
            return;
        }

        // The caller chooses between the boosted and the banned cost; the unit is not looked up in
        // either list for this.
        if (bUp)
        {
            SetUpCost();
        }
        else
        {
            SetBanCost(m_eBanDataType);
        }
    }

    /// <param name="bHave">Says so where the player has had this unit before.</param>
    public override void SetDataForContractSelection(ZVMUnitData? cZVMUnitData, bool bHave = true)
    {
        // A filling for the collection may have left its number here.
        m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EMPLOYEE?.Hide();
        base.SetData(cZVMUnitData, ZVMDeckIndex.None, bEnableLayoutElement: true, null);
        // Comes before the early return, so an empty card loses the denied cover too. It also has
        // to come before the owned mark below, which HideMarks, called within, would hide.
        ShowRevealed(true);
        if (cZVMUnitData is null || m_ZVMUnitTempletBase is not { m_StarGradeMax: var stars })
        {
            return;
        }

        // The last three stars are earned by limit breaks. With 6 stars at most and limit break
        // level 2, 2 + 6 - 3 = 5 of 6 are lit.
        m_comStarRank?.SetStarRank(cZVMUnitData.m_LimitBreakLevel + stars - StarsByLimitBreak, stars, false);
        SetClass();
        m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_LEVEL?.Hide();
        // Without a current user the comparison with true fails and the mark stays hidden.
        m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_UNIT_HAVE_COUNT?.SetActive(
            bHave && ZVCScenManager.CurrentUserData()?.m_ArmyData.IsCollectedUnit(m_UnitID) == true
        );
    }

    /// <param name="bEnable">Off for a unit that the player has yet to meet.</param>
    public override void SetDataForCollection(
        ZVMUnitData? cZVMUnitData,
        ZVMDeckIndex deckIndex,
        OnSelectThisSlot? onSelectThisSlot,
        bool bEnable
    )
    {
        base.SetData(cZVMUnitData, deckIndex, bEnableLayoutElement: true, onSelectThisSlot);
        if (cZVMUnitData is not null && m_ZVMUnitTempletBase is { m_StarGradeMax: var stars })
        {
            ShowCollectionNumber(m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EMPLOYEE, m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_EMPLOYEE_TEXT);
            // The collection shows the kind at its best, with all stars lit whatever the limit
            // break level.
            m_comStarRank?.SetStarRank(stars, stars, false);
            SetClass();
            SetGauge(ProgressOf(cZVMUnitData));
        }

        ZVCUtil.SetGameobjectActive(m_imgAttackType, bEnable);
        // Kept last because, when bEnable is false, it switches off things that the steps above
        // fill, such as the stars and the role picture.
        ShowRevealed(bEnable);
    }

    public override void SetDataForFierce(
        ZVMUnitData? cZVMUnitData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot
    )
    {
        SetData(cZVMUnitData, deckIndex, bEnableLayoutElement, onSelectThisSlot);
        if (cZVMUnitData is not null)
        {
            ShowFierceUseOfUnit(cZVMUnitData.m_UnitUID, m_ZVM_UI_UNIT_SELECT_LIST_FIERCE_BATTLE_TEXT);
            // SetData has drawn the pips by now; earlier, these pictures would be overwritten.
            MarkEquipmentUsedElsewhere(cZVMUnitData);
        }
    }

    public override void SetDataForFierce(
        ZVMOperator? operatorData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisOperatorSlot? onSelectThisSlot
    )
    {
        SetData(operatorData, deckIndex, bEnableLayoutElement, onSelectThisSlot);
        ShowFierceUseOfOperator(operatorData?.uid ?? 0, m_ZVM_UI_UNIT_SELECT_LIST_FIERCE_BATTLE_TEXT);
    }

    public override void SetDataForRearm(
        ZVMUnitData? unitData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot,
        bool bShowEqup = true,
        bool bShowLevel = true,
        bool bUnable = false
    )
    {
        SetData(unitData, deckIndex, bEnableLayoutElement, onSelectThisSlot);
        // SetData decides by itself whether the equipment shows, so the caller's choices are
        // applied after it.
        SetEnableLevelInfo(bShowLevel);
        SetEnableEquipListData(bShowEqup);
        SetSlotDisable(bUnable);
    }

    /// <summary>Takes away all that belongs to one copy of a unit; without <paramref name="bEnable"/>, also all that tells who it is.</summary>
    public void UpdateCommonUIForMaxData(bool bEnable)
    {
        // HideMarks also hides the achievement display and the red dot, which
        // SetUnitAchievementInfo below may bring back. The other order would lose them.
        HideMarks();
        m_objBan?.Hide();
        SetEnableEquipListData(false);
        SetUnitAchievementInfo();
        ZVCUtil.SetGameobjectActive(m_lbName, bEnable);
        ZVCUtil.SetGameobjectActive(m_imgUnitRole, bEnable);
        ZVCUtil.SetGameobjectActive(m_comStarRank, bEnable);
        m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_STAR_GRADE?.SetActive(bEnable);
        m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_COST?.SetActive(bEnable);
        m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_BOTTOM?.SetActive(bEnable);
    }

    /// <summary>
    /// Uses m_UnitID, so the card must have been filled first. While the missions are closed the
    /// counts stay 0, which keeps the red dot off, and the whole display is hidden.
    /// </summary>
    public void SetUnitAchievementInfo()
    {
        var isOpen = ZVCUnitMissionManager.GetOpenTagCollectionMission();
        var (total, completed, claimable) = (0, 0, 0);
        if (isOpen)
        {
            ZVCUnitMissionManager.GetUnitMissionRewardEnableCount(m_UnitID, ref total, ref completed, ref claimable);
        }

        m_objUnitAchievement?.SetActive(isOpen);
        m_objAchievementGauge?.SetActive(completed < total);
        m_objAchievementComplete?.SetActive(completed >= total);
        m_lbAchieveCount?.Text = $"{completed}/{total}";
        // With 2 of 5 done the gauge is at 0.4. A total of 0 would divide by zero, so it counts as
        // full, in line with the complete mark above, for which 0 >= 0 holds.
        m_imgAchieveGauge?.FillAmount = total == 0 ? 1 : (float)completed / total;
        m_objRedDot?.SetActive(claimable > 0);
    }

    void ShowRevealed(bool isRevealed)
    {
        SetSlotDisable(!isRevealed);
        m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_CARD_DENIED?.SetActive(!isRevealed);
        UpdateCommonUIForMaxData(isRevealed);
    }
}
