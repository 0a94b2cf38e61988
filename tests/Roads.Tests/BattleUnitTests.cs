using System.Numerics;
using Veltrane.Model;

namespace Veltrane.Roads.Tests;

public sealed class BattleUnitTests
{
    const string Arena = "ZVM_DUNGEON_TEST";
    const string Operator = "AB_FX_SKILL_CUTIN_ZVM_UNIT_OPR_VIGIL";

    /// <summary>The road itself fails on a sound, bone or movement that one of them lacks.</summary>
    [Fact]
    public Task Everybody_fights_in_step_with_the_rules_and_leaves_nothing_behind() =>
        OwnProcess.Play(
            "none",
            static road =>
            {
                road.StartDeveloperBattle(Arena);
                road.FightAutomatically();
                var everybody = ZVMTempletContainer<ZVMUnitTempletBase>
                    .Values.Where(static unit =>
                        unit is { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_NORMAL, m_UnitTempletFileName.Length: > 0 } && !unit.IsTrophy()
                    )
                    .DistinctBy(static unit => unit.m_UnitTempletFileName)
                    .Select(static unit => unit.m_UnitStrID["ZVM_UNIT_".Length..])
                    .ToList();
                road.BringOurs(string.Join(' ', everybody.Where(static (_, i) => i % 2 == 0)), 30);
                road.BringTheirs(string.Join(' ', everybody.Where(static (_, i) => i % 2 == 1)), 30);

                HashSet<string> seen = [];
                for (var frame = 0; frame < 600; frame++)
                {
                    road.Frame();
                    Assert.All(road.Units(), AssertInStep);
                    seen.UnionWith(Effects(road).Select(static effect => effect.m_ObjectPoolName));
                }

                Assert.Superset(new HashSet<string> { "AB_FX_DAMAGE_TEXT", "AB_FX_BUFF_TEXT", "AB_FX_BUFF_IN_HEAL" }, seen);

                // Those whom the enemy's ship still sends are struck down as they come.
                road.Patience = 30;
                road.Until(
                    () => StrikeAllDown(road) && !Effects(road).Any(),
                    () => $"left: {string.Join(' ', Effects(road).Select(NameOf))}"
                );
            }
        );

    [Fact]
    public Task Who_flies_shoots_down_at_whom_he_hits() =>
        OwnProcess.Play(
            "none",
            static road =>
            {
                road.StartDeveloperBattle(Arena);
                road.BringOurs("BRAM", 60);
                road.BringTheirs("KITE", 60);
                road.Until(() => Kite() is not null, "the kite");
                var (kite, flash) = (Kite()!, Kite()!.GetZVCASUnitSpineSprite()!.m_UnitSpineSpriteInstant!.Find("VFX/MUZZLE")!);
                road.Until(() => flash.ActiveSelf, "a shot");
                ((ZVCUnitClient)kite.m_TargetUnit!).GetZVCASUnitSpineSprite()!.GetBoneWorldPos("BIP01_SPINE1", out var chest);
                var (shot, way) = (flash.ToWorld(Vector3.UnitX) - flash.Position, chest - flash.Position);
                Assert.InRange(way.Y, -400, -100);
                Assert.Equal(Math.Atan2(way.Y, way.X), Math.Atan2(shot.Y, shot.X), tolerance: 0.1);

                ZVCUnitClient? Kite() => road.Units().FirstOrDefault(static unit => unit.IsAirUnit());
            }
        );

    [Fact]
    public Task Who_comes_while_a_blow_stops_the_ship_stands_before_her_all_the_same() =>
        OwnProcess.Play(
            "none",
            static road =>
            {
                // Its boss stands in a row behind the ship, and people look for places near that.
                road.StartDeveloperBattle("ZVM_DUNGEON_TOLL_BRIDGE");
                var ship = road.Units().First(static unit => unit.IsMyTeam());
                ship.SetStopTime(5, ZVM_STOP_TIME_INDEX.NSTI_DAMAGE);
                road.BringOurs("MAREN", 60);
                road.Until(() => Maren() is { IsShown: true }, "Maren");
                Assert.True(ship.IsStopTime());
                Assert.InRange(Maren()!.BodyPoint.Z, float.MinValue, ship.BodyPoint.Z);

                ZVCUnitClient? Maren() => road.Units().FirstOrDefault(unit => unit.IsMyTeam() && unit != ship);
            }
        );

    [Fact]
    public Task A_click_on_a_unit_fires_its_ultimate() =>
        OwnProcess.Play(
            "none",
            static road =>
            {
                road.StartDeveloperBattle(Arena);
                road.BringOurs("LUCAN", 60);
                road.BringTheirs("GUTTER_WALL GUTTER_WALL", 60);
                road.Patience = 60;
                road.Until(() => Lucan()?.GetObjectUnitHyper().IsActive == true, "the button above Lucan");
                road.Battle().QuickCamMove(ZVM_GAME_QUICK_MOVE.NGCQM_RIGHT);
                road.Frames(1);
                road.Click("ZVM_GAME_UNIT_TOUCH");
                road.Patience = 3;
                road.Until(() => Lucan()!.m_StateNameNow == "USN_HYPER", "the ultimate");
                Assert.False(Lucan()!.GetObjectUnitHyper().IsActive);

                ZVCUnitClient? Lucan() => road.Units().FirstOrDefault(static unit => unit.IsMyTeam() && !unit.IsBoss());
            }
        );

