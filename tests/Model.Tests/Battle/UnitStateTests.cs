/*
 * Checks how a unit enters, runs and leaves its states, and what events, armor, phases, charges
 * and cooldowns do meanwhile. Each test writes its states as table text, adds the unit to a
 * UnitField and usually forces a state with StateChange. That call leaves a request which the next
 * Update carries out, so the first 0.125 of a run enters the state at time 0 and the state's clock
 * lags the run by that much. Events are counted through the cost of team A, the side of the tested
 * units.
 */
namespace Veltrane.Model.Tests;

public sealed class UnitStateTests : IDisposable
{
    const string Attack = "m_ZVM_UNIT_STATE_TYPE='NUST_ATTACK', m_ZVM_SKILL_TYPE='NST_ATTACK', m_AnimName='SECOND'";
    const string Skill = "m_ZVM_UNIT_STATE_TYPE='NUST_SKILL', m_ZVM_SKILL_TYPE='NST_SKILL', m_AnimName='SECOND'";

    /// <summary>Raises the side's cost by 1, so that the cost counts how often the event has happened.</summary>
    const string Tick = "m_AddCost=1, m_bAnimTime=false";

    readonly UnitField lane = new();

    float Cost
    {
        get => lane.Game.m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA.m_fRespawnCost;
        set => lane.Game.m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA.m_fRespawnCost = value;
    }

    public void Dispose() => lane.Dispose();

    [Fact]
    public void A_unit_runs_to_its_enemy_and_strikes_when_it_is_near()
    {
        var unit = lane.Add(
            $"m_listAttackStateData={{ {{m_StateName='HIT'}} }}, m_dicZVMUnitState={{ {{m_StateName='HIT', {Attack}, m_StateCoolTime=1.5}} }}",
            x: 0
        );
        var enemy = lane.Add("m_bNoMove=true", x: 400, ZVM_TEAM_TYPE.NTT_B1);
        lane.Run(1);
        Assert.Equal("USN_RUN", unit.m_StateNameNow);
        Assert.Equal((enemy, true, false), (unit.m_TargetUnit, unit.m_UnitSyncData.m_bRight, enemy.m_UnitSyncData.m_bRight));
        lane.Run(1);
        Assert.Equal("HIT", unit.m_StateNameNow);
        Assert.InRange(unit.m_UnitSyncData.m_PosX, 300, 350);
        // The stroke ends within this second, and m_StateCoolTime=1.5 keeps another from following
        // at once, so the unit is found standing although the enemy is still near.
        lane.Run(1);
        Assert.Equal("USN_ASTAND", unit.m_StateNameNow);
        Assert.Empty(lane.Tables.Log.Errors);
    }

    /// <remarks>The step in which a state ends is still its own.</remarks>
    [Theory]
    [InlineData("m_fEventTime=0", 1, 1, 1)]
    [InlineData("m_fEventTime=0.3", 0.25f, 0, 1)]
    [InlineData("m_fEventTime=0.3", 2, 1, 1)]
    [InlineData("m_fEventTime=0.5", 0.5f, 1, 1)]
    [InlineData("m_fEventTime=0.5, m_bAnimTime=true", 3, 3, 3)]
    [InlineData("m_fEventTime=0.5, m_bStateEndTime=true", 2, 0, 1)]
    [InlineData("m_fEventTime=0, m_Condition={m_bUsePVE=false}", 1, 0, 0)]
    [InlineData("m_fEventTime=0, m_Condition={m_fHPRate={0,0.5} }", 1, 0, 0)]
    public void Events_happen_once_when_their_clock_reaches_them(string when, float seconds, int times, int withStateEnd)
    {
        // The columns in when follow Tick, so a row can override its m_bAnimTime=false. On the
        // animation's clock an event at 0.5 comes back with each loop, three times in 3 seconds,
        // while on the state's clock it happens once. Full health lies outside the range {0,0.5},
        // so that event never happens.
        var unit = lane.Add(
            $$"""
            m_dicZVMUnitState={ {m_StateName='WAIT', m_ZVM_UNIT_STATE_TYPE='NUST_DAMAGE', m_AnimName='SECOND', m_bAnimLoop=true,
                m_listZVMEventCost={ { {{Tick}}, {{when}} } } } }
            """,
            x: 0
        );
        unit.StateChange("WAIT", bForceChange: true, bImmediate: true);
        // Zeroed before the state is entered, so that an event at time 0 is counted too.
        Cost = 0;
        // The first step starts the state at time 0.
        lane.Run(0.125f + seconds);
        Assert.Equal(times, Cost);
        // Leaving takes one more step of the old state. In the row with 0.3 and 0.25 seconds its
        // clock goes from 0.25 to 0.375 and passes the event, which raises the count from 0 to 1.
        // An event with m_bStateEndTime waits for this moment.
        unit.StateChange("USN_ASTAND", bForceChange: true, bImmediate: true);
        lane.Run(0.125f);
        Assert.Equal(withStateEnd, Cost);
    }

