/*
 * Runs a 3D vector from its present value to a target, with a pause. SetTracking starts the run,
 * and each Update moves the base class's clock and blends start and target by one ratio for all
 * three axes. While paused, neither the clock nor the value moves, so the run goes on later from
 * the same place.
 */
namespace Veltrane.Model;

public sealed class ZVMTrackingVector3 : ZVMTracking
{
    ZVMVector3 m_NowValue;
    ZVMVector3 m_BeforeValue;
    ZVMVector3 m_StartValue;
    ZVMVector3 m_TargetValue;
    bool m_bPause;

    public void SetTracking(ZVMVector3 targetVal, float fTime, TRACKING_DATA_TYPE eTrackingType)
    {
        m_StartValue = m_NowValue;
        m_TargetValue = targetVal;
        // A new run lifts a pause left from the one before.
        m_bPause = false;
        Start(fTime, eTrackingType);
    }

    public void SetTracking(float fX, float fY, float fZ, float fTime, TRACKING_DATA_TYPE eTrackingType) =>
        SetTracking(new(fX, fY, fZ), fTime, eTrackingType);

    public void SetNowValue(float fX, float fY, float fZ)
    {
        m_NowValue = m_TargetValue = new(fX, fY, fZ);
        StopTracking();
    }

    public void SetPause(bool bSet) => m_bPause = bSet;

    public bool GetPause() => m_bPause;

    public void Update(float deltaTime)
    {
        // Time passed during a pause is dropped, not caught up afterwards.
        if (!IsRunning || m_bPause)
        {
            return;
        }

        var ratio = Advance(deltaTime);
        m_BeforeValue = m_NowValue;
        m_NowValue = m_StartValue + (m_TargetValue - m_StartValue) * ratio;
        if (IsRunning)
        {
            return;
        }

        StopTracking();
        // Replaces the blended value, which may lie off the target, and makes GetDelta 0.
        m_NowValue = m_BeforeValue = m_TargetValue;
    }

    /// <summary>
    /// Stays true during a pause, since only the clock counts; GetPause tells the two apart.
    /// </summary>
    public bool IsTracking() => IsRunning;

    public ZVMVector3 GetNowValue() => m_NowValue;

    public float GetNowValueX() => m_NowValue.x;

    public float GetNowValueY() => m_NowValue.y;

    public float GetNowValueZ() => m_NowValue.z;

    public ZVMVector3 GetBeforeValue() => m_BeforeValue;

    public ZVMVector3 GetTargetValue() => m_TargetValue;

    /// <summary>What the last step changed.</summary>
    public ZVMVector3 GetDelta() => m_NowValue - m_BeforeValue;
}
