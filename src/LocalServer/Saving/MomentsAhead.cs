using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Veltrane.LocalServer;

/// <summary>
/// What was saved while the machine's clock was ahead, because of a mistyped year, tells of moments that are still to come: missions, shop and
/// refills would wait for them. They move back by as much as the clock did.
/// </summary>
public static partial class MomentsAhead
{
    static readonly TimeSpan oneDay = TimeSpan.FromDays(1);

    /// <summary>The clock may have been wrong for some days before the file was last written.</summary>
    static readonly TimeSpan wrongFor = TimeSpan.FromDays(7);

    /// <summary>Resets and ends lie this far after the moment that set them. Later ones stand for "never".</summary>
    static readonly TimeSpan longestWait = TimeSpan.FromDays(366);

    public static void MoveBack(StateFolder folder, DateTime now)
    {
        // An empty battery puts a clock back, and then all is well again as soon as it is set.
        if (Environment.ProcessPath is { } program && now < File.GetLastWriteTimeUtc(program))
        {
            return;
        }

        foreach (var file in new DirectoryInfo(folder.Path).EnumerateFiles("*.json", SearchOption.AllDirectories).ToList())
        {
            if (file.LastWriteTimeUtc is var written && written - now <= oneDay)
            {
                continue;
            }

            // Whole days, so that a day goes on beginning at its hour.
            var days = (int)Math.Ceiling((written - now).TotalDays);
            var text = MoveBack(File.ReadAllText(file.FullName), Later(now, written - wrongFor), written + longestWait, days);
            folder.Write([(Path.GetRelativePath(folder.Path, file.FullName), Encoding.UTF8.GetBytes(text))]);
            Log.Warn($"{file.Name} was saved {days} days ahead of the clock, and is moved back by them.");
        }
    }

    static string MoveBack(string json, DateTime from, DateTime to, int days)
    {
        json = Dates()
            .Replace(
                json,
                date =>
                    DateTime.ParseExact(date.ValueSpan, "yyyy-MM-dd", CultureInfo.InvariantCulture) is var day
                    && day >= from.Date
                    && day <= to
                        ? day.AddDays(-days).ToString("yyyy-MM-dd", CultureInfo.InvariantCulture)
                        : date.Value
            );
        return Ticks()
            .Replace(
                json,
                number =>
                    long.Parse(number.ValueSpan, CultureInfo.InvariantCulture) is var ticks && ticks >= from.Date.Ticks && ticks <= to.Ticks
                        ? (ticks - (days * TimeSpan.TicksPerDay)).ToString(CultureInfo.InvariantCulture)
                        : number.Value
            );
    }

    static DateTime Later(DateTime one, DateTime other) => one > other ? one : other;

    /// <summary>
    /// Of a moment that is the whole value. What players write never is one. A subscription keeps its end: some of its days may be paid for
    /// since before.
    /// </summary>
    [GeneratedRegex("""(?<!"endDate": ")(?<=")\d{4}-\d\d-\d\d(?=T\d\d:\d\d:\d\d[.\d]*Z?")""")]
    private static partial Regex Dates();

    /// <summary>A number that ends its line: texts end with a quotation mark.</summary>
    [GeneratedRegex("""(?<=^\s*|": )\d{18}(?=,?\r?$)""", RegexOptions.Multiline)]
    private static partial Regex Ticks();
}
