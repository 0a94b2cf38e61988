namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMEventSpeedX : ZVMSpeedEvent
{
    /// <summary>Wins over multiplying.</summary>
    public bool m_bAdd;
    public bool m_bMultiply;
    public float m_SpeedX;

    public float GetSpeed(float timeNow, float speedNow) => Ease(timeNow, speedNow, m_SpeedX);
}
