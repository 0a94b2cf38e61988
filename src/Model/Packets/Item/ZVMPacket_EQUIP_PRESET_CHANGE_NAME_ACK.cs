/*
 * Answers a preset rename with a result code, the preset index and the nullable new name.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PRESET_CHANGE_NAME_ACK)]
public sealed partial class ZVMPacket_EQUIP_PRESET_CHANGE_NAME_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int presetIndex;
    public string? newPresetName;
}
