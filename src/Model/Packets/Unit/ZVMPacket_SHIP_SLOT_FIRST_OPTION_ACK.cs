/*
 * Answers the first option roll of a ship module with the ship's data, and reports no cost.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SHIP_SLOT_FIRST_OPTION_ACK)]
public sealed partial class ZVMPacket_SHIP_SLOT_FIRST_OPTION_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMUnitData? shipData;
}
