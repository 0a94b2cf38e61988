/*
 * Checks what units do to others and for themselves: moving cost, choosing skills, taunting,
 * healing and firing ship skills. Units are put on a UnitField lane with battle files written in
 * the test. Some tests call the action directly and read the result at once, while others let the
 * lane run so that the unit decides for itself. AddShip prepares the ship tests by linking a
 * skill, through its string ID, to a state of the ship's file.
 */
namespace Veltrane.Model.Tests;

public sealed class UnitActionTests : IDisposable
{
    const string Still = "m_bNoMove=true";

    readonly UnitField lane = new();

    public void Dispose() => lane.Dispose();

    /// <summary>
    /// Team A starts with 3 and team B with 5. Adding 8 would make 11 but stops at 10, and removing
    /// 9 stops at 0. A negative removal gives to the other team: 5 - (-2) = 7. The amounts 3 and -2
    /// have marks of their own, while 8 and 9 get the general ones.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 6, 5, ZVM_UNIT_EVENT_MARK.NUEM_ADD_RESPAWN_COST3)]
    [InlineData(8, 0, 10, 5, ZVM_UNIT_EVENT_MARK.NUEM_ADD_RESPAWN_COST)]
    [InlineData(0, -2, 3, 7, ZVM_UNIT_EVENT_MARK.NUEM_REMOVE_RESPAWN_COST_MINUS2)]
    [InlineData(0, 9, 3, 0, ZVM_UNIT_EVENT_MARK.NUEM_REMOVE_RESPAWN_COST)]
    public void Cost_moves_within_its_bounds_and_is_shown(float add, float remove, float own, float other, ZVM_UNIT_EVENT_MARK mark)
    {
        var unit = lane.Add(Still, x: 0);
        var runtime = lane.Game.m_ZVMGameRuntimeData;
        (runtime.m_ZVMGameRuntimeTeamDataA.m_fRespawnCost, runtime.m_ZVMGameRuntimeTeamDataB.m_fRespawnCost) = (3, 5);
        unit.SetCost(add, remove, 0);
        Assert.Equal((own, other), (runtime.m_ZVMGameRuntimeTeamDataA.m_fRespawnCost, runtime.m_ZVMGameRuntimeTeamDataB.m_fRespawnCost));
        Assert.Equal([(byte)mark], unit.m_UnitSyncData.m_listZVM_UNIT_EVENT_MARK);
    }

    /// <summary>
    /// Both states are ready in each row, so the choice rests on strength and on the auto setting.
    /// Turning the hyper skill off leaves the ordinary one.
    /// </summary>
    [Theory]
    [InlineData(ZVM_GAME_AUTO_SKILL_TYPE.NGST_AUTO, true, "HYPER")]
    [InlineData(ZVM_GAME_AUTO_SKILL_TYPE.NGST_AUTO, false, "HYPER")]
    [InlineData(ZVM_GAME_AUTO_SKILL_TYPE.NGST_OFF_HYPER, false, "SKILL")]
    public void Of_all_that_is_ready_and_allowed_the_strongest_comes_first(ZVM_GAME_AUTO_SKILL_TYPE auto, bool noTarget, string expected)
    {
        var aim = noTarget ? "m_bNoTarget=true" : "m_bNoTarget=false";
        var unit = lane.Add(
            $$"""
            m_bNoMove=true,
            m_listSkillStateData={ {m_StateName='SKILL', {{aim}}} }, m_listHyperSkillStateData={ {m_StateName='HYPER', {{aim}}} },
            m_dicZVMUnitState={
                {m_StateName='SKILL', m_ZVM_UNIT_STATE_TYPE='NUST_SKILL', m_AnimName='SECOND'},
                {m_StateName='HYPER', m_ZVM_UNIT_STATE_TYPE='NUST_HYPER', m_AnimName='SECOND'},
            }
            """,
            x: 0
        );
        // The rows whose states need a target depend on this enemy, which stands within the base
        // file's near range of 100.
        lane.Add(Still, x: 50, ZVM_TEAM_TYPE.NTT_B1);
        lane.Game.m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA.m_ZVM_GAME_AUTO_SKILL_TYPE = auto;
        // Shorter than the one-second animation, so a state entered during the run is still the
        // current one when it is read.
        lane.Run(0.75f);
        Assert.Equal(expected, unit.m_UnitStateNow!.m_StateName);
    }

