/*
 * Asks to enchant one item by consuming the other listed equipment.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_ITEM_ENCHANT_REQ)]
public sealed partial class ZVMPacket_EQUIP_ITEM_ENCHANT_REQ : ISerializable
{
    public long equipItemUID;
    public List<long> consumeEquipItemUIDList = [];
}
