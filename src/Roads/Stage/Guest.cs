using System.Diagnostics;

namespace Veltrane.Roads;

/// <summary>A second road at a road's server, in a process of its own. What it tells the server comes over its output.</summary>
sealed class Guest
{
    public const string BeginsAlone = "begin alone";
    public const string EndsAlone = "end alone";

    /// <summary>How long the guest's next frame is waited for: it may be loading, and this road has to go on.</summary>
    static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(0.2);

    readonly SemaphoreSlim asked = new(0);
    readonly SemaphoreSlim stepped = new(0);
    string answer = "";

    public Guest(RoadServer server, ProcessStartInfo start)
    {
        (start.RedirectStandardInput, start.RedirectStandardOutput) = (true, true);
        var process = Process.Start(start)!;
        new Thread(() => Serve(server, process)) { IsBackground = true }.Start();
    }

    public bool IsHere { get; private set; } = true;

    /// <summary>A step of the server is one for both.</summary>
    /// <returns>Whether the guest waits for it too.</returns>
    public bool AwaitStep() => IsHere && asked.Wait(LongestWait);

    public void Answer(string said)
    {
        answer = said;
        stepped.Release();
    }

    void Serve(RoadServer server, Process process)
    {
        var isAlone = false;
        while (process.StandardOutput.ReadLine() is { } line)
        {
            if (line == BeginsAlone)
            {
                server.Turn.Enter();
                isAlone = true;
            }
            else if (line == EndsAlone)
            {
                server.Turn.Exit();
                isAlone = false;
            }
            else if (isAlone || !line.StartsWith("step ", StringComparison.Ordinal))
            {
                answer = server.PassOn(line);
            }
            else
            {
                asked.Release();
                stepped.Wait();
            }

            process.StandardInput.WriteLine(answer);
        }

        IsHere = false;
        if (isAlone)
        {
            server.Turn.Exit();
        }
    }
}
