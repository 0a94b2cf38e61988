/*
 * Checks a request to enhance a unit and calculates what it yields and costs; nothing here
 * consumes units or changes stats. CanEnhance tests the target first, then each material through
 * CheckMaterial, and finally the target's stats and the credit. CalculateExpGain and
 * CalculateMaxEXP give the experience gained and its ceiling for a stat. The stat loops run over
 * the enum values from NST_HP to NST_EVADE, so reordering that enum changes which stats are
 * covered.
 */
namespace Veltrane.Model;

/// <summary>Raising a unit's main stats by consuming other units.</summary>
public static partial class ZVMEnhanceManager
{
    const float SameRoleBonus = 1.5f;

    /// <summary>The first reason against the request is the answer.</summary>
    public static ZVM_ERROR_CODE CanEnhance(ZVMUserData userData, ZVMUnitData? targetEnhancedUnit, IReadOnlyList<long>? lstConsumedUnit)
    {
        if (targetEnhancedUnit is null || lstConsumedUnit is null or [])
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_NOT_EXIST;
        }

        if (targetEnhancedUnit.isSeized)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_SEIZED;
        }

        // Only a deck out in warfare or on a dive holds the target back; one in no deck, or in a
        // deck with another state, goes on to the next checks.
        if (
            userData.m_ArmyData.GetDeckDataByUnitUID(targetEnhancedUnit.m_UnitUID)?.GetState()
            is ZVM_DECK_STATE.DECK_STATE_WARFARE
                or ZVM_DECK_STATE.DECK_STATE_DIVE
        )
        {
            return ZVMUnitManager.IsUnitBusy(userData, targetEnhancedUnit);
        }

        foreach (var uid in lstConsumedUnit)
        {
            // The target can't be its own material. This is tested first, so it gets its own error
            // code instead of one from CheckMaterial.
            var code = uid == targetEnhancedUnit.m_UnitUID ? ZVM_ERROR_CODE.NEC_FAIL_UNIT_INVALID_UNIT_UID : CheckMaterial(userData, uid);
            if (code != ZVM_ERROR_CODE.NEC_OK)
            {
                return code;
            }
        }

        if (CheckUnitFullEnhance(targetEnhancedUnit))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_ENHANCE_UNIT_ENHANCE_MAX;
        }

        return userData.GetCredit() < CalculateCreditCost(lstConsumedUnit)
            ? ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_CREDIT
            : ZVM_ERROR_CODE.NEC_OK;
    }

    /// <summary>Experience by main stat. Units of the wanted role give half as much again, and each unit raises what all give.</summary>
    public static Dictionary<ZVM_STAT_TYPE, int> CalculateExpGain(
        ZVMArmyData armyData,
        IReadOnlyList<long> lstConsumedUnit,
        ZVM_UNIT_ROLE_TYPE bonusRoleType
    )
    {
        var gains = new Dictionary<ZVM_STAT_TYPE, int>();
        // Grows with the number of ids in the list: for two, the sum is multiplied by 1 plus twice
        // the factor. Ids that aren't found count here too, though they feed nothing.
        var countBonus = 1 + ZVMCommonConst.ENHANCE_EXP_BONUS_FACTOR * lstConsumedUnit.Count;
        for (var stat = ZVM_STAT_TYPE.NST_HP; stat <= ZVM_STAT_TYPE.NST_EVADE; stat++)
        {
            var gain = 0f;
            foreach (var uid in lstConsumedUnit)
            {
                gain += GetFeedExp(armyData.GetUnitOrTrophyFromUID(uid), stat, bonusRoleType);
            }

            // Fractions are cut off only here, after summing and the bonus, so small parts from
            // several units can still add up to a point.
            gains.Add(stat, (int)(gain * countBonus));
        }

        return gains;
    }

    /// <summary>
    /// The surcharge grows with the count, so the total rises faster than the number of units. If a
    /// unit cost 100 and the factor were 0.1, three would cost 300 + 0.1 * 3 * 300 = 390.
    /// </summary>
    public static int CalculateCreditCost(IReadOnlyCollection<long> lstComsumedUnitUID)
    {
        float cost = ZVMCommonConst.ENHANCE_CREDIT_COST_PER_UNIT * lstComsumedUnitUID.Count;
        return (int)(cost + ZVMCommonConst.ENHANCE_CREDIT_COST_FACTOR * lstComsumedUnitUID.Count * cost);
    }

    /// <summary>
    /// Counts the levels above the first, so a unit at level 1 has a ceiling of 0. The result is
    /// rounded up; a unit without stats is logged and gives 0.
    /// </summary>
    public static int CalculateMaxEXP(ZVMUnitData targetUnit, ZVM_STAT_TYPE targetStat)
    {
        if (ZVMUnitManager.GetUnitStatTemplet(targetUnit.m_UnitID)?.m_StatData is { } stats)
        {
            var maxForLevel = stats.GetStatMaxPerLevel(targetStat) * (targetUnit.m_UnitLevel - 1);
            return ZVMMathf.Ceiling(ZVMStatData.GetStatEXP(targetStat) * maxForLevel);
        }

        Log.Error(
            $"Can not found UnitStatTemplet. userUid:{targetUnit.m_UserUID}, unitId:{targetUnit.m_UnitID}, unitUid:{targetUnit.m_UnitUID}"
        );
        return 0;
    }

    public static bool CheckUnitFullEnhance(ZVMUnitData unitData)
    {
        for (var stat = ZVM_STAT_TYPE.NST_HP; stat <= ZVM_STAT_TYPE.NST_EVADE; stat++)
        {
            var now = ZVMUnitStatManager.CalculateStat(stat, unitData, null);
            var most = ZVMUnitStatManager.GetMaxStat(stat, unitData, null, null);
            // Compares whole points, so 99.2 against a maximum of 99.9 counts as full. One stat
            // below its maximum is enough to answer false.
            if ((int)now < (int)most)
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>
    /// The missing feed experience is reported only when nothing else speaks against the unit;
    /// otherwise the code from GetCanDeleteUnit is passed on.
    /// </summary>
    static ZVM_ERROR_CODE CheckMaterial(ZVMUserData user, long uid)
    {
        if (user.m_ArmyData.GetUnitOrTrophyFromUID(uid) is not { } unit)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_NOT_EXIST;
        }

        if (unit.isSeized)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_MATERIAL_UNIT_IS_SEIZED;
        }

        if (user.m_ArmyData.IsUnitInAnyDeck(uid))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_ENHANCE_UNIT_IN_ANY_DECK;
        }

        var code = ZVMUnitManager.GetCanDeleteUnit(unit, user);
        return code == ZVM_ERROR_CODE.NEC_OK && !ZVMStatData.HasEnchantFeedExp
            ? ZVM_ERROR_CODE.NEC_FAIL_UNIT_ENHANCE_INVALID_FEED_EXP
            : code;
    }

    /// <summary>
    /// An unknown unit, or one without stats, feeds 0 instead of stopping the calculation.
    /// </summary>
    static float GetFeedExp(ZVMUnitData? unit, ZVM_STAT_TYPE stat, ZVM_UNIT_ROLE_TYPE bonusRole)
    {
        if (unit is null || ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID) is null)
        {
            return 0;
        }

        var isWanted = ZVMUnitManager.GetUnitTempletBase(unit)?.m_ZVM_UNIT_ROLE_TYPE == bonusRole;
        return ZVMStatData.GetStatEnhanceFeedEXP(stat) * (isWanted ? SameRoleBonus : 1);
    }
}
