/*
 * Asks to set penalties on one fierce boss; the list starts empty, not null.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_FIERCE_PENALTY_REQ)]
public sealed partial class ZVMPacket_FIERCE_PENALTY_REQ : ISerializable
{
    public int fierceBossId;
    public List<int> penaltyIds = [];
}
