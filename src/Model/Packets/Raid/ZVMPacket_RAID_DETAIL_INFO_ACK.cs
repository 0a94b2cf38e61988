/*
 * Answers a raid detail request with a single detail object, created empty by default.
 */
namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_RAID_DETAIL_INFO_ACK)]
public sealed partial class ZVMPacket_RAID_DETAIL_INFO_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRaidDetailData raidDetailData = new();
}
