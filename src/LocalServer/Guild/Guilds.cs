using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// Guilds of players and of made-up companies. This part knows them all; the others answer what their members want. A change of one ends
/// with <see cref="Announce"/>.
/// </summary>
public sealed partial class Guilds : Feature
{
    readonly MadeUpGuilds madeUp;

    public Guilds(GameServer server)
        : base(server)
    {
        madeUp = new(server.People.Companies);
        server.People.GuildOf = person => UidOf(person) is > 0 and var uid ? SimpleData(uid) : null;
        ModelCallbacks.GuildOf = user =>
            server.People.Find(user.m_UserUID) is { } person && UidOf(person) is > 0 and var uid
                ? new() { guildUid = uid, guildLevel = Card(uid).Level }
                : null;
        AnswerFinding();
        AnswerInviting();
        AnswerManagement();
        AnswerDailyLife();
        AnswerChat();
        AnswerRankings();
    }

    GuildBook Book => Server.State<GuildBook>();

    /// <summary>The uids of all guilds, made-up and founded.</summary>
    public IEnumerable<long> Uids => madeUp.Uids.Except(Book.Dissolved).Union(Book.Cards.Keys);

    /// <summary>Whether the guild has a record of its own, as it does once a player has had to do with it.</summary>
    public bool IsKept(long uid) => Book.Cards.ContainsKey(uid);

    /// <summary>0 without one.</summary>
    public long UidOf(IPerson person) =>
        Book.Guilds.TryGetValue(person.Uid, out var uid) ? uid
        : madeUp.GuildOf(person.Uid) is var born && (Book.Cards.ContainsKey(born) || Book.Dissolved.Contains(born)) ? 0
        : born;

    public GuildCard Card(long uid) => Book.Cards.TryGetValue(uid, out var card) ? card : GuildCard.Of(Look(uid));

    public string NameOf(long uid) => SimpleData(uid).guildName ?? "";

    /// <summary>The player's guild, brought up to date. To be called within a change.</summary>
    public Guild Of(Player player)
    {
        var uid = UidOf(player);
        RefusedException.Unless(uid > 0, NEC_FAIL_GUILD_NOT_A_MEMBER);
        return Open(uid);
    }

    /// <summary>For requests that name the guild, which is no more the player's if he has been expelled meanwhile.</summary>
    public Guild Of(Player player, long guildUid)
    {
        RefusedException.Unless(guildUid == UidOf(player) && guildUid > 0, NEC_FAIL_GUILD_NOT_A_MEMBER);
        return Open(guildUid);
    }

    /// <summary>To be changed, with all that its members have done until now. From then on it is kept.</summary>
    public Guild Open(long uid)
    {
        RefusedException.Unless(Uids.Contains(uid), NEC_FAIL_GUILD_INVALID_GUILD_UID);
        var guild = Server.State<Guild>(uid);
        if (!Book.Cards.ContainsKey(uid))
        {
            Begin(guild, uid);
            Keep(guild);
        }
        else if (guild.Uid == 0)
        {
            Rescue(guild, uid);
        }

        var level = guild.Level;
        if (Live(guild, ServiceTime.Now) is { Count: > 0 } visits)
        {
            Announce(guild);
            Chatter(guild, visits);
        }

        CelebrateLevel(guild, level);
        ReplaceLostMaster(guild);
        return guild;
    }

    /// <summary>A guild's record, to be read only.</summary>
    public Guild Look(long uid)
    {
        if (Book.Cards.ContainsKey(uid))
        {
            return Server.State<Guild>(uid);
        }

        var guild = new Guild();
        Begin(guild, uid);
        Live(guild, ServiceTime.Now);
        return guild;
    }

    /// <summary>Makes somebody a member of that guild. He leaves his present one.</summary>
    public void Enrol(IPerson person, string guildName)
    {
        var uid = Uids.FirstOrDefault(uid => SimpleData(uid).guildName == guildName);
        if (UidOf(person) is > 0 and var old)
        {
            RefusedException.Unless(Card(old).Master != person.Uid, NEC_FAIL_GUILD_INVALID_GRADE);
            Leave(Open(old), person.Uid);
        }

        LetIn(Open(uid), person);
    }

