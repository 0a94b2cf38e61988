namespace Veltrane.Client;

/// <summary>Compares keys that a record may lack. Those without come last both ways: a sort throws on an order that contradicts itself.</summary>
static class SortKeys
{
    public static int Up<T>(T? lhs, T? rhs)
        where T : struct, IComparable<T> =>
        lhs is { } left && rhs is { } right ? left.CompareTo(right) : rhs.HasValue.CompareTo(lhs.HasValue);

    public static int Down<T>(T? lhs, T? rhs)
        where T : struct, IComparable<T> =>
        lhs is { } left && rhs is { } right ? right.CompareTo(left) : rhs.HasValue.CompareTo(lhs.HasValue);

    /// <summary>The next key decides a tie.</summary>
    public static int Then(this int order, int next) => order != 0 ? order : next;
}
