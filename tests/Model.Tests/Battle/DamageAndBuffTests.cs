/*
 * Checks how damage and buff templates are built from tables and what they work out from their
 * columns. The tables are written as text into WrittenTables, loaded through the static managers
 * and then looked up by name or ID, while problems are collected in tables.Log. Formula tests need
 * no tables and fill the templates directly. Dispose releases the written tables after each test.
 */
namespace Veltrane.Model.Tests;

public sealed class DamageAndBuffTests : IDisposable
{
    readonly WrittenTables tables = new();

    public void Dispose() => tables.Dispose();

    [Fact]
    public void Two_tables_make_a_damage_templet()
    {
        LoadDamage(
            [
                "{m_DamageTempletName='HIT', m_fAtkFactor=1}, {m_DamageTempletName='LONELY'}",
                "{m_DamageTempletName='SLASH'}, {m_DamageTempletName='X'}, {m_DamageTempletName='HIT', m_fAtkFactor=2}",
            ],
            [
                """
                { m_DamageTempletName='HIT', m_fStunTime=1, m_StunAllowStyleType={'NUST_SOLDIER'}, m_ApplyStatusEffect='NUSE_FEAR',
                    m_AttackerBuffBaseLevel=3, m_AttackerBuffTimeBaseLevel=5 },
                { m_DamageTempletName='SLASH' }, { m_DamageTempletName='X' }
                """,
                "{m_DamageTempletName='HIT', m_ZVMEventMove={m_OffsetX=9}}, {m_DamageTempletName='NOBODY'}",
            ]
        );

        var hit = ZVMDamageManager.GetTempletByStrID("HIT")!;
        // HIT has a row in both base tables and both template tables, yet all lookups lead to one
        // object.
        Assert.Same(hit, ZVMDamageManager.GetTempletByID(2));
        Assert.Same(hit, ZVMDamageManager.GetTempletByID(4));
        // The second base row replaces the factor 1 with 2, and the second template row adds the
        // move offset 9.
        Assert.Equal((2f, 9f), (hit.m_DamageTempletBase.m_fAtkFactor, hit.m_EventMove!.m_OffsetX));
        Assert.Equal((3, 5), (hit.m_AttackerBuffStatBaseLevel, hit.m_AttackerBuffTimeBaseLevel));
        // A later row keeps the time, but not the styles and the status.
        Assert.Equal((1f, 0, ZVM_UNIT_STATUS_EFFECT.NUSE_NONE), (hit.m_fStunTime, hit.m_StunAllowStyleType.Count, hit.m_ApplyStatusEffect));
        // The stun time is still 1 and no style list limits it any more, so even a null target
        // passes; no cooltime damage was set, so that check fails.
        Assert.Equal((true, false), (hit.CanApplyStun(null), hit.CanApplyCooltimeDamage(null)));
        // Each half without its partner is reported once: NOBODY has no base row and LONELY has no
        // template row. SLASH and X have both and stay silent.
        Assert.Equal(
            [
                "[DamageTemplet:NOBODY] 데미지템플릿은 있으나 데미지템플릿베이스가 없습니다. filename:TEMPLET1 m_dicDamageTempletStrID[2]",
                "[DamageTemplet:LONELY] 데미지템플릿베이스는 있으나 데미지템플릿이 없습니다.",
            ],
            tables.Log.Errors
        );
    }

    [Fact]
    public void A_copied_hit_gives_the_buffs_of_its_source()
    {
        var copy = new ZVMDamageTemplet { m_DefenderBuff = "CHILL" };
        // Reads the list once before the copy, so a list remembered from CHILL would show up in
        // the last assertion.
        Assert.Single(copy.DefenderBuffs);
        copy.DeepCopyFromSource(new() { m_DefenderBuff = "BURN", m_listDefenderHitBuff = [new() { m_HitBuff = "SMOKE" }] });
        Assert.Equal(["BURN", "SMOKE"], copy.DefenderBuffs.Select(static buff => buff.m_HitBuff));
    }

