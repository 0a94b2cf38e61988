/*
 * Asks to sign in by Steam account id and access token, with protocol version and device details.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_STEAM_LOGIN_REQ)]
public sealed partial class ZVMPacket_STEAM_LOGIN_REQ : ISerializable
{
    public int protocolVersion;
    public string? deviceUid;
    public string? accessToken;
    public string? accountId;
    public ZVMUserMobileData? userMobileData;
}
