/*
 * Gives buffs to units on a small lane and checks how they stack, spread, run out and change their
 * holders. A test writes its buff rows with LoadBuffs, adds units, hands out buffs through Give
 * and steps the lane with Run. Loading comes first because Give names a buff by its ID alone. Stat
 * changes and range effects are read only after a Run, since they are worked out while the lane is
 * stepped. The units have 100 HP, which the expected numbers build on.
 */
namespace Veltrane.Model.Tests;

public sealed class BuffTests : IDisposable
{
    /// <summary>
    /// Keeps units where they were put, so the distances in the range tests hold while the lane
    /// runs.
    /// </summary>
    const string Still = "m_bNoMove=true";

    readonly UnitField lane = new();

    public void Dispose() => lane.Dispose();

    [Theory]
    [InlineData("m_MaxOverlapCount=5", 3, 1, 4)]
    [InlineData("m_MaxOverlapCount=5", 3, 255, 2)]
    [InlineData("m_MaxOverlapCount=5", 1, 255, 0)]
    [InlineData("m_MaxOverlapCount=5", 7, 1, 5)]
    [InlineData("m_MaxOverlapCount=5, m_bNoRefresh=true", 3, 1, 3)]
    [InlineData("m_MaxOverlapCount=5", 0, 0, 0)]
    public void Stacks_are_added_and_taken_away(string columns, byte first, byte second, int expected)
    {
        lane.Tables.LoadBuffs($"{{ m_BuffID=7, m_BuffStrID='B', m_fLifeTime=9, {columns} }}");
        var unit = lane.Add(Still, x: 0);
        // A stack count of 255 works as minus one: 3 then 255 leaves 2, and 1 then 255 removes the
        // buff. Seven stacks are cut to the maximum of 5, m_bNoRefresh keeps the first 3, and zero
        // stacks give no buff at all.
        Give(unit, unit, 7, first);
        Give(unit, unit, 7, second);
        Assert.Equal(expected, unit.GetBuff(7)?.m_BuffSyncData.m_OverlapCount ?? 0);
        // The synced dictionary must agree with the live buffs, also after the last stack is gone.
        Assert.Equal(unit.IsBuffLive(7), unit.m_UnitSyncData.m_dicBuffData.ContainsKey(7));
    }

    /// <summary>Followers are told the HP, and would count both twice.</summary>
    [Theory]
    [InlineData(ZVM_UNIT_CLASS_TYPE.NCT_UNIT_SERVER, 40, 60)]
    [InlineData(ZVM_UNIT_CLASS_TYPE.NCT_UNIT_CLIENT, 80, 80)]
    public void Only_the_authority_heals_and_takes_HP_for_a_new_buff(ZVM_UNIT_CLASS_TYPE type, float left, float healed)
    {
        lane.Tables.LoadBuffs("{ m_BuffID=1, m_BuffStrID='TOLL', m_fOneTimeHPDamageRate=0.5 }");
        var unit = lane.Add(Still, x: 0);
        unit.m_ZVM_UNIT_CLASS_TYPE = type;
        unit.m_UnitSyncData.SetHP(80);
        Give(unit, unit, 1);
        lane.Run(0.125f);
        // The toll is half of the current HP, not of the maximum: 80 becomes 40 on the server, and
        // the heal of 20 then makes 60. The client stays at 80 through both.
        Assert.Equal(left, unit.GetNowHP());
        unit.SetHeal(20, unit.m_UnitDataGame.m_GameUnitUID);
        Assert.Equal(healed, unit.GetNowHP());
    }

    [Fact]
    public void Full_stacks_turn_into_another_buff_even_in_a_circle()
    {
        lane.Tables.LoadBuffs(
            """
            { m_BuffID=1, m_BuffStrID='HEAT', m_MaxOverlapCount=3, m_MaxOverlapBuffStrID='FIRE' },
            { m_BuffID=2, m_BuffStrID='FIRE' },
            { m_BuffID=3, m_BuffStrID='DAY', m_MaxOverlapCount=2, m_MaxOverlapBuffStrID='NIGHT' },
            { m_BuffID=4, m_BuffStrID='NIGHT', m_MaxOverlapCount=2, m_MaxOverlapBuffStrID='DAY' }
            """
        );
        var unit = lane.Add(Still, x: 0);
        // The third HEAT reaches the limit of 3, so the call returns the ID of FIRE, and HEAT
        // itself is gone.
        Assert.Equal([1, 1, 2], new[] { 1, 2, 3 }.Select(_ => (int)Give(unit, unit, 1)));
        Assert.Equal("2", Held(unit));
        // The second DAY fills its stack and calls for NIGHT, which is then full as well and calls
        // for DAY again. The test passes only if this chain comes to an end, and FIRE must survive
        // it.
        foreach (short buffID in new[] { 3, 4, 3 })
        {
            Give(unit, unit, buffID);
        }

        Assert.True(unit.IsBuffLive(2));
    }

