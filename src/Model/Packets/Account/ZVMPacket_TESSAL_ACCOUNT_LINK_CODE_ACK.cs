/*
 * Answers a submitted link code with nothing but an error code.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_TESSAL_ACCOUNT_LINK_CODE_ACK)]
public sealed partial class ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
