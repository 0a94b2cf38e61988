using System.Globalization;
using System.Reflection;

namespace Veltrane.LocalServer;

/// <summary>
/// Takes commands from the standard input, a line each, and ends the server with that input. Every command gets a line "ok ANSWER" or
/// "no REASON", after a line "log TEXT" for each error since the last one. No client can reach this.
/// </summary>
sealed class ServerControl(GameServer server)
{
    const int MostComplaints = 20;

    static readonly Dictionary<string, MethodInfo> Commands = typeof(ServerControl)
        .Assembly.GetTypes()
        .SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .Where(static method => method.IsDefined(typeof(CommandAttribute)))
        .ToDictionary(static method => method.Name, StringComparer.OrdinalIgnoreCase);

    readonly List<string> complaints = [];

    public void Listen()
    {
        ModelCallbacks.Log += Note;
        new Thread(Read) { IsBackground = true }.Start();
    }

    static string OneLine(string text) => text.Replace("\\", "\\\\").Replace("\r", "").Replace("\n", "\\n");

    static object Parse(string word, Type type) =>
        type.IsEnum ? Enum.Parse(type, word, ignoreCase: true) : Convert.ChangeType(word, type, CultureInfo.InvariantCulture);

    void Note(LogLevel level, string text, object? context)
    {
        lock (complaints)
        {
            if (complaints.Count < MostComplaints && (level == LogLevel.Error || text.Contains("nobody answers")))
            {
                complaints.Add(text);
            }
        }
    }

    void Read()
    {
        while (Console.ReadLine() is { } line)
        {
            server.Loop.Post(() => Answer(line.Split(' ')));
        }

        server.Stop();
    }

    void Answer(string[] words)
    {
        string answer;
        try
        {
            answer = $"ok {Run(words[0], words[1..])}";
        }
        catch (Exception fault)
        {
            answer = $"no {OneLine(fault is ArgumentException or FormatException ? fault.Message : fault.ToString())}";
        }

        lock (complaints)
        {
            complaints.ForEach(static text => Console.WriteLine($"log {OneLine(text)}"));
            complaints.Clear();
        }

        Console.WriteLine(answer);
    }

    object? Run(string name, string[] words)
    {
        var command = Commands.GetValueOrDefault(name) ?? throw new ArgumentException($"it knows {string.Join(", ", Commands.Keys)}");
        var parameters = command.GetParameters();
        if (words.Length != parameters.Length - 1)
        {
            throw new ArgumentException($"it wants {string.Join(", ", parameters[1..].Select(static one => one.Name))}");
        }

        object[] arguments = [.. words.Zip(parameters[1..], static (word, parameter) => Parse(word, parameter.ParameterType))];
        object? Call(object first) => command.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [first, .. arguments], null);
        if (parameters[0].ParameterType == typeof(GameServer))
        {
            return Call(server);
        }

        var player = server.Players.All.FirstOrDefault(static one => one.Session is not null);
        return server.Players.Change(player ?? throw new ArgumentException("nobody is signed in"), () => Call(player));
    }
}
