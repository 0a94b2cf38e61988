using System.Numerics;
using Veltrane.Model;

namespace Veltrane.Roads.Tests;

/// <summary>The battle as the player's hands meet it.</summary>
public sealed class HudTests
{
    const string Dungeon = "ZVM_DUNGEON_TOWN_HALL";
    const string OwnGround = "30%,65%";

    [Fact]
    public Task A_card_dropped_where_it_cannot_land_returns_and_costs_nothing() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                var (card, team) = Practise(road);
                foreach (var share in (Vector2[])[new(0.4f, 0.05f), new(0.4f, -0.5f), new(-0.5f, 0.4f), new(1.5f, 0.4f), new(0.4f, 1.5f)])
                {
                    road.PressAt(road.Aim(card.Name));
                    road.DragTo(share * road.Options.Size);
                    road.Release();
                    road.Frames(0.5f);
                    Assert.True(team.m_fUsedRespawnCost == 0 && road.Battle().IsGameUnitAllDie(card.m_UnitData!.m_UnitUID), $"at {share}");
                    AssertAtRest(road, card);
                }
            }
        );

    [Fact]
    public Task The_small_map_shows_what_is_in_view() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.StartDungeon("ZVM_DUNGEON_FISH_MARKET");
                road.Frames(6);
                road.Click("NUF_GAME_HUD_QUICK_CAMERA_RIGHT_END");
                road.Frames(2);
                var frame = ZVCGameEventManager.FindObject("NUF_GAME_HUD_MINI_MAP_CAMERA_Panel")!;
                Assert.True(frame.AnchoredPosition.X > frame.Parent!.Size.X / 2, $"{frame.AnchoredPosition} of {frame.Parent.Size}");
            }
        );

    [Fact]
    public Task A_refused_deployment_gives_card_and_supply_back() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                var (card, team) = Practise(road);
                road.DragAndHold(card.Name, OwnGround);
                var before = team.m_fRespawnCost;
                team.m_fRespawnCost = 0;
                road.Release();
                road.Expect("NUF_GAME_HUD_MSG_OBJECT");
                team.m_fRespawnCost = before;
                road.Frames(2);

                AssertAtRest(road, card);
                Assert.InRange(road.Find<ZVCUIHudRespawnGage>().GetRespawnCostGage(), before, ZVMGame.MAX_RESPAWN_COST);
                road.Deploy(OwnGround);
            }
        );

    [Fact]
    public Task Keys_pick_a_card_for_a_click_on_the_field_and_call_its_unit_back() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                var (card, _) = Practise(road);
                var uid = card.m_UnitData!.m_UnitUID;
                road.Press(Key.D4);
                road.ExpectNo("Retreat");
                road.Click(OwnGround);
                road.Until(() => !road.Battle().IsGameUnitAllDie(uid), "the unit");

                road.Press(Key.D4);
                road.Expect("Retreat");
                road.Press(Key.S);
                Assert.False(card.Object.ActiveSelf);
                road.Until(() => road.Battle().IsGameUnitAllDie(uid) && card.CanRespawn(), "the unit to leave");
                road.Frames(0.5f);
                AssertAtRest(road, card);
            }
        );

    [Fact]
    public Task A_practice_sends_out_targets_and_clears_them() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                Practise(road);
                foreach (var (button, flies) in ((string, bool)[])[("Ground target", false), ("Air target", true)])
                {
                    road.Click(button);
                    road.Until(() => Targets().Any(unit => unit.IsAirUnit() == flies), button);
                }

                road.Frames(2);
                road.Click("Clear their side");
                road.Until(() => !Targets().Any(), "the targets to go");
                Assert.Equal(ZVM_GAME_STATE.NGS_PLAY, road.BattleState());

                IEnumerable<ZVCUnitClient> Targets() => road.Units().Where(static unit => !unit.IsMyTeam() && !unit.IsBoss());
            }
        );

    [Fact]
    public Task Only_one_kind_of_card_is_selected_and_none_in_a_pause() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.StartDungeon(Dungeon);
                foreach (
                    var (key, selected) in ((Key, (int, int))[])[(Key.D1, (3, -1)), (Key.E, (-1, 0)), (Key.D3, (1, -1)), (Key.D5, (1, -1))]
                )
                {
                    road.Press(key);
                    Assert.Equal(selected, Selection(road));
                }

                road.Press(Key.Escape);
                road.Expect("Paused");
                road.Press(Key.D1);
                Assert.Equal((-1, -1), Selection(road));
                road.Press(Key.Enter);
                road.ExpectNo("Paused");
                Assert.False(road.Battle().GetMyRunTimeTeamData()!.m_bAutoRespawn);
                GiveUp(road);
            }
        );

    [Fact]
    public Task A_command_is_paid_with_supply_and_cools_down() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.TakeOperator("OPR_HALE");
                road.StartDungeon(Dungeon);
                var card = road.Find<ZVCUIHudTacticalCommandDeck>();
                road.Patience = 40;
                road.Until(card.CanUse, "the command");
                var before = road.Battle().GetMyRespawnCostClient();
                road.Click(card.Name);
                road.Until(() => card.Object.IsActive && !card.CanUse(), "its cool-down");
                Assert.True(road.Battle().GetMyRespawnCostClient() < before);
                Assert.Equal("2", card.m_lbCost.Text);
                GiveUp(road);
            }
        );

    [Fact]
    public Task The_panel_of_a_banned_operator_cools_down_as_long_as_the_command() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.TakeOperator("OPR_VIGIL");
                road.StartDungeon(Dungeon);
                var (panel, game, team) = (road.Find<ZVCGameHudCombo>(), road.Battle().GetGameData()!, road.Battle().GetMyTeamData()!);
                var (combo, type) = (team.GetTC_Combo()!, game.m_ZVM_GAME_TYPE);
                var command = ZVMTacticalCommandTemplet.Find(combo.m_TCID)!;
                var coolTime = command.m_fCoolTime;
                game.m_dicZVMBanOperatorData[team.m_Operator!.id] = new() { m_OperatorID = team.m_Operator.id, m_BanLevel = 1 };
                game.m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_PVP_RANK;

                panel.SetUI(game, team.m_eZVM_TEAM_TYPE);
                road.Battle()
                    .ProcessGameEventTC_Combo(
                        new()
                        {
                            m_ZVM_GAME_EVENT_TYPE = ZVM_GAME_EVENT_TYPE.NGET_TC_COMBO_SKILL_SUCCESS,
                            m_ZVM_TEAM_TYPE = team.m_eZVM_TEAM_TYPE,
                            m_EventID = combo.m_TCID,
                        }
                    );
                panel.UpdatePerFrame(combo);
                game.m_ZVM_GAME_TYPE = type;

                Assert.Equal((coolTime * 1.2f) + 3, combo.m_fCoolTimeNow, 0.001f);
                Assert.Equal(1, panel.m_imgSkillCoolTime.FillAmount);
                Assert.Equal(coolTime, command.m_fCoolTime);
                GiveUp(road);
            }
        );

    [Fact]
    public Task Frames_of_a_fight_allocate_nothing() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.TakeOperator("OPR_VIGIL");
                road.StartDungeon(Dungeon);
                road.FightAutomatically();
                road.Frames(12);
                var (hud, runtime, allocated) = (road.Hud(), road.Battle().GetGameRuntimeData(), 0L);
                for (var frame = 0; frame < 60; frame++)
                {
                    road.Frame();
                    runtime.m_fRemainGameTime -= 1;
                    var before = GC.GetAllocatedBytesForCurrentThread();
                    hud.SetAttackPoint(bLeft: false, frame);
                    hud.Update(road.FrameTime);
                    allocated += GC.GetAllocatedBytesForCurrentThread() - before;
                }

                // A label grows its buffer the first time that it needs to.
                Assert.InRange(allocated, 0, 200);
                GiveUp(road);
            }
        );

    [Fact]
    public Task A_medal_is_recalled_once_at_the_highest_mark_passed() =>
        OwnProcess.Play(
            "rookie",
            static _ =>
            {
                (int Before, int Now, string? Text)[] cases =
                [
                    (0, 9, null),
                    (9, 10, "Medal: spend at most 20 supply (10 / 20)"),
                    (10, 14, null),
                    (8, 16, "Medal: spend at most 20 supply <color=accent>(16 / 20)</color>"),
                    (8, 25, "<color=accent>The medal's 20 supply are used up.</color>"),
                    (20, 25, null),
                    (16, 8, null),
                ];
                Assert.All(
                    cases,
                    static each =>
                        Assert.Equal(each.Text, ZVCUIGameToastMSG.TextFor(DUNGEON_GAME_MISSION_TYPE.DGMT_COST, 20, each.Before, each.Now))
                );
            }
        );

    [Fact]
    public Task What_is_said_of_a_medal_waits_for_the_weather_and_for_bosses() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                const string Warning = "A great blow is coming.";
                road.StartDungeon("ZVM_DUNGEON_WET_STREETS");
                road.Until(() => SaidAfter(spending: 6) is not null, "the medal's line");
                Assert.True(road.Hud().IsAlertProcessFinished());

                ZVCPopupMessageManager.AddPopupMessage(Warning, ZVCPopupMessage.eMessagePosition.TopIngame);
                road.Until(() => SaidAfter(spending: 6) == Warning, "the warning");
                for (var frame = 0; frame < 60; frame++)
                {
                    Assert.Equal(Warning, SaidAfter(spending: 11));
                    road.Frame();
                }

                road.Until(() => SaidAfter(spending: 11)?.Contains("used up") == true, "the medal's last line");

                // The host tells again and again what was really spent.
                string? SaidAfter(int spending)
                {
                    road.Battle().GetGameRuntimeData().m_ZVMGameRuntimeTeamDataA.m_fUsedRespawnCost = spending;
                    return ZVCUIManager.ZVCPopupMessage is { IsOpen: true } banner ? banner.m_lbMessage!.Text : null;
                }
            }
        );

    /// <returns>Maren's card, ready to be played, and her side as the host has it.</returns>
    static (ZVCUIHudDeck Card, ZVMGameRuntimeTeamData Team) Practise(Road road)
    {
        road.StartPractice("ZVM_UNIT_MAREN");
        var card = road.Hand().First();
        road.Until(card.CanRespawn, "the supply");
        return (card, ZVCLocalServerManager.GetGameServerLocal().GetGameRuntimeData().m_ZVMGameRuntimeTeamDataA);
    }

    static (int Unit, int ShipSkill) Selection(Road road) =>
        (road.Hud().GetSelectUnitDeckIndex(), road.Hud().GetSelectShipSkillDeckIndex());

    static void AssertAtRest(Road road, ZVCUIHudDeck card)
    {
        Assert.True(card.Object.IsActive && card.CanRespawn());
        Assert.Equal((Vector2.Zero, Vector3.One), (card.m_Card.Object.AnchoredPosition, card.m_Card.Object.LocalScale));
        Assert.Equal((-1, -1), Selection(road));
    }

    static void GiveUp(Road road)
    {
        ZVCPacketSender.Send_ZVMPacket_GAME_GIVEUP_REQ();
        road.Until(() => ZVC_SCEN_GAME.Current is null, "the battle's end");
        road.Settle();
    }
}
