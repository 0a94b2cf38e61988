/*
 * Checks how a unit's written battle file becomes its definition: inheritance from a base unit,
 * shared cooldowns, reloading in place, validation and files that cannot be used. Load registers a
 * unit, writes its file and asks the manager for the result, which is when the text is read.
 * Errors gather in the log of the shared WrittenTables, and several tests compare that log
 * exactly, so an additional message fails them.
 */
namespace Veltrane.Model.Tests;

public sealed class UnitBattleFileTests : IDisposable
{
    /// <summary>
    /// Columns for states that no base supplies. States that override a base state leave them out
    /// and inherit them.
    /// </summary>
    const string Kinds = "m_ZVM_UNIT_STATE_TYPE='NUST_ATTACK', m_ZVM_SKILL_TYPE='NST_ATTACK', m_SuperArmorLevel='NSAL_NO'";

    readonly WrittenTables tables = new();

    public void Dispose() => tables.Dispose();

    [Fact]
    public void A_battle_file_changes_only_what_it_names()
    {
        Load(
            1,
            "BASE",
            $$"""
            m_SpeedRun=200, m_TargetNearRange=150, m_bNoHeal=true,
            m_listAttackStateData={ {m_StateName='A', m_fRangeMax=90}, {m_StateName='B'} },
            m_dicZVMUnitState={
                {m_StateName='A', {{Kinds}}, m_AnimName='SLASH',
                    m_listZVMEventAttack={ {m_fRangeMax=70, m_DamageTempletName='D1'}, {m_fRangeMax=80} } },
                {m_StateName='B', {{Kinds}}, m_listZVMEventHeal={ {m_fHeal=5, m_MaxCount=3} }, m_listZVMEventInvincibleGlobal={ {}, {} } },
            }
            """
        );
        // B and A are listed out of the base's order on purpose, with the new states C and D
        // between and after them, to show that matching goes by name.
        var unit = Load(
            2,
            "UNIT",
            $$"""
            BASE_UNIT_STR_ID='BASE', m_TargetNearRange=60,
            m_dicZVMUnitState={
                {m_StateName='B', m_listZVMEventHeal={ {m_fHeal=7} }, m_listZVMEventInvincibleGlobal={ {m_InvincibleTime=1} } },
                {m_StateName='C', {{Kinds}}, m_StateCoolTime={2,4} },
                {m_StateName='A', m_listZVMEventAttack={ {m_fRangeMax=75} } },
                {m_StateName='D', {{Kinds}}, m_bSleepState=true, m_bStunState=true},
            }
            """
        );

        // The run speed comes from the base and the near range from the unit. Attack B names no
        // range and has 150, the near range of the base where it was written, not the unit's 60.
        Assert.Equal((200f, 60f, 150f), (unit.m_SpeedRun, unit.m_TargetNearRange, unit.m_listAttackStateData[1].m_fRangeMax));
        Assert.Contains(ZVM_UNIT_STATUS_EFFECT.NUSE_NOHEAL, unit.m_listFixedStatusEffect);
        // Overridden states keep the base's place and ID, and new ones follow. The IDs jump from
        // 12 to 15, so they cannot be taken for positions.
        Assert.Equal(
            ["A 11", "B 12", "C 15", "D 16"],
            unit.m_dicZVMUnitState.Values.Select(state => $"{state.m_StateName} {state.m_StateID}")
        );

        var a = unit.GetUnitState("A")!;
        Assert.Equal("SLASH", a.m_AnimName);
        // Attacks merge by position: the first changes its range to 75 and keeps D1, and the
        // second stays as the base wrote it.
        Assert.Equal([(75f, "D1"), (80f, "")], a.m_listZVMEventAttack.Select(attack => (attack.m_fRangeMax, attack.m_DamageTempletName)));
        var b = unit.GetUnitState("B")!;
        // Heals are replaced, not merged: the base's maximum of 3 is gone. The invincibility list
        // likewise shrinks from two entries to one.
        Assert.Equal((7f, 0), (b.m_listZVMEventHeal[0].m_fHeal, b.m_listZVMEventHeal[0].m_MaxCount));
        Assert.Single(b.m_listZVMEventInvincibleGlobal);
        // D asks for both sleep and stun, and stun wins.
        Assert.Equal(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN, unit.GetUnitState("D")!.m_StatusEffectType);
        // The merge must work on copies: the base still has 70 after the unit changed its own to
        // 75.
        Assert.Equal(70, ZVMUnitManager.GetUnitTemplet("BASE")!.GetUnitState("A")!.m_listZVMEventAttack[0].m_fRangeMax);
        Assert.Empty(tables.Log.Errors);
    }

    [Fact]
    public void Attacks_on_land_and_air_cool_down_together()
    {
        var unit = Load(
            1,
            "UNIT",
            $$"""
            m_listAttackStateData={ {m_StateName='A1'}, {m_StateName='A2'} }, m_AirAttackStateData={m_StateName='B1'},
            m_dicZVMUnitState={ {m_StateName='A1', {{Kinds}}, m_StateCoolTime=3}, {m_StateName='A2', {{Kinds}} }, {m_StateName='B1', {{Kinds}} } }
            """
        );
        // Each state links to the other two, the air attack included.
        Assert.Equal(
            ["A2 B1", "A1 B1", "A1 A2"],
            unit.m_dicZVMUnitState.Values.Select(state => string.Join(' ', state.m_listCoolTimeLink))
        );
        // All three hold the very same object, so A1's 3 seconds also apply to A2 and B1, which
        // name no cooldown.
        Assert.All(unit.m_dicZVMUnitState.Values, state => Assert.Same(unit.GetUnitState("A1")!.m_StateCoolTime, state.m_StateCoolTime));
        Assert.Equal(3, unit.GetUnitState("B1")!.m_StateCoolTime.m_Max);
        // IDs count from 11 here, so 13 is B1.
        Assert.Equal(ZVM_UNIT_ATTACK_STATE_TYPE.AIR_ATTACK, unit.GetAttackStateType(13));
    }

