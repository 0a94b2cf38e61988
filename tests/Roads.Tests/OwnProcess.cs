using System.Diagnostics;
using System.Reflection;

namespace Veltrane.Roads.Tests;

/// <summary>Plays a road, as a rule without a window, in a process of its own.</summary>
static class OwnProcess
{
    /// <summary>
    /// The collection of long tests. Collections begin by name, and those of single classes are called "Test collection for ...". A long test
    /// that began last would have the machine to itself.
    /// </summary>
    public const string BeginsFirst = "Long tests";

    static readonly TimeSpan Longest = TimeSpan.FromMinutes(10);

    /// <summary>Nobody waits for it, and the machine may be busy with other things.</summary>
    static readonly TimeSpan LongestAccepted = TimeSpan.FromHours(1);

    static readonly Lazy<Task> Packing = new(static () => Task.Run(Repository.Pack));

    /// <param name="steps">A static lambda: nothing of this process reaches the other one. It may use <see cref="Assert"/>.</param>
    public static async Task Play(string player, Action<Road> steps) => Passed(await Try(player, steps));

    public static async Task PlayFile(string file) => Passed(await TryFile(file));

    public static Task<(int ExitCode, string Said)> TryFile(string file) => Run("--road-file", file);

    public static Task<(int ExitCode, string Said)> Try(string player, Action<Road> steps) =>
        Run("--road-method", player, $"{steps.Method.MetadataToken}");

    /// <summary>The other side. Null where the arguments are the test runner's.</summary>
    public static int? TryPlay(string[] args)
    {
        WarmServers.Use();
        SpareTime.IsUsed = false;
        // By the process that has started this one.
        Repository.IsPacked = args is ["--road-file" or "--road-method" or "--accept-road", ..];
        switch (args)
        {
            case ["--road-file", var file]:
                var script = RoadScript.Load(file);
                return Road.Play(script.TestOptions, script.Play);
            case ["--accept-road", var file]:
                var accepted = RoadScript.Load(file);
                return Road.Play(accepted.TestOptions with { AcceptsAccount = true }, accepted.Play);
            case ["--road-method", var player, var token]:
                var method = (MethodInfo)typeof(OwnProcess).Module.ResolveMethod(int.Parse(token))!;
                var target = method.IsStatic ? null : Activator.CreateInstance(method.DeclaringType!);
                var steps = method.CreateDelegate<Action<Road>>(target);
                return Road.Play(
                    OptionsFor(player),
                    road =>
                    {
                        road.Server.Repeat();
                        steps(road);
                    }
                );
            case [WarmServers.Argument]:
                return WarmServers.Serve();
            default:
                return null;
        }
    }

    /// <summary>Plays roads side by side and keeps their accounts as they are now.</summary>
    /// <param name="names">None for all.</param>
    /// <returns>The exit code.</returns>
    public static async Task<int> Accept(string[] names)
    {
        var code = 0;
        await Parallel.ForEachAsync(
            names.Length > 0 ? names.Select(static name => Path.GetFileNameWithoutExtension(name) + ".road") : RoadFiles.All,
            new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount + 2) },
            async (name, _) =>
            {
                var (exitCode, said) = await Run(LongestAccepted, "--accept-road", Path.Combine(RoadFiles.Folder, name));
                Console.WriteLine(exitCode == 0 ? name : $"{name} {said.Split('\n')[0]}");
                code |= exitCode;
            }
        );
        return code;
    }

    /// <summary>With a folder in ROAD_SHOTS, and a display, the tests leave their pictures there.</summary>
    static RoadOptions OptionsFor(string player) =>
        Environment.GetEnvironmentVariable("ROAD_SHOTS") is { Length: > 0 } folder
            ? new()
            {
                Player = player,
                HasWindow = true,
                ShotsFolder = folder,
            }
            : new() { Player = player };

    /// <summary>All roads together keep the machine busy, so that what their processes do besides counts.</summary>
    internal static void SpareWork(ProcessStartInfo start)
    {
        // Compiling anew what runs often, and guarding compiled code against writes, would be a third of a server's time.
        start.Environment["DOTNET_TC_CallCounting"] = "0";
        start.Environment["DOTNET_EnableWriteXorExecute"] = "0";
        // Nobody sees the frames that wait while memory is cleared.
        start.Environment["DOTNET_gcConcurrent"] = "0";
        // Client and server send each other a message in every frame, so they mostly wait and wake. Threads that wait for work would
        // turn in circles first.
        start.Environment["DOTNET_ThreadPool_UnfairSemaphoreSpinLimit"] = "0";
        // A message goes on in the thread that has read it, or one more has to wake for it.
        start.Environment["DOTNET_SYSTEM_NET_SOCKETS_INLINE_COMPLETIONS"] = "1";
    }

    static void Passed((int ExitCode, string Said) outcome) => Assert.True(outcome.ExitCode == 0, outcome.Said);

    static Task<(int, string)> Run(params string[] arguments) => Run(Longest, arguments);

    static async Task<(int, string)> Run(TimeSpan longest, params string[] arguments)
    {
        await Packing.Value;
        var start = new ProcessStartInfo("dotnet", [typeof(OwnProcess).Assembly.Location, .. arguments]) { RedirectStandardError = true };
        SpareWork(start);
        // Memory is cleared seldom: few roads need it twice.
        start.Environment["DOTNET_GCgen0size"] = "0x4000000";
        using var server = WarmServers.Lend(start);
        using var process = Process.Start(start)!;
        using var limit = new CancellationTokenSource(longest);
        using var ending = limit.Token.Register(() => process.Kill(entireProcessTree: true));
        var said = await process.StandardError.ReadToEndAsync();
        await process.WaitForExitAsync();
        if (process.ExitCode is not (0 or 1))
        {
            server.End();
        }

        return (process.ExitCode, limit.IsCancellationRequested ? $"No end after {longest}. {said}" : said);
    }
}
