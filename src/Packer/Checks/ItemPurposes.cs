namespace Veltrane.Packer;

/// <summary>
/// Whether each item can be had, and is good for something. Tables tell most of it; what only a rule gives or takes has its reason in
/// ItemsByRule.tsv.
/// </summary>
public sealed class ItemPurposes
{
    const string ReasonsFile = "ItemsByRule.tsv";
    const string Item = "RT_MISC";
    const string Got = "got";
    const string Used = "used";

    /// <summary>Shown as a reward, never held.</summary>
    const string Symbol = "IMT_VIEW";

    /// <summary>All other kinds are opened, worn or put up.</summary>
    static readonly string[] kindsToSpend = ["IMT_RESOURCE", "IMT_MISC"];

    static readonly HashSet<string> taking = [.. ItemColumns.Taking];
    static readonly HashSet<string> giving = [.. ItemColumns.Giving];

    readonly List<(string Name, string Kind, string ID, SourceFile File, int Line)> items = [];
    readonly Dictionary<string, HashSet<string>> known = new() { [Got] = [], [Used] = [] };

    internal void Note(IEnumerable<DataScript> scripts)
    {
        foreach (var script in scripts)
        {
            foreach (var row in script.Rows)
            {
                NoteItem(script, row);
                foreach (var cell in row.Cells)
                {
                    var isReward = cell.Value == Item;
                    var (column, id) = isReward ? RowReferences.IdBeside(cell.Column, row) : cell;
                    if (column is not null)
                    {
                        NoteDeal(script.Table, RowReferences.WithoutNumber(column), id, isReward);
                    }
                }
            }
        }
    }

    /// <param name="sourceFolder">Has the reasons, in the packer's part.</param>
    public IEnumerable<Finding> Check(string sourceFolder)
    {
        var reasons = new Reasons(sourceFolder, ReasonsFile);
        foreach (var (name, kind, id, place, line) in items.Where(static item => item.Kind != Symbol))
        {
            foreach (var (what, ids) in known)
            {
                if (!ids.Contains(id) && (what == Got || kindsToSpend.Contains(kind)) && !reasons.Excuse($"{name} {what}"))
                {
                    var fault = what == Got ? "No table gives" : "No table has a use for";
                    yield return new(place.FullPath, line, $"{fault} {name}, and {ReasonsFile} has no reason for it");
                }
            }
        }

        foreach (var outdated in reasons.Outdated(Describe))
        {
            yield return outdated;
        }

        string Describe(string reason) =>
            items.Exists(item => reason == $"{item.Name} {Got}" || reason == $"{item.Name} {Used}")
                ? $"Tables tell how {reason.Replace(" ", " is ", StringComparison.Ordinal)}"
                : $"There is no such item: {reason}";
    }

    void NoteItem(DataScript script, ScriptRow row)
    {
        if (row.Columns.GetValueOrDefault("m_ItemMiscStrID") is { } name)
        {
            var id = row.Cells.Find(static cell => cell.Column == "m_ItemMiscID").Value;
            items.Add((name, row.Columns.GetValueOrDefault("m_ItemMiscType", ""), id, script.File, script.LineOf(row, id)));
        }
    }

    void NoteDeal(string table, string column, string id, bool isReward)
    {
        var isTaken = IsAmong(taking);
        if (isTaken)
        {
            known[Used].Add(id);
        }

        if ((isReward && !isTaken) || IsAmong(giving))
        {
            known[Got].Add(id);
        }

        bool IsAmong(HashSet<string> columns) => columns.Contains(column) || columns.Contains($"{table}.{column}");
    }
}
