/*
 * Picks the units that will be fed to the target, either in a list that the player opens or by an
 * automatic pass. Both ways take their exclusions and sort order from MakeUnitSelectListOption and
 * end in UpdateUnitSlots, which replaces the chosen uids and redraws the slots. WillBecomeFullExp
 * forecasts whether a set of uids fills the main stats; it ends the automatic pass and decides the
 * surplus warning. Nothing opens or is picked until SetData has given a target.
 */
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

// Which units are fed: by hand from the list, or the cheapest by themselves.
public sealed partial class ZVCUILabUnitEnhance
{
    /// <summary>The unit that the tutorial has the player feed.</summary>
    const int TutorialMaterialID = 1008;

    /// <summary>
    /// Taken by numeric range, so an enum value added between the two ends would join the sums in
    /// WillBecomeFullExp.
    /// </summary>
    static IEnumerable<ZVM_STAT_TYPE> MainStats =>
        Enum.GetValues<ZVM_STAT_TYPE>().Where(static stat => stat is >= ZVM_STAT_TYPE.NST_HP and <= ZVM_STAT_TYPE.NST_EVADE);

    /// <summary>
    /// Null without a user. Callers read null as an empty slot, or in IsDismissibleUnit as a unit
    /// that is not dismissible.
    /// </summary>
    static ZVMUnitData? Material(long uid) => User?.m_ArmyData.GetUnitOrTrophyFromUID(uid);

    static ZVM_UNIT_ROLE_TYPE RoleOf(ZVMUnitData? unit) => ZVMUnitManager.GetUnitTempletBase(unit)?.m_ZVM_UNIT_ROLE_TYPE ?? default;

    /// <summary>Cheap enough to be used up without a warning.</summary>
    static bool IsDismissibleUnit(long uid) => Material(uid) is { } unit && IsFresh(unit, ZVM_UNIT_GRADE.NUG_R);

    /// <summary>
    /// Tighter than IsDismissibleUnit: the automatic pass stops at NUG_N, where a choice by hand
    /// goes without a warning up to NUG_R.
    /// </summary>
    static bool AutoSelectFilterAnyType(ZVMUnitData unit) => IsFresh(unit, ZVM_UNIT_GRADE.NUG_N);

    /// <summary>
    /// Level 1 is a must for trainers too, but their grade does not matter: a level 1 trainer of a
    /// high grade passes, a level 2 trainer fails.
    /// </summary>
    static bool IsFresh(ZVMUnitData unit, ZVM_UNIT_GRADE best) =>
        unit.m_UnitLevel <= 1 && (GrowthCandidates.IsTrainer(unit) || unit.GetUnitGrade() <= best);

