/*
 * Asks for this many more presets, not for a new total.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PRESET_ADD_REQ)]
public sealed partial class ZVMPacket_EQUIP_PRESET_ADD_REQ : ISerializable
{
    public int addPresetCount;
}
