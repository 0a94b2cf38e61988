using System.Globalization;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>Prints measured figures beside their limits and remembers whether one was missed.</summary>
public sealed class Figures
{
    int printed;
    int missed;

    /// <summary>Not where nothing has been measured.</summary>
    public bool AllMet => printed > 0 && missed == 0;

    /// <summary>Measures along a road. True where it was played to its end and no figure was missed.</summary>
    public static bool OnRoad(RoadOptions options, Action<Road, Figures> steps)
    {
        var figures = new Figures();
        return Road.Play(options, road => steps(road, figures)) == 0 && figures.AllMet;
    }

    public void AtMost(string what, double value, string unit, double limit) =>
        Print(what, value, unit, $"at most {Number(limit)}", value <= limit);

    public void AtLeast(string what, double value, string unit, double limit) =>
        Print(what, value, unit, $"at least {Number(limit)}", value >= limit);

    public static void Say(string what, string value) => Console.WriteLine($"{what}: {value}");

    void Print(string what, double value, string unit, string wanted, bool met)
    {
        printed++;
        missed += met ? 0 : 1;
        Console.WriteLine($"{what}: {Number(value)} {unit}, wanted {wanted} {unit}{(met ? "" : "   MISSED")}");
    }

    static string Number(double value) => value.ToString(value >= 100 ? "#,0" : "0.###", CultureInfo.InvariantCulture);
}
