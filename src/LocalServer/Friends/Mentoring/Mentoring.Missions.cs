using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// The mentees' missions, and what their mentor gets for them.
sealed partial class Mentoring
{
    /// <summary>A mission of the season is being paid out.</summary>
    public void OnMissionDone(Player player, ZVMMissionTemplet mission)
    {
        var own = Store.Of(player);
        RefusedException.Unless(own.Mentor != 0, NEC_FAIL_MENTORING_MENTOR_NOT_EXISTS);
        if (mission.m_MissionID == Season?.AllClearMissionId)
        {
            own.IsGraduated = true;
            if (Server.Players.Find(own.Mentor) is { } mentor)
            {
                TellOfReward(mentor);
            }
        }
    }

    /// <summary>Most mentees finish while their mentor is away.</summary>
    public override void OnJoined(Player player) => TellOfReward(player);

    void TellOfReward(Player mentor)
    {
        if (RewardsDue(mentor).Count > 0)
        {
            mentor.Send(new ZVMPacket_MENTORING_MENTOR_REWARD_NOT());
        }
    }

    static List<int> MissionsOf(ZVMMentoringTemplet season) =>
        [.. ZVMMissionManager.GetMissionTemplet(season.AllClearMissionId)?.m_MissionCond.value1 ?? [], season.AllClearMissionId];

    List<MenteeInfo> Mentees(Player player) =>
        [
            .. Store
                .Of(player)
                .Mentees.Select(one => (Person: Server.People.Find(one.Key), Since: one.Value))
                .Where(static one => one.Person is not null)
                .Select(one => Info(one.Person!, one.Since)),
        ];

    MenteeInfo Info(IPerson mentee, DateTime since)
    {
        var missions = Season is { } season ? MissionsOf(season) : [];
        var done =
            Store.Of(mentee).IsGraduated ? missions.Count
            : mentee is Company company ? Apprentices.MissionsDone(company, since, missions.Count)
            : missions.Count(id => mentee.Sheet.m_MissionData.GetMissionDataByMissionId(id) is { isComplete: true });
        return new()
        {
            state = done == missions.Count ? MentoringState.Graduated : MentoringState.Matched,
            data = Server.People.Entry(mentee),
            missionCount = done,
        };
    }

    ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_ACK Claim(Player player, ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_REQ request)
    {
        var count = request.inviteSuccessRequireCnt;
        var step = Rewards().Find(step => step.InviteSuccessRequireCnt == count);
        RefusedException.Unless(step is not null, NEC_FAIL_MENTORING_INVALID_REWARD_INVITE_COUNT);
        RefusedException.Unless(!Store.Of(player).Claimed.Contains(count), NEC_FAIL_MENTORING_ALREADY_RECEIVED_MENTOR_REWARD);
        RefusedException.Unless(Graduates(player) >= count, NEC_FAIL_MENTORING_INSUFFICIENT_MISSION_COMPLETE_COUNT);
        return new() { inviteRequireCount = count, rewardData = PayOut(player, [step!]) };
    }

    ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_ALL_ACK ClaimAll(Player player, ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_ALL_REQ request)
    {
        var steps = RewardsDue(player);
        RefusedException.Unless(steps.Count > 0, NEC_FAIL_MENTORING_NO_MORE_INVITE_REWARD);
        return new()
        {
            inviteRequireCountList = [.. steps.Select(static step => step.InviteSuccessRequireCnt)],
            rewardData = PayOut(player, steps),
        };
    }

    static List<ZVMMentoringRewardTemplet> Rewards() => ZVMMentoringRewardTemplet.GetRewardGroupList(Season?.RewardGroupId ?? 0) ?? [];

    List<ZVMMentoringRewardTemplet> RewardsDue(Player player)
    {
        var (graduates, claimed) = (Graduates(player), Store.Of(player).Claimed);
        return Rewards().FindAll(step => step.InviteSuccessRequireCnt <= graduates && !claimed.Contains(step.InviteSuccessRequireCnt));
    }

    int Graduates(Player player) => Mentees(player).Count(static mentee => mentee.state == MentoringState.Graduated);

    ZVMRewardData PayOut(Player player, List<ZVMMentoringRewardTemplet> steps)
    {
        Store.Of(player).Claimed.UnionWith(steps.Select(static step => step.InviteSuccessRequireCnt));
        return player.Grant(steps.Select(static step => Grants.Of(step.RewardType, step.RewardId, step.RewardCount)).ToList());
    }
}
