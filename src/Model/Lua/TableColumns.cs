namespace Veltrane.Model;

/// <summary>
/// The columns that the rows of a table have, and those that somebody asks for. What nobody asks any row for is misspelt, or does nothing.
/// </summary>
/// <param name="outer">The table around this one; null for a file.</param>
public sealed class TableColumns(TableColumns? outer = null)
{
    readonly Dictionary<string, string> places = [];
    readonly HashSet<string> asked = [];
    readonly Dictionary<string, TableColumns> inner = [];

    internal TableColumns? Outer => outer;

    /// <summary>Each with the first place where it stands.</summary>
    public IEnumerable<(string Column, string Place)> Unread =>
        places
            .Where(one => !asked.Contains(one.Key))
            .Select(static one => (one.Key, one.Value))
            .Concat(inner.Values.SelectMany(static table => table.Unread));

    /// <summary>Rows of a list have no names, and are all of one kind.</summary>
    internal TableColumns Open(string? name)
    {
        if (!inner.TryGetValue(name ?? "", out var table))
        {
            inner.Add(name ?? "", table = new(this));
        }

        return table;
    }

    internal void Ask(string column) => asked.Add(column);

    internal void Note(string column, ZVMLua reader)
    {
        if (!places.ContainsKey(column))
        {
            places.Add(column, reader.Place);
        }
    }
}
