/*
 * Answers a furniture removal with the furniture uid, the room, the one interior entry changed and
 * any units updated.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_REMOVE_FURNITURE_ACK)]
public sealed partial class ZVMPacket_OFFICE_REMOVE_FURNITURE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long furnitureUid;
    public ZVMOfficeRoom room = new();
    public ZVMInteriorData changedInterior = new();
    public List<ZVMUnitData> updatedUnits = [];
}
