namespace Veltrane.Model;

/// <summary>Holds from one time to another, both included.</summary>
public abstract class ZVMWindowEvent : ZVMTimedEvent
{
    public float m_fEventTimeMin;
    public float m_fEventTimeMax;
}
