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

    public static IEnumerable<string> Usages => ByName.Keys.Select(Usage);

    /// <summary>Within a change. False for a name that no command has.</summary>
    public static bool TryRun(GameServer server, string name, string[] words)
    {
        if (!ByName.TryGetValue(name, out var command))
        {
            return false;
        }

        var parameters = command.GetParameters();
        if (words.Length != parameters.Length - 1)
        {
            throw new FormatException($"it is written: {Usage(name)}");
        }

        object first =
            parameters[0].ParameterType == typeof(GameServer)
                ? server
                : server.Players.Online.FirstOrDefault() ?? throw new InvalidOperationException("nobody is signed in");
        var arguments = words.Zip(parameters[1..], static (word, parameter) => Parse(word, parameter.ParameterType));
        server.Changes.Make(() => command.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [first, .. arguments], null));
        return true;
    }

    static string Usage(string name) =>
        string.Join(' ', [name, .. ByName[name].GetParameters()[1..].Select(static one => one.Name!.ToUpperInvariant())]);

    static object Parse(string word, Type type) =>
        type.IsEnum ? Enum.Parse(type, word, ignoreCase: true) : Convert.ChangeType(word, type, CultureInfo.InvariantCulture);
}
