/*
 * Acknowledges a match request; the game data comes in the match-complete notice.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_GAME_MATCH_ACK)]
public sealed partial class ZVMPacket_PVP_GAME_MATCH_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
