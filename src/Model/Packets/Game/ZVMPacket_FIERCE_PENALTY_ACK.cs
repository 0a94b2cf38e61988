/*
 * Answers a penalty choice with the boss and its penalty ids, the same pair the request carries.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_FIERCE_PENALTY_ACK)]
public sealed partial class ZVMPacket_FIERCE_PENALTY_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int fierceBossId;
    public List<int> penaltyIds = [];
}
