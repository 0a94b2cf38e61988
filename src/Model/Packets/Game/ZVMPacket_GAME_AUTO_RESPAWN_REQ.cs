/*
 * Asks to turn auto respawn on or off; unset means off.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_AUTO_RESPAWN_REQ)]
public sealed partial class ZVMPacket_GAME_AUTO_RESPAWN_REQ : ISerializable
{
    public bool isAutoRespawn;
}
