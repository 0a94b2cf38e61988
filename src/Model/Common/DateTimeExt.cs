using System.Globalization;

namespace Veltrane.Model;

public static class DateTimeExt
{
    /// <summary>From start, inclusive, to end, exclusive.</summary>
    public static bool IsBetween(this DateTime self, DateTime start, DateTime end) => start <= self && self < end;

    public static string ToFileString(this DateTime self) => self.ToString("yyyy.MM.dd-HH.mm.ss.fff", CultureInfo.InvariantCulture);
}
