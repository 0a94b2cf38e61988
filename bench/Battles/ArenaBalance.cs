using Veltrane.LocalServer;
using Veltrane.Packer;
using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>
/// Made-up companies against each other, by themselves, under the rules of ranked matches: equals should share the victories, whoever
/// stands left, and ten levels more should win nine of ten.
/// </summary>
static class ArenaBalance
{
    const int Pairs = 60;

    /// <summary>For equals, whose limits are narrow.</summary>
    const int Rounds = 16;

    const int Lead = 10;
    const ZVM_GAME_TYPE Type = ZVM_GAME_TYPE.NGT_PVP_RANK;

    static readonly int[] newcomers = [8, 12, 20];

    static readonly ZVMDeckIndex squad = new(ZVM_DECK_TYPE.NDT_PVP, 0);

    public static bool Run() => BenchServer.Measure(Measure);

    static void Measure(GameServer server, Figures figures)
    {
        var companies = server.People.Companies.OrderBy(static one => one.Level).ThenBy(static one => one.Uid).ToList();
        var equals = Enumerable
            .Range(0, Pairs)
            .Select(i => i * (companies.Count - 2) / Pairs)
            .Select(i => (companies[i], companies[i + 1]))
            .ToList();
        var left = Share(server, [.. Enumerable.Repeat(equals, Rounds).SelectMany(static round => round)]);
        figures.AtLeast("equals, left side won", left, "%", 48);
        figures.AtMost("equals, left side won", left, "%", 52);
        var unequal = equals
            .Select(pair => (pair.Item1, companies.Find(one => one.Level >= pair.Item1.Level + Lead)))
            .Where(static pair => pair.Item2 is not null)
            .Select(static pair => (pair.Item2!, pair.Item1))
            .ToList();
        figures.AtLeast($"{Lead} levels more, won", Share(server, unequal), "%", 85);
        foreach (var level in newcomers)
        {
            var newcomer = Squad.Beginner with { Level = level };
            var near = companies.OrderBy(one => Math.Abs(one.Level - level)).Take(Pairs / 2).Index();
            var wins = 100 * near.Average(one => Fight(server, newcomer, one.Item, one.Index));
            figures.AtLeast($"first squad at level {level}, without equipment, won against its equals", wins, "%", 35);
        }
    }

    /// <summary>Each pair fights from both sides. With equals that is asked of the left one, else of the first.</summary>
    static double Share(GameServer server, List<(Company First, Company Second)> pairs)
    {
        // Battles with neighbouring seeds begin alike.
        var luck = new Random(1);
        var isEqual = pairs[0].First.Level - pairs[0].Second.Level < Lead;
        return 100
            * pairs
                .Select(pair => (pair.First, pair.Second, Seed: luck.Next()))
                .SelectMany(pair =>
                    new[]
                    {
                        Fight(server, pair.First, pair.Second, pair.Seed),
                        isEqual ? Fight(server, pair.Second, pair.First, pair.Seed) : 1 - Fight(server, pair.Second, pair.First, pair.Seed),
                    }
                )
                .Average();
    }

    static double Fight(GameServer server, Company left, Company right, int seed)
    {
        return Fight(server, left, right, seed, team => Teams.ForMatch(team, left, squad, Type, server.People));
    }

    static double Fight(GameServer server, Squad left, Company right, int seed) =>
        Fight(
            server,
            right,
            right,
            seed,
            team =>
            {
                left.Fill(team, ZVM_TEAM_TYPE.NTT_A1);
                team.m_listUnitData.ForEach(static unit => unit.m_aUnitSkillLevel.AsSpan().Fill(1));
            }
        );

    static double Fight(GameServer server, Company equal, Company right, int seed, Action<ZVMGameTeamData> fill)
    {
        PerThreadRandom.Instance = new(seed);
        var tier = Standings.Season(Type)?.GetTier(Standings.Of(equal, Type).LeagueTierID);
        var game = server.Feature<Matches>().NewGame(Type, tier);
        fill(game.m_ZVMGameTeamDataA);
        Teams.ForMatch(game.m_ZVMGameTeamDataB, right, squad, Type, server.People);
        var battle = new SquadBattle();
        battle.Begin(game);
        battle.PlayToEnd();
        return battle.Winner switch
        {
            ZVM_TEAM_TYPE.NTT_A1 => 1,
            ZVM_TEAM_TYPE.NTT_B1 => 0,
            _ => 0.5,
        };
    }
}
