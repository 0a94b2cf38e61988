/*
 * Answers a room clear with the room, the interior item counts that changed and the units that
 * were updated, so each can be refreshed.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_CLEAR_ALL_FURNITURE_ACK)]
public sealed partial class ZVMPacket_OFFICE_CLEAR_ALL_FURNITURE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMOfficeRoom room = new();
    public List<ZVMInteriorData> changedInteriors = [];
    public List<ZVMUnitData> updatedUnits = [];
}