    /// <summary>Sends a notice to all members who are here.</summary>
    public void Tell(Guild guild, ISerializable notice, IPerson? except = null)
    {
        foreach (var player in PlayersOf(guild).Where(player => player != except))
        {
            player.Send(notice);
        }
    }

    /// <summary>Ends each change of a guild: lists show it from now on, and its members' screens.</summary>
    public void Announce(Guild guild)
    {
        Keep(guild);
        Tell(guild, new ZVMPacket_GUILD_DATA_UPDATED_NOT { guildData = Record(guild) });
    }

    /// <summary>Where nothing has changed that the others would not know.</summary>
    void TellRecord(Player player, Guild guild) => player.Send(new ZVMPacket_GUILD_DATA_UPDATED_NOT { guildData = Record(guild) });

    void TellPresence(Player player, Guild guild) =>
        Tell(
            guild,
            new ZVMPacket_GUILD_USER_PROFILE_UPDATED_NOT { commonProfile = People.Card(player), lastOnlineTime = ServiceTime.UtcNow },
            except: player
        );

    /// <summary>The uids of the others in his guild.</summary>
    public IEnumerable<long> MatesOf(Player player) =>
        UidOf(player) is > 0 and var uid ? Look(uid).Members.Keys.Where(other => other != player.Uid) : [];

    public IEnumerable<Player> PlayersOf(Guild guild) => guild.Members.Keys.Select(Server.Players.Find).OfType<Player>();

    public IEnumerable<Company> CompaniesOf(Guild guild) => guild.Members.Keys.Select(Server.People.Find).OfType<Company>();

