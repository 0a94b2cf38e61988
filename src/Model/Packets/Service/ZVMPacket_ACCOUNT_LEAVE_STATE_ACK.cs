/*
 * Answers a change of the account's leave state with the result code and the leave flag.
 */
namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_ACCOUNT_LEAVE_STATE_ACK)]
public sealed partial class ZVMPacket_ACCOUNT_LEAVE_STATE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public bool leave;
}
