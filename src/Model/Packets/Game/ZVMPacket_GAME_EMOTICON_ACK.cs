/*
 * Answers an emoticon request with the error code alone; the emoticon itself travels in the NOT
 * packet.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_EMOTICON_ACK)]
public sealed partial class ZVMPacket_GAME_EMOTICON_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
