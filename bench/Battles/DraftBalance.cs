using System.Globalization;
using Veltrane.LocalServer;
using Veltrane.Packer;
using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>
/// The first drafts of a company that has come up through the ranked matches, on auto: about half should be won, and victories lead to
/// stronger opponents. The company is the one that <c>story new FOLDER</c> has left.
/// </summary>
static class DraftBalance
{
    const int Drafts = 20;
    const int Beginnings = 13;
    const int Expected = 55;
    const int Tolerance = 12;
    const ZVM_GAME_TYPE Type = ZVM_GAME_TYPE.NGT_PVP_LEAGUE;

    public static bool Run(string folder) => BenchServer.Measure(Measure, Path.Combine(folder, "state"));

    static void Measure(GameServer server, Figures figures)
    {
        var clock = new Clock { UtcNow = ServiceTime.UtcNow };
        ServiceTime.Clock = clock;
        var (player, start) = (server.Players.All.First(), clock.UtcNow);
        // In any week of a season.
        var wins = Enumerable
            .Range(0, Beginnings)
            .Select(week =>
            {
                clock.UtcNow = start.AddDays(7 * week);
                return Play(server, player, week);
            })
            .Average();
        var share = 100 * wins / Drafts;
        figures.AtLeast($"won of the first {Drafts} drafts", share, "%", Expected - Tolerance);
        figures.AtMost($"won of the first {Drafts} drafts", share, "%", Expected + Tolerance);
    }

    static int Play(GameServer server, Player player, int seed)
    {
        PerThreadRandom.Instance = new(seed);
        server.Changes.Make(() => player.User.m_LeagueData = new());
        var (wins, levels) = (new List<bool>(), new List<int>());
        for (var draft = 0; draft < Drafts; draft++)
        {
            var opponent = server.Feature<Matchmaking>().Equal(player, Type);
            var score = Standings.Of(opponent, Type).Score;
            levels.Add(opponent.Level);
            wins.Add(Win(server, player, opponent, draft % 2 == 0));
            server.Changes.Make(() => server.Feature<Standings>().Count(player, Type, wins[^1] ? PVP_RESULT.WIN : PVP_RESULT.LOSE, score));
        }

        var end = Standings.Of(player, Type).Score;
        Figures.Say(
            $"season {Standings.Season(Type)!.Key}, week {Standings.Week(Standings.Season(Type)!)}",
            string.Create(CultureInfo.InvariantCulture, $"{wins.Count(static won => won)} of {Drafts} won, {end} points; ")
                + string.Join(' ', wins.Zip(levels, static (won, level) => $"{(won ? '+' : '-')}{level}"))
        );
        return wins.Count(static won => won);
    }

    static bool Win(GameServer server, Player player, Company opponent, bool isFirst)
    {
        var (drafts, battle) = (server.Feature<Drafts>(), new SquadBattle());
        server.Changes.Make(() => drafts.Open(isFirst ? new(Type, player, opponent, Begin) : new(Type, opponent, player, Begin)));
        while (drafts.NextDue is var due && due < DateTime.MaxValue)
        {
            ((Clock)ServiceTime.Clock).UtcNow = due;
            server.Changes.Make(() => drafts.OnDue(due));
        }

        battle.PlayToEnd();
        return battle.Winner == (isFirst ? ZVM_TEAM_TYPE.NTT_A1 : ZVM_TEAM_TYPE.NTT_B1);

        void Begin(DraftRoom room)
        {
            var tier = Standings.Season(Type)?.GetTier(Standings.Of(room.A.Person, Type).LeagueTierID);
            var game = server.Feature<Matches>().NewGame(Type, tier);
            Teams.FromDraft(game.m_ZVMGameTeamDataA, room.A, Type, server.People);
            Teams.FromDraft(game.m_ZVMGameTeamDataB, room.B, Type, server.People);
            battle.Begin(game);
        }
    }

    sealed class Clock : IServiceClock
    {
        public DateTime UtcNow { get; set; }

        public DateTime ServerUtcNow => UtcNow;

        public TimeSpan ServiceTimeOffset => TimeSpan.FromHours(9);
    }
}
