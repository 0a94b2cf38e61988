namespace Veltrane.Model;

/// <summary>Sets the speed along one axis.</summary>
public abstract class ZVMAxisSpeedEvent : ZVMSpeedEvent
{
    /// <summary>Wins over multiplying.</summary>
    public bool m_bAdd;
    public bool m_bMultiply;

    public abstract float GetSpeed(float timeNow, float speedNow);
}
