using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>
/// Squads that are just as strong as a battle advises. They have learned nothing and wear nothing, so their level stands for that, too: a company
/// that has played the story and is as strong does at least as well.
/// </summary>
static class AdvisedSquads
{
    const int HighestLevel = 110;
    const int HighestEnemy = 100;

    /// <summary>Percentage points that some sixty battles leave to luck.</summary>
    public const double Luck = 12;

    /// <summary>Of somebody who has spread his best over three squads.</summary>
    static readonly string[][] squads =
    [
        ["MAREN", "BRASS_FOUR", "SUNA", "ILSE", "TOBIN", "PIKE", "YUL", "HOB"],
        ["NELL", "DARIO", "VESPER", "GRETA", "INES", "EMMER", "KITE", "WREN"],
        ["LUCAN", "DAGNY", "ODA", "SILAS", "AMBROSE", "CINDERS", "OTTO", "WICK"],
    ];

    /// <summary>How many percent of their battles they win by themselves. All three fight as often.</summary>
    public static double Wins(int dungeon, int power, int fights, Action<ZVMGameData> prepare)
    {
        var (name, level) = (ZVMDungeonManager.GetDungeonStrID(dungeon), LevelFor(power));
        return 100d * Tally.Of(fights, Enter).Wins / fights;

        SquadBattle Enter(int seed)
        {
            var battle = new SquadBattle();
            battle.Begin(Grown(level, squads[seed % squads.Length]), null, name, seed, prepare);
            return battle;
        }
    }

    /// <summary>The highest level of enemies at which they still win as often as wanted.</summary>
    /// <param name="wins">How many percent they win against a level.</param>
    public static int FindEnemyLevel(double wanted, Func<int, double> wins)
    {
        var (low, high) = (1, HighestEnemy);
        while (low < high)
        {
            var middle = (low + high + 1) / 2;
            (low, high) = wins(middle) >= wanted ? (middle, high) : (low, middle - 1);
        }

        return low;
    }

    public static void Impose(ZVMGameData game, string condition, int strength = 1) =>
        game.m_BattleConditionIDs[ZVMBattleConditionManager.GetBattleConditionIDByStrID(condition)] = strength;

    static int LevelFor(int power) => Enumerable.Range(1, HighestLevel).First(level => PowerOf(Grown(level, squads[0])) >= power);

    static Squad Grown(int level, string[] units) => new("SHIP_LANTERN_3", level, LimitBreak: 0, units) { ShipLevel = (2 * level / 3) + 1 };

    static int PowerOf(Squad squad)
    {
        var team = new ZVMGameTeamData();
        squad.Fill(team, ZVM_TEAM_TYPE.NTT_A1);
        return ZVMOperationPower.Calculate(
            team.m_MainShip,
            team.m_listUnitData,
            team.m_LeaderUnitUID,
            invenData: null,
            bPVP: false,
            dicZVMBanData: null,
            dicZVMUpData: null,
            team.m_Operator?.CalculateOperatorOperationPower() ?? 0
        );
    }
}
