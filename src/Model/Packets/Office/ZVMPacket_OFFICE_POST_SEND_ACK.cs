/*
 * Answers a post-send request, naming the receiver and carrying the sender's post state.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_POST_SEND_ACK)]
public sealed partial class ZVMPacket_OFFICE_POST_SEND_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long receiverUserUid;
    public ZVMOfficePostState postState = new();
}
