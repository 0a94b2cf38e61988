/*
 * Acknowledges a league match request with a result code, not an opponent.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_LEAGUE_PVP_MATCH_ACK)]
public sealed partial class ZVMPacket_LEAGUE_PVP_MATCH_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
