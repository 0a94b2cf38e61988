namespace Veltrane.Model;

public static class EnumUtil<T>
    where T : struct, Enum
{
    static readonly T[] values = Enum.GetValues<T>();

    /// <summary>The number of names; two for one value count twice.</summary>
    public static int Count => values.Length;

    /// <summary>In ascending order, taken as unsigned numbers: negative members come last.</summary>
    public static IReadOnlyList<T> GetValues() => values;
}
