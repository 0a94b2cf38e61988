/*
 * Asks to link with the account that has this friend code.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_TESSAL_ACCOUNT_LINK_REQ)]
public sealed partial class ZVMPacket_TESSAL_ACCOUNT_LINK_REQ : ISerializable
{
    public long friendCode;
}
