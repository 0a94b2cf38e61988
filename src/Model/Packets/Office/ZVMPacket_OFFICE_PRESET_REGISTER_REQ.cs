/*
 * Asks to register one room's layout under the given preset id.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_PRESET_REGISTER_REQ)]
public sealed partial class ZVMPacket_OFFICE_PRESET_REGISTER_REQ : ISerializable
{
    public int roomId;
    public int presetId;
}
