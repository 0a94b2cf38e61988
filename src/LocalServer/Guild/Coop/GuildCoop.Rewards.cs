using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// What there is to collect: for a session once it is over, whatever it is worth to the guild; for the season in steps, one after the other.
public sealed partial class GuildCoop
{
    /// <summary>Of all members' points in a usual session, for the guilds that no player has to do with.</summary>
    const int UsualPointsEach = 2600;

    ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_ACK CollectSession(Player player, ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_REQ request)
    {
        var date = Now ?? throw new RefusedException(NEC_FAIL_GUILD_DUNGEON_INVALID_SESSION);
        var standing = StandingOf(player, date);
        RefusedException.Unless(standing.Due.Count > 0, NEC_FAIL_GUILD_DUNGEON_INVALID_SESSION);
        var due = standing.Due[0];
        standing.Due.RemoveAt(0);
        if (Guilds.Uids.Contains(due.Guild))
        {
            Open(Guilds.Look(due.Guild));
        }

        var outcome = Server.State<CoopSession>(due.Guild).OutcomeOf(due.Number) ?? new(due.Number, 0, 0, []);
        // Those of an earlier season have counted there.
        standing.Points += CoopDate.SeasonOf(due.Number) == standing.SeasonId ? due.Points : 0;
        var bosses = CoopDate.Find(due.Number)?.Bosses.Take(outcome.Fallen) ?? [];
        var artifacts = outcome.Artifacts.Select(GuildDungeonTempletManager.GetArtifactTemplet).OfType<GuildDungeonArtifactTemplet>();
        return new()
        {
            stageIndex = outcome.Fallen,
            remainHp = (long)outcome.BossHealth,
            clearPoint = due.Points,
            rewardList = Pay(player, bosses.Select(static boss => (boss.RaidRewardId, boss.RaidRewardValue))),
            artifactReward = Pay(player, artifacts.Select(static one => (one.ReturnPriceId, one.ReturnPriceValue))),
        };
    }

    static List<ZVMItemMiscData> Pay(Player player, IEnumerable<(int Item, int Count)> goods) =>
        player
            .Grant(
                goods
                    .GroupBy(static one => one.Item, static one => one.Count)
                    .Select(static counts => Grants.Of(ZVM_REWARD_TYPE.RT_MISC, counts.Key, Math.Min(counts.Sum(), LimitOf(counts.Key))))
            )
            .miscItemDataList;

    static int LimitOf(int item) =>
        Rules
            .sessionRewardLimitDatas.Where(limit => limit.itemId == item)
            .Select(static limit => limit.limitValue)
            .FirstOrDefault(int.MaxValue);

    static ZVMPacket_GUILD_DUNGEON_SEASON_REWARD_ACK CollectSeason(Player player, ZVMPacket_GUILD_DUNGEON_SEASON_REWARD_REQ request)
    {
        var date = Now ?? throw new RefusedException(NEC_FAIL_GUILD_DUNGEON_INVALID_SEASON);
        var (standing, category) = (StandingOf(player, date), request.rewardCategory);
        var next = (GuildDungeonTempletManager.GetSeasonRewardList(date.Season.SeasonRewardGroup) ?? []).Find(step =>
            step.RewardCategory == category && step.RewardCountValue > standing.Received.GetValueOrDefault(category)
        );
        RefusedException.Unless(
            next is not null && next.RewardCountValue == request.rewardCountValue && next.RewardCountValue <= standing.TotalOf(category),
            NEC_FAIL_GUILD_DUNGEON_INVALID_SEASON_REWARD_REQUEST
        );
        standing.Received[category] = next.RewardCountValue;
        return new()
        {
            rewardCategory = category,
            rewardCountValue = next.RewardCountValue,
            rewardData = player.Grant(next.RewardItemType, next.RewardItemId, next.RewardItemValue),
        };
    }

    /// <summary>For the ranking of a season.</summary>
    public long PointsOf(long guildUid, int seasonId)
    {
        var now = ServiceTime.Now;
        return GuildSeasonTemplet.Find(seasonId) is not { } season || season.SeasonStartDate > now ? 0
            : Guilds.IsKept(guildUid) && Server.State<CoopSession>(guildUid).SeasonPoints.TryGetValue(seasonId, out var points) ? points
            : UsualPoints(guildUid, Guilds.Card(guildUid).Members, season, now);
    }

    /// <summary>What a guild wins while nobody looks.</summary>
    long UsualPoints(long guildUid, int members, GuildSeasonTemplet season, DateTime until)
    {
        var points = 0.0;
        for (var number = 1; season.GetSessionDate(number) is { SessionId: > 0 } session && session.StartDate < until; number++)
        {
            var share = Math.Min(1, (until - session.StartDate) / (session.EndDate - session.StartDate));
            var form = 0.7 + (0.6 * Server.People.Companies[0].Draw("guild form", guildUid + CoopDate.NumberOf(season.SeasonId, number)));
            points += share * form * members * UsualPointsEach;
        }

        return (long)points;
    }
}
