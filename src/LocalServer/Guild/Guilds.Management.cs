using static ClientPacket.Guild.GuildMemberGrade;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// What master and staff decide about the guild.
public sealed partial class Guilds
{
    /// <summary>Lies beyond the uids of the made-up guilds, and leaves room for more of those.</summary>
    const long FirstFoundedUid = 60_001;

    void AnswerManagement()
    {
        Change<ZVMPacket_GUILD_CREATE_REQ>(Found);
        Change<ZVMPacket_GUILD_CLOSE_REQ>(Close);
        Change<ZVMPacket_GUILD_CLOSE_CANCEL_REQ>(CancelClosing);
        Change<ZVMPacket_GUILD_MASTER_MIGRATION_REQ>(TakeOver);
        Change<ZVMPacket_GUILD_UPDATE_DATA_REQ>(ChangeRules);
        Change<ZVMPacket_GUILD_UPDATE_NOTICE_REQ>(WriteNotice);
        Change<ZVMPacket_GUILD_UPDATE_MEMBER_GREETING_REQ>(WriteGreeting);
        Change<ZVMPacket_GUILD_SET_MEMBER_GRADE_REQ>(SetGrade);
        Change<ZVMPacket_GUILD_MASTER_SPECIFIED_MIGRATION_REQ>(HandOver);
        Change<ZVMPacket_GUILD_BAN_REQ>(Expel);
    }

    ZVMPacket_GUILD_CREATE_ACK Found(Player player, ZVMPacket_GUILD_CREATE_REQ request)
    {
        RefusedException.Unless(player.HasOpened(ContentsType.GUILD), NEC_FAIL_INVALID_REQUEST);
        RefusedException.Unless(UidOf(player) == 0, NEC_FAIL_GUILD_ALREADY_JOINED);
        RefusedException.Unless(player.Level >= Rules.Creation.UserMinLevel, NEC_FAIL_GUILD_CREATION_USER_LEVEL);
        var name = request.guildName ?? "";
        RefusedException.Unless(IsName(name), NEC_FAIL_GUILD_CREATION_INVALID_NAME);
        var isTaken = Uids.Any(uid => string.Equals(SimpleData(uid).guildName, name, StringComparison.OrdinalIgnoreCase));
        RefusedException.Unless(!isTaken, NEC_FAIL_GUILD_CREATION_DUPLICATED_NAME);
        RefusedException.Unless(IsBadge(request.badgeId) && Enum.IsDefined(request.guildJoinType), NEC_FAIL_INVALID_REQUEST);
        var left = player.Pay(Rules.Creation.ReqMiscItems.Select(static item => (item.ItemId, item.Count)));
        var guild = Begin(
            player,
            name,
            request.badgeId,
            request.guildJoinType,
            Clean(request.greeting, GuildTemplet.MaxGreetingLength),
            ServiceTime.Now
        );
        return new()
        {
            costItemDataList = left,
            guildData = Record(guild),
            privateGuildData = PrivateData(player),
        };
    }

    ZVMPacket_GUILD_CLOSE_ACK Close(Player player, ZVMPacket_GUILD_CLOSE_REQ request)
    {
        OfMaster(player, request.guildUid);
        return new() { closingTime = BeginClosing(player) };
    }

    /// <summary>Begins to close the member's guild. Until the delay is over, this can be taken back.</summary>
    public DateTime BeginClosing(IPerson member)
    {
        var guild = Open(UidOf(member));
        RefusedException.Unless(guild.Closing is null, NEC_FAIL_GUILD_CLOSE_INVALID_STATE);
        guild.Closing = ServiceTime.Now + Rules.ClosingDelaySpan;
        Plan(new(ServiceTime.UtcNow + Rules.ClosingDelaySpan, GuildPlanKind.Dissolve, guild.Uid));
        Announce(guild);
        return guild.Closing.Value;
    }

    ZVMPacket_GUILD_CLOSE_CANCEL_ACK CancelClosing(Player player, ZVMPacket_GUILD_CLOSE_CANCEL_REQ request)
    {
        var guild = OfMaster(player, request.guildUid);
        RefusedException.Unless(guild.Closing is not null, NEC_FAIL_GUILD_CLOSE_INVALID_STATE);
        Reprieve(guild);
        Announce(guild);
        return new();
    }

