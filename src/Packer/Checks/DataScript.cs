using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>A data script that has run, with the rows of its tables.</summary>
sealed partial record DataScript(SourceFile File, string Source, IReadOnlyList<ScriptRow> Rows)
{
    RowLines? lines;

    /// <summary>The file's name. Where a table has several files, they have one name: that of the first without its number.</summary>
    public string Table { get; } = Part().Replace(File.Name, "");

    /// <param name="value">What is wrong in the row.</param>
    public int LineOf(ScriptRow row, string value) =>
        (lines ??= new RowLines(Source, [.. Rows.Select(ValuesOf)])).Find(ValuesOf(row), value);

    static string[] ValuesOf(ScriptRow row) => [.. row.Cells.Select(static cell => cell.Value)];

    [GeneratedRegex(@"(?<=TEMPLET|BASE)_?\d+$")]
    private static partial Regex Part();
}
