/*
 * Answers a slot option change with a candidateOption held apart from the ship's data;
 * ZVMPacket_SHIP_SLOT_OPTION_CONFIRM_REQ can then accept it.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SHIP_SLOT_OPTION_CHANGE_ACK)]
public sealed partial class ZVMPacket_SHIP_SLOT_OPTION_CHANGE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMUnitData? shipData;
    public ZVMShipModuleCandidate candidateOption = new();
    public List<ZVMItemMiscData> costItemDataList = [];
}
