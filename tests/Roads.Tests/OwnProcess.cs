using System.Diagnostics;
using System.Reflection;

namespace Veltrane.Roads.Tests;

/// <summary>Plays a road, as a rule without a window, in a process of its own.</summary>
static class OwnProcess
{
    static readonly TimeSpan Longest = TimeSpan.FromMinutes(10);

    /// <param name="steps">A static lambda: nothing of this process reaches the other one. It may use <see cref="Assert"/>.</param>
    public static async Task Play(string player, Action<Road> steps) => Passed(await Try(player, steps));

    public static async Task PlayFile(string file) => Passed(await Run("--road-file", file));

    public static Task<(int ExitCode, string Said)> Try(string player, Action<Road> steps) =>
        Run("--road-method", player, $"{steps.Method.MetadataToken}");

    /// <summary>The other side. Null where the arguments are the test runner's.</summary>
    public static int? TryPlay(string[] args)
    {
        switch (args)
        {
            case ["--road-file", var file]:
                var script = RoadScript.Load(file);
                return Road.Play(script.Options, script.Play);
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
            default:
                return null;
        }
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

    static void Passed((int ExitCode, string Said) outcome) => Assert.True(outcome.ExitCode == 0, outcome.Said);

    static async Task<(int, string)> Run(params string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(OwnProcess).Assembly.Location, .. arguments]) { RedirectStandardError = true };
        // Guarding compiled code against writes costs a short-lived process a tenth of its time.
        start.Environment["DOTNET_EnableWriteXorExecute"] = "0";
        // So does compiling anew what runs often.
        start.Environment["DOTNET_TC_CallCounting"] = "0";
        using var process = Process.Start(start)!;
        using var limit = new CancellationTokenSource(Longest);
        using var ending = limit.Token.Register(() => process.Kill(entireProcessTree: true));
        var said = await process.StandardError.ReadToEndAsync();
        await process.WaitForExitAsync();
        return (process.ExitCode, limit.IsCancellationRequested ? $"No end after {Longest}. {said}" : said);
    }
}
