using System.Text;

namespace Veltrane.Packer;

/// <summary>Texts are written as lines of key, English and Korean; the client wants a script for each language.</summary>
public static class TextTable
{
    public const string Bundle = "ab_script_string_table";

    public static readonly IReadOnlyList<(ZVM_NATIONAL_CODE Code, int Column)> Languages =
    [
        (ZVM_NATIONAL_CODE.NNC_ENG, 1),
        (ZVM_NATIONAL_CODE.NNC_KOREA, 2),
    ];

    public static IEnumerable<PackedEntry> Entries(ContentTree content) =>
        from file in content.Texts
        from language in Languages
        select ScriptEntries.Compiled(
            $"LUA_STRING_{file.Name.ToUpperInvariant()}{ZVCStringTable.GetNationalPostfix(language.Code)}",
            file.Facts.Digest,
            () => Write(file, language.Column),
            file.Path
        );

    static string Write(SourceFile file, int column)
    {
        var script = new StringBuilder("m_dicString = {\n");
        foreach (var line in File.ReadLines(file.FullPath))
        {
            var cells = line.Split('\t');
            if (cells.Length > column && !PatchStrings.IsShipped(cells[0]))
            {
                script.Append($"{{{Quote(cells[0])},{Quote(cells[column])}}},\n");
            }
        }

        return script.Append("}\n").ToString();
    }

    /// <summary>A new line is written as "\n" in the file too.</summary>
    public static string Quote(string text) => $"\"{text.Replace("\\", "\\\\").Replace("\\\\n", "\\n").Replace("\"", "\\\"")}\"";
}
