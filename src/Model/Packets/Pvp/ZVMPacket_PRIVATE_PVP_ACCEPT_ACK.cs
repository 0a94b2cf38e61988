/*
 * Answers an invitation reply with a cancel reason and the server address, port and access token
 * for connecting.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_ACCEPT_ACK)]
public sealed partial class ZVMPacket_PRIVATE_PVP_ACCEPT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public PrivatePvpCancelType cancelType;
    public string? serverIp;
    public int port;
    public string? accessToken;
}
