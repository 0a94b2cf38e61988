namespace Veltrane.Bench;

/// <summary>The units of <see cref="BenchBattle"/>: one strikes all around, one shoots, one strengthens its friends.</summary>
static class BattleBenchTables
{
    public const int Ship = 10, Map = 1;

    public static readonly int[] Soldiers = [11, 12, 13];

    const string States = """
        m_TargetNearRange=100, m_SeeRange=2000, m_SeeRangeMax=2000, m_SpeedRun=200, m_UnitSizeX=60,
        m_dicZVMUnitState={
            {m_StateName='USN_START', m_ZVM_UNIT_STATE_TYPE='NUST_START', m_AnimName='SECOND', m_AnimEndChangeState='USN_ASTAND'},
            {m_StateName='USN_ASTAND', m_ZVM_UNIT_STATE_TYPE='NUST_ASTAND', m_AnimName='SECOND', m_bAnimLoop=true},
            {m_StateName='USN_RUN', m_ZVM_UNIT_STATE_TYPE='NUST_MOVE', m_AnimName='SECOND', m_bAnimLoop=true, m_bRun=true},
            {m_StateName='USN_DAMAGE_A', m_ZVM_UNIT_STATE_TYPE='NUST_DAMAGE', m_AnimName='SECOND', m_AnimEndChangeState='USN_ASTAND'},
            {m_StateName='USN_DAMAGE_DOWN', m_ZVM_UNIT_STATE_TYPE='NUST_DIE', m_AnimName='SECOND'},
        }
        """;

    const string Attack = "m_ZVM_UNIT_STATE_TYPE='NUST_ATTACK', m_ZVM_SKILL_TYPE='NST_ATTACK', m_AnimName='SECOND', m_AnimEndChangeState='USN_ASTAND'";

    public static void Load()
    {
        var scripts = new ScriptTexts();
        ZVMLua.Source = scripts;
        ZVMAnimDataManager.SetAnimTimeMax("", "", "SECOND", 1);
        ZVMAnimDataManager.SetAnimTimeMax("FX", "FX", "BASE", 0.5f);
        scripts["DAMAGE"] = """
            m_dicDamageTempletStrID = {
                { m_DamageTempletName='CUT', m_fAtkFactor=1, m_BackSpeedX=80, m_ReActType='NRT_NO_ACTION', m_DefenderBuff='POISON' },
                { m_DamageTempletName='SHOT', m_fAtkFactor=0.8, m_ReActType='NRT_DAMAGE_A', m_ReAttackCount=3, m_fReAttackGap=0.1 },
                { m_DamageTempletName='ACID', m_fAtkFactor=0.1 } }
            """;
        ZVMDamageManager.LoadFromLUA(["DAMAGE"], ["DAMAGE"]);
        scripts["LUA_BUFF_TEMPLET"] = """
            m_dicZVMBuffTemplet = {
                { m_BuffID=1, m_BuffStrID='AURA', m_Range=300, m_AffectMasterTeam=true, m_StatType1='NST_DAMAGE_REDUCE_RATE', m_StatValue1=500 },
                { m_BuffID=2, m_BuffStrID='POISON', m_fLifeTime=3, m_bDebuff=true, m_MaxOverlapCount=3, m_DamageTempletStrID='ACID' } }
            """;
        scripts["LUA_BUFF_TEMPLET2"] = scripts["LUA_BUFF_TEMPLET3"] = "m_dicZVMBuffTemplet = {}";
        ZVMBuffManager.LoadFromLUA();
        scripts["EFFECTS"] = """
            m_dicZVMDamageEffectTemplet = { { m_DamageEffectID='SHOT', m_MainEffectName='FX', m_DamageCountMax=3, m_bDamageCountMaxDie=true,
                m_dicZVMState={ { m_StateName='DES_BASE', m_AnimName='BASE', m_bAnimLoop=true, m_LifeTime=2, m_listZVMEventSpeedX={ {m_SpeedX=600} },
                    m_listZVMEventAttack={ {m_DamageTempletName='SHOT', m_fRangeMin=-10, m_fRangeMax=10, m_fEventTimeMax=5} } } } } }
            """;
        ZVMDETempletManager.LoadFromLUA(["EFFECTS"], bReload: false);
        ZVMTempletContainer<ZVMMapTemplet>.Add(
            new() { m_MapID = Map, m_MapStrID = "LANE", m_fMinX = -1000, m_fMaxX = 1000, m_fMinZ = -100, m_fMaxZ = 100 }, map => map.m_MapStrID);

        AddUnit(scripts, 1, "BASE", ZVM_UNIT_TYPE.NUT_SYSTEM, hp: 1, States);
        AddUnit(scripts, Ship, "SHIP", ZVM_UNIT_TYPE.NUT_SHIP, hp: 1e9f, "BASE_UNIT_STR_ID='BASE', m_bNoMove=true");
        AddUnit(scripts, Soldiers[0], "SWORD", ZVM_UNIT_TYPE.NUT_NORMAL, hp: 3_000, $$"""
            BASE_UNIT_STR_ID='BASE', m_listAttackStateData={ {m_StateName='HIT'} }, m_dicZVMUnitState={ { m_StateName='HIT', {{Attack}},
                m_listZVMEventAttack={ {m_DamageTempletName='CUT', m_fRangeMin=-50, m_fRangeMax=150, m_fEventTimeMin=0.3, m_fEventTimeMax=0.3, m_AttackUnitCount=3} } } }
            """);
        AddUnit(scripts, Soldiers[1], "BOW", ZVM_UNIT_TYPE.NUT_NORMAL, hp: 1_500, $$"""
            BASE_UNIT_STR_ID='BASE', m_TargetNearRange=500, m_listAttackStateData={ {m_StateName='HIT', m_fRangeMax=500} }, m_dicZVMUnitState={ { m_StateName='HIT', {{Attack}},
                m_listZVMEventDamageEffect={ {m_DEName='SHOT', m_fEventTime=0.5} } } }
            """);
        AddUnit(scripts, Soldiers[2], "FLAG", ZVM_UNIT_TYPE.NUT_NORMAL, hp: 2_000, $$"""
            BASE_UNIT_STR_ID='BASE', m_listAttackStateData={ {m_StateName='HIT'} }, m_listStaticBuffData={ {m_BuffStrID='AURA'} }, m_dicZVMUnitState={ { m_StateName='HIT', {{Attack}},
                m_listZVMEventAttack={ {m_DamageTempletName='CUT', m_fRangeMax=120, m_fEventTimeMin=0.3, m_fEventTimeMax=0.3, m_AttackUnitCount=1} } } }
            """);
    }

    static void AddUnit(ScriptTexts scripts, int id, string name, ZVM_UNIT_TYPE type, float hp, string columns)
    {
        ZVMTempletContainer<ZVMUnitTempletBase>.Add(
            new()
            {
                m_UnitID = id,
                m_UnitStrID = name,
                m_UnitTempletFileName = name,
                m_ZVM_UNIT_TYPE = type,
                m_ZVM_FIND_TARGET_TYPE = ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY,
            },
            one => one.m_UnitStrID);
        var stats = new ZVMUnitStatTemplet { m_UnitID = id };
        stats.m_StatData.SetStatBase(ZVM_STAT_TYPE.NST_HP, hp);
        stats.m_StatData.SetStatBase(ZVM_STAT_TYPE.NST_ATK, 100);
        ZVMTempletContainer<ZVMUnitStatTemplet>.SetForTest(id, stats);
        scripts[name] = $"ZVMUnitTemplet = {{ {columns} }}";
    }
}
