namespace Veltrane.Model;

/// <summary>What a unit does once something has happened to it often enough: it gives itself a buff, or takes a state.</summary>
public abstract class ZVMHitReaction : EventConditionOwner
{
    /// <summary>Only what happens while it holds is counted.</summary>
    public ZVMEventCondition m_Condition = new();

    /// <summary>In any state, instead of only those in which the unit is free to act.</summary>
    public bool m_bStartAnyTime;

    public string m_StateName = "";
    public string m_BuffStrID = "";

    [OlderColumn("m_BuffLevel")]
    public byte m_BuffStatLevel = 1;

    [OlderColumn("m_BuffLevel")]
    public byte m_BuffTimeLevel = 1;

    /// <summary>How many hits have to count before the reaction comes.</summary>
    public abstract byte NeededCount { get; }

    public sealed override ZVMEventCondition Condition => m_Condition;
}
