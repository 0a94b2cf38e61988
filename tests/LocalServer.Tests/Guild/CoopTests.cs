using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public sealed class CoopTests
{
    const int Day = 86_400;

    [Fact]
    public async Task Each_fight_counts_once_and_nobody_takes_a_place_that_is_taken()
    {
        using var server = await StartSession();
        using var player = await Fighter.Join(server, "veteran", "");
        var squad = SquadOf(player.User);
        var info = await Info(server, player);
        player.Told.Clear();
        Assert.Equal((GuildDungeonState.PlayableGuildDungeon, 4, 1), (info.guildDungeonState, info.arenaList.Count, info.bossPlayCount));
        var (arena, dungeon) = await Arena(server, 1);
        Assert.Equal(NEC_FAIL_GUILD_DUNGEON_INVALID_SESSION_DUNGEON_ID, await player.Load(await OtherDungeon(server, 1), own: squad));

        // Somebody else is there.
        await Change(server, session => session.Guest = new(1001, arena, DateTime.MaxValue));
        Assert.Equal(NEC_FAIL_GUILD_DUNGEON_ARENA_PLAYING, await player.Load(dungeon, own: squad));
        await Change(server, static session => session.Guest = null);

        for (var fight = 1; fight <= 3; fight++)
        {
            var before = (await Info(server, player)).arenaList[0].totalMedalCount;
            Assert.Equal(NEC_OK, await player.Load(dungeon, own: squad));
            Assert.Equal(player.User.m_UserUID, (await Info(server, player)).arenaList[0].playUserUid);
            await server.Tell("decide veteran true");
            var medals = (await player.Await<ZVMPacket_GUILD_DUNGEON_ARENA_PLAY_END_NOT>()).totalGrade - before;
            Assert.InRange(medals, 1, 3);
            Assert.Equal(
                (fight, medals),
                (await Own(server, player)) is var own ? (own.arenaList.Count, own.arenaList[^1].grade) : default
            );
        }

        Assert.Equal(NEC_FAIL_GUILD_DUNGEON_ARENA_OVER_PLAY_COUNT, await player.Load(dungeon, own: squad));
        Assert.Equal(
            NEC_OK,
            (await player.Ask<ZVMPacket_GUILD_DUNGEON_TICKET_BUY_ACK>(new ZVMPacket_GUILD_DUNGEON_TICKET_BUY_REQ())).errorCode
        );
        Assert.Equal(
            NEC_FAIL_GUILD_DUNGEON_TICKET_MAX,
            (await player.Ask<ZVMPacket_GUILD_DUNGEON_TICKET_BUY_ACK>(new ZVMPacket_GUILD_DUNGEON_TICKET_BUY_REQ())).errorCode
        );
        // Given up before it has begun: the place is free, and the fight still to be had.
        Assert.Equal(NEC_OK, await player.Load(dungeon, own: squad));
        await player.Ask<ZVMPacket_GAME_END_NOT>(new ZVMPacket_GAME_GIVEUP_REQ());
        Assert.Equal((0L, 3), ((await Info(server, player)).arenaList[0].playUserUid, (await Own(server, player)).arenaList.Count));
        await Change(server, session => session.Medals[arena] = 50);
        Assert.Equal(NEC_FAIL_GUILD_DUNGEON_ARENA_MAX_ARTIFACT, await player.Load(dungeon, own: squad));
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task The_boss_keeps_its_wounds_and_everybody_collects_once_when_the_session_is_over()
    {
        using var server = await StartSession();
        using var player = await Fighter.Join(server, "veteran", "");
        // Bosses fall one after the other, and what is too much for one does not hurt the next.
        var info = await Info(server, player);
        player.Told.Clear();
        Assert.Equal(NEC_FAIL_GUILD_DUNGEON_BOSS_INVALID_STAGE_ID, await Attack(player, info.bossStageId + 1));
        await Change(server, static session => session.BossHealth = 1000);
        Assert.Equal(NEC_OK, await Attack(player, info.bossStageId));
        Assert.Equal(1000, player.Game!.m_ZVMGameTeamDataB.m_fInitHP);
        await server.Tell("decide veteran true");
        var end = await player.Await<ZVMPacket_GUILD_DUNGEON_BOSS_PLAY_END_NOT>();
        Assert.Equal((info.bossStageId + 1, 1000f), (end.bossStageId, end.damage));
        Assert.Equal(ZVMDungeonManager.GetBossHp(end.bossStageId, 0), end.remainHp);
        // The guild hears of it, below all that its members have said and done before.
        var chat = await player.Ask<ZVMPacket_GUILD_CHAT_LIST_ACK>(new ZVMPacket_GUILD_CHAT_LIST_REQ { guildUid = await GuildOf(server) });
        Assert.StartsWith("STR_GUILD_BOSS_CLEAR@@veteran@@", chat.messages[^1].message, StringComparison.Ordinal);
        Assert.Contains(chat.messages, static line => line.message?.StartsWith("STR_GUILD_ARTIFACT", StringComparison.Ordinal) == true);
        Assert.Equal(chat.messages.Select(static line => line.createdAt).Order(), chat.messages.Select(static line => line.createdAt));
        Assert.Equal(NEC_FAIL_GUILD_DUNGEON_BOSS_PLAYABLE, await Attack(player, end.bossStageId));
        Assert.NotEqual(NEC_OK, (await Collect(player)).errorCode);

        await server.Tell($"clock {3 * Day}");
        info = await Info(server, player);
        Assert.True(info.guildDungeonState is GuildDungeonState.SessionOut or GuildDungeonState.SeasonOut);
        Assert.True(info.canReward);
        Assert.Equal(NEC_FAIL_GUILD_DUNGEON_SESSION_OUT, await Attack(player, info.bossStageId));
        var reward = await Collect(player);
        Assert.Equal((NEC_OK, end.point), (reward.errorCode, reward.clearPoint));
        Assert.NotEmpty(reward.rewardList);
        Assert.NotEqual(NEC_OK, (await Collect(player)).errorCode);
    }

    /// <summary>A fight begun in time counts, but not for a guild that the player has left, nor days later.</summary>
    [Theory]
    [InlineData("clock 0", 1)]
    [InlineData("enrol veteran PierNine", 0)]
    [InlineData("clock 259200", 0)]
    public async Task A_fight_whose_end_comes_too_late_only_frees_its_place(string meanwhile, int counted)
    {
        using var server = await StartSession();
        using var player = await Fighter.Join(server, "veteran", "");
        Assert.Equal(NEC_OK, await Attack(player, (await Info(server, player)).bossStageId));
        await server.Tell(meanwhile);
        await server.Tell("decide veteran false");
        Assert.False((await player.Await<ZVMPacket_GAME_END_NOT>()).win);
        Assert.Equal(counted, await server.With("veteran", static player => player.State<CoopStanding>().Fights.BossTries));
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task A_good_guild_beats_three_bosses_in_a_session_and_a_small_one_hardly_any()
    {
        using var server = await StartSession();
        using var player = await Fighter.Join(server, "veteran", "");
        foreach (var (guild, least, most) in new[] { ("Lamplighters", 3, 5), ("SlowSundays", 0, 1) })
        {
            await server.Tell($"enrol veteran {guild}");
            // Into the next session, and to its end. Months away make no difference.
            await server.Tell($"clock {90 * Day}");
            await server.Tell("session");
            await Info(server, player);
            await server.Tell($"clock {3 * Day}");
            await Info(server, player);
            await Change(
                server,
                session =>
                {
                    Assert.InRange(session.Fallen, least, most);
                    Assert.All(
                        session.Fights.Values,
                        static one => Assert.True(one is { BossTries: <= 1, Arenas.Count: <= 3 }),
                        throwIfEmpty: true
                    );
                }
            );
        }

        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task The_last_prize_for_fights_is_within_a_seasons_reach()
    {
        using var server = new RunningServer();
        await server.Do(static _ =>
        {
            var rules = ZVMCommonConst.GuildDungeonConstTemplet;
            Assert.All(
                GuildSeasonTemplet.Values,
                season =>
                {
                    var prizes = GuildDungeonTempletManager.GetSeasonRewardList(season.SeasonRewardGroup)!;
                    var forFights = prizes.Where(static one => one.RewardCategory == GuildDungeonRewardCategory.DUNGEON_TRY);
                    var fights = season.GetLastSession().SessionId * (rules.ArenaPlayCountBasic + rules.BossPlayCountBasic);
                    Assert.InRange(forFights.Max(static one => one.RewardCountValue), 1, fights);
                },
                throwIfEmpty: true
            );
            return true;
        });
    }

    static async Task<RunningServer> StartSession()
    {
        var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        await server.Tell("enrol veteran NightTram");
        await server.Tell("session");
        return server;
    }

    static ZVMEventDeckData SquadOf(ZVMUserData user)
    {
        var army = user.m_ArmyData;
        var units = army
            .m_dicMyUnit.Values.Where(static unit => ZVMUnitManager.CanUnitUsedInDeck(ZVMUnitManager.GetUnitTempletBase(unit)))
            .OrderByDescending(static unit => unit.m_UnitLevel)
            .DistinctBy(static unit => ZVMUnitManager.GetUnitTempletBase(unit) is { BaseUnit: { } first } ? first.m_UnitID : unit.m_UnitID);
        return new(
            units.Take(ZVMMain.DECK_UNIT_COUNT).Index().ToDictionary(static one => one.Index, static one => one.Item.m_UnitUID),
            army.m_dicMyShip.Keys.First(),
            0,
            0
        );
    }

    static Task Change(RunningServer server, Action<CoopSession> change) =>
        server.Do(server =>
        {
            change(server.State<CoopSession>(server.Feature<Guilds>().UidOf(server.Players.Find("veteran")!)));
            return 0;
        });

    static Task<(int Arena, int Dungeon)> Arena(RunningServer server, int arena) =>
        server.Do(_ => (arena, CoopDate.At(ServiceTime.Now)!.Value.Arenas.First(one => one.StageArenaIndex == arena).SeasonDungeonId));

    static async Task<int> OtherDungeon(RunningServer server, int arena) => (await Arena(server, arena)).Dungeon is 3601 ? 3605 : 3601;

    static async Task<ZVMPacket_GUILD_DUNGEON_INFO_ACK> Info(RunningServer server, Fighter player) =>
        await player.Ask<ZVMPacket_GUILD_DUNGEON_INFO_ACK>(new ZVMPacket_GUILD_DUNGEON_INFO_REQ { guildUid = await GuildOf(server) });

    static async Task<GuildDungeonMemberInfo> Own(RunningServer server, Fighter player) =>
        (
            await player.Ask<ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_ACK>(
                new ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_REQ { guildUid = await GuildOf(server) }
            )
        ).memberInfoList.Find(one => one.profile.userUid == player.User.m_UserUID)!;

    static Task<long> GuildOf(RunningServer server) =>
        server.Do(static server => server.Feature<Guilds>().UidOf(server.Players.Find("veteran")!));

    static Task<ZVM_ERROR_CODE> Attack(Fighter player, int stage) =>
        player.Load(new ZVMPacket_GUILD_DUNGEON_BOSS_GAME_LOAD_REQ { bossStageId = stage });

    static Task<ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_ACK> Collect(Fighter player) =>
        player.Ask<ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_ACK>(new ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_REQ());
}
