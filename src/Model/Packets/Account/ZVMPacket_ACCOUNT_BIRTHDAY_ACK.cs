/*
 * Answers a birthday request with an error code and the date.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_ACCOUNT_BIRTHDAY_ACK)]
public sealed partial class ZVMPacket_ACCOUNT_BIRTHDAY_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public DateTime birthday;
}