    [Fact]
    public void Events_of_the_same_time_all_happen_and_a_window_is_not_jumped_over()
    {
        // The window from 0.2 to 0.21 lies between the steps at 0.125 and 0.25, so no step falls
        // inside it; it must still act, and act once, since m_bAdd would turn a second time into
        // 80. m_fReloadAccel=0 keeps the speed of 40 from being braked away before it is read.
        var unit = lane.Add(
            $$"""
            m_fReloadAccel=0,
            m_dicZVMUnitState={ {m_StateName='WAIT', m_ZVM_UNIT_STATE_TYPE='NUST_DAMAGE', m_AnimName='SECOND',
                m_listZVMEventCost={ { {{Tick}}, m_fEventTime=0.2}, { {{Tick}}, m_fEventTime=0.2} },
                m_listZVMEventSpeedX={ {m_fEventTimeMin=0.2, m_fEventTimeMax=0.21, m_SpeedX=40, m_bAdd=true} } } }
            """,
            x: 0
        );
        unit.StateChange("WAIT", bForceChange: true, bImmediate: true);
        Cost = 0;
        lane.Run(0.625f);
        Assert.Equal((2f, 40f), (Cost, unit.m_UnitFrameData.m_fSpeedX));
    }

    [Fact]
    public void Armor_is_worn_while_its_window_is_open_on_any_condition()
    {
        var unit = lane.Add(
            """
            m_dicZVMUnitState={ {m_StateName='WAIT', m_ZVM_UNIT_STATE_TYPE='NUST_DAMAGE', m_AnimName='SECOND',
                m_listZVMEventSuperArmor={
                    {m_fEventTimeMax=0.5, m_SuperArmorLevel='NSAL_HYPER'},
                    {m_fEventTimeMin=0.25, m_fEventTimeMax=0.75, m_SuperArmorLevel='NSAL_SKILL', m_Condition={m_bUsePVE=false} } } } }
            """,
            x: 0
        );
        unit.StateChange("WAIT", bForceChange: true, bImmediate: true);
        List<ZVM_SUPER_ARMOR_LEVEL> worn = [];
        // The state's clock reads 0.125, 0.375, 0.625 and 0.875 at the four checks. The first lies
        // in the first window, the second in both, where NSAL_SKILL wins, the third in the second
        // window, and the last in neither. m_bUsePVE=false does not hold the armor back, though
        // the same condition stops a cost event.
        for (var i = 0; i < 4; i++)
        {
            lane.Run(0.25f);
            worn.Add(unit.m_UnitFrameData.m_SuperArmorLevel);
        }

        Assert.Equal(
            [
                ZVM_SUPER_ARMOR_LEVEL.NSAL_HYPER,
                ZVM_SUPER_ARMOR_LEVEL.NSAL_SKILL,
                ZVM_SUPER_ARMOR_LEVEL.NSAL_SKILL,
                ZVM_SUPER_ARMOR_LEVEL.NSAL_NO,
            ],
            worn
        );
    }

