/*
 * Asks to sign in by a passport string, with the login date, protocol version and device details.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_MVPC_LOGIN_REQ)]
public sealed partial class ZVMPacket_MVPC_LOGIN_REQ : ISerializable
{
    public int protocolVersion;
    public string? morlenPassport;
    public ZVMUserMobileData? userMobileData;
    public DateTime ssoLoginDate;
    public string? deviceUid;
}
