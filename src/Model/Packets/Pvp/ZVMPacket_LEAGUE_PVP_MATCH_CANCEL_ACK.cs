/*
 * Acknowledges the cancelling of a league match search with a result code.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_LEAGUE_PVP_MATCH_CANCEL_ACK)]
public sealed partial class ZVMPacket_LEAGUE_PVP_MATCH_CANCEL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
