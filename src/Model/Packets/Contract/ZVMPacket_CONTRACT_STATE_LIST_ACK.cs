/*
 * Returns the states of several contracts; despite its singular name, contractState is a list.
 */
namespace ClientPacket.Contract;

[PacketId(ClientPacketId.kZVMPacket_CONTRACT_STATE_LIST_ACK)]
public sealed partial class ZVMPacket_CONTRACT_STATE_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMContractState> contractState = [];
}
