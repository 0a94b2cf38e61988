namespace Veltrane.LocalServer;

/// <summary>Nobody has to be here on the right day: what a season that is over still owes a player comes by mail.</summary>
sealed class Leftovers(GameServer server) : Feature(server)
{
    /// <summary>As many gifts as a letter can show.</summary>
    const int GiftsInALetter = 7;

    static readonly Type[] states =
    [
        .. typeof(ISeasonal)
            .Assembly.GetTypes()
            .Where(static type => type.IsAssignableTo(typeof(ISeasonal)) && !type.IsAbstract)
            .OrderBy(static type => type.Name, StringComparer.Ordinal),
    ];

    public void Send(Player player) =>
        Send(player, states.SelectMany(state => ((ISeasonal)player.Record.State(state)).TakeLeftovers(player, Server).ToList()));

    public static void Send(Player player, IEnumerable<Leftover> owed)
    {
        foreach (var left in owed)
        {
            foreach (var gifts in Merge(left.Rewards).Chunk(GiftsInALetter))
            {
                Posts.Deliver(player, left.Matter, "SI_MAIL_LEFTOVER_DESC", lasts: null, gifts);
            }
        }
    }

    static IEnumerable<ZVMRewardInfo> Merge(IEnumerable<ZVMRewardInfo> rewards) =>
        rewards
            .Where(static info => info is { rewardType: not ZVM_REWARD_TYPE.RT_NONE, Count: > 0 })
            .GroupBy(static info => (info.rewardType, info.ID))
            .Select(static same => Grants.Of(same.Key.rewardType, same.Key.ID, same.Sum(static info => info.Count)));
}
