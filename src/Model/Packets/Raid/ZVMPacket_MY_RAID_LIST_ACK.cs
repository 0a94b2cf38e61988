/*
 * Answers the request for the player's own raids; no raids means an empty list.
 */
namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_MY_RAID_LIST_ACK)]
public sealed partial class ZVMPacket_MY_RAID_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMMyRaidData> myRaidDataList = [];
}