    /// <summary>While the master wants to close the guild, anybody who would rather go on may lead it.</summary>
    ZVMPacket_GUILD_MASTER_MIGRATION_ACK TakeOver(Player player, ZVMPacket_GUILD_MASTER_MIGRATION_REQ request)
    {
        var guild = Of(player, request.guildUid);
        var old = guild.Master;
        RefusedException.Unless(guild.Closing is not null, NEC_FAIL_GUILD_MASTER_MIGRATION_INVALID_GUILD_STATE);
        RefusedException.Unless(old != player.Uid, NEC_FAIL_GUILD_MASTER_MIGRATION_INVALID_TARGET);
        Reprieve(guild);
        MakeMaster(guild, player);
        return new()
        {
            guildUid = guild.Uid,
            oldMasterUserUid = old,
            newMasterUserUid = player.Uid,
        };
    }

    /// <summary>Changes badge, greeting and the way of joining. Requests are answered before that opens or closes for all.</summary>
    ZVMPacket_GUILD_UPDATE_DATA_ACK ChangeRules(Player player, ZVMPacket_GUILD_UPDATE_DATA_REQ request)
    {
        var guild = OfMaster(player, request.guildUid);
        var (before, type) = (guild.Greeting, request.guildJoinType);
        RefusedException.Unless(IsBadge(request.badgeId) && Enum.IsDefined(type), NEC_FAIL_INVALID_REQUEST);
        RefusedException.Unless(type == GuildJoinType.NeedApproval || guild.Waiting.Count == 0, NEC_FAIL_GUILD_JOIN_REQUEST_EXIST);
        (guild.Badge, guild.JoinType, guild.Greeting) = (request.badgeId, type, Clean(request.greeting, GuildTemplet.MaxGreetingLength));
        Announce(guild);
        return new()
        {
            guildUid = guild.Uid,
            greetingBefore = before,
            greeting = guild.Greeting,
            guildJoinType = guild.JoinType,
            badgeId = guild.Badge,
        };
    }

    ZVMPacket_GUILD_UPDATE_NOTICE_ACK WriteNotice(Player player, ZVMPacket_GUILD_UPDATE_NOTICE_REQ request)
    {
        var guild = OfStaff(player, request.guildUid);
        var (before, now) = (guild.Notice, ServiceTime.Now);
        RefusedException.Unless(guild.NoticeWritten + GuildTemplet.NoticeCooltime <= now, NEC_FAIL_GUILD_NOTICE_UPDATE_COOLDOWN);
        (guild.Notice, guild.NoticeWritten) = (Clean(request.notice, GuildTemplet.MaxNoticeLength), now);
        Announce(guild);
        Tell(guild, new ZVMPacket_GUILD_UPDATE_NOTICE_NOT { guildUid = guild.Uid, notice = guild.Notice }, except: player);
        return new()
        {
            guildUid = guild.Uid,
            noticeBefore = before,
            notice = guild.Notice,
        };
    }

    ZVMPacket_GUILD_UPDATE_MEMBER_GREETING_ACK WriteGreeting(Player player, ZVMPacket_GUILD_UPDATE_MEMBER_GREETING_REQ request)
    {
        var guild = Of(player, request.guildUid);
        var member = guild.Members[player.Uid];
        member.Greeting = Clean(request.greeting, GuildTemplet.MaxMemberGreetingLength);
        Announce(guild);
        return new() { greeting = member.Greeting };
    }

    ZVMPacket_GUILD_SET_MEMBER_GRADE_ACK SetGrade(Player player, ZVMPacket_GUILD_SET_MEMBER_GRADE_REQ request)
    {
        var guild = OfMaster(player, request.guildUid);
        var member = MemberOf(guild, request.targetUserUid);
        var (before, grade) = (member.Grade, request.grade);
        RefusedException.Unless(before != Master, NEC_FAIL_GUILD_SET_GRADE_INVALID_TARGET);
        RefusedException.Unless(grade is Staff or Member && grade != before, NEC_FAIL_GUILD_SET_GRADE_INVALID_VALUE);
        var staff = guild.Members.Values.Count(static one => one.Grade == Staff);
        RefusedException.Unless(grade == Member || staff < Rules.MaxStaffCount, NEC_FAIL_GUILD_SET_GRADE_MAX_STAFF_COUNT);
        member.Grade = grade;
        Announce(guild);
        if (Server.Players.Find(request.targetUserUid) is { } target)
        {
            target.Send(
                new ZVMPacket_GUILD_MEMBER_GRADE_UPDATED_NOT
                {
                    guildUid = guild.Uid,
                    gradeBefore = before,
                    gradeAfter = grade,
                }
            );
            Write(target, grade == Staff ? Rules.PromotionMailText : Rules.DemotionMailText);
        }

        TellSystem(guild, ChatMessageType.SystemPromotion, Rules.SystemChatPromotion, request.targetUserUid);
        return new()
        {
            guildUid = guild.Uid,
            targetUserUid = request.targetUserUid,
            grade = grade,
        };
    }

