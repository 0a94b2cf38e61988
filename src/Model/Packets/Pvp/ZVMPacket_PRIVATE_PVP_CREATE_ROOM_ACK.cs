/*
 * Answers room creation with a result code and the lobby state, including its config.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_CREATE_ROOM_ACK)]
public sealed partial class ZVMPacket_PRIVATE_PVP_CREATE_ROOM_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMPvpGameLobbyState lobbyState = new();
}
