namespace Veltrane.Model;

public sealed partial class ZVMDamageTemplet
{
    List<ZVMHitBuff>? attackerBuffs;
    List<ZVMHitBuff>? defenderBuffs;

    /// <summary>All that a hit gives or takes, first the buff that has columns of its own.</summary>
    public List<ZVMHitBuff> AttackerBuffs =>
        attackerBuffs ??= Join(
            m_AttackerBuff,
            m_AttackerBuffStatBaseLevel,
            m_AttackerBuffStatAddLVBySkillLV,
            m_AttackerBuffTimeBaseLevel,
            m_AttackerBuffTimeAddLVBySkillLV,
            m_listAttackerHitBuff
        );

    /// <inheritdoc cref="AttackerBuffs"/>
    public List<ZVMHitBuff> DefenderBuffs =>
        defenderBuffs ??= Join(
            m_DefenderBuff,
            m_DefenderBuffStatBaseLevel,
            m_DefenderBuffStatAddLVBySkillLV,
            m_DefenderBuffTimeBaseLevel,
            m_DefenderBuffTimeAddLVBySkillLV,
            m_listDefenderHitBuff
        );

    /// <summary>To be called after a change of the columns from which the two lists are made.</summary>
    void ForgetJoinedBuffs() => (attackerBuffs, defenderBuffs) = (null, null);

    static List<ZVMHitBuff> Join(
        string buffStrID,
        byte statLevel,
        byte statLevelPerSkillLevel,
        byte timeLevel,
        byte timeLevelPerSkillLevel,
        List<ZVMHitBuff> others
    )
    {
        if (buffStrID.Length == 0)
        {
            return others;
        }

        var own = new ZVMHitBuff
        {
            m_HitBuff = buffStrID,
            m_HitBuffStatBaseLevel = statLevel,
            m_HitBuffStatAddLVBySkillLV = statLevelPerSkillLevel,
            m_HitBuffTimeBaseLevel = timeLevel,
            m_HitBuffTimeAddLVBySkillLV = timeLevelPerSkillLevel,
        };
        return [own, .. others];
    }
}
