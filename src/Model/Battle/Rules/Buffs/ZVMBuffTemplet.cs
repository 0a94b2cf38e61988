namespace Veltrane.Model;

/// <summary>One buff or debuff.</summary>
[TableRecord]
public sealed partial class ZVMBuffTemplet : IZVMTemplet
{
    /// <summary>Always positive; a unit holds a buff that an enemy gave it under the negative id.</summary>
    public short m_BuffID;
    public string m_BuffStrID = "";
    public bool m_bDebuff;

    /// <summary>The same for the copies that it spreads.</summary>
    [OlderColumn("m_bDebuff")]
    public bool m_bDebuffSon;

    /// <summary>Dispels pass it over, and it outlives its holder's death.</summary>
    public bool m_bInfinity;

    public float m_fLifeTime = -1;
    public float m_fLifeTimePerLevel;

    /// <summary>Above 0 it spreads to the units this near to whoever gave it.</summary>
    public float m_Range;
    public int m_RangeSonCount = 99999;

    /// <summary>Instead of spreading, it gains a stat level for each unit in range.</summary>
    public bool m_RangeOverlap;

    public bool m_bNoRefresh;
    public byte m_MaxOverlapCount = 1;

    /// <summary>The buff that takes its place at the most stacks.</summary>
    public string m_MaxOverlapBuffStrID = "";

    public bool m_bShipSkillPos;
    public float m_fOffsetX;

    public bool m_bShowBuffIcon = true;
    public bool m_bShowBuffText = true;
    public string m_IconName = "";
    public string m_RangeEffectName = "";
    public string m_MasterEffectName = "";
    public string m_MasterShadowEffectName = "";
    public string m_MasterEffectBoneName = "";
    public string m_SlaveEffectName = "";
    public string m_SlaveShadowEffectName = "";
    public string m_SlaveEffectBoneName = "";
    public bool m_bIgnoreUnitScaleFactor;
    public float m_MasterColorR = -1;
    public float m_MasterColorG = -1;
    public float m_MasterColorB = -1;
    public float m_ColorR = -1;
    public float m_ColorG = -1;
    public float m_ColorB = -1;

    /// <summary>The buff can be given only once in a unit's life.</summary>
    public bool m_bNoReuse;

    /// <summary>Who may hold it. An empty list of allowed ones allows all.</summary>
    public bool m_bAllowBoss = true;
    public List<int> m_listAllowUnitID = [];
    public List<int> m_listIgnoreUnitID = [];
    public List<ZVM_UNIT_STYLE_TYPE> m_listAllowStyleType = [];
    public List<ZVM_UNIT_STYLE_TYPE> m_listIgnoreStyleType = [];
    public List<ZVM_UNIT_ROLE_TYPE> m_listAllowRoleType = [];
    public List<ZVM_UNIT_ROLE_TYPE> m_listIgnoreRoleType = [];
    public bool m_bAllowAirUnit = true;
    public bool m_bAllowLandUnit = true;
    public bool m_bAllowAwaken = true;
    public bool m_bAllowNormal = true;

    /// <summary>Who may take a copy that it spreads.</summary>
    public bool m_bRangeSonAllowBoss = true;
    public List<int> m_listRangeSonAllowUnitID = [];
    public List<int> m_listRangeSonIgnoreUnitID = [];
    public List<ZVM_UNIT_STYLE_TYPE> m_listRangeSonAllowStyleType = [];
    public List<ZVM_UNIT_STYLE_TYPE> m_listRangeSonIgnoreStyleType = [];
    public List<ZVM_UNIT_ROLE_TYPE> m_listRangeSonAllowRoleType = [];
    public List<ZVM_UNIT_ROLE_TYPE> m_listRangeSonIgnoreRoleType = [];
    public bool m_bRangeSonAllowAirUnit = true;
    public bool m_bRangeSonAllowLandUnit = true;
    public bool m_bRangeSonAllowAwaken = true;
    public bool m_bRangeSonAllowNormal = true;

    /// <summary>Works on every holder. Otherwise never on whoever gave it, and on others as the next two say.</summary>
    public bool m_AffectMe = true;

    /// <summary>Works on, and spreads to, the giver's side or its enemies.</summary>
    public bool m_AffectMasterTeam;
    public bool m_AffectMasterEnemyTeam;

    /// <summary>Only units that are deployed in at least this number; the second for copies that it spreads.</summary>
    public int m_AffectMultiRespawnMinCount;
    public int m_AffectSonMultiRespawnMinCount;

    /// <summary>Only units whose deploy cost lies in it; both ends negative: any.</summary>
    public ZVMMinMaxInt m_AffectCostRange = new(-1, -1);
    public AffectSummonType m_eAffectSummonType;

    public byte m_AddAttackUnitCount;
    public float m_fAddAttackRange;
    public ZVM_SUPER_ARMOR_LEVEL m_SuperArmorLevel = ZVM_SUPER_ARMOR_LEVEL.NSAL_NO;
    public StatusSet m_ApplyStatus = [];
    public StatusSet m_ImmuneStatus = [];
    public bool m_bNotDispel;

    /// <summary>What the buff dispels on arrival. The first two are for the copies that it spreads.</summary>
    public bool m_bRangeSonDispelBuff;
    public bool m_bRangeSonDispelDebuff;
    public bool m_bDispelBuff;
    public bool m_bDispelDebuff;

    public bool m_bNotCastSummon;
    public bool m_bIgnoreBlock;

    /// <summary>Shares of damage, and of healing that hurts instead.</summary>
    public float m_fDamageTransfer;
    public float m_fDamageReflection;
    public float m_fHealFeedback;
    public float m_fHealFeedbackPerLevel;

    /// <summary>The barrier's HP are a share of its holder's full HP.</summary>
    public bool m_bBarrierHPRate;
    public float m_fBarrierHP = -1;
    public float m_fBarrierHPPerLevel;
    public string m_BarrierDamageEffectName = "";

    public string m_DamageTempletStrID = "";

    [NotRead, NotCopied]
    public ZVMDamageTemplet? m_ZVMDamageTemplet;

    /// <summary>Share of the HP left that the holder loses on arrival.</summary>
    public float m_fOneTimeHPDamageRate;

    public string m_EventHealStrID = "";

    [NotRead, NotCopied]
    public ZVMEventHeal? m_ZVMEventHeal;

    /// <summary>Its holder's death sets off the die events of whoever gave it.</summary>
    public bool m_bUnitDieEvent;

    public int m_UnitLevel;
    public string m_FinalUnitStateChange = "";
    public string m_FinalBuffStrID = "";

    /// <summary><see cref="GetStat"/> gives the three entries one by one.</summary>
    public ZVM_STAT_TYPE m_StatType1 = ZVM_STAT_TYPE.NST_END;
    public int m_StatValue1;
    public int m_StatFactor1;
    public int m_StatAddPerLevel1;
    public ZVM_STAT_TYPE m_StatType2 = ZVM_STAT_TYPE.NST_END;
    public int m_StatValue2;
    public int m_StatFactor2;
    public int m_StatAddPerLevel2;
    public ZVM_STAT_TYPE m_StatType3 = ZVM_STAT_TYPE.NST_END;
    public int m_StatValue3;
    public int m_StatFactor3;
    public int m_StatAddPerLevel3;

    public enum AffectSummonType : byte
    {
        All,
        SummonOnly,
        SummonNo,
    }

    public int Key => m_BuffID;
}
