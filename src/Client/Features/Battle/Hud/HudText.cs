/*
 * Writes figures into one shared buffer and hands the label the part that was filled.
 */
using System.Globalization;

namespace Veltrane.Client;

/// <summary>Numbers that change from frame to frame are written without making a string.</summary>
static class HudText
{
    /// <summary>
    /// Each call overwrites it from the start, so calls must not overlap on several threads. A line
    /// must fit into 64 characters.
    /// </summary>
    static readonly char[] Room = new char[64];

    /// <summary>12,500</summary>
    public static void ShowNumber(this Label label, int number, string before = "") => Show(label, Put(number, "N0", Put(before, 0)));

    /// <summary>41,200 / 50,000</summary>
    public static void ShowShare(this Label label, int part, int whole) => Show(label, Put(whole, "N0", Put(" / ", Put(part, "N0", 0))));

    /// <summary>2:14, or -0:03 in overtime.</summary>
    public static void ShowClock(this Label label, float time)
    {
        // The fraction is cut off, so 134.9 becomes 134 and then 2:14. The sign is taken from the
        // uncut time: -0.5 shows as -0:00.
        var (minutes, seconds) = Math.DivRem(Math.Abs((int)time), 60);
        Show(label, Put(seconds, "D2", Put(":", Put(minutes, "D", Put(time < 0 ? "-" : "", 0)))));
    }

    static void Show(Label label, int length) => label.SetText(Room.AsSpan(0, length));

    /// <summary>
    /// Both forms return the position after what they wrote, so nested calls write from the
    /// innermost outwards.
    /// </summary>
    static int Put(string text, int at)
    {
        text.CopyTo(Room.AsSpan(at));
        return at + text.Length;
    }

    static int Put(int number, string format, int at)
    {
        number.TryFormat(Room.AsSpan(at), out var length, format, CultureInfo.CurrentCulture);
        return at + length;
    }
}
