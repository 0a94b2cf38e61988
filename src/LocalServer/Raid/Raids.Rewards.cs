using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// Each raid pays once, in things and in points; points add up to the season's rewards.
public sealed partial class Raids
{
    const int FindsOfFallen = 4;

    /// <summary>A new season begins at 0, whoever is here or not.</summary>
    public override void OnTimePassed(Player player)
    {
        if (player.Peek<RaidStanding>().Season.seasonId != (RunningSeason()?.RaidSeasonId ?? 0))
        {
            Server.Changes.Make(() =>
            {
                player.State<RaidStanding>().Enter(RunningSeason()?.RaidSeasonId ?? 0);
                TellSeason(player);
            });
        }
    }

    public override void OnJoined(Player player) => TellSeason(player);

    static ZVMRaidSeasonTemplet? RunningSeason() =>
        ZVMRaidSeasonTemplet.Values.FirstOrDefault(static season =>
            season.IntervalTemplet.StartDate <= ServiceTime.Now && ServiceTime.Now < season.IntervalTemplet.EndDate
        );

    static void TellSeason(Player player) =>
        player.Send(new ZVMPacket_RAID_SEASON_NOT { raidSeason = player.Peek<RaidStanding>().Season.DeepCopy() });

    ZVMPacket_RAID_RESULT_ACCEPT_ACK Collect(Player player, ZVMPacket_RAID_RESULT_ACCEPT_REQ request)
    {
        RefusedException.Unless(player.State<RaidStanding>().Open.Contains(request.raidUID), NEC_FAIL_RAID_NOT_EXIST);
        var boss = Server.State<RaidBoss>(request.raidUID);
        RefusedException.Unless(boss.IsOver, NEC_FAIL_RAID_NOT_ENDED);
        var (rewards, points) = Close(player, boss);
        return new()
        {
            raidUID = boss.Uid,
            rewardData = player.Grant(rewards),
            rewardRaidPoint = points,
        };
    }

    ZVMPacket_RAID_RESULT_ACCEPT_ALL_ACK CollectAll(Player player, ZVMPacket_RAID_RESULT_ACCEPT_ALL_REQ request)
    {
        var ended = Ended(player).ToList();
        RefusedException.Unless(ended.Count > 0, NEC_FAIL_RAID_NOT_EXIST);
        var paid = ended.ConvertAll(boss => Close(player, boss));
        return new()
        {
            raidUids = ended.ConvertAll(static boss => boss.Uid),
            rewardData = player.Grant(paid.SelectMany(static one => one.Rewards).ToList()),
            rewardRaidPoint = paid.Sum(static one => one.Points),
        };
    }

    (List<ZVMRewardInfo> Rewards, int Points) Close(Player player, RaidBoss boss)
    {
        // A battle that still runs may change what the raid is worth.
        Server.Feature<Battles>().RefuseWhileFighting(player);
        var (stage, standing) = (boss.Stage, player.State<RaidStanding>());
        standing.Open.Remove(boss.Uid);
        player.User.m_WorldmapData.RemoveEvent(ZVM_WORLDMAP_EVENT_TYPE.WET_RAID, boss.Uid, out _);
        var (group, finds, points) = boss.IsFallen
            ? (stage.RewardRaidGroupTemplet_Victory, FindsOfFallen, stage.RewardRaidPoint_Victory)
            : (stage.RewardRaidGroupTemplet_Fail, 1, stage.RewardRaidPoint_Fail);
        if (boss.IsFallen)
        {
            player.Report(ZVM_MISSION_COND.RAID_STAGE_CLEARED, subject: stage.StageID);
        }

        // What the raid shop takes, as much as it is worth in points. These are lost with the season, the coins are not.
        List<ZVMRewardInfo> rewards = [Grants.Of(ZVM_REWARD_TYPE.RT_MISC, ZVMMain.IMI_RAID_COIN, points)];
        rewards.AddRange(Enumerable.Range(0, finds).Select(_ => group?.Decide()?.ToRewardInfo()).OfType<ZVMRewardInfo>());
        if (boss.SeasonId != standing.Season.seasonId)
        {
            points = 0;
        }

        standing.Season.monthlyPoint += points;
        TellSeason(player);
        return (rewards, points);
    }

    /// <summary>Pays all steps that have been reached and not taken, up to the one that the request names.</summary>
    static ZVMPacket_RAID_POINT_REWARD_ACK TakeSeasonReward(Player player, ZVMPacket_RAID_POINT_REWARD_REQ request)
    {
        var season = player.State<RaidStanding>().Season;
        var (steps, wanted) = (ZVMRaidSeasonTemplet.Find(season.seasonId)?.RaidSeasonRewardTemplet ?? [], request.raidPointReward);
        RefusedException.Unless(steps.Any(step => step.RaidPoint == wanted), NEC_FAIL_NOT_EXIST_RAID_POINT_REWARD_TEMPLET);
        RefusedException.Unless(wanted > season.recvRewardRaidPoint, NEC_FAIL_ALREADY_GET_RAID_POINT_REWARD);
        RefusedException.Unless(wanted <= season.monthlyPoint, NEC_FAIL_NOT_ENOUGH_RAID_POINT);
        var reward = player.Grant(TakeSteps(season, wanted));
        TellSeason(player);
        return new() { rewardData = reward };
    }

    /// <summary>The rewards up to so many points that have not been taken yet. They count as taken from then on.</summary>
    public static List<ZVMRewardInfo> TakeSteps(ZVMRaidSeason season, int points)
    {
        var due = (ZVMRaidSeasonTemplet.Find(season.seasonId)?.RaidSeasonRewardTemplet ?? [])
            .Where(step => step.RaidPoint > season.recvRewardRaidPoint && step.RaidPoint <= points)
            .Select(static step => Grants.Of(step.RewardType, step.RewardId, step.RewardValue))
            .ToList();
        season.recvRewardRaidPoint = Math.Max(season.recvRewardRaidPoint, points);
        return due;
    }
}
