using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// The guild's own channel. Whoever is there hears everything as it is said.
public sealed partial class Guilds
{
    /// <summary>How many lines a player can find that were written while he was away.</summary>
    const int MostMissed = 10;

    /// <summary>The share of a made-up member's visits on which it writes something.</summary>
    const double Talkative = 0.3;

    const int Remembered = 12;

    static readonly TimeSpan news = TimeSpan.FromDays(1);

    void AnswerChat()
    {
        Change<ZVMPacket_GUILD_CHAT_LIST_REQ>(ListChat);
        Change<ZVMPacket_GUILD_CHAT_REQ>(Write);
        // Nobody here translates. The reply still names the message, which would wait for its translation without end.
        Answer<ZVMPacket_GUILD_CHAT_TRANSLATE_REQ>(
            static (_, request) =>
                new ZVMPacket_GUILD_CHAT_TRANSLATE_ACK
                {
                    errorCode = NEC_FAIL_GUILD_TRANSLATE_MESSAGE_NOT_INITIALIZED,
                    messageUid = request.messageUid,
                }
        );
    }

    /// <summary>Takes a complaint about a message of the guild's channel.</summary>
    internal void Complain(Player player, long guildUid, long message)
    {
        RefusedException.Unless(guildUid == UidOf(player), NEC_FAIL_GUILD_NOT_A_MEMBER);
        var (channel, now) = (Channel(guildUid), ServiceTime.Now);
        var line = channel.Lines.Find(line => line.Uid == message);
        RefusedException.Unless(line is { Type: ChatMessageType.Normal } && line.Writer != player.Uid, NEC_FAIL_INVALID_REQUEST);
        if (!channel.Complaints.TryGetValue(message, out var readers))
        {
            channel.Complaints[message] = readers = [];
        }

        RefusedException.Unless(readers.Add(player.Uid), NEC_FAIL_CHAT_COMPLAIN_DUPLICATED);
        if (readers.Count == Rules.ChatComplainCountToBlock)
        {
            channel.Muted[line.Writer] = now.AddHours(Rules.ChatAutoBlockHour);
            TellMuted(line.Writer, channel);
        }
    }

    /// <summary>Asked for at the door of the hall, so what has happened meanwhile goes out with it.</summary>
    ZVMPacket_GUILD_CHAT_LIST_ACK ListChat(Player player, ZVMPacket_GUILD_CHAT_LIST_REQ request)
    {
        var guild = Of(player, request.guildUid);
        TellRecord(player, guild);
        PlanTalk(guild.Uid, ServiceTime.UtcNow);
        CatchUpFights(player, guild);
        var channel = Channel(guild.Uid);
        channel.Read = channel.Lines.Select(static line => line.Uid).DefaultIfEmpty().Max();
        TellMuted(player.Uid, channel);
        return new() { guildUid = guild.Uid, messages = channel.Lines.ConvertAll(line => Message(line, channel)) };
    }

    /// <summary>Reads nothing but the channel, so that a line of chat saves neither guild nor player.</summary>
    ZVMPacket_GUILD_CHAT_ACK Write(Player player, ZVMPacket_GUILD_CHAT_REQ request)
    {
        var (uid, text) = (UidOf(player), request.message ?? "");
        RefusedException.Unless(uid > 0 && uid == request.guildUid, NEC_FAIL_GUILD_NOT_A_MEMBER);
        RefusedException.Unless(Channel(uid).Muted.GetValueOrDefault(player.Uid) <= ServiceTime.Now, NEC_FAIL_GUILD_CHAT_BLOCK_MUTE);
        RefusedException.Unless(Server.Feature<PrivateChats>().IsAllowed(player, text, request.emotionId), NEC_FAIL_INVALID_REQUEST);
        var line = Say(uid, player.Uid, request.emotionId == 0 ? ZVCFilterManager.CheckBadChat(text.Trim()) : "", request.emotionId);
        Channel(uid).Read = line.Uid;
        PlanReply(GuildPlanKind.Reply, uid);
        return new() { messageUid = line.Uid };
    }

    void CatchUpFights(Player player, Guild guild)
    {
        if (player.HasOpened(ContentsType.GUILD_DUNGEON))
        {
            Server.Feature<GuildCoop>().CatchUp(guild);
        }
    }

    /// <summary>Has somebody react to the last line, after the time that it takes to type.</summary>
    void PlanReply(GuildPlanKind kind, long guild, long person = 0)
    {
        if (!Plans.Exists(plan => plan.Kind == kind && plan.Guild == guild))
        {
            var pace = Server.People.Companies[0].Draw("guild answers", NextMessage(guild));
            Plan(new(ServiceTime.UtcNow.AddSeconds(4 + (16 * pace)), kind, guild, person));
        }
    }

    void PlanTalk(long guild, DateTime after)
    {
        if (!Plans.Exists(plan => plan.Kind == GuildPlanKind.Talk && plan.Guild == guild))
        {
            var wait = 2 + (4 * Server.People.Companies[0].Draw("guild silence", after.Ticks));
            Plan(new(after.AddMinutes(wait), GuildPlanKind.Talk, guild));
        }
    }

