namespace Veltrane.Client;

/// <summary>Eats a figure away, or brings it back, as the events of its states ask.</summary>
sealed class DissolveTrack
{
    readonly ZVMTrackingFloat blend = new();
    bool m_bDissolveEnable;

    public void Start(IDissolving? figure, ZVMEventDissolve dissolve)
    {
        if (!m_bDissolveEnable)
        {
            m_bDissolveEnable = true;
            figure?.SetDissolveOn(true);
            figure?.SetDissolveColor(new Color(dissolve.m_fColorR, dissolve.m_fColorG, dissolve.m_fColorB));
        }

        blend.SetTracking(dissolve.m_fDissolve, dissolve.m_fTrackTime, TRACKING_DATA_TYPE.TDT_NORMAL);
        figure?.SetDissolveBlend(blend.GetNowValue());
    }

    public void Step(IDissolving? figure, float seconds)
    {
        if (!m_bDissolveEnable)
        {
            return;
        }

        blend.Update(seconds);
        if (blend.IsTracking())
        {
            figure?.SetDissolveBlend(blend.GetNowValue());
        }
        else if (blend.GetNowValue() <= 0)
        {
            Reset(figure);
        }
    }

    public void Reset(IDissolving? figure)
    {
        m_bDissolveEnable = false;
        blend.SetNowValue(0);
        figure?.SetDissolveBlend(0);
        figure?.SetDissolveOn(false);
    }
}
