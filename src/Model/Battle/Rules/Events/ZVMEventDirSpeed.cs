namespace Veltrane.Model;

/// <summary>Speed of a damage effect along its facing.</summary>
[TableRecord]
public sealed partial class ZVMEventDirSpeed : ZVMSpeedEvent
{
    public float m_fDirSpeed;

    public float GetSpeed(float timeNow, float speedNow) => Ease(timeNow, speedNow, m_fDirSpeed);
}
