/*
 * Shows both accounts of a link, the requesting and the target one; neither profile starts as
 * null.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_TESSAL_ACCOUNT_LINK_CODE_NOT)]
public sealed partial class ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_NOT : ISerializable
{
    public ZVMAccountLinkUserProfile requestUserProfile = new();
    public ZVMAccountLinkUserProfile targetUserProfile = new();
}