    [Fact]
    public void A_taunt_draws_the_nearest_that_can_attack_the_unit()
    {
        // Being an air unit puts it out of reach of the first enemy, which looks for land units.
        var unit = lane.Add(Still, x: 0, kind: new() { m_bAirUnit = true });
        var enemies = new[] { 100f, 200, 300, 400 }
            .Select(
                (x, i) =>
                    lane.Add(
                        Still,
                        x,
                        ZVM_TEAM_TYPE.NTT_B1,
                        kind: new()
                        {
                            m_ZVM_FIND_TARGET_TYPE =
                                i == 0 ? ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_LAND : ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY,
                        }
                    )
            )
            .ToList();
        // A range of 0 sets no limit here. The enemy at 100 cannot attack the unit and does not
        // use up the count, so the two places go to 200 and 300.
        unit.SetAgro(bGetAgro: true, fRange: 0, fDurationTime: 5, maxCount: 2);
        Assert.Equal([0, 1, 1, 0], Targets());
        // Ending the taunt releases the targets it had set; the other arguments do not matter to
        // the result.
        unit.SetAgro(bGetAgro: false, 0, 0, 0);
        Assert.Equal([0, 0, 0, 0], Targets());
        // Now the count of 0 sets no limit, and the range of 350 is what leaves out the enemy at
        // 400.
        unit.SetAgro(bGetAgro: true, fRange: 350, fDurationTime: 5, maxCount: 0);
        Assert.Equal([0, 1, 1, 0], Targets());

        // The taunting unit was added first and so has UID 1; 0 is no target. The query is lazy
        // and reads the enemies anew at each assertion.
        IEnumerable<int> Targets() => enemies.Select(enemy => (int)enemy.m_UnitSyncData.m_TargetUID);
    }

    /// <summary>
    /// The results are in the order healer, ally at -200, ally at -300, enemy at -100. The healer
    /// counts towards the maximum, so 2 reaches it and the nearer ally. A range up to 250 takes in
    /// -200 but not -300. The enemy is nearest of the others and still gets nothing.
    /// </summary>
    [Theory]
    [InlineData("", "110 110 110 100")]
    [InlineData("m_MaxCount=2", "110 110 100 100")]
    [InlineData("m_bEnableSelfHeal=false", "100 110 110 100")]
    [InlineData("m_fRangeMin=0, m_fRangeMax=250", "110 110 100 100")]
    [InlineData("m_MaxCount=1, m_bSelfTargetingOnly=true", "110 100 100 100")]
    public void A_heal_reaches_allies_along_the_facing(string columns, string expected)
    {
        var healer = lane.Add(Still, x: 0, hp: 200);
        ZVMUnit[] units =
        [
            healer,
            lane.Add(Still, x: -200, hp: 200),
            lane.Add(Still, x: -300, hp: 200),
            lane.Add(Still, x: -100, ZVM_TEAM_TYPE.NTT_B1, hp: 200),
        ];
        // Half of the 200 HP leaves room for the heal of 10 to show in full.
        Array.ForEach(units, unit => unit.m_UnitSyncData.SetHP(100));
        // Ranges are measured along the facing, so the healer must look left to reach units at
        // negative positions.
        healer.m_UnitSyncData.m_bRight = false;
        healer.SetEventHeal(ZVMEventHeal.LoadFromLUA(WrittenTables.Open($"m_fHeal=10, {columns}")), 0);
        Assert.Equal(expected, string.Join(' ', units.Select(unit => unit.GetNowHP())));
    }

    [Fact]
    public void A_long_battles_heals_leave_room_in_the_log()
    {
        using var log = new LogLines();
        var healer = lane.Add(Still, x: 0, hp: 200);
        var heal = ZVMEventHeal.LoadFromLUA(WrittenTables.Open("m_fHeal=10"));
        for (var i = 0; i < 1000; i++)
        {
            healer.SetEventHeal(heal, 0);
        }

        // A thousand heals leave ten lines, so the logging of heals is capped while the heals
        // themselves may go on.
        Assert.Equal(10, log.Others.Count(static line => line.Contains("[EventHeal]", StringComparison.Ordinal)));
    }

