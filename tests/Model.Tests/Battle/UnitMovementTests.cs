/*
 * Checks how units move by running them on a UnitField and reading back their positions, speeds
 * and heights. Most tests go through Add, which puts a unit at 0 in the IDLE state and enters that
 * state before any time passes. The test then sets speeds, places or a target by hand and lets
 * lane.Run advance the battle. Exact comparisons work because those steps and values are binary
 * fractions.
 */
namespace Veltrane.Model.Tests;

public sealed class UnitMovementTests : IDisposable
{
    /// <summary>
    /// The brace stays open so that Add can append more columns to the state before closing it.
    /// </summary>
    const string Idle = "{m_StateName='IDLE', m_ZVM_UNIT_STATE_TYPE='NUST_DAMAGE', m_AnimName='SECOND', m_bAnimLoop=true";

    readonly UnitField lane = new();

    public void Dispose() => lane.Dispose();

    /// <summary>
    /// The widths give 100 / 2 + 400 / 2 = 250, and with the reach of 100 the unit may stop from
    /// 350 before the target at 0. The upper bound leaves 50 for what it runs past that point.
    /// </summary>
    [Fact]
    public void A_unit_stops_when_the_edge_of_its_target_is_in_reach()
    {
        var unit = lane.Add("m_UnitSizeX=100", x: -600);
        lane.Add("m_bNoMove=true, m_UnitSizeX=400", x: 0, ZVM_TEAM_TYPE.NTT_B1);
        lane.Run(4, step: 1 / 32f);
        // Half of both widths, and the reach of 100.
        Assert.InRange(unit.m_UnitSyncData.m_PosX, -350, -300);
    }

    [Fact]
    public void Own_speed_follows_the_facing_and_knock_back_does_not()
    {
        var unit = Add("m_fReloadAccel=80");
        unit.m_UnitSyncData.m_bRight = false;
        var frame = unit.m_UnitFrameData;
        frame.m_fSpeedX = 100;
        lane.Run(0.5f, step: 0.5f);
        // The place moves by the speed from before the braking: 100 * 0.5 to the left. The speed
        // then loses 80 * 0.5 = 40.
        Assert.Equal((-50f, 60f), (unit.m_UnitSyncData.m_PosX, frame.m_fSpeedX));
        (frame.m_fSpeedX, frame.m_fDamageSpeedX, frame.m_fDamageSpeedKeepTimeX) = (0, 100, 0.75f);
        lane.Run(0.5f, step: 0.5f);
        Assert.Equal((0f, 100f), (unit.m_UnitSyncData.m_PosX, frame.m_fDamageSpeedX));
        // 0.25 of the keep time is left. The first step moves 50 and, as the time runs out in it,
        // brakes to 60; the second moves 30 and brakes to 20. The next step would take 40 and
        // stops at 0.
        lane.Run(1, step: 0.5f);
        Assert.Equal((80f, 20f), (unit.m_UnitSyncData.m_PosX, frame.m_fDamageSpeedX));
        lane.Run(0.5f, step: 0.5f);
        Assert.Equal(0, frame.m_fDamageSpeedX);
    }

    [Fact]
    public void A_unit_thrown_up_falls_no_faster_than_it_can_and_lands()
    {
        var unit = Add("m_fGAccel=200, m_fMaxGSpeed=-60");
        var frame = unit.m_UnitFrameData;
        (frame.m_fDamageSpeedJumpY, frame.m_fDamageSpeedKeepTimeJumpY) = (200, 0.375f);
        lane.Run(0.25f, step: 0.25f);
        Assert.Equal((50f, 0f, false), (unit.m_UnitSyncData.m_JumpYPos, frame.m_fSpeedY, frame.m_bFootOnLand));
        lane.Run(1.5f, step: 0.25f);
        Assert.Equal(-60, frame.m_fSpeedY);
        lane.Run(3, step: 0.25f);
        Assert.Equal((0f, true), (unit.m_UnitSyncData.m_JumpYPos, frame.m_bFootOnLand));
    }

