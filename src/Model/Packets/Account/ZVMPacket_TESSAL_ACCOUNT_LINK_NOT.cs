/*
 * Announces a link request with its code, the profile of the requester and the time left.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_TESSAL_ACCOUNT_LINK_NOT)]
public sealed partial class ZVMPacket_TESSAL_ACCOUNT_LINK_NOT : ISerializable
{
    public string? linkCode;
    public ZVMAccountLinkUserProfile requestUserProfile = new();
    public float remainingTime;
}
