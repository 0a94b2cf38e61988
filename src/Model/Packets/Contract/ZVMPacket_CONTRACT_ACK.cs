/*
 * Returns a contract's full outcome: the costs, the units and operators gained, other rewards, and
 * updated contract and bonus state.
 */
namespace ClientPacket.Contract;

[PacketId(ClientPacketId.kZVMPacket_CONTRACT_ACK)]
public sealed partial class ZVMPacket_CONTRACT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ContractCostType costType;
    public List<ZVMItemMiscData> costItems = [];
    public List<ZVMUnitData> units = [];
    public List<ZVMOperator> operators = [];
    public ZVMRewardData? rewardData;
    public ZVMContractState contractState = new();
    /// <summary>
    /// Nullable although it starts as an object, so readers must still handle null.
    /// </summary>
    public ZVMContractBonusState? contractBonusState = new();
    public int contractId;
    public int requestCount;
}
