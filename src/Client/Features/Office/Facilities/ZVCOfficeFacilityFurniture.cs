/*
 * Keeps a facility piece's lock state and passes it, like the alarm, on to the name tag if there
 * is one.
 */
namespace Veltrane.Client;

/// <summary>A fixed piece of a facility, which opens one of its screens.</summary>
public sealed class ZVCOfficeFacilityFurniture : ZVCOfficeFuniture
{
    public ZVCUIComOfficeFacilityNametag? m_comNameTag;
    public SceneObject? m_rtTutorialHighlightArea;

    public bool m_bLock { get; private set; }

    public void SetLock(bool value)
    {
        m_bLock = value;
        m_comNameTag?.SetLock(value);
    }

    public void SetAlarm(bool value) => m_comNameTag?.SetAlarm(value);

    public void SetAlarm(ZVCAlarmManager.ALARM_TYPE type) => m_comNameTag?.SetAlarm(type);

    /// <summary>
    /// Prefers the area laid out for the tutorial, then the tag's open part, then what the base
    /// makes.
    /// </summary>
    public override SceneObject? MakeHighlightRect() => m_rtTutorialHighlightArea ?? m_comNameTag?.m_objOpen ?? base.MakeHighlightRect();
}
