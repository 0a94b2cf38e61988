namespace ClientPacket.Contract;

public sealed partial class ZVMContractState : ISerializable
{
    public int contractId;
    public int remainFreeChance;
    public DateTime nextResetDate;
    public bool isActive;
    public int totalUseCount;
    public int dailyUseCount;
    public List<int> bonusCandidate = [];
}
