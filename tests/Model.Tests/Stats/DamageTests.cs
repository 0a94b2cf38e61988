/*
 * Checks the damage and the kind of hit that ZVMUnitStatManager works out for one soldier striking
 * one ranger. The units get their final stats directly, so no base values or buffs take part. Each
 * test varies the hit, the defender's stats or the fixed random roll, and Check compares both
 * results. The random source is static, so the constructor fixes it and Dispose puts an ordinary
 * one back.
 */
using static Veltrane.Model.ZVM_DAMAGE_RESULT_TYPE;
using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Model.Tests;

/// <summary>Each expected number is worked out by hand: the server computes them too.</summary>
public sealed class DamageTests : IDisposable
{
    /// <summary>
    /// As a roll this is too high for a critical hit or for the evasion tried below, so chance
    /// stays out unless a test sets another roll.
    /// </summary>
    const int NoLuck = 9999;

    readonly SmallWorld tables = new();
    readonly ZVMUnit attacker = MakeUnit(
        SmallWorld.Soldier,
        (NST_ATK, 1000),
        (NST_HIT, 1000),
        (NST_CRITICAL_DAMAGE_RATE, 0.5f),
        (NST_HYPER_SKILL_DAMAGE_RATE, 0.2f),
        (NST_SHORT_RANGE_DAMAGE_RATE, 0.1f),
        (NST_UNIT_TYPE_COUNTER_DAMAGE_RATE, 0.2f)
    );

    readonly ZVMUnit defender = MakeUnit(
        SmallWorld.Ranger,
        (NST_HP, 10000),
        (NST_DEF, 1000),
        (NST_DAMAGE_REDUCE_RATE, 0.1f),
        (NST_UNIT_TYPE_SOLDIER_DAMAGE_REDUCE_RATE, 0.1f)
    );

    public DamageTests()
    {
        PerThreadRandom.Instance = new FixedRandom(NoLuck);
        // The role is set in the shared templet, since the 1.3 of striker against ranger depends
        // on it.
        ZVMUnitTempletBase.Find(SmallWorld.Ranger)!.m_ZVM_UNIT_ROLE_TYPE = ZVM_UNIT_ROLE_TYPE.NURT_RANGER;
    }

    // Empower 1.5 and factor 2 make 3,000 of 1,000 attack. Defence leaves half, kinds make it 1 + 0.3 - 0.1, the hyper
    // skill 1 + 0.2 - 0.1, and a striker strikes a ranger with 1.3.
    DamageHit Hit =>
        new()
        {
            Defender = defender,
            Templet = new() { m_DamageTempletBase = new() { m_fAtkFactor = 2 } },
            Attacker = attacker,
            AttackerStats = attacker.m_UnitFrameData.m_StatData.m_StatFinal,
            AttackerData = attacker.m_UnitData,
            Skill = new() { m_ZVM_SKILL_TYPE = ZVM_SKILL_TYPE.NST_HYPER, m_fEmpowerFactor = 1.5f },
        };

    public void Dispose()
    {
        PerThreadRandom.Instance = new();
        tables.Dispose();
    }

    [Fact]
    public void A_hit_follows_the_formula()
    {
        // This makes 2574. The 1.2 holds 0.1 for short range and 0.2 for the counter type, less
        // the 0.1 that the defender takes off soldiers; a long range hit loses just the first part
        // and has 1.1 instead.
        const double Plain = 3000 * 0.5 * 1.2 * 1.1 * 1.3;
        Check(Plain, NDRT_WEAK, Hit);
        Check(Plain * 0.75, NDRT_MISS, Hit with { IsEvaded = true });
        Check(Plain * 0.3, NDRT_WEAK, Hit with { IsOverAttackCount = true });
        Check(Plain * 0.6, NDRT_PROTECT, Hit with { Protection = 0.4f });
        Check(Plain * 2, NDRT_WEAK, Hit with { IsTrueDamage = true });
        Check(Plain * 1.5, NDRT_CRITICAL, Hit with { Event = new() { m_bForceCritical = true } });
        Check(Plain * 1.1 / 1.2, NDRT_WEAK, Hit with { IsLongRange = true });
        // Without stats the attack factor has nothing to work on, and the hit ends at the least
        // damage of 1. A templet without a base, in the next check, does not even do that.
        Check(1, NDRT_NORMAL, Hit with { AttackerStats = null });
        Check(0, NDRT_NO_MARK, Hit with { Templet = new() });

        PerThreadRandom.Instance = new FixedRandom(0);
        Check(Plain * 1.5, NDRT_CRITICAL, Hit);
        // The roll is still 0, which made the hit before it critical; buff damage is not critical
        // even so.
        Check(Plain, NDRT_WEAK, Hit with { IsBuffDamage = true });
    }

