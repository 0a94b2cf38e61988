/*
 * Strikes single blows on a lane of motionless units and checks who is hit, how hard and with what
 * consequences. Tests load a damage row named HURT, place units and call Strike, which hands a
 * blow made by hand to the game's DamageCheck. Reactions, buffs and the damage of the frame can be
 * read straight after that, but HP falls only when the lane runs on. Random numbers come from a
 * static instance that is fixed for each test and replaced afterwards.
 */
namespace Veltrane.Model.Tests;

public sealed class HitTests : IDisposable
{
    /// <summary>
    /// Keeps units where they were put, so the distances in the tests stay true while the lane
    /// runs.
    /// </summary>
    const string Still = "m_bNoMove=true";

    readonly UnitField lane = new();

    /// <summary>
    /// Fixes the random numbers so that the exact damage values can be repeated.
    /// </summary>
    public HitTests() => PerThreadRandom.Instance = new FixedRandom(9999);

    public void Dispose()
    {
        // The instance is static: left in place, the fixed numbers would leak into other tests.
        PerThreadRandom.Instance = new();
        lane.Dispose();
    }

    /// <summary>
    /// The expected text lists the HP of the enemies at 100, 150 and 200 and of the ally at 120.
    /// With a count of 2 the third enemy is still hit, but loses only 1; m_AttackUnitCountOnly
    /// spares it entirely.
    /// </summary>
    [Theory]
    [InlineData("", 1, "50 100 100 100")]
    [InlineData("m_AttackUnitCount=2", 3, "50 50 99 100")]
    [InlineData("m_AttackUnitCount=2, m_AttackUnitCountOnly=true", 2, "50 50 100 100")]
    [InlineData("m_AttackUnitCount=9, m_fRangeMax=150", 2, "50 50 100 100")]
    [InlineData("m_AttackUnitCount=9, m_bHitLand=false", 0, "100 100 100 100")]
    [InlineData("m_AttackUnitCount=9, m_ZVM_DAMAGE_TARGET_TYPE='NDTT_MY_TEAM_NOT_SELF'", 1, "100 100 100 50")]
    [InlineData("m_AttackUnitCount=9, m_ConditionTarget={m_fHPRate={0,0.5}}", 0, "100 100 100 100")]
    public void An_attack_hits_the_units_it_counts_in_its_area(string attack, int hits, string expected)
    {
        lane.Tables.LoadDamage("{ m_DamageTempletName='HURT', m_fAtkHPRateFactor=0.5 }");
        var attacker = lane.Add(Still, x: 0);
        ZVMUnit[] units = [AddEnemy(100), AddEnemy(150), AddEnemy(200), lane.Add(Still, x: 120)];
        lane.Run(0.125f);
        // The columns of the case come last, and in a Lua table the later of two equal keys wins,
        // so a case can shorten the range of 250 to 150.
        var blow = Strike(attacker, $"m_fRangeMin=0, m_fRangeMax=250, {attack}");
        Assert.Equal(hits, blow.m_listHitUnit.Count);
        // A second frame of the same window hits nobody again.
        lane.Game.DamageCheck(blow, blow.m_EventAttack!);
        Assert.Equal(hits, blow.m_listHitUnit.Count);
        // Blows only gather damage for the frame; this run takes it off the HP.
        lane.Run(0.125f);
        Assert.Equal(expected, string.Join(' ', units.Select(unit => MathF.Round(unit.GetNowHP()))));
    }

    /// <summary>
    /// A position before of -1 means there is none: only the place now counts, which is why the
    /// defender at 5 is missed. From 60 to 100 the area sweeps the ground between, so a defender at
    /// 90 is hit. For the one at 145 the front edge counts: 100 + 20 + 20 = 140 reaches its near
    /// side at 135.
    /// </summary>
    [Theory]
    [InlineData(0, 100, true, -50, 0, 30, true)]
    [InlineData(0, 100, true, 10, 50, -5, false)]
    [InlineData(-1, 100, true, 10, 20, 105, true)]
    [InlineData(-1, 100, true, -10, 20, 5, false)]
    [InlineData(60, 100, true, 10, 20, 90, true)]
    [InlineData(-1, 100, false, 10, 20, 85, true)]
    [InlineData(-1, 100, false, 10, 20, 45, false)]
    [InlineData(-1, 100, true, 10, 20, 145, true)]
    public void The_area_moves_with_the_attacker(float before, float now, bool right, float min, float max, float defender, bool expected)
    {
        // Measured from the edge of a body 40 wide where it reaches beyond it; the defender is 20 wide.
        var attack = new ZVMEventAttack { m_fRangeMin = min, m_fRangeMax = max };
        Assert.Equal(expected, lane.Game.CollisionCheck(before, now, 40, right, attack, 0, defender, 20));
    }

