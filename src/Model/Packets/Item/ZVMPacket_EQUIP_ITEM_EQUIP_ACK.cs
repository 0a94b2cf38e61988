/*
 * Answers equipping with separate ids for the item put on and the one taken off that position.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_ITEM_EQUIP_ACK)]
public sealed partial class ZVMPacket_EQUIP_ITEM_EQUIP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long unitUID;
    public long equipItemUID;
    public long unequipItemUID;
    public ITEM_EQUIP_POSITION equipPosition;
}
