namespace Veltrane.Packer;

/// <summary>Checks that data scripts run, and that the texts and assets that their tables name exist.</summary>
sealed class TableCheck : IContentCheck
{
    const string BundleColumn = "BundleName";

    /// <summary>"m_PopupIconAssetBundleName" stands beside "m_PopupIconImage", "m_SpriteBundleName" beside "m_SpriteName".</summary>
    static readonly string[] assetColumns = ["Name", "AssetName", "Image", "ImageName"];

    public void Run(CheckedContent content, Findings findings)
    {
        var scripts = content
            .Assets.Where(static file => file.Extension == ".lua" && file.Folder != CutsceneScripts.Bundle)
            .AsParallel()
            .Select(file => Read(file, findings))
            .OfType<DataScript>()
            .ToList();
        var references = new RowReferences(scripts);
        content.Items.Note(scripts);
        Parallel.ForEach(scripts, script => Check(script, references, content, findings));
    }

    static DataScript? Read(SourceFile file, Findings findings)
    {
        var source = file.ReadText();
        using var script = new ScriptValues(source, file.Path);
        if (script.Mistake is { } mistake)
        {
            findings.Add(mistake);
            return null;
        }

        return new DataScript(file, source, script.Rows());
    }

    static void Check(DataScript script, RowReferences references, CheckedContent content, Findings findings)
    {
        content.Tags.Note(script);
        foreach (var effect in EffectNames.Missing(script.Rows, content))
        {
            findings.Add(script.File, EffectNames.LineOf(effect, script.Source), $"There is no effect {effect}");
        }

        // "KEY@@PARAMETER" is a text with what is put into it. Where a column has such texts, nobody else fills the others.
        var filled = script
            .Rows.SelectMany(static row => row.Cells)
            .Where(static cell => cell.Value.Contains(ZVMConst.ServerString.Seperator, StringComparison.Ordinal))
            .Select(static cell => cell.Column)
            .ToHashSet();
        foreach (var row in script.Rows)
        {
            foreach (
                var (text, message) in FindMissing(row, content)
                    .Concat(FindUnfilled(row, filled, content))
                    .Concat(BareNames.Missing(row, content))
                    .Concat(ShortcutTargets.Missing(row, content))
                    .Concat(LessonSteps.Missing(row, content))
                    .Concat(references.Missing(script.Table, row))
            )
            {
                findings.Add(script.File, script.LineOf(row, text), message);
            }
        }
    }

    static IEnumerable<(string Text, string Message)> FindMissing(ScriptRow row, CheckedContent content)
    {
        foreach (var text in row.Texts)
        {
            if (text.StartsWith(TextKeyCheck.KeyPrefix, StringComparison.Ordinal))
            {
                if (!content.TextKeys.Contains(text.Split(ZVMConst.ServerString.Seperator)[0]))
                {
                    yield return (text, $"There is no text {text}");
                }
            }
            else if (
                text.Split('@') is [{ Length: > 0 } bundle, { Length: > 0 } asset]
                && !text.Contains(' ')
                // "EC_EVENT@401" leads to an episode.
                && !int.TryParse(asset, out _)
                && !content.Has(bundle, asset)
            )
            {
                yield return (text, $"There is no asset {text}");
            }
        }

        foreach (var (column, bundle) in row.Columns)
        {
            if (
                column.Contains(BundleColumn, StringComparison.Ordinal)
                && bundle.Length > 0
                && AssetBeside(column, row) is { Length: > 0 } asset
                && !content.Has(bundle, asset)
            )
            {
                yield return (asset, $"There is no asset {bundle}@{asset}");
            }
        }
    }

    static IEnumerable<(string Text, string Message)> FindUnfilled(ScriptRow row, HashSet<string> filled, CheckedContent content) =>
        from cell in row.Cells
        where filled.Contains(cell.Column)
        let parts = cell.Value.Split(ZVMConst.ServerString.Seperator)
        let places = content.Texts[parts[0]].Select(static text => TextCheck.PlacesOf(string.Concat(text.Cells)).Count).FirstOrDefault()
        where places > parts.Length - 1
        select (cell.Value, $"{parts[0]} has more places such as {{0}} than are filled here");

    static string? AssetBeside(string bundleColumn, ScriptRow row) =>
        assetColumns
            .SelectMany(name => new[] { bundleColumn.Replace("Asset" + BundleColumn, name), bundleColumn.Replace(BundleColumn, name) })
            .Where(column => column != bundleColumn)
            .Select(column => row.Columns.GetValueOrDefault(column))
            .FirstOrDefault(static asset => asset is not null);
}
