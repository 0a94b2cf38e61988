/*
 * Answers the change of a random mission with the old group, the new mission, the refreshes left
 * and the cost; mission and cost may be null.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_RANDOM_MISSION_CHANGE_ACK)]
public sealed partial class ZVMPacket_RANDOM_MISSION_CHANGE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int beforeGroupId;
    public ZVMMissionData? afterMissionData;
    public int remainRefreshCount;
    public ZVMItemMiscData? costItemData;
}
