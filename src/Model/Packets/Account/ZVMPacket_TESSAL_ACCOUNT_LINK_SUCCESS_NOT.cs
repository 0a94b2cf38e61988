/*
 * Announces that a link is complete and shows the profile that was selected.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_TESSAL_ACCOUNT_LINK_SUCCESS_NOT)]
public sealed partial class ZVMPacket_TESSAL_ACCOUNT_LINK_SUCCESS_NOT : ISerializable
{
    public ZVMAccountLinkUserProfile selectedUserProfile = new();
}
