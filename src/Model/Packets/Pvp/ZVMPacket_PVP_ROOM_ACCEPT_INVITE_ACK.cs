/*
 * Answers a room invitation reply with the same fields as the private PvP accept answer,
 * connection details included.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_ROOM_ACCEPT_INVITE_ACK)]
public sealed partial class ZVMPacket_PVP_ROOM_ACCEPT_INVITE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public PrivatePvpCancelType cancelType;
    public string? serverIp;
    public int port;
    public string? accessToken;
}
