/*
 * Checks how units lose and regain HP, die, defend themselves and carry statuses and buffs. Damage
 * works in two stages: Hit gathers it in the unit's frame data, and a later Update2, usually
 * through lane.Run, takes it from the HP. Tests on HP therefore run a frame after a hit, while the
 * test on passing damage on reads the gathered sums directly. One test loads a server unit into a
 * bare Host to look at the game's record.
 */
namespace Veltrane.Model.Tests;

public sealed class UnitLifeTests : IDisposable
{
    const string Still = "m_bNoMove=true";

    readonly UnitField lane = new();

    public void Dispose() => lane.Dispose();

    [Fact]
    public void Damage_of_a_frame_meets_the_barrier_immortality_and_invincibility()
    {
        var unit = lane.Add(Still, x: 0);
        lane.Run(0.25f);
        // The barrier of 10 swallows the whole hit of 50 and is then gone, so the next 30 count in
        // full.
        unit.m_UnitFrameData.m_BarrierBuffData = new() { m_fBarrierHP = 10 };
        Assert.Equal(100, HPAfter(50));
        Assert.Equal(70, HPAfter(30));

        Give(ZVM_UNIT_STATUS_EFFECT.NUSE_IMMORTAL);
        // The tuple is evaluated from left to right, so the flag is read after the frame has run.
        // 70 - 69 leaves 1 without help from the status; the next point would kill, and that is
        // when immortality starts.
        Assert.Equal((1f, false), (HPAfter(69), unit.m_UnitFrameData.m_bImmortalStart));
        Assert.Equal((1f, true), (HPAfter(1), unit.m_UnitFrameData.m_bImmortalStart));

        unit.m_UnitSyncData.SetHP(100);
        Give(ZVM_UNIT_STATUS_EFFECT.NUSE_IRONWALL);
        // With this status even 5000 costs a single HP.
        Assert.Equal(99, HPAfter(5000));
        Give(ZVM_UNIT_STATUS_EFFECT.NUSE_INVINCIBLE);
        Assert.Equal(99, HPAfter(50));
        // One more frame shows that the damage held off is not taken later.
        lane.Run(0.125f);
        Assert.Equal(99, unit.GetNowHP());

        // 0.125 is one step of the lane, so the hit is settled in exactly one frame.
        float HPAfter(float damage)
        {
            Hit(unit, damage);
            lane.Run(0.125f);
            return unit.GetNowHP();
        }

        void Give(ZVM_UNIT_STATUS_EFFECT status)
        {
            unit.ApplyStatusTime(status, 99, unit, bForceOverwrite: false, bServerOnly: true);
            // The frame lets the status take effect before the next hit.
            lane.Run(0.125f);
        }
    }

    /// <summary>
    /// The unit has 100 HP and a phase change still ahead. A hit of 150 leaves it in play, but one
    /// of exactly 100 lets it die, and a monster dies from 150 as well.
    /// </summary>
    [Theory]
    [InlineData(150, false, ZVM_UNIT_PLAY_STATE.NUPS_PLAY)]
    [InlineData(100, false, ZVM_UNIT_PLAY_STATE.NUPS_DYING)]
    [InlineData(150, true, ZVM_UNIT_PLAY_STATE.NUPS_DYING)]
    public void A_boss_lives_on_until_its_next_phase(float damage, bool monster, ZVM_UNIT_PLAY_STATE expected)
    {
        var boss = lane.Add(
            $"{Still}, m_listPhaseChangeData={{ {{m_TargetPhase=1, m_fChangeConditionHPRate=0.5}} }}",
            x: 0,
            kind: new() { m_bMonster = monster }
        );
        lane.Run(0.25f);
        Hit(boss, damage);
        lane.Run(0.125f);
        Assert.Equal(expected, boss.m_UnitSyncData.m_ZVM_UNIT_PLAY_STATE);
    }

