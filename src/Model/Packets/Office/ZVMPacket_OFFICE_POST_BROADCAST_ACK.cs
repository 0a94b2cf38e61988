/*
 * Answers a post broadcast with a result code and the post counters and flag.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_POST_BROADCAST_ACK)]
public sealed partial class ZVMPacket_OFFICE_POST_BROADCAST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMOfficePostState postState = new();
}
