/*
 * Carries one game event, which the follower hands to ProcessGameEventSync.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameSyncData_GameEvent : ISerializable
{
    public ZVM_GAME_EVENT_TYPE m_ZVM_GAME_EVENT_TYPE;
    public ZVM_TEAM_TYPE m_ZVM_TEAM_TYPE;
    public int m_EventID;
    public float m_fValue;
}
