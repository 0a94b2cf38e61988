/*
 * Tracks one contract's free chances, next reset, active flag and use counts for a user.
 */
namespace ClientPacket.Contract;

public sealed partial class ZVMContractState : ISerializable
{
    public int contractId;
    public int remainFreeChance;
    public DateTime nextResetDate;
    public bool isActive;
    /// <summary>
    /// Counted apart from dailyUseCount.
    /// </summary>
    public int totalUseCount;
    public int dailyUseCount;

    /// <summary>Units that the contract offers for selection.</summary>
    public List<int> bonusCandidate = [];
}
