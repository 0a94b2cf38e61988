using System.Globalization;

namespace Veltrane.Model;

/// <summary>Reads the numbered pairs of columns in which tables write lists of items.</summary>
static class MiscItemColumns
{
    /// <summary>One entry for each number from 1; null where a column is missing.</summary>
    /// <param name="lua">At the open row.</param>
    /// <param name="idColumn">With "{0}" for the number.</param>
    /// <param name="countColumn">Likewise.</param>
    /// <param name="count">The last number.</param>
    public static IEnumerable<MiscItemUnit?> Load(ZVMLua lua, string idColumn, string countColumn, int count)
    {
        for (var i = 1; i <= count; i++)
        {
            var complete = lua.GetData(Name(idColumn, i), out int id, 0) & lua.GetData(Name(countColumn, i), out int value, 0);
            yield return complete ? new(id, value) : null;
        }
    }

    static string Name(string column, int number) =>
        column.Replace("{0}", number.ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal);
}