    [Fact]
    public void Both_sides_can_give_the_same_buff()
    {
        lane.Tables.LoadBuffs("{ m_BuffID=12, m_BuffStrID='B' }");
        var (unit, enemy) = (lane.Add(Still, x: 0), lane.Add(Still, x: 500, ZVM_TEAM_TYPE.NTT_B1));
        // A buff from the other team is kept under the negated ID, so -12 and 12 live side by side
        // on one unit.
        Assert.Equal((-12, 12), (Give(unit, enemy, 12), Give(unit, unit, 12)));
        Assert.True(unit.DeleteBuff("B", bFromEnemy: false));
        Assert.Null(unit.GetBuff(12));
        Assert.Equal(-12, unit.GetBuff(12, bNegativeBuff: true)!.m_BuffSyncData.m_BuffID);
        // The unit's own copy went with the call by name, and a positive ID does not reach the
        // enemy's -12.
        Assert.False(unit.DeleteBuff(12));
    }

    [Theory]
    [InlineData("", "", true)]
    [InlineData("m_bDebuff=true", "m_listFixedStatusEffect={'NUSE_BLOCK_DEBUFF'}", false)]
    [InlineData("", "m_listFixedStatusEffect={'NUSE_BLOCK_DEBUFF'}", true)]
    [InlineData("m_bDebuff=true, m_bIgnoreBlock=true", "m_listFixedStatusEffect={'NUSE_BLOCK_DEBUFF'}", true)]
    [InlineData("m_ApplyStatus={'NUSE_SILENCE'}", "m_listFixedStatusImmune={'NUSE_SILENCE'}", false)]
    [InlineData("m_fBarrierHP=5", "m_listFixedStatusEffect={'NUSE_NULLIFY_BARRIER'}", false)]
    [InlineData("m_bAllowLandUnit=false", "", false)]
    [InlineData("m_bAllowNormal=false", "", false)]
    [InlineData("m_listAllowUnitID={99}", "", false)]
    [InlineData("m_listIgnoreRoleType={'NURT_STRIKER'}", "", false)]
    [InlineData("m_listAllowStyleType={'NUST_SOLDIER'}", "", true)]
    [InlineData("m_listIgnoreStyleType={'NUST_SOLDIER'}", "", false)]
    [InlineData("m_eAffectSummonType='SummonOnly'", "", false)]
    [InlineData("m_AffectMultiRespawnMinCount=2", "", false)]
    public void Whom_a_buff_reaches(string buff, string unit, bool expected)
    {
        lane.Tables.LoadBuffs($"{{ m_BuffID=7, m_BuffStrID='B', {buff} }}");
        var holder = lane.Add(
            $"{Still}, {unit}",
            x: 0,
            kind: new() { m_ZVM_UNIT_ROLE_TYPE = ZVM_UNIT_ROLE_TYPE.NURT_STRIKER, m_ZVM_UNIT_STYLE_TYPE = ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER }
        );
        // Give returns 0 when the buff is refused. The holder is its own giver here, so only the
        // columns of the buff and the unit decide.
        Assert.Equal(expected, Give(holder, holder, 7) != 0);
        // Makes sure that a refusal does not come from a table error that was logged.
        Assert.Empty(lane.Tables.Log.Errors);
    }

    [Fact]
    public void A_unit_with_a_state_for_a_bad_status_takes_that_instead()
    {
        lane.Tables.LoadBuffs(
            """
            { m_BuffID=7, m_BuffStrID='B', m_ApplyStatus={'NUSE_STUN'} }, { m_BuffID=8, m_BuffStrID='ONCE', m_bNoReuse=true }
            """
        );
        var unit = lane.Add($"{Still}, m_StateChangeStun='USN_DAMAGE_STUN'", x: 0);
        // The unit has a state for stun, so it is sent into that state and the buff is not added,
        // hence 0.
        Assert.Equal(0, Give(unit, unit, 7));
        Assert.Equal("USN_DAMAGE_STUN", unit.m_StateNameNext);

        Assert.Equal(8, Give(unit, unit, 8));
        unit.DeleteBuff(8);
        // Deleting the buff does not lift m_bNoReuse; only the respawn below lets the unit take it
        // again.
        Assert.Equal(0, Give(unit, unit, 8));
        unit.RespawnUnit(0, 0, 0, bUseRight: false, bRight: false, 0, bInitHPRate: false);
        Assert.Equal(8, Give(unit, unit, 8));
    }

