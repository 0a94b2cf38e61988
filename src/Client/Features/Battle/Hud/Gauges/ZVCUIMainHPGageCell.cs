/*
 * Sets the fill at once and lets a second image behind the change shrink and fade after it;
 * SetMainGage starts both movements and Update carries them on.
 */
namespace Veltrane.Client;

/// <summary>A piece of a side's bar. What it has just lost shows white, and closes up.</summary>
public sealed class ZVCUIMainHPGageCell : Component
{
    const float FreshLossAlpha = 0.8f;

    // Seconds.
    const float FadeTime = 1.7f;
    const float CloseUpTime = 2;

    readonly ZVMTrackingFloat m_InnerSize = new();
    readonly ZVMTrackingFloat m_InnerAlpha = new();

    public Image m_imgFill = null!;
    public Image m_imgInner = null!;

    /// <summary>The lighter facet of the fill.</summary>
    public Image m_imgGloss = null!;

    public void Init()
    {
        m_imgFill.FillAmount = m_imgGloss.FillAmount = m_imgInner.FillAmount = 0;
        m_InnerSize.SetNowValue(0);
        m_InnerAlpha.SetNowValue(1);
    }

    public void SetMainGage(float fHPRate)
    {
        // The fill itself remembers the last share. The owner calls this every frame, and without
        // the check the fade would start again each time and never end.
        if (fHPRate != m_imgFill.FillAmount)
        {
            m_imgFill.FillAmount = m_imgGloss.FillAmount = fHPRate;
            // Only the alpha is set back for a new change. The size goes on from where it stands,
            // so losses in quick succession show as one strip.
            m_InnerAlpha.SetNowValue(FreshLossAlpha);
            m_InnerAlpha.SetTracking(0, FadeTime, TRACKING_DATA_TYPE.TDT_SLOWER);
            m_InnerSize.SetTracking(fHPRate, CloseUpTime, TRACKING_DATA_TYPE.TDT_SLOWER);
        }
    }

    public void Update(float fDeltaTime)
    {
        m_InnerSize.Update(fDeltaTime);
        m_InnerAlpha.Update(fDeltaTime);
        m_imgInner.FillAmount = m_InnerSize.GetNowValue();
        m_imgInner.Color = m_imgInner.Color.WithAlpha(m_InnerAlpha.GetNowValue());
    }
}
