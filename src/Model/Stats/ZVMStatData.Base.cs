/*
 * Builds the base layer of a record. MakeBaseStat copies the unit's table row, replaces the main
 * stats by their grown values, then lets a dungeon's spawn and the PvP rules change them, in that
 * order, so that later steps build on earlier ones. MakeOperatorBaseStat does a shorter job for
 * operators. Bonuses and buffs must be made afterwards, because the opening copy overwrites their
 * layers too.
 */
using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Model;

// What a unit is worth by itself: by its table, level and growth, and by the rules of its battle.
public sealed partial class ZVMStatData
{
    /// <summary>Starts the record anew from the unit's table row. A pure value leaves out all growth but the level.</summary>
    public void MakeBaseStat(
        ZVMGameData? cZVMGameData,
        bool bPvP,
        ZVMUnitData unitData,
        ZVMStatData unitStatData,
        bool bPure,
        int buffUnitLevel,
        ZVMOperator? cZVMOperator
    )
    {
        DeepCopyFromSource(unitStatData);
        var unit = ZVMUnitManager.GetUnitTempletBase(unitData);
        // A negative buff level cannot push the level below 1: level 3 with -5 counts as 1.
        // Without a game the rate is null.
        var growth = new StatGrowth(
            Math.Max(1, unitData.m_UnitLevel + buffUnitLevel),
            unit?.m_ZVM_UNIT_TYPE ?? ZVM_UNIT_TYPE.NUT_INVALID,
            cZVMGameData?.GameStatRate
        );
        if (!bPure)
        {
            // For a pure value these stay 0 or null. The operator's ban level counts only for a
            // ship in PvP, and is 0 without a game.
            growth = growth with
            {
                LimitBreakLevel = unitData.m_LimitBreakLevel,
                ContractMultiplier = unitData.GetMultiplierByPermanentContract(),
                Operator = cZVMOperator,
                OperatorBanLevel = bPvP && unit?.IsShip() == true ? cZVMGameData?.GetBanOperatorLevel(cZVMOperator?.id ?? 0) ?? 0 : 0,
            };
        }

        // Growth is worked out from the source row. Stats outside this range keep the table values
        // just copied, so the order of the enum decides what grows.
        for (var stat = NST_HP; stat <= NST_EVADE; stat++)
        {
            SetStatBase(stat, ZVMUnitStatManager.CalculateStat(stat, unitStatData, growth));
        }

        if (unitData.DungeonRespawnUnitTemplet is { } spawn)
        {
            AddSpawnStats(spawn);
        }

        if (bPvP && cZVMGameData is not null && unit is not null)
        {
            ApplyPvpRules(cZVMGameData, unitData, unit);
        }
    }

    /// <summary>Operators grow by level only.</summary>
    public void MakeOperatorBaseStat(ZVMOperator operatorData, ZVMStatData unitStatData)
    {
        DeepCopyFromSource(unitStatData);
        ReadOnlySpan<ZVM_STAT_TYPE> stats = [NST_ATK, NST_DEF, NST_HP, NST_SKILL_COOL_TIME_REDUCE_RATE];
        foreach (var stat in stats)
        {
            SetStatBase(stat, CalculateOperatorStat(stat, unitStatData, operatorData.level));
        }
    }

    /// <summary>
    /// Level 1 gives the bare base: a base of 100 with 5 for each level makes 110 at level 3.
    /// </summary>
    public static float CalculateOperatorStat(ZVM_STAT_TYPE type, ZVMStatData? unitStatData, int level) =>
        unitStatData is null ? 0 : unitStatData.GetStatBase(type) + unitStatData.GetStatPerLevel(type) * (level - 1);

    /// <summary>A dungeon's spawn may add to a stat or multiply it. Where its table says both, the value alone counts.</summary>
    public static float GetDungeonRespawnAddStat(
        ZVMDungeonRespawnUnitTemplet? cDungeonRespawnUnitTemplet,
        float fTargetStat,
        ZVM_STAT_TYPE statType
    )
    {
        if (cDungeonRespawnUnitTemplet?.m_AddStatData is not { } added)
        {
            return fTargetStat;
        }

        // Zero means that the table says nothing: on a stat of 200, a value of 50 gives 250, a
        // factor of 1.5 alone gives 300, and two zeros leave 200.
        var value = added.GetStatBase(statType);
        var factor = added.GetStatPerLevel(statType);
        return value != 0 ? fTargetStat + value
            : factor != 0 ? fTargetStat * factor
            : fTargetStat;
    }