    [Fact]
    public void The_last_request_of_a_frame_wins_and_waits_for_the_next()
    {
        var unit = lane.Add("m_bNoMove=true", x: 0);
        lane.Run(0.25f);
        unit.StateChange("USN_START");
        unit.StateChange("USN_DAMAGE_STUN");
        // A name without a state is dropped and leaves the earlier request for USN_DAMAGE_STUN in
        // place. Update2 does not carry requests out; the next Update does.
        unit.StateChange("NO_SUCH_STATE");
        unit.Update2();
        Assert.Equal("USN_ASTAND", unit.m_StateNameNow);
        unit.Update(0.125f);
        Assert.Equal(("USN_DAMAGE_STUN", "USN_ASTAND"), (unit.m_StateNameNow, unit.beforeStateName1));
        var count = unit.m_UnitSyncData.m_StateChangeCount;
        // Asking for the state the unit is already in leaves no request unless it is forced. The
        // forced one enters the state anew, which raises the change count by one and sets the
        // state's time back to 0.
        unit.StateChange("USN_DAMAGE_STUN", bForceChange: false, bImmediate: true);
        Assert.Equal("", unit.m_StateNameNextChange);
        unit.StateChange("USN_DAMAGE_STUN", bForceChange: true, bImmediate: true);
        unit.Update(0.125f);
        Assert.Equal((count + 1, 0f), (unit.m_UnitSyncData.m_StateChangeCount, unit.m_UnitFrameData.m_fStateTime));
    }

    [Theory]
    [InlineData("m_StateTimeChangeStateTime=0.5, m_StateTimeChangeState='OUT', m_DamagedChangeState='HURT'", "OUT")]
    [InlineData("m_AnimEndChangeState='OUT'", "OUT")]
    [InlineData("m_StateTimeChangeStateTime=0, m_AnimEndChangeState='OUT'", "OUT")]
    [InlineData("m_TargetDistLessChangeState='OUT', m_TargetDistLessChangeStateDist=500", "OUT")]
    [InlineData("m_TargetDistOverChangeState='OUT', m_TargetDistOverChangeStateDist=500", "WAIT")]
    [InlineData("m_FootOffLandChangeState='HURT', m_FootOnLandChangeState='OUT'", "OUT")]
    [InlineData("m_MapPosOverState='OUT', m_MapPosOverStatePos=0.5", "OUT")]
    [InlineData("m_MapPosOverState='OUT', m_MapPosOverStatePos=0.6", "WAIT")]
    [InlineData("m_LandTargetThisFrameChangeState='OUT', m_AirTargetThisFrameChangeState='HURT'", "OUT")]
    public void A_state_is_left_by_the_first_exit_that_is_open(string exits, string expected)
    {
        // WAIT has no exits but those of the row, and OUT and HURT have none, so whichever is
        // reached first is still there after 1.5 seconds. The unit at 0 is halfway across the map:
        // a limit of 0.5 counts as passed, one of 0.6 does not. It stands on land, which opens
        // m_FootOnLandChangeState.
        var unit = lane.Add(
            $$"""
            m_bNoMove=true,
            m_dicZVMUnitState={
                {m_StateName='WAIT', m_ZVM_UNIT_STATE_TYPE='NUST_MOVE', m_bNoStateTypeEvent=true, m_AnimName='SECOND', {{exits}} },
                {m_StateName='OUT', m_ZVM_UNIT_STATE_TYPE='NUST_DAMAGE', m_AnimName='SECOND'},
                {m_StateName='HURT', m_ZVM_UNIT_STATE_TYPE='NUST_DAMAGE', m_AnimName='SECOND'} }
            """,
            x: 0
        );
        // Gives the distance exits their 400, which is less than 500 and so opens the first of
        // them but not the second. Neither unit moves, so the distance holds for the whole run.
        // This enemy is also the land target of the last row.
        lane.Add("m_bNoMove=true", x: 400, ZVM_TEAM_TYPE.NTT_B1);
        unit.StateChange("WAIT", bForceChange: true, bImmediate: true);
        lane.Run(1.5f);
        Assert.Equal(expected, unit.m_StateNameNow);
    }

