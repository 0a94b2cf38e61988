/*
 * Answers a furniture update with both the room and the single furniture entry concerned.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_UPDATE_FURNITURE_ACK)]
public sealed partial class ZVMPacket_OFFICE_UPDATE_FURNITURE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMOfficeRoom room = new();
    public ZVMOfficeFurniture furniture = new();
}
