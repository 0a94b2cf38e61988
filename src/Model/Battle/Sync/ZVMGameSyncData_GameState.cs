/*
 * Tells a new game state; the follower skips NGS_INVALID together with its winner and wave.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameSyncData_GameState : ISerializable
{
    public ZVM_GAME_STATE m_ZVM_GAME_STATE;
    public ZVM_TEAM_TYPE m_WinTeam;
    public int m_WaveID;
}
