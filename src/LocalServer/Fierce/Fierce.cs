using static Veltrane.Model.ZVM_ERROR_CODE;
using Boss = Veltrane.Model.ZVMFierceBossGroupTemplet;

namespace Veltrane.LocalServer;

/// <summary>
/// The boss battle: three bosses a season, each at three levels. Points are for the best battle against each. Everybody who has fought one
/// of them is bound to it.
/// </summary>
public sealed partial class Fierce : Feature, IBattleLoader
{
    /// <summary>The season that each client has been told of.</summary>
    readonly Dictionary<Player, int> told = [];

    public Fierce(GameServer server)
        : base(server)
    {
        Answer<ZVMPacket_FIERCE_DATA_REQ>(Tell);
        Answer<ZVMPacket_FIERCE_PROFILE_REQ>(ShowProfile);
        Change<ZVMPacket_FIERCE_BOSS_RESET_REQ>(Reset);
        Change<ZVMPacket_FIERCE_PENALTY_REQ>(TakePenalties);
        Change<ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_REQ>(ClaimPoints);
        Change<ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_ALL_REQ>(ClaimAllPoints);
        Change<ZVMPacket_FIERCE_COMPLETE_RANK_REWARD_REQ>(ClaimRank);
        Change<ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_REQ>(ClaimDay);
    }

    /// <summary>The one that runs, or whose rewards are collected, or that comes next.</summary>
    static ZVMFierceTemplet Season =>
        ZVMFierceTemplet.GetCurrentFierceTemplet(ServiceTime.Now) ?? throw new RefusedException(NEC_FAIL_FIERCE_SEASON_OUT);

    /// <summary>The season whose bosses can be fought now. Refuses the request where there is none.</summary>
    static ZVMFierceTemplet RunningSeason
    {
        get
        {
            var season = Season;
            RefusedException.Unless(!season.IsGamePeriodOut(ServiceTime.Now), NEC_FAIL_FIERCE_GAME_PERIOD_OUT);
            return season;
        }
    }

    public override void OnJoined(Player player)
    {
        told.Remove(player);
        TellSeason(player);
    }

    /// <summary>Tells players who are signed in when a season gives way to the next.</summary>
    public override void OnTimePassed(Player player)
    {
        if (told.ContainsKey(player))
        {
            TellSeason(player);
        }
    }

    public override void OnLeft(Player player) => told.Remove(player);

    void TellSeason(Player player)
    {
        if (
            ZVMFierceTemplet.GetCurrentFierceTemplet(ServiceTime.Now) is { Key: var season }
            && (!told.TryGetValue(player, out var last) || last != season)
        )
        {
            told[player] = season;
            player.Send(new ZVMPacket_FIERCE_SEASON_NOT { fierceId = season });
        }
    }

    ZVMPacket_FIERCE_DATA_ACK Tell(Player player, ZVMPacket_FIERCE_DATA_REQ request)
    {
        var (season, held) = (Season, BossSeason.Peek(player, Season));
        var (number, percent) = Server.Feature<Rankings>().PlaceAmongHunters(player, season);
        return new()
        {
            rankNumber = number,
            rankPercent = percent,
            pointRewardHistory = [.. held.PointRewards],
            isRankRewardGotten = held.HasRankReward,
            bossList = held.Bosses.ConvertAll(record =>
            {
                var copy = record.DeepCopy();
                var group = Boss.Find(record.bossId)!.FierceBossGroupID;
                (copy.rankNumber, copy.rankPercent) = Server.Feature<Rankings>().PlaceAmongHunters(player, season, group);
                return copy;
            }),
        };
    }

    ZVMPacket_FIERCE_BOSS_RESET_ACK Reset(Player player, ZVMPacket_FIERCE_BOSS_RESET_REQ request)
    {
        var held = BossSeason.Of(player, RunningSeason);
        var boss = Boss.Find(request.fierceBossId) ?? throw new RefusedException(NEC_FAIL_FIERCE_INVALID_BOSS_ID);
        RefusedException.Unless(held.Bosses.Exists(record => record.bossId == boss.Key), NEC_FAIL_FIERCE_BOSS_NOT_EXISTS);
        Server.Feature<Battles>().RefuseWhileFighting(player);
        held.Forget(boss);
        // The day's entries stay used. The client would store even an empty count.
        return new() { fierceBossId = boss.Key, stagePlayData = player.User.GetStagePlayData(ZVMFierceConst.StageId)?.DeepCopy()! };
    }

    static ZVMPacket_FIERCE_PENALTY_ACK TakePenalties(Player player, ZVMPacket_FIERCE_PENALTY_REQ request)
    {
        var held = BossSeason.Of(player, RunningSeason);
        var boss = Boss.Find(request.fierceBossId) ?? throw new RefusedException(NEC_FAIL_FIERCE_INVALID_BOSS_ID);
        var chosen = request.penaltyIds.ConvertAll(ZVMFiercePenaltyTemplet.Find).OfType<ZVMFiercePenaltyTemplet>().ToList();
        RefusedException.Unless(boss.IsBossMaxLevel, NEC_FAIL_FIERCE_PENALTY_BOSS_LEVEL);
        RefusedException.Unless(held.Faces(boss), NEC_FAIL_FIERCE_PENALTY_BOSS_GROUP);
        RefusedException.Unless(chosen.Count == request.penaltyIds.Count, NEC_FAIL_FIERCE_PENALTY_COUNT);
        RefusedException.Unless(
            chosen.DistinctBy(static one => one.PenaltyGroupID).Count() == chosen.Count,
            NEC_FAIL_FIERCE_PENALTY_DUPLICATE_GROUP
        );
        RefusedException.Unless(chosen.DistinctBy(static one => one.FiercePenaltyType).Count() <= 1, NEC_FAIL_FIERCE_PENALTY_TYPE);
        held.Penalties[boss.Key] = request.penaltyIds;
        return new() { fierceBossId = boss.Key, penaltyIds = [.. request.penaltyIds] };
    }

    ZVMPacket_FIERCE_PROFILE_ACK ShowProfile(Player player, ZVMPacket_FIERCE_PROFILE_REQ request)
    {
        var person = Server.People.Find(request.userUid) ?? throw new RefusedException(NEC_FAIL_FIERCE_PROFILE_NOT_EXISTS);
        var season = Season;
        var runs = person is Company company ? HuntersOf.Runs(company, season) : BossSeason.Peek(person, season).BestRuns;
        return new()
        {
            commonProfile = People.Card(person),
            guildData = Server.People.Guild(person),
            friendIntro = person.Comment,
            profileDatas =
            [
                .. season.FierceBossGroupIdList.Select(group =>
                    runs.Find(run => run.fierceBossGroupId == group)?.DeepCopy() ?? new() { fierceBossGroupId = group }
                ),
            ],
        };
    }
}
