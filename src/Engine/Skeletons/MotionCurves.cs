using System.Globalization;

namespace Veltrane.Engine;

/// <summary>Turns the keys of a movement, "0:0,10 0.3:-25,4", into one curve for each number.</summary>
static class MotionCurves
{
    /// <summary>Up to this length, the digits of a number form a whole number that a float holds exactly.</summary>
    const int MostPlainLetters = 7;

    /// <summary>Null where the text is no row of keys.</summary>
    /// <param name="ease">"smooth" runs through the keys and rests at the turning points; "linear"; "hold" jumps.</param>
    /// <param name="loops">The end flows into the start.</param>
    public static Curve[]? Parse(string text, int count, string ease, bool loops)
    {
        var all = text.AsSpan();
        var most = all.Count(':');
        var points = new (float Time, float Value)[count][];
        for (var place = 0; place < count; place++)
        {
            points[place] = new (float, float)[most];
        }

        var rows = 0;
        foreach (var range in all.Split(' '))
        {
            if (all[range] is { IsEmpty: false } key && !ReadKey(key, points, rows++))
            {
                return null;
            }
        }

        return rows == 0 ? null : Array.ConvertAll(points, own => Make(InOrder(own), ease, loops));
    }

    static bool ReadKey(ReadOnlySpan<char> key, (float Time, float Value)[][] points, int row)
    {
        var colon = key.IndexOf(':');
        var values = key[(colon + 1)..];
        Span<Range> parts = stackalloc Range[points.Length + 1];
        var given = values.Split(parts, ',');
        if (colon <= 0 || !TryNumber(key[..colon], out var time) || (given != points.Length && given != 1))
        {
            return false;
        }

        for (var place = 0; place < points.Length; place++)
        {
            // One number counts for all, as in a scale.
            if (!TryNumber(values[parts[Math.Min(place, given - 1)]], out var value))
            {
                return false;
            }

            points[place][row] = (time, value);
        }

        return true;
    }

    static (float Time, float Value)[] InOrder((float Time, float Value)[] points)
    {
        Curve.Order(points.AsSpan(), static (a, b) => a.Time.CompareTo(b.Time));
        return points;
    }

    static Curve Make((float Time, float Value)[] points, string ease, bool loops) =>
        ease switch
        {
            "linear" => Curve.Lines(points),
            "hold" => Curve.Lines([
                .. points.SelectMany((point, i) => i == 0 ? [point] : new[] { (point.Time, points[i - 1].Value), point }),
            ]),
            _ => Smooth(points, loops),
        };

    static Curve Smooth((float Time, float Value)[] points, bool loops)
    {
        var keys = new CurveKey[points.Length];
        var last = points.Length - 1;
        for (var i = 0; i <= last; i++)
        {
            var slope = 0f;
            if (i > 0 && i < last)
            {
                slope = SlopeAt(points[i - 1], points[i], points[i + 1]);
            }
            else if (loops && last > 1 && points[0].Value == points[last].Value)
            {
                var length = points[last].Time - points[0].Time;
                slope = SlopeAt((points[last - 1].Time - length, points[last - 1].Value), points[0], points[1]);
            }

            keys[i] = new CurveKey(points[i].Time, points[i].Value, slope, slope);
        }

        return new Curve(keys);
    }

    /// <summary>Level where the movement turns, so that nothing swings beyond what was asked for.</summary>
    static float SlopeAt((float Time, float Value) before, (float Time, float Value) at, (float Time, float Value) after)
    {
        var (rise, next) = ((at.Value - before.Value) / (at.Time - before.Time), (after.Value - at.Value) / (after.Time - at.Time));
        if (!(rise * next > 0))
        {
            return 0;
        }

        var mean = (after.Value - before.Value) / (after.Time - before.Time);
        return MathF.CopySign(Math.Min(Math.Abs(mean), 3 * Math.Min(Math.Abs(rise), Math.Abs(next))), mean);
    }

    static bool TryNumber(ReadOnlySpan<char> text, out float number) =>
        TryPlainNumber(text, out number) || float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);

    /// <summary>"-12.5" in a fraction of the time that all forms of numbers take: a figure has thousands.</summary>
    static bool TryPlainNumber(ReadOnlySpan<char> text, out float number)
    {
        var isNegative = text is ['-', ..];
        var (digits, divisor, hasPoint) = (0, 1f, false);
        foreach (var letter in isNegative ? text[1..] : text)
        {
            if (char.IsAsciiDigit(letter))
            {
                digits = (digits * 10) + (letter - '0');
                divisor *= hasPoint ? 10 : 1;
            }
            else if (letter == '.' && !hasPoint)
            {
                hasPoint = true;
            }
            else
            {
                number = 0;
                return false;
            }
        }

        number = (isNegative ? -digits : digits) / divisor;
        return text.Length <= MostPlainLetters && text.ContainsAnyInRange('0', '9');
    }
}
