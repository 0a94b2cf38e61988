/*
 * Runs a float from its present value to a target along a chosen curve. SetTracking starts a run,
 * and Update is then called with the time passed: it moves the clock of the base class, turns it
 * into a ratio with TrackRatio and blends start and target. When the time is up, the value is set
 * to the target itself. TrackRatio is static because the base class uses it for the other trackers
 * too.
 */
namespace Veltrane.Model;

public sealed class ZVMTrackingFloat : ZVMTracking
{
    float m_NowValue;
    float m_BeforeValue;
    float m_StartValue;
    float m_TargetValue;
    float m_fIntensity = DefaultIntensity;

    // Set by the step that reached the target, so that its owner sees the end once.
    bool m_bTrackingLastFrame;

    public void Init()
    {
        m_NowValue = m_BeforeValue = m_StartValue = m_TargetValue = 0;
        m_fIntensity = DefaultIntensity;
        Start(0, TRACKING_DATA_TYPE.TDT_NORMAL);
    }

    /// <summary>The exponent of the curve that grows faster.</summary>
    public void SetIntensity(float fValue) => m_fIntensity = fValue;

    public void SetTracking(float targetVal, float fTime, TRACKING_DATA_TYPE eTrackingType)
    {
        // Starting from the present value lets a new target be given in mid-run without a jump.
        m_StartValue = m_NowValue;
        m_TargetValue = targetVal;
        Start(fTime, eTrackingType);
    }

    public void SetNowValue(float nowValue)
    {
        // The target moves along, so that it agrees with the value once the run is stopped.
        m_NowValue = m_TargetValue = nowValue;
        StopTracking();
    }

    public void Update(float deltaTime)
    {
        ZVMProfiler.BeginSample("ZVMTrackingFloat.Update");
        // Assigned on each update, so the flag set by the final step falls at the next one.
        m_bTrackingLastFrame = IsRunning && Step(deltaTime);
        ZVMProfiler.EndSample();
    }

    /// <summary>
    /// Stays true after the step that arrives, until the next Update.
    /// </summary>
    public bool IsTracking() => IsRunning || m_bTrackingLastFrame;

    public float GetNowValue() => m_NowValue;

    public float GetBeforeValue() => m_BeforeValue;

    public float GetTargetValue() => m_TargetValue;

    /// <summary>What the last step changed.</summary>
    public float GetDelta() => m_NowValue - m_BeforeValue;

    /// <summary>How much of the way is behind after that time. The sine curves swing by the clock, whatever the duration.</summary>
    public static float TrackRatio(TRACKING_DATA_TYPE type, float deltaTime, float endTime, float Intensity)
    {
        // Update steps only while less than the duration has passed, so a duration of 0 does not
        // reach this division from there.
        var ratio = deltaTime / endTime;
        // Halfway, the faster curve with intensity 3 is at 0.125 and the slower one at 0.875.
        // TDT_SIN peaks after 1.8 seconds, at 90 degrees. Types without a case run evenly.
        return type switch
        {
            TRACKING_DATA_TYPE.TDT_FASTER => (float)Math.Pow(ratio, Intensity),
            TRACKING_DATA_TYPE.TDT_SLOWER => 1 - (float)Math.Pow(1 - ratio, 3),
            TRACKING_DATA_TYPE.TDT_SIN => ZVMMathf.Sin(deltaTime * 50),
            TRACKING_DATA_TYPE.TDT_SIN_PLUS => Math.Abs(ZVMMathf.Sin(deltaTime * 100)) * 0.5f,
            TRACKING_DATA_TYPE.TDT_SIN_PLUS_FAST => Math.Abs(ZVMMathf.Sin(deltaTime * 100)),
            TRACKING_DATA_TYPE.TDT_SIN_PLUS_FAST2 => Math.Abs(ZVMMathf.Sin(deltaTime * 200)),
            TRACKING_DATA_TYPE.TDT_SIN_PLUS_FAST4 => Math.Abs(ZVMMathf.Sin(deltaTime * 400)),
            TRACKING_DATA_TYPE.TDT_BACK_OUT => BackOut(ratio - 1),
            TRACKING_DATA_TYPE.TDT_BOUNCE_OUT => BounceOut(ratio),
            _ => ratio,
        };
    }

    /// <summary>
    /// t goes from -1 to 0, and the result from 0 to 1 with an overshoot: at t = -0.5 it is about
    /// 1.09.
    /// </summary>
    static float BackOut(float t) => 1 + t * t * (1.70158f + 2.70158f * t);

    /// <summary>
    /// Four arcs that meet at 1: the first climbs there at 4/11 of the time, and each later one
    /// dips less, to 0.75, 0.9375 and 0.984375.
    /// </summary>
    static float BounceOut(float ratio) =>
        (double)ratio switch
        {
            < 4.0 / 11 => Bounce(ratio, 0, 0),
            < 8.0 / 11 => Bounce(ratio, 0.54545456f, 0.75f),
            < 10.0 / 11 => Bounce(ratio, 0.8181818f, 0.9375f),
            _ => Bounce(ratio, 0.95454544f, 0.984375f),
        };

    /// <summary>
    /// A parabola with its lowest point, height, at middle. For the first arc, 7.5625 * (4/11) *
    /// (4/11) = 1.
    /// </summary>
    static float Bounce(float ratio, float middle, float height) => height + 7.5625f * (ratio - middle) * (ratio - middle);

    /// <summary>True when the step reached the target.</summary>
    bool Step(float deltaTime)
    {
        var ratio = Advance(deltaTime, m_fIntensity);
        m_BeforeValue = m_NowValue;
        m_NowValue = m_StartValue + ratio * (m_TargetValue - m_StartValue);
        if (IsRunning)
        {
            return false;
        }

        // Cuts the clock back to the duration, which the last step may have passed.
        StopTracking();
        // The curve may be off the target here, as the sines are, so the target is set outright.
        // Both values take it, so GetDelta is 0 after this step.
        m_NowValue = m_BeforeValue = m_TargetValue;
        return true;
    }
}
