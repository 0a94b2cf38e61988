using System.Globalization;
using System.Runtime.InteropServices;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>
/// Random play through the real client and server: <c>monkey SEED STEPS [PLAYER or ROAD]</c>. With a road's file it begins somewhere on
/// that road. Ctrl+C ends it early, with its report.
/// </summary>
static class MonkeyCommand
{
    const int LastLines = 8;

    public static bool Run(string[] arguments)
    {
        var seed = arguments.Length > 0 ? int.Parse(arguments[0], CultureInfo.InvariantCulture) : 1;
        var steps = arguments.Length > 1 ? int.Parse(arguments[1], CultureInfo.InvariantCulture) : 2000;
        var start = arguments.ElementAtOrDefault(2) ?? "veteran";
        var isRoad = Path.GetExtension(start) == ".road";
        var player = isRoad ? RoadScript.Load(start).Player ?? new RoadOptions().Player : start;
        using CancellationTokenSource stop = new();
        using var interruption = PosixSignalRegistration.Create(
            PosixSignal.SIGINT,
            signal =>
            {
                signal.Cancel = true;
                stop.Cancel();
            }
        );
        Monkey? monkey = null;
        var isWhole = Road.Play(new RoadOptions { Player = player }, Shake) == 0;
        if (monkey is null)
        {
            return false;
        }

        var faults = monkey.Faults.Select(static fault => (What: fault.Key, Lines: fault.Value)).ToList();
        if (!isWhole)
        {
            faults.Add(("the failure above", monkey.Lines.Count));
        }

        foreach (var (what, count) in faults)
        {
            var file = Path.Combine(Repository.Work, $"monkey-{player}-{seed}-{count}.road");
            File.WriteAllLines(file, monkey.Lines.Take(count));
            Console.WriteLine($"FAULT {what}\n  ./play --road {file}, which ends:");
            Console.WriteLine(string.Join('\n', monkey.Lines.Take(count).TakeLast(LastLines).Select(static line => $"    {line}")));
        }

        Figures.Say("steps", $"{monkey.Lines.Count} from seed {seed} as {player}");
        Figures.Say($"reached {monkey.Reached.Count}", string.Join(' ', monkey.Reached));
        var figures = new Figures();
        figures.AtMost("found", faults.Count, "faults", 0);
        return figures.AllMet;

        void Shake(Road road)
        {
            monkey = new Monkey(road, seed);
            if (isRoad)
            {
                monkey.Follow(File.ReadAllLines(start));
            }

            monkey.Play(steps, stop.Token);
        }
    }
}
