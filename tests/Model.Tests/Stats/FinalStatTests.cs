/*
 * Checks how UpdateFinalStat turns base values, bonuses and buffs into final stats and adjusts the
 * unit's HP to a new maximum. Give only puts a buff on the unit; nothing changes until the next
 * Update, which also compares the HP with the maximum from the update before. Buff numbers are
 * hundredths of a percent, so 5000 stands for 0.5.
 */
using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Model.Tests;

public sealed class FinalStatTests
{
    readonly ZVMGame game = new();
    readonly ZVMUnit unit = new();
    readonly ZVMStatData stats;

    public FinalStatTests()
    {
        stats = unit.m_UnitFrameData.m_StatData;
        stats.SetStatBase(NST_HP, 1000);
        stats.SetStatBase(NST_ATK, 1000);
        // Gives the unit a first maximum of 1000 HP, against which the next update judges whether
        // it is full.
        Update();
    }

    [Fact]
    public void Resistance_halves_debuffs_but_not_those_on_itself()
    {
        // The debuff lowers this 0.7 by its full 0.2, to 0.5, and that lowered resistance then
        // halves the debuff on attack. Resistance therefore has to be settled before the other
        // stats.
        stats.SetStatBase(NST_CC_RESIST_RATE, 0.7f);
        stats.SetStatBonusBaseValue(NST_ATK, 50);
        stats.SetStatBonusBaseFactor(NST_ATK, 0.1f);
        Give(
            1,
            new()
            {
                m_StatType1 = NST_ATK,
                m_StatFactor1 = 2000,
                m_StatType3 = NST_DEF,
                m_StatValue3 = 1500,
                m_StatAddPerLevel3 = 100,
            },
            level: 3,
            count: 2
        );
        Give(
            2,
            new()
            {
                m_bDebuff = true,
                m_StatType1 = NST_ATK,
                m_StatFactor1 = -3000,
                m_StatType2 = NST_CC_RESIST_RATE,
                m_StatValue2 = -2000,
            }
        );
        // A buff that does not affect the unit must add nothing, though its 9000 would nearly
        // double the attack.
        Give(3, new() { m_StatType1 = NST_ATK, m_StatFactor1 = 9000 }, affects: false);
        Update();
        Assert.Equal(0.5, stats.GetStatFinal(NST_CC_RESIST_RATE), 0.00001);

        // 0.1 from the bonus, 2 * (0.2 + 0) from the buff, half of -0.3.
        Assert.Equal(1000 * (1 + 0.1 + 0.4 - 0.15) + 50, stats.GetStatFinal(NST_ATK), 0.01);
        // The value grows from the second level on and counts once per overlap: (1500 + 2 * 100) *
        // 2 = 3400, or 0.34.
        Assert.Equal(0.34, stats.GetStatFinal(NST_DEF), 0.00001);
    }

    /// <summary>
    /// The maximum rises from 1000 to 1500. A unit at 1000 was full and is filled up, one at 600
    /// keeps its number, and with keepShare one at 500 keeps its half.
    /// </summary>
    [Theory]
    [InlineData(1000, false, 1500)]
    [InlineData(600, false, 600)]
    [InlineData(500, true, 750)]
    public void A_higher_maximum_keeps_a_full_unit_full(float hp, bool keepShare, float expected)
    {
        unit.m_UnitSyncData.SetHP(hp);
        Give(1, new() { m_StatType1 = NST_HP, m_StatFactor1 = 5000 });
        Update(keepShare);
        Assert.Equal((1500, expected), (stats.GetStatFinal(NST_HP), unit.m_UnitSyncData.GetHP()));

        unit.m_UnitFrameData.m_dicBuffData.Clear();
        // 1200 fits the maximum of 1500 but not the 1000 that is left without the buff, so the
        // update cuts it.
        unit.m_UnitSyncData.SetHP(1200);
        Update();
        Assert.Equal(1000, unit.m_UnitSyncData.GetHP());
    }