    [Fact]
    public void Death_takes_its_time_and_ends_confusion()
    {
        var unit = lane.Add(Still, x: 0);
        lane.Run(0.25f);
        // Confusion is imitated by changing the current team; death has to give the old one back.
        unit.m_UnitDataGame.m_ZVM_TEAM_TYPE = ZVM_TEAM_TYPE.NTT_B1;
        Hit(unit, 100);
        // Settles the damage without any time passing, so dying is seen at its very start.
        unit.Update2();
        Assert.Equal((0f, true), (unit.GetNowHP(), unit.IsDying()));
        // The dying state is still held after 1.875 seconds and over by 2.375, well past its
        // one-second animation.
        lane.Run(1.875f);
        Assert.Equal(("USN_DAMAGE_DOWN", true), (unit.m_StateNameNow, unit.IsDying()));
        lane.Run(0.5f);
        Assert.Equal((true, ZVM_TEAM_TYPE.NTT_A1), (unit.IsDie(), unit.GetTeam()));
        Assert.True(unit.m_UnitData!.m_fLastDieTime >= 0);
    }

    [Fact]
    public void In_practice_nobody_dies_and_HP_come_back()
    {
        // The unit outlives a hit of ten times its HP with 1 left, and is full again after three
        // quiet seconds.
        lane.Game.m_ZVMGameData!.m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_PRACTICE;
        var unit = lane.Add(Still, x: 0);
        lane.Run(0.25f);
        Hit(unit, 1000);
        lane.Run(0.125f);
        Assert.Equal((1f, true), (unit.GetNowHP(), unit.IsPlaying));
        lane.Run(3);
        Assert.Equal(100, unit.GetNowHP());
    }

    [Fact]
    public void Damage_is_passed_on_and_thrown_back_only_once()
    {
        var (unit, partner) = (lane.Add(Still, x: 0), lane.Add(Still, x: 10));
        var attacker = lane.Add(Still, x: 20, ZVM_TEAM_TYPE.NTT_B1);
        // Both would throw back everything if asked. The sums below show that damage which was
        // passed on or thrown back is not reflected again.
        attacker.m_UnitFrameData.m_fDamageReflection = partner.m_UnitFrameData.m_fDamageReflection = 1;
        unit.m_UnitFrameData.m_fDamageReflection = 0.5f;
        unit.m_UnitFrameData.m_fDamageTransferGameUnitUID = partner.m_UnitDataGame.m_GameUnitUID;
        unit.m_UnitFrameData.m_fDamageTransfer = 0.25f;
        Hit(unit, 40, attacker);
        // Of 40, a quarter (10) goes to the partner and 30 stays. The attacker gets half of what
        // stayed, 15.
        Assert.Equal((30f, 10f, 15f), Gathered());
        unit.m_UnitFrameData.m_fDamageTransfer = 1;
        Hit(unit, 40, attacker);
        // Now all 40 go to the partner, 10 + 40 = 50. Nothing stays with the unit, so nothing more
        // is thrown back. No frame runs in between, which is why the sums add up.
        Assert.Equal((30f, 50f, 15f), Gathered());
        // The hit that was passed on entirely leaves no entry on the unit.
        Assert.Equal([30], unit.m_UnitSyncData.m_listDamageData.Select(data => data.m_FinalDamage));

        (float, float, float) Gathered() =>
            (
                unit.m_UnitFrameData.m_fDamageThisFrame,
                partner.m_UnitFrameData.m_fDamageThisFrame,
                attacker.m_UnitFrameData.m_fDamageThisFrame
            );
    }

