/*
 * Answers a die unit check with the error code alone.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_CHECK_DIE_UNIT_ACK)]
public sealed partial class ZVMPacket_GAME_CHECK_DIE_UNIT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
