/*
 * Reads and writes the cached values by which units are sorted, and works out the costly ones when
 * they are first asked for. A unit waits in StatsDueFor or LimitBreakDueFor until a getter needs
 * its value; the getter computes it, stores it and clears the mark. The Update methods go over
 * FullList after a change: scout progress and loyalty are computed anew at once, limit breaks are
 * only marked again. Getters give 0 for a UID that has no entry.
 */
namespace Veltrane.Client;

// The values that only units have, and how the stats are worked out.
public abstract partial class ZVCUnitSortSystem
{
    /// <summary>
    /// One object serves all units and is filled again in each Measure, so its values must be
    /// copied into the cache before the next unit.
    /// </summary>
    readonly ZVMStatData scratchStats = new();
    ZVMInventoryData? inventoryForPower;
    /// <summary>
    /// Made at the first need and shared by all units, until UpdateLimitBreakProcessCache drops it.
    /// </summary>
    LimitBreakSurvey? limitBreaks;

    public static float MakeEnhanceProgressValue(ZVMUnitData cZVMUnitData)
    {
        if (cZVMUnitData.m_UnitLevel == 1)
        {
            return 0;
        }

        var (sum, total) = (0, 0);
        for (var stat = 0; stat < cZVMUnitData.m_listStatEXP.Count; stat++)
        {
            var most = ZVMEnhanceManager.CalculateMaxEXP(cZVMUnitData, (ZVM_STAT_TYPE)stat);
            // Each stat counts only up to its own maximum, so a surplus in one cannot make up for
            // another. With 150 of 100 and 50 of 100 the result is (100 + 50) / 200 = 0.75.
            sum += Math.Min(cZVMUnitData.m_listStatEXP[stat], most);
            total += most;
        }

        return total == 0 ? 0 : (float)sum / total;
    }

    public static float MakeScoutProgressValue(ZVMUnitData cZVMUnitData)
    {
        if (PieceOf(cZVMUnitData) is not { } piece || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return 0;
        }

        // The number of pieces needed depends on whether the unit has been collected before. The
        // result is not capped: 30 pieces where 20 are needed give 1.5.
        var required = user.m_ArmyData.IsCollectedUnit(piece.m_PieceGetUintId) ? piece.m_PieceReq : piece.m_PieceReqFirst;
        return required == 0 ? 0 : (float)user.m_InventoryData.GetCountMiscItem(piece.m_PieceId) / required;
    }

    public int GetUnitCritCache(long uid) => Measured(uid)?.Critical ?? 0;

    public void SetUnitCritCache(long uid, int crit) => MeasuredEntry(uid).Critical = crit;

    public int GetUnitHitCache(long uid) => Measured(uid)?.Hit ?? 0;

    public void SetUnitHitCache(long uid, int Hit) => MeasuredEntry(uid).Hit = Hit;

    public int GetUnitEvadeCache(long uid) => Measured(uid)?.Evade ?? 0;

    public void SetUnitEvadeCache(long uid, int Evade) => MeasuredEntry(uid).Evade = Evade;

    public float GetEnhanceProgressCache(long uid) => Measured(uid)?.EnhanceProgress ?? 0;

    public void SetEnhanceProgressCache(long uid, float value) => MeasuredEntry(uid).EnhanceProgress = value;

    public float GetScoutProgressCache(long uid) => Cached(uid)?.ScoutProgress ?? 0;

    public void SetScoutProgressCache(long uid, float value) => Entry(uid).ScoutProgress = value;

    public int GetLoyaltyCache(long uid) => Cached(uid)?.Loyalty ?? 0;

    /// <summary>Keeps the whole points that are shown.</summary>
    public void SetLoyaltyCache(long uid, int value) => Entry(uid).Loyalty = value / ZVMConst.Unit.LoyaltyPerPoint;

    public void SetCityInfoCache(long uid, ZVMWorldMapManager.WorldMapLeaderState state) => Entry(uid).CityState = state;

