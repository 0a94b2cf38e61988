/*
 * Notifies that a room invitation was accepted, carrying the complete lobby state.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_ROOM_ACCEPT_INVITE_NOT)]
public sealed partial class ZVMPacket_PVP_ROOM_ACCEPT_INVITE_NOT : ISerializable
{
    public ZVMPvpGameLobbyState lobbyState = new();
}
