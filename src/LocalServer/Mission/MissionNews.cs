namespace Veltrane.LocalServer;

/// <summary>
/// Tells a client which of its missions have moved. The notice goes out after the reply that caused it: the client judges a mission by
/// its own record of the player, and moves on within a group by itself when a completion is answered.
/// </summary>
sealed class MissionNews(GameServer server)
{
    /// <summary>The groups that a player has yet to hear of.</summary>
    readonly Dictionary<Player, HashSet<int>> untold = [];

    /// <summary>Missions that are read off the player's record and that he knows to be met.</summary>
    readonly Dictionary<Player, HashSet<int>> known = [];

    public void Add(Player player, int groupId) => Look(player)?.Add(groupId);

    /// <summary>After this change something may be met that no deed counts. None for a player who is away.</summary>
    public HashSet<int>? Look(Player player)
    {
        if (player.Session is not null && untold.TryAdd(player, []))
        {
            server.Changes.WhenSaved(() => server.Loop.Post(() => Tell(player)), failed: () => untold.Remove(player));
        }

        return untold.GetValueOrDefault(player);
    }

    /// <summary>Takes all missions as told, since the join reply has them.</summary>
    public void Forget(Player player) => known[player] = [.. Met(player.User).Select(static record => record.mission_id)];

    static IEnumerable<ZVMMissionData> Met(ZVMUserData user) =>
        user
            .m_MissionData.GetAllMissions()
            .Where(record =>
                ZVMMissionManager.GetMissionTemplet(record.mission_id) is { } mission
                && !ZVMMissionManager.IsCumulative(mission)
                && ZVMMissionManager.CanComplete(mission, user, record) == ZVM_ERROR_CODE.NEC_OK
            );

    void Tell(Player player)
    {
        if (!untold.Remove(player, out var groups) || !known.TryGetValue(player, out var met))
        {
            return;
        }

        groups.UnionWith(Met(player.User).Where(record => met.Add(record.mission_id)).Select(static record => record.group_id));
        var records = groups.Select(player.User.m_MissionData.GetMissionDataByGroupId).OfType<ZVMMissionData>().ToHashSet();
        if (records.Count > 0)
        {
            player.Send(new ZVMPacket_MISSION_UPDATE_NOT { missionDataList = records });
        }
    }
}
