namespace Veltrane.Client;

/// <summary>
/// Looks once a second whether a day, or a period that tables name, has begun or ended, or whether something has been finished that the
/// player had started, and tells the screens. The server says nothing of it.
/// </summary>
public static class PeriodWatch
{
    static readonly FrameTimer everySecond = new();
    static DateTime last = DateTime.MaxValue;

    public static void Update()
    {
        // Much is made anew then, which would swallow a click that has begun.
        if (!everySecond.IsDue() || Input.Pointers[0].IsDown)
        {
            return;
        }

        var (before, now) = (last, ServiceTime.Now);
        last = now;
        if (before < now && (HasTurned(before, now) || HasFinished(ServiceTime.ToUtcTime(before).Ticks, ServiceTime.ToUtcTime(now).Ticks)))
        {
            ZVCUIManager.OnPeriodChange();
        }
    }

    /// <summary>Some things go by the calendar's day, others by the one that begins at four in the morning.</summary>
    static bool HasTurned(DateTime before, DateTime now) =>
        before.Date != now.Date
        || DailyReset.IsOutOfDate(now, before)
        || ZVMTempletContainer<ZVMIntervalTemplet>.Values.Any(period => period.IsValidTime(before) != period.IsValidTime(now));

    static bool HasFinished(long before, long now) =>
        ZVCScenManager.CurrentUserData() is { } user
        && user.m_CraftData.m_dicSlot.Values.Select(static slot => slot.CompleteDate)
            .Concat(user.m_WorldmapData.worldMapCityDataMap.Values.Select(static city => city.worldMapMission?.completeTime ?? 0))
            .Any(end => before <= end && end < now);
}
