using System.Text;

namespace Veltrane.Model;

/// <summary>
/// Lets tables state dates relative to today. <c>Day(0)</c>, <c>Week(0)</c> and <c>Month(0)</c> are the beginnings of the running
/// service day, week and month, 1 those of the next, -1 of the last. All begin at four in the morning, weeks on Monday.
/// <c>Seasons(91)</c> is how many seasons of 91 days there are from 6 January 2025 until 2099. It is the same on every day: client
/// and server may read their tables on different ones.
/// </summary>
public static class ScriptCalendar
{
    const int FirstHour = 4;

    const string Functions = """
        function Day(n) return os.date("!%Y-%m-%d 04:00:00", (day + n) * 86400) end
        function Week(n) return Day(7 * n - weekday) end
        function Month(n) return string.format("%04d-%02d-01 04:00:00", (month + n) // 12, (month + n) % 12 + 1) end
        function Seasons(days) return 27300 // days end
        """;

    public static byte[] At(DateTime serviceTime)
    {
        var today = serviceTime.Year > 1 ? serviceTime.AddHours(-FirstHour).Date : DateTime.UnixEpoch;
        var (day, weekday, month) = ((today - DateTime.UnixEpoch).Days, ((int)today.DayOfWeek + 6) % 7, today.Year * 12 + today.Month - 1);
        return Encoding.UTF8.GetBytes(FormattableString.Invariant($"local day, weekday, month = {day}, {weekday}, {month} {Functions}"));
    }
}
