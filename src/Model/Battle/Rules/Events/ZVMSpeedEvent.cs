namespace Veltrane.Model;

/// <summary>Sets the speed along an axis while its window is open, or when the state ends.</summary>
public abstract class ZVMSpeedEvent : ZVMWindowEvent
{
    /// <summary>Eases from the speed of the last frame to the value.</summary>
    public bool m_bFade;

    public bool m_bStateEndTime;

    /// <summary>Outside the window the result lies before the old speed or beyond the new one.</summary>
    protected float Ease(float time, float speed, float value) =>
        m_bFade && !m_fEventTimeMin.IsNearlyEqual(m_fEventTimeMax)
            ? speed + (value - speed) * (time - m_fEventTimeMin) / (m_fEventTimeMax - m_fEventTimeMin)
            : value;
}
