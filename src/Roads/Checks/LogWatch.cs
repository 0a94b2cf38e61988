using System.Collections.Concurrent;

namespace Veltrane.Roads;

/// <summary>Fails a road on what client or server log as an error, and on the milder lines that tell of something missing.</summary>
sealed class LogWatch : IDisposable
{
    const int StackLines = 8;

    /// <summary>The game goes on after these, with a hole that a player would see.</summary>
    static readonly string[] Holes = ["No Define String: ", " has no state ", " has no animation ", "is unknown and shown as text"];

    readonly ConcurrentQueue<string> found = new();

    readonly List<string> allowed = [];
    RoadServer? server;

    public LogWatch() => EngineLog.Logged += Note;

    public void Follow(RoadServer followed) => server = followed;

    public void Allow(string text) => allowed.Add(text);

    public void Check()
    {
        List<string> lines = [];
        foreach (var line in server?.ReadComplaints() ?? [])
        {
            found.Enqueue($"the server logged: {line}");
        }

        while (found.TryDequeue(out var line))
        {
            if (!allowed.Exists(line.Contains))
            {
                lines.Add(line);
            }
        }

        if (lines.Count > 0)
        {
            throw new RoadFailure(string.Join('\n', lines.Distinct()));
        }
    }

    public void Dispose() => EngineLog.Logged -= Note;

    void Note(string message, string stack, EngineLogType type)
    {
        if (type is not (EngineLogType.Log or EngineLogType.Warning) || Holes.Any(message.Contains))
        {
            var callers = stack.Split('\n').Where(static line => !line.Contains("Log.") && !line.Contains("ClientStart."));
            found.Enqueue($"the client logged: {message}\n{string.Join('\n', callers.Take(StackLines))}".TrimEnd());
        }
    }
}
