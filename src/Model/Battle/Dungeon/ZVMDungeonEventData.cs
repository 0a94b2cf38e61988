namespace Veltrane.Model;

/// <summary>The state of one scripted event in a battle. Times are game time; -1 for never.</summary>
public sealed class ZVMDungeonEventData
{
    public ZVMDungeonEventTemplet m_DungeonEventTemplet = null!;
    public float m_fEventLastStartTime = -1;
    public float m_fEventLastEndTime = -1;

    /// <summary>The unit that the event's condition names; -1 for none.</summary>
    public int EventConditionCache1 = -1;

    /// <summary>When a delayed event is due.</summary>
    public float m_fEventExecuteReserveTime;
    public bool m_bEvokeReserved;
}
