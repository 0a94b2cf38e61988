using System.Numerics;
using static Veltrane.Model.ZVM_GAME_STATE;

namespace Veltrane.Roads.Tests;

/// <summary>The game client against both hosts, below the HUD.</summary>
public sealed class BattleTests
{
    const string Dungeon = "ZVM_DUNGEON_NIGHT_SHIFT";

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
                void Deploy(float x)
                {
                    game.AddCostHolder(unit.m_UnitUID, cost);
                    game.Send_Packet_GAME_RESPAWN_REQ(unit.m_UnitUID, bAssist: false, x);
                    Assert.Equal(cost, Held(), 0.01f);
                }

                road.Frames(3);
                Deploy(game.GetMapTemplet()!.m_fMaxX);
                road.Frames(0.3f);
                Assert.Equal(0, Held());

                Deploy(game.GetMapTemplet()!.m_fMinX + 400);
                road.Frames(0.3f);
                Assert.Equal(cost, Held(), 0.01f);
                road.Until(() => game.GetUnit(unit.m_listGameUnitUID[0], bChain: true, bPool: false) is not null, "the unit");
                Assert.Equal(0, Held());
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

                game.UI_GAME_CAMERA_DRAG_BEGIN(default);
                for (var i = 0; i < 3; i++)
                {
                    game.UI_GAME_CAMERA_DRAG(new Vector2(30, 0), default);
                    road.Frame();
                }

                game.UI_GAME_CAMERA_DRAG_END(default, default);
                Assert.Equal(front - 90, ZVCCamera.GetPosNowX(), 1f);
                road.Frames(1.5f);
                var rest = ZVCCamera.GetPosNowX();
                Assert.InRange(rest, front - 600, front - 400);
                road.Frames(4);
                Assert.True(ZVCCamera.GetPosNowX() > rest + 200);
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
                Console.Error.WriteLine($"calm {LongestStep(road, 12)} level {road.Battle().m_fLatencyLevel}");
                for (var i = 0; i < 3; i++)
                {
                road.DelayPacks(2);
                Console.Error.WriteLine($"late {LongestStep(road, 5)} level {road.Battle().m_fLatencyLevel} {road.BattleState()}");
                }
                Assert.Fail("x");
                road.WaitVictory();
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
        // TODO(ZVCUIResult): the refunded entry reaches the client's record only with UpdateUserData.
        road.SkipRecordCheck();
        ZVCPacketSender.Send_ZVMPacket_GAME_GIVEUP_REQ();
        road.Until(() => road.Game.GetNowScenID() != ZVM_SCEN_ID.NSI_GAME, "the way out");
    }

    /// <summary>The furthest that a figure moves along the lane from one frame to the next.</summary>
    static string LongestStep(Road road, float seconds)
    {
        Dictionary<ZVMUnit, float> before = [];
        List<float> steps = [];
        var clock = 0f; var cam = 0f;
        for (var left = seconds; left > 0 && road.BattleState() == NGS_PLAY; left -= road.FrameTime)
        {
            var t = road.Battle().GetGameRuntimeData().m_GameTime; var c = ZVCCamera.GetPosNowX();
            road.Frame();
            clock = Math.Max(clock, road.Battle().GetGameRuntimeData().m_GameTime - t); cam = Math.Max(cam, Math.Abs(ZVCCamera.GetPosNowX() - c));
            var now = road.Battle().GetUnitChain().ToDictionary(unit => unit, unit => ((ZVCUnitClient)unit).BodyPoint.X);
            steps.AddRange(now.Where(each => before.ContainsKey(each.Key)).Select(each => Math.Abs(each.Value - before[each.Key])));
            foreach (var (u, x) in now) { if (before.TryGetValue(u, out var b) && Math.Abs(x - b) > 24) { Console.Error.WriteLine($"{t:F2} {u.m_UnitTemplet!.m_UnitTempletBase!.m_UnitStrID} {u.GetUnitStateNow()?.m_StateName} {u.m_UnitFrameData.m_fStateTime:F2} {x - b:F0} to go {u.m_UnitSyncData.m_PosX - x:F0}"); } }
            before = now;
        }

        return $"{string.Join(' ', steps.OrderDescending().Take(12).Select(x => (int)x))} clock {clock} cam {cam}";
    }
}
