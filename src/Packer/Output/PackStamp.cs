using System.Security.Cryptography;

namespace Veltrane.Packer;

/// <summary>Tells whether this packer would write the same bytes as the last one: it packs a small sample in every form.</summary>
static class PackStamp
{
    const string Picture = """<svg xmlns="http://www.w3.org/2000/svg" width="4" height="4"><circle cx="2" cy="2" r="1.5"/></svg>""";

    public static string Make()
    {
        PackedEntry[] entries =
        [
            ScriptEntries.Compiled("STAMP", "return 'stamp'"),
            ScriptEntries.Text("STAMP", "return 'stamp'"),
            new(
                "STAMP" + PictureFile.Extension,
                "",
                static () =>
                    PictureFile.Write(
                        SvgPictures.Read(new AssetFile("stamp", "STAMP", "STAMP", System.Text.Encoding.UTF8.GetBytes(Picture)))!
                    )
            ),
        ];

        // The packer's own changes count too: file lists, tables of texts, names.
        var self = typeof(PackStamp).Module.ModuleVersionId;
        return Convert.ToHexStringLower(MD5.HashData([.. BundleWriter.Write("stamp", entries), .. self.ToByteArray()]));
    }
}
