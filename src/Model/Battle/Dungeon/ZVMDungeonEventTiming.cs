/*
 * Holds the time window, boss HP limits, tags and counts that a spawn or event is tied to;
 * EventTimeCheck tests the window alone.
 */
namespace Veltrane.Model;

/// <summary>When a spawn or event may happen. Times are seconds of the battle.</summary>
[TableRecord]
public sealed partial class ZVMDungeonEventTiming
{
    public float m_fEventTimeStart;

    /// <summary>0 for no end.</summary>
    public float m_fEventTimeEnd;

    public float m_fEventBossHPLess;
    public float m_fEventBossHPUpper;
    public bool m_fEventIgnoreBossInitHPLess = true;
    public float m_fEventTimeGap;
    public string m_EventLiveDeckTag = "";
    public string m_EventLiveWarfareDungeonTag = "";
    public string m_EventDieWarfareDungeonTag = "";
    public string m_EventDieUnitTag = "";
    public int m_EventDieUnitTagCount;
    public string m_EventDieDeckTag = "";
    public int m_EventDieDeckTagCount;
    public string m_EventTag = "";
    public int m_EventTagCount;
    public float m_fEventPos;
    /// <summary>
    /// Set explicitly, since the enum's zero value is NDET_INVALID.
    /// </summary>
    public ZVM_DUNGEON_EVENT_TYPE m_ZVM_DUNGEON_EVENT_TYPE = ZVM_DUNGEON_EVENT_TYPE.NDET_DECK;

    /// <summary>
    /// Both ends are inclusive: with 10 to 20, a time of 20 passes and 20.5 fails. With 10 to 0, 10
    /// and everything later passes.
    /// </summary>
    public bool EventTimeCheck(float fGameTime) =>
        fGameTime >= m_fEventTimeStart && (m_fEventTimeEnd.IsNearlyZero() || fGameTime <= m_fEventTimeEnd);
}
