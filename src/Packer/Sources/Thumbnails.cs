using System.Text;
using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>
/// Pictures that are shown in two sizes are drawn a second time: the stills of the cutscenes at a fifth for the album, artifacts at twice
/// their size for their cards.
/// </summary>
static partial class Thumbnails
{
    const string Extension = ".svg";
    const string Album = "places/ab_ui_zvm_ui_collection_thumbnail";
    const string Stills = "ab_ui_zvm_ui_cutscen_bg_";
    const string Artifacts = "ab_ui_zvm_ui_world_map_dive_artifact";

    public static IEnumerable<SourceFile> Of(IEnumerable<SourceFile> files) =>
        from file in files
        where file.Extension == Extension
        let isStill = file.Folder.StartsWith(Stills, StringComparison.Ordinal)
        where isStill || file.Folder == Artifacts
        select isStill
            ? Make(file, $"{Album}/{file.Folder[Stills.Length..].ToUpperInvariant()}{Extension}", "0.2")
            : Make(file, $"kit/{Artifacts}_big/{Path.GetFileName(file.Path)}", "4");

    static SourceFile Make(SourceFile picture, string path, string density)
    {
        var drawn = new DerivedFile(
            Path.GetFileName(path),
            () => Encoding.UTF8.GetBytes(Density().Replace(picture.ReadText(), "").Replace("<svg ", $"<svg data-density=\"{density}\" "))
        );
        return new SourceFile(path, "", 0, 0) { Derived = drawn, Facts = new(picture.Facts.Digest, Extension, []) };
    }

    [GeneratedRegex(" data-density=\"[^\"]*\"")]
    private static partial Regex Density();
}
