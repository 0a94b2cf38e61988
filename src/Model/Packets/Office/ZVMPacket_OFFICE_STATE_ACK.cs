/*
 * Answers an office-state request, repeating the user uid beside that user's state.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_STATE_ACK)]
public sealed partial class ZVMPacket_OFFICE_STATE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long userUid;
    public ZVMOfficeState officeState = new();
}
