namespace Veltrane.Model;

/// <summary>Contracts that count their tries together towards a certain featured unit. Made while they join.</summary>
public sealed class BonusGroupTemplet(int key, int requireTryCount) : IZVMTemplet
{
    readonly Dictionary<int, ContractTempletV2> contracts = [];

    public int Key => key;

    /// <summary>As the first contract of the group says.</summary>
    public int RequireTryCount => requireTryCount;

    public int ShareCount => contracts.Count;

    /// <summary>A shared count never expires.</summary>
    public DateTime ExpireDate => ShareCount == 1 ? contracts.Values.Single().ExpireDbDate : ServiceTime.Forever;

    public static BonusGroupTemplet? Find(int key) => ZVMTempletContainer<BonusGroupTemplet>.Find(key);

    public void Add(ContractTempletV2 contract) => contracts[contract.Key] = contract;

    public void Validate()
    {
        if (requireTryCount == 0)
        {
            Report(static contract => contract.DebugName);
        }

        if (contracts.Values.Any(contract => contract.m_ContractBounsItemReqireCount != requireTryCount))
        {
            Report(static contract => $"{contract.DebugName}={contract.m_ContractBounsItemReqireCount}");
        }

        void Report(Func<ContractTempletV2, string> member) =>
            ZVMTempletError.Add(
                $"[ContractBonusGroup] invalid requireTryCount:{requireTryCount} member:{string.Join(", ", contracts.Values.Select(member))}"
            );
    }
}
