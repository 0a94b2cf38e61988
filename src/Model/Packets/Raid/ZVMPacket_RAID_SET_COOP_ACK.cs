/*
 * Answers a switch to co-op with the raid's id and its participants, in a list that starts empty.
 */
namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_RAID_SET_COOP_ACK)]
public sealed partial class ZVMPacket_RAID_SET_COOP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long raidUID;
    public List<ZVMRaidJoinData> raidJoinDataList = [];
}