    [Fact]
    public void Defenders_protect_those_behind_them()
    {
        lane.Tables.LoadDamage("{ m_DamageTempletName='HURT', m_fAtkHPRateFactor=0.5 }");
        var attacker = lane.Add(Still, x: 0);
        AddEnemy(50, new() { m_ZVM_UNIT_ROLE_TYPE = ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER });
        AddEnemy(60, new() { m_ZVM_UNIT_ROLE_TYPE = ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER });
        var behind = AddEnemy(70);
        lane.Run(0.125f);
        // A count of 9 gives all three enemies the full blow, so a smaller loss can't come from
        // the limit on targets.
        Strike(attacker, "m_fRangeMin=0, m_AttackUnitCount=9");
        lane.Run(0.125f);
        // Without the two defenders in front the blow would take 50; here it takes 45.
        Assert.Equal(55, behind.GetNowHP(), 0.01f);
    }

    /// <summary>
    /// Armour of the same level as the blow holds: no push and no new state, yet the damage counts.
    /// A higher crash level breaks it. m_bNoDamageState keeps the unit in its state but still lets
    /// it be pushed, and only m_Invincible stops the damage itself.
    /// </summary>
    [Theory]
    [InlineData("m_ReActType='NRT_DAMAGE_A'", "", 100, "USN_DAMAGE_A", ZVM_REACT_TYPE.NRT_DAMAGE_A)]
    [InlineData("m_ReActType='NRT_DAMAGE_DOWN'", "", 100, "USN_DAMAGE_DOWN", ZVM_REACT_TYPE.NRT_DAMAGE_DOWN)]
    [InlineData("m_CrashSuperArmorLevel='NSAL_SKILL'", "m_SuperArmorLevel='NSAL_SKILL'", 0, "", ZVM_REACT_TYPE.NRT_NO_ACTION)]
    [InlineData("m_CrashSuperArmorLevel='NSAL_HYPER'", "m_SuperArmorLevel='NSAL_SKILL'", 100, "USN_DAMAGE_A", ZVM_REACT_TYPE.NRT_DAMAGE_A)]
    [InlineData("", "m_Invincible=true", 0, "", ZVM_REACT_TYPE.NRT_INVINCIBLE)]
    [InlineData("", "m_bNoDamageState=true", 100, "", ZVM_REACT_TYPE.NRT_DAMAGE_A)]
    public void How_a_unit_takes_a_blow(string damage, string unit, float speed, string state, ZVM_REACT_TYPE reaction)
    {
        // The case's columns follow the defaults, so an m_ReActType given there replaces
        // NRT_DAMAGE_A.
        lane.Tables.LoadDamage(
            $$"""
            { m_DamageTempletName='HURT', m_fAtkHPRateFactor=0.5, m_BackSpeedX=100, m_ReActType='NRT_DAMAGE_A', {{damage}} }
            """
        );
        var attacker = lane.Add(Still, x: 0);
        var defender = lane.Add($"{DamageStates}, {unit}", x: 50, ZVM_TEAM_TYPE.NTT_B1);
        lane.Run(0.125f);
        var blow = Strike(attacker, "");
        // Read before the lane runs again, while the next state is only noted and the push is
        // still whole.
        Assert.Equal((speed, state, reaction), (defender.m_UnitFrameData.m_fDamageSpeedX, defender.m_StateNameNext, blow.m_ReActResult));
        Assert.Equal(reaction != ZVM_REACT_TYPE.NRT_INVINCIBLE, defender.m_UnitFrameData.m_fDamageThisFrame > 0);
    }

