namespace Veltrane.Model;

/// <summary>The members of an enumeration by name: tables name them millions of times.</summary>
static class EnumNames<T>
    where T : struct, Enum
{
    static readonly T[] Members = (T[])EnumMembers.Of(typeof(T));
    static readonly Dictionary<string, int> Places = EnumMembers.PlacesByName(typeof(T));

    /// <summary>A member's name in exact case, or a value as a decimal number.</summary>
    public static bool TryParse(string? text, out T value)
    {
        if (text is not null && Places.TryGetValue(text, out var place))
        {
            value = Members[place];
            return true;
        }

        return Enum.TryParse(text, out value);
    }
}
