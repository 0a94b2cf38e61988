/*
 * Serves both directions: isEquip true puts the item on, and the default false takes it off.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_ITEM_EQUIP_REQ)]
public sealed partial class ZVMPacket_EQUIP_ITEM_EQUIP_REQ : ISerializable
{
    public bool isEquip;
    public long unitUID;
    public long equipItemUID;
    public ITEM_EQUIP_POSITION equipPosition;
}
