namespace Veltrane.Model;

/// <summary>
/// Turns the rows of a data script's table into templets. The rows are the elements 1, 2, 3 ... up to the first that
/// is no table; a factory that gives nothing leaves its row out.
/// </summary>
public static class ZVMTempletLoader
{
    const int SeveralFilesCapacity = 500;

    /// <summary>The rows of one file, which is read while the sequence is walked, and again on each walk.</summary>
    public static IEnumerable<T> LoadCommonPath<T>(string assetName, string fileName, string tableName, Func<ZVMLua, T?> factory)
        where T : class => ReadRows(assetName, fileName, tableName, factory).Select(row => row.Templet);

    /// <summary>The rows of several files. The first file that does not load ends the sequence.</summary>
    public static IEnumerable<T> LoadCommonPath<T>(
        string assetName,
        IReadOnlyList<string> lstFileName,
        string tableName,
        Func<ZVMLua, T?> factory
    )
        where T : class
    {
        foreach (var fileName in lstFileName)
        {
            using var lua = OpenFile<T>(assetName, fileName, tableName);
            if (lua is null)
            {
                yield break;
            }

            foreach (var (_, templet) in ReadRows(lua, factory))
            {
                yield return templet;
            }
        }
    }

    /// <summary>All rows of a file by key, in their order, or null when a key repeats.</summary>
    public static Dictionary<int, T>? LoadDictionary<T>(string assetName, string fileName, string tableName, Func<ZVMLua, T?> factory)
        where T : class, IZVMTemplet
    {
        var templets = new Dictionary<int, T>();
        foreach (var (row, templet) in ReadRows(assetName, fileName, tableName, factory))
        {
            if (templets.TryAdd(templet.Key, templet))
            {
                continue;
            }

            var repeated = LoadCommonPath(assetName, fileName, tableName, factory)
                .CountBy(other => other.Key)
                .Where(count => count.Value > 1);
            Log.ErrorAndExit(
                $"[{typeof(T).Name}] tableName:{tableName} exception:{Repeats(fileName, tableName, row, templet.Key)}"
                    + $" 중복키목록:{string.Join(", ", repeated.Select(count => count.Key))}"
            );
            return null;
        }

        return templets;
    }

    /// <summary>All rows of several files by key. A key that repeats ends the load with an exception.</summary>
    public static Dictionary<int, T> LoadDictionary<T>(string assetName, string[] fileNames, string tableName, Func<ZVMLua, T?> factory)
        where T : class, IZVMTemplet
    {
        var templets = new Dictionary<int, T>(SeveralFilesCapacity);
        foreach (var fileName in fileNames)
        {
            foreach (var (row, templet) in ReadRows(assetName, fileName, tableName, factory))
            {
                if (templets.TryAdd(templet.Key, templet))
                {
                    continue;
                }

                Log.ErrorAndExit($"[{typeof(T).Name}] table cotnains duplicate key. fileName:{fileName} tableName:{tableName}");
                throw new DuplicateKeyException(Repeats(fileName, tableName, row, templet.Key));
            }
        }

        return templets;
    }

    /// <summary>Adds the rows of each file to the type's container.</summary>
    public static void Load<T>(string assetName, string tableName, Func<ZVMLua, T?> factory, params string[] fileNames)
        where T : class, IZVMTemplet
    {
        foreach (var fileName in fileNames)
        {
            ZVMTempletContainer<T>.TryAppend(assetName, fileName, tableName, factory);
        }
    }

    static IEnumerable<(int Row, T Templet)> ReadRows<T>(string assetName, string fileName, string tableName, Func<ZVMLua, T?> factory)
        where T : class
    {
        using var lua = OpenFile<T>(assetName, fileName, tableName);
        if (lua is null)
        {
            yield break;
        }

        foreach (var row in ReadRows(lua, factory))
        {
            yield return row;
        }
    }

    static IEnumerable<(int Row, T Templet)> ReadRows<T>(ZVMLua lua, Func<ZVMLua, T?> factory)
        where T : class
    {
        for (var row = 1; lua.ReadRow(row, factory, out var templet); row++)
        {
            if (templet is not null)
            {
                yield return (row, templet);
            }
        }
    }

    static string Repeats(string fileName, string tableName, int row, int key) =>
        $"the id repeats that of another row. filename:{fileName} {tableName}[{row}] key:{key}";

    /// <summary>A reader with the table open, or null after an error line.</summary>
    static ZVMLua? OpenFile<T>(string assetName, string fileName, string tableName)
    {
        var lua = new ZVMLua();
        if (!lua.LoadCommonPath(assetName, fileName, bAddCompiledLuaPostFix: true))
        {
            Log.ErrorAndExit($"[{typeof(T).Name}] lua file loading fail. assetName:{assetName} fileName:{fileName}");
        }
        else if (lua.OpenTable(tableName))
        {
            return lua;
        }
        else
        {
            Log.ErrorAndExit($"[{typeof(T).Name}] lua table open fail. fileName:{fileName} tableName:{tableName}");
        }

        lua.Dispose();
        return null;
    }
}
