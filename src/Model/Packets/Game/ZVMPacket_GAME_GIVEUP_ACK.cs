/*
 * Answers a give-up with the error code alone; the giveup flag of the result travels in the game
 * end packet.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_GIVEUP_ACK)]
public sealed partial class ZVMPacket_GAME_GIVEUP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
