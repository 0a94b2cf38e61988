/*
 * Tracks use and reset counts for a contract bonus group.
 */
namespace ClientPacket.Contract;

public sealed partial class ZVMContractBonusState : ISerializable
{
    public int bonusGroupId;
    public int useCount;
    public int resetCount;
}