    [Fact]
    public void A_reload_fills_the_definition_that_battles_hold()
    {
        var unit = Load(1, "UNIT", $"m_SpeedRun=1, m_dicZVMUnitState={{ {{m_StateName='A', {Kinds}, m_fAnimSpeed=2}} }}");
        // Taken before the reload, like a reference held by a battle that is under way.
        var state = unit.GetUnitState("A")!;
        tables["UNIT"] = $"ZVMUnitTemplet = {{ m_SpeedRun=5, m_dicZVMUnitState={{ {{m_StateName='A', {Kinds}, m_fAnimSpeed=3}} }} }}";
        ZVMUnitManager.LoadFromLUA_LUA_UNIT_TEMPLET(unit.m_UnitTempletBase!, bReload: true);
        // The reload has to write into the existing objects. A new definition would leave battles
        // with the old speeds of 1 and 2.
        Assert.Same(unit, ZVMUnitManager.GetUnitTemplet(1));
        Assert.Equal((5f, 3f), (unit.m_SpeedRun, state.m_fAnimSpeed));
    }

    [Fact]
    public void Validation_names_what_leads_nowhere()
    {
        var unit = Load(
            1,
            "UNIT",
            $$"""
            m_DyingState='A', m_listStaticBuffData={ {m_BuffStrID='NO_BUFF'} },
            m_dicZVMUnitState={ {m_StateName='A', {{Kinds}}, m_AnimEndChangeState='GONE',
                m_listZVMEventBuff={ {m_Condition={m_SkillStrID='NO_SKILL'} } },
                m_listZVMEventRespawn={ {m_UnitStrID='NOBODY'} } } }
            """
        );
        // m_DyingState names an existing state and adds no line. The buff, the follow-up state,
        // the skill and the unit named in the file lead nowhere and give one line each, in this
        // order. The last two say in Korean that the skill or unit ID in that event is wrong.
        unit.Validate();
        Assert.Equal(
            [
                "[UnitTemplet] m_listStaticBuffData is invalid. UnitStrID [UNIT], StaticBuffDataStrID [NO_BUFF]",
                "[UnitTemplet] A.m_AnimEndChangeState leads to a missing state GONE. filename:UNIT UnitStrID:UNIT",
                "[EventCondition] [1]UNIT 유닛의 ZVMEventBuff에있는 스킬아이디 (NO_SKILL)가 잘못되었습니다.",
                "[EventCondition] [1]UNIT 유닛의 ZVMEventRespawn에있는 유닛아이디 (NOBODY)가 잘못되었습니다.",
            ],
            tables.Log.Errors
        );
    }

    [Fact]
    public void A_file_that_contradicts_itself_leaves_no_definition()
    {
        WrittenTables.AddUnit(1, "UNIT");
        // The same state is named by an attack and by the skill. Such a file gives null and one
        // error, not a partly filled definition.
        tables["UNIT"] = "ZVMUnitTemplet = { m_listAttackStateData={ {m_StateName='A'} }, m_SkillStateData={m_StateName='A'} }";
        Assert.Null(ZVMUnitManager.GetUnitTemplet("UNIT"));
        Assert.Equal(
            "[UnitTemplet] skill state 로딩 오류. exception:two attacks name the state A filename:UNIT ZVMUnitTemplet.m_SkillStateData",
            Assert.Single(tables.Log.Errors)
        );
    }

    [Fact]
    public void Base_units_in_a_circle_are_reported_and_still_load()
    {
        // Both units are registered and written before either is asked for, because reading XX
        // leads to YY.
        WrittenTables.AddUnit(1, "XX");
        WrittenTables.AddUnit(2, "YY");
        tables["XX"] = "ZVMUnitTemplet = { BASE_UNIT_STR_ID='YY', m_SpeedRun=1 }";
        tables["YY"] = "ZVMUnitTemplet = { BASE_UNIT_STR_ID='XX', m_SpeedRun=2 }";
        // Each keeps the speed of its own file, and the circle is reported once for the pair.
        Assert.Equal((1f, 2f), (ZVMUnitManager.GetUnitTemplet("XX")!.m_SpeedRun, ZVMUnitManager.GetUnitTemplet("YY")!.m_SpeedRun));
        Assert.Contains("leads back to the unit", Assert.Single(tables.Log.Errors));
    }

    /// <summary>
    /// The text must be in place before the manager is asked. The columns are the inside of the
    /// table, without its braces.
    /// </summary>
    ZVMUnitTemplet Load(int id, string strID, string columns)
    {
        WrittenTables.AddUnit(id, strID);
        tables[strID] = $"ZVMUnitTemplet = {{ {columns} }}";
        return ZVMUnitManager.GetUnitTemplet(strID)!;
    }
}
