/*
 * Asks to run a contract count times, paid by the chosen cost type.
 */
namespace ClientPacket.Contract;

[PacketId(ClientPacketId.kZVMPacket_CONTRACT_REQ)]
public sealed partial class ZVMPacket_CONTRACT_REQ : ISerializable
{
    public int contractId;
    public int count;
    public ContractCostType costType;
}
