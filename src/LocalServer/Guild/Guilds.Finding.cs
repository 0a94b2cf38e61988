using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// How players come to a guild, and leave it.
public sealed partial class Guilds
{
    const int MostFound = 30;

    void AnswerFinding()
    {
        Answer<ZVMPacket_GUILD_SEARCH_REQ>(Search);
        Answer<ZVMPacket_GUILD_LIST_REQ>(List);
        Answer<ZVMPacket_GUILD_DATA_REQ>(
            (_, request) => new ZVMPacket_GUILD_DATA_ACK { guildUid = request.guildUid, guildData = Show(request.guildUid) }
        );
        Change<ZVMPacket_GUILD_JOIN_REQ>(Join);
        Change<ZVMPacket_GUILD_CANCEL_JOIN_REQ>(TakeBack);
        Change<ZVMPacket_GUILD_ACCEPT_INVITE_REQ>(AnswerInvitation);
        Change<ZVMPacket_GUILD_EXIT_REQ>(Exit);
    }

    ZVMPacket_GUILD_SEARCH_ACK Search(Player player, ZVMPacket_GUILD_SEARCH_REQ request)
    {
        var (word, letters) = (request.keyword?.Trim() ?? "", player.Peek<GuildLetters>());
        var found = Uids.Where(uid => !letters.Asked.ContainsKey(uid) && !letters.InvitedBy.ContainsKey(uid))
            .Select(uid => (Uid: uid, Card: Card(uid)))
            .Where(one => one.Card.JoinType != GuildJoinType.Closed && one.Card.Name.Contains(word, StringComparison.OrdinalIgnoreCase))
            .OrderBy(static one => one.Card.IsFull)
            .ThenByDescending(static one => one.Card.Exp);
        return new() { list = [.. found.Take(MostFound).Select(one => Entry(one.Uid, one.Card))] };
    }

    ZVMPacket_GUILD_LIST_ACK List(Player player, ZVMPacket_GUILD_LIST_REQ request)
    {
        var letters = player.Peek<GuildLetters>();
        var uids = request.guildListType == GuildListType.SendRequest ? letters.Asked : letters.InvitedBy;
        return new() { list = [.. uids.Keys.Select(uid => Entry(uid, Card(uid)))] };
    }

    /// <summary>A guild as strangers see it: without its applicants and invitations.</summary>
    ZVMGuildData Show(long uid)
    {
        RefusedException.Unless(Uids.Contains(uid), NEC_FAIL_GUILD_INVALID_GUILD_UID);
        var data = Record(Look(uid));
        (data.joinWaitingList, data.inviteList) = ([], []);
        return data;
    }

    /// <summary>The guild's record follows the reply.</summary>
    ZVMPacket_GUILD_JOIN_ACK? Join(Player player, ZVMPacket_GUILD_JOIN_REQ request)
    {
        CheckMayJoin(player);
        var guild = Open(request.guildUid);
        RefusedException.Unless(guild.JoinType == request.guildJoinType, NEC_FAIL_GUILD_INVALID_JOIN_TYPE);
        RefusedException.Unless(guild.JoinType != GuildJoinType.Closed && guild.Closing is null, NEC_FAIL_GUILD_JOIN_DISABLED);
        RefusedException.Unless(!guild.IsFull, NEC_FAIL_GUILD_MAX_MEMBER_COUNT);
        if (guild.JoinType == GuildJoinType.NeedApproval)
        {
            Ask(player, guild);
            return new()
            {
                needApproval = true,
                guildUid = guild.Uid,
                privateGuildData = PrivateData(player),
            };
        }

        Enter(guild, player);
        player.Send(new ZVMPacket_GUILD_JOIN_ACK { guildUid = guild.Uid, privateGuildData = PrivateData(player) });
        Announce(guild);
        return null;
    }

    ZVMPacket_GUILD_CANCEL_JOIN_ACK TakeBack(Player player, ZVMPacket_GUILD_CANCEL_JOIN_REQ request)
    {
        RefusedException.Unless(player.State<GuildLetters>().Asked.Remove(request.guildUid), NEC_FAIL_GUILD_NOT_JOIN_REQUESTED);
        var guild = Open(request.guildUid);
        guild.Waiting.Remove(player.Uid);
        Announce(guild);
        return new() { guildUid = request.guildUid };
    }

    ZVMPacket_GUILD_ACCEPT_INVITE_ACK? AnswerInvitation(Player player, ZVMPacket_GUILD_ACCEPT_INVITE_REQ request)
    {
        RefusedException.Unless(player.State<GuildLetters>().InvitedBy.ContainsKey(request.guildUid), NEC_FAIL_GUILD_INVITE_DATA_NOT_FOUND);
        var guild = Open(request.guildUid);
        if (request.isAllow)
        {
            CheckMayJoin(player);
            RefusedException.Unless(!guild.IsFull, NEC_FAIL_GUILD_MAX_MEMBER_COUNT);
            Enter(guild, player);
        }
        else
        {
            player.State<GuildLetters>().InvitedBy.Remove(guild.Uid);
            guild.Invited.Remove(player.Uid);
        }

        player.Send(
            new ZVMPacket_GUILD_ACCEPT_INVITE_ACK
            {
                isAllow = request.isAllow,
                guildUid = guild.Uid,
                privateGuildData = PrivateData(player),
            }
        );
        Announce(guild);
        return null;
    }

