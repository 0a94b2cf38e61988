/*
 * Turns text into boxed values through a table of parsers keyed by type. TryParse strips a
 * nullable type to its plain one, asks ParserOf for the parser and runs it; a null result means
 * failure all the way through. The table starts with the built-in types and grows on demand by
 * enums and by types whose own TryParse is found through reflection. It is shared by all callers,
 * so ParserOf holds a lock while it looks up or adds.
 */
using System.Globalization;
using System.Numerics;
using System.Reflection;

namespace Veltrane.Engine;

/// <summary>
/// The written form of values in content files: "1.5", "true", "Left, Right", "#FFB224", "0 120", "0:0 0.35:1". A type of its own
/// joins in by having a static <c>bool TryParse(ReadOnlySpan&lt;char&gt;, out T)</c>.
/// </summary>
public static class TextValue
{
    /// <summary>
    /// Func has no out parameters, so the TryParse of a type needs a delegate of its own.
    /// </summary>
    delegate bool Parser<T>(ReadOnlySpan<char> text, out T value);

    /// <summary>
    /// Vectors accept fewer numbers than they have parts: as a Vector3, "2" gives (2, 2, 2) and "1
    /// 2" gives (1, 2, 0).
    /// </summary>
    static readonly Dictionary<Type, Func<string, object?>> Parsers = new()
    {
        [typeof(string)] = static text => text,
        [typeof(bool)] = static text =>
            text switch
            {
                "true" or "1" => true,
                "false" or "0" => false,
                _ => null,
            },
        [typeof(int)] = static text => Number<int>(text),
        [typeof(uint)] = static text => Number<uint>(text),
        [typeof(long)] = static text => Number<long>(text),
        [typeof(ulong)] = static text => Number<ulong>(text),
        [typeof(short)] = static text => Number<short>(text),
        [typeof(ushort)] = static text => Number<ushort>(text),
        [typeof(byte)] = static text => Number<byte>(text),
        [typeof(float)] = static text => Number<float>(text),
        [typeof(double)] = static text => Number<double>(text),
        [typeof(Vector2)] = static text =>
            new Numbers(text) switch
            {
                { Count: 2 } all => new Vector2(all[0], all[1]),
                { Count: 1 } all => new Vector2(all[0]),
                _ => null,
            },
        [typeof(Vector3)] = static text =>
            new Numbers(text) switch
            {
                { Count: 3 } all => new Vector3(all[0], all[1], all[2]),
                { Count: 2 } all => new Vector3(all[0], all[1], 0),
                { Count: 1 } all => new Vector3(all[0]),
                _ => null,
            },

        // One number for all sides, or horizontal and vertical, or left, bottom, right and top.
        [typeof(Vector4)] = static text =>
            new Numbers(text) switch
            {
                { Count: 4 } all => new Vector4(all[0], all[1], all[2], all[3]),
                { Count: 2 } all => new Vector4(all[0], all[1], all[0], all[1]),
                { Count: 1 } all => new Vector4(all[0]),
                _ => null,
            },
        [typeof(Color)] = static text => Color.TryParseWithAlpha(text, out var color) ? color : null,
        [typeof(Rect)] = static text => new Numbers(text) is { Count: 4 } all ? new Rect(all[0], all[1], all[2], all[3]) : null,
    };

    /// <summary>
    /// A parser found here is stored, so asking first makes the later TryParse a plain lookup.
    /// </summary>
    public static bool Knows(Type type) => ParserOf(Plain(type)) is not null;

    /// <summary>The value as an object of that type; false where the text does not fit.</summary>
    public static bool TryParse(Type type, string text, out object? value)
    {
        // A type without a parser ends in the same null as text that does not fit. The parser runs
        // after the lock is given up.
        value = ParserOf(Plain(type))?.Invoke(text);
        return value is not null;
    }

    public static string Describe(Type type)
    {
        type = Plain(type);
        if (type.IsEnum)
        {
            // Twelve names at most, to keep the message short for large enums.
            return $"{type.Name} ({string.Join(", ", Enum.GetNames(type).Take(12))})";
        }

        return type == typeof(float) || type == typeof(double) ? "number"
            : type == typeof(int) || type == typeof(long) ? "whole number"
            : type == typeof(bool) ? "true or false"
            : type.Name;
    }

    static Type Plain(Type type) => Nullable.GetUnderlyingType(type) ?? type;

    static Func<string, object?>? ParserOf(Type type)
    {
        lock (Parsers)
        {
            if (Parsers.TryGetValue(type, out var known))
            {
                return known;
            }

            if (type.IsEnum)
            {
                return Parsers[type] = text => EnumValue(type, text);
            }

            // The signature must match exactly; MakeByRefType is how reflection names the out
            // parameter.
            var own = type.GetMethod(
                "TryParse",
                BindingFlags.Public | BindingFlags.Static,
                [typeof(ReadOnlySpan<char>), type.MakeByRefType()]
            );
            // Only a parser that was found is stored; a type without one is searched again at the
            // next call.
            return own is null ? null : Parsers[type] = (Func<string, object?>)WrapMethod.MakeGenericMethod(type).Invoke(null, [own])!;
        }
    }

    /// <summary>
    /// Wrap is private and generic, so it is looked up once here and closed over the wanted type in
    /// ParserOf.
    /// </summary>
    static readonly MethodInfo WrapMethod = typeof(TextValue).GetMethod(nameof(Wrap), BindingFlags.NonPublic | BindingFlags.Static)!;

    static Func<string, object?> Wrap<T>(MethodInfo method)
    {
        // Binding the method to a typed delegate limits reflection to this one step; later calls
        // go straight through.
        var parser = method.CreateDelegate<Parser<T>>();
        return text => parser(text, out var value) ? value : null;
    }

    /// <summary>Members by name, several joined by commas or bars. Bare numbers are refused: they hide what is meant.</summary>
    static object? EnumValue(Type type, string text)
    {
        // Enum.TryParse parts names by commas only, so "Left|Right" has to become "Left,Right".
        text = text.Replace('|', ',').Trim();
        // The test of the first character is what refuses "3", which Enum.TryParse would accept as
        // a number.
        return text.Length > 0 && char.IsLetter(text[0]) | text[0] == '_' && Enum.TryParse(type, text, ignoreCase: true, out var value)
            ? value
            : null;
    }

    /// <summary>
    /// The float style holds for whole numbers too: as an int, "1e3" gives 1000 while "1.5" fails,
    /// as does 256 for a byte. The invariant culture keeps the point as decimal sign on every
    /// system.
    /// </summary>
    static object? Number<T>(string text)
        where T : INumber<T> => T.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : null;

    /// <summary>Up to four numbers parted by blanks; none where one of them cannot be read.</summary>
    readonly ref struct Numbers
    {
        readonly Vector4 values;

        public Numbers(ReadOnlySpan<char> text)
        {
            // Trimming on each round lets several blanks part two numbers: "0  120" gives a Count
            // of 2.
            for (text = text.Trim(); text.Length > 0; text = text.TrimStart())
            {
                var end = text.IndexOf(' ');
                var part = end < 0 ? text : text[..end];
                // A fifth number fails like an unreadable one. Count goes back to 0, which no
                // pattern in the table accepts, so the result is null.
                if (Count == 4 || !float.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
                {
                    Count = 0;
                    return;
                }

                values[Count++] = number;
                text = text[part.Length..];
            }
        }

        public int Count { get; }

        public float this[int index] => values[index];
    }
}
