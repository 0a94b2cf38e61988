using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// Who comes to the guild: those whom it invites, and those whom it lets in.
public sealed partial class Guilds
{
    const int Recommended = 10;

    void AnswerInviting()
    {
        Change<ZVMPacket_GUILD_RECOMMEND_INVITE_LIST_REQ>(Recommend);
        Change<ZVMPacket_GUILD_INVITE_REQ>(Invite);
        Change<ZVMPacket_GUILD_CANCEL_INVITE_REQ>(CancelInvitation);
        Change<ZVMPacket_GUILD_ACCEPT_JOIN_REQ>(DecideOn);
    }

    /// <summary>First those who are really played, then some of about the same level.</summary>
    ZVMPacket_GUILD_RECOMMEND_INVITE_LIST_ACK Recommend(Player player, ZVMPacket_GUILD_RECOMMEND_INVITE_LIST_REQ request)
    {
        var guild = OfStaff(player, request.guildUid);
        var players = Server.Players.All.Where(other => UidOf(other) == 0 && other.HasOpened(ContentsType.GUILD));
        var companies = Strangers(guild)
            .OrderBy(one => Math.Abs(one.Level - player.Level) + (40 * one.Draw("recommended", guild.Members.Count)));
        return new() { list = [.. players.Concat<IPerson>(companies).Take(Recommended).Select(Server.People.Entry)] };
    }

    ZVMPacket_GUILD_INVITE_ACK Invite(Player player, ZVMPacket_GUILD_INVITE_REQ request)
    {
        var guild = OfStaff(player, request.guildUid);
        var person = Server.People.Find(request.userUid) ?? throw new RefusedException(NEC_FAIL_GUILD_INVALID_MEMBER_UID);
        RefusedException.Unless(!guild.Invited.ContainsKey(person.Uid), NEC_FAIL_GUILD_ALREADY_INVITED);
        RefusedException.Unless(UidOf(person) == 0, NEC_FAIL_GUILD_INVITE_USER_IN_OTHER_GUILD);
        RefusedException.Unless(!guild.Waiting.ContainsKey(person.Uid), NEC_FAIL_GUILD_JOIN_REQUEST_EXIST);
        RefusedException.Unless(guild.Invited.Count < Rules.MaxInviteCount, NEC_FAIL_GUILD_MAX_INVITE_COUNT);
        RefusedException.Unless(!guild.IsFull, NEC_FAIL_GUILD_MAX_MEMBER_COUNT);
        Invite(guild, person);
        if (person is Company company)
        {
            Plan(
                new(
                    ServiceTime.UtcNow + CompanyManners.TimeToAnswer(company, player),
                    GuildPlanKind.AnswerInvitation,
                    guild.Uid,
                    company.Uid
                )
            );
        }

        Announce(guild);
        return new() { userUid = person.Uid };
    }

    ZVMPacket_GUILD_CANCEL_INVITE_ACK CancelInvitation(Player player, ZVMPacket_GUILD_CANCEL_INVITE_REQ request)
    {
        var guild = OfStaff(player, request.guildUid);
        RefusedException.Unless(guild.Invited.ContainsKey(request.userUid), NEC_FAIL_GUILD_INVITE_DATA_NOT_FOUND);
        Forget(guild, request.userUid);
        Announce(guild);
        return new() { userUid = request.userUid };
    }

    ZVMPacket_GUILD_ACCEPT_JOIN_ACK DecideOn(Player player, ZVMPacket_GUILD_ACCEPT_JOIN_REQ request)
    {
        var guild = OfStaff(player, request.guildUid);
        var person = Server.People.Find(request.joinUserUid);
        RefusedException.Unless(person is not null && guild.Waiting.ContainsKey(person.Uid), NEC_FAIL_GUILD_NOT_JOIN_REQUESTED);
        if (request.isAllow)
        {
            RefusedException.Unless(!guild.IsFull, NEC_FAIL_GUILD_MAX_MEMBER_COUNT);
            LetIn(guild, person);
        }
        else
        {
            Decline(guild, person);
        }

        return new()
        {
            isAllow = request.isAllow,
            guildUid = guild.Uid,
            joinUserUid = person.Uid,
        };
    }

    void Invite(Guild guild, IPerson person)
    {
        guild.Invited[person.Uid] = ServiceTime.Now;
        if (person is Player player)
        {
            player.State<GuildLetters>().InvitedBy[guild.Uid] = ServiceTime.Now;
            player.Send(new ZVMPacket_GUILD_INVITE_NOT { guildUid = guild.Uid });
        }
    }

    void Decline(Guild guild, IPerson person)
    {
        Forget(guild, person.Uid);
        TellDecision(guild, person, isAllow: false);
        Announce(guild);
    }

    /// <summary>Drops a request or an invitation, and tells the player's client that it is gone.</summary>
    void Forget(Guild guild, long uid)
    {
        guild.Waiting.Remove(uid);
        guild.Invited.Remove(uid);
        if (Server.Players.Find(uid) is { } player)
        {
            var letters = player.State<GuildLetters>();
            foreach (var (list, isRequest) in new[] { (letters.Asked, true), (letters.InvitedBy, false) })
            {
                if (list.Remove(guild.Uid))
                {
                    player.Send(new ZVMPacket_GUILD_CANCEL_REQUEST_NOT { guildUid = guild.Uid, isRequest = isRequest });
                }
            }
        }
    }
}
