using static Veltrane.Client.ZVCUnitSortSystem;
using Options = Veltrane.Client.ZVCUIUnitSelectList.UnitSelectListOptions;

namespace Veltrane.Client;

/// <summary>Whom the picker offers for each kind of growth, in a unit's file and in the lab alike.</summary>
static class GrowthCandidates
{
    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    public static Options ForNegotiation()
    {
        var options = Common();
        options.m_SortOptions.AdditionalExcludeFilterFunc = static unit =>
            ZVCNegotiateManager.CanTargetNegotiate(User, unit) == ZVM_ERROR_CODE.NEC_OK;
        return options;
    }

    public static Options ForSkillTraining(ZVMUnitData? shown) =>
        InsteadOf(shown, static unit => !IsTrainer(unit) && ZVMUnitSkillManager.CheckHaveUpgradableSkill(unit));

    public static Options ForEnhancement(ZVMUnitData? shown)
    {
        var options = InsteadOf(shown, static unit => !IsTrainer(unit) && !ZVMEnhanceManager.CheckUnitFullEnhance(unit));
        options.m_SortOptions.lstSortOption =
        [
            eSortOption.Level_High,
            eSortOption.Rarity_High,
            eSortOption.Unit_SummonCost_High,
            eSortOption.ID_First,
            eSortOption.UID_Last,
        ];
        return options;
    }

    /// <summary>Those who are ready come first, by the number of duplicates that they could use.</summary>
    public static Options ForLimitBreak(ZVMUnitData? shown)
    {
        var options = InsteadOf(shown, ZVMUnitLimitBreakManager.CanThisUnitLimitBreak);
        Dictionary<long, int> dicUnitLimitBreak = [];
        options.setUnitSortCategory = [eSortCategory.Custom1, .. setDefaultUnitSortCategory];
        options.m_SortOptions.lstSortOption!.Insert(0, eSortOption.CustomDescend1);
        options.m_SortOptions.lstCustomSortFunc = new()
        {
            [eSortCategory.Custom1] = (
                ZVCStringTable.GetString("SI_GUIDE_MANUAL_TEMPLET_ARTICLE_UNIT_LIMITBREAK"),
                (lhs, rhs) => Readiness(rhs).CompareTo(Readiness(lhs))
            ),
        };
        options.dOnSlotSetData = (slot, unit, _) =>
        {
            if (unit is not null && slot is ZVCUIUnitSelectListSlot card)
            {
                var readiness = CanSelectUnit(unit) == ZVM_ERROR_CODE.NEC_OK ? Readiness(unit) : -1;
                card.SetLimitPossibleMark(readiness >= 0, ZVMUnitLimitBreakManager.IsMaxLimitBreak(unit, false), readiness);
            }
        };
        return options;

        // Each answer walks the whole army, so it is kept for as long as the picker is open.
        int Readiness(ZVMUnitData unit)
        {
            if (!dicUnitLimitBreak.TryGetValue(unit.m_UnitUID, out var readiness))
            {
                readiness = ZVMUnitLimitBreakManager.CanThisUnitLimitBreakNow(unit, User);
                dicUnitLimitBreak[unit.m_UnitUID] = readiness = unit.m_UnitUID == shown?.m_UnitUID ? Math.Max(0, readiness) : readiness;
            }

            return readiness;
        }
    }

    public static bool IsTrainer(ZVMUnitData? unit) => ZVMUnitManager.GetUnitTempletBase(unit)?.IsTrophy() == true;

    public static ZVM_ERROR_CODE CanSelectUnit(ZVMUnitData? unit) => ZVMUnitManager.CanReachUnit(unit, User?.m_ArmyData);

    /// <summary>Those of the picker's list who are within reach; null when the picked one is not.</summary>
    public static List<ZVMUnitData>? Reachable(long pickedUID, List<ZVMUnitData> units) =>
        CanSelectUnit(User?.m_ArmyData.GetUnitOrTrophyFromUID(pickedUID)) == ZVM_ERROR_CODE.NEC_OK
            ? units.FindAll(static unit => CanSelectUnit(unit) == ZVM_ERROR_CODE.NEC_OK)
            : null;

    /// <summary>The one unit that the picker has answered with, unless the player is told why it cannot be had.</summary>
    /// <param name="screen">For the log.</param>
    public static ZVMUnitData? Picked(List<long> uids, string screen)
    {
        if (uids is not [var uid])
        {
            Log.Error($"{screen}.OpenUnitEnhance, Fatal Error : UnitSelectList returned wrong list");
        }
        else if (User?.m_ArmyData.GetUnitOrTrophyFromUID(uid) is not { } unit)
        {
            Log.Error($"{screen}.OpenUnitEnhance, Fatal Error : wrong uid, newUnitData is null");
        }
        else if (CanSelectUnit(unit) is not ZVM_ERROR_CODE.NEC_OK and var refusal)
        {
            ZVCPopupMessageManager.AddPopupMessage(refusal);
        }
        else
        {
            return unit;
        }

        return null;
    }

    static Options Common()
    {
        var options = SparePicker.MakeOptions();
        ref var list = ref options.m_SortOptions;
        list.bDescending = list.bIgnoreCityState = list.bIgnoreWorldMapLeader = true;
        list.bPushBackUnselectable = false;
        return options;
    }

    /// <summary>The shown unit is not offered, but stays among those that the player leafs through afterwards.</summary>
    public static Options InsteadOf(ZVMUnitData? shown, UnitListOptions.CustomFilterFunc isOffered)
    {
        var options = Common();
        options.bCanSelectUnitInMission = true;
        options.m_SortOptions.AdditionalExcludeFilterFunc = unit => unit.m_UnitUID == shown?.m_UnitUID || isOffered(unit);
        if (shown is not null)
        {
            options.m_IncludeUnitUID = shown.m_UnitUID;
            options.m_SortOptions.setExcludeUnitUID = [shown.m_UnitUID];
        }

        return options;
    }
}
