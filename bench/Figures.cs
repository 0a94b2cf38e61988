using System.Globalization;

namespace Veltrane.Bench;

/// <summary>Prints measured figures beside their limits and remembers whether one was missed.</summary>
public sealed class Figures
{
    public bool AllMet { get; private set; } = true;

    public void AtMost(string what, double value, string unit, double limit) =>
        Print(what, value, unit, $"at most {Number(limit)}", value <= limit);

    public void AtLeast(string what, double value, string unit, double limit) =>
        Print(what, value, unit, $"at least {Number(limit)}", value >= limit);

    public static void Say(string what, string value) => Console.WriteLine($"{what}: {value}");

    void Print(string what, double value, string unit, string wanted, bool met)
    {
        AllMet &= met;
        Console.WriteLine($"{what}: {Number(value)} {unit}, wanted {wanted} {unit}{(met ? "" : "   MISSED")}");
    }

    static string Number(double value) => value.ToString(value >= 100 ? "#,0" : "0.###", CultureInfo.InvariantCulture);
}
