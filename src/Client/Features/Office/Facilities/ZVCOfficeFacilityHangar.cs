/*
 * Ties the hangar's two pieces to ship building and the ship list; only building names a content
 * as its gate and carries an alarm.
 */
namespace Veltrane.Client;

public sealed class ZVCOfficeFacilityHangar : ZVCOfficeFacility
{
    public ZVCOfficeFacilityFurniture? m_fnBuild;
    public ZVCOfficeFacilityFurniture? m_fnShipList;

    public override void Init()
    {
        base.Init();
        Tie(m_fnBuild, OnClickBuild, ContentsType.HANGER_SHIPBUILD);
        Tie(m_fnShipList, static () => Buttons?.OnHangerShipList());
    }

    public override void UpdateAlarm() => m_fnBuild?.SetAlarm(ZVCAlarmManager.ALARM_TYPE.HANGAR);

    void OnClickBuild()
    {
        Buttons?.OnHangarBuild();
        // The alarm is looked at again once the click has been handled, but not while the content
        // is locked.
        if (IsOpen(ContentsType.HANGER_SHIPBUILD))
        {
            UpdateAlarm();
        }
    }
}
