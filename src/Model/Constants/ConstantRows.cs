using System.Runtime.CompilerServices;

namespace Veltrane.Model;

static class ConstantRows
{
    /// <summary>The rows of a list within the open table of constants. A missing list is reported and has none.</summary>
    public static IEnumerable<T> ReadRows<T>(
        this ZVMLua lua,
        string tableName,
        string errorMessage,
        Func<ZVMLua, T> read,
        [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0
    )
    {
        using var table = lua.OpenTable(tableName, errorMessage, file, line);
        // Without the list's own table the rows would be those of the table around it.
        if (table is null)
        {
            yield break;
        }

        foreach (var _ in lua.OpenRows())
        {
            yield return read(lua);
        }
    }
}
