/*
 * Describes one dungeon event; the action type decides what m_iEventActionValue means, for example
 * a respawn cost or hundredths of one.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameSyncData_DungeonEvent : ISerializable
{
    public ZVM_EVENT_ACTION_TYPE m_eEventActionType;
    public int m_EventID;
    public int m_iEventActionValue;
    public string? m_strEventActionValue;
    public bool m_bPause;
    public ZVM_TEAM_TYPE m_eTeam;
}
