/*
 * Fights the same battle several times and compares how it ends, to show that the random seed
 * alone decides the outcome. Fight seeds the thread's random source, writes damage, buff and
 * effect tables, places twelve fighters through AddFighter, runs fifteen seconds and returns the
 * final state of the units as text. Equal text means an equal battle.
 */
using System.Text;

namespace Veltrane.Model.Tests;

public sealed class RepeatedBattleTests
{
    /// <summary>Server and client have to come to the same end, and a replay to the one that was seen.</summary>
    [Fact]
    public void The_same_seed_gives_the_same_battle()
    {
        var first = Fight(seed: 7);
        Assert.Equal(first, Fight(seed: 7));
        // Without this the test would also pass if the battle used no random numbers at all.
        Assert.NotEqual(first, Fight(seed: 8));
    }

    static string Fight(int seed)
    {
        // Replaced before the field is built, so that anything drawn while building or placing
        // units already comes from the seed.
        PerThreadRandom.Instance = new(seed);
        using var lane = new UnitField();
        ZVMAnimDataManager.GetBundleData.GetBundleData("FX").m_dicObjectAnim["FX"] = new() { m_dicAnimTime = { ["BASE"] = 0.5f } };
        // The tables form a chain: CUT hurts and gives POISON, and POISON names ACID as its own
        // damage.
        lane.Tables.LoadDamage(
            """
            { m_DamageTempletName='CUT', m_fAtkMaxHPRateFactor=0.1, m_BackSpeedX=80, m_ReActType='NRT_NO_ACTION', m_DefenderBuff='POISON' },
            { m_DamageTempletName='ACID', m_fAtkHPRateFactor=0.05 }
            """
        );
        lane.Tables.LoadBuffs(
            """
            { m_BuffID=1, m_BuffStrID='AURA', m_Range=300, m_AffectMasterTeam=true, m_StatType1='NST_DAMAGE_REDUCE_RATE', m_StatValue1=500 },
            { m_BuffID=2, m_BuffStrID='POISON', m_fLifeTime=3, m_bDebuff=true, m_MaxOverlapCount=3, m_DamageTempletStrID='ACID' }
            """
        );
        lane.Tables["EFFECTS"] = """
            m_dicZVMDamageEffectTemplet = { { m_DamageEffectID='SHOT', m_MainEffectName='FX', m_DamageCountMax=1, m_bDamageCountMaxDie=true,
                m_dicZVMState={ { m_StateName='DES_BASE', m_AnimName='BASE', m_bAnimLoop=true, m_LifeTime=2, m_listZVMEventSpeedX={ {m_SpeedX=600} },
                    m_listZVMEventAttack={ {m_DamageTempletName='CUT', m_fRangeMin=-10, m_fRangeMax=10, m_fEventTimeMax=5} } } } } }
            """;
        ZVMDETempletManager.LoadFromLUA(["EFFECTS"], bReload: false);
        for (var i = 0; i < 12; i++)
        {
            AddFighter(lane, i);
        }

        lane.Run(15);

        var end = new StringBuilder();
        foreach (var unit in lane.Game.m_listZVMUnit)
        {
            end.AppendLine($"{unit.m_StateNameNow} {unit.GetNowHP()} {unit.m_UnitSyncData.m_PosX} {unit.m_UnitSyncData.m_TargetUID}");
        }

        Assert.Empty(lane.Tables.Log.Errors);
        // At least one death shows that the fighters really met; two idle battles would be equal
        // too.
        Assert.Contains(lane.Game.m_listZVMUnit, unit => unit.IsDie());
        // Gives later tests on this thread a fresh random source instead of the rest of this
        // seed's sequence.
        PerThreadRandom.Instance = new();
        return end.ToString();
    }

    static void AddFighter(UnitField lane, int number)
    {
        // Even numbers stand on the left for team A, odd ones on the right for team B, each
        // further out: number 0 at -100, number 1 at 120, number 11 at 320.
        var (side, team) = number % 2 == 0 ? (-1, ZVM_TEAM_TYPE.NTT_A1) : (1, ZVM_TEAM_TYPE.NTT_B1);
        // The cool time is a range from 0.2 to 1, and each attack combines a close hit on up to
        // two units with a flying effect.
        lane.Add(
                """
                m_listAttackStateData={ {m_StateName='HIT'} }, m_listStaticBuffData={ {m_BuffStrID='AURA'} },
                m_dicZVMUnitState={ { m_StateName='HIT', m_ZVM_UNIT_STATE_TYPE='NUST_ATTACK', m_ZVM_SKILL_TYPE='NST_ATTACK', m_AnimName='SECOND',
                    m_StateCoolTime={0.2, 1}, m_listZVMEventDamageEffect={ {m_DEName='SHOT', m_fEventTime=0.5} },
                    m_listZVMEventAttack={ {m_DamageTempletName='CUT', m_fRangeMax=120, m_fEventTimeMin=0.3, m_fEventTimeMax=0.3, m_AttackUnitCount=2} } } }
                """,
                x: side * (100 + 20 * number),
                team
            )
            .AddStaticBuffUnit();
    }
}
