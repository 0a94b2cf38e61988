/*
 * Asks to fill a whole preset from one unit, so no slot or item is named.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PRESET_REGISTER_ALL_REQ)]
public sealed partial class ZVMPacket_EQUIP_PRESET_REGISTER_ALL_REQ : ISerializable
{
    public long unitUid;
    public int presetIndex;
}
