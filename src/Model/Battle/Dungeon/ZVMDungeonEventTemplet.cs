/*
 * Ties an action to a timing and a condition, and loads all three from the table that is open in
 * the Lua reader.
 */
namespace Veltrane.Model;

/// <summary>One scripted event.</summary>
[TableRecord]
public sealed partial class ZVMDungeonEventTemplet
{
    public ZVMDungeonEventTiming m_ZVMDungeonEventTiming = new();
    public int m_EventID;
    public ZVM_EVENT_ACTION_TYPE m_dungeonEventType;
    public int m_EventActionValue;
    public string m_EventActionStrValue = "";
    public ZVM_EVENT_START_CONDITION_TYPE m_EventCondition;
    public string m_EventConditionValue1 = "";
    public string m_EventConditionValue2 = "";
    public int m_EventConditionNumValue;
    public bool m_bPause;
    public float m_fEventDelay;

    /// <summary>False for an event that says not when, under what condition or what it does.</summary>
    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        // Without a timing table nothing is loaded, and the fields keep their defaults.
        if (!cZVMLua.HasTable(nameof(m_ZVMDungeonEventTiming)))
        {
            return false;
        }

        LoadFields(cZVMLua);
        // The values read here are dropped, as only the success of each read counts. LoadFields
        // has run by now, so a false result does not mean untouched fields.
        return cZVMLua.GetData(nameof(m_EventID), out int _, 0)
            && cZVMLua.GetData(nameof(m_EventCondition), out ZVM_EVENT_START_CONDITION_TYPE _)
            && cZVMLua.GetData(nameof(m_dungeonEventType), out ZVM_EVENT_ACTION_TYPE _);
    }
}
