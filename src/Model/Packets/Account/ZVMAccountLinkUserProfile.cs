/*
 * Sums up one account for the linking messages: profile, publisher and four 64-bit balances.
 */
namespace ClientPacket.Account;

public sealed partial class ZVMAccountLinkUserProfile : ISerializable
{
    public ZVMCommonProfile commonProfile = new();
    public ZVM_PUBLISHER_TYPE publisherType;
    public long creditCount;
    public long zeroduzeCount;
    public long cashCount;
    public long medalCount;
}
