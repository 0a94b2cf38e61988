using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// The players' own fights. One counts when it is over; who gives up once it has begun has had his turn. A place is held for as long as its
// fighter is there, and the battle itself is all that says so.
public sealed partial class GuildCoop
{
    public override void OnLeft(Player player) => TellHolder(player);

    /// <summary>A player may come back into a battle that still runs.</summary>
    public override void OnJoined(Player player) => TellHolder(player);

    public ZVMPacket_GAME_LOAD_ACK? Load(Player player, ZVMPacket_GAME_LOAD_REQ request)
    {
        if (Now is not { } now || ArenaOf(now, request.dungeonID) is not { } arena)
        {
            return null;
        }

        var (guild, date, standing) = Admit(player);
        var session = Open(guild);
        RefusedException.Unless(date.Arenas.Contains(arena), NEC_FAIL_GUILD_DUNGEON_INVALID_SESSION_DUNGEON_ID);
        RefusedException.Unless(
            standing.Fights.Arenas.Count < Rules.ArenaPlayCountBasic + standing.Tickets,
            NEC_FAIL_GUILD_DUNGEON_ARENA_OVER_PLAY_COUNT
        );
        RefusedException.Unless(HolderOf(guild, session, date, arena) == 0, NEC_FAIL_GUILD_DUNGEON_ARENA_PLAYING);
        RefusedException.Unless(!session.IsFull(arena), NEC_FAIL_GUILD_DUNGEON_ARENA_MAX_ARTIFACT);
        var dungeon = ZVMDungeonManager.GetDungeonTempletBase(arena.SeasonDungeonId)!;
        RefusedException.UnlessOk(ZVMDungeonManager.CheckCommon(player.User, dungeon));
        var game = MakeGame(session, date, dungeon.m_DungeonID, ZVM_GAME_TYPE.NGT_GUILD_DUNGEON_ARENA);
        Teams.FromEventDeck(game.m_ZVMGameTeamDataA, player.User, dungeon.EventDeckTemplet, request.eventDeckData);
        Server.Feature<Battles>().Open(new(game, [player], (seat, notice) => SettleArena(guild.Uid, date, arena, seat, notice)));
        Guilds.Tell(guild, Taken(arena.StageArenaIndex, player.Uid));
        return new() { gameData = game };
    }

    ZVMPacket_GAME_LOAD_ACK LoadBoss(Player player, ZVMPacket_GUILD_DUNGEON_BOSS_GAME_LOAD_REQ request)
    {
        var (guild, date, standing) = Admit(player);
        var session = Open(guild);
        RefusedException.Unless(standing.Fights.BossTries < Rules.BossPlayCountBasic, NEC_FAIL_GUILD_DUNGEON_BOSS_PLAYABLE);
        RefusedException.Unless(HolderOf(guild, session, date, arena: null) == 0, NEC_FAIL_GUILD_DUNGEON_BOSS_PLAYING);
        RefusedException.Unless(session.BossHealth > 0, NEC_FAIL_GUILD_DUNGEON_BOSS_ALL_CLEAR);
        // The boss may have fallen since the client last heard of it.
        RefusedException.Unless(session.Boss(date)?.stageId == request.bossStageId, NEC_FAIL_GUILD_DUNGEON_BOSS_INVALID_STAGE_ID);
        var game = MakeGame(session, date, request.bossStageId, ZVM_GAME_TYPE.NGT_GUILD_DUNGEON_BOSS);
        var before = session.BossHealth;
        Server
            .Feature<Battles>()
            .OpenAgainstBoss(
                game,
                player,
                request.selectDeckIndex,
                (before, session.FullHealth),
                (seat, damage) =>
                {
                    SettleBoss(guild.Uid, date, seat, damage);
                    // What is left of the boss that was fought, even if the next one has come.
                    return before - damage;
                }
            );
        Guilds.Tell(guild, Taken(arena: 0, player.Uid));
        return new() { gameData = game };
    }

    (Guild, CoopDate, CoopStanding) Admit(Player player)
    {
        // Opening a battle gives up the one that still runs, and with it a turn.
        Server.Feature<Battles>().RefuseWhileFighting(player);
        RefusedException.Unless(player.HasOpened(ContentsType.GUILD_DUNGEON), NEC_FAIL_INVALID_CONTENT_UNLOCK);
        var (guild, date) = (GuildOf(player, Guilds.UidOf(player)), RunningSession());
        return (guild, date, StandingOf(player, date));
    }

    /// <summary>A battle with all artifacts that the guild has earned so far.</summary>
    static ZVMGameData MakeGame(CoopSession session, CoopDate date, int dungeon, ZVM_GAME_TYPE type) =>
        new()
        {
            m_ZVM_GAME_TYPE = type,
            m_DungeonID = dungeon,
            m_TeamASupply = 2,
            m_BattleConditionIDs = session.Artifacts(date).ToDictionary(static one => one.RefBattleConditionId, static _ => 1),
        };

