namespace Veltrane.Model;

/// <summary>What a unit gets for a kill.</summary>
[TableRecord]
public sealed partial class ZVMKillFeedBack : EventConditionOwner
{
    public ZVMEventCondition m_Condition = new();

    /// <summary>Cooldowns of the first skill and hyper skill are cut to at most this; 0: not.</summary>
    public float m_fSkillCoolTime;
    public float m_fHyperSkillCoolTime;

    public float m_fSkillCoolTimeAdd;
    public float m_fHyperSkillCoolTimeAdd;

    /// <summary>Share of its full HP that the killer heals.</summary>
    public float m_fHPRate;

    public string m_BuffName = "";

    [OlderColumn("m_BuffLevel")]
    public byte m_BuffStatLevel = 1;

    [OlderColumn("m_BuffLevel")]
    public byte m_BuffTimeLevel = 1;

    public override ZVMEventCondition Condition => m_Condition;
}