    /// <summary>
    /// Clears the mark through the setter, so the survey is asked once per unit until the unit is
    /// marked again.
    /// </summary>
    public int GetLimitBreakCache(long uid)
    {
        var cache = Cached(uid);
        if (cache?.LimitBreakDueFor is { } unit)
        {
            limitBreaks ??= new(ZVCScenManager.CurrentUserData());
            SetLimitBreakProgressCache(uid, limitBreaks.CanLimitBreakNow(unit));
        }

        return cache?.LimitBreakProgress ?? 0;
    }

    /// <summary>
    /// Also drops a waiting calculation, which would otherwise overwrite the value given here at
    /// the next read.
    /// </summary>
    public void SetLimitBreakProgressCache(long uid, int value)
    {
        var cache = Entry(uid);
        (cache.LimitBreakProgress, cache.LimitBreakDueFor) = (value, null);
    }

    public void UpdateScoutProgressCache()
    {
        foreach (var unit in FullList)
        {
            SetScoutProgressCache(unit.m_UnitUID, MakeScoutProgressValue(unit));
        }
    }

    public void UpdateLimitBreakProcessCache()
    {
        // The old survey reflects the state in which it was made; if it were kept, the marked
        // units would get their old results again.
        limitBreaks = null;
        foreach (var unit in FullList)
        {
            Entry(unit.m_UnitUID).LimitBreakDueFor = unit;
        }
    }

    public void UpdateLoyaltyCache()
    {
        foreach (var unit in FullList)
        {
            SetLoyaltyCache(unit.m_UnitUID, unit.loyalty);
        }
    }

    protected override UnitInfoCache? Measured(long uid)
    {
        var cache = Cached(uid);
        if (cache?.StatsDueFor is { } unit)
        {
            // Cleared before the work, so a unit that Measure turns down is not tried again at
            // every comparison.
            cache.StatsDueFor = null;
            Measure(unit, cache);
        }

        return cache;
    }

    void Measure(ZVMUnitData unit, UnitInfoCache cache)
    {
        // Units of other types, or without a templet or stat row, keep the values that their entry
        // already has.
        if (
            TempletOf(unit)?.m_ZVM_UNIT_TYPE is not ((ZVM_UNIT_TYPE.NUT_NORMAL or ZVM_UNIT_TYPE.NUT_SHIP) and var type)
            || ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID) is not { } row
        )
        {
            return;
        }

        var isShip = type == ZVM_UNIT_TYPE.NUT_SHIP;
        scratchStats.MakeBaseStat(null, bPvP: false, unit, row.m_StatData, bPure: false, buffUnitLevel: 0, null);
        // Adds to the base stats that were just made in the same object, so the order of the two
        // calls matters. Ships pass no equipment.
        scratchStats.MakeBaseBonusFactor(
            unit,
            isShip ? null : ZVCScenManager.CurrentUserData()?.m_InventoryData.m_ItemEquipData,
            null,
            null
        );
        cache.Attack = Shown(ZVM_STAT_TYPE.NST_ATK, scratchStats);
        cache.HP = Shown(ZVM_STAT_TYPE.NST_HP, scratchStats);
        cache.Power = unit.CalculateOperationPower(inventoryForPower);
        // For ships the values below stay as they were, so sorting by them finds ties unless a
        // setter has filled them.
        if (!isShip)
        {
            cache.Defense = Shown(ZVM_STAT_TYPE.NST_DEF, scratchStats);
            cache.Critical = Shown(ZVM_STAT_TYPE.NST_CRITICAL, scratchStats);
            cache.Hit = Shown(ZVM_STAT_TYPE.NST_HIT, scratchStats);
            cache.Evade = Shown(ZVM_STAT_TYPE.NST_EVADE, scratchStats);
            cache.ReduceSkillCollTime = Shown(ZVM_STAT_TYPE.NST_SKILL_COOL_TIME_REDUCE_RATE, scratchStats);
            cache.EnhanceProgress = MakeEnhanceProgressValue(unit);
        }
    }
}