    void SettleArena(long guildUid, CoopDate date, GuildDungeonInfoTemplet arena, Seat seat, ZVMPacket_GAME_END_NOT notice)
    {
        notice.deckIndex = ZVMDeckIndex.None;
        var (player, dungeon) = (seat.Player, ZVMDungeonManager.GetDungeonTempletBase(arena.SeasonDungeonId)!);
        var missions = (
            First: seat.HasWon && ZVMDungeonManager.IsMissionMet(seat.Battle, dungeon.m_DGMissionType_1, dungeon.m_DGMissionValue_1),
            Second: seat.HasWon && ZVMDungeonManager.IsMissionMet(seat.Battle, dungeon.m_DGMissionType_2, dungeon.m_DGMissionValue_2)
        );
        if (Counts(guildUid, date, seat, arena.StageArenaIndex) is not { } guild)
        {
            return;
        }

        var (session, standing) = (Open(guild), StandingOf(player, date));
        var medals = seat.HasWon ? 1 + (missions.First ? 1 : 0) + (missions.Second ? 1 : 0) : 0;
        (standing.Guild, standing.Tries) = (guildUid, standing.Tries + 1);
        WinMedals(guild, session, player, standing.Fights, arena.StageArenaIndex, medals, ServiceTime.Now);
        if (seat.HasWon)
        {
            notice.dungeonClearData = new()
            {
                dungeonId = dungeon.m_DungeonID,
                missionResult1 = missions.First,
                missionResult2 = missions.Second,
                rewardData = player.Grant(ZVM_REWARD_TYPE.RT_MISC, ZVMMain.IMI_CREDIT, dungeon.DecideRewardCredit()),
            };
            player.User.SetDungeonClearDataOnlyTrue(notice.dungeonClearData.DeepCopy());
            player.Report(ZVM_MISSION_COND.DUNGEON_CLEAR, subject: dungeon.m_DungeonID);
        }
    }

    void SettleBoss(long guildUid, CoopDate date, Seat seat, float damage)
    {
        if (Counts(guildUid, date, seat, arena: 0) is not { } guild)
        {
            return;
        }

        var (session, standing) = (Open(guild), StandingOf(seat.Player, date));
        (standing.Guild, standing.Tries) = (guildUid, standing.Tries + 1);
        // Another boss may have come while this player's connection was lost.
        var isSame = session.Boss(date)?.stageId == seat.Battle.Game.m_DungeonID;
        WoundBoss(guild, session, date, seat.Player, standing.Fights, isSame ? damage : 0, ServiceTime.Now);
    }

    /// <summary>
    /// Not if the player has left the guild meanwhile, the session has long been over, or the fight has never begun: then only the place is
    /// free again.
    /// </summary>
    Guild? Counts(long guildUid, CoopDate date, Seat seat, int arena)
    {
        var guild = Guilds.Uids.Contains(guildUid) ? Guilds.Look(guildUid) : null;
        if (
            guild is not null
            && guild.Members.ContainsKey(seat.Player.Uid)
            && !date.IsSettledAt(ServiceTime.Now)
            && (seat.Battle.Runtime.GetGamePlayTime() > 0 || !seat.HasGivenUp)
        )
        {
            return guild;
        }

        if (guild is not null)
        {
            Guilds.Tell(guild, Freed(arena, seat.Player.Uid));
        }

        return null;
    }

    /// <param name="arena">Null for the boss.</param>
    /// <returns>The member who fights there now, or 0.</returns>
    long HolderOf(Guild guild, CoopSession session, CoopDate date, GuildDungeonInfoTemplet? arena)
    {
        var (place, dungeon) = (arena?.StageArenaIndex ?? 0, arena?.SeasonDungeonId ?? session.Boss(date)?.stageId);
        return session.Guest is { } guest && guest.Arena == place
            ? guest.Uid
            : Guilds.PlayersOf(guild).FirstOrDefault(player => player.IsHere && FightOf(player)?.m_DungeonID == dungeon)?.Uid ?? 0;
    }

    /// <summary>The co-op battle that the player is in.</summary>
    ZVMGameData? FightOf(Player player) =>
        Server.Feature<Battles>().SeatOf(player) is { IsWatching: false, Battle: { IsDecided: false } battle }
        && battle.Game.IsGuildDungeon()
            ? battle.Game
            : null;

    /// <summary>Tells the guild when a player comes or goes in the middle of a fight.</summary>
    void TellHolder(Player player)
    {
        if (FightOf(player) is not { } game || Now is not { } date || Guilds.UidOf(player) is not (> 0 and var uid))
        {
            return;
        }

        var (guild, arena) = (Guilds.Look(uid), ArenaOf(date, game.m_DungeonID)?.StageArenaIndex ?? 0);
        Guilds.Tell(guild, player.IsHere ? Taken(arena, player.Uid) : Freed(arena, player.Uid));
    }

    /// <param name="arena">0 for the boss.</param>
    static ISerializable Taken(int arena, long uid) =>
        arena == 0
            ? new ZVMPacket_GUILD_DUNGEON_BOSS_PLAY_NOT { userUid = uid }
            : new ZVMPacket_GUILD_DUNGEON_ARENA_PLAY_NOT { arenaId = arena, userUid = uid };

    static ISerializable Freed(int arena, long uid) =>
        arena == 0
            ? new ZVMPacket_GUILD_DUNGEON_BOSS_PLAY_CANCEL_NOT { playUserUid = uid }
            : new ZVMPacket_GUILD_DUNGEON_ARENA_PLAY_CANCEL_NOT { arenaIndex = arena };

    /// <summary>Finds the dungeon among the arenas of all sessions of the season.</summary>
    static GuildDungeonInfoTemplet? ArenaOf(CoopDate date, int dungeon) =>
        GuildDungeonTempletManager.GetDungeonInfoList(date.Season.SeasonDungeonGroup)?.Find(arena => arena.SeasonDungeonId == dungeon);
}
