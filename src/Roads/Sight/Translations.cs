namespace Veltrane.Roads;

/// <summary>Roads are written in English and can be played in any language.</summary>
static class Translations
{
    static readonly Lazy<ILookup<string, string>> KeysByEnglish = new(static () =>
        Directory
            .EnumerateFiles(Path.Combine(Repository.Content, "texts"), "*.tsv")
            .SelectMany(File.ReadLines)
            .Select(static line => line.Split('\t'))
            .Where(static row => row.Length > 1)
            .ToLookup(static row => row[1], static row => row[0], StringComparer.OrdinalIgnoreCase)
    );

    /// <summary>What the game would show for a key or an English text.</summary>
    public static IEnumerable<string> Of(string name)
    {
        var keys = ZVCStringTable.GetNationalCode() == ZVM_NATIONAL_CODE.NNC_ENG ? [name] : KeysByEnglish.Value[name].Append(name);
        return keys.Where(ZVCStringTable.CheckExistString).Select(static key => ZVCStringTable.GetString(key));
    }
}
