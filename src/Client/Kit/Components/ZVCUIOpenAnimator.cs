using System.Numerics;

namespace Veltrane.Client;

/// <summary>The way popups arrive: they fade in and settle from a little too large. Their owner steps it every frame.</summary>
public sealed class ZVCUIOpenAnimator(SceneObject go)
{
    const float StartScale = 1.1f;
    const float Duration = 0.3f;

    /// <summary>A long frame must not skip the arrival.</summary>
    const float LongestStep = 1f / 30;

    readonly OpacityGroup? m_canvas = go.GetComponent<OpacityGroup>();
    readonly ZVMTrackingFloat m_trackAlpha = new();
    readonly ZVMTrackingFloat m_trackScale = new();

    public void PlayOpenAni()
    {
        m_trackAlpha.SetNowValue(0);
        m_trackScale.SetNowValue(StartScale);
        Apply();
        m_trackAlpha.SetTracking(1, Duration, TRACKING_DATA_TYPE.TDT_SLOWER);
        m_trackScale.SetTracking(1, Duration, TRACKING_DATA_TYPE.TDT_SLOWER);
    }

    public void Update()
    {
        if (m_trackAlpha.IsTracking())
        {
            var step = Math.Min(Time.Delta, LongestStep);
            m_trackAlpha.Update(step);
            m_trackScale.Update(step);
            Apply();
        }
    }

    void Apply()
    {
        ZVCUtil.SetCanvasGroupAlpha(m_canvas, m_trackAlpha.GetNowValue());
        go.LocalScale = new Vector3(m_trackScale.GetNowValue());
    }
}
