namespace Veltrane.Client;

/// <summary>The name over a piece that leads somewhere: open or locked, with a dot where something is new.</summary>
public sealed class ZVCUIComOfficeFacilityNametag : Component
{
    public SceneObject m_objOpen = null!;
    public SceneObject m_objLock = null!;
    public SceneObject m_objReddot = null!;

    public void SetLock(bool value)
    {
        m_objOpen.SetActive(!value);
        m_objLock.SetActive(value);
    }

    public void SetAlarm(ZVCAlarmManager.ALARM_TYPE type) => SetAlarm(ZVCAlarmManager.CheckNotify(ZVCScenManager.CurrentUserData(), type));

    public void SetAlarm(bool value) => m_objReddot.SetActive(value);
}