    [Fact]
    public void Phases_come_one_by_one_in_battle_and_all_at_once_on_arrival()
    {
        var boss = lane.Add(
            """
            m_bNoMove=true, m_listPhaseChangeData={
                {m_TargetPhase=1, m_fChangeConditionHPRate=0.7, m_ChangeStateName='USN_START'},
                {m_TargetPhase=2, m_fChangeConditionHPRate=0.5},
                {m_TargetPhase=3, m_fChangeConditionHPRate=0.5, m_fChangeConditionTime=30} }
            """,
            x: 0
        );
        lane.Run(0.25f);
        // 40 of 100 is below both 0.7 and 0.5, yet a single step takes the boss to phase 1 and no
        // further. Phase 2 waits while USN_START begins and has come by the end of the next 1.5
        // seconds. Phase 3 also asks for 30 seconds, which never pass here.
        boss.m_UnitSyncData.SetHP(40);
        lane.Run(0.125f);
        Assert.Equal(1, boss.m_UnitFrameData.m_PhaseNow);
        lane.Run(0.125f);
        Assert.Equal((1, "USN_START"), (boss.m_UnitFrameData.m_PhaseNow, boss.m_StateNameNow));
        lane.Run(1.5f);
        Assert.Equal(2, boss.m_UnitFrameData.m_PhaseNow);

        // Arriving with a rate of 0.4 gives 40 health and goes straight to phase 2, without a step
        // of the battle in between. Phase 3 stays closed because of its time.
        boss.RespawnUnit(0, 0, 0, bUseRight: false, bRight: false, 0.4f, bInitHPRate: true);
        Assert.Equal((40f, 2, 0), (boss.GetNowHP(), boss.m_UnitFrameData.m_PhaseNow, boss.m_UnitFrameData.m_dicStatusTime.Count));
    }

    /// <summary>
    /// A rate or hit count of 0 switches that way of breaking off. The unit has 100 health, so a
    /// damage of 30 passes a rate of 0.2, which needs 20, but not 0.4, which needs 40. One hit
    /// reaches a count of 1 but not 3. Either limit is enough to end in LOST.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 30, "WON")]
    [InlineData(0.2f, 0, 30, "LOST")]
    [InlineData(0.4f, 3, 30, "WON")]
    [InlineData(0.4f, 1, 30, "LOST")]
    [InlineData(0.4f, 3, 0, "WON")]
    public void Damage_or_hits_break_a_charge(float damageRate, int hits, float damage, string expected)
    {
        var unit = lane.Add(
            $$"""
            m_bNoMove=true, m_dicZVMUnitState={
                {m_StateName='CHARGE', m_ZVM_UNIT_STATE_TYPE='NUST_DAMAGE', m_AnimName='SECOND', m_bAnimLoop=true,
                    m_DangerCharge={m_fChargeTime=1, m_fCancelDamageRate={{damageRate}}, m_CancelHitCount={{hits}}, m_SuccessState='WON', m_CancelState='LOST'} },
                {m_StateName='WON', m_ZVM_UNIT_STATE_TYPE='NUST_DAMAGE', m_AnimName='SECOND'},
                {m_StateName='LOST', m_ZVM_UNIT_STATE_TYPE='NUST_DAMAGE', m_AnimName='SECOND'} }
            """,
            x: 0
        );
        unit.StateChange("CHARGE", bForceChange: true, bImmediate: true);
        lane.Run(0.25f);
        // Lands 0.125 into the charge of 1 second. The run after it outlasts the charge, so one of
        // the two end states has been entered by then.
        unit.AddDamage(false, damage, ZVM_DAMAGE_RESULT_TYPE.NDRT_NORMAL, 0, ZVM_TEAM_TYPE.NTT_B1);
        lane.Run(1.25f);
        Assert.Equal(expected, unit.m_StateNameNow);
    }

