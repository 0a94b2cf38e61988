/*
 * Answers a take-heart request with the unit, which is null until set.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_TAKE_HEART_ACK)]
public sealed partial class ZVMPacket_OFFICE_TAKE_HEART_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMUnitData? unit;
}
