/*
 * Answers a ship vote with the unit, ship and operator votes, not ships alone.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_CASTING_VOTE_SHIP_ACK)]
public sealed partial class ZVMPacket_PVP_CASTING_VOTE_SHIP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public PvpCastingVoteData pvpCastingVoteData = new();
}
