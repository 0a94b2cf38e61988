namespace Veltrane.Packer;

/// <summary>Data scripts run, and the texts and assets that their tables name exist.</summary>
sealed class TableCheck : IContentCheck
{
    public void Run(CheckedContent content, Findings findings) => Parallel.ForEach(content.Assets.Where(static file => file.Extension == ".lua"), file =>
    {
        var source = file.ReadText();
        using var script = new ScriptValues(source, file.Path);
        if (script.Mistake is { } mistake)
        {
            findings.Add(mistake);
            return;
        }

        var rows = script.Rows();
        RowLines? lines = null;
        foreach (var row in rows)
        {
            foreach (var text in row.Where(text => IsMissing(text, content)))
                findings.Add(file, (lines ??= new RowLines(source, rows)).Find(row, text), text.StartsWith(TextKeyCheck.KeyPrefix, StringComparison.Ordinal) ? $"There is no text {text}" : $"There is no asset {text}");
        }
    });

    static bool IsMissing(string text, CheckedContent content)
    {
        // "KEY@@PARAMETER" is a text with what is put into it.
        if (text.StartsWith(TextKeyCheck.KeyPrefix, StringComparison.Ordinal))
            return !content.TextKeys.Contains(text.Split("@@")[0]);
        return text.Split('@') is [{ Length: > 0 } bundle, { Length: > 0 } asset] && !text.Contains(' ') && !content.Has(bundle, asset);
    }
}
