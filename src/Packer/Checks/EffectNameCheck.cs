using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>Effects that tables name in full exist. A battle would only miss one at the moment when it is due.</summary>
sealed partial class EffectNameCheck : IContentCheck
{
    public void Run(CheckedContent content, Findings findings)
    {
        var known = content.Assets.Select(static file => file.Name).ToHashSet(StringComparer.OrdinalIgnoreCase);
        foreach (var table in content.Tree.Files.Where(static file => file.Extension == ".lua"))
        {
            var text = table.ReadText();
            foreach (Match use in EffectName().Matches(text))
            {
                var name = use.Groups[1].Value;
                if (!known.Contains(name) && !content.HasBundle(name))
                {
                    findings.Add(table, text.AsSpan(0, use.Index).Count('\n') + 1, $"There is no effect {name}");
                }
            }
        }
    }

    /// <summary>A name that ends in an underscore is completed by the table.</summary>
    [GeneratedRegex("\"(AB_FX_\\w+)(?<!_)\"")]
    private static partial Regex EffectName();
}