    /// <summary>The guild's record as its members' clients get it.</summary>
    public ZVMGuildData Record(Guild guild)
    {
        var (level, exp) = GuildLevelTemplet.CalculateCurrentLevel(guild.Exp);
        return new()
        {
            guildUid = guild.Uid,
            name = guild.Name,
            badgeId = guild.Badge,
            guildLevel = level,
            guildLevelExp = exp,
            guildJoinType = guild.JoinType,
            guildState = guild.Closing is null ? GuildState.Created : GuildState.Closing,
            closingTime = guild.Closing ?? default,
            greeting = guild.Greeting,
            notice = guild.Notice,
            inviteList = Entries(guild.Invited),
            joinWaitingList = Entries(guild.Waiting),
            members = [.. guild.Members.Select(one => MemberData(one.Key, one.Value)).OfType<ZVMGuildMemberData>()],
            attendanceList = [.. guild.Attendance.Select(static day => new ZVMGuildAttendanceData { date = day.Key, count = day.Value })],
            unionPoint = guild.UnionPoints,
        };
    }

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        reply.privateGuildData = PrivateData(player);
        reply.blockMuteEndDate = UidOf(player) is > 0 and var uid ? Channel(uid).Muted.GetValueOrDefault(player.Uid) : default;
    }

    public override void OnJoined(Player player)
    {
        if (UidOf(player) is > 0 and var uid)
        {
            var guild = Open(uid);
            TellRecord(player, guild);
            TellPresence(player, guild);
        }
    }

    public override void OnLeft(Player player) => TellMates(player);

    /// <summary>Shows the others in his guild how he is called and looks now, and whether he is here.</summary>
    public void TellMates(Player player)
    {
        if (UidOf(player) is > 0 and var uid)
        {
            TellPresence(player, Server.State<Guild>(uid));
        }
    }

    /// <summary>What the player's own client has of the guild, beside the guild's record.</summary>
    static PrivateGuildData PrivateData(Player player)
    {
        var data = player.Record.Lobby.privateGuildData ??= new();
        // The player's record keeps this date with its others, and would write over any that is kept here.
        data.guildJoinDisableTime = player.User.m_GuildJoinDisableTime;
        return data;
    }

    ZVMGuildSimpleData SimpleData(long uid)
    {
        var (name, badge) = Book.Cards.TryGetValue(uid, out var card) ? (card.Name, card.Badge) : MadeUpGuilds.Sign(uid);
        return new()
        {
            guildUid = uid,
            guildName = name,
            badgeId = badge,
        };
    }

    /// <summary>Its file was damaged, and somebody has put it aside. Name, level and people stand in the book too.</summary>
    void Rescue(Guild guild, long uid)
    {
        var (card, now) = (Book.Cards[uid], ServiceTime.Now);
        (guild.Uid, guild.Name, guild.Badge, guild.JoinType) = (uid, card.Name, card.Badge, card.JoinType);
        (guild.Greeting, guild.Exp, guild.LivedUntil) = (card.Greeting, card.Exp, now);
        foreach (var person in Book.Guilds.Where(one => one.Value == uid).Select(static one => one.Key))
        {
            var grade = person == card.Master ? GuildMemberGrade.Master : GuildMemberGrade.Member;
            guild.Members[person] = new() { Grade = grade, Joined = now.AddDays(-1) };
        }
    }

    void Begin(Guild guild, long uid) => madeUp.Begin(guild, uid, company => UidOf(company) == uid);

    void Keep(Guild guild)
    {
        Book.Cards[guild.Uid] = GuildCard.Of(guild);
        foreach (var uid in guild.Members.Keys)
        {
            Book.Guilds[uid] = guild.Uid;
        }
    }

    ZVMGuildMemberData? MemberData(long uid, GuildMember member) =>
        Server.People.Find(uid) is { } person
            ? new()
            {
                commonProfile = People.Card(person),
                createdAt = member.Joined,
                grade = member.Grade,
                lastOnlineTime = LastOnline(person, member),
                greeting = member.Greeting,
                lastAttendanceDate = member.LastAttendance,
                weeklyContributionPoint = member.PointsInWeekOf(ServiceTime.Now),
                totalContributionPoint = member.Points,
                hasOffice = Server.People.HasOffice(person),
            }
            : null;

    /// <summary>The last visit, or the last attendance where that is later: nobody attends without being here.</summary>
    static DateTime LastOnline(IPerson person, GuildMember member) =>
        ServiceTime.ToUtcTime(member.LastAttendance) is var attended && attended > person.LastVisit ? attended : person.LastVisit;

    List<FriendListData> Entries(Dictionary<long, DateTime> people) =>
        [.. people.Keys.Select(Server.People.Find).OfType<IPerson>().Select(Server.People.Entry)];

    /// <summary>Lets its made-up members do what they do by themselves.</summary>
    /// <returns>Who came, the last one at the end.</returns>
    List<GuildVisit> Live(Guild guild, DateTime now)
    {
        var all = new List<GuildVisit>();
        for (var day = DailyReset.CalcLastReset(guild.LivedUntil); day <= now; day = day.AddDays(1))
        {
            if (day > guild.LivedUntil)
            {
                Apply(guild, day);
            }

            var visits = CompaniesOf(guild)
                .Select(company => GuildVisit.Of(company, day))
                .OfType<GuildVisit>()
                .Where(visit => visit.Time > guild.LivedUntil && visit.Time <= now && visit.Time > guild.Members[visit.Company.Uid].Joined)
                .OrderBy(static visit => visit.Time)
                .ToList();
            visits.ForEach(visit => Receive(guild, visit));
            all.AddRange(visits);
        }

        guild.LivedUntil = now;
        return all;
    }

    static void Receive(Guild guild, GuildVisit visit)
    {
        var member = guild.Members[visit.Company.Uid];
        var donations = IsFirstDay(member, visit.Time) ? [] : visit.Donations;
        CountAttendance(guild, member, visit.Time);
        guild.UnionPoints += donations.Sum(static one => one.RewardUnionPoint);
        Contribute(guild, member, Rules.AttendanceExp + donations.Sum(static one => one.RewardGuildExp), visit.Time);
    }
}
