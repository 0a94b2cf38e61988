namespace Veltrane.Model;

/// <summary>Gives a buff, or takes it away.</summary>
[TableRecord]
public sealed partial class ZVMEventBuff : ZVMRangeEvent
{
    public string m_BuffStrID = "";
    public bool m_BuffRemove;

    /// <summary>The buff ends with the giver's state.</summary>
    public bool m_StateEndRemove;

    [OlderColumn("m_BuffLevel")]
    public byte m_BuffStatLevel = 1;

    [OlderColumn("m_BuffLevelPerSkillLevel")]
    public byte m_BuffStatLevelPerSkillLevel;

    [OlderColumn("m_BuffLevel")]
    public byte m_BuffTimeLevel = 1;

    /// <summary>Takes the place of the time level, instead of adding to it.</summary>
    [OlderColumn("m_BuffLevelPerSkillLevel")]
    public byte m_BuffTimeLevelPerSkillLevel;

    /// <summary>For whoever hits the unit in this state, not for the event's time.</summary>
    public bool m_bReflection;

    [NotRead]
    public int m_Overlap = 1;

    /// <summary>False, after an error line, for more stacks than a buff can have.</summary>
    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        LoadFields(cZVMLua);
        return BuffOverlap.Read(cZVMLua, ref m_Overlap, nameof(ZVMEventBuff), m_BuffStrID);
    }

    public bool Validate() => m_BuffStrID.Length == 0 || ZVMBuffManager.GetBuffTempletByStrID(m_BuffStrID) is not null;
}
