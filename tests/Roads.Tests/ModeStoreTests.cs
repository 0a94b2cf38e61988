/*
 * Feeds the client's stores for boss battle, trim and raid with hand-made server data and checks
 * what they derive from it. The boss and raid data go straight into the managers, which are then
 * asked for levels, ranks, points and participants. One trim test drives the screens instead, to
 * see what is left after a connection is cut. Each test runs through OwnProcess.Play, and its
 * later checks depend on the data set earlier.
 */
using static Veltrane.Client.ZVCFierceBattleSupportDataMgr;

namespace Veltrane.Roads.Tests;

/// <summary>The stores of boss battle, trim and raid over the shipped tables, fed with what a server would send.</summary>
public sealed class ModeStoreTests
{
    [Fact]
    public Task A_boss_season_follows_the_records_and_binds_units_to_one_group() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                var season = road.Game.GetZVCFierceBattleSupportDataMgr();
                var running = ZVMFierceTemplet.GetCurrentFierceTemplet(ServiceTime.Now)!;
                Assert.Equal(running, season.FierceTemplet);
                var (one, other) = (running.FierceBossGroupIdList[0], running.FierceBossGroupIdList[1]);
                // Level 3 in the first group and level 1 in the second, so that the two groups can
                // be told apart in every answer below.
                var (nightmare, low) = (Boss(one, 3), Boss(other, 1));
                season.UpdateFierceData(
                    new ZVMPacket_FIERCE_DATA_ACK
                    {
                        pointRewardHistory = [1],
                        bossList =
                        [
                            new()
                            {
                                bossId = nightmare,
                                point = 4000,
                                rankNumber = 100,
                                objectHistory = { unitUids = [7] },
                            },
                            new()
                            {
                                bossId = low,
                                point = 2000,
                                rankNumber = 101,
                                rankPercent = 40,
                                isCleared = true,
                            },
                        ],
                    }
                );
                // Without an argument the getters answer for the group chosen here; with one, for
                // the group named.
                season.SetBossGroupID(one);
                // The shipped season may be past its playing period on the day the test runs, so
                // the expected status is worked out from the same clock.
                var status = running.IsGamePeriodOut(ServiceTime.Now) ? FIERCE_STATUS.FS_REWARD : FIERCE_STATUS.FS_ACTIVATE;
                // The level 3 boss has points but is not marked as cleared, so the clear level is
                // the one below, 2. The other group's level 1 boss is marked as cleared and counts
                // in full.
                Assert.Equal(
                    (status, nightmare, 2, 1),
                    (season.GetStatus(), season.CurBossID, season.GetClearLevel(), season.GetClearLevel(other))
                );
                // Rank 100 is still shown as a number; from 101 the percentage takes its place.
                Assert.Equal(("Rank 100", "Top 40%"), (season.GetRankingDesc(), season.GetRankingDesc(other)));
                // The total adds both groups, 4000 and 2000. A reward can still be collected
                // although one is already in the history.
                Assert.Equal((6000, true), (season.GetTotalPoint(), season.IsCanReceivePointReward()));
                // Unit 7 fought in the first group: it stays free for that group and is taken for
                // the other.
                Assert.Equal((false, true), (season.IsAlreadyUsedUnit(7), season.IsAlreadyUsedUnit(7, other)));
                Assert.NotEmpty(season.GetBossNameInBattle(7));
                Assert.NotEmpty(season.GetLeftTimeString());

                season.SetSelfPenalty([11, 9999, 81]);
                Assert.Equal(("Score -3%", 4), (season.GetStringCurBossSelfPenalty(), season.GetCurBattleCondition(true).Count));

                // Clearing that boss undoes what hung on its record: the group returns to its
                // level 1 boss, unit 7 is free for the other group, and no point reward is left to
                // collect.
                season.ClearFierceBattleData(nightmare);
                Assert.Equal(
                    (Boss(one, 1), false, false),
                    (season.CurBossID, season.IsAlreadyUsedUnit(7, other), season.IsCanReceivePointReward())
                );

                static int Boss(int group, int level) => ZVMFierceBossGroupTemplet.GetBossGroupTemplet(group, level)!.Key;
            }
        );

    [Fact]
    public Task A_trim_whose_new_start_is_lost_with_the_connection_leaves_its_result() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.Game.ScenChangeFade(ZVM_SCEN_ID.NSI_GAME_RESULT);
                // The scene id alone is not enough; the scene must also be running before the
                // result is shown in it.
                road.Until(() => road.Game.GetNowScenID() == ZVM_SCEN_ID.NSI_GAME_RESULT && ZVCScenManager.IsSceneRunning(), "the scene");
                road.ShowResult("trim");
                road.Click("Start over");
                // There is no run any more, as if only the answer had been lost.
                road.ClickAndCut("OK");
                // With no run to return to, the result screen has to go by itself, and the player
                // must still be able to reach the home scene.
                road.ExpectNo("ZVCUIResult");
                road.GoToScene(ZVM_SCEN_ID.NSI_HOME);
            }
        );

    [Fact]
    public Task A_trim_ends_after_three_stages_and_a_raid_keeps_its_participants() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                // Stage indexes count from 0, so index 2 is the third and last: the trim ends
                // there even though a next dungeon is named. A next dungeon of 0 ends it as well,
                // even after the first stage.
                foreach (var (last, next, goesOn) in new[] { (0, 1104, true), (1, 1105, true), (2, 1105, false), (0, 0, false) })
                {
                    ZVCTrimManager.SetTrimModeState(
                        new()
                        {
                            trimId = 1,
                            nextDungeonId = next,
                            lastClearStage = new() { index = last },
                        }
                    );
                    Assert.Equal(goesOn, ZVCTrimManager.ShouldPlayNextTrim());
                }

                Assert.Equal(60, ZVCTrimManager.GetTrimTemplet()!.MaxTrimLevel);
                Assert.Contains("4/5", ZVCUITrimUtility.GetEnterLimitMsg(), StringComparison.Ordinal);
                ZVCTrimManager.SetGiveUpState(true);
                // Giving up is set before the game's end is reported, and after that ProcessTrim
                // has nothing to go on with.
                ZVCTrimManager.OnGameEnd(new() { trimId = 1 });
                Assert.False(ZVCTrimManager.ProcessTrim());

                var (raids, tomorrow) = (road.Game.GetZVCRaidDataMgr(), ZVCSynchronizedTime.GetServerUTCTime().AddDays(1).Ticks);
                raids.SetData(
                    new()
                    {
                        raidUID = 5,
                        stageID = 8001,
                        curHP = 10,
                        expireDate = tomorrow,
                        raidJoinDataList = [new() { userUID = 9 }],
                    }
                );
                // The raid has not expired, but its boss still has 10 hp, so it cannot be
                // completed yet.
                Assert.False(raids.CheckCompletableRaid(5));
                // The same raid arrives again in a list whose entries carry no participants. The
                // store has to merge it: hp falls to 0, which makes the raid completable, while
                // participant 9 from the earlier data stays.
                raids.SetDataList([
                    new ZVMMyRaidData
                    {
                        raidUID = 5,
                        stageID = 8001,
                        curHP = 0,
                        expireDate = tomorrow,
                    },
                ]);
                Assert.NotNull(Assert.Single(raids.GetDataList()).FindJoinData(9));
                Assert.True(raids.CheckCompletableRaid(5));
            }
        );
}
