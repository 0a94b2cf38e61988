namespace Veltrane.Model;

static class MiscItemUnitExt
{
    /// <summary>The ids that stand more than once in a list of materials, for an error message; empty when all differ.</summary>
    public static string RepeatedIds(this IEnumerable<MiscItemUnit> items) =>
        string.Join(", ", items.CountBy(item => item.ItemId).Where(count => count.Value > 1).Select(count => count.Key));
}
