/*
 * Answers a cooperative raid request with entries that carry their owner and participants.
 */
namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_RAID_COOP_LIST_ACK)]
public sealed partial class ZVMPacket_RAID_COOP_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMCoopRaidData> coopRaidDataList = [];
}
