using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>What came of a battle that was fought several times, each time with other luck. Shares and means.</summary>
sealed class Tally
{
    static readonly Lock beginning = new();

    public int Wins { get; private set; }

    /// <summary>Victories in which the dungeon's first mission was met, and its second.</summary>
    public int First { get; private set; }

    public int Second { get; private set; }

    public float Seconds { get; private set; }

    public float Deployments { get; private set; }

    public float Supply { get; private set; }

    /// <summary>Of their health, at the end.</summary>
    public float ShipLeft { get; private set; }

    public float BossLeft { get; private set; }

    public float Fallen { get; private set; }

    /// <summary>Blows that the enemy has wound up for, and those that nobody has broken off.</summary>
    public float Announced { get; private set; }

    public float Landed { get; private set; }

    /// <param name="enter">Begins the battle with a seed.</param>
    public static Tally Of(int fights, Func<int, SquadBattle> enter)
    {
        var tally = new Tally();
        foreach (var (battle, blows) in Enumerable.Range(1, fights).AsParallel().AsOrdered().Select(Fight))
        {
            tally.Announced += (float)blows.Announced / fights;
            tally.Landed += (float)blows.Landed / fights;
            tally.Add(battle, 1f / fights);
        }

        return tally;

        (SquadBattle Battle, HeavyBlows Blows) Fight(int seed)
        {
            SquadBattle battle;
            // The files of a dungeon are read by its first battle.
            lock (beginning)
            {
                battle = enter(seed);
            }

            var blows = new HeavyBlows(battle);
            battle.PlayToEnd(blows.Watch);
            return (battle, blows);
        }
    }

    public override string ToString() =>
        $"{Wins, 2} won {Seconds, 4:0} s, {First, 2} + {Second, 2}, {Deployments, 2:0} for {Supply, 3:0}, {Landed:0.0}/{Announced:0.0}";

    void Add(SquadBattle battle, float share)
    {
        var own = battle.GetGameRuntimeData().m_ZVMGameRuntimeTeamDataA;
        Seconds += battle.PlayTime * share;
        Deployments += own.m_respawn_count * share;
        Supply += own.m_fUsedRespawnCost * share;
        ShipLeft += (battle.GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_A1)?.GetHPRate() ?? 0) * share;
        BossLeft += (battle.GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_B1)?.GetHPRate() ?? 0) * share;
        Fallen += battle.m_GameRecord.TotalDieCountA * share;
        if (battle.Winner != ZVM_TEAM_TYPE.NTT_A1)
        {
            return;
        }

        Wins++;
        if (ZVMDungeonManager.GetDungeonTempletBase(battle.GetGameData()!.m_DungeonID) is { } dungeon)
        {
            First += ZVMDungeonManager.IsMissionMet(battle, dungeon.m_DGMissionType_1, dungeon.m_DGMissionValue_1) ? 1 : 0;
            Second += ZVMDungeonManager.IsMissionMet(battle, dungeon.m_DGMissionType_2, dungeon.m_DGMissionValue_2) ? 1 : 0;
        }
    }
}
