/*
 * Answers a theme request with the theme index, the room, and lists of the units and interiors
 * that changed with it.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_PRESET_APPLY_THEMA_ACK)]
public sealed partial class ZVMPacket_OFFICE_PRESET_APPLY_THEMA_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int themaIndex;
    public ZVMOfficeRoom room = new();
    public List<ZVMUnitData> updatedUnits = [];
    public List<ZVMInteriorData> changedInteriors = [];
}
