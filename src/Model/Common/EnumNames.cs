namespace Veltrane.Model;

/// <summary>The members of an enumeration by name: tables name them millions of times.</summary>
static class EnumNames<T>
    where T : struct, Enum
{
    static readonly Dictionary<string, T> Members = Enum.GetNames<T>().ToDictionary(name => name, Enum.Parse<T>, StringComparer.Ordinal);

    /// <summary>A member's name in exact case, or a value as a decimal number.</summary>
    public static bool TryParse(string? text, out T value)
    {
        value = default;
        return text is not null && (Members.TryGetValue(text, out value) || Enum.TryParse(text, out value));
    }
}
