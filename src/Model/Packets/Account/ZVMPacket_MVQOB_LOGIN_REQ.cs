/*
 * Asks to sign in by the nested mvQobData, with a login date, protocol version and device details.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_MVQOB_LOGIN_REQ)]
public sealed partial class ZVMPacket_MVQOB_LOGIN_REQ : ISerializable
{
    public int protocolVersion;
    public ZVMMVQobData? mvQobData;
    public ZVMUserMobileData? userMobileData;
    public DateTime qobLoginDate;
    public string? deviceUid;
}
