namespace Veltrane.Model;

public static partial class ZVMTempletContainer<T>
{
    /// <summary>Replaces the rows by those of a file. A file that fails leaves none.</summary>
    public static void Load(string assetName, string fileName, string tableName, Func<ZVMLua, T?> factory)
    {
        data = ZVMTempletLoader.LoadDictionary(assetName, fileName, tableName, factory) ?? [];
        source = $"{fileName} {tableName}";
    }

    /// <summary>Replaces the rows by those of several files. A key that repeats raises an exception and keeps the old rows.</summary>
    public static void Load(string assetName, string[] fileNames, string tableName, Func<ZVMLua, T?> factory)
    {
        data = ZVMTempletLoader.LoadDictionary(assetName, fileNames, tableName, factory);
        source = $"{string.Join('+', fileNames)} {tableName}";
    }

    public static void Load(string assetName, string fileName, string tableName, Func<ZVMLua, T?> factory, Func<T, string> strKeySelector)
    {
        Load(assetName, fileName, tableName, factory);
        IndexTexts(tableName, strKeySelector);
    }

    public static void Load(
        string assetName,
        string[] fileNames,
        string tableName,
        Func<ZVMLua, T?> factory,
        Func<T, string> strKeySelector
    )
    {
        Load(assetName, fileNames, tableName, factory);
        IndexTexts(tableName, strKeySelector);
    }

    /// <summary>Replaces the rows by a list. A repeated key leaves the container without the rows of that map.</summary>
    public static void Load(IEnumerable<T> templets, Func<T, string>? strKeySelector)
    {
        var list = templets.ToList();
        source = null;
        data = [];
        try
        {
            data = Index(list, templet => templet.Key);
            if (strKeySelector is null)
            {
                return;
            }

            strData = [];
            strData = Index(list, strKeySelector);
        }
        catch (DuplicateKeyException exception)
        {
            ZVMTempletError.Add(exception.Message);
        }
    }

    /// <summary>Adds the rows of one more file. Rows whose key is held already are reported and left out.</summary>
    public static void TryAppend(string assetName, string fileName, string tableName, Func<ZVMLua, T?> factory)
    {
        Log.Debug($"[{templetTypeName}] append additional data file:{fileName}");
        source = source is null ? $"{fileName} {tableName}" : $"{source}, {fileName} {tableName}";
        foreach (var (key, templet) in ZVMTempletLoader.LoadDictionary(assetName, fileName, tableName, factory) ?? [])
        {
            if (!data.TryAdd(key, templet))
            {
                ZVMTempletError.Add($"[{templetTypeName}] 추가 로딩 파일에 중복키 정의가 존재. key:{key} filename:{fileName}");
            }
        }
    }

    /// <summary>Adds one row. A key that is held already counts as two errors, and the row held stays.</summary>
    public static void Add(T templet, Func<T, string>? strKeySelector = null)
    {
        if (!data.TryAdd(templet.Key, templet))
        {
            ReportRepeated($"중복된 키가 존재. key:{templet.Key}", templet.Key);
            return;
        }

        if (strKeySelector?.Invoke(templet) is { } strKey && !strData.TryAdd(strKey, templet))
        {
            ReportRepeated($"중복된 텍스트키가 존재. key:{templet.Key} strKey:{strKey}", strKey);
        }
    }

    /// <summary>Adds rows up to the first repeated key, which is reported.</summary>
    public static void AddRange(IEnumerable<T> templets, Func<T, string>? strKeySelector = null)
    {
        var list = templets.ToList();
        try
        {
            Insert(data, list, templet => templet.Key);
            if (strKeySelector is not null)
            {
                Insert(strData, list, strKeySelector);
            }
        }
        catch (DuplicateKeyException exception)
        {
            ZVMTempletError.Add(exception.Message);
        }
    }

    static void IndexTexts(string tableName, Func<T, string> strKeySelector)
    {
        strData = [];
        try
        {
            strData = Index(data.Values, strKeySelector);
        }
        catch (DuplicateKeyException exception)
        {
            ZVMTempletError.Add(
                $"[{templetTypeName}] Table contains duplicate string key. tableName:{tableName} exception:{exception.Message}"
            );
        }
    }

    static Dictionary<TKey, T> Index<TKey>(IReadOnlyCollection<T> templets, Func<T, TKey> selector)
        where TKey : notnull
    {
        var map = new Dictionary<TKey, T>(templets.Count);
        Insert(map, templets, selector);
        return map;
    }

    static void Insert<TKey>(Dictionary<TKey, T> map, IEnumerable<T> templets, Func<T, TKey> selector)
        where TKey : notnull
    {
        foreach (var templet in templets)
        {
            // A row without a text key cannot be looked up by one.
            if (selector(templet) is { } key && !map.TryAdd(key, templet))
            {
                throw new DuplicateKeyException($"[{templetTypeName}] the key {key} repeats");
            }
        }
    }

    static void ReportRepeated(string message, object key)
    {
        ZVMTempletError.Add($"[{templetTypeName}] {message}");
        ZVMTempletError.Add($"[{templetTypeName}] the key {key} is held already");
    }
}
