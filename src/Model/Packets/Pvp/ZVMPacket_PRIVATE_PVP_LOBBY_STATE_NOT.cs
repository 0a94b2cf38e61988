/*
 * Pushes the full lobby state: game state, rules, players and observers together.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_LOBBY_STATE_NOT)]
public sealed partial class ZVMPacket_PRIVATE_PVP_LOBBY_STATE_NOT : ISerializable
{
    public ZVMPvpGameLobbyState lobbyState = new();
}
