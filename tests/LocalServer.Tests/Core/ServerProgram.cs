using System.Diagnostics;
using System.Globalization;

namespace Veltrane.LocalServer.Tests;

/// <summary>The server as a program of its own.</summary>
sealed class ServerProgram : IDisposable
{
    readonly Process process;

    public ServerProgram(string stateFolder)
    {
        process = Process.Start(
            new ProcessStartInfo("dotnet")
            {
                ArgumentList =
                {
                    typeof(GameServer).Assembly.Location,
                    "--content",
                    RunningServer.Content,
                    "--state",
                    stateFolder,
                    "--game-port",
                    "0",
                    "--http-port",
                    "0",
                },
                RedirectStandardOutput = true,
            }
        )!;
        var line = process.StandardOutput.ReadLine();
        Assert.StartsWith("Veltrane server listening on 127.0.0.1:", line);
        Port = int.Parse(line!.Split(':')[1], CultureInfo.InvariantCulture);
    }

    public int Port { get; }

    public void AllowMoreDescriptors(int count)
    {
        var limit = Directory.GetFileSystemEntries($"/proc/{process.Id}/fd").Length + count;
        using var tool = Process.Start("prlimit", [$"--pid={process.Id}", $"--nofile={limit}"]);
        tool.WaitForExit();
        Assert.Equal(0, tool.ExitCode);
    }

    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
    }
}