    /// <summary>Has a made-up member say something, if a player is there to hear it.</summary>
    void Talk(long uid)
    {
        if (AnyListener(uid) && Speaker(uid) is { } company)
        {
            Say(uid, company.Uid, Fresh(uid, message => CompanyLines.Idle(company, message)));
            PlanTalk(uid, ServiceTime.UtcNow);
        }
    }

    /// <summary>Nobody greets whoever has founded the guild.</summary>
    void Greet(long uid, long newcomer)
    {
        if (Server.State<Guild>(uid).Master != newcomer && Speaker(uid) is { } company)
        {
            Say(uid, company.Uid, CompanyLines.Welcome(company, NextMessage(uid)));
        }
    }

    void Reply(long uid)
    {
        if (
            Channel(uid).Lines.FindLast(static line => line.Type == ChatMessageType.Normal) is { } last
            && Server.Players.Find(last.Writer) is not null
            && Speaker(uid) is { } company
        )
        {
            Say(uid, company.Uid, CompanyLines.AnswerOf(company, ChatMoods.Of(last), last.Uid));
        }
    }

    /// <summary>Adds what made-up members have said on visits that are worked out afterwards.</summary>
    void Chatter(Guild guild, List<GuildVisit> visits)
    {
        var talkers = visits.Where(static visit => visit.Company.Draw("talks", visit.Time.Ticks) < Talkative);
        foreach (var visit in talkers.TakeLast(MostMissed))
        {
            Say(guild.Uid, visit.Company.Uid, Fresh(guild.Uid, message => CompanyLines.OnVisit(visit, message)), time: visit.Time);
        }
    }

    /// <summary>What has just been said is not said again.</summary>
    string Fresh(long guild, Func<long, string> line)
    {
        var (last, next) = (Channel(guild).Lines.TakeLast(Remembered).Select(static one => one.Text).ToHashSet(), NextMessage(guild));
        return Enumerable.Range(0, Remembered).Select(more => line(next + (more * 1000L))).FirstOrDefault(text => !last.Contains(text))
            ?? line(next);
    }

    /// <param name="key">Of a text with one place for a name.</param>
    void TellSystem(Guild guild, ChatMessageType type, string key, long person) =>
        Say(guild.Uid, person, TextOf(key, Server.People.Find(person)?.Nickname), type: type);

    /// <summary>Clients put what follows the key into its text, each in the player's language.</summary>
    static string TextOf(string key, params IEnumerable<object?> arguments) =>
        string.Join(ZVMConst.ServerString.Seperator, [key, .. arguments]);

    /// <summary>What somebody has done for the guild. It is told while it is new.</summary>
    /// <param name="key">Of a text with places for the name and the numbers.</param>
    internal void TellDeed(Guild guild, IPerson person, DateTime time, string key, params object[] numbers)
    {
        if (ServiceTime.Now - time < news)
        {
            Say(guild.Uid, person.Uid, TextOf(key, [person.Nickname, .. numbers]), type: ChatMessageType.System, time: time);
        }
    }

    ChatLine Say(
        long guild,
        long writer,
        string text,
        int emoticon = 0,
        ChatMessageType type = ChatMessageType.Normal,
        DateTime? time = null,
        long parameter = 0
    )
    {
        var (channel, uid) = (Channel(guild), Server.Feature<PrivateChats>().NewMessageUid());
        var next = channel.Add(new(uid, writer, time ?? ServiceTime.Now, text, emoticon, type, parameter));
        var notice = new ZVMPacket_GUILD_CHAT_NOT { message = Message(next, channel) };
        foreach (var player in Server.Players.Online.Where(player => UidOf(player) == guild))
        {
            player.Send(notice);
            channel.Read = uid;
        }

        return next;
    }

    ZVMChatMessageData Message(ChatLine line, GuildChannel channel)
    {
        var message = Server.Feature<PrivateChats>().Message(line);
        message.blocked = channel.IsBlocked(line.Uid);
        return message;
    }

    void TellMuted(long uid, GuildChannel channel)
    {
        if (channel.Muted.TryGetValue(uid, out var end) && end > ServiceTime.Now)
        {
            Server.Players.Find(uid)?.Send(new ZVMPacket_BLOCK_MUTE_NOT { userUid = uid, endDate = end });
        }
    }

    GuildChannel Channel(long guild) => Server.State<GuildChannel>(guild);

    bool AnyListener(long guild) => Server.Players.Online.Any(player => UidOf(player) == guild);

    /// <summary>The made-up member who says the next line, drawn anew for each.</summary>
    Company? Speaker(long guild) => CompaniesOf(Server.State<Guild>(guild)).MaxBy(company => company.Draw("speaks", NextMessage(guild)));

    long NextMessage(long guild) => Channel(guild).Lines is [.., var last] ? last.Uid + 1 : 1;
}