    [Fact]
    public void No_defence_takes_more_than_four_fifths_of_a_hit()
    {
        defender.m_UnitFrameData.m_StatData.SetStatFinal(NST_DEF, 1_000_000);
        // The floor of 0.2 takes the place of defence and the 1.2 of the kinds together, while the
        // factors for the hyper skill and the roles still come on top: 858 of 3000.
        Check(3000 * 0.2 * 1.1 * 1.3, NDRT_WEAK, Hit);
    }

    [Fact]
    public void Some_damage_is_a_share_of_the_defenders_hp()
    {
        defender.m_UnitSyncData.SetHP(4000);
        // Half of the current 4000 HP and 1 for the attack make 2001, and defence halves that. In
        // PvP a tenth of the maximum of 10000 joins in for 3001. Against a boss the shares fall
        // away, and the least damage of 1 is left.
        var share = Hit with
        {
            AttackerStats = null,
            Templet = new()
            {
                m_DamageTempletBase = new() { m_fAtkHPRateFactor = 0.5f, m_fAtkMaxHPRateFactorPVP = 0.1f },
            },
        };

        // Without an attacker's stats only defence counts, and 1 for the attack itself.
        Check(0.5 * 2001, NDRT_NORMAL, share);
        Check(0.5 * 3001, NDRT_NORMAL, share with { IsPvP = true });
        Check(1, NDRT_NORMAL, share with { IsAgainstBoss = true });
    }

    [Fact]
    public void Defenders_resist_limit_and_refuse_damage()
    {
        var stats = defender.m_UnitFrameData.m_StatData;
        stats.SetStatFinal(NST_DAMAGE_RESIST, 0.3f);
        // The order of the two checks matters: the first hit still does full damage, and only the
        // second loses the 0.3, turning the 1.2 into 0.9.
        Check(3000 * 0.5 * 1.2 * 1.1 * 1.3, NDRT_WEAK, Hit);
        Check(3000 * 0.5 * 0.9 * 1.1 * 1.3, NDRT_WEAK, Hit);

        stats.SetStatFinal(NST_DAMAGE_RESIST, 0);
        stats.SetStatFinal(NST_DAMAGE_LIMIT_RATE_BY_HP, 0.1f);
        // The limit is a tenth of 10000 HP. Of the 2574, the 1574 above it are not lost but count
        // with 4 percent, which gives 1062.96.
        Check(1000 + 1574 * 0.04, NDRT_WEAK, Hit);

        defender.m_UnitFrameData.m_hsStatus.Add(ZVM_UNIT_STATUS_EFFECT.NUSE_IRONWALL);
        // Iron wall brings a hit of any strength tried here down to 1, but evading it still comes
        // first and leaves 0.
        Check(1, NDRT_NORMAL, Hit);
        Check(0, NDRT_MISS, Hit with { IsEvaded = true });
    }

    /// <summary>
    /// A clean hit sets the rate aside but not a forced evasion, as the last row shows. With an
    /// evade of 3000 the roll of 7500 is low enough and 9999 is not.
    /// </summary>
    [Theory]
    [InlineData(0, NoLuck, false, false, false)]
    [InlineData(3000, NoLuck, false, false, false)]
    [InlineData(3000, 7500, false, false, true)]
    [InlineData(3000, 7500, true, false, false)]
    [InlineData(0, NoLuck, false, true, true)]
    [InlineData(3000, 7500, true, true, true)]
    public void A_unit_evades_by_its_rate_unless_something_decides(float evade, int roll, bool cleanHit, bool forcedEvade, bool expected)
    {
        PerThreadRandom.Instance = new FixedRandom(roll);
        defender.m_UnitFrameData.m_StatData.SetStatFinal(NST_EVADE, evade);
        if (forcedEvade)
        {
            defender.m_UnitFrameData.m_hsStatus.Add(ZVM_UNIT_STATUS_EFFECT.NUSE_FORCE_EVADE);
        }

        Assert.Equal(expected, ZVMUnitStatManager.GetEvade(attacker, defender, false, 1, new() { m_bCleanHit = cleanHit }));
        // Damage from buffs is not evaded, not even in the rows with forced evasion, and the event
        // may be null.
        Assert.False(ZVMUnitStatManager.GetEvade(attacker, defender, bBuffDamage: true, 1, null));
    }

    static void Check(double damage, ZVM_DAMAGE_RESULT_TYPE result, in DamageHit hit)
    {
        // GetFinalDamage runs once per check; a second call would count as another hit for a
        // defender with damage resistance.
        Assert.Equal(damage, ZVMUnitStatManager.GetFinalDamage(hit, out var shown), 0.01);
        Assert.Equal(result, shown);
    }

    /// <summary>
    /// The values go in as final stats and stand as given; an UpdateFinalStat would work them out
    /// anew from the base.
    /// </summary>
    static ZVMUnit MakeUnit(int id, params (ZVM_STAT_TYPE Type, float Value)[] stats)
    {
        var unit = new ZVMUnit { m_UnitData = new() { m_UnitID = id } };
        foreach (var (type, value) in stats)
        {
            unit.m_UnitFrameData.m_StatData.SetStatFinal(type, value);
        }

        return unit;
    }
}
