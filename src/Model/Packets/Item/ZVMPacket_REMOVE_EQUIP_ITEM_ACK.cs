/*
 * Answers an equipment removal with the removed uids and the misc items given in return; both
 * lists start empty.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_REMOVE_EQUIP_ITEM_ACK)]
public sealed partial class ZVMPacket_REMOVE_EQUIP_ITEM_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<long> removeEquipItemUIDList = [];
    public List<ZVMItemMiscData> rewardItemDataList = [];
}
