namespace Veltrane.Model;

/// <summary>The stats of units on screens and in battle, and the damage of a hit. The server computes the same.</summary>
public static partial class ZVMUnitStatManager
{
    public static void LoadFromLua() =>
        ZVMTempletContainer<ZVMGameStatRateTemplet>.Load(
            "AB_SCRIPT",
            "LUA_GAME_STAT_RATE",
            "m_GameStatRate",
            ZVMGameStatRateTemplet.LoadFromLua,
            templet => templet.m_strID
        );

    /// <summary>The stats that screens show: <see cref="GetFinalStatForUIOutput"/> reads them.</summary>
    public static ZVMStatData MakeFinalStat(ZVMUnitData unitData, ZVMInventoryData? inventoryData, ZVMOperator? cZVMOperator)
    {
        var stats = new ZVMStatData();
        if (ZVMUnitManager.GetUnitStatTemplet(unitData.m_UnitID) is { } row)
        {
            stats.MakeBaseStat(null, bPvP: false, unitData, row.m_StatData, bPure: false, buffUnitLevel: 0, cZVMOperator);
        }

        stats.MakeBaseBonusFactor(unitData, inventoryData?.m_ItemEquipData, null, null);
        stats.UpdateFinalStat(null, null, null, bConserveHPRate: false);
        return stats;
    }

    /// <summary>The stats that a unit enters a battle with, in the record that it has from its last life, if any.</summary>
    public static ZVMStatData MakeFinalStat(
        ZVMGame cZVMGame,
        ZVMUnitData unitData,
        ZVM_TEAM_TYPE teamType,
        ZVMUnit? cZVMUnit,
        ZVMOperator? cZVMOperator,
        ZVMStatData? stats = null
    )
    {
        if (stats is null)
        {
            stats = new();
        }
        else
        {
            stats.Init();
        }

        MakeBattleStat(stats, cZVMGame, unitData, teamType, buffUnitLevel: 0, cZVMOperator);
        stats.UpdateFinalStat(cZVMGame, cZVMGame.m_ZVMGameData?.GameStatRate, cZVMUnit, bConserveHPRate: false);
        return stats;
    }

    /// <summary>Starts the record anew with all that the unit brings along. Its final values are still to be made.</summary>
    public static void MakeBattleStat(
        ZVMStatData stats,
        ZVMGame cZVMGame,
        ZVMUnitData unitData,
        ZVM_TEAM_TYPE teamType,
        int buffUnitLevel,
        ZVMOperator? cZVMOperator
    )
    {
        var game = cZVMGame.m_ZVMGameData;
        var team = teamType.IsAteam() ? game?.m_ZVMGameTeamDataA : game?.m_ZVMGameTeamDataB;
        if (ZVMUnitManager.GetUnitStatTemplet(unitData.m_UnitID) is { } row)
        {
            stats.MakeBaseStat(game, game?.IsPVP() ?? false, unitData, row.m_StatData, bPure: false, buffUnitLevel, cZVMOperator);
        }

        stats.MakeBaseBonusFactor(unitData, team?.m_ItemEquipData, team?.m_MainShip?.ShipCommandModule, game?.GameStatRate);
    }

    /// <summary>Main stats as they are, the others to three decimals: screens show tenths of a percent.</summary>
    public static decimal GetFinalStatForUIOutput(ZVM_STAT_TYPE type, ZVMStatData statData)
    {
        var (value, bonus) = (statData.GetStatBase(type), statData.GetBaseBonusStat(type));
        return IsMainStat(type) ? (decimal)(value + bonus) : ThreeDecimals((decimal)value + ThreeDecimals((decimal)bonus));
    }

    /// <summary>Percent that a PvP ban takes from a ship.</summary>
    public static int GetNerfPercentByShipBanLevel(byte banLevel) =>
        (int)(Math.Min(m_fMaxPercentPerBanLevel, Math.Max(0, m_fPercentPerBanLevel * banLevel)) * 100);

    /// <summary>Held as an absolute number.</summary>
    public static bool IsMainStat(ZVM_STAT_TYPE stat) => stat is >= ZVM_STAT_TYPE.NST_HP and <= ZVM_STAT_TYPE.NST_EVADE;

    /// <summary>Held as a fraction.</summary>
    public static bool IsPercentStat(ZVM_STAT_TYPE stat) => !IsMainStat(stat);

    static decimal ThreeDecimals(decimal value) => Math.Round(value * 1000, MidpointRounding.ToEven) / 1000;
}
