/*
 * Asks to rename one office preset; the name is null until set.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_PRESET_CHANGE_NAME_REQ)]
public sealed partial class ZVMPacket_OFFICE_PRESET_CHANGE_NAME_REQ : ISerializable
{
    public int presetId;
    public string? newPresetName;
}
