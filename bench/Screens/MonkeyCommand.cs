using System.Globalization;
using System.Runtime.InteropServices;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>
/// Random play through the real client and server: <c>monkey SEED STEPS [PLAYER or ROAD] [pair]</c>. With a road's file it begins somewhere
/// on that road; with "pair" a second monkey is a friend and colleague at the same server. Ctrl+C ends it early, with its report.
/// </summary>
static class MonkeyCommand
{
    /// <summary>Begins the line that lists the screens.</summary>
    public const string Reached = "reached";

    /// <summary>Begins a fault's lines.</summary>
    public const string Fault = "FAULT";

    const string Pair = "pair";
    const int LastLines = 8;

    public static bool Run(string[] arguments)
    {
        var seed = arguments.Length > 0 ? int.Parse(arguments[0], CultureInfo.InvariantCulture) : 1;
        var steps = arguments.Length > 1 ? int.Parse(arguments[1], CultureInfo.InvariantCulture) : 2000;
        var start = arguments.ElementAtOrDefault(2) ?? "veteran";
        var road = Path.GetExtension(start) == ".road" ? RoadScript.Load(start) : null;
        var options = road?.Options ?? new RoadOptions { Player = start };
        var company = arguments.ElementAtOrDefault(3);
        options = options with { HostPort = company == Pair ? null : company };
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
        var isWhole = Road.Play(options, Shake) == 0;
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
            var file = Path.Combine(Repository.Work, $"monkey-{Path.GetFileNameWithoutExtension(start)}-{seed}-{count}.road");
            File.WriteAllLines(file, monkey.Lines.Take(count));
            Console.WriteLine($"{Fault} {what}\n  ./play --road {file}, which ends:");
            Console.WriteLine(string.Join('\n', monkey.Lines.Take(count).TakeLast(LastLines).Select(static line => $"    {line}")));
        }

        Figures.Say("steps", $"{monkey.Lines.Count} from seed {seed} as {start}");
        Figures.Say(Reached, string.Join(' ', monkey.Reached));
        var figures = new Figures();
        figures.AtMost("found", faults.Count, "faults", 0);
        return figures.AllMet;

        void Shake(Road road)
        {
            // As when a road is played whole.
            road.Server.Repeat();
            monkey = new Monkey(road, seed);
            road.FrameEnded += monkey.Look;
            var hasGuest = static () => false;
            if (company == Pair)
            {
                hasGuest = road.Server.Invite(typeof(MonkeyCommand).Assembly.Location, "monkey", $"{seed + 1}", $"{steps}", options.Player);
            }
            else if (company is not null)
            {
                road.Server.Tell($"ask guest {options.Player}");
                road.Server.Tell($"accept {options.Player} guest");
                road.Server.Tell($"enrol guest NightTram");
                road.Server.Tell($"enrol {options.Player} NightTram");
                road.SignInAgain();
            }

            if (Path.GetExtension(start) == ".road")
            {
                monkey.Follow(File.ReadAllLines(start));
            }

            monkey.Play(steps, stop.Token);
            while (hasGuest())
            {
                road.Frame();
            }
        }
    }
}
