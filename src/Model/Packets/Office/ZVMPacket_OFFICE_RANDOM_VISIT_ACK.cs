/*
 * Answers a random-visit request, which names no user, with an office state.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_RANDOM_VISIT_ACK)]
public sealed partial class ZVMPacket_OFFICE_RANDOM_VISIT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMOfficeState officeState = new();
}
