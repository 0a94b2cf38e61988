/*
 * Tells whether free tries are on offer, from the contract templets and the held states.
 * UpdateContractFreeTryState takes a snapshot of the answer and of the next daily reset, and runs
 * whenever contract states change. Queries that find the snapshot false scan the templets again,
 * so a free try that begins later is still noticed.
 */
namespace Veltrane.Client;

public sealed partial class ZVCContractDataMgr
{
    /// <summary>
    /// Only ever combined with "or", so once true it stays true for the life of this manager.
    /// </summary>
    bool m_bIsPossibleFreeContract;
    bool m_bCanFreeChance;
    /// <summary>
    /// DateTime.MinValue until the first snapshot is taken.
    /// </summary>
    DateTime m_FreeContractResetTime;

    /// <summary>Some contract has offered a free try at some time, or will at the next reset.</summary>
    public bool PossibleFreeContract =>
        m_bIsPossibleFreeContract
        || ContractTempletV2.Values.Any(contract => contract is { m_FreeTryCnt: > 0, IsInFreeDays: true } && IsRunning(contract));

    public static DateTime GetFixedResetTime() => ZVMTime.GetNextResetTime(ZVCSynchronizedTime.GetServerUTCTime(), ZVMTime.TimePeriod.Day);

    public void UpdateContractFreeTryState()
    {
        m_bCanFreeChance = IsActiveFreeContract();
        m_bIsPossibleFreeContract |= m_bCanFreeChance;
        m_FreeContractResetTime = GetFixedResetTime();
    }

    /// <summary>
    /// A true snapshot answers at once without a scan, and it holds until the next snapshot.
    /// </summary>
    public bool IsPossibleFreeChance() => m_bCanFreeChance || IsActiveFreeContract();

    public bool IsActiveFreeContract() => ContractTempletV2.Values.Any(OffersFreeTry);

    /// <summary>An open contract with free tries has never been tried.</summary>
    public bool IsActiveNewFreeChance()
    {
        if (
            !ContractTempletV2.Values.Any(contract =>
                contract.m_FreeTryCnt > 0 && !IsHasContractStateData(contract.Key) && CheckOpenCond(contract)
            )
        )
        {
            return false;
        }

        // A hit also renews the snapshot, so this query changes state.
        UpdateContractFreeTryState();
        return true;
    }

    /// <summary>
    /// A held state wins even when it says 0. The templet's own count is used only for a contract
    /// never tried, and an unknown id gives 0.
    /// </summary>
    public int GetRemainFreeChangeCnt(int contractId) =>
        GetContractState(contractId)?.remainFreeChance
        ?? ContractTempletV2.Find(contractId)?.CalculateTotalFreeCount(ZVCSynchronizedTime.ServiceTime)
        ?? 0;

    /// <summary>The contract's daily counters have been reset since the server last told them.</summary>
    public bool IsActiveNextFreeChance(int contractId) =>
        GetContractState(contractId)?.nextResetDate <= ZVCSynchronizedTime.GetServerUTCTime();

    public DateTime GetNextResetTime(int contractID) => GetContractState(contractID)?.nextResetDate ?? DateTime.MinValue;

    /// <summary>
    /// Keeps the reset time of the snapshot until it has passed, then works out the coming one
    /// without storing it.
    /// </summary>
    public DateTime GetNextResetTime() => IsNextResetTimeOver() ? GetFixedResetTime() : m_FreeContractResetTime;

    public bool IsNextResetTimeOver() => ZVCSynchronizedTime.IsFinished(m_FreeContractResetTime);

    /// <summary>
    /// Without a state, or with tries remaining, the offer stands. With 0 remaining it returns only
    /// when the state's reset date has passed and the contract is still in its free days, even
    /// before the server sends new counters.
    /// </summary>
    bool OffersFreeTry(ContractTempletV2 contract) =>
        contract.m_FreeTryCnt > 0
        && IsRunning(contract)
        && (
            GetContractState(contract.Key) is not { remainFreeChance: <= 0 } state
            || (ZVCSynchronizedTime.IsFinished(state.nextResetDate) && contract.IsInFreeDays)
        );
}
