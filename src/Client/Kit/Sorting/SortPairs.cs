namespace Veltrane.Client;

/// <summary>The sort options of a list: one ascending and one descending for each category. The first row is "no order".</summary>
public sealed class SortPairs<TCategory, TOption>(params (TCategory Category, TOption Ascending, TOption Descending)[] rows)
    where TCategory : struct, Enum
    where TOption : struct, Enum
{
    public bool IsNone(TOption option) => Same(option, rows[0].Ascending);

    public TCategory CategoryOf(TOption option) => rows[Math.Max(0, RowOf(option))].Category;

    /// <summary>"No order" for a category without options.</summary>
    public TOption OptionOf(TCategory category, bool descending)
    {
        var row = rows[Math.Max(0, Array.FindIndex(rows, row => Same(row.Category, category)))];
        return descending ? row.Descending : row.Ascending;
    }

    public bool IsDescending(TOption option) => RowOf(option) is >= 0 and var row && !Same(option, rows[row].Ascending);

    public TOption Inverted(TOption option) =>
        RowOf(option) is >= 0 and var row ? OptionOf(rows[row].Category, !IsDescending(option)) : option;

    static bool Same<T>(T left, T right) => EqualityComparer<T>.Default.Equals(left, right);

    int RowOf(TOption option) => Array.FindIndex(rows, row => Same(row.Ascending, option) || Same(row.Descending, option));
}
