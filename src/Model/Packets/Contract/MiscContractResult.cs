/*
 * Lists the units obtained from one misc item's contract.
 */
namespace ClientPacket.Contract;

public sealed partial class MiscContractResult : ISerializable
{
    public int miscItemId;
    public List<ZVMUnitData> units = [];
}
