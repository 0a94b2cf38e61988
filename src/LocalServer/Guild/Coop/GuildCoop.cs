using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// The session that a guild fights together, from Wednesday to Monday: four arenas, whose medals become artifacts, and bosses whose wounds
/// stay. Each is fought by one member at a time.
/// </summary>
public sealed partial class GuildCoop : Feature, IBattleLoader
{
    public GuildCoop(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_GUILD_DUNGEON_INFO_REQ>(Tell);
        Change<ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_REQ>(ListMembers);
        Change<ZVMPacket_GUILD_DUNGEON_TICKET_BUY_REQ>(BuyTicket);
        Change<ZVMPacket_GUILD_DUNGEON_BOSS_GAME_LOAD_REQ>(LoadBoss);
        Change<ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_REQ>(CollectSession);
        Change<ZVMPacket_GUILD_DUNGEON_SEASON_REWARD_REQ>(CollectSeason);
    }

    static GuildDungeonConstTemplet Rules => ZVMCommonConst.GuildDungeonConstTemplet;

    static CoopDate? Now => CoopDate.At(ServiceTime.Now);

    Guilds Guilds => Server.Feature<Guilds>();

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        reply.guildDungeonRewardInfo = new() { currentSeasonId = -1 };
        if (Now is { } date)
        {
            var standing = StandingOf(player, date);
            reply.guildDungeonRewardInfo = new()
            {
                currentSeasonId = date.Season.SeasonId,
                lastSeasonRewardData = standing.Records(),
                canReward = standing.Due.Count > 0,
            };
        }
    }

    static CoopStanding StandingOf(Player player, CoopDate date)
    {
        var standing = player.State<CoopStanding>();
        standing.Renew(date, ServiceTime.Now);
        return standing;
    }

    ZVMPacket_GUILD_DUNGEON_INFO_ACK Tell(Player player, ZVMPacket_GUILD_DUNGEON_INFO_REQ request)
    {
        var now = ServiceTime.Now;
        var guild = GuildOf(player, request.guildUid);
        if (Now is not { } date)
        {
            return new() { NextSessionStartDate = CoopDate.NextStart(now) };
        }

        // Mostly nothing has changed, and then a large record need not be saved.
        var (session, standing) = (Open(guild), player.Peek<CoopStanding>());
        standing = standing.IsUpToDate(date, now) ? standing : StandingOf(player, date);
        return new()
        {
            guildDungeonState = date.StateAt(now),
            seasonId = date.Season.SeasonId,
            sessionId = date.Session.SessionId,
            currentSessionEndDate = date.End,
            NextSessionStartDate = CoopDate.NextStart(now),
            bossStageId = session.Boss(date)?.stageId ?? 0,
            bossRemainHp = session.BossHealth,
            bossPlayCount = Math.Max(0, Rules.BossPlayCountBasic - standing.Fights.BossTries),
            bossPlayUserUid = HolderOf(guild, session, date, arena: null),
            arenaTicketBuyCount = standing.Tickets,
            arenaList =
            [
                .. date.Arenas.Select(arena => new GuildDungeonArena
                {
                    arenaIndex = arena.StageArenaIndex,
                    totalMedalCount = session.MedalsOf(arena.StageArenaIndex),
                    playUserUid = HolderOf(guild, session, date, arena),
                }),
            ],
            lastSeasonRewardData = standing.Records(),
            canReward = standing.Due.Count > 0,
        };
    }

    ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_ACK ListMembers(Player player, ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_REQ request)
    {
        var guild = GuildOf(player, request.guildUid);
        if (Now is not { } date)
        {
            return new();
        }

        var session = Open(guild);
        return new()
        {
            memberInfoList =
            [
                .. guild.Members.Keys.Select(Server.People.Find).OfType<IPerson>().Select(one => Entry(one, FightsOf(one, session, date))),
            ],
        };

        static GuildDungeonMemberInfo Entry(IPerson person, CoopFights fights) =>
            new()
            {
                profile = People.Card(person),
                arenaList = fights.Arenas.ConvertAll(static one => new GuildDungeonMemberArena
                {
                    arenaId = one.Arena,
                    grade = one.Medals,
                    regDate = one.When,
                }),
                bossPoint = fights.BossPoints,
            };
    }

    static CoopFights FightsOf(IPerson person, CoopSession session, CoopDate date) =>
        person is Player player ? player.Peek<CoopStanding>().FightsIn(date) : session.Fights.GetValueOrDefault(person.Uid) ?? new();

    ZVMPacket_GUILD_DUNGEON_TICKET_BUY_ACK BuyTicket(Player player, ZVMPacket_GUILD_DUNGEON_TICKET_BUY_REQ request)
    {
        GuildOf(player, Guilds.UidOf(player));
        var standing = StandingOf(player, RunningSession());
        RefusedException.Unless(standing.Tickets < Rules.ArenaTicketBuyCount, NEC_FAIL_GUILD_DUNGEON_TICKET_MAX);
        var left = player.Pay(ZVMMain.IMI_QUARTZ, Rules.TicketCost);
        return new() { currentTicketBuyCount = ++standing.Tickets, costItemData = left };
    }

    /// <summary>Only to be read: its members' visits to the hall are no matter of the session.</summary>
    Guild GuildOf(Player player, long guildUid)
    {
        RefusedException.Unless(guildUid > 0 && guildUid == Guilds.UidOf(player), NEC_FAIL_GUILD_NOT_A_MEMBER);
        return Guilds.Look(guildUid);
    }

    static CoopDate RunningSession()
    {
        var date = Now ?? throw new RefusedException(NEC_FAIL_GUILD_DUNGEON_SESSION_OUT);
        RefusedException.Unless(
            date.StateAt(ServiceTime.Now) == GuildDungeonState.PlayableGuildDungeon,
            NEC_FAIL_GUILD_DUNGEON_SESSION_OUT
        );
        return date;
    }
}
