namespace Veltrane.Engine;

/// <summary>The names that content files write in place of a colour, or of a set of a component's values. The game gives them at its start.</summary>
public static class Styles
{
    static readonly Dictionary<string, Color> Colors = [];
    static readonly Dictionary<Type, Dictionary<string, (string Field, string Value)[]>> Looks = [];

    /// <summary>The name counts wherever a colour is written: layouts, animators, particles, rich text.</summary>
    public static Color AddColor(string name, string written) =>
        Colors[name] = Color.TryParseWithAlpha(written, out var color) ? color : throw new FormatException($"{written} is no colour");

    /// <summary>A component written with <c>Look="name"</c> starts from these values; its own attributes go over them.</summary>
    public static void AddLook<T>(string name, params (string Field, string Value)[] values)
        where T : Component
    {
        Looks.TryAdd(typeof(T), []);
        Looks[typeof(T)][name] = values;
    }

    internal static bool TryGetColor(ReadOnlySpan<char> name, out Color color) =>
        Colors.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name, out color);

    internal static Dictionary<string, (string Field, string Value)[]>? LooksOf(Type component) => Looks.GetValueOrDefault(component);
}
