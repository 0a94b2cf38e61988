/*
 * Answers a login with an access token and the game server to connect to; it has a resultCode
 * beside errorCode, and both tag lists start out empty.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_GAMEBASE_LOGIN_ACK)]
public sealed partial class ZVMPacket_GAMEBASE_LOGIN_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public string? accessToken;
    public string? gameServerIP;
    public int gameServerPort;
    public string? contentsVersion;
    public List<string> contentsTag = [];
    public List<string> openTag = [];
    public int resultCode;
}
