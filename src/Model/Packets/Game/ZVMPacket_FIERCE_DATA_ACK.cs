/*
 * Answers a fierce data query with the rank as both number and percent, the boss list, and which
 * rewards were taken: point rewards by id, the rank reward by a flag.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_FIERCE_DATA_ACK)]
public sealed partial class ZVMPacket_FIERCE_DATA_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int rankNumber;
    public int rankPercent;
    public HashSet<int> pointRewardHistory = [];
    public bool isRankRewardGotten;
    public List<ZVMFierceBoss> bossList = [];
}
