namespace Veltrane.Packer;

/// <summary>The texts and whole numbers that a table of a script holds directly, in no order.</summary>
sealed class ScriptRow
{
    readonly Dictionary<string, string> columns = [];

    public List<string> Texts { get; } = [];

    /// <summary>The row's texts by column, without the entries of lists.</summary>
    public IReadOnlyDictionary<string, string> Columns => columns;

    /// <summary>All values with their columns. The entries of a list stand under the list's name.</summary>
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
