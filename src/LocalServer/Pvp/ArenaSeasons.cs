namespace Veltrane.LocalServer;

/// <summary>What the arena owes whoever was away for a whole season.</summary>
public sealed class ArenaSeasons : ISeasonal
{
    /// <summary>The season just before is claimed in the arena. Who was away longer finds the reward in his mail.</summary>
    public IEnumerable<Leftover> TakeLeftovers(Player player, GameServer server)
    {
        foreach (var (type, title) in ArenaRewards.Titles)
        {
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
