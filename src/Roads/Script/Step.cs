/*
 * Turns the words of a road's line into a call of a marked static method. All is filled once
 * through Marked; Read picks a step by its name, Bind and Convert turn the remaining words into
 * arguments, and the action that comes back invokes the method later, with the road in front.
 * Wrong words therefore fail while the script is read, not while it is played.
 */
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>One kind of line in a road.</summary>
public sealed partial class Step
{
    readonly MethodInfo method;
    readonly ParameterInfo[] parameters;

    /// <summary>
    /// The first parameter is left out because Read supplies the road; a marked method has to have
    /// one.
    /// </summary>
    Step(MethodInfo method)
    {
        this.method = method;
        parameters = method.GetParameters()[1..];
        Name = [.. Capitals().Split(method.Name).Select(static word => word.ToLowerInvariant())];
    }

    /// <summary>Those of this library and of the running program, so that a test or a bench can bring its own.</summary>
    public static IReadOnlyList<Step> All { get; } =
    [.. Marked.With<StepAttribute>().Select(static method => new Step(method)).OrderBy(static step => step.Usage, StringComparer.Ordinal)];

    public string Usage => string.Join(' ', [.. Name, .. parameters.Select(static one => one.IsOptional ? $"[{Upper(one)}]" : Upper(one))]);

    public string Help => method.GetCustomAttribute<StepAttribute>()!.Help;

    string[] Name { get; }

    /// <summary>The step with the longest name that the words begin with, bound to the rest.</summary>
    public static Action<Road> Read(string[] words)
    {
        // With steps "start" and "start dungeon", the words "start dungeon 5" take the second. If
        // its arguments do not fit, no shorter name is tried.
        var step =
            All.Where(step => words.Take(step.Name.Length).SequenceEqual(step.Name)).MaxBy(static step => step.Name.Length)
            ?? throw new RoadFailure("there is no such step; ./play --steps lists them");
        var arguments = step.Bind(words[step.Name.Length..]) ?? throw new RoadFailure($"it is written: {step.Usage}");
        // Unwrapped, a PlainFailure from the step still reaches the catch in RoadScript.At, which
        // adds the place.
        return road => step.method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [road, .. arguments], null);
    }

    static string Upper(ParameterInfo parameter) => parameter.Name!.ToUpperInvariant();

    static object? Convert(string word, Type type)
    {
        if (type.IsEnum)
        {
            // The prefix of a value's name may be left out: HOME for NSI_HOME.
            var names = Enum.GetNames(type);
            // Full names go before short ones, whatever their order in the enum.
            var name =
                names.FirstOrDefault(one => one.Equals(word, StringComparison.OrdinalIgnoreCase))
                ?? names.FirstOrDefault(one => one[(one.IndexOf('_') + 1)..].Equals(word, StringComparison.OrdinalIgnoreCase));
            return name is null ? null : Enum.Parse(type, name);
        }

        try
        {
            return type == typeof(TimeSpan) ? Span(word) : System.Convert.ChangeType(word, type, CultureInfo.InvariantCulture);
        }
        catch (Exception fault) when (fault is FormatException or OverflowException)
        {
            return null;
        }
    }

    /// <summary>
    /// The unit is required: "1.5h" is 1.5 * 3600 = 5400 seconds, "90" gives null, and a lone "s"
    /// throws the FormatException that Convert turns into null.
    /// </summary>
    static TimeSpan? Span(string word) =>
        word is [.. var number, var unit] && "smhd".IndexOf(unit) is >= 0 and var index
            ? TimeSpan.FromSeconds(double.Parse(number, CultureInfo.InvariantCulture) * ((int[])[1, 60, 3600, 86400])[index])
            : null;

    [GeneratedRegex("(?<=.)(?=[A-Z])")]
    private static partial Regex Capitals();

    object?[]? Bind(string[] words)
    {
        // For two parameters, the words bob, hello, there become "bob" and "hello there".
        if (words.Length > parameters.Length && parameters is [.., var last] && last.ParameterType == typeof(string))
        {
            words = [.. words[..(parameters.Length - 1)], string.Join(' ', words[(parameters.Length - 1)..])];
        }

        var arguments = new object?[parameters.Length];
        foreach (var (i, parameter) in parameters.Index())
        {
            // ChangeType cannot convert to a nullable type, so the type inside is used.
            var type = Nullable.GetUnderlyingType(parameter.ParameterType) ?? parameter.ParameterType;
            arguments[i] =
                i < words.Length ? Convert(words[i], type)
                : parameter.IsOptional ? Type.Missing
                : null;
        }

        // Null marks a missing or unreadable argument; an optional one left out holds Type.Missing
        // instead, for which reflection puts in the default.
        return words.Length > parameters.Length || arguments.Contains(null) ? null : arguments;
    }
}
