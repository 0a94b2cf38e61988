/*
 * Answers enchanting with the item's resulting level and experience. The consumed equipment comes
 * as ids, the spent items as ZVMItemMiscData.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPAcket_EQUIP_ITEM_ENCHANT_ACK)]
public sealed partial class ZVMPAcket_EQUIP_ITEM_ENCHANT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long equipItemUID;
    public int enchantLevel;
    public int enchantExp;
    public List<long> consumeEquipItemUIDList = [];
    public List<ZVMItemMiscData> costItemDataList = [];
}
