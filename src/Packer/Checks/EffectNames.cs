using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>The effects that a table names, whole or put together. A battle would only miss one at the moment when it is due.</summary>
static class EffectNames
{
    const string Prefix = "AB_FX_";

    public static IEnumerable<string> Missing(IEnumerable<ScriptRow> rows, CheckedContent content) =>
        rows.SelectMany(static row => row.Texts)
            .Where(static text => text.StartsWith(Prefix, StringComparison.Ordinal) && !text.Contains('@'))
            .Distinct()
            .Where(name => !content.HasBundle(name) && !content.Has(name));

    /// <summary>The line with the longest end of the name: "AB_FX_HIT_BLUNT" comes from the one that says BLUNT.</summary>
    public static int LineOf(string name, string source)
    {
        var words = name.Split('_');
        var use = words
            .Select((_, first) => Regex.Match(source, $@"\b{Regex.Escape(string.Join('_', words[first..]))}\b"))
            .FirstOrDefault(static match => match.Success);
        return CodeCheck.LineAt(source, use?.Index ?? 0);
    }
}