    [Fact]
    public void A_countered_attacker_staggers_and_deals_little()
    {
        lane.Tables.LoadDamage(
            """
            { m_DamageTempletName='HURT', m_fAtkHPRateFactor=0.5, m_ReActType='NRT_DAMAGE_A', m_fStunTime=5, m_BackSpeedX=90 }
            """
        );
        // The attacker is the one to stagger here, so it is the one that needs the damage state.
        var attacker = lane.Add(DamageStates, x: 0);
        var defender = lane.Add(
            "m_dicZVMUnitState={ {m_StateName='GUARD', m_ZVM_UNIT_STATE_TYPE='NUST_ATTACK', m_AnimName='SECOND', m_bSuperRevengeState=true} }",
            x: 50,
            ZVM_TEAM_TYPE.NTT_B1
        );
        // The counter works through m_bSuperRevengeState of the state GUARD, so the defender has
        // to be in it before the blow falls.
        defender.StateChange("GUARD", bForceChange: true, bImmediate: true);
        lane.Run(0.125f);
        Strike(attacker, "");
        Assert.Equal(("USN_DAMAGE_A", 0.5f), (attacker.m_StateNameNext, attacker.m_UnitFrameData.m_StopTime[0]));
        Assert.Equal(0, defender.m_UnitFrameData.m_fDamageSpeedX);
        // The damage is 5, a tenth of the usual 50, and the stun of the row is not applied.
        Assert.Equal((5f, 0), (MathF.Round(defender.m_UnitFrameData.m_fDamageThisFrame), defender.m_UnitFrameData.m_dicStatusTime.Count));
    }

    [Fact]
    public void Only_the_last_blow_is_a_kill_and_it_is_rewarded_once()
    {
        // The row has no attack factor: the kill comes from m_fInstantKillHPRate, as the victim's
        // 40 of 100 HP lies below the half.
        lane.Tables.LoadDamage("{ m_DamageTempletName='HURT', m_fInstantKillHPRate=0.5, m_ZVMKillFeedBack={m_fHPRate=0.2} }");
        var attacker = lane.Add($"{Still}, m_listKillFeedBack={{ {{m_fHPRate=0.1}} }}", x: 0);
        var victim = AddEnemy(50);
        lane.Run(0.125f);
        victim.m_UnitSyncData.SetHP(40);
        attacker.m_UnitSyncData.SetHP(50);
        Strike(attacker, "");
        // The victim is still on the lane when this second blow falls in the same frame, and it
        // must bring neither a kill nor HP.
        Strike(attacker, "");
        // 50 HP, plus 10 from the unit's own reward and 20 from that of the damage row, make 80.
        Assert.Equal((80f, 1), (attacker.GetNowHP(), attacker.m_UnitFrameData.m_KillCount));
        Assert.Contains((byte)ZVM_UNIT_EVENT_MARK.NUEM_INSTA_KILL, victim.m_UnitSyncData.m_listZVM_UNIT_EVENT_MARK);
        lane.Run(0.125f);
        Assert.True(victim.IsDyingOrDie());
    }

