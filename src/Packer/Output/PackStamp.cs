using System.Reflection;
using System.Security.Cryptography;
using System.Text;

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
                static () => PictureFile.Write(SvgPictures.Read(new AssetFile("stamp", "STAMP", "STAMP", Encoding.UTF8.GetBytes(Picture)))!)
            ),
        ];

        // The packer's own changes count too: file lists, tables of texts, names. All builds of the same sources pack the same.
        var sources = typeof(PackStamp)
            .Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
            .Single(static one => one.Key == "Sources");
        return Convert.ToHexStringLower(MD5.HashData([.. BundleWriter.Write("stamp", entries), .. Encoding.UTF8.GetBytes(sources.Value!)]));
    }

    /// <summary>Changes with every build that has compiled something anew.</summary>
    public static string OfCode() =>
        string.Join(
            ' ',
            new[] { typeof(PackStamp), typeof(StartOptions), typeof(SceneObject), typeof(GameTables) }.Select(static type =>
                type.Module.ModuleVersionId
            )
        );
}
