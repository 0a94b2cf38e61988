namespace Veltrane.Model;

/// <summary>What a hit does besides its damage.</summary>
[TableRecord]
public sealed partial class ZVMDamageTemplet
{
    [NotRead]
    public ZVMDamageTempletBase m_DamageTempletBase = new();

    /// <summary>False while only the base half is loaded.</summary>
    [NotRead, NotCopied]
    public bool luaDataloaded;

    public ZVM_REACT_TYPE m_ReActType = ZVM_REACT_TYPE.NRT_NO_ACTION;

    /// <summary>The strongest super armour that the hit breaks through.</summary>
    public ZVM_SUPER_ARMOR_LEVEL m_CrashSuperArmorLevel = ZVM_SUPER_ARMOR_LEVEL.NSAL_NO;
    public bool m_bCanRevenge;

    public float m_BackSpeedKeepTimeX;
    public float m_BackSpeedKeepTimeZ;
    public float m_BackSpeedKeepTimeJumpY;
    public float m_BackSpeedX = -1;
    public float m_BackSpeedZ = -1;
    public float m_BackSpeedJumpY = -1;

    public int m_ReAttackCount = 1;
    public float m_fReAttackGap;

    public float m_fStopReserveTimeAtk;
    public float m_fStopReserveTimeDef;
    public float m_fStopTimeAtk;
    public float m_fStopTimeDef;
    public float m_fCameraCrashGap;
    public float m_fCameraCrashTime;

    public bool m_bCrashBarrier;
    public float m_fFeedbackBarrier;

    public float m_fStunTime;
    public HashSet<ZVM_UNIT_STYLE_TYPE> m_StunIgnoreStyleType = [];
    public HashSet<ZVM_UNIT_STYLE_TYPE> m_StunAllowStyleType = [];

    /// <summary>Seconds added to the cooldowns of the unit that is hit.</summary>
    public float m_fCoolTimeDamage;
    public HashSet<ZVM_UNIT_STYLE_TYPE> m_CoolTimeDamageIgnoreStyleType = [];
    public HashSet<ZVM_UNIT_STYLE_TYPE> m_CoolTimeDamageAllowStyleType = [];

    [NotRead]
    public ZVM_UNIT_STATUS_EFFECT m_ApplyStatusEffect;
    public float m_fApplyStatusTime;
    public HashSet<ZVM_UNIT_STYLE_TYPE> m_StatusIgnoreStyleType = [];
    public HashSet<ZVM_UNIT_STYLE_TYPE> m_StatusAllowStyleType = [];

    /// <summary>Kills whoever has a smaller share of HP left, but no ships or bosses; 0: never.</summary>
    public float m_fInstantKillHPRate;

    /// <summary>Awakened units too. A flag, whatever the name says.</summary>
    public bool m_fInstantKillAwaken = true;

    public string m_HitSoundName = "";
    public float m_fLocalVol = 1;
    public string m_HitEffect = "AB_fx_hit_b_blue_small";
    public string m_HitEffectAnimName = "BASE";
    public float m_fHitEffectRange = 50;
    public float m_fHitEffectOffsetZ = 50;
    public bool m_bHitEffectLand;

    /// <summary>Without a name, units in the air show the other effect.</summary>
    public string m_HitEffectAir = "AB_fx_hit_b_blue_small";
    public string m_HitEffectAirAnimName = "BASE";
    public float m_fHitEffectAirRange = 50;
    public float m_fHitEffectAirOffsetZ;

    public string m_AttackerStateChange = "";

    public string m_AttackerBuff = "";

    [OlderColumn("m_AttackerBuffBaseLevel")]
    public byte m_AttackerBuffStatBaseLevel = 1;

    [OlderColumn("m_AttackerBuffAddLVBySkillLV")]
    public byte m_AttackerBuffStatAddLVBySkillLV;

    [OlderColumn("m_AttackerBuffBaseLevel")]
    public byte m_AttackerBuffTimeBaseLevel = 1;

    [OlderColumn("m_AttackerBuffAddLVBySkillLV")]
    public byte m_AttackerBuffTimeAddLVBySkillLV;

    public string m_DefenderBuff = "";

    [OlderColumn("m_DefenderBuffBaseLevel")]
    public byte m_DefenderBuffStatBaseLevel = 1;

    [OlderColumn("m_DefenderBuffAddLVBySkillLV")]
    public byte m_DefenderBuffStatAddLVBySkillLV;

    [OlderColumn("m_DefenderBuffBaseLevel")]
    public byte m_DefenderBuffTimeBaseLevel = 1;

    [OlderColumn("m_DefenderBuffAddLVBySkillLV")]
    public byte m_DefenderBuffTimeAddLVBySkillLV;

    /// <summary>Timed statuses go first, then buffs at random.</summary>
    public byte m_DeleteBuffCount;
    public bool m_DeleteConfuseBuff;

    public List<ZVMHitBuff> m_listAttackerHitBuff = [];
    public List<ZVMHitBuff> m_listDefenderHitBuff = [];
    public ZVMKillFeedBack m_ZVMKillFeedBack = new();

    [NotRead]
    public ZVMEventMove? m_EventMove;

    /// <summary>Reads the templet's row; the base half has its own.</summary>
    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        luaDataloaded = true;
        LoadFields(cZVMLua);
        ForgetJoinedBuffs();
        cZVMLua.GetDataEnum(nameof(m_ApplyStatusEffect), out m_ApplyStatusEffect);
        if (!cZVMLua.OpenTable("m_ZVMEventMove"))
        {
            return true;
        }

        m_EventMove = new();
        m_EventMove.LoadFromLUA(cZVMLua);
        return cZVMLua.CloseTable();
    }

    public void DeepCopyFromSource(ZVMDamageTemplet source)
    {
        CopyFields(source);
        ForgetJoinedBuffs();
    }
}
