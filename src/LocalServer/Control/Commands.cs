using System.Globalization;
using System.Reflection;

namespace Veltrane.LocalServer;

/// <summary>Finds and runs the methods that are marked as commands.</summary>
static class Commands
{
    static readonly Dictionary<string, MethodInfo> ByName = typeof(Commands)
        .Assembly.GetTypes()
        .SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .Where(static method => method.IsDefined(typeof(CommandAttribute)))
        .ToDictionary(static method => method.Name.ToLowerInvariant());

    public static IEnumerable<string> Usages => ByName.Select(static one => Usage(one.Key, one.Value));

    /// <summary>Within a change. False for a name that no command has.</summary>
    /// <param name="words">Before the name may stand whose command it is: <c>mara: give RT_MISC 1 500</c>.</param>
    /// <param name="answer">What the method returns.</param>
    public static bool TryRun(GameServer server, string[] words, out string? answer)
    {
        var who = words[0].EndsWith(':') ? words[0][..^1] : null;
        var rest = who is null ? words : words[1..];
        answer = null;
        if (rest is not [var name, .. var arguments] || !ByName.TryGetValue(name, out var command))
        {
            return false;
        }

        object actor = command.GetParameters()[0].ParameterType == typeof(GameServer) ? server : Find(server, who);
        var values = Read(server, arguments, Spoken(command)) ?? throw new FormatException($"it is written: {Usage(name, command)}");
        object[] given =
            command.GetParameters() is [_, { ParameterType: var second }, ..] && second == typeof(GameServer) ? [actor, server] : [actor];
        answer = server
            .Changes.Make(() => command.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [.. given, .. values], null))
            ?.ToString();
        return true;
    }

    static Player Find(GameServer server, string? account)
    {
        if (account is not null)
        {
            return server.Players.Find(account) ?? throw new InvalidOperationException($"nobody has the account {account}");
        }

        return server.Players.Online.ToList() switch
        {
            [var only] => only,
            [] => throw new InvalidOperationException("nobody is signed in"),
            _ => throw new InvalidOperationException("several are signed in: say whose it is, as in \"mara: give ...\""),
        };
    }

    /// <summary>Those that stand in the line: not whoever acts, nor the server, which may follow a player.</summary>
    static ParameterInfo[] Spoken(MethodInfo command) =>
        [.. command.GetParameters()[1..].Where(static parameter => parameter.ParameterType != typeof(GameServer))];

    /// <summary>A text at the end takes all that is left of the line. Null if there are too many words, or too few.</summary>
    static List<object>? Read(GameServer server, string[] words, ParameterInfo[] parameters)
    {
        if (parameters.Length > 0 && parameters[^1].ParameterType == typeof(string) && words.Length > parameters.Length)
        {
            words = [.. words[..(parameters.Length - 1)], string.Join(' ', words[(parameters.Length - 1)..])];
        }

        return words.Length == parameters.Length
            ? [.. words.Zip(parameters, (word, parameter) => Parse(server, word, parameter.ParameterType))]
            : null;
    }

    static string Usage(string name, MethodInfo command)
    {
        var parameters = command.GetParameters();
        var prefix = parameters[0].ParameterType == typeof(GameServer) ? "" : "[ACCOUNT:] ";
        return string.Join(' ', [prefix + name, .. Spoken(command).Select(static one => one.Name!.ToUpperInvariant())]);
    }

    static object Parse(GameServer server, string word, Type type) =>
        type == typeof(IPerson)
            ? server.Players.Find(word) ?? server.People.Find(word) ?? throw new InvalidOperationException($"nobody is called {word}")
        : type.IsEnum ? Enum.Parse(type, word, ignoreCase: true)
        : Convert.ChangeType(word, type, CultureInfo.InvariantCulture);
}
