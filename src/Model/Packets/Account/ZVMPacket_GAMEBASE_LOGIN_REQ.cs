/*
 * Asks to sign in by user id, access token and idpCode, along with protocol version and device
 * details.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_GAMEBASE_LOGIN_REQ)]
public sealed partial class ZVMPacket_GAMEBASE_LOGIN_REQ : ISerializable
{
    public int protocolVersion;
    public ZVMUserMobileData? userMobileData;
    public string? deviceUid;
    public string? userId;
    public string? accessToken;
    public string? idpCode;
}
