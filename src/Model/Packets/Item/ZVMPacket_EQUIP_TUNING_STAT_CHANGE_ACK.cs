/*
 * Answers a tuning stat change with the option concerned, the nullable item, the costs and the
 * candidate that a later confirm or cancel refers to.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_TUNING_STAT_CHANGE_ACK)]
public sealed partial class ZVMPacket_EQUIP_TUNING_STAT_CHANGE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int equipOptionID;
    public ZVMEquipItemData? equipItemData;
    public List<ZVMItemMiscData> costItemDataList = [];
    public ZVMEquipTuningCandidate equipTuningCandidate = new();
}