    [Fact]
    public void Healing_stops_at_full_HP_and_can_be_turned_against_the_unit()
    {
        var unit = lane.Add(Still, x: 0);
        unit.m_UnitSyncData.SetHP(70);
        unit.SetHeal(100, 1);
        // The report shows the 30 HP gained, not the 100 offered.
        Assert.Equal((100f, 30), (unit.GetNowHP(), Assert.Single(unit.m_UnitSyncData.m_listDamageData).m_FinalDamage));
        unit.m_UnitSyncData.SetHP(70);
        unit.m_UnitFrameData.m_fHealFeedback = 0.5f;
        unit.SetHeal(20, 1);
        // Half of the 20 becomes damage for the frame, and no HP are gained at all.
        Assert.Equal((70f, 10f), (unit.GetNowHP(), unit.m_UnitFrameData.m_fDamageThisFrame));
        // Cleared so that the ban on healing is tested by itself.
        unit.m_UnitFrameData.m_fHealFeedback = 0;
        unit.m_UnitFrameData.m_hsStatus.Add(ZVM_UNIT_STATUS_EFFECT.NUSE_NOHEAL);
        unit.SetHeal(20, 1);
        Assert.Equal(70, unit.GetNowHP());
    }

    /// <summary>
    /// The unit looks right, so 50 is in front and -50 behind. A covered side halves 100 to 50, and
    /// an open one lets it through. In the last row the defence begins at 3 seconds and has not
    /// started yet.
    /// </summary>
    [Theory]
    [InlineData("", 50, 50)]
    [InlineData("m_bDefenceBack=false", 50, 50)]
    [InlineData("m_bDefenceBack=false", -50, 100)]
    [InlineData("m_bDefenceFront=false", -50, 50)]
    [InlineData("m_bDefenceFront=false, m_bDefenceBack=false", 50, 100)]
    [InlineData("m_fEventTimeMin=3, m_fEventTimeMax=4", 50, 100)]
    public void A_state_defends_the_sides_that_it_covers(string defence, float from, float left)
    {
        var unit = lane.Add(
            $$"""
            m_bNoMove=true, m_dicZVMUnitState={ {m_StateName='GUARD', m_ZVM_UNIT_STATE_TYPE='NUST_DAMAGE', m_AnimName='SECOND',
                m_listZVMEventDefence={ {m_fEventTimeMax=2, m_fDamageReduceRate=0.5, {{defence}} } } } }
            """,
            x: 0
        );
        unit.StateChange("GUARD", bForceChange: true, bImmediate: true);
        // Falls within the defence's first 2 seconds and before the state's animation ends.
        lane.Run(0.25f);
        Assert.Equal(left, unit.GetModifiedDMGAfterEventDEF(from, 100));
    }

    [Fact]
    public void Statuses_run_out_sooner_on_units_that_resist()
    {
        ZVMTempletContainer<ZVMUnitStatusTemplet>.SetForTest(
            (int)ZVM_UNIT_STATUS_EFFECT.NUSE_STUN,
            new() { m_StatusType = ZVM_UNIT_STATUS_EFFECT.NUSE_STUN, m_bDebuff = true }
        );
        var unit = lane.Add(Still, x: 0);
        lane.Run(0.25f);
        unit.m_UnitFrameData.m_StatData.m_StatFinal.Set(ZVM_STAT_TYPE.NST_CC_RESIST_RATE, 0.5f);
        Stun(2);
        // The shorter stun comes second and without overwriting, so the longer one decides how
        // long the unit is stunned.
        Stun(1);
        lane.Run(0.75f);
        // Unresisted, 2 seconds would leave at least 1.25 after this run. Resistance of 0.5 has
        // cut that to 0.5, which the next half second uses up.
        Assert.Equal(
            ("USN_DAMAGE_STUN", 0.5f),
            (unit.m_StateNameNow, unit.m_UnitFrameData.m_dicStatusTime[ZVM_UNIT_STATUS_EFFECT.NUSE_STUN])
        );
        lane.Run(0.5f);
        Assert.Equal("USN_ASTAND", unit.m_StateNameNow);
        // The status table is static and is not among those that the lane drops.
        ZVMTempletContainer<ZVMUnitStatusTemplet>.Drop();

        void Stun(float time) =>
            unit.ApplyStatusTime(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN, time, unit, bForceOverwrite: false, bServerOnly: false);
    }

