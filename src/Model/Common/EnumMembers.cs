namespace Veltrane.Model;

/// <summary>
/// What <see cref="EnumNames{T}"/> keeps of an enumeration. Generic code would be compiled anew for each enumeration, in the frame that
/// first reads a table with it.
/// </summary>
static class EnumMembers
{
    public static Array Of(Type type) => Enum.GetValues(type);

    /// <summary>Where a name's member stands among them.</summary>
    public static Dictionary<string, int> PlacesByName(Type type)
    {
        var names = Enum.GetNames(type);
        return Enumerable.Range(0, names.Length).ToDictionary(place => names[place], StringComparer.Ordinal);
    }
}
