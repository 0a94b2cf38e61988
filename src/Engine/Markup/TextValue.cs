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
    delegate bool Parser<T>(ReadOnlySpan<char> text, out T value);

    static readonly Dictionary<Type, Func<string, object?>> Parsers = new()
    {
        [typeof(string)] = static text => text,
        [typeof(bool)] = static text => text switch { "true" or "1" => true, "false" or "0" => false, _ => null },
        [typeof(int)] = static text => Number<int>(text),
        [typeof(uint)] = static text => Number<uint>(text),
        [typeof(long)] = static text => Number<long>(text),
        [typeof(ulong)] = static text => Number<ulong>(text),
        [typeof(short)] = static text => Number<short>(text),
        [typeof(ushort)] = static text => Number<ushort>(text),
        [typeof(byte)] = static text => Number<byte>(text),
        [typeof(float)] = static text => Number<float>(text),
        [typeof(double)] = static text => Number<double>(text),
        [typeof(Vector2)] = static text => Numbers(text) switch
        {
            [var x, var y] => new Vector2(x, y),
            [var both] => new Vector2(both),
            _ => null,
        },
        [typeof(Vector3)] = static text => Numbers(text) switch
        {
            [var x, var y, var z] => new Vector3(x, y, z),
            [var x, var y] => new Vector3(x, y, 0),
            [var all] => new Vector3(all),
            _ => null,
        },
        // One number for all sides, or horizontal and vertical, or left, bottom, right and top.
        [typeof(Vector4)] = static text => Numbers(text) switch
        {
            [var x, var y, var z, var w] => new Vector4(x, y, z, w),
            [var x, var y] => new Vector4(x, y, x, y),
            [var all] => new Vector4(all),
            _ => null,
        },
        [typeof(Rect)] = static text => Numbers(text) is [var x, var y, var width, var height] ? new Rect(x, y, width, height) : null,
    };

    public static bool Knows(Type type) => ParserOf(Plain(type)) is not null;

    /// <summary>The value as an object of that type; false where the text does not fit.</summary>
    public static bool TryParse(Type type, string text, out object? value)
    {
        value = ParserOf(Plain(type))?.Invoke(text);
        return value is not null;
    }

    public static string Describe(Type type)
    {
        type = Plain(type);
        if (type.IsEnum)
        {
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

            var own = type.GetMethod("TryParse", BindingFlags.Public | BindingFlags.Static, [typeof(ReadOnlySpan<char>), type.MakeByRefType()]);
            return own is null ? null : Parsers[type] = (Func<string, object?>)WrapMethod.MakeGenericMethod(type).Invoke(null, [own])!;
        }
    }

    static readonly MethodInfo WrapMethod = typeof(TextValue).GetMethod(nameof(Wrap), BindingFlags.NonPublic | BindingFlags.Static)!;

    static Func<string, object?> Wrap<T>(MethodInfo method)
    {
        var parser = method.CreateDelegate<Parser<T>>();
        return text => parser(text, out var value) ? value : null;
    }

    /// <summary>Members by name, several joined by commas or bars. Bare numbers are refused: they hide what is meant.</summary>
    static object? EnumValue(Type type, string text)
    {
        text = text.Replace('|', ',').Trim();
        return text.Length > 0 && char.IsLetter(text[0]) | text[0] == '_' && Enum.TryParse(type, text, ignoreCase: true, out var value) ? value : null;
    }

    static object? Number<T>(string text)
        where T : INumber<T> => T.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : null;

    static float[] Numbers(string text)
    {
        var found = new List<float>(4);
        foreach (var part in text.Split((char[])[' ', ','], StringSplitOptions.RemoveEmptyEntries))
        {
            if (!float.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
            {
                return [];
            }

            found.Add(number);
        }

        return [.. found];
    }
}