    /// <summary>
    /// The ends lie at -1000 and 1000. A normal unit is put back 5 inside them, a boss on the end
    /// itself. 998 stays, because the margin matters only after the end is passed. Depth is limited
    /// even with m_bNoMapLimit.
    /// </summary>
    [Theory]
    [InlineData("", false, -1200, -995)]
    [InlineData("", true, -1200, -1000)]
    [InlineData("", false, 1200, 995)]
    [InlineData("", false, 998, 998)]
    [InlineData("m_bNoMapLimit=true", false, 1200, 1200)]
    public void Whoever_passes_an_end_of_the_map_is_put_back(string columns, bool boss, float x, float expected)
    {
        var unit = Add(columns);
        unit.SetBoss(boss);
        (unit.m_UnitSyncData.m_PosX, unit.m_UnitSyncData.m_PosZ) = (x, 500);
        lane.Run(0.125f);
        Assert.Equal((expected, 100f), (unit.m_UnitSyncData.m_PosX, unit.m_UnitSyncData.m_PosZ));
    }

    /// <summary>
    /// The target stands at 400, so offsets of -50 and 50 give 350 and 450. m_bLandMove drops the
    /// height of 30. A map factor of 0.25 means a quarter of the way from -1000 to 1000, and the
    /// offset is not added.
    /// </summary>
    [Theory]
    [InlineData("m_OffsetX=50", 50, 0)]
    [InlineData("m_OffsetX=50, m_OffsetJumpYPos=30, m_MoveTime=0.5, m_MoveTrackingType='TDT_NORMAL'", 50, 30)]
    [InlineData("m_bTargetUnit=true, m_OffsetX=-50", 350, 0)]
    [InlineData("m_bTargetUnit=true, m_bOffsetDependMe=true, m_OffsetX=50, m_bLandMove=true, m_OffsetJumpYPos=30", 450, 0)]
    [InlineData("m_fMapPosFactor=0.25, m_OffsetX=50", -500, 0)]
    public void Events_move_a_unit_to_their_point(string move, float x, float height)
    {
        var unit = Add("", $", m_listZVMEventMove={{ {{m_fEventTime=0, {move}}} }}");
        var enemy = lane.Add("m_bNoMove=true", x: 400, ZVM_TEAM_TYPE.NTT_B1);
        unit.m_TargetUnit = enemy;
        unit.m_UnitSyncData.m_TargetUID = enemy.m_UnitDataGame.m_GameUnitUID;
        unit.StateChange("IDLE", bForceChange: true, bImmediate: true);
        lane.Run(move.Contains("MoveTime") ? 0.5f : 0.125f);
        Assert.Equal((x, height), (unit.m_UnitSyncData.m_PosX, unit.m_UnitSyncData.m_JumpYPos));
    }

    [Fact]
    public void A_caught_unit_stays_in_front_of_its_catcher_until_that_one_stands()
    {
        var catcher = lane.Add(
            $"m_UnitSizeX=40, m_dicZVMUnitState={{ {{m_StateName='HOLD', m_ZVM_UNIT_STATE_TYPE='NUST_ATTACK', m_AnimName='SECOND'}} }}",
            x: 200
        );
        var unit = Add("");
        catcher.StateChange("HOLD", bForceChange: true, bImmediate: true);
        // StateChange is carried out by the next Update, so HOLD has to begin before the unit is
        // tied to its catcher.
        catcher.Update(0.125f);
        unit.m_UnitSyncData.m_CatcherGameUnitUID = catcher.m_UnitDataGame.m_GameUnitUID;
        lane.Run(0.5f);
        Assert.Equal(240, unit.m_UnitSyncData.m_PosX);
        lane.Run(1);
        Assert.Equal((0, "USN_ASTAND"), (unit.m_UnitSyncData.m_CatcherGameUnitUID, catcher.m_StateNameNow));
    }

    [Fact]
    public void A_patrol_turns_at_the_end_of_its_beat()
    {
        var unit = lane.Add("m_fPatrolRange=200", x: 0);
        var places = new List<float>();
        for (var i = 0; i < 40; i++)
        {
            lane.Run(0.25f);
            places.Add(unit.m_UnitSyncData.m_PosX);
        }

        Assert.InRange(places.Max(), 200, 260);
        Assert.InRange(places.Min(), -260, -200);
    }

    /// <summary>
    /// Closes the brace left open by Idle. Update(0) enters the state at time 0, so values set by
    /// the test afterwards meet a unit already in IDLE.
    /// </summary>
    ZVMUnit Add(string columns, string state = "")
    {
        var unit = lane.Add($"m_dicZVMUnitState={{ {Idle}{state}}} }}, {columns}", x: 0);
        unit.StateChange("IDLE", bForceChange: true, bImmediate: true);
        unit.Update(0);
        return unit;
    }
}
