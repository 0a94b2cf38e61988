/*
 * Judges whether a contract can be paid for, how many tries it has left and whether it is offered,
 * by comparing templet limits with the counters in the held states. CheckOpenCond is the broadest
 * test and joins tag, period, use and opening condition. CanTryContract looks only at user,
 * templet and price, so limits and periods have to be checked apart from it. A contract without a
 * state counts as unused throughout.
 */
namespace Veltrane.Client;

public sealed partial class ZVCContractDataMgr
{
    const int NoLimit = -1;

    /// <summary>Any one of the prices will do. Free tries are the server's to count.</summary>
    public static ZVM_ERROR_CODE CanTryContract(
        ZVMUserData? userData,
        ContractTempletV2? templet,
        ContractCostType costType,
        int tryCount
    ) =>
        userData is null ? ZVM_ERROR_CODE.NEC_DB_FAIL_USER_DATA
        : templet is null ? ZVM_ERROR_CODE.NEC_FAIL_CONTRACT_TEMPLET_NULL
        : costType == ContractCostType.FreeChance
        || templet.m_SingleTryRequireItems.Any(price =>
            price is not null && userData.m_InventoryData.GetCountMiscItem(price.ItemId) >= price.Count * tryCount
        )
            ? ZVM_ERROR_CODE.NEC_OK
        : ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_RESOURCE;

    /// <summary>
    /// Reads templets only, so it tells that a limit exists, not whether it is reached. An unknown
    /// id has none.
    /// </summary>
    public static bool hasContractLimit(int contractId) =>
        ContractTempletV2.Find(contractId) is { m_TotalLimit: > 0 } or { m_DailyLimit: > 0 };

    /// <summary>Tries left, or -1 without a limit. Of two limits only the total one counts.</summary>
    public int GetContractLimitCnt(int contractID) =>
        ContractTempletV2.Find(contractID) switch
        {
            { m_TotalLimit: > 0 } contract => contract.m_TotalLimit - (GetContractState(contractID)?.totalUseCount ?? 0),
            { m_DailyLimit: > 0 } contract => CalculateLimitContractCount(ZVCSynchronizedTime.ServiceTime, contract),
            _ => NoLimit,
        };

    /// <param name="current">In service time, whereas the state's date is UTC.</param>
    public int CalculateLimitContractCount(DateTime current, ContractTempletV2 contract) =>
        GetContractState(contract.Key) is { } state && !DailyReset.IsOutOfDate(current, ZVMTime.UTCtoLocal(state.nextResetDate))
            ? contract.m_DailyLimit - state.dailyUseCount
            : contract.m_DailyLimit;

    public bool IsDailyContractLimit(int contractId) => IsDailyContractLimit(ContractTempletV2.Find(contractId));

    /// <summary>
    /// The held daily count stays as it was after a reset until the server sends a new one, so the
    /// last test lifts the limit once the reset date has passed. With a limit of 5 and 5 used, this
    /// is true only until then. Without a state the comparison is with null and gives false.
    /// </summary>
    public bool IsDailyContractLimit(ContractTempletV2? contract) =>
        contract is { m_DailyLimit: > 0 }
        && GetContractState(contract.Key)?.dailyUseCount >= contract.m_DailyLimit
        && !IsActiveNextFreeChance(contract.Key);

    /// <summary>
    /// Finished means for good, unlike a daily limit that comes back. With a total limit of 30, the
    /// thirtieth try finishes the contract. Selectable contracts give false here whatever their
    /// state.
    /// </summary>
    public bool IsContractFinished(ContractTempletBase? templet) =>
        templet is ContractTempletV2 contract
        && GetContractState(contract.Key) is { } state
        && (
            (contract.m_TotalLimit > 0 && state.totalUseCount >= contract.m_TotalLimit)
            || (contract.m_ContractGetUnitClose && GetContractBonusResetCnt(contract.Key) > 0)
        );

    /// <summary>Whether the contract is offered now.</summary>
    public bool CheckOpenCond(ContractTempletBase? contract) =>
        contract is { EnableByTag: true }
        && IsRunning(contract)
        && contract switch
        {
            SelectableContractTemplet => m_SelectableContractState is not { isActive: false, contractId: not 0 },
            ContractTempletV2 drawn => !IsUsedUp(drawn) && (drawn.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_OPERATOR || AreOperatorsOpen()),
            _ => true,
        }
        && IsConditionMet(contract);

    /// <summary>
    /// Compares UTC with UTC. Callers pass the templet and not its service-time dates.
    /// </summary>
    static bool IsRunning(ContractTempletBase contract) =>
        ZVCSynchronizedTime.IsEventTime(contract.GetDateStartUtc(), contract.GetDateEndUtc());

    /// <summary>
    /// Needs both the version's tag and the player's own unlock.
    /// </summary>
    static bool AreOperatorsOpen() =>
        ZVMContentsVersionManager.HasTag("OPERATOR") && ZVCContentManager.IsContentsUnlocked(ContentsType.OPERATOR);

    /// <summary>
    /// Returns false so that it can stand as an operand in IsConditionMet: a condition that can't
    /// be confirmed is logged and counts as unmet.
    /// </summary>
    static bool CannotTell(ContractTempletBase contract)
    {
        Log.Debug(
            $"name : {contract.GetContractName()}에 {contract.OpenCondition} - OpenConditionValue({contract.OpenConditionValue})를 확인할 수 없습니다."
        );
        return false;
    }

    bool IsUsedUp(ContractTempletV2 contract)
    {
        if (GetContractState(contract.Key) is not { } state)
        {
            return false;
        }

        if (IsContractFinished(contract))
        {
            return true;
        }

        // A spent daily limit closes the contract only if it ends no later than the next reset,
        // since otherwise tries come back. With 5 of 5 used, it closes when the end is an hour
        // before the reset and stays open when the end is an hour after. Otherwise only a
        // free-only contract whose free count isn't reset can be used up, after all its days'
        // tries: 1 a day for 7 days makes 7.
        return contract.m_DailyLimit > 0 && state.dailyUseCount >= contract.m_DailyLimit
            ? contract.EventIntervalTemplet.IsValid && contract.GetDateEndUtc() <= state.nextResetDate
            : contract is { IsFreeOnlyContract: true, m_resetFreeCount: false }
                && state.totalUseCount >= contract.m_FreeTryCnt * contract.m_freeCountDays;
    }

    bool IsConditionMet(ContractTempletBase contract)
    {
        // The value is an id whose kind depends on the condition: a stage, a warfare or another
        // contract.
        var (user, value) = (ZVCScenManager.CurrentUserData(), contract.OpenConditionValue);
        // Without a user, stage and warfare conditions are unmet. An earlier contract that exists
        // but isn't finished also goes through CannotTell, so it is logged too. If that earlier
        // contract isn't found, a selectable contract passes and other kinds don't. Conditions not
        // named here let the contract through.
        return contract.OpenCondition switch
        {
            CONTRACT_CONDITION.STAGE_CLEARED => ZVMStageTemplet.Find(value) is null
                ? CannotTell(contract)
                : user?.CheckStageCleared(value) == true,
            CONTRACT_CONDITION.WARFARE_CLEARED => ZVMWarfareTemplet.Find(value) is null
                ? CannotTell(contract)
                : user?.CheckWarfareClear(value) == true,
            CONTRACT_CONDITION.CONTRACT_FINISH => ContractTempletV2.Find(value) is { } before
                ? IsContractFinished(before) || CannotTell(contract)
                : contract is SelectableContractTemplet || CannotTell(contract),
            _ => true,
        };
    }
}
