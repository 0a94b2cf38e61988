/*
 * Asks to set the birthday of the account to this date.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_ACCOUNT_UPDATE_BIRTHDAY_REQ)]
public sealed partial class ZVMPacket_ACCOUNT_UPDATE_BIRTHDAY_REQ : ISerializable
{
    public DateTime birthday;
}