    [Fact]
    public void A_hit_takes_and_gives_buffs_on_both_sides()
    {
        // NEVER is tied to a condition that excludes PVE and must not appear on the defender.
        lane.Tables.LoadDamage(
            """
            { m_DamageTempletName='HURT', m_fAtkHPRateFactor=0.5, m_DeleteBuffCount=1, m_AttackerBuff='RAGE',
                m_listDefenderHitBuff={ {m_HitBuff='WOUND', m_HitBuffOverlap=2}, {m_HitBuff='NEVER', m_Condition={m_bUsePVE=false}} } }
            """
        );
        lane.Tables.LoadBuffs(
            """
            { m_BuffID=1, m_BuffStrID='RAGE', m_RangeSonCount=1, m_MaxOverlapCount=9 }, { m_BuffID=2, m_BuffStrID='WOUND', m_MaxOverlapCount=9 },
            { m_BuffID=3, m_BuffStrID='NEVER' }, { m_BuffID=4, m_BuffStrID='SHIELD' }, { m_BuffID=5, m_BuffStrID='THORN' }
            """
        );
        var attacker = lane.Add(Still, x: 0);
        var defender = lane.Add($"{Still}, m_listReflectionBuffData={{ {{m_BuffStrID='THORN'}} }}", x: 50, ZVM_TEAM_TYPE.NTT_B1);
        // A second target, to show that RAGE is given once for the blow and not once for each unit
        // hit.
        AddEnemy(60);
        defender.AddBuffByStrID("SHIELD", 1, 1, defender.m_UnitDataGame.m_GameUnitUID, true, false, false, 1);
        lane.Run(0.125f);
        Strike(attacker, "m_AttackUnitCount=9");
        // THORN is thrown back by the defender and so stands under the negative id of an enemy's
        // buff, while the attacker's own RAGE keeps its positive one.
        Assert.Equal([-5, 1], attacker.m_UnitFrameData.m_dicBuffData.Keys.Order().Select(id => (int)id));
        // The limit of 9 leaves room for more, so the single stack is not due to a cap.
        Assert.Equal(1, attacker.GetBuff(1)!.m_BuffSyncData.m_OverlapCount);
        // WOUND as the only key also proves that SHIELD was taken away by m_DeleteBuffCount.
        Assert.Equal(
            (-2, 2),
            (Assert.Single(defender.m_UnitFrameData.m_dicBuffData.Keys), defender.GetBuff(-2)!.m_BuffSyncData.m_OverlapCount)
        );
    }

    [Fact]
    public void Hits_taken_add_up_to_a_reaction_that_waits_for_its_time()
    {
        var unit = lane.Add(
            $$"""
            {{Still}}, m_listHitFeedBack={ {m_HitCount=3, m_StateName='USN_DAMAGE_STUN'} },
            m_dicZVMUnitState={ {m_StateName='BUSY', m_ZVM_UNIT_STATE_TYPE='NUST_SKILL', m_AnimName='SECOND', m_bAnimLoop=true} }
            """,
            x: 0
        );
        unit.StateChange("BUSY", bForceChange: true, bImmediate: true);
        // Completes the change of state, so that m_StateNameNext is empty and shows only what the
        // hits cause.
        unit.DoStateEndStart();
        for (var i = 0; i < 5; i++)
        {
            unit.SetHitFeedBack();
        }

        // Five hits exceed the three needed, but the skill state holds the reaction back.
        Assert.Equal("", unit.m_StateNameNext);
        unit.StateChange("USN_ASTAND", bForceChange: true, bImmediate: true);
        unit.DoStateEndStart();
        // One more hit is enough, so those taken during BUSY were kept. The counter starts again
        // from 0 once the reaction is set.
        unit.SetHitFeedBack();
        Assert.Equal(("USN_DAMAGE_STUN", 0), (unit.m_StateNameNext, unit.m_UnitFrameData.m_listHitFeedBackCount[0]));
    }

    /// <summary>
    /// Gives a unit the state that NRT_DAMAGE_A sends it to.
    /// </summary>
    const string DamageStates = """
        m_dicZVMUnitState={ {m_StateName='USN_DAMAGE_A', m_ZVM_UNIT_STATE_TYPE='NUST_DAMAGE', m_AnimName='SECOND'} }
        """;

    ZVMUnit AddEnemy(float x, ZVMUnitTempletBase? kind = null) => lane.Add(Still, x, ZVM_TEAM_TYPE.NTT_B1, kind: kind);

    /// <summary>
    /// Needs a row named HURT to be loaded first. Each call makes a new blow with an empty list of
    /// hit units, so two calls can hit the same unit twice.
    /// </summary>
    ZVMDamageInst Strike(ZVMUnit attacker, string columns)
    {
        var blow = new ZVMDamageInst
        {
            m_Templet = ZVMDamageManager.GetTempletByStrID("HURT"),
            m_AttackerType = ZVM_REACTOR_TYPE.NRT_GAME_UNIT,
            m_AttackerGameUnitUID = attacker.m_UnitDataGame.m_GameUnitUID,
            m_AttackerTeamType = attacker.GetTeam(),
        };
        // The area lies in front of the attacker, and the targets stand at higher x.
        attacker.m_UnitSyncData.m_bRight = true;
        lane.Game.DamageCheck(blow, WrittenTables.Read<ZVMEventAttack>($"m_fRangeMin=0, {columns}"));
        return blow;
    }
}
