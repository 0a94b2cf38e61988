/*
 * Asks to put one item, named by uid, into one equip position of a preset.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PRESET_REGISTER_REQ)]
public sealed partial class ZVMPacket_EQUIP_PRESET_REGISTER_REQ : ISerializable
{
    public int presetIndex;
    public ITEM_EQUIP_POSITION equipPosition;
    public long equipUid;
}