    void AddSpawnStats(ZVMDungeonRespawnUnitTemplet spawn)
    {
        // Runs up to the end marker, so a spawn can also change stats that do not grow by level.
        for (var stat = NST_HP; stat < NST_END; stat++)
        {
            SetStatBase(stat, GetDungeonRespawnAddStat(spawn, GetStatBase(stat), stat));
        }
    }

    void ApplyPvpRules(ZVMGameData game, ZVMUnitData unitData, ZVMUnitTempletBase unit)
    {
        // This gate covers all that follows, the league's multipliers included.
        if (!ZVMGame.ApplyUpBanByGameType(game, game.GetTeamType(unitData.m_UserUID)))
        {
            return;
        }

        if (game.IsUpUnit(unitData.m_UnitID))
        {
            Boost(game.GetUpUnitLevel(unitData.m_UnitID));
        }

        if (!unit.IsShip())
        {
            return;
        }

        // Ships are banned by group, whereas boosts go by unit id. A ship with both is weakened
        // from its boosted values.
        if (game.IsBanShip(unit.m_ShipGroupID))
        {
            WeakenShip(game.GetBanShipLevel(unit.m_ShipGroupID));
        }

        if (game.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_PVP_LEAGUE)
        {
            ApplyLeagueRules(unit);
        }
    }

    /// <summary>The cap of the cooldown grows with the level, that of the main stats does not.</summary>
    void Boost(float level)
    {
        var (rate, cap) = (ZVMUnitStatManager.m_fPercentPerUpLevel, ZVMUnitStatManager.m_fMaxPercentPerUpLevel);
        var cooldown = GetStatBase(NST_SKILL_COOL_TIME_REDUCE_RATE);
        SetStatBase(NST_SKILL_COOL_TIME_REDUCE_RATE, Math.Min(cooldown + rate * level, cooldown + cap * level));
        for (var stat = NST_HP; stat <= NST_EVADE; stat++)
        {
            // With a rate of 0.1 and a cap of 0.3, level 5 lifts 100 to the smaller of 150 and
            // 130, so to 130.
            var value = GetStatBase(stat);
            SetStatBase(stat, Math.Min(value * (1 + rate * level), value * (1 + cap)));
        }
    }

    void WeakenShip(float banLevel)
    {
        var (rate, cap) = (ZVMUnitStatManager.m_fPercentPerBanLevel, ZVMUnitStatManager.m_fMaxPercentPerBanLevel);
        var attack = GetStatBase(NST_ATK);
        var cooldown = GetStatBase(NST_SKILL_COOL_TIME_REDUCE_RATE);
        // Attack loses a share, the cooldown stat a plain amount: with a rate of 0.1 and a cap of
        // 0.4, level 6 takes an attack of 1000 to 600 and 0.4 off the other.
        SetStatBase(NST_ATK, Math.Max(attack * (1 - rate * banLevel), attack * (1 - cap)));
        SetStatBase(NST_SKILL_COOL_TIME_REDUCE_RATE, Math.Max(cooldown - rate * banLevel, cooldown - cap));
    }

    void ApplyLeagueRules(ZVMUnitTempletBase ship)
    {
        // Taken before the writes, so that the log can show old and new values.
        var (hp, attack) = (GetStatBase(NST_HP), GetStatBase(NST_ATK));
        SetStatBase(NST_HP, hp * ZVMPvpCommonConst.Instance.LeaguePvp.ShipHpMultiply);
        SetStatBase(NST_ATK, attack * ZVMPvpCommonConst.Instance.LeaguePvp.ShipAttackPowerMultiply);
        Log.Debug($"[UnitStat] leaguePvp ship HP:{hp}->{GetStatBase(NST_HP)} unitName:{ship.m_Name}");
        Log.Debug($"[UnitStat] leaguePvp ship Atk:{attack}->{GetStatBase(NST_ATK)} unitName:{ship.m_Name}");
    }
}
