using System.Numerics;

namespace Veltrane.Client;

/// <summary>A trembling around a place.</summary>
sealed class CutShake
{
    const float StepSeconds = 0.025f;

    readonly ZVMTrackingVector2 tracker = new();

    /// <summary>How far from the place things are now: at most half the strength along each axis.</summary>
    public Vector2 Step(float strength)
    {
        if (!tracker.IsTracking())
        {
            var half = strength / 2;
            var target = new ZVMVector2(ZVMRandom.Range(-half, half), ZVMRandom.Range(-half, half));
            tracker.SetTracking(target, StepSeconds, TRACKING_DATA_TYPE.TDT_NORMAL);
        }

        tracker.Update(Time.Delta);
        return tracker.GetNowValue();
    }
}
