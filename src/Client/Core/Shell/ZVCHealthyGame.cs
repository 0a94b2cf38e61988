namespace Veltrane.Client;

/// <summary>Reminds the player of the time, every hour: some countries want it.</summary>
public sealed class ZVCHealthyGame
{
    const double SecondsPerHour = 3600;

    bool m_bEnable;
    double m_fLastTime;
    int m_HourCount;

    public void Start() => (m_bEnable, m_fLastTime) = (true, Time.Now);

    public void Update()
    {
        if (!m_bEnable || Time.Now - m_fLastTime < SecondsPerHour)
        {
            return;
        }

        m_fLastTime = Time.Now;
        m_HourCount++;
        ZVCUIPopupMessageServer.Announce(ZVCStringTable.GetString("SI_DP_PC_HEALTH_WARNING"));
        ZVCUIPopupMessageServer.Announce(ZVCUtilString.GetPlayTimeWarning(m_HourCount));
    }
}
