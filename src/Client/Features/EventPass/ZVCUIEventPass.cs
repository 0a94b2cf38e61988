namespace Veltrane.Client;

/// <summary>The season pass. Others ask it about dots and dates while it is closed.</summary>
[ScreenLayout("AB_UI_ZVM_UI_EVENT_PASS", "ZVM_UI_EVENT_PASS", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIEventPass : SingleScreen<ZVCUIEventPass>
{
    public static bool RewardRedDot { get; set; }

    public static bool DailyMissionRedDot { get; set; }

    public static bool WeeklyMissionRedDot { get; set; }

    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCStringTable.GetString("SI_LOBBY_SUB_BTNS_EVENT_PASS");

    public static bool HasRedDot => RewardRedDot || DailyMissionRedDot || WeeklyMissionRedDot;

    [DropsPlayer]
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

    public void Open() => UIOpened();
}
