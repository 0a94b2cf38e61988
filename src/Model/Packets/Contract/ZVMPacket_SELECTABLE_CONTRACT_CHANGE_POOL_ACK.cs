/*
 * Answers a pool change with the contract's whole state, which starts as a blank object, not null.
 */
namespace ClientPacket.Contract;

[PacketId(ClientPacketId.kZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_ACK)]
public sealed partial class ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMSelectableContractState selectableContractState = new();
}
