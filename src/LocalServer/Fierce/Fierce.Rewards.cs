using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// What there is to collect: for points at any time, once a day while the bosses are there, and for the rank when they have left.
public sealed partial class Fierce
{
    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        var next = player.State<BossDay>().Next;
        reply.fierceDailyRewardInfo = new() { isRecevied = next == DailyReset.CalcNextReset(ServiceTime.Now), nextResetDate = next };
    }

    /// <summary>What is still to be had in a season that is over, the rank's reward included. It counts as taken from then on.</summary>
    public List<ZVMRewardInfo> TakeRest(Player player, BossSeason held, ZVMFierceTemplet season)
    {
        var rank = held.HasRankReward ? [] : RankReward(player, season);
        held.HasRankReward = true;
        return [.. rank.Concat(TakeSteps(held, season).SelectMany(static step => step.Rewards)).Select(Info)];
    }

    static ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_ACK ClaimPoints(Player player, ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_REQ request)
    {
        var (season, id) = (Season, request.fiercePointRewardId);
        var held = BossSeason.Of(player, season);
        var step = StepsOf(season).Find(one => one.Key == id) ?? throw new RefusedException(NEC_FAIL_FIERCE_INVALID_POINT_REWARD_ID);
        RefusedException.Unless(held.TotalPoints >= step.Point, NEC_FAIL_FIERCE_INSUFFICIENT_POINT_REWARD_CONDITION);
        RefusedException.Unless(held.PointRewards.Add(id), NEC_FAIL_FIERCE_ALREADY_GOT_REWARD);
        return new() { pointRewardId = id, rewardData = Grant(player, step.Rewards) };
    }

    static ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_ALL_ACK ClaimAllPoints(
        Player player,
        ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_ALL_REQ request
    )
    {
        var season = Season;
        var held = BossSeason.Of(player, season);
        var due = TakeSteps(held, season);
        RefusedException.Unless(due.Count > 0, NEC_FAIL_FIERCE_INSUFFICIENT_POINT_REWARD_CONDITION);
        return new()
        {
            pointRewardIds = due.ConvertAll(static step => step.Key),
            rewardData = Grant(player, due.SelectMany(static step => step.Rewards)),
        };
    }

    ZVMPacket_FIERCE_COMPLETE_RANK_REWARD_ACK ClaimRank(Player player, ZVMPacket_FIERCE_COMPLETE_RANK_REWARD_REQ request)
    {
        var season = Season;
        var held = BossSeason.Of(player, season);
        RefusedException.Unless(!season.IsRewardPeriodOut(ServiceTime.Now), NEC_FAIL_FIERCE_REWARD_PERIOD_OUT);
        RefusedException.Unless(held.TotalPoints > 0, NEC_FAIL_FIERCE_INSUFFICIENT_RANK_REWARD_CONDITION);
        RefusedException.Unless(!held.HasRankReward, NEC_FAIL_FIERCE_ALREADY_GOT_REWARD);
        held.HasRankReward = true;
        return new() { rewardData = Grant(player, RankReward(player, season)) };
    }

    List<ZVM_REWARD_DATA> RankReward(Player player, ZVMFierceTemplet season)
    {
        var (number, percent) = Server.Feature<Rankings>().PlaceAmongHunters(player, season);
        return ZVMFierceRankRewardTemplet.For(season.RankRewardGroupID, number, percent)?.Rewards ?? [];
    }

    static ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_ACK ClaimDay(Player player, ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_REQ request)
    {
        var (season, day, tomorrow) = (RunningSeason, player.State<BossDay>(), DailyReset.CalcNextReset(ServiceTime.Now));
        RefusedException.Unless(player.HasOpened(ContentsType.FIERCE), NEC_FAIL_INVALID_CONTENT_UNLOCK);
        RefusedException.Unless(day.Next != tomorrow, NEC_FAIL_FIERCE_ALREADY_GOT_REWARD);
        day.Next = tomorrow;
        return new() { rewardData = player.Grant(season.DailyRewards), nextResetDate = day.Next };
    }

    static List<ZVMFiercePointRewardTemplet> StepsOf(ZVMFierceTemplet season) =>
        ZVMFiercePointRewardTemplet.Groups.GetValueOrDefault(season.PointRewardGroupID) ?? [];

    static List<ZVMFiercePointRewardTemplet> TakeSteps(BossSeason held, ZVMFierceTemplet season) =>
        StepsOf(season).FindAll(step => step.Point <= held.TotalPoints && held.PointRewards.Add(step.Key));

    static ZVMRewardInfo Info(ZVM_REWARD_DATA one) => Grants.Of(one.RewardType, one.RewardID, one.RewardQuantity);

    static ZVMRewardData Grant(Player player, IEnumerable<ZVM_REWARD_DATA> rewards) => player.Grant(rewards.Select(Info));

    sealed class BossDay
    {
        /// <summary>When the day's reward can be taken again, in service time.</summary>
        public DateTime Next { get; set; }
    }
}
