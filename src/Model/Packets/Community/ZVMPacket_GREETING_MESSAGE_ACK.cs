/*
 * Returns the greeting message, possibly null, along with an error code.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_GREETING_MESSAGE_ACK)]
public sealed partial class ZVMPacket_GREETING_MESSAGE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public string? message;
}
