/*
 * Asks to apply the theme at an index to one office room.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_PRESET_APPLY_THEMA_REQ)]
public sealed partial class ZVMPacket_OFFICE_PRESET_APPLY_THEMA_REQ : ISerializable
{
    public int roomId;
    public int themaIndex;
}
