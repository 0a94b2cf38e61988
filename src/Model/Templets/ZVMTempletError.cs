using System.Runtime.CompilerServices;

namespace Veltrane.Model;

/// <summary>Reports and counts data errors. Loading goes on after each.</summary>
public static class ZVMTempletError
{
    static int errorCount;

    public static bool HasError => errorCount > 0;

    /// <summary>Errors since the program started; never reset, also not by a reload.</summary>
    public static int ErrorCount => errorCount;

    /// <summary>The row that a pass over a table is at, as file, table and key, or null. A table of constants has no keys.</summary>
    internal static (string Table, int? Key)? Row { get; set; }

    public static void Add(string message, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
    {
        Log.ErrorAndExit(message, file, line);
        errorCount++;
    }

    public static void Require(bool holds, string message, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
    {
        if (!holds)
        {
            Add(message, file, line);
        }
    }

    /// <summary>A pass over rows that lie in no container: what one of them reports then names its file and key.</summary>
    public static void Visit<T>(string file, IReadOnlyDictionary<int, T> rows, Action<T> visit)
    {
        try
        {
            foreach (var (key, row) in rows)
            {
                Row = (file, key);
                visit(row);
            }
        }
        finally
        {
            Row = null;
        }
    }

    /// <summary>A check of a table as a whole: what it reports then names the file.</summary>
    public static void Visit(string file, Action check)
    {
        try
        {
            Row = (file, null);
            check();
        }
        finally
        {
            Row = null;
        }
    }

    internal static string? WithRow(string? message) =>
        Row is var (table, key) ? $"{message} filename:{table}{(key is null ? "" : $" key:{key}")}" : message;

    /// <summary>The end check of a load: names the number of errors once.</summary>
    public static void Validate()
    {
        if (HasError)
        {
            Log.ErrorAndExit($"[Templet] 로딩 중 {errorCount}개의 오류 확인");
        }
    }
}
