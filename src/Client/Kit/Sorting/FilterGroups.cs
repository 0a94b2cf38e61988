namespace Veltrane.Client;

/// <summary>Within a group of filter options any chosen one will do; every group with a choice has to be passed.</summary>
static class FilterGroups
{
    /// <summary>The options from one to another, as their enumeration lists them.</summary>
    public static HashSet<T> Range<T>(T first, T last)
        where T : struct, Enum => [.. Enum.GetValues<T>().Where(option => option.CompareTo(first) >= 0 && option.CompareTo(last) <= 0)];

    /// <summary>The chosen options of each group that has any. Options of no group fall out.</summary>
    public static List<HashSet<T>> Split<T>(IEnumerable<HashSet<T>> groups, HashSet<T>? chosen) =>
        [.. groups.Select(group => group.Intersect(chosen ?? []).ToHashSet()).Where(static group => group.Count > 0)];
}
