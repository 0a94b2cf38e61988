namespace Veltrane.Model;

/// <summary>One scripted event.</summary>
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

    public bool LoadFromLUA(ZVMLua cZVMLua) => throw new NotImplementedException();
}
