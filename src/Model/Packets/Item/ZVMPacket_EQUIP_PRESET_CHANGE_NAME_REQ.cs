/*
 * Asks to rename the equipment preset at one index; the name may be null.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PRESET_CHANGE_NAME_REQ)]
public sealed partial class ZVMPacket_EQUIP_PRESET_CHANGE_NAME_REQ : ISerializable
{
    public int presetIndex;
    public string? newPresetName;
}
