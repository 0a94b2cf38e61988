/*
 * Asks to upgrade one item, naming by uid the other equipment to consume.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_UPGRADE_REQ)]
public sealed partial class ZVMPacket_EQUIP_UPGRADE_REQ : ISerializable
{
    public long equipUid;
    public List<long> consumeEquipItemUidList = [];
}
