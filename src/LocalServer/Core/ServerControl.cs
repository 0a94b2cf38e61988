using System.Globalization;

namespace Veltrane.LocalServer;

/// <summary>What whoever started the server may tell it, a line at a time. No client can reach it.</summary>
public sealed class ServerControl(GameServer server)
{
    public const string Done = "ok";

    /// <summary>From any thread. The answer comes when it is carried out and saved: <see cref="Done"/>, or what is wrong.</summary>
    public Task<string> Tell(string line)
    {
        var answer = new TaskCompletionSource<string>(TaskCreationOptions.RunContinuationsAsynchronously);
        server.Loop.Post(() =>
        {
            try
            {
                CarryOut(line.Split(' ', StringSplitOptions.RemoveEmptyEntries));
                server.Changes.WhenSaved(() => answer.SetResult(Done), () => answer.SetResult("error: not saved"));
            }
            catch (Exception exception)
            {
                answer.SetResult($"error: {exception.Message}");
            }
        });
        return answer.Task;
    }

    /// <summary>The server ends with the input, so that it does not outlive whoever started it.</summary>
    public async Task Listen(TextReader input, TextWriter output)
    {
        while (await input.ReadLineAsync() is { } line)
        {
            await output.WriteLineAsync(await Tell(line));
        }

        server.Stop();
    }

    void CarryOut(string[] words)
    {
        switch (words)
        {
            case ["clock", var seconds]:
                server.Clock.Advance(TimeSpan.FromSeconds(Number(seconds)));
                break;
            case ["speed", var factor]:
                server.Loop.Speed = (float)Number(factor);
                break;
            case ["step", var seconds]:
                server.Loop.Step((float)Number(seconds));
                break;
            default:
                throw new FormatException("known are: clock SECONDS, speed FACTOR, step SECONDS");
        }
    }

    static double Number(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out var number) && number is >= 0 and < 1e9
            ? number
            : throw new FormatException($"{text} is no number from 0 on");
}
