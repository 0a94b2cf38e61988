/*
 * Runs a 2D vector from its present value to a target. SetTracking starts the run, and each Update
 * moves the base class's clock and blends start and target by the resulting ratio, the same for
 * both axes. Once the time is up, Update does nothing until a new run starts.
 */
namespace Veltrane.Model;

public sealed class ZVMTrackingVector2 : ZVMTracking
{
    ZVMVector2 m_NowValue;
    ZVMVector2 m_BeforeValue;
    ZVMVector2 m_StartValue;
    ZVMVector2 m_TargetValue;

    public void SetTracking(ZVMVector2 targetVal, float fTime, TRACKING_DATA_TYPE eTrackingType)
    {
        m_StartValue = m_NowValue;
        m_TargetValue = targetVal;
        Start(fTime, eTrackingType);
    }

    public void SetNowValue(ZVMVector2 nowValue)
    {
        m_NowValue = m_TargetValue = nowValue;
        StopTracking();
    }

    public void Update(float deltaTime)
    {
        if (!IsRunning)
        {
            return;
        }

        // Uses the default intensity, as this tracker has no setter for it.
        var ratio = Advance(deltaTime);
        m_BeforeValue = m_NowValue;
        m_NowValue = m_StartValue + (m_TargetValue - m_StartValue) * ratio;
        if (IsRunning)
        {
            return;
        }

        StopTracking();
        // Lands exactly on the target whatever the curve gave; GetDelta is then 0.
        m_NowValue = m_BeforeValue = m_TargetValue;
    }

    /// <summary>
    /// Already false after the step that arrives, unlike in ZVMTrackingFloat.
    /// </summary>
    public bool IsTracking() => IsRunning;

    public ZVMVector2 GetNowValue() => m_NowValue;

    public ZVMVector2 GetBeforeValue() => m_BeforeValue;

    public ZVMVector2 GetTargetValue() => m_TargetValue;

    /// <summary>What the last step changed.</summary>
    public ZVMVector2 GetDelta() => m_NowValue - m_BeforeValue;
}
