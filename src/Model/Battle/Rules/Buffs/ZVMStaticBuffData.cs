namespace Veltrane.Model;

/// <summary>
/// A buff that a unit has from its arrival on, or that it puts on whoever hits it. The condition is the owner's.
/// </summary>
[TableRecord]
public sealed partial class ZVMStaticBuffData : EventConditionOwner
{
    public ZVMEventCondition m_Condition = new();
    public string m_BuffStrID = "";

    [OlderColumn("m_BuffLevel")]
    public byte m_BuffStatLevel = 1;

    [OlderColumn("m_BuffLevel")]
    public byte m_BuffTimeLevel = 1;

    /// <summary>Given again every so many seconds; 0 or less: once.</summary>
    public float m_fRebuffTime = -1;

    /// <summary>Within this distance others take it too: allies, enemies or both.</summary>
    public float m_fRange;
    public bool m_bMyTeam;
    public bool m_bEnemy;

    public override ZVMEventCondition Condition => m_Condition;

    public bool Validate() => m_BuffStrID.Length == 0 || ZVMBuffManager.GetBuffTempletByStrID(m_BuffStrID) is not null;
}
