/*
 * Asks to enter the lobby, identified by an access token.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_JOIN_LOBBY_REQ)]
public sealed partial class ZVMPacket_JOIN_LOBBY_REQ : ISerializable
{
    public int protocolVersion;
    public string? accessToken;
}
