namespace Veltrane.Model;

/// <summary>Happens once in a state, or once in each loop of its animation.</summary>
public abstract class ZVMOneTimeEvent : ZVMTimedEvent
{
    public float m_fEventTime;

    /// <summary>Happens when the state ends, and not at its time.</summary>
    public bool m_bStateEndTime;
}