    [Fact]
    public void Cooldowns_are_shared_and_stand_still_when_they_must()
    {
        var unit = lane.Add(
            $$"""
            m_bNoMove=true, m_listAttackStateData={ {m_StateName='A', m_fRangeMax=1}, {m_StateName='B', m_fRangeMax=1} },
            m_SkillStateData={m_StateName='S', m_fRangeMax=1},
            m_dicZVMUnitState={ {m_StateName='A', {{Attack}}, m_StateCoolTime=4}, {m_StateName='B', {{Attack}} }, {m_StateName='S', {{Skill}} } }
            """,
            x: 0
        );
        // bMax takes the full 4 seconds from the state's own m_StateCoolTime. B is never set, yet
        // it reads the same as A, because the attack states share one cooldown.
        unit.SetStateCoolTime("A", bMax: true);
        unit.SetStateCoolTime(unit.GetUnitState("S"), 4);
        lane.Run(1);
        Assert.Equal((3f, 3f, 3f), Left());
        // 3 + 5 would be 8, but the sum is capped at the 4 of A. Adding through B and reading
        // through A shows the sharing again.
        unit.SetStateCoolTimeAdd("B", 5);
        Assert.Equal(4, unit.GetStateCoolTime("A"));

        unit.ApplyStatusTime(ZVM_UNIT_STATUS_EFFECT.NUSE_SILENCE, 99, unit, bForceOverwrite: false, bServerOnly: true);
        unit.m_UnitFrameData.m_StatData.m_StatFinal.Set(ZVM_STAT_TYPE.NST_ATTACK_SPEED_RATE, 1);
        // Lets the silence and the attack speed take hold before both cooldowns are set to 3 for
        // the measurement. With a rate of 1 the attack cooldown runs twice as fast and loses 1 in
        // 0.5 seconds, while silence holds the skill at 3.
        lane.Run(0.125f);
        unit.SetStateCoolTime(unit.GetUnitState("A"), 3);
        unit.SetStateCoolTime(unit.GetUnitState("S"), 3);
        lane.Run(0.5f);
        Assert.Equal((2f, 2f, 3f), Left());
        // Without supply neither cooldown moves, so the same values are expected after another 0.5
        // seconds.
        lane.Game.m_ZVMGameData!.m_TeamASupply = 0;
        lane.Run(0.5f);
        Assert.Equal((2f, 2f, 3f), Left());

        (float A, float B, float S) Left() => (unit.GetStateCoolTime("A"), unit.GetStateCoolTime("B"), unit.GetStateCoolTime("S"));
    }

    [Fact]
    public void Entering_a_state_often_enough_earns_another()
    {
        var unit = lane.Add(
            $$"""
            m_bNoMove=true, m_dicZVMUnitState={ {m_StateName='HIT', {{Attack}} }, {m_StateName='EARNED', {{Attack}}, m_bAnimLoop=true} },
            m_listAccumStateChangePack={ {m_listAccumStateChange={
                {m_listAccumStateName={'HIT'}, m_AccumCount=2, m_fAccumCountCoolTime=0.3, m_fAccumMainCoolTime=60, m_TargetStateName='EARNED'} } } }
            """,
            x: 0
        );
        // The first value is the unit standing before any stroke. Two entries into HIT, 0.5 apart
        // and so beyond the count cooldown of 0.3, fill the count of 2, and the next check finds
        // EARNED. After that the main cooldown of 60 lets HIT through again. Select is lazy, so
        // the battle advances as the assertion walks the sequence.
        Assert.Equal(["HIT", "HIT", "HIT", "EARNED", "HIT"], Enumerable.Range(0, 5).Select(_ => HitAgain(0.5f)));

        // Starts the record afresh, so that the change earned above does not decide the second
        // half. Entries 0.125 apart come within the count cooldown, and five calls do not earn the
        // state.
        unit.m_UnitFrameData.m_listUnitAccumStateData[0].m_dicAccumStateChange.Clear();
        Assert.DoesNotContain("EARNED", Enumerable.Range(0, 5).Select(_ => HitAgain(0.125f)));

        // Returns the state found after the wait and then requests HIT, which the next call's run
        // enters. Each result therefore shows the outcome of the request made one call earlier.
        string HitAgain(float after)
        {
            lane.Run(after);
            var state = unit.m_StateNameNow;
            unit.StateChange("HIT", bForceChange: true, bImmediate: true);
            return state == "USN_ASTAND" ? "HIT" : state;
        }
    }
}
