/*
 * Asks to reset one office preset, identified only by its id.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_PRESET_RESET_REQ)]
public sealed partial class ZVMPacket_OFFICE_PRESET_RESET_REQ : ISerializable
{
    public int presetId;
}
