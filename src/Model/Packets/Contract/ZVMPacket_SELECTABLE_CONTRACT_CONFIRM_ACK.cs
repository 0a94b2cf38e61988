/*
 * Answers a selectable contract confirmation with the items charged, the units and the contract's
 * state; the lists start empty, not null.
 */
namespace ClientPacket.Contract;

[PacketId(ClientPacketId.kZVMPacket_SELECTABLE_CONTRACT_CONFIRM_ACK)]
public sealed partial class ZVMPacket_SELECTABLE_CONTRACT_CONFIRM_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int contractId;
    public List<ZVMItemMiscData> costItems = [];
    public List<ZVMUnitData> units = [];
    public ZVMSelectableContractState selectableContractState = new();
}
