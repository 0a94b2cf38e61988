using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Mentors and mentees: who may teach whom, who is recommended, and what the one gets for the other.</summary>
sealed partial class Mentoring : Feature
{
    const int Recommended = 10;

    /// <summary>Between two requests for other people.</summary>
    static readonly TimeSpan drawInterval = TimeSpan.FromSeconds(3);

    public Mentoring(GameServer server)
        : base(server)
    {
        Answer<ZVMPacket_MENTORING_SEASON_ID_REQ>(
            static (_, _) => new ZVMPacket_MENTORING_SEASON_ID_ACK { seasonId = Season?.SeasonId ?? 0 }
        );
        Answer<ZVMPacket_MENTORING_DATA_REQ>((player, _) => Data(player));
        Answer<ZVMPacket_MENTORING_MATCH_LIST_REQ>((player, _) => new ZVMPacket_MENTORING_MATCH_LIST_ACK { matchList = Mentees(player) });
        Change<ZVMPacket_MENTORING_RECEIVE_LIST_REQ>(Recommend);
        Answer<ZVMPacket_MENTORING_SEARCH_LIST_REQ>(Search);
        Change<ZVMPacket_MENTORING_ADD_REQ>(Add);
        Change<ZVMPacket_MENTORING_ACCEPT_MENTOR_REQ>(Accept);
        Change<ZVMPacket_MENTORING_DISACCEPT_MENTOR_REQ>(Refuse);
        Change<ZVMPacket_MENTORING_DELETE_MENTEE_REQ>(Delete);
        Answer<ZVMPacket_MENTORING_INVITE_REWARD_LIST_REQ>(
            (player, _) => new ZVMPacket_MENTORING_INVITE_REWARD_LIST_ACK { rewardHistories = Store.Of(player).Claimed }
        );
        Change<ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_REQ>(Claim);
        Change<ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_ALL_REQ>(ClaimAll);
    }

    static ZVMMentoringTemplet? Season => ZVMMentoringTemplet.GetMentoringTemplet(ServiceTime.Now);

    Mentorships Store => Server.State<Mentorships>();

    /// <summary>Whoever has a mentor stays a mentee until his missions are done, however far he gets.</summary>
    bool IsMentor(IPerson person) =>
        person.Level > ZVMMentoringConst.MentorAddLimitLevel && Store.Of(person) is { Mentor: 0 } or { IsGraduated: true };

    bool IsFreeMentee(IPerson person) =>
        person.Level >= ZVMMentoringConst.MenteeAddLimitLevel
        && person.Level <= ZVMMentoringConst.MentorAddLimitLevel
        && Store.Of(person) is { Mentor: 0, IsGraduated: false };

    ZVMPacket_MENTORING_DATA_ACK Data(Player player)
    {
        RefusedException.Unless(Season is not null, NEC_FAIL_MENTORING_SEASON_OUT);
        var own = Store.Of(player);
        return new()
        {
            // The client takes whoever has a mentor for a mentee.
            mentorData = !IsMentor(player) && Server.People.Find(own.Mentor) is { } mentor ? Server.People.Entry(mentor) : null!,
            isGraduated = own.IsGraduated,
        };
    }

    /// <summary>Others only when the client asks for them, and not too often: a list that is looked at again is the same.</summary>
    ZVMPacket_MENTORING_RECEIVE_LIST_ACK Recommend(Player player, ZVMPacket_MENTORING_RECEIVE_LIST_REQ request)
    {
        var own = Store.Of(player);
        own.DropOldInvitations();
        if (request.isForce)
        {
            RefusedException.Unless(ServiceTime.UtcNow - own.LastDraw >= drawInterval, NEC_FAIL_MENTORING_RESET_INTVERAL_TIME_REST);
            (own.Draws, own.LastDraw) = (own.Draws + 1, ServiceTime.UtcNow);
        }

        var companies = Server.People.Companies.OrderBy(company => company.Draw("teaches", own.Draws));
        var people = Server
            .Players.All.Concat<IPerson>(companies)
            .Where(person => !own.InvitedBy.ContainsKey(person.Uid) && MayMeet(player, person, request.identity));
        return new()
        {
            recommendList = [.. people.Take(Recommended).Select(Server.People.Entry)],
            invitedList =
                request.identity == MentoringIdentity.Mentee
                    ? [.. own.InvitedBy.Keys.Select(Server.People.Find).OfType<IPerson>().Select(Server.People.Entry)]
                    : [],
        };
    }

    ZVMPacket_MENTORING_SEARCH_LIST_ACK Search(Player player, ZVMPacket_MENTORING_SEARCH_LIST_REQ request)
    {
        var word = request.keyword?.Trim() ?? "";
        RefusedException.Unless(word.Length > 0, NEC_FAIL_MENTORING_KEYWORD_EMPTY);
        var found = Server.People.Search(word).Where(person => MayMeet(player, person, request.identity));
        return new() { searchList = [.. found.Take(Recommended).Select(Server.People.Entry)] };
    }

    /// <param name="own">What the player is; the other has to be what he lacks.</param>
    bool MayMeet(Player player, IPerson other, MentoringIdentity own)
    {
        var (mine, ties) = (Store.Of(player), Server.Feature<Friends>().Rules.Of(player));
        if (other.Uid == player.Uid || ties.Blocked.ContainsKey(other.Uid))
        {
            return false;
        }

        return own == MentoringIdentity.Mentee
            ? IsMentor(other) && HasRoom(Store.Of(other))
            : IsFreeMentee(other) && !mine.Invited.ContainsKey(other.Uid) && WasHereLately(other);
    }

    static bool WasHereLately(IPerson person) =>
        ServiceTime.UtcNow - person.LastVisit < TimeSpan.FromDays(ZVMMentoringConst.MentoringAddLimitActiveDays);

    IPerson Find(long uid, ZVM_ERROR_CODE refusal) => Server.People.Find(uid) ?? throw new RefusedException(refusal);
}
