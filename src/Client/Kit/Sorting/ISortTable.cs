namespace Veltrane.Client;

/// <summary>A kind of list, with the orders that it knows.</summary>
public interface ISortTable<TCategory, TSort>
    where TCategory : struct, Enum
    where TSort : struct, Enum
{
    static abstract SortPairs<TCategory, TSort> Pairs { get; }
}
