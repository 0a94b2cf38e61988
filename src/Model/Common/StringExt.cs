using System.Globalization;
using System.Numerics;
using System.Text;

namespace Veltrane.Model;

public static class StringExt
{
    const int UnitStep = 1024;

    // A remainder below this is not worth a digit.
    const int VisibleRemainder = 100;

    static readonly string[] Units = ["b", "Kb", "Mb", "Gb", "Tb", "Pb", "Eb", "Zb", "Yb"];

    /// <summary>A byte count as 5b, 12Kb or 1.5Mb.</summary>
    public static string ToByteFormat<T>(this T bytes)
        where T : IBinaryInteger<T>
    {
        var (count, remainder, unit) = (Int128.CreateChecked(bytes), 0, 0);
        for (; count >= UnitStep; count /= UnitStep, unit++)
        {
            remainder = (int)(count % UnitStep);
        }

        var tenth = Math.Clamp((remainder * 10 + UnitStep / 2) / UnitStep, 1, 9);
        return string.Create(CultureInfo.InvariantCulture, $"{count}{(remainder > VisibleRemainder ? $".{tenth}" : "")}{Units[unit]}");
    }

    /// <summary>A duration as 250ms, 1.5s, 01:01.50 or 01:02:03.45.</summary>
    public static string ToTimeFormat(this long msec)
    {
        if (msec < 1000)
        {
            return string.Create(CultureInfo.InvariantCulture, $"{msec}ms");
        }

        var seconds = msec / 1000f;
        if (seconds < 60)
        {
            return string.Create(CultureInfo.InvariantCulture, $"{seconds:.##}s");
        }

        var span = TimeSpan.FromMilliseconds(msec);
        return span.ToString(span.TotalHours < 1 ? @"mm\:ss\.ff" : @"hh\:mm\:ss\.ff", CultureInfo.InvariantCulture);
    }

    public static string EncodeBase64(this string data) => Convert.ToBase64String(Encoding.UTF8.GetBytes(data));

    public static string DecodeBase64(this string data) => Encoding.UTF8.GetString(Convert.FromBase64String(data));
}
