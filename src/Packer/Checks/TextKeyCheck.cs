namespace Veltrane.Packer;

/// <summary>Checks that every text that a layout names by its key exists.</summary>
sealed class TextKeyCheck : IContentCheck
{
    public const string KeyPrefix = "SI_";

    public void Run(CheckedContent content, Findings findings) =>
        Parallel.ForEach(
            content.Assets.Where(static file => file.Extension == ".xml"),
            file =>
            {
                if (MarkupFile.Parse(file.Path, file.Read()).Root is { } root)
                {
                    Check(root, content, (line, key) => findings.Add(file, line, $"There is no text {key}"));
                }
            }
        );

    static void Check(MarkupElement element, CheckedContent content, Action<int, string> report)
    {
        foreach (var attribute in element.Attributes)
        {
            Check(attribute.Value, attribute.Line, content, report);
        }

        Check(element.Text.Trim(), element.Line, content, report);
        foreach (var child in element.Children)
        {
            Check(child, content, report);
        }
    }

    static void Check(string text, int line, CheckedContent content, Action<int, string> report)
    {
        // "KEY@@PARAMETER" is a text with what is put into it.
        foreach (
            var key in text.Split(ZVMConst.ServerString.Seperator)
                .Where(static part => part.StartsWith(KeyPrefix, StringComparison.Ordinal))
        )
        {
            if (!content.TextKeys.Contains(key))
            {
                report(line, key);
            }
        }
    }
}
