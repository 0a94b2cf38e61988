/*
 * Keeps the contract, bonus and selectable states that the server sends, and answers lookups by
 * id. The Set methods replace what is held, while the Update methods merge a single state into its
 * list. Each change to the contract states ends by renewing the free-try snapshot, which is
 * computed from them. Limits and free tries are judged from these same lists.
 */
namespace Veltrane.Client;

/// <summary>The client's copy of the player's recruitment counters. A contract without a state has never been tried.</summary>
public sealed partial class ZVCContractDataMgr
{
    /// <summary>
    /// Searched from the start by contractId. UpdateContractState adds a state only if its id isn't
    /// held yet, which keeps ids unique.
    /// </summary>
    List<ZVMContractState> m_lstContractState = [];
    List<ZVMContractBonusState> m_lstBonusState = [];
    ZVMSelectableContractState? m_SelectableContractState;

    /// <summary>
    /// Callers never get null. Without a scene manager each read makes a new, empty manager, so
    /// anything written to it is lost.
    /// </summary>
    public static ZVCContractDataMgr Current => ZVCScenManager.GetScenManager()?.GetZVCContractDataMgr() ?? new();

    public ZVMContractState? GetContractState(int contractId) => m_lstContractState.Find(state => state.contractId == contractId);

    public bool IsHasContractStateData(int contractId) => GetContractState(contractId) is not null;

    public void SetContractState(List<ZVMContractState>? states)
    {
        // Copies the list so that later additions don't reach the caller's, though the state
        // objects are shared. Null empties the list.
        m_lstContractState = [.. states ?? []];
        UpdateContractFreeTryState();
    }

    public void UpdateContractState(ZVMContractState? state)
    {
        if (state is null)
        {
            return;
        }

        // The held object is overwritten in place, so whoever got it from GetContractState earlier
        // sees the new counters as well.
        if (GetContractState(state.contractId) is { } held)
        {
            (held.nextResetDate, held.remainFreeChance, held.isActive) = (state.nextResetDate, state.remainFreeChance, state.isActive);
            (held.dailyUseCount, held.totalUseCount, held.bonusCandidate) = (
                state.dailyUseCount,
                state.totalUseCount,
                state.bonusCandidate
            );
            Log.Debug($"id : {held.contractId} / remainFreeChance : {held.remainFreeChance} / totalUseCount : {held.totalUseCount}");
        }
        else
        {
            m_lstContractState.Add(state);
        }

        // Has to follow both branches, because the snapshot is worked out from the list as it now
        // stands.
        UpdateContractFreeTryState();
    }

    /// <summary>
    /// Needs no free-try snapshot, since bonus counts play no part in it.
    /// </summary>
    public void SetContractBonusState(List<ZVMContractBonusState>? states) => m_lstBonusState = [.. states ?? []];

    public void UpdateContractBonusState(ZVMContractBonusState? state)
    {
        if (state is null)
        {
            return;
        }

        if (GetBonusState(state.bonusGroupId) is { } held)
        {
            (held.useCount, held.resetCount) = (state.useCount, state.resetCount);
        }
        else
        {
            m_lstBonusState.Add(state);
        }
    }

    public int GetContractBonusCnt(int bonusGroupId) => GetBonusState(bonusGroupId)?.useCount ?? 0;

    public int GetContractTryCnt(int bonusGroupId) => GetContractBonusCnt(bonusGroupId);

    public int GetContractBonusResetCnt(int bonusGroupId) => GetBonusState(bonusGroupId)?.resetCount ?? 0;

    /// <summary>Whether the contract's tries count towards a certain unit.</summary>
    public bool IsActiveContrctConfirmation(int contractId) =>
        GetContractState(contractId)?.isActive ?? ContractTempletV2.Find(contractId) is { m_ContractBonusCountGroupID: not 0 };

    /// <summary>
    /// Hands out the held list itself, so changing the result would change the state. Without a
    /// state it is a new empty list.
    /// </summary>
    public List<int> GetCurSelectableUnitList(int contractId) => GetContractState(contractId)?.bonusCandidate ?? [];

    /// <summary>
    /// Null is accepted and clears the state.
    /// </summary>
    public void SetSelectableContractState(ZVMSelectableContractState? state) => m_SelectableContractState = state;

    public ZVMSelectableContractState? GetSelectableContractState() => m_SelectableContractState;

    /// <summary>
    /// A state held for another contract counts as 0 changes, which the contract screen takes as no
    /// pool drawn yet.
    /// </summary>
    public int GetSelectableContractChangeCnt(int contractId) =>
        m_SelectableContractState?.contractId == contractId ? m_SelectableContractState.unitPoolChangeCount : 0;

    ZVMContractBonusState? GetBonusState(int bonusGroupId) => m_lstBonusState.Find(state => state.bonusGroupId == bonusGroupId);
}
