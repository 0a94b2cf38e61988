using System.Globalization;
using System.Runtime.InteropServices;
using Veltrane.Client;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>
/// The monkey everywhere: <c>shake [SEED] [STEPS] [AT ONCE]</c> lets it begin in turn on every road and as every player, shows each run's
/// faults as they come, and tells at the end which screens it has never seen. Ctrl+C ends it early, with its report.
/// </summary>
static class ShakeCommand
{
    const int StepsOfRun = 1500;

    static readonly string[] Players = ["veteran", "hoarder", "rookie", RoadOptions.NewPlayer];

    public static bool Run(string[] arguments)
    {
        int NumberAt(int place) => WrongArgument.Number(arguments, place, 0);
        var (seed, steps, atOnce) = (NumberAt(0), NumberAt(1), NumberAt(2));
        var (taken, faults, reached) = (0, 0, new HashSet<string>());
        using CancellationTokenSource stop = new();
        using var interruption = PosixSignalRegistration.Create(
            PosixSignal.SIGINT,
            signal =>
            {
                signal.Cancel = true;
                stop.Cancel();
            }
        );
        Parallel.ForEach(
            Starts(seed).TakeWhile(_ => taken < (steps > 0 ? steps : 200_000) && !stop.IsCancellationRequested),
            new ParallelOptions { MaxDegreeOfParallelism = atOnce > 0 ? atOnce : 2 },
            start =>
            {
                var said = RoadProcess.Run("monkey", $"{start.Seed}", $"{StepsOfRun}", start.Start).Said;
                lock (reached)
                {
                    Console.WriteLine(said.TrimEnd());
                    // One that ended before its first step tells of no fault.
                    faults += said.Contains("steps: ", StringComparison.Ordinal) ? 0 : 1;
                    foreach (var line in said.Split('\n'))
                    {
                        taken += line.StartsWith("steps: ", StringComparison.Ordinal)
                            ? int.Parse(line.Split(' ')[1], CultureInfo.InvariantCulture)
                            : 0;
                        faults += line.StartsWith(MonkeyCommand.Fault, StringComparison.Ordinal) ? 1 : 0;
                        reached.UnionWith(line.StartsWith(MonkeyCommand.Reached, StringComparison.Ordinal) ? line.Split(' ')[1..] : []);
                    }
                }
            }
        );
        Figures.Say("steps of all", $"{taken}");
        Figures.Say("never reached", string.Join(' ', Screens().Except(reached).Order()));
        var figures = new Figures();
        figures.AtMost("found in all", faults, "faults", 0);
        return figures.AllMet;
    }

    static IEnumerable<(int Seed, string Start)> Starts(int seed)
    {
        string[] starts = [.. RoadProcess.Files([]).Concat(Players).Order()];
        for (var random = new Random(seed); ; )
        {
            random.Shuffle(starts);
            foreach (var start in starts)
            {
                yield return (++seed, start);
            }
        }
    }

    static IEnumerable<string> Screens() =>
        typeof(ZVCUIBase)
            .Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(ZVCUIBase)) && !type.IsAbstract)
            .Select(static type => type.Name)
            .Concat(Enum.GetNames<ZVM_SCEN_ID>());
}
