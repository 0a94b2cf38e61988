namespace Veltrane.Model;

// When a condition begins and ceases to be met by itself, in UTC: for the given player, or else for the signed-in one.
public static partial class ZVMContentUnlockManager
{
    public static DateTime GetConditionStartTime(in UnlockInfo unlockInfo, ZVMUserData? user = null)
    {
        switch (unlockInfo.eReqType)
        {
            case STAGE_UNLOCK_REQ_TYPE.SURT_START_DATETIME
            or STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_WARFARE_START_DATETIME
            or STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_DUNGEON_START_DATETIME:
                return ServiceTime.ToUtcTime(unlockInfo.reqDateTime);
            case STAGE_UNLOCK_REQ_TYPE.SURT_NEWBIE_USER:
                return Registered(user).AddDays(GetDays(unlockInfo) ?? 0);
            case STAGE_UNLOCK_REQ_TYPE.SURT_RETURN_USER:
                return ReturnPeriods(unlockInfo, user).Select(static period => period.Start).DefaultIfEmpty(DateTime.MaxValue).Min();
            case >= STAGE_UNLOCK_REQ_TYPE.SURT_INTERVAL and <= STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_PHASE_INTERVAL:
                return ZVMIntervalTemplet.Find(unlockInfo.reqValueStr)?.GetStartDateUtc() ?? DateTime.MinValue;
            default:
                return DateTime.MinValue;
        }
    }

    /// <summary>The time at which the last of the conditions starts to hold.</summary>
    public static DateTime GetConditionStartTime(IEnumerable<UnlockInfo> lstUnlockInfo, ZVMUserData? user = null) =>
        lstUnlockInfo.Select(info => GetConditionStartTime(info, user)).Append(DateTime.MinValue).Max();

    public static bool IsStarted(in UnlockInfo unlockInfo, ZVMUserData? user = null) =>
        GetConditionStartTime(unlockInfo, user) <= ServerClock.UtcNow;

    public static bool IsStarted(IEnumerable<UnlockInfo> unlockInfoList, ZVMUserData? user = null) =>
        unlockInfoList.All(info => IsStarted(info, user));

    /// <summary>When the condition stops holding; the largest date if it never does.</summary>
    public static DateTime GetConditionTimeLimit(in UnlockInfo unlockInfo, ZVMUserData? user = null) =>
        unlockInfo.eReqType switch
        {
            STAGE_UNLOCK_REQ_TYPE.SURT_NEWBIE_USER => Registered(user).AddDays(unlockInfo.reqValue),
            STAGE_UNLOCK_REQ_TYPE.SURT_RETURN_USER => ReturnPeriods(unlockInfo, user)
                .Select(static period => period.End)
                .DefaultIfEmpty(DateTime.MaxValue)
                .Max(),
            >= STAGE_UNLOCK_REQ_TYPE.SURT_INTERVAL and <= STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_PHASE_INTERVAL => ZVMIntervalTemplet
                .Find(unlockInfo.reqValueStr)
                ?.GetEndDateUtc()
                ?? DateTime.MaxValue,
            _ => DateTime.MaxValue,
        };

    public static bool IsTimeLimitCondition(in UnlockInfo unlockInfo, ZVMUserData? user = null) =>
        GetConditionTimeLimit(unlockInfo, user) < DateTime.MaxValue;

    /// <summary>
    /// The player's times as one who has come back: of the kind that the condition names, or of every kind. Those of somebody who never
    /// left do not begin, and are over.
    /// </summary>
    static IEnumerable<(DateTime Start, DateTime End)> ReturnPeriods(UnlockInfo info, ZVMUserData? owner) =>
        (owner ?? ModelCallbacks.CurrentUser?.Invoke()) is not { } user
            ? []
            : Enum.GetValues<ReturningUserType>()
                .Where(type => type != ReturningUserType.None && (info.reqValueStr.Length == 0 || info.reqValueStr == type.ToString()))
                .Select(type => (Start: user.GetReturnStartDate(type), End: user.GetReturnEndDate(type)))
                .Select(static period => period.End > DateTime.MinValue ? period : (DateTime.MaxValue, DateTime.MinValue));

    static DateTime Registered(ZVMUserData? user) =>
        (user ?? ModelCallbacks.CurrentUser?.Invoke())?.m_ZVMUserDateData.m_RegisterTime ?? DateTime.MinValue;

    static bool IsRunning(string intervalId)
    {
        if (ZVMIntervalTemplet.Find(intervalId) is { } interval)
        {
            return interval.IsValidTime(ServiceTime.Now);
        }

        if (intervalId.Length > 0)
        {
            Log.Error($"intervalTemplet {intervalId} not found!");
        }

        return intervalId.Length == 0;
    }
}
