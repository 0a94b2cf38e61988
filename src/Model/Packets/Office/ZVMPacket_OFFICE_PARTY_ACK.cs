/*
 * Answers an office party with the room, its units as full unit data, the items spent and the
 * nullable reward.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_PARTY_ACK)]
public sealed partial class ZVMPacket_OFFICE_PARTY_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int roomId;
    public List<ZVMUnitData> units = [];
    public List<ZVMItemMiscData> costItems = [];
    public ZVMRewardData? rewardData;
}
