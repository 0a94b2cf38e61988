namespace Veltrane.Model;

public static partial class ZVMAttendanceManager
{
    static List<int> m_lstAttendanceKey = [];

    /// <summary>Switched off by the server, until the next <see cref="Init"/>.</summary>
    public static bool IsAttendanceBlocked { get; private set; }

    public static void Init()
    {
        IsAttendanceBlocked = false;
        ResetNeedAttendanceKey();
    }

    public static void SetContentBlock() => IsAttendanceBlocked = true;

    /// <summary>In UTC.</summary>
    public static DateTime GetTodayResetDate() => ServiceTime.ToUtcTime(DailyReset.CalcLastReset(ServiceTime.Now));

    /// <summary>The calendars that were due at the last <see cref="AddNeedAttendanceKeyByTemplet"/>.</summary>
    public static List<int> GetNeedAttendanceKey() => m_lstAttendanceKey;

    public static void ResetNeedAttendanceKey() => m_lstAttendanceKey = [];

    /// <summary>Index 0 asks for any calendar, and enters the player into those that have begun.</summary>
    public static bool CheckNeedAttendance(ZVMAttendanceData? data, DateTime now, int idx = 0)
    {
        if (IsAttendanceBlocked || data is not { AttList.Count: > 0 })
        {
            return !IsAttendanceBlocked;
        }

        var records = idx == 0 ? AddNeedAttendanceKeyByTemplet(data).AttList : data.AttList.FindAll(record => record.IDX == idx);
        return records.Count == 0 || records.Exists(record => IsDue(record, data.LastUpdateDate, now));
    }

    /// <summary>For a record of the signed-in player.</summary>
    public static bool CheckNeedAttendance(ZVMAttendance? attendance, DateTime now) =>
        attendance is null
            ? !IsAttendanceBlocked
            : IsDue(attendance, ModelCallbacks.CurrentUser?.Invoke()?.m_AttendanceData.LastUpdateDate ?? default, now);

    /// <summary>Enters the player into the running calendars that are for everybody, and notes which of his are due.</summary>
    public static ZVMAttendanceData AddNeedAttendanceKeyByTemplet(ZVMAttendanceData? data)
    {
        data ??= new();
        foreach (var tab in templets.Values)
        {
            if (
                tab is { eventType: ZVM_ATTENDANCE_EVENT_TYPE.NORMAL, EnableByTag: true, IsRunning: true }
                && !data.AttList.Exists(record => record.IDX == tab.idx)
            )
            {
                data.AttList.Add(new() { IDX = tab.idx, EventEndDate = tab.EndDateUtc });
            }
        }

        m_lstAttendanceKey =
        [
            .. from record in data.AttList where IsDue(record, data.LastUpdateDate, ServerClock.UtcNow) select record.IDX,
        ];
        return data;
    }

    /// <summary>Times are UTC.</summary>
    public static bool IsDue(ZVMAttendance record, DateTime lastCheckIn, DateTime now)
    {
        if (IsAttendanceBlocked)
        {
            return false;
        }

        if (GetAttendanceTabTamplet(record.IDX) is not { } tab)
        {
            Log.Error($"IDX {record.IDX} 가 존재하지 않음");
            return false;
        }

        var isNewDay = ServiceTime.FromUtcTime(lastCheckIn) < DailyReset.CalcLastReset(ServiceTime.FromUtcTime(now));
        return record.EventEndDate >= now && (record.Count == 0 || (isNewDay && record.Count < tab.maxAttCount));
    }
}
