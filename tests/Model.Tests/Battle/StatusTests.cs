/*
 * Checks status effects and the buffs that bring or end them, on units that stand still so that
 * only the effects matter. Define registers a status template, Give applies a buff directly and
 * Held lists what a unit carries. Giving a buff answers at once, but a change of team or status is
 * looked at only after a short Run, which lets the units update.
 */
namespace Veltrane.Model.Tests;

public sealed class StatusTests : IDisposable
{
    const string Still = "m_bNoMove=true";

    readonly UnitField lane = new();

    public void Dispose()
    {
        // Status templates sit in a static container and would otherwise reach other tests.
        ZVMTempletContainer<ZVMUnitStatusTemplet>.Drop();
        lane.Dispose();
    }

    /// <summary>
    /// Style decides first: a mechanic doesn't sleep even though the template allows bosses and
    /// ships. A boss or a ship is immune only when its flag is off.
    /// </summary>
    [Theory]
    [InlineData(ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER, false, true, false)]
    [InlineData(ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC, false, true, true)]
    [InlineData(ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER, true, true, false)]
    [InlineData(ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER, true, false, true)]
    [InlineData(ZVM_UNIT_STYLE_TYPE.NUST_SHIP_HEAVY, false, true, false)]
    [InlineData(ZVM_UNIT_STYLE_TYPE.NUST_SHIP_HEAVY, false, false, true)]
    public void Who_never_sleeps(ZVM_UNIT_STYLE_TYPE style, bool boss, bool allowed, bool immune)
    {
        Define(ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP, new() { m_bAllowBoss = allowed, m_bAllowShip = allowed });
        var unit = lane.Add(Still, x: 0, kind: new() { m_ZVM_UNIT_STYLE_TYPE = style });
        unit.SetBoss(boss);
        Assert.Equal(immune, unit.IsImmuneStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP));
        // Stun has no template here, and in that case bosses and ships are immune while others,
        // the mechanic included, are not.
        Assert.Equal(boss || style == ZVM_UNIT_STYLE_TYPE.NUST_SHIP_HEAVY, unit.IsImmuneStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN));
    }

    [Fact]
    public void Confusion_changes_sides_until_a_friend_or_the_end_cures_it()
    {
        lane.Tables.LoadBuffs(
            """
            { m_BuffID=1, m_BuffStrID='CONFUSE', m_fLifeTime=5, m_ApplyStatus={'NUSE_CONFUSE'} }, { m_BuffID=2, m_BuffStrID='B' }
            """
        );
        var unit = lane.Add(Still, x: 0, ZVM_TEAM_TYPE.NTT_B1);
        var enemy = lane.Add(Still, x: 500);
        var friend = lane.Add(Still, x: -500, ZVM_TEAM_TYPE.NTT_B2);
        Assert.NotEqual(0, Give(unit, enemy, 1));
        lane.Run(0.25f);
        // The confused unit now belongs to the enemy's team, and a second buff from that enemy is
        // refused with 0.
        Assert.Equal((ZVM_TEAM_TYPE.NTT_A1, 0), (unit.GetTeam(), Give(unit, enemy, 2)));
        // A former friend's confusion isn't added either, but it cures: after the next update the
        // unit is back on its side with no buffs left.
        Assert.Equal(0, Give(unit, friend, 1));
        lane.Run(0.25f);
        Assert.Equal((ZVM_TEAM_TYPE.NTT_B1, 0), (unit.GetTeam(), unit.m_UnitFrameData.m_dicBuffData.Count));

        Give(unit, enemy, 1);
        // Longer than the buff's five seconds, so this time it runs out by itself.
        lane.Run(5.5f);
        Assert.Equal(ZVM_TEAM_TYPE.NTT_B1, unit.GetTeam());
    }

    [Fact]
    public void Dispels_end_one_kind_and_spare_what_is_marked()
    {
        lane.Tables.LoadBuffs(
            """
            { m_BuffID=1, m_BuffStrID='GOOD' }, { m_BuffID=2, m_BuffStrID='FOREVER', m_bInfinity=true },
            { m_BuffID=3, m_BuffStrID='FIRM', m_bNotDispel=true },
            { m_BuffID=4, m_BuffStrID='BAD', m_bDebuff=true }, { m_BuffID=5, m_BuffStrID='CURE', m_fLifeTime=5, m_bDispelDebuff=true },
            { m_BuffID=6, m_BuffStrID='STEADY', m_ImmuneStatus={'NUSE_STUN'} },
            { m_BuffID=7, m_BuffStrID='STUN', m_bInfinity=true, m_ApplyStatus={'NUSE_STUN'} }
            """
        );
        // The template's debuff flag decides which dispel reaches a status: stun falls to the
        // cure, while immortal counts as a good one.
        Define(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN, new() { m_bDebuff = true });
        Define(ZVM_UNIT_STATUS_EFFECT.NUSE_IMMORTAL, new());
        var unit = lane.Add(Still, x: 0);
        for (short buffID = 1; buffID <= 4; buffID++)
        {
            Give(unit, unit, buffID);
        }

        unit.ApplyStatusTime(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN, 99, unit, bForceOverwrite: false, bServerOnly: false);
        unit.ApplyStatusTime(ZVM_UNIT_STATUS_EFFECT.NUSE_IMMORTAL, 99, unit, bForceOverwrite: false, bServerOnly: false);
        lane.Run(0.25f);

        Give(unit, unit, 5);
        // Held is evaluated before Give, so BAD has gone as soon as CURE arrived; giving it again
        // is refused while CURE lasts.
        Assert.Equal(("1 2 3 5", 0), (Held(unit), Give(unit, unit, 4)));
        lane.Run(0.25f);
        Assert.Equal([ZVM_UNIT_STATUS_EFFECT.NUSE_IMMORTAL], unit.m_UnitFrameData.m_dicStatusTime.Keys);

        // Up to three may go, but only immortal is left, so 1 is returned.
        Assert.Equal(1, unit.DispelStatusTime(bDebuff: false, 3));
        // Five is more than the unit holds, which makes the random choice irrelevant: GOOD and
        // CURE go, while the infinite and the marked buff stay.
        unit.DispelRandomBuff(5, bDispelDebuff: false);
        Assert.Equal("2 3", Held(unit));
        Give(unit, unit, 7);
        // Immunity to stun removes the stun buff already held, even though that one is infinite.
        Give(unit, unit, 6);
        Assert.Equal("2 3 6", Held(unit));
    }

    static void Define(ZVM_UNIT_STATUS_EFFECT status, ZVMUnitStatusTemplet templet) =>
        ZVMTempletContainer<ZVMUnitStatusTemplet>.SetForTest((int)status, templet);

    static string Held(ZVMUnit unit) => string.Join(' ', unit.m_UnitFrameData.m_dicBuffData.Keys.Order());

    /// <summary>
    /// Levels and stack count are all 1; the tests read a result of 0 as a buff not taken.
    /// </summary>
    static short Give(ZVMUnit unit, ZVMUnit giver, short buffID) =>
        unit.AddBuffByID(
            buffID,
            1,
            1,
            giver.m_UnitDataGame.m_GameUnitUID,
            bUseMasterStat: true,
            bRangeSon: false,
            bStateEndRemove: false,
            overlapCount: 1
        );
}
