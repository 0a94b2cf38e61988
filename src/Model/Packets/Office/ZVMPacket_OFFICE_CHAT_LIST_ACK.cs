/*
 * Returns the chat messages of the office belonging to the given user, with a result code.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_CHAT_LIST_ACK)]
public sealed partial class ZVMPacket_OFFICE_CHAT_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long userUid;
    public List<ZVMOfficeChatMessageData> messages = [];
}
