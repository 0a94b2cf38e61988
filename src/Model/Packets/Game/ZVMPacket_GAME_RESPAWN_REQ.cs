/*
 * Asks to respawn a unit, assist or not, at a position along X only.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_RESPAWN_REQ)]
public sealed partial class ZVMPacket_GAME_RESPAWN_REQ : ISerializable
{
    public long unitUID;
    public bool assistUnit;
    public float respawnPosX;
}