    [Fact]
    public void Resistance_shortens_debuffs_and_the_end_brings_the_final_buff()
    {
        lane.Tables.LoadBuffs(
            """
            { m_BuffID=1, m_BuffStrID='POISON', m_fLifeTime=4, m_bDebuff=true, m_FinalBuffStrID='WEAK', m_FinalUnitStateChange='USN_START' },
            { m_BuffID=2, m_BuffStrID='WEAK', m_StatType1='NST_HP', m_StatFactor1=-5000 },
            { m_BuffID=3, m_BuffStrID='RESIST', m_StatType1='NST_CC_RESIST_RATE', m_StatValue1=5000 }
            """
        );
        var (unit, other) = (lane.Add(Still, x: 0), lane.Add(Still, x: 500));
        Give(unit, unit, 3);
        // The resistance has to be worked into the unit's stats before the poison arrives, or the
        // poison would get its full life time.
        lane.Run(0.25f);
        Give(unit, unit, 1);
        Give(other, other, 1);
        lane.Run(2);
        // A resist value of 5000 means one half, so 4 seconds become 2. The poison on this unit
        // has ended and left WEAK, while the other unit still carries it.
        Assert.Equal(("2 3", "1"), (Held(unit), Held(other)));
        lane.Run(0.25f);
        Assert.Equal("USN_START", unit.m_StateNameNow);
        // WEAK has a factor of -5000, also one half, so the maximum falls from 100 to 50.
        Assert.Equal((50f, 100f), (unit.GetMaxHP(), other.GetMaxHP()));
    }

    [Fact]
    public void A_range_buff_goes_with_whoever_gave_it()
    {
        lane.Tables.LoadBuffs(
            """
            { m_BuffID=7, m_BuffStrID='AURA', m_Range=200, m_RangeSonCount=2, m_AffectMe=false, m_AffectMasterTeam=true,
                m_StatType1='NST_HP', m_StatFactor1=1000, m_bRangeSonAllowBoss=false },
            { m_BuffID=8, m_BuffStrID='MUSIC', m_Range=200, m_AffectMasterTeam=true, m_StatType1='NST_HP', m_StatFactor1=1000 }
            """
        );
        var master = lane.Add(Still, x: 0);
        ZVMUnit[] others =
        [
            lane.Add(Still, x: 100),
            lane.Add(Still, x: 300),
            lane.Add(Still, x: 50, ZVM_TEAM_TYPE.NTT_B1),
            lane.Add(Still, x: -200),
            lane.Add(Still, x: 20),
        ];
        Give(master, master, 7);
        lane.Run(1);
        // The aura adds a tenth to the HP of two allies at most. The unit at 300 is too far and
        // the one at 50 is an enemy; -200 lies just on the edge and counts. The last unit, at 20,
        // is near enough but finds both places taken.
        Assert.Equal("110 100 100 110 100", HP());
        Assert.Equal(100, master.GetMaxHP());

        others[0].m_UnitSyncData.m_PosX = 250;
        lane.Run(0.5f);
        // Moving the first unit to 250 frees a place, and the unit at 20 gets it.
        Assert.Equal("100 100 100 110 110", HP());
        master.DeleteBuff(7);
        lane.Run(0.25f);
        Assert.Equal("100 100 100 100 100", HP());

        Give(master, master, 8);
        lane.Run(0.5f);
        // MUSIC has no limit set, yet the result is the same: only the units at -200 and 20 are
        // allies within 200.
        Assert.Equal("100 100 100 110 110", HP());
        master.EventDie(bImmediate: true);
        lane.Run(1);
        Assert.Equal("100 100 100 100 100", HP());

        string HP() => string.Join(' ', others.Select(unit => unit.GetMaxHP()));
    }

    [Theory]
    [InlineData(5, 4)]
    [InlineData(2, 3)]
    public void An_overlap_buff_grows_with_the_units_around(int most, int level)
    {
        lane.Tables.LoadBuffs(
            $$"""
            { m_BuffID=7, m_BuffStrID='B', m_Range=200, m_RangeOverlap=true, m_RangeSonCount={{most}}, m_AffectMasterTeam=true }
            """
        );
        var master = lane.Add(Still, x: 0);
        foreach (var x in new[] { 10, 20, 30, 400 })
        {
            lane.Add(Still, x);
        }

        Give(master, master, 7, level: 9);
        Assert.Equal(1, master.GetBuff(7)!.m_BuffSyncData.m_BuffStatLevel);
        lane.Run(0.5f);
        // The level is one plus the other units in range, capped by m_RangeSonCount. Three units
        // stand within 200, so a cap of 5 gives 4 and a cap of 2 gives 3; the level 9 passed to
        // Give plays no part.
        Assert.Equal(level, master.GetBuff(7)!.m_BuffSyncData.m_BuffStatLevel);
    }

