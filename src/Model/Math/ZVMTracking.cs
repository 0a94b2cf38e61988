namespace Veltrane.Model;

/// <summary>The time of a value that runs to a target; it runs while less than the duration has passed. In seconds.</summary>
public abstract class ZVMTracking
{
    protected const float DefaultIntensity = 3;

    protected float m_fTime;
    protected float m_fDeltaTime;
    protected TRACKING_DATA_TYPE m_eTrackingType = TRACKING_DATA_TYPE.TDT_NORMAL;

    public float GetTime() => m_fTime;

    /// <summary>The time that has passed.</summary>
    public float GetDeltaTime() => m_fDeltaTime;

    public TRACKING_DATA_TYPE GetTrackingType() => m_eTrackingType;

    /// <summary>Leaves the value where it is.</summary>
    public void StopTracking() => m_fDeltaTime = m_fTime;

    protected bool IsRunning => m_fDeltaTime < m_fTime;

    protected void Start(float fTime, TRACKING_DATA_TYPE eTrackingType)
    {
        m_fTime = fTime;
        m_fDeltaTime = 0;
        m_eTrackingType = eTrackingType;
    }

    /// <summary>Moves the time on; the result is how much of the way to the target is behind.</summary>
    protected float Advance(float deltaTime, float intensity = DefaultIntensity)
    {
        m_fDeltaTime += deltaTime;
        return ZVMTrackingFloat.TrackRatio(m_eTrackingType, m_fDeltaTime, m_fTime, intensity);
    }
}