    [Fact]
    public void The_authority_counts_arrivals_and_true_deaths()
    {
        // Added for its tables: as the first unit it registers ID 1, which the server unit below
        // loads.
        lane.Add(Still, x: 0);
        var host = new Host { m_ZVMGameData = new() { m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_DUNGEON } };
        var unit = new ZVMUnitServer();
        Assert.True(unit.LoadUnit(host, new() { m_UnitID = 1 }, 0, 1, 100, ZVM_TEAM_TYPE.NTT_A1, bSub: false, bAsync: false));
        unit.RespawnUnit(0, 0, 0, bUseRight: false, bRight: false, 0, bInitHPRate: false);
        // A server unit arrives through its start state, which the lane's own Add skips.
        Assert.Equal("USN_START", unit.m_StateNameNextChange);

        var (runtime, record) = (host.m_ZVMGameRuntimeData, host.m_GameRecord);
        // Takes 12.9 seconds off the clock as if they had been played; the record below keeps 12,
        // the whole seconds.
        runtime.m_fRemainGameTime -= 12.9f;
        runtime.m_ZVMGameRuntimeTeamDataA.m_bGodMode = true;
        unit.SetDying(bForce: false);
        // In god mode dying leaves the unit at 1 HP and is not counted as a death.
        Assert.Equal((1, 0, 1f), (record.GetSummonCount(1), record.TotalDieCountA, unit.GetNowHP()));
        runtime.m_ZVMGameRuntimeTeamDataA.m_bGodMode = false;
        unit.SetDying(bForce: false);
        // The repeated call must not count the same death twice.
        unit.SetDying(bForce: false);
        Assert.Equal((1, 12), (record.TotalDieCountA, record.GetPlayTime(1)));
    }

    [Fact]
    public void Buffs_by_nature_reach_the_side_around_again_and_again()
    {
        // Loaded before the unit, whose file names the buff.
        lane.Tables.LoadBuffs("{ m_BuffID=5, m_BuffStrID='AURA', m_fLifeTime=1, m_AffectMasterTeam=true }");
        var unit = lane.Add(
            $"{Still}, m_listStaticBuffData={{ {{m_BuffStrID='AURA', m_fRebuffTime=2, m_fRange=100, m_bMyTeam=true}} }}",
            x: 0
        );
        // With a range of 100, the unit itself and the ally at 90 are covered. The ally at 110 is
        // too far off, and the enemy at 50 is on the wrong side.
        ZVMUnit[] units = [unit, lane.Add(Still, x: 90), lane.Add(Still, x: 110), lane.Add(Still, x: 50, ZVM_TEAM_TYPE.NTT_B1)];
        lane.Run(0.25f);
        unit.AddStaticBuffUnit();
        Assert.Equal([true, true, false, false], Held());
        // The buff lives for 1 second and returns after 2, so at 1.5 nobody holds it and at 2.25
        // both do again.
        lane.Run(1.5f);
        Assert.Equal([false, false, false, false], Held());
        lane.Run(0.75f);
        Assert.Equal([true, true, false, false], Held());

        IEnumerable<bool> Held() => units.Select(one => one.IsBuffLive(5));
    }

    /// <summary>
    /// The empty override keeps the game's own course out of the test, leaving the unit's calls as
    /// what fills the record.
    /// </summary>
    sealed class Host : ZVMGameServerHost
    {
        protected override void ProcessGameState() { }
    }

    /// <summary>
    /// Without an attacker the damage carries UID 0, so there is no unit to throw it back to.
    /// </summary>
    static void Hit(ZVMUnit unit, float damage, ZVMUnit? attacker = null) =>
        unit.AddDamage(
            false,
            damage,
            ZVM_DAMAGE_RESULT_TYPE.NDRT_NORMAL,
            attacker?.m_UnitDataGame.m_GameUnitUID ?? 0,
            ZVM_TEAM_TYPE.NTT_B1
        );
}
