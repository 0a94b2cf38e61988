namespace Veltrane.Client;

/// <summary>What others ask of the season pass while its screen is closed.</summary>
public static class ZVCUIEventPass
{
    public static bool RewardRedDot { get; set; }

    public static bool DailyMissionRedDot { get; set; }

    public static bool WeeklyMissionRedDot { get; set; }

    public static bool HasRedDot => RewardRedDot || DailyMissionRedDot || WeeklyMissionRedDot;

    public static void ClearRedDots() => (RewardRedDot, DailyMissionRedDot, WeeklyMissionRedDot) = (false, false, false);

    /// <param name="activateAlarm">The player is told when the pass is over.</param>
    public static bool IsEventTime(bool activateAlarm)
    {
        if (
            ZVCScenManager.GetScenManager()?.GetEventPassDataManager() is not { } data
            || ZVMEventPassTemplet.Find(data.EventPassId) is not { EnableByTag: true } pass
        )
        {
            return false;
        }

        if (ZVCSynchronizedTime.IsEventTime(ServiceTime.ToUtcTime(pass.EventPassStartDate), ServiceTime.ToUtcTime(pass.EventPassEndDate)))
        {
            return true;
        }

        // The next visit asks the server anew.
        data.EventPassDataReceived = false;
        if (activateAlarm)
        {
            Prompts.Tell("SI_MENU_EXCEPTION_EVENT_EXPIRED_POPUP");
        }

        return false;
    }
}
