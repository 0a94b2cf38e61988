using System.Globalization;
using System.Runtime.InteropServices;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>
/// Random play through the real client and server: <c>monkey SEED STEPS [PLAYER, ROAD or FOLDER] [pair or SCREEN]</c>. With a road's file it
/// begins somewhere on that road, or where the road has opened that screen; with a folder it plays the company that <c>story new</c> has
/// left there; with "pair" a second monkey is a friend and colleague at the same server. Ctrl+C ends it early, with its report.
/// </summary>
static class MonkeyCommand
{
    /// <summary>Begins the line that lists the screens.</summary>
    public const string Reached = "reached";

    /// <summary>Begins a fault's lines.</summary>
    public const string Fault = "FAULT";

    const string Pair = "pair";
    const int LastLines = 8;
    const int FewestFrames = 50;

    public static bool Run(string[] arguments)
    {
        var seed = WrongArgument.Number(arguments, 0, 1);
        var steps = WrongArgument.Number(arguments, 1, 2000);
        var start = arguments.ElementAtOrDefault(2) ?? "veteran";
        var last = arguments.ElementAtOrDefault(3);
        var isPair = last == Pair;
        var screen = IsRoad(start) && !isPair ? last : null;

        // The guest of a pair is told where its host is.
        var options = OptionsFor(start) with
        {
            // What roads type in is English.
            Language = seed % 2 == 0 || IsRoad(start) ? ZVM_NATIONAL_CODE.NNC_ENG : ZVM_NATIONAL_CODE.NNC_KOREA,
            HostPort = isPair || IsRoad(start) ? null : last,
        };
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
        var memory = new List<long>();
        var watch = new ScreenWatch();
        var isWhole = Road.Play(options, Shake) == 0;
        if (monkey is null)
        {
            return false;
        }

        Figures.Say("MB in use at home", string.Join(' ', memory));
        TellSlowed(watch);
        return Report(monkey, isWhole, start, seed, options.Language);

        void Shake(Road road)
        {
            // As when a road is played whole.
            road.Server.Repeat();
            monkey = new Monkey(road, seed);
            monkey.CameHome += () => memory.Add(GC.GetTotalMemory(forceFullCollection: true) >> 20);
            road.FrameEnded += monkey.Look;
            road.FrameEnded += () =>
            {
                // A road outruns its films, and then waits for their pictures.
                if (ZVCCamera.GetSubUICameraVideoPlayer()?.IsPlaying() != true)
                {
                    watch.Note(road.LastFrame.Time.TotalMilliseconds);
                }
            };
            var hasGuest = static () => false;
            if (isPair)
            {
                hasGuest = road.Server.Invite(typeof(MonkeyCommand).Assembly.Location, "monkey", $"{seed + 1}", $"{steps}", options.Player);
            }
            else if (options.HostPort is not null)
            {
                Befriend(road, options.Player);
            }

            if (IsRoad(start))
            {
                monkey.Follow(File.ReadAllLines(start), screen);
            }

            monkey.Play(steps, stop.Token);
            while (hasGuest())
            {
                road.Frame();
            }
        }
    }

    static bool IsRoad(string start) => Path.GetExtension(start) == ".road";

    static RoadOptions OptionsFor(string start) =>
        IsRoad(start) ? RoadScript.Load(start).Options
        : Directory.Exists(start) ? new RoadOptions { Player = RoadOptions.NewPlayer, Folder = Path.GetFullPath(start) }
        : new RoadOptions { Player = start };

    /// <summary>The guest becomes the host's friend and colleague, so that they meet wherever players can.</summary>
    static void Befriend(Road road, string host)
    {
        road.Server.Tell($"ask guest {host}");
        road.Server.Tell($"accept {host} guest");
        road.Server.Tell($"enrol guest NightTram");
        road.Server.Tell($"enrol {host} NightTram");
        road.SignInAgain();
    }

    /// <summary>Screens whose frames have come to take longer in the course of the run.</summary>
    static void TellSlowed(ScreenWatch watch)
    {
        foreach (var (screen, _, _, rest) in watch.Times.Where(static one => one.Rest.Count > 4 * FewestFrames))
        {
            var (early, late) = (Undisturbed(rest[..(rest.Count / 4)]), Undisturbed(rest[^(rest.Count / 4)..]));
            if (late > Math.Max(1, 2 * early))
            {
                Figures.Say(
                    $"a frame of {screen}",
                    string.Create(CultureInfo.InvariantCulture, $"{early:0.##} ms at first, later {late:0.##} ms")
                );
            }
        }
    }

    /// <summary>On a loaded machine most frames are interrupted, the quickest are not.</summary>
    static double Undisturbed(List<double> frames) => frames.Order().ElementAt(frames.Count / 10);

    /// <summary>Each fault is left as a road that repeats it.</summary>
    static bool Report(Monkey monkey, bool isWhole, string start, int seed, ZVM_NATIONAL_CODE language)
    {
        var how = language == ZVM_NATIONAL_CODE.NNC_KOREA ? " --language ko" : "";
        var faults = monkey.Faults.Select(static fault => (What: fault.Key, Lines: fault.Value)).ToList();
        if (!isWhole)
        {
            faults.Add(("the failure above", monkey.Lines.Count));
        }

        foreach (var (what, count) in faults)
        {
            var file = Path.Combine(Repository.Work, $"monkey-{Path.GetFileNameWithoutExtension(start)}-{seed}-{count}.road");
            File.WriteAllLines(file, monkey.Lines.Take(count));
            Console.WriteLine($"{Fault} {what}\n  ./play --road {file}{how}, which ends:");
            Console.WriteLine(string.Join('\n', monkey.Lines.Take(count).TakeLast(LastLines).Select(static line => $"    {line}")));
        }

        Figures.Say("steps", $"{monkey.Lines.Count} from seed {seed} as {start}");
        Figures.Say(Reached, string.Join(' ', monkey.Reached));
        var figures = new Figures();
        figures.AtMost("found", faults.Count, "faults", 0);
        return figures.AllMet;
    }
}
