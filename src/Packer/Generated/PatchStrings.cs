using System.Security.Cryptography;
using System.Text;

namespace Veltrane.Packer;

/// <summary>
/// The patch scene's texts ship with the program, all languages in one script: the player may not have chosen one yet. The tables that
/// are downloaded do without them.
/// </summary>
static class PatchStrings
{
    const string Name = "LUA_PATCH_STRING";
    const string Prefix = "SI_DP_PATCHER_";

    public static bool IsShipped(string key) => key.StartsWith(Prefix, StringComparison.Ordinal);

    public static PackedEntry Entry(ContentTree content)
    {
        var script = new StringBuilder("m_dicString = {\n");
        foreach (
            var cells in content.Texts.SelectMany(static file => File.ReadLines(file.FullPath)).Select(static line => line.Split('\t'))
        )
        {
            if (IsShipped(cells[0]))
            {
                script
                    .Append($"{{m_StringID={TextTable.Quote(cells[0])}")
                    .AppendJoin("", TextTable.Languages.Select(language => Column(language, cells)))
                    .Append("},\n");
            }
        }

        var bytes = Encoding.UTF8.GetBytes(script.Append("}\n").ToString());
        return new PackedEntry(Name + ".txt", Convert.ToHexStringLower(MD5.HashData(bytes)), () => bytes);
    }

    static string Column((ZVM_NATIONAL_CODE Code, int Column) language, string[] cells) =>
        $",{language.Code}={TextTable.Quote(cells[language.Column])}";
}
