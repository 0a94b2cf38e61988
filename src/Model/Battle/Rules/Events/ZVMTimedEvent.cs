namespace Veltrane.Model;

/// <summary>
/// Something that happens at a moment of a unit's or damage effect's state, if its condition holds. Times are seconds.
/// </summary>
public abstract class ZVMTimedEvent : EventConditionOwner
{
    public ZVMEventCondition m_Condition = new();

    /// <summary>The times are read on the animation's clock, which runs faster or slower and restarts with each loop.</summary>
    public bool m_bAnimTime = true;

    public sealed override ZVMEventCondition Condition => m_Condition;
}
