using static Veltrane.Client.ZVCGuildCoopManager;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Roads.Tests;

/// <summary>The guild's rules and stores over the shipped tables, fed with what a server would send.</summary>
public sealed class GuildStoreTests
{
    const long Guild = 77;
    const long Mate = 4242;

    [Fact]
    public Task Levels_attendance_and_sessions_change_exactly_at_their_bounds() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                foreach (
                    var (total, level, exp) in new (long, int, long)[]
                    {
                        (0, 1, 0),
                        (999, 1, 999),
                        (1000, 2, 0),
                        (4500, 3, 500),
                        (long.MaxValue, 20, 0),
                    }
                )
                {
                    Assert.Equal((level, exp), GuildLevelTemplet.CalculateCurrentLevel(total));
                }

                foreach (var (members, quartz) in new[] { (4, 0), (10, 10), (25, 20) })
                {
                    Assert.Equal(quartz, GuildAttendanceTemplet.Instance.GetRewards(members).Skip(2).Sum(static reward => reward.Count));
                }

                var season = GuildSeasonTemplet.Find(102)!;
                foreach (var (day, session) in new[] { (-0.1, 0), (0, 1), (6.9, 1), (7, 2), (200, 13) })
                {
                    Assert.Equal(session, season.GetCurrentSession(season.SeasonStartDate.AddDays(day)).SessionId);
                }

                Assert.Same(season, GuildDungeonTempletManager.GetCurrentSeasonTemplet(season.SeasonEndDate.AddDays(1)));
            }
        );

    [Fact]
    public Task Fights_in_an_arena_earn_artifacts_and_use_up_only_the_own_tries() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.ChecksRecord = false;
                var me = road.User.m_UserUID;
                var medals = ZVMCommonConst.GuildDungeonConstTemplet.ArtifactFulificationCount;
                Assert.Equal(NEC_FAIL_GUILD_DUNGEON_SESSION_OUT, CanStartArena(1));
                OnRecv(
                    new ZVMPacket_GUILD_DUNGEON_INFO_ACK
                    {
                        guildDungeonState = GuildDungeonState.PlayableGuildDungeon,
                        seasonId = 101,
                        sessionId = 1,
                        bossStageId = 1105,
                        arenaList = [new() { arenaIndex = 1 }],
                        lastSeasonRewardData = [new() { category = GuildDungeonRewardCategory.DUNGEON_TRY, totalValue = 3 }],
                    }
                );
                OnRecv(
                    new ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_ACK
                    {
                        memberInfoList = [new() { profile = { userUid = me } }, new() { profile = { userUid = Mate } }],
                    }
                );
                var tries = m_ArenaPlayableCount;

                SetArenaPlayStart(1, Mate);
                Assert.Equal(NEC_FAIL_GUILD_DUNGEON_ARENA_PLAYING, CanStartArena(1));
                SetArenaPlayEnd(
                    new()
                    {
                        errorCode = NEC_FAIL_GUILD_DUNGEON_SESSION_OUT,
                        arenaId = 1,
                        playedUserUid = Mate,
                        totalGrade = 99,
                    }
                );
                Assert.Equal((NEC_OK, 0), (CanStartArena(1), GetTotalMedalCountByArena(1)));

                SetArenaPlayEnd(
                    new()
                    {
                        arenaId = 1,
                        playedUserUid = Mate,
                        totalGrade = medals + (medals / 2),
                    }
                );
                Assert.Equal(
                    (tries, 702, 0.5f, false),
                    (m_ArenaPlayableCount, GetNextArtifactID(1), GetClearPointPercentage(1), CheckSeasonRewardEnable())
                );

                SetArenaPlayEnd(
                    new()
                    {
                        arenaId = 1,
                        playedUserUid = me,
                        totalGrade = 5 * medals,
                    }
                );
                Assert.Equal(
                    (tries - 1, NEC_FAIL_GUILD_DUNGEON_ARENA_MAX_ARTIFACT, true),
                    (m_ArenaPlayableCount, CanStartArena(1), CheckSeasonRewardEnable())
                );
                Assert.Equal([701, 702, 703, 704, 705], GetMyArtifactDictionary()[1].Select(static artifact => artifact.artifactId));
            }
        );

    [Fact]
    public Task Messages_light_dots_until_they_are_read() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.ChecksRecord = false;
                var (me, mate) = (new ZVMCommonProfile { userUid = road.User.m_UserUID }, new ZVMCommonProfile { userUid = Mate });
                ZVCGuildManager.SetMyGuildData(
                    new() { guildUid = Guild, members = [new() { commonProfile = me }, new() { commonProfile = mate }] }
                );
                Assert.True(ZVCAlarmManager.CheckGuildNotify(road.User));
                ZVCGuildManager.Me!.lastAttendanceDate = ServiceTime.Now;
                Assert.False(ZVCAlarmManager.CheckGuildNotify(road.User));

                foreach (var uid in Enumerable.Range(1, 101).Append(101))
                {
                    ZVCChatManager.OnRecv(new ZVMPacket_GUILD_CHAT_NOT { message = Message(uid, mate) });
                }

                Assert.Equal((100, true), (ZVCChatManager.GetUncheckedMessageCount(Guild), ZVCChatManager.CheckGuildChatNotify()));
                ZVCChatManager.SetLastCheckedMeesageUid(Guild, 101);
                ZVCChatManager.Initialize();
                ZVCChatManager.OnRecvGuildChatList(Guild, [Message(100, mate), Message(101, mate)], bRefreshUI: false);
                Assert.Equal((0, false), (ZVCChatManager.GetUncheckedMessageCount(Guild), ZVCChatManager.CheckGuildChatNotify()));

                // The echo goes to whom the player wrote, and stays when that member becomes a friend too.
                ZVCChatManager.SetCurrentChatRoomUid(Mate);
                ZVCChatManager.OnRecv(new ZVMPacket_PRIVATE_CHAT_NOT { message = Message(200, me) });
                ZVCFriendManager.AddFriend(new FriendListData { commonProfile = mate });
                Assert.Single(ZVCChatManager.FriendChatList, static chat => chat.commonProfile.userUid == Mate);
                Assert.Equal(200, Assert.Single(ZVCChatManager.GetChatList(Mate, out _)!).messageUid);
                Assert.True(ZVCChatManager.CheckPrivateChatNotify(Mate));

                // Open, the guild's chat reads what comes.
                ZVCPopupGuildChat.Instance!.Open(Guild);
                road.Frames(0.5f);
                ZVCChatManager.OnRecv(new ZVMPacket_GUILD_CHAT_NOT { message = Message(102, me) });
                road.Expect("Hello");
                road.Shot("guild-chat.png");
                Assert.Equal(0, ZVCChatManager.GetUncheckedMessageCount(Guild));
            }
        );

    static ZVMChatMessageData Message(long uid, ZVMCommonProfile sender) =>
        new()
        {
            messageUid = uid,
            commonProfile = sender,
            message = "Hello",
            createdAt = ServiceTime.Now.AddDays(1),
        };
}