    [Theory]
    [InlineData(5, "7")]
    [InlineData(ZVMBuffData.CrashedBarrier, "")]
    public void A_barrier_ends_when_it_is_spent(float left, string next)
    {
        lane.Tables.LoadBuffs(
            "{ m_BuffID=6, m_BuffStrID='B', m_fBarrierHP=30, m_FinalBuffStrID='AFTER' }, { m_BuffID=7, m_BuffStrID='AFTER' }"
        );
        var unit = lane.Add(Still, x: 0);
        Give(unit, unit, 6);
        lane.Run(0.125f);
        // A negative value is written straight into the barrier; any other value only selects the
        // path through real damage and is not used as a number.
        if (left < 0)
        {
            unit.m_UnitFrameData.m_BarrierBuffData!.m_fBarrierHP = left;
        }
        else
        {
            unit.AddDamage(false, 35, ZVM_DAMAGE_RESULT_TYPE.NDRT_NORMAL, 0, ZVM_TEAM_TYPE.NTT_INVALID);
        }

        lane.Run(0.25f);
        // A blow of 35 breaks the barrier of 30, but the 5 left over do not reach the HP. AFTER
        // follows a barrier broken by damage, not one marked as crashed.
        Assert.Equal((100f, null), (unit.GetNowHP(), unit.m_UnitFrameData.m_BarrierBuffData));
        Assert.Equal(next, Held(unit));
    }

    /// <remarks>The blow wakes the unit, which ends the buff while all buffs are being stepped.</remarks>
    [Fact]
    public void A_blow_wakes_the_sleeper_in_the_middle_of_its_buffs()
    {
        lane.Tables.LoadDamage("{ m_DamageTempletName='HURT', m_fAtkFactor=1 }");
        lane.Tables.LoadBuffs(
            """
            { m_BuffID=1, m_BuffStrID='SLEEP', m_ApplyStatus={'NUSE_SLEEP'} },
            { m_BuffID=2, m_BuffStrID='POISON', m_DamageTempletStrID='HURT' },
            { m_BuffID=3, m_BuffStrID='NIGHTMARE', m_ApplyStatus={'NUSE_SLEEP'}, m_DamageTempletStrID='HURT' }
            """
        );
        // Puts a status row for sleep in place by hand; the container is static, so Drop clears it
        // again at the end.
        ZVMTempletContainer<ZVMUnitStatusTemplet>.SetForTest((int)ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP, new());
        var unit = lane.Add(Still, x: 0);
        foreach (short buffID in new[] { 3, 2, 1 })
        {
            Give(unit, unit, buffID);
        }

        lane.Run(0.125f);
        // Both sleep buffs are gone after one step, even NIGHTMARE, whose own damage template
        // strikes the unit. POISON applies no sleep and stays.
        Assert.Equal("2", Held(unit));
        lane.Run(0.125f);
        Assert.InRange(unit.GetNowHP(), 90, 99);
        ZVMTempletContainer<ZVMUnitStatusTemplet>.Drop();
    }

    [Fact]
    public void A_level_buff_keeps_the_equipment_and_the_wounds()
    {
        lane.Tables.LoadBuffs("{ m_BuffID=7, m_BuffStrID='B', m_UnitLevel=10 }");
        var unit = lane.Add(Still, x: 0);
        ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitData!.m_UnitID)!.m_StatData.SetStatPerLevel(ZVM_STAT_TYPE.NST_HP, 5);
        unit.m_UnitSyncData.SetHP(40);
        Give(unit, unit, 7);
        lane.Run(0.25f);
        // Level 10 at 5 HP per level lifts the maximum by 50, to 150. The current HP stays at 40
        // on the way up and on the way down, so the buff neither heals nor hurts.
        Assert.Equal((150f, 40f), (unit.GetMaxHP(), unit.GetNowHP()));
        unit.DeleteBuff(7);
        lane.Run(0.25f);
        Assert.Equal((100f, 40f), (unit.GetMaxHP(), unit.GetNowHP()));
    }

    /// <summary>
    /// Sorts the IDs, since a dictionary promises no order, so that tests can compare one plain
    /// string.
    /// </summary>
    static string Held(ZVMUnit unit) => string.Join(' ', unit.m_UnitFrameData.m_dicBuffData.Keys.Order());

    /// <summary>
    /// Returns the ID under which the buff is now held: negative if the giver is an enemy, another
    /// buff's ID if full stacks turned into it, and 0 if nothing was added.
    /// </summary>
    static short Give(ZVMUnit unit, ZVMUnit giver, short buffID, byte stacks = 1, byte level = 1) =>
        unit.AddBuffByID(
            buffID,
            level,
            1,
            giver.m_UnitDataGame.m_GameUnitUID,
            bUseMasterStat: true,
            bRangeSon: false,
            bStateEndRemove: false,
            stacks
        );
}
