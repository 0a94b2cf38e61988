using System.Globalization;

namespace Veltrane.LocalServer;

/// <summary>What whoever started the server may tell it, a line at a time. No client can reach it.</summary>
public sealed class ServerControl(GameServer server)
{
    public const string Done = "ok";

    /// <summary>Done, and nothing has happened or moves by itself that a client would hear of.</summary>
    public const string Idle = "ok idle";

    /// <summary>From any thread. The answer comes when it is carried out and saved: <see cref="Done"/> and what the command tells, or what is wrong.</summary>
    public Task<string> Tell(string line)
    {
        var answer = new TaskCompletionSource<string>(TaskCreationOptions.RunContinuationsAsynchronously);
        Tell(line, answer.SetResult);
        return answer.Task;
    }

    /// <summary>The server ends with the input, so that it does not outlive whoever started it.</summary>
    public void Listen(TextReader input, TextWriter output)
    {
        try
        {
            while (input.ReadLine() is { } line)
            {
                // The loop itself writes the answer: a road waits for one in each frame, and for every thread that would have to wake first.
                Tell(line, output.WriteLine);
            }
        }
        finally
        {
            server.Stop();
        }
    }

    void Tell(string line, Action<string> answer) =>
        server.Loop.Post(() =>
        {
            try
            {
                var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                var done = CarryOut(words);
                // A step has nothing of its own to save, and its time has passed.
                server.Changes.WhenSaved(() => answer(done), () => answer(words is ["step", ..] ? done : "error: not saved"));
            }
            catch (Exception exception)
            {
                answer($"error: {exception.Message.ReplaceLineEndings(" ")}");
            }
        });

    string CarryOut(string[] words)
    {
        switch (words)
        {
            case ["clock", var seconds]:
                server.Clock.Advance(TimeSpan.FromSeconds(Number(seconds)));
                return $"{Done} {server.Clock.UtcNow:O}";
            case ["speed", var factor]:
                server.Loop.Speed = (float)Number(factor);
                server.Clock.GoOn();
                return Done;
            case ["step", var seconds]:
                return Step((float)Number(seconds)) ? Done : Idle;
            case [_, ..] when Commands.TryRun(server, words, out var answer):
                return $"{Done} {answer}".TrimEnd();
            default:
                throw new FormatException($"known are: clock SECONDS, speed FACTOR, step SECONDS, {string.Join(", ", Commands.Usages)}");
        }
    }

    bool Step(float seconds)
    {
        var happened = server.Timetable.Count;
        server.Clock.Step(seconds);
        var isMoving = server.Loop.Step(seconds);
        server.Timetable.CatchUp();
        return isMoving || server.Timetable.Count > happened;
    }

    static double Number(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out var number) && number is >= 0 and < 1e9
            ? number
            : throw new FormatException($"{text} is no number from 0 on");
}
