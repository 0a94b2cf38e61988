/*
 * Answers an equipment upgrade with the nullable upgraded item, the uids of equipment consumed and
 * the misc items spent.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_UPGRADE_ACK)]
public sealed partial class ZVMPacket_EQUIP_UPGRADE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMEquipItemData? equipItemData;
    public List<long> consumeEquipItemUidList = [];
    public List<ZVMItemMiscData> costItemDataList = [];
}
