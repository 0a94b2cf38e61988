/*
 * Holds one selectable contract's state: the unit ids in its pool, the pool change count and the
 * active flag.
 */
namespace ClientPacket.Contract;

public sealed partial class ZVMSelectableContractState : ISerializable
{
    public int contractId;
    public List<int> unitIdList = [];
    public int unitPoolChangeCount;
    public bool isActive;
}
