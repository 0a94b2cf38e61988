/*
 * Answers a reconnect with the fields of ZVMPacket_GAMEBASE_LOGIN_ACK except resultCode; the
 * address is spelled gameServerIp here.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_RECONNECT_ACK)]
public sealed partial class ZVMPacket_RECONNECT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public string? accessToken;
    public string? gameServerIp;
    public int gameServerPort;
    public string? contentsVersion;
    public List<string> contentsTag = [];
    public List<string> openTag = [];
}
