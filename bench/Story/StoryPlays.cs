using System.Diagnostics;
using System.Text.Json;
using Veltrane.LocalServer;

namespace Veltrane.Bench;

/// <summary>Lets companies play the story, one after another at one server, each with other luck.</summary>
static class StoryPlays
{
    /// <summary>For the process that has started this one: in place of each stage, what came of each company.</summary>
    const string Told = "--told";

    /// <summary>That of the roads. What is on, and how much a day brings, differs from one day to the next.</summary>
    static readonly DateTime firstDay = new(2027, 1, 13, 12, 0, 0, DateTimeKind.Utc);

    public static bool Run(StoryPlayer player, string[] arguments) =>
        arguments is [Told, var companies, ..]
            ? Play(player, 1, int.Parse(companies), isTold: true, arguments.ElementAtOrDefault(2))
            : Play(player, int.Parse(arguments.ElementAtOrDefault(0) ?? "1"), companies: 1, isTold: false, squads: null);

    /// <summary>In a process of its own, so that three players need no more time than one.</summary>
    public static List<StoryOutcome> Start(StoryPlayer player, int companies)
    {
        string[] command = [typeof(StoryPlays).Assembly.Location, "story", $"{player}", Told, $"{companies}"];
        using var process = Process.Start(new ProcessStartInfo("dotnet", command) { RedirectStandardOutput = true })!;
        var outcomes = process.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        process.WaitForExit();
        return process.ExitCode == 0
            ? [.. outcomes.Select(static one => JsonSerializer.Deserialize<StoryOutcome>(one)!)]
            : throw new InvalidOperationException($"the {player} has ended with {process.ExitCode}");
    }

    /// <param name="squads">A file that keeps who went into each stage, for <c>balance lab</c>.</param>
    static bool Play(StoryPlayer player, int firstSeed, int companies, bool isTold, string? squads)
    {
        BenchServer.Measure(
            (server, _) =>
            {
                var loop = Task.Factory.StartNew(server.Run, TaskCreationOptions.LongRunning);
                for (var seed = firstSeed; seed < firstSeed + companies; seed++)
                {
                    var outcome = Play(server, player, seed, isTold ? static _ => { } : static stage => Console.WriteLine(stage), squads);
                    Console.WriteLine(isTold ? JsonSerializer.Serialize(outcome) : $"{outcome.Evenings:0.0} evenings");
                }

                server.Stop();
                loop.Wait();
            },
            now: firstDay
        );
        // One company alone is luck, and measures nothing.
        return true;
    }

    static StoryOutcome Play(GameServer server, StoryPlayer player, int seed, Action<StageRecord> onStage, string? squads)
    {
        using var company = new HostedCompany(server, $"{player}{seed}".ToLowerInvariant(), seed);
        var (run, stages) = (new StoryRun(company, player), new List<StageRecord>());
        if (squads is not null)
        {
            run.Tries += stage => StorySquads.Keep(squads, stage, company.Team);
        }

        foreach (var stage in run.Play())
        {
            onStage(stage);
            stages.Add(stage);
        }

        return new(stages, run.Evenings);
    }
}
