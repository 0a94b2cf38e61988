/*
 * Answers a preset rename by repeating the preset id and name beside the result.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_PRESET_CHANGE_NAME_ACK)]
public sealed partial class ZVMPacket_OFFICE_PRESET_CHANGE_NAME_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int presetId;
    public string? newPresetName;
}
