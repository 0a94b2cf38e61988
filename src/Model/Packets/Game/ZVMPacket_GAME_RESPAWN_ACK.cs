/*
 * Answers a respawn with the unit's uid and assist flag, but not its position.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_RESPAWN_ACK)]
public sealed partial class ZVMPacket_GAME_RESPAWN_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long unitUID;
    public bool assistUnit;
}
