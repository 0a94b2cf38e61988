/*
 * Leads from three pieces of furniture to the office's own buttons, each piece locked while its
 * content is. base.Init already calls UpdateAlarm, so the scout and jukebox marks are set before
 * the clicks are tied.
 */
namespace Veltrane.Client;

/// <summary>The director's room.</summary>
public sealed class ZVCOfficeFacilityCEO : ZVCOfficeFacility
{
    public ZVCOfficeFacilityFurniture? m_fnScout;
    public ZVCOfficeFacilityFurniture? m_fnLifetime;
    public ZVCOfficeFacilityFurniture? m_fnJukeBox;

    public override void Init()
    {
        base.Init();
        Tie(m_fnScout, static () => Buttons?.OnCEOScout(), ContentsType.PERSONNAL_SCOUT);
        Tie(m_fnLifetime, static () => Buttons?.OnBtnCEOLifetime(), ContentsType.PERSONNAL_LIFETIME);
        Tie(m_fnJukeBox, static () => Buttons?.OnJukeBox(), ContentsType.BASE_PERSONNAL);
    }

    public override void UpdateAlarm()
    {
        m_fnScout?.SetAlarm(ZVCAlarmManager.CheckScoutNotify(User));
        m_fnJukeBox?.SetAlarm(ZVCAlarmManager.CheckJukeBoxNotifiy());
    }
}
