/*
 * Tells a team's auto respawn index for assists, which the follower stores unchecked.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameSyncData_DeckAssist : ISerializable
{
    public ZVM_TEAM_TYPE m_ZVM_TEAM_TYPE;
    public sbyte m_AutoRespawnIndexAssist = -1;
}
