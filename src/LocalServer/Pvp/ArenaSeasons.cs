namespace Veltrane.LocalServer;

/// <summary>What is kept of a player's seasons in the arena beside the present standings.</summary>
public sealed class ArenaSeasons : ISeasonal
{
    /// <summary>The standing that the present one has taken the place of. A clock that was wrong for an evening comes back to it.</summary>
    public Dictionary<ZVM_GAME_TYPE, PvpState> Earlier { get; set; } = [];

    /// <summary>The weeks and seasons whose reward has been had, so that none is paid twice if they come again.</summary>
    public HashSet<string> Paid { get; set; } = [];

    /// <summary>Takes note that a reward is paid. Week 0 stands for the season's.</summary>
    /// <returns>Whether it has not been before.</returns>
    public static bool PayOnce(Player player, ZVM_GAME_TYPE type, int season, int week = 0) =>
        player.State<ArenaSeasons>().Paid.Add($"{type} {season} {week}");

    /// <summary>The season just before is claimed in the arena. Who was away longer finds the reward in his mail.</summary>
    public IEnumerable<Leftover> TakeLeftovers(Player player, GameServer server)
    {
        foreach (var (type, title) in ArenaRewards.Titles)
        {
            // An evening with the clock far back is no absence.
            Standings.GoOn(player, type);
            var state = Standings.Held(player.User, type);
            if (state.SeasonID > 0 && state.SeasonID + 1 < Standings.Season(type)?.Key)
            {
                var rewards = ArenaRewards.OfSeason(player, type);
                Standings.Enter(player, type);
                yield return new(title, rewards);
            }
        }
    }
}
