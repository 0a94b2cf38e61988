using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// How a mentor and a mentee come together, and part.
sealed partial class Mentoring
{
    public override DateTime NextDue => Store.Steps is [var next, ..] ? next.Due : DateTime.MaxValue;

    public override void OnDue(DateTime due)
    {
        var step = Store.Steps[0];
        Store.Steps.RemoveAt(0);
        if (Server.Players.Find(step.Mentor) is not { } mentor || Server.People.Find(step.Company) is not Company company)
        {
            return;
        }

        if (step.Graduates)
        {
            TellOfReward(mentor);
        }
        else if (Store.Of(mentor).Invited.ContainsKey(company.Uid))
        {
            // Another mentor may have been quicker, or this one has taken as many as he can.
            var isFree = IsFreeMentee(company) && HasRoom(Store.Of(mentor));
            Answer(company, mentor, isFree && CompanyManners.Accepts(company, mentor));
        }
    }

    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Rookie)
        {
            foreach (var mentor in Server.People.Companies.Where(IsMentor).Take(2))
            {
                Invite(mentor, player);
            }

            return;
        }

        var count = sample == SamplePlayer.Veteran ? 3 : ZVMMentoringConst.MenteeLimitBelongCount;
        foreach (var (place, mentee) in Server.People.Companies.Where(IsFreeMentee).Take(count).ToList().Index())
        {
            // Every third has finished already.
            Match(player, mentee, ServiceTime.UtcNow.AddDays(place % 3 == 0 ? -5 : -0.7));
        }
    }

    public void Invite(IPerson mentor, IPerson mentee)
    {
        var (mine, theirs) = (Store.Of(mentor), Store.Of(mentee));
        RefusedException.Unless(IsMentor(mentor), NEC_FAIL_MENTORING_MENTOR_ONLY_POSSIBLE);
        RefusedException.Unless(mentor.Uid != mentee.Uid && IsFreeMentee(mentee), NEC_FAIL_MENTORING_INVALID_MENTEE_QUALIFIED);
        RefusedException.Unless(!mine.Invited.ContainsKey(mentee.Uid), NEC_FAIL_MENTORING_MENTOR_ALREADY_INVITE_MENTEE);
        RefusedException.Unless(
            mine.Invited.Count < ZVMMentoringConst.MenteeInviteLimitCount,
            NEC_FAIL_MENTORING_OVER_INVITATION_LIMIT_COUNT
        );
        CheckRoom(mine);
        mine.Invited[mentee.Uid] = theirs.InvitedBy[mentor.Uid] = ServiceTime.UtcNow;
        if (mentee is Company company)
        {
            Store.Plan(new(ServiceTime.UtcNow + CompanyManners.TimeToAnswer(company, mentor), mentor.Uid, company.Uid, Graduates: false));
        }
    }

    static bool HasRoom(Mentorship mentor) => mentor.Mentees.Count < ZVMMentoringConst.MenteeLimitBelongCount;

    static void CheckRoom(Mentorship mentor) => RefusedException.Unless(HasRoom(mentor), NEC_FAIL_MENTORING_OVER_MENTEE_BELONG_COUNT);

    /// <summary>A mentor invites, and waits; a mentee who turns to a mentor is taken at once.</summary>
    ZVMPacket_MENTORING_ADD_ACK Add(Player player, ZVMPacket_MENTORING_ADD_REQ request)
    {
        var isMentorWanted = request.identity == MentoringIdentity.Mentor;
        var other = Find(request.userUid, isMentorWanted ? NEC_FAIL_MENTORING_MENTOR_NOT_EXISTS : NEC_FAIL_MENTORING_MENTEE_NOT_EXISTS);
        if (isMentorWanted)
        {
            Match(other, player, ServiceTime.UtcNow);
        }
        else
        {
            Invite(player, other);
        }

        return new() { identity = request.identity, mentoringData = Server.People.Entry(other) };
    }

    ZVMPacket_MENTORING_ACCEPT_MENTOR_ACK Accept(Player player, ZVMPacket_MENTORING_ACCEPT_MENTOR_REQ request)
    {
        var mentor = Find(request.mentorUid, NEC_FAIL_MENTORING_MENTOR_NOT_EXISTS);
        Answer(player, mentor, accepts: true);
        return new() { mentorData = Server.People.Entry(mentor) };
    }

    ZVMPacket_MENTORING_DISACCEPT_MENTOR_ACK Refuse(Player player, ZVMPacket_MENTORING_DISACCEPT_MENTOR_REQ request)
    {
        Answer(player, Find(request.mentorUid, NEC_FAIL_MENTORING_MENTOR_NOT_EXISTS), accepts: false);
        return new() { mentorUid = request.mentorUid };
    }

    /// <summary>Only one who has not been here for days, so that nobody who is learning is let down.</summary>
    ZVMPacket_MENTORING_DELETE_MENTEE_ACK Delete(Player player, ZVMPacket_MENTORING_DELETE_MENTEE_REQ request)
    {
        var mentee = Find(request.menteeUid, NEC_FAIL_MENTORING_MENTEE_NOT_EXISTS);
        var away = ServiceTime.UtcNow - mentee.LastVisit;
        RefusedException.Unless(
            away >= TimeSpan.FromDays(ZVMMentoringConst.MenteeDeletionAfterDays),
            NEC_FAIL_MENTORING_MENTEE_CATNOT_DELETE
        );
        RefusedException.Unless(Store.Of(player).Mentees.Remove(mentee.Uid), NEC_FAIL_MENTORING_MENTEE_NOT_EXISTS);
        Store.Of(mentee).Mentor = 0;
        Store.Steps.RemoveAll(step => step.Mentor == player.Uid && step.Company == mentee.Uid);
        return new() { menteeUid = mentee.Uid };
    }

    void Answer(IPerson mentee, IPerson mentor, bool accepts)
    {
        RefusedException.Unless(
            Store.Of(mentee).InvitedBy.Remove(mentor.Uid) & Store.Of(mentor).Invited.Remove(mentee.Uid),
            NEC_FAIL_MENTORING_INVALID_CANDIDATE
        );
        if (accepts)
        {
            Match(mentor, mentee, ServiceTime.UtcNow);
        }
    }

    void Match(IPerson mentor, IPerson mentee, DateTime since)
    {
        RefusedException.Unless(Store.Of(mentee).Mentor == 0, NEC_FAIL_MENTORING_MENTOR_ALREADY_BEING);
        RefusedException.Unless(IsFreeMentee(mentee), NEC_FAIL_MENTORING_INVALID_MENTEE_QUALIFIED);
        RefusedException.Unless(mentor.Uid != mentee.Uid && IsMentor(mentor), NEC_FAIL_MENTORING_INVALID_MENTOR_QUALIFIED);
        CheckRoom(Store.Of(mentor));
        Store.Of(mentor).Mentees[mentee.Uid] = since;
        Store.Of(mentor).Invited.Remove(mentee.Uid);
        Store.Of(mentee).InvitedBy.Remove(mentor.Uid);
        Store.Of(mentee).Mentor = mentor.Uid;
        if (mentee is Company company && Apprentices.GraduatesAt(company, since) is var end && end > ServiceTime.UtcNow)
        {
            Store.Plan(new(end, mentor.Uid, company.Uid, Graduates: true));
        }
    }
}