    static bool IsUnitHaveEnhanceExp(ZVMUnitData unit) =>
        ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID) is not null
        && MainStats.Any(static stat => ZVMStatData.GetStatEnhanceFeedEXP(stat) > 0);

    /// <summary>
    /// False sorts before true, so the tutorial's unit leads; the rest follow by level, and the uid
    /// settles ties.
    /// </summary>
    static int TutorialSort(ZVMUnitData lhs, ZVMUnitData rhs) =>
        (lhs.m_UnitID != TutorialMaterialID, lhs.m_UnitLevel, lhs.m_UnitUID).CompareTo(
            (rhs.m_UnitID != TutorialMaterialID, rhs.m_UnitLevel, rhs.m_UnitUID)
        );

    bool HasTargetRole(ZVMUnitData? unit) => unit is not null && RoleOf(unit) == RoleOf(m_targetUnitData);

    /// <summary>
    /// Compares tuples in which false comes first: unlocked before locked, then the target's role,
    /// then trainers. An unlocked unit of another role (false, true, ...) thus still precedes a
    /// locked one of the right role (true, false, ...).
    /// </summary>
    int CompareByRole(ZVMUnitData lhs, ZVMUnitData rhs)
    {
        return Rank(lhs).CompareTo(Rank(rhs));

        (bool, bool, bool) Rank(ZVMUnitData unit) => (unit.m_bLock, !HasTargetRole(unit), !GrowthCandidates.IsTrainer(unit));
    }

    bool WillBecomeFullExp(List<long> materials)
    {
        // Without a target or user nothing more can be taken in, so the answer is "full", which
        // also ends OnBtnAutoSelect early.
        if (m_targetUnitData is not { } target || User is not { } user)
        {
            return true;
        }

        var gains = ZVMEnhanceManager.CalculateExpGain(user.m_ArmyData, materials, RoleOf(target));
        // A single stat below its cap makes this false. With a cap of 500 and 420 already earned,
        // a gain of 80 fills the stat and 79 does not.
        return MainStats.All(stat => gains[stat] + target.m_listStatEXP[(int)stat] >= ZVMEnhanceManager.CalculateMaxEXP(target, stat));
    }

    /// <summary>Warns of a valuable unit, and of the first one that is more than the stats can take.</summary>
    bool CheckSelectedUnit(long selectUnitUID, List<long> selectedUnitList, out string msg)
    {
        // True only when the last uid is the one that fills the stats. If A and B together fill
        // them, [A, B] gives true, while [A, B, C] gives false because [A, B] was full already.
        var isFirstSurplus = WillBecomeFullExp(selectedUnitList) && !WillBecomeFullExp([.. selectedUnitList.SkipLast(1)]);
        msg =
            !IsDismissibleUnit(selectUnitUID) ? GetString("SI_DP_ENHANCE_SELECT_HIGH_RARITY_AND_LEVEL")
            : isFirstSurplus ? GetString("SI_DP_ENHANCE_ALREADY_MAX_CONSUME_UNIT")
            : "";
        return msg.Length > 0;
    }

    ZVCUIUnitSelectList.UnitSelectListOptions MakeUnitSelectListOption(ZVMUnitData target)
    {
        var options = SparePicker.MakeMaterialOptions(m_lstObjUnitSlot.Count, m_currentSlotUIDList);
        options.strUpsideMenuName = GetString("SI_DP_ENHANCE_SELECT_CONSUM_UNIT");
        options.strEmptyMessage = GetString("SI_DP_ENHANCE_NO_EXIST_CONSUME_UNIT");
        options.dOnAutoSelectFilter = AutoSelectFilterAnyType;
        options.dOnSelectedUnitWarning = CheckSelectedUnit;
        options.dOnSlotSetData = (slot, unit, _) => (slot as ZVCUIUnitSelectListSlot)?.SetExpBonusMark(HasTargetRole(unit));
        ref var list = ref options.m_SortOptions;
        list.lstSortOption = [ZVCUnitSortSystem.eSortOption.Rarity_Low, ZVCUnitSortSystem.eSortOption.Level_Low];
        list.bPushBackUnselectable = list.bIncludeUndeckableUnit = true;
        // Keeps the target from being offered as its own food.
        list.setExcludeUnitUID = [target.m_UnitUID];
        list.AdditionalExcludeFilterFunc = IsUnitHaveEnhanceExp;
        list.PreemptiveSortFunc = ZVCGameEventManager.IsEventPlaying() ? TutorialSort : CompareByRole;
        return options;
    }

    void OpenMaterialList()
    {
        if (m_targetUnitData is not { } target)
        {
            return;
        }

        if (ZVMEnhanceManager.CheckUnitFullEnhance(target))
        {
            Prompts.Tell("SI_DP_ALREADY_ENHANCE_MAX");
            return;
        }

        ZVCUIUnitSelectList.Instance?.Open(
            MakeUnitSelectListOption(target),
            chosen =>
            {
                // The answer replaces the whole selection; it is not added to the earlier one.
                ZVCUIUnitSelectList.CheckInstanceAndClose();
                UpdateUnitSlots(chosen);
            }
        );
    }

    /// <summary>The list has those of the target's role first.</summary>
    void OnBtnAutoSelect()
    {
        if (m_targetUnitData is not { } target || ZVMEnhanceManager.CheckUnitFullEnhance(target) || WillBecomeFullExp(m_currentSlotUIDList))
        {
            return;
        }

        var list = new ZVCUnitSort(User, MakeUnitSelectListOption(target).m_SortOptions);
        // Starts from a copy of the player's own picks, so they stay and count toward both limits.
        // With 8 slots and 2 picks, at most 6 units are added.
        List<long> chosen = [.. m_currentSlotUIDList];
        while (
            chosen.Count < m_lstObjUnitSlot.Count
            && !WillBecomeFullExp(chosen)
            && list.AutoSelect([.. chosen], AutoSelectFilterAnyType) is { } unit
        )
        {
            chosen.Add(unit.m_UnitUID);
        }

        UpdateUnitSlots(chosen);
        dOnAutoSelectPlayVoice?.Invoke();
    }
}
