/*
 * Asks to sign in by channel id and token data; it holds two separate device ids, deviceUid and
 * pkDeviceId.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_PIRREK_LOGIN_REQ)]
public sealed partial class ZVMPacket_PIRREK_LOGIN_REQ : ISerializable
{
    public int protocolVersion;
    public ZVMUserMobileData? userMobileData;
    public string? deviceUid;
    public string? opcode;
    public long channelId;
    public string? tokenData;
    public string? pkDeviceId;
    public string? operators;
}