    ZVMPacket_GUILD_MASTER_SPECIFIED_MIGRATION_ACK HandOver(Player player, ZVMPacket_GUILD_MASTER_SPECIFIED_MIGRATION_REQ request)
    {
        var guild = OfMaster(player, request.guildUid);
        var grade = MemberOf(guild, request.targetUserUid).Grade;
        RefusedException.Unless(grade == Staff, NEC_FAIL_GUILD_MASTER_MIGRATION_INVALID_TARGET_GRADE);
        var heir = Server.People.Find(request.targetUserUid) ?? throw new RefusedException(NEC_FAIL_GUILD_MASTER_MIGRATION_INVALID_TARGET);
        RefusedException.Unless(
            heir.LastVisit + Rules.MasterMigration.ReceiverLoginPrecondition >= ServiceTime.UtcNow,
            NEC_FAIL_GUILD_TARGET_MEMBER_LOGGED_OUT_SO_LONG
        );
        MakeMaster(guild, heir);
        if (heir is Player target)
        {
            target.Send(
                new ZVMPacket_GUILD_MASTER_SPECIFIED_MIGRATION_NOT
                {
                    guildUid = guild.Uid,
                    oldMasterUserUid = player.Uid,
                    newMasterUserUid = heir.Uid,
                }
            );
            Write(target, Rules.MasterMigrationMailText);
        }

        return new()
        {
            guildUid = guild.Uid,
            oldMasterUserUid = player.Uid,
            newMasterUserUid = heir.Uid,
        };
    }

    /// <summary>Expels a member whose grade is below the player's own.</summary>
    ZVMPacket_GUILD_BAN_ACK Expel(Player player, ZVMPacket_GUILD_BAN_REQ request)
    {
        var guild = OfStaff(player, request.guildUid);
        var grade = MemberOf(guild, request.targetUserUid).Grade;
        RefusedException.Unless(guild.Members[player.Uid].Grade < grade, NEC_FAIL_GUILD_BAN_INVALID_TARGET);
        TellSystem(guild, ChatMessageType.SystemBan, Rules.SystemChatBan, request.targetUserUid);
        Leave(guild, request.targetUserUid);
        if (Server.Players.Find(request.targetUserUid) is { } target)
        {
            target.Send(new ZVMPacket_GUILD_BAN_NOT { guildUid = guild.Uid, banReason = request.banReason });
            Write(target, Rules.BanMailText);
        }

        Announce(guild);
        return new() { guildUid = guild.Uid, targetUserUid = request.targetUserUid };
    }

    Guild Begin(Player master, string name, long badge, GuildJoinType type, string greeting, DateTime time)
    {
        var uid = Math.Max(FirstFoundedUid, Uids.Concat(Book.Dissolved).Max() + 1);
        var guild = Server.State<Guild>(uid);
        (guild.Uid, guild.Name, guild.Badge, guild.JoinType, guild.Greeting) = (uid, name, badge, type, greeting);
        guild.LivedUntil = time;
        Enter(guild, master, time);
        guild.Members[master.Uid].Grade = Master;
        Keep(guild);
        return guild;
    }

    static bool IsName(string name) =>
        ZVM_USER_COMMON.GetNickNameLength(name) is >= GuildTemplet.MinGUildNameByte and <= GuildTemplet.MaxGUildNameByte
        && !name.Any(static letter => char.IsControl(letter) || letter is '<' or '>')
        && ZVCFilterManager.CheckNickNameFilter(name)
        && ZVCFilterManager.CheckBadGuildname(name)
        && ZVCFilterManager.CheckBadChat(name) == name;

