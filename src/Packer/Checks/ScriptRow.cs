namespace Veltrane.Packer;

/// <summary>The texts that a table of a script holds directly, in no order.</summary>
sealed class ScriptRow
{
    readonly Dictionary<string, string> columns = [];

    public List<string> Texts { get; } = [];

    public IReadOnlyDictionary<string, string> Columns => columns;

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