    /// <summary>They have come while their ultimates fired by themselves, so nothing lay over them to be put in order.</summary>
    [Fact]
    public Task Of_units_that_stand_together_the_nearest_is_clicked() =>
        OwnProcess.Play(
            "none",
            static road =>
            {
                road.StartDeveloperBattle(Arena);
                road.WaitPlay();
                road.Battle().Send_Packet_GAME_AUTO_SKILL_CHANGE_REQ(ZVM_GAME_AUTO_SKILL_TYPE.NGST_AUTO, bMsg: true);
                road.Frames(1);
                road.BringOurs("LUCAN LUCAN LUCAN LUCAN LUCAN", 60);
                road.Battle().Send_Packet_GAME_AUTO_SKILL_CHANGE_REQ(ZVM_GAME_AUTO_SKILL_TYPE.NGST_OFF_HYPER, bMsg: true);
                road.Patience = 60;
                road.Until(() => Offered(road).Count == 5, () => $"ultimates offered: {Offered(road).Count}");
                Assert.Equal(Offered(road).OrderByDescending(static unit => unit.BodyPoint.Z), Offered(road));
            }
        );

    [Fact]
    public Task A_unit_without_its_figure_fights_all_the_same() =>
        OwnProcess.Play(
            "none",
            static road =>
            {
                road.Allow("NO_FIGURE");
                road.Allow("Unit Spine sprite null");
                road.StartDeveloperBattle(Arena);

                // All bodies but the first wear this one.
                var pair = ZVMUnitManager.GetUnitTempletBase("ZVM_UNIT_OTTO")!;
                (pair.m_SpriteBundleNameSub, pair.m_SpriteNameSub) = (pair.m_SpriteBundleName, "NO_FIGURE");
                road.BringOurs("OTTO", 60);
                var host = ZVCLocalServerManager.GetGameServerLocal();
                var first = host.m_dicZVMUnit.Values.First(unit => unit.m_UnitData!.m_UnitID == pair.m_UnitID);
                Assert.True(host.RespawnUnit(first.m_UnitData, first.m_UnitSyncData.m_PosX, first.m_UnitSyncData.m_PosZ));
                road.Patience = 30;
                road.Until(
                    () =>
                        road.Units()
                            .Any(static unit => unit.GetZVCASUnitSpineSprite() is null && unit.m_StateNameNow.StartsWith("USN_ATTACK")),
                    () => $"nobody unseen attacks: {string.Join(' ', road.Units().Select(static unit => unit.m_StateNameNow))}"
                );
            }
        );

    [Fact]
    public Task A_skill_of_the_operators_own_moment_is_announced_after_her() =>
        OwnProcess.Play(
            "none",
            static road =>
            {
                road.StartDeveloperBattle(Arena);
                road.WaitPlay();
                var (battle, ship) = (road.Battle(), road.Units().First());
                battle.PlayOperatorSkillCutinEffect(true, 1, "", "", "AB_FX_SKILL_CUTIN_COMMON_A", Operator, "BASE");
                battle.PlaySkillCutIn(ship, false, true, null, "", "");
                road.Frames(0.5f);
                Assert.Equal((true, false), (IsShown(Operator), IsShown("AB_FX_SKILL_CUTIN_SIDE_BLUE")));
                road.Until(() => IsShown("AB_FX_SKILL_CUTIN_SIDE_BLUE"), "the skill's cut-in");
                Assert.False(IsShown(Operator));

                bool IsShown(string name) => battle.GetZVCEffectManager().LiveEffects.Any(effect => effect.m_ObjectPoolName == name);
            }
        );

    /// <summary>Those whose ultimate a click can fire. The last is hit first where they overlap.</summary>
    static List<ZVCUnitClient> Offered(Road road) =>
        [
            .. ZVCUIManager
                .m_NUF_GAME_TOUCH_OBJECT!.Children.Where(static area => area.ActiveSelf)
                .Select(static area => area.GetComponent<ZVCUIComButton>()!.m_LinkButton!.Object.Parent)
                .Select(button => road.Units().First(unit => unit.GetObjectUnitHyper() == button)),
        ];

    static string NameOf(ZVCASEffect effect) => effect.m_ObjectPoolName;

    /// <summary>Those of units other than ships. The battle keeps its side cut-ins for the next skill.</summary>
    static IEnumerable<ZVCASEffect> Effects(Road road) =>
        road.Battle()
            .GetZVCEffectManager()
            .LiveEffects.Where(effect =>
                effect.m_MasterUnitGameUID != 0
                && !road.Battle().IsBoss(effect.m_MasterUnitGameUID)
                && !NameOf(effect).Contains("CUTIN_SIDE")
            );

    static bool StrikeAllDown(Road road)
    {
        foreach (var unit in ZVCLocalServerManager.GetGameServerLocal().m_dicZVMUnit.Values.Where(static unit => !unit.IsBoss()))
        {
            unit.EventDie(bImmediate: false);
        }

        return road.Units().All(static unit => unit.IsBoss());
    }

    static void AssertInStep(ZVCUnitClient unit)
    {
        var clock = unit.GetUnitFrameData();
        if (
            unit is { IsShown: true, m_UnitStateNow: { } state }
            && clock.m_fAnimTime < clock.m_fAnimTimeMax
            && unit.GetZVCASUnitSpineSprite()!.m_cSkeletonAnimation!.State!.GetCurrent(0) is { } shown
        )
        {
            Assert.Equal(state.m_AnimName, shown.Animation.Name);

            // A loop begins anew up to three frames before the clock does, and the fast get far in them.
            Assert.Equal(clock.m_fAnimTime, shown.AnimationTime, tolerance: Math.Max(0.15f, clock.m_fAnimSpeed / 10));
        }
    }
}