    /// <summary>
    /// A ban on healing does not stop the skill, whereas sleep does. Fear is refused with the code
    /// for silence.
    /// </summary>
    [Theory]
    [InlineData("", 0, ZVM_ERROR_CODE.NEC_OK)]
    [InlineData("", 2, ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_GAME_STATE_COOL_TIME)]
    [InlineData("m_bNoHeal=true", 0, ZVM_ERROR_CODE.NEC_OK)]
    [InlineData("m_listFixedStatusEffect={'NUSE_SLEEP'}", 0, ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_SLEEP)]
    [InlineData("m_listFixedStatusEffect={'NUSE_FEAR'}", 0, ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_SILENCE)]
    public void A_ship_uses_its_skill_when_nothing_forbids_it(string columns, float coolTime, ZVM_ERROR_CODE expected)
    {
        var ship = AddShip(columns);
        // The skill's state does not start ready: 0.9 of its 3 seconds are already set when the
        // ship arrives. The next line replaces that with the row's own value.
        Assert.Equal(0.9f, ship.GetStateCoolTime("SALVO"), tolerance: 0.001f);
        ship.SetStateCoolTime(ship.GetUnitState("SALVO"), coolTime);
        ship.DoStateEndStart();
        Assert.Equal(expected, ship.CanUseShipSkill(7));
        // The ship's kind lists only skill 7, so 8 is unknown to it.
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_SHIP_SKILL, ship.CanUseShipSkill(8));
        // Without HP the ship is refused as no unit, even in rows where another reason also
        // applies.
        ship.m_UnitSyncData.SetHP(0);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_UNIT, ship.CanUseShipSkill(7));
    }

    [Fact]
    public void A_ship_in_auto_mode_aims_at_the_nearest_enemy()
    {
        var ship = AddShip("");
        lane.Add(Still, x: 600, ZVM_TEAM_TYPE.NTT_B1);
        // Long enough for the initial cooldown of 0.9 to pass, and short enough that the
        // one-second SALVO state has not ended.
        lane.Run(1.5f);
        Assert.Equal(
            ("SALVO", 600f, true),
            (ship.m_StateNameNow, ship.m_UnitFrameData.m_fShipSkillPosX, ship.m_UnitFrameData.m_bSyncShipSkill)
        );
    }

    ZVMUnit AddShip(string columns)
    {
        // The container is static and the theory's rows add the same skill, so the previous one is
        // cleared first.
        ZVMTempletContainer<ZVMShipSkillTemplet>.Drop();
        ZVMTempletContainer<ZVMShipSkillTemplet>.Add(
            new ZVMShipSkillTemplet
            {
                m_ShipSkillID = 7,
                m_ShipSkillStrID = "SALVO_SKILL",
                m_ZVM_SKILL_TYPE = ZVM_SKILL_TYPE.NST_SHIP_ACTIVE,
                m_UnitStateName = "SALVO",
            },
            skill => skill.m_ShipSkillStrID
        );
        // The type is set here because Add would otherwise make it a normal unit.
        var kind = new ZVMUnitTempletBase { m_ZVM_UNIT_TYPE = ZVM_UNIT_TYPE.NUT_SHIP };
        kind.m_lstSkillStrID.Add("SALVO_SKILL");
        // Extra columns need a comma before the states, and an empty string must not leave one
        // behind.
        return lane.Add(
            $$"""
            m_bNoMove=true, {{columns}}{{(columns.Length == 0 ? "" : ",")}}
            m_dicZVMUnitState={ {m_StateName='SALVO', m_ZVM_UNIT_STATE_TYPE='NUST_SKILL', m_ZVM_SKILL_TYPE='NST_SHIP_ACTIVE',
                m_AnimName='SECOND', m_StateCoolTime=3} }
            """,
            x: 0,
            kind: kind
        );
    }
}
