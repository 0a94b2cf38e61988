namespace Veltrane.Model;

/// <summary>A buff that a hit gives to, or takes from, the attacker or the unit that is hit. The condition is the attacker's.</summary>
[TableRecord]
public sealed partial class ZVMHitBuff : EventConditionOwner
{
    public ZVMEventCondition m_Condition = new();
    public string m_HitBuff = "";

    [OlderColumn("m_HitBuffBaseLevel")]
    public byte m_HitBuffStatBaseLevel = 1;

    [OlderColumn("m_HitBuffAddLVBySkillLV")]
    public byte m_HitBuffStatAddLVBySkillLV;

    [OlderColumn("m_HitBuffBaseLevel")]
    public byte m_HitBuffTimeBaseLevel = 1;

    [OlderColumn("m_HitBuffAddLVBySkillLV")]
    public byte m_HitBuffTimeAddLVBySkillLV;

    public bool m_bRemove;
    public byte m_HitBuffOverlap = 1;

    public override ZVMEventCondition Condition => m_Condition;

    public bool Validate() => m_HitBuff.Length == 0 || ZVMBuffManager.GetBuffTempletByStrID(m_HitBuff) is not null;
}