    static bool IsBadge(long badgeId)
    {
        var badge = new GuildBadgeInfo(badgeId);
        return badge.BadgeId == badgeId
            && badge is { FrameId: > 0, FrameColorId: > 0, MarkId: > 0, MarkColorId: > 0 }
            && ZVMTempletContainer<ZVMGuildBadgeFrameTemplet>.Find(badge.FrameId) is not null
            && ZVMTempletContainer<ZVMGuildBadgeColorTemplet>.Find(badge.FrameColorId) is not null
            && ZVMTempletContainer<ZVMGuildBadgeMarkTemplet>.Find(badge.MarkId) is not null
            && ZVMTempletContainer<ZVMGuildBadgeColorTemplet>.Find(badge.MarkColorId) is not null;
    }

    /// <summary>Angle brackets would be markup in every label that shows the text.</summary>
    static string Clean(string? text, int longest)
    {
        var trimmed = (text ?? "").Trim();
        RefusedException.Unless(trimmed.Length <= longest && !trimmed.Any(char.IsControl), NEC_FAIL_INVALID_REQUEST);
        return ZVCFilterManager.CheckBadChat(trimmed.Replace('<', '‹').Replace('>', '›'));
    }

    static void Write(Player player, GuildTemplet.MailText text) =>
        Posts.Deliver(player, text.Title, text.Message, TimeSpan.FromDays(Rules.FirstJoinPostExpireDay));

    static GuildMember MemberOf(Guild guild, long uid) =>
        guild.Members.GetValueOrDefault(uid) ?? throw new RefusedException(NEC_FAIL_GUILD_INVALID_MEMBER_UID);

    Guild OfStaff(Player player, long guildUid)
    {
        var guild = Of(player, guildUid);
        RefusedException.Unless(guild.Members[player.Uid].Grade != Member, NEC_FAIL_GUILD_NOT_ENOUGH_GRADE);
        return guild;
    }

    Guild OfMaster(Player player, long guildUid)
    {
        var guild = Of(player, guildUid);
        RefusedException.Unless(guild.Master == player.Uid, NEC_FAIL_GUILD_NOT_MASTER);
        return guild;
    }

    void Reprieve(Guild guild)
    {
        guild.Closing = null;
        Plans.RemoveAll(plan => plan.Kind == GuildPlanKind.Dissolve && plan.Guild == guild.Uid);
    }

    /// <summary>The old one stays on the staff, where a place has just become free, or else as a member.</summary>
    void MakeMaster(Guild guild, IPerson heir)
    {
        var (old, next) = (guild.Members[guild.Master], guild.Members[heir.Uid]);
        (old.Grade, next.Grade) = (next.Grade, Master);
        Announce(guild);
        TellSystem(guild, ChatMessageType.SystemMasterMigration, Rules.SystemChatMasterMigration, heir.Uid);
    }

    /// <summary>After long silence the guild goes to another player. A made-up company never takes it from one.</summary>
    void ReplaceLostMaster(Guild guild)
    {
        var (now, rules) = (ServiceTime.UtcNow, Rules.MasterMigration);
        if (Server.Players.Find(guild.Master) is not { } master || master.LastVisit + rules.AutoMigrationDuration > now)
        {
            return;
        }

        var heirs = PlayersOf(guild).Where(player => player != master && player.LastVisit + rules.ReceiverLoginPrecondition >= now);
        if (heirs.MinBy(player => (guild.Members[player.Uid].Grade, -guild.Members[player.Uid].Points)) is { } heir)
        {
            MakeMaster(guild, heir);
            Write(master, Rules.AutoMigrationOldMasterMailText);
            Write(heir, Rules.AutoMigrationNewMasterMailText);
        }
    }

    void Dissolve(Guild guild)
    {
        Tell(guild, new ZVMPacket_GUILD_DELETED_NOT { guildUid = guild.Uid });
        foreach (var uid in guild.Members.Keys.ToList())
        {
            Leave(guild, uid);
        }

        foreach (var uid in guild.Waiting.Keys.Concat(guild.Invited.Keys).ToList())
        {
            Forget(guild, uid);
        }

        Book.Cards.Remove(guild.Uid);
        Book.Dissolved.Add(guild.Uid);
    }
}
