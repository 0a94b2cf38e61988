namespace Veltrane.Model;

/// <summary>One attack and what it has hit so far.</summary>
public sealed class ZVMDamageInst : ZVMObjectPoolData
{
    public ZVMDamageTemplet? m_Templet;
    public ZVMEventAttack? m_EventAttack;

    // What came of the last hit.
    public bool m_bEvade;
    public ZVM_REACT_TYPE m_ReActResult;

    /// <summary>Hit since the attack's window opened.</summary>
    public List<short> m_listHitUnit = [];

    /// <summary>Hits counted so far. A defender's stat can make one hit count as several.</summary>
    public int m_AttackCount;

    /// <summary>The hit that repeats was over the attack's limit of units.</summary>
    public bool m_bReAttackCountOver;
    public int m_ReAttackCount;

    /// <summary>Seconds until the next repetition.</summary>
    public float m_fReAttackGap;

    public ZVM_TEAM_TYPE m_AttackerTeamType;
    public ZVM_REACTOR_TYPE m_AttackerType;

    /// <summary>The unit that attacks, or the master of the effect that does.</summary>
    public short m_AttackerGameUnitUID;
    public short m_AttackerEffectUID;
    public short m_DefenderUID;

    // The attacker as it was at the last hit.
    public float m_AttackerPosX;
    public float m_AttackerPosZ;
    public float m_AttackerPosJumpY;
    public bool m_bAttackerRight;
    public bool m_bAttackerAwaken;
    public byte m_AttackerAddAttackUnitCount;

    /// <summary>Buffs given since the window opened.</summary>
    public byte m_AtkBuffCount;
    public byte m_DefBuffCount;

    public ZVMUnitSkillTemplet? m_AttackerUnitSkillTemplet;

    public ZVMDamageInst() => m_ZVM_OBJECT_POOL_TYPE = ZVM_OBJECT_POOL_TYPE.NOPT_ZVMDamageInst;

    public void Init()
    {
        m_Templet = null;
        m_EventAttack = null;
        m_bEvade = false;
        m_ReActResult = ZVM_REACT_TYPE.NRT_INVALID;
        m_listHitUnit.Clear();
        m_AttackCount = 0;
        m_bReAttackCountOver = false;
        m_ReAttackCount = 0;
        m_fReAttackGap = 0;
        m_AttackerTeamType = ZVM_TEAM_TYPE.NTT_INVALID;
        m_AttackerType = ZVM_REACTOR_TYPE.NRT_INVALID;
        m_AttackerGameUnitUID = 0;
        m_AttackerEffectUID = 0;
        m_DefenderUID = 0;
        m_AttackerPosX = m_AttackerPosZ = m_AttackerPosJumpY = 0;
        m_bAttackerRight = false;
        m_bAttackerAwaken = false;
        m_AttackerAddAttackUnitCount = 0;
        m_AtkBuffCount = m_DefBuffCount = 0;
        m_AttackerUnitSkillTemplet = null;
    }

    public override void Close() => Init();

    /// <summary>Copies all but the counts of buffs given.</summary>
    public void DeepCopyFromSource(ZVMDamageInst source)
    {
        m_Templet = source.m_Templet;
        m_EventAttack = source.m_EventAttack;
        m_bEvade = source.m_bEvade;
        m_ReActResult = source.m_ReActResult;
        m_listHitUnit.Clear();
        m_listHitUnit.AddRange(source.m_listHitUnit);
        m_AttackCount = source.m_AttackCount;
        m_bReAttackCountOver = source.m_bReAttackCountOver;
        m_ReAttackCount = source.m_ReAttackCount;
        m_fReAttackGap = source.m_fReAttackGap;
        m_AttackerTeamType = source.m_AttackerTeamType;
        m_AttackerType = source.m_AttackerType;
        m_AttackerGameUnitUID = source.m_AttackerGameUnitUID;
        m_AttackerEffectUID = source.m_AttackerEffectUID;
        m_DefenderUID = source.m_DefenderUID;
        m_AttackerPosX = source.m_AttackerPosX;
        m_AttackerPosZ = source.m_AttackerPosZ;
        m_AttackerPosJumpY = source.m_AttackerPosJumpY;
        m_bAttackerRight = source.m_bAttackerRight;
        m_bAttackerAwaken = source.m_bAttackerAwaken;
        m_AttackerAddAttackUnitCount = source.m_AttackerAddAttackUnitCount;
        m_AttackerUnitSkillTemplet = source.m_AttackerUnitSkillTemplet;
    }
}
