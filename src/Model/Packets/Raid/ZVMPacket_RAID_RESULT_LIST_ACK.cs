/*
 * Returns the player's raid results as a list that starts empty, not null, beside a result code.
 */
namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_RAID_RESULT_LIST_ACK)]
public sealed partial class ZVMPacket_RAID_RESULT_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMRaidResultData> raidResultDataList = [];
}
