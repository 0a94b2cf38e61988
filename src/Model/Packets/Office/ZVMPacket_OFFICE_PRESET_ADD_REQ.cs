/*
 * Asks for more office presets; the count is an increment, not a total.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_PRESET_ADD_REQ)]
public sealed partial class ZVMPacket_OFFICE_PRESET_ADD_REQ : ISerializable
{
    public int addPresetCount;
}
