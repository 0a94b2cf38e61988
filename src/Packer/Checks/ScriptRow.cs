namespace Veltrane.Packer;

/// <summary>The texts and whole numbers that a table of a script holds directly, in no order.</summary>
sealed class ScriptRow
{
    readonly Dictionary<string, string> columns = [];

    public List<string> Texts { get; } = [];

    /// <summary>Of the texts.</summary>
    public IReadOnlyDictionary<string, string> Columns => columns;

    /// <summary>All of them, the entries of a list under the list's name.</summary>
    public List<(string Column, string Value)> Cells { get; } = [];

    /// <param name="column">Empty for the entries of a list.</param>
    public void Add(string column, string text)
    {
        Texts.Add(text);
        if (column.Length > 0)
        {
            columns[column] = text;
        }
    }
}
