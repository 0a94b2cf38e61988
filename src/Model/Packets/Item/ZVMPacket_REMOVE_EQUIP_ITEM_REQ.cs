/*
 * Asks to remove several equipment items in one message, by uid.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_REMOVE_EQUIP_ITEM_REQ)]
public sealed partial class ZVMPacket_REMOVE_EQUIP_ITEM_REQ : ISerializable
{
    public List<long> removeEquipItemUIDList = [];
}