    [Fact]
    public void A_full_unit_counts_as_full_however_its_hp_are_rounded()
    {
        // 99 more than this has no room for the last digit.
        const float Full = 1950.0001f;
        // The seed is set before the HP, as storing and reading must use the same one. The sum
        // passes 2048, where neighbouring floats lie twice as far apart as below, and so the
        // 0.0001 is lost.
        unit.m_UnitSyncData.m_DataEncryptSeed = 99;
        unit.m_UnitSyncData.SetHP(Full);
        stats.SetStatBase(NST_HP, Full);
        Update();
        Assert.True(unit.m_UnitSyncData.GetHP() < Full);

        // Adds the whole base once more. A plain comparison with the maximum would find the unit a
        // trace short of full and leave it at 1950.
        Give(1, new() { m_StatType1 = NST_HP, m_StatFactor1 = 10000 });
        Update();
        Assert.Equal(3900, unit.m_UnitSyncData.GetHP(), 0.01);
    }

    [Fact]
    public void Regeneration_follows_the_giver_and_how_well_the_unit_can_be_healed()
    {
        var healer = new ZVMUnit();
        healer.m_UnitFrameData.m_StatData.SetStatFinal(NST_HEAL_RATE, 0.2f);
        game.m_dicZVMUnit.Add(9, healer);
        stats.SetStatBase(NST_HEAL_REDUCE_RATE, 0.5f);
        // The giver's healing rate and the unit's reduction are added up before they multiply: 0.1
        // * (1 + 0.2 - 0.5) = 0.07. Multiplied one after the other they would give 0.06. The
        // master is the key under which the healer joined the game.
        Give(1, new() { m_StatType1 = NST_HP_REGEN_RATE, m_StatValue1 = 1000 }, master: 9);
        Update();
        Assert.Equal(0.07, stats.GetStatFinal(NST_HP_REGEN_RATE), 0.00001);
    }

    [Fact]
    public void Stable_hp_ignores_buffs_and_the_rate_of_all_main_stats()
    {
        unit.m_UnitFrameData.m_hsStatus.Add(ZVM_UNIT_STATUS_EFFECT.NUSE_STABLE_HP);
        stats.SetStatBase(NST_MAIN_STAT_RATE, -0.5f);
        Give(
            1,
            new()
            {
                m_StatType1 = NST_HP,
                m_StatFactor1 = 5000,
                m_StatType2 = NST_ATK,
                m_StatFactor2 = 5000,
            }
        );
        Update();
        // HP stay at their base, while attack takes the buff and then the rate: 1000 * 1.5 * 0.5.
        Assert.Equal((1000, 750), (stats.GetStatFinal(NST_HP), stats.GetStatFinal(NST_ATK)));
    }

    /// <summary>
    /// The 5 and -5 lie beyond the caps, so each row shows the cap itself. In the last row -5 comes
    /// back unchanged, as no cap holds it there.
    /// </summary>
    [Theory]
    [InlineData(NST_HP, -5, 1)]
    [InlineData(NST_ATK, -5, 0)]
    [InlineData(NST_MOVE_SPEED_RATE, -5, -0.9f)]
    [InlineData(NST_HEAL_REDUCE_RATE, -5, -2)]
    [InlineData(NST_DEF_PENETRATE_RATE, 5, 1)]
    [InlineData(NST_CC_RESIST_RATE, 5, 0.8f)]
    [InlineData(NST_DAMAGE_REDUCE_RATE_AGAINST_BARRIER, -5, 0)]
    [InlineData(NST_NON_CRITICAL_DAMAGE_TAKE_RATE, -5, -2)]
    [InlineData(NST_EXTRA_ADJUST_DAMAGE_RECEIVE, -5, -5)]
    public void Stats_have_caps(ZVM_STAT_TYPE stat, float value, float expected) =>
        Assert.Equal(expected, ZVMStatData.ApplyStatCap(stat, value));

    void Update(bool keepShare = false) => stats.UpdateFinalStat(game, null, unit, keepShare);

    /// <summary>
    /// Each buff in a test needs an id of its own, since adding the same key twice throws.
    /// </summary>
    void Give(short id, ZVMBuffTemplet templet, byte level = 1, byte count = 1, bool affects = true, short master = 0) =>
        unit.m_UnitFrameData.m_dicBuffData.Add(
            id,
            new()
            {
                m_ZVMBuffTemplet = templet,
                m_BuffSyncData = new()
                {
                    m_bAffect = affects,
                    m_BuffStatLevel = level,
                    m_OverlapCount = count,
                    m_MasterGameUnitUID = master,
                },
            }
        );
}
