/*
 * Notifies that an invitation was accepted, carrying the complete lobby state.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_ACCEPT_NOT)]
public sealed partial class ZVMPacket_PRIVATE_PVP_ACCEPT_NOT : ISerializable
{
    public ZVMPvpGameLobbyState lobbyState = new();
}
