using System.Numerics;

namespace Veltrane.Roads.Tests;

/// <summary>The game client against both hosts, below the HUD.</summary>
public sealed class BattleTests
{
    const string Dungeon = "ZVM_DUNGEON_NIGHT_SHIFT";

    /// <summary>Lane a frame, with room for an eased correction.</summary>
    const float FastestRun = 45;

    [Fact]
    public Task A_held_cost_comes_back_with_a_refusal_and_is_paid_once_with_the_arrival() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.StartPractice("ZVM_UNIT_MAREN");
                var game = road.Battle();
                var unit = game.GetMyTeamData()!.m_listUnitData[0];
                var cost = game.GetRespawnCost(ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID), bLeader: false, game.m_MyTeam);
                float Held() => game.GetMyRunTimeTeamData()!.m_fRespawnCost - game.GetMyRespawnCostClient();
                void Deploy()
                {
                    game.AddCostHolder(unit.m_UnitUID, cost);
                    game.Send_Packet_GAME_RESPAWN_REQ(unit.m_UnitUID, bAssist: false, 0);
                    Assert.Equal(cost, Held(), 0.01f);
                }

                road.Frames(3);
                var hosts = ZVCLocalServerManager.GetGameServerLocal().GetGameRuntimeData().m_ZVMGameRuntimeTeamDataA;
                hosts.m_fRespawnCost = 0;
                Deploy();
                road.Frames(0.3f);
                Assert.Equal(0, Held());

                hosts.m_fRespawnCost = ZVMGame.MAX_RESPAWN_COST;
                road.Frames(3);
                Deploy();
                road.Frames(0.3f);
                Assert.Equal(cost, Held(), 0.01f);
                road.Until(() => game.GetUnit(unit.m_listGameUnitUID[0], bChain: true, bPool: false) is not null, "the unit");
                Assert.Equal(0, Held());
            }
        );

    [Fact]
    public Task A_lesson_is_content_with_a_unit_that_was_on_its_way_already() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.StartPractice("ZVM_UNIT_MAREN");
                var unit = road.Battle().GetMyTeamData()!.m_listUnitData[0];
                road.BeginLesson($"UNIT_RE_SUMMON_GUIDE {unit.m_UnitID}");
                Assert.True(ZVCGameEventManager.IsEventPlaying());
                road.Battle()
                    .OnRecv(
                        new ZVMPacket_GAME_RESPAWN_ACK
                        {
                            errorCode = ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_UNIT_LIVE,
                            unitUID = unit.m_UnitUID,
                        }
                    );
                road.WaitLesson();
            }
        );

    [Fact]
    public Task A_victory_that_cannot_be_saved_says_which_file_it_is_and_the_next_entry_costs_nothing_more() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.Allow("cannot be saved");
                road.StartDungeon(Dungeon);
                var left = road.User.GetZeroduze();
                // Nothing is written without the clock, and no file where a folder is.
                var obstacle = Directory.CreateDirectory(Path.Combine(road.Server.LogFile, "../world/ClockSetting.json.next"));
                Assert.Throws<PlainFailure>(() => road.Server("decide veteran true"));
                road.Expect($"*{obstacle.FullName}*");
                road.Click("OK");
                obstacle.Delete();

                road.GoToScene(ZVM_SCEN_ID.NSI_HOME);
                road.StartDungeon(Dungeon);
                Assert.Equal(left, road.User.GetZeroduze());
                GiveUp(road);
            }
        );

    [Fact]
    public Task A_first_win_shows_its_first_reward_apart_and_pays_it_once() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                var stage = ZVMStageTemplet.Values.First(one =>
                    one.DungeonTempletBase is not null
                    && one.GetFirstRewardData().Type == ZVM_REWARD_TYPE.RT_MISC
                    && !road.User.CheckStageCleared(one)
                );
                var (first, dungeonID) = (stage.GetFirstRewardData(), stage.DungeonTempletBase!.Key);
                ZVMDungeonClearData clear = new()
                {
                    dungeonId = dungeonID,
                    rewardData = new() { miscItemDataList = [new(first.RewardId, first.RewardQuantity, 0)] },
                };
                ZVCUIResult.BattleResultData Result() =>
                    ZVCUIResult.MakeMissionResultData(
                        road.User.m_ArmyData,
                        dungeonID,
                        stage.Key,
                        bWin: true,
                        clear,
                        ZVMDeckIndex.None,
                        null
                    );
                var before = road.User.m_InventoryData.GetCountMiscItem(first.RewardId);

                var result = Result();
                ZVCPacketHandlersLobby.UpdateUserData(bWin: true, clear, null);

                Assert.Single(result.m_firstRewardData!.miscItemDataList);
                Assert.Empty(result.m_RewardData!.miscItemDataList);
                Assert.Equal(before + first.RewardQuantity, road.User.m_InventoryData.GetCountMiscItem(first.RewardId));
                Assert.Null(Result().m_firstRewardData);
                road.SkipRecordCheck();
            }
        );

    [Fact]
    public Task The_camera_follows_the_front_coasts_after_a_flick_and_comes_back() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                Fight(road);
                var (game, start) = (road.Battle(), ZVCCamera.GetPosNowX());
                road.Frames(10);
                var front = ZVCCamera.GetPosNowX();
                Assert.True(front > start + 500, $"from {start} to {front}");

                // The street follows the pointer, however large the window is and how near the camera.
                var (pixel, way) = (0f, 0f);
                game.UI_GAME_CAMERA_DRAG_BEGIN(default);
                for (var i = 0; i < 3; i++)
                {
                    pixel = 2 * ZVCCamera.GetCameraSizeNow() / Screen.Height;
                    way += 30 * pixel;
                    game.UI_GAME_CAMERA_DRAG(new Vector2(30, 0), default);
                    road.Frame();
                }

                game.UI_GAME_CAMERA_DRAG_END(default, default);
                Assert.Equal(front - way, ZVCCamera.GetPosNowX(), 1f);
                road.Frames(1.5f);
                var rest = ZVCCamera.GetPosNowX();
                Assert.InRange(rest, front - 600 * pixel, front - 400 * pixel);
                road.Frames(4);
                Assert.True(ZVCCamera.GetPosNowX() > rest + 200);
                GiveUp(road);
            }
        );

    [Fact]
    public Task A_pause_or_a_hasty_host_takes_what_is_dragged_out_of_the_hand() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                Fight(road);
                var game = road.Battle();
                foreach (var card in (string?[])[null, "ZVCUIHudDeck#1", "ZVCUIHudShipSkillDeck#1"])
                {
                    if (card is not null)
                    {
                        road.Click(card);
                    }

                    road.DragAndHold("30%,45%", "40%,55%");
                    road.Press(Key.Escape);
                    road.Release();
                    road.Click("Continue");
                    road.Frames(4);
                    Assert.Equal((false, false), (game.GetDeckDrag(), game.GetShipSkillDrag()));
                    Assert.NotEqual(ZVM_GAME_CAMERA_MODE.NGCM_DRAG, game.GetCameraMode());
                }

                // So does a host that plays the dragged card itself.
                road.FightAutomatically();
                var deck = game.GetMyTeamData()!.m_DeckData;
                var (index, unit) = (deck.GetAutoRespawnIndex(), deck.GetListUnitDeck(deck.GetAutoRespawnIndex()));
                road.DragAndHold($"NUF_GAME_HUD_DECK{index}", "40%,60%");
                Assert.True(game.GetDeckDrag());
                road.Until(() => deck.GetListUnitDeck(index) != unit, "the next unit");
                road.Frame();
                Assert.False(game.GetDeckDrag());
                road.Release();
                GiveUp(road);
            }
        );

    [Fact]
    public Task Units_do_not_jump_and_late_packs_only_raise_the_latency() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                Fight(road);
                Assert.InRange(LongestStep(road, 12, static unit => IsOnFoot(unit) ? unit.BodyPoint.X : null), 1, FastestRun);
                Assert.Equal(3, road.Battle().m_fLatencyLevel);

                road.DelayPacks(2);
                Assert.InRange(LongestStep(road, 5, static unit => IsOnFoot(unit) ? unit.BodyPoint.X : null), 1, 300);
                Assert.True(road.Battle().m_fLatencyLevel > 3);
                GiveUp(road);
            }
        );

    [Fact]
    public Task Who_is_struck_keeps_his_place_in_the_melee() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                Fight(road);
                road.Frames(6);
                Assert.InRange(LongestStep(road, 12, static unit => unit.IsDyingOrDie() ? null : unit.BodyPoint.Z), 1, 40);
                GiveUp(road);
            }
        );

    [Fact]
    public Task A_pause_holds_the_battle_also_over_a_lost_connection_and_a_killed_server_leads_home() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                Fight(road);
                road.Frames(6);
                road.Game.SetApplicaitonPause(true);
                road.Until(road.Battle().IsPause, "the pause");
                road.Game.SetApplicaitonPause(false);
                var time = road.Battle().GetGameRuntimeData().m_GameTime;
                road.Frames(2);
                road.CutConnection();
                road.WaitPlay();
                Assert.True(road.Battle().IsPause());
                Assert.Equal(time, road.Battle().GetGameRuntimeData().m_GameTime, 0.5f);

                road.Battle().CancelPause();
                road.Until(() => road.Battle().GetLiveBossUnit(road.Battle().m_MyTeam) is not null, "the ship");
                road.RestartServer();
                road.Expect("SI_BATTLE_ENDED_WHILE_AWAY");
                Assert.NotEqual(ZVM_SCEN_ID.NSI_GAME, road.Game.GetNowScenID());
            }
        );

    static void Fight(Road road)
    {
        road.Server("seed 7");
        road.StartDungeon(Dungeon);
        road.FightAutomatically();
    }

    static void GiveUp(Road road)
    {
        ZVCPacketSender.Send_ZVMPacket_GAME_GIVEUP_REQ();
        road.Until(() => road.Game.GetNowScenID() != ZVM_SCEN_ID.NSI_GAME, "the way out");
    }

    /// <summary>The furthest that a figure which stands or runs moves along the lane from one frame to the next.</summary>
    /// <param name="place">Null where it does not count.</param>
    static float LongestStep(Road road, float seconds, Func<ZVCUnitClient, float?> place)
    {
        Dictionary<ZVMUnit, float?> before = [];
        var longest = 0f;
        for (var left = seconds; left > 0; left -= road.FrameTime)
        {
            road.Frame();
            var now = road.Battle().GetUnitChain().ToDictionary(unit => unit, unit => place((ZVCUnitClient)unit));
            longest = now.Select(each => Math.Abs((each.Value - before.GetValueOrDefault(each.Key)) ?? 0)).Append(longest).Max();
            before = now;
        }

        return longest;
    }

    static bool IsOnFoot(ZVMUnit unit) => unit.GetUnitStateNow()?.m_StateName is "USN_RUN" or "USN_ASTAND";
}
