/*
 * Answers what the account may do and whether the player is a returning or new one. The returning
 * periods sit in a dictionary with one record per type, filled by SetReturningUserStates, and are
 * compared with the server clock on each call.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUserData
{
    [NotWired]
    readonly Dictionary<ReturningUserType, ZVMReturningUserState> m_dicReturningUserState = [];

    public bool IsAdminUser() => m_eAuthLevel is ZVM_USER_AUTH_LEVEL.NORMAL_ADMIN or ZVM_USER_AUTH_LEVEL.SUPER_ADMIN;

    /// <summary>
    /// SUPER_ADMIN passes both this test and IsAdminUser; the other two raised levels pass one
    /// each.
    /// </summary>
    public bool IsSuperUser() => m_eAuthLevel is ZVM_USER_AUTH_LEVEL.SUPER_USER or ZVM_USER_AUTH_LEVEL.SUPER_ADMIN;

    public void SetReturningUserStates(List<ZVMReturningUserState> lstStates)
    {
        m_dicReturningUserState.Clear();
        foreach (var state in lstStates)
        {
            // Of two records with the same type the first is kept and the second only logged.
            if (!m_dicReturningUserState.TryAdd(state.type, state))
            {
                Log.Error($"{state.type} is already exist!!");
            }
        }
    }

    public DateTime GetReturnStartDate(ReturningUserType state) => Period(state)?.startDate ?? default;

    public DateTime GetReturnEndDate(ReturningUserType state) => Period(state)?.endDate ?? default;

    public bool IsReturnUser() => m_dicReturningUserState.Values.Any(IsRunning);

    public bool IsReturnUser(ReturningUserType type) => m_dicReturningUserState.GetValueOrDefault(type) is { } period && IsRunning(period);

    public DateTime GetNewbieEndDate(int newbieDay) => m_ZVMUserDateData.m_RegisterTime.AddDays(newbieDay);

    /// <summary>
    /// The end itself still counts: registered on the 1st at 10:00 with 7 days, a player is new
    /// through the 8th at 10:00.
    /// </summary>
    public bool IsNewbieUser(int newbieDay) => ServerClock.UtcNow <= GetNewbieEndDate(newbieDay);

    /// <summary>
    /// None has no period, so the dates asked for it are the default DateTime.
    /// </summary>
    ZVMReturningUserState? Period(ReturningUserType type) =>
        type == ReturningUserType.None ? null : m_dicReturningUserState.GetValueOrDefault(type);

    static bool IsRunning(ZVMReturningUserState period) => ServerClock.IsRunning(period.startDate, period.endDate);
}
