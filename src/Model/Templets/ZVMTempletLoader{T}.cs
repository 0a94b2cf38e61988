/*
 * Groups a table's rows by key for tables whose repeated keys a container would report as errors;
 * LoadReadOnlyGroup wraps the lists that LoadGroup builds and passes its null on.
 */
namespace Veltrane.Model;

/// <summary>Loads tables in which several rows share a key.</summary>
public static class ZVMTempletLoader<T>
    where T : class, IZVMTemplet
{
    static readonly string templetTypeName = typeof(T).Name;

    /// <summary>The rows by key, both in row order, or null after an error line.</summary>
    public static Dictionary<int, List<T>>? LoadGroup(string assetName, string fileName, string tableName, Func<ZVMLua, T?> factory)
    {
        try
        {
            // ToDictionary walks the lazy sequence inside the try, so an exception from the
            // factory ends here as null. A file or table that does not open yields no rows and
            // thus an empty map, not null.
            return ZVMTempletLoader
                .LoadCommonPath(assetName, fileName, tableName, factory)
                .GroupBy(templet => templet.Key)
                .ToDictionary(group => group.Key, group => group.ToList());
        }
        catch (Exception exception)
        {
            Log.ErrorAndExit($"[{templetTypeName}] tableName:{tableName} exception:{exception.Message} filename:{fileName}");
            return null;
        }
    }

    public static Dictionary<int, IReadOnlyList<T>>? LoadReadOnlyGroup(
        string assetName,
        string fileName,
        string tableName,
        Func<ZVMLua, T?> factory
    ) =>
        LoadGroup(assetName, fileName, tableName, factory)
            ?.ToDictionary(group => group.Key, IReadOnlyList<T> (group) => group.Value.AsReadOnly());
}