    /// <summary>A master hands the guild over first, or dissolves it.</summary>
    ZVMPacket_GUILD_EXIT_ACK Exit(Player player, ZVMPacket_GUILD_EXIT_REQ request)
    {
        var guild = Of(player, request.guildUid);
        RefusedException.Unless(guild.Members[player.Uid].Grade != GuildMemberGrade.Master, NEC_FAIL_GUILD_INVALID_GRADE);
        TellSystem(guild, ChatMessageType.SystemExit, Rules.SystemChatExit, player.Uid);
        Leave(guild, player.Uid);
        player.User.m_GuildJoinDisableTime = ServiceTime.Now + Rules.ExitPenaltyDuration;
        Announce(guild);
        return new() { guildUid = guild.Uid, joinDisableTime = player.User.m_GuildJoinDisableTime };
    }

    GuildListData Entry(long uid, GuildCard card) =>
        new()
        {
            guildUid = uid,
            name = card.Name,
            badgeId = card.Badge,
            guildLevel = card.Level,
            guildJoinType = card.JoinType,
            masterNickname = Server.People.Find(card.Master)?.Nickname ?? "",
            memberCount = card.Members,
            greeting = card.Greeting,
        };

    void CheckMayJoin(Player player)
    {
        RefusedException.Unless(player.HasOpened(ContentsType.GUILD), NEC_FAIL_INVALID_REQUEST);
        RefusedException.Unless(UidOf(player) == 0, NEC_FAIL_GUILD_ALREADY_JOINED);
        RefusedException.Unless(player.User.m_GuildJoinDisableTime <= ServiceTime.Now, NEC_FAIL_GUILD_JOIN_DISABLE_PENALTY);
    }

    void Ask(Player player, Guild guild)
    {
        var asked = player.State<GuildLetters>().Asked;
        RefusedException.Unless(!asked.ContainsKey(guild.Uid), NEC_FAIL_GUILD_ALREADY_JOIN_REQUESTED);
        RefusedException.Unless(asked.Count < Rules.MaxJoinRequestCount, NEC_FAIL_GUILD_MAX_REQUEST_COUNT);
        RefusedException.Unless(guild.Waiting.Count < GuildTemplet.MaxJoinReceiveCount, NEC_FAIL_GUILD_MAX_REQUEST_RECEIVE_COUNT);
        asked[guild.Uid] = guild.Waiting[player.Uid] = ServiceTime.Now;
        if (Server.People.Find(guild.Master) is Company master)
        {
            Plan(new(ServiceTime.UtcNow + CompanyManners.TimeToAnswer(master, player), GuildPlanKind.AnswerRequest, guild.Uid, player.Uid));
        }

        Announce(guild);
    }

    /// <summary>Takes in somebody who has asked for it, and who may be away.</summary>
    void LetIn(Guild guild, IPerson person)
    {
        Enter(guild, person);
        TellDecision(guild, person, isAllow: true);
        Announce(guild);
    }

    static void TellDecision(Guild guild, IPerson person, bool isAllow)
    {
        if (person is Player player)
        {
            player.Send(
                new ZVMPacket_GUILD_ACCEPT_JOIN_NOT
                {
                    isAllow = isAllow,
                    guildUid = guild.Uid,
                    guildName = guild.Name,
                    privateGuildData = PrivateData(player),
                }
            );
        }
    }

    /// <summary>Makes somebody a member, which settles all other requests and invitations of that person.</summary>
    void Enter(Guild guild, IPerson person, DateTime? time = null)
    {
        if (person is Player player)
        {
            var letters = player.State<GuildLetters>();
            foreach (var uid in letters.Asked.Keys.Union(letters.InvitedBy.Keys).ToList())
            {
                var other = uid == guild.Uid ? guild : Server.State<Guild>(uid);
                Forget(other, player.Uid);
                if (other != guild)
                {
                    Announce(other);
                }
            }

            // What the guild has done until now stands above the line that tells of the new member.
            CatchUpFights(player, guild);
            PrivateData(player).guildUid = guild.Uid;
            Welcome(player, letters);
        }

        guild.Waiting.Remove(person.Uid);
        guild.Invited.Remove(person.Uid);
        guild.Members[person.Uid] = new()
        {
            Joined = time ?? ServiceTime.Now,
            Greeting = person is Company company ? CompanyLines.GuildGreetingOf(company) : "",
            // Nobody is paid twice on the day of a change of guilds.
            LastAttendance = (person as Player)?.State<GuildLetters>().LastAttendance ?? default,
        };
        Keep(guild);
        Say(guild.Uid, person.Uid, TextOf(Rules.SystemChatJoin, person.Nickname), type: ChatMessageType.SystemJoin, time: time);
        if (person is Player member)
        {
            RandomMissions.Draw(member);
            PlanReply(GuildPlanKind.Welcome, guild.Uid, member.Uid);
        }
    }

    /// <summary>Sends a present to a player who joins a guild for the first time.</summary>
    static void Welcome(Player player, GuildLetters letters)
    {
        if (!letters.IsWelcomed)
        {
            letters.IsWelcomed = true;
            Posts.Deliver(
                player,
                Rules.FirstJoinPostTitle,
                Rules.FirstJoinPostContent,
                TimeSpan.FromDays(Rules.FirstJoinPostExpireDay),
                Grants.Of(ZVM_REWARD_TYPE.RT_MISC, Rules.FirstJoinMiscItemId, Rules.FirstJoinMiscItemCount)
            );
        }
    }

    /// <summary>Removes a member. The caller tells the member's client.</summary>
    void Leave(Guild guild, long uid)
    {
        var now = ServiceTime.Now;
        if (
            guild.Members.Remove(uid, out var member)
            && member.LastAttendance >= member.Joined
            && !DailyReset.IsOutOfDate(now, member.LastAttendance)
        )
        {
            // Of those who belong to it, no more than all can be here today.
            guild.Attendance[DailyReset.GetDateExpression(now)]--;
        }

        Book.Guilds[uid] = 0;
        Server.Players.Find(uid)?.Record.Lobby.privateGuildData = new();
    }
}
