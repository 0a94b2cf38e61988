using System.Text;

namespace Veltrane.Packer;

/// <summary>The album shows its pictures small: each still of the cutscenes is drawn a second time, at a fifth of its size.</summary>
static class Thumbnails
{
    const string Folder = "places/ab_ui_zvm_ui_collection_thumbnail";
    const string Extension = ".svg";
    const string Stills = "ab_ui_zvm_ui_cutscen_bg_";

    public static IEnumerable<SourceFile> Of(IEnumerable<SourceFile> files) =>
        from file in files
        where file.Extension == Extension && file.Folder.StartsWith(Stills, StringComparison.Ordinal)
        select Make(file, file.Folder[Stills.Length..].ToUpperInvariant() + Extension);

    static SourceFile Make(SourceFile still, string name)
    {
        var small = new DerivedFile(name, () => Encoding.UTF8.GetBytes(still.ReadText().Replace("<svg ", "<svg data-density=\"0.2\" ")));
        return new SourceFile($"{Folder}/{name}", "", 0, 0) { Derived = small, Facts = new(still.Facts.Digest, Extension, []) };
    }
}