    [Fact]
    public void Buffs_are_found_by_either_sign_and_know_their_statuses()
    {
        tables.LoadBuffs(
            """
            { m_BuffID=7, m_BuffStrID='SEVEN', m_bDebuff=true, m_DamageTempletStrID='A',
                m_ApplyStatus={'NUSE_STUN'}, m_bStun=true, m_bImmuneSleep=true, m_bImmuneBarrier=true },
            { m_BuffID=8, m_BuffStrID='EIGHT', m_bDebuff=true, m_bDebuffSon=false }
            """
        );
        var seven = ZVMBuffManager.GetBuffTempletByID(-7)!;
        Assert.Same(seven, ZVMBuffTemplet.Find("SEVEN"));
        // The stun is given twice, by list and by flag, but counts once. The second status is
        // NUSE_NULLIFY_BARRIER, which comes from m_bImmuneBarrier, whereas m_bImmuneSleep goes to
        // the immunities.
        Assert.Equal(2, seven.m_ApplyStatus.Count);
        Assert.Equal(
            (false, true, true),
            (
                seven.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP),
                seven.HasImmuneStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP),
                seven.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_NULLIFY_BARRIER)
            )
        );
        // Without its own column m_bDebuffSon follows m_bDebuff, as in SEVEN; EIGHT turns it off
        // explicitly.
        Assert.Equal((true, false), (seven.m_bDebuffSon, ZVMBuffTemplet.Find("EIGHT")!.m_bDebuffSon));
        Assert.Empty(tables.Log.Errors);
    }

    [Fact]
    public void Levels_and_stacks_raise_what_a_buff_does()
    {
        var buff = new ZVMBuffTemplet { m_fLifeTime = 5, m_fLifeTimePerLevel = 1.5f };
        // Levels count from 1: level 3 gives 5 + 2 * 1.5 = 8, and level 0 still gives 5 rather
        // than 3.5.
        Assert.Equal((8f, 5f), (buff.GetLifeTimeMax(3), buff.GetLifeTimeMax(0)));
        var barrier = new ZVMBuffTemplet
        {
            m_bBarrierHPRate = true,
            m_fBarrierHP = 0.1f,
            m_fBarrierHPPerLevel = 0.05f,
        };
        // The rate at level 2 is 0.1 + 0.05 = 0.15, which makes 1500 of 10000 HP; the extra 0.2
        // raises that to 1800.
        Assert.Equal(1800, barrier.GetBarrierHPMax(10000, 0.2f, 2), 0.01);
        // A template without a barrier answers -1, which keeps it apart from a barrier of 0.
        Assert.Equal(-1, new ZVMBuffTemplet().GetBarrierHPMax(10000, 0, 1));

        var stat = new BuffStat(ZVM_STAT_TYPE.NST_ATK, Value: 500, Factor: 0, AddPerLevel: 100);
        // Level 3 makes 500 + 2 * 100 = 700, two stacks double it, and dividing by 10000 gives
        // 0.14. The step per level does not touch a factor of 0.
        Assert.Equal((0.14f, 0f), (stat.GetValue(3, 2), stat.GetFactor(3, 2)));
    }

    [Fact]
    public void A_buff_that_names_itself_is_reported_and_ends()
    {
        tables.LoadBuffs("{ m_BuffID=1, m_BuffStrID='RING', m_FinalBuffStrID='RING', m_MaxOverlapCount=3, m_MaxOverlapBuffStrID='RING' }");
        var ring = ZVMBuffTemplet.Find("RING")!;
        // Both names that point back to the buff itself are emptied, so it cannot follow or
        // replace itself without end.
        Assert.Equal(("", ""), (ring.m_FinalBuffStrID, ring.m_MaxOverlapBuffStrID));
        // One of the two reports goes to the errors and the other is the last line among the
        // remaining messages.
        string[] told = [Assert.Single(tables.Log.Errors), tables.Log.Others[^1]];
        Assert.All(told, static line => Assert.EndsWith("m_BuffStrID [RING] filename:LUA_BUFF_TEMPLET m_dicZVMBuffTemplet[1]", line));
    }

    /// <summary>
    /// Writes each string as a table of its own and loads them in the order given, which matters
    /// because later rows change earlier ones. A base row and a template row belong together when
    /// their m_DamageTempletName is the same.
    /// </summary>
    void LoadDamage(string[] bases, string[] templets)
    {
        for (var i = 0; i < bases.Length; i++)
        {
            tables[$"BASE{i}"] = $"m_dicDamageTempletStrID = {{ {bases[i]} }}";
        }

        for (var i = 0; i < templets.Length; i++)
        {
            tables[$"TEMPLET{i}"] = $"m_dicDamageTempletStrID = {{ {templets[i]} }}";
        }

        ZVMDamageManager.LoadFromLUA(bases.Select((_, i) => $"BASE{i}"), templets.Select((_, i) => $"TEMPLET{i}"));
    }
}
