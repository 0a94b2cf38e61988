/*
 * Asks, as a dev command, to place a unit by id and level at an X position for one team.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_DEV_RESPAWN_REQ)]
public sealed partial class ZVMPacket_GAME_DEV_RESPAWN_REQ : ISerializable
{
    public int unitID;
    public int unitLevel;
    public float respawnPosX;
    public ZVM_TEAM_TYPE teamType;
}
