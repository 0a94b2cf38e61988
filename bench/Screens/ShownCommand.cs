using System.Globalization;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>
/// Plays roads while a check looks whether what is shown is true: <c>covered [AT ONCE] [ROAD...]</c> covers each view for a moment. Without a
/// road it plays them all. A look takes game time, which may lead a road astray: then it is played again, past what has been looked at.
/// </summary>
static class ShownCommand
{
    const string Compared = "compared";
    const string Fault = "FAULT";
    const string Astray = "astray";

    /// <summary>Tells the process of one road where the views are noted that have been looked at.</summary>
    const string Seen = "--seen";

    public static bool Old(string[] arguments) => Run("old", arguments, static seen => new OldCheck(seen, overnight: true));

    public static bool Left(string[] arguments) => Run("left", arguments, static seen => new OldCheck(seen, overnight: false));

    public static bool Covered(string[] arguments) => Run("covered", arguments, static seen => new CoverCheck(seen));

    static bool Run(string command, string[] arguments, Func<string, ShownCheck> makeCheck)
    {
        if (arguments is [var one, Seen, var folder])
        {
            return Play(one, makeCheck(folder));
        }

        var atOnce = arguments.Length > 0 && int.TryParse(arguments[0], CultureInfo.InvariantCulture, out var number) ? number : 0;
        var roads = RoadProcess.Files(arguments[(atOnce > 0 ? 1 : 0)..]);
        var (compared, faults, seen) = (0, 0, Directory.CreateTempSubdirectory(command));
        RoadProcess.ForEach(
            roads,
            atOnce > 0 ? atOnce : 2,
            road =>
            {
                for (var isAstray = true; isAstray; )
                {
                    var said = RoadProcess.Run(command, road, Seen, seen.FullName).Said.Split('\n');
                    lock (roads)
                    {
                        Console.WriteLine(string.Join('\n', said).TrimEnd());
                        isAstray = said.Any(static line => line.StartsWith(Astray, StringComparison.Ordinal));
                        faults += said.Count(static line => line.StartsWith(Fault, StringComparison.Ordinal));
                        compared += said.Where(static line => line.StartsWith(Compared, StringComparison.Ordinal))
                            .Sum(static line => int.Parse(line.Split(' ')[1], CultureInfo.InvariantCulture));
                    }
                }
            }
        );
        seen.Delete(recursive: true);
        var figures = new Figures();
        figures.AtLeast("views compared in all", compared, "times", 1);
        figures.AtMost("found in all", faults, "faults", 0);
        return figures.AllMet;
    }

    static bool Play(string file, ShownCheck check)
    {
        var (script, name) = (RoadScript.Load(file), Path.GetFileName(file));
        var isWhole =
            Road.Play(
                script.TestOptions with
                {
                    Account = null,
                },
                road =>
                {
                    road.StepTaken += (place, step) => check.After(road, place, step);
                    script.Play(road);
                }
            ) == 0;
        check.Faults.ForEach(static fault => Console.WriteLine($"{Fault} {fault}"));
        Console.WriteLine($"{Compared} {check.Compared} views on {name}");
        if (!isWhole)
        {
            Console.WriteLine(check.Looks > 0 ? $"{Astray} {name}" : $"{Fault} {name} fails by itself");
        }

        return isWhole && check.Faults.Count == 0;
    }
}
