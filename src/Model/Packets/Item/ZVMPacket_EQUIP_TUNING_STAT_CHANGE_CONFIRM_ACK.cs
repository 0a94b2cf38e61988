/*
 * Answers the confirmation of a stat change with the nullable item and the tuning candidate;
 * unlike the change reply, it lists no costs.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_TUNING_STAT_CHANGE_CONFIRM_ACK)]
public sealed partial class ZVMPacket_EQUIP_TUNING_STAT_CHANGE_CONFIRM_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMEquipItemData? equipItemData;
    public ZVMEquipTuningCandidate equipTuningCandidate = new();
}
