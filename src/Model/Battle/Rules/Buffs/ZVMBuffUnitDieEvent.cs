namespace Veltrane.Model;

/// <summary>What a unit gets when one that carries its buff dies. The condition is that of the unit that gave the buff.</summary>
[TableRecord]
public sealed partial class ZVMBuffUnitDieEvent : EventConditionOwner
{
    public ZVMEventCondition m_Condition = new();
    public string m_BuffStrID = "";

    /// <summary>Cooldowns are cut to at most this; 0: not.</summary>
    public float m_fSkillCoolTime;
    public float m_fHyperSkillCoolTime;

    public float m_fSkillCoolTimeAdd;
    public float m_fHyperSkillCoolTimeAdd;
    public float m_fHPRate;
    public string m_OutBuffStrID = "";

    [OlderColumn("m_OutBuffLevel")]
    public byte m_OutBuffStatLevel = 1;

    [OlderColumn("m_OutBuffLevel")]
    public byte m_OutBuffTimeLevel = 1;

    /// <summary>Stacks added; a negative number takes stacks away.</summary>
    [NotRead]
    public int m_Overlap = 1;

    [NotRead]
    public List<ZVMEventRespawn> m_listZVMEventRespawn = [];

    [NotRead]
    public List<ZVMEventDamageEffect> m_listZVMEventDamageEffect = [];

    [NotRead]
    public List<ZVMEventCost> m_listZVMEventCost = [];

    public override ZVMEventCondition Condition => m_Condition;

    /// <summary>False for more stacks than a buff can have; the events are then left out.</summary>
    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        LoadFields(cZVMLua);
        if (!BuffOverlap.Read(cZVMLua, ref m_Overlap, nameof(ZVMBuffUnitDieEvent), m_BuffStrID))
        {
            return false;
        }

        cZVMLua.ReadRecords(nameof(m_listZVMEventRespawn), m_listZVMEventRespawn);
        cZVMLua.ReadRecords(nameof(m_listZVMEventDamageEffect), m_listZVMEventDamageEffect);
        cZVMLua.ReadRecords(nameof(m_listZVMEventCost), m_listZVMEventCost);
        return true;
    }
}
