/*
 * Chooses by extension how a source enters its bundle: scripts are compiled, SVG pictures are
 * drawn, and the rest keeps its bytes and file name.
 */
namespace Veltrane.Packer;

/// <summary>Which form a source takes in its bundle.</summary>
public static class BundleEntries
{
    public static PackedEntry Of(SourceFile file) =>
        file.Extension switch
        {
            ".lua" => ScriptEntries.Compiled(file.Name, file.Facts.Digest, file.ReadText, file.Path),
            ".svg" => new PackedEntry(file.Name + PictureFile.Extension, file.Facts.Digest, () => Draw(file)),
            _ => new PackedEntry(Path.GetFileName(file.Path), file.Facts.Digest, file.Read),
        };

    /// <summary>
    /// Runs only when the entry is made, so a picture that cannot be read fails then.
    /// </summary>
    static byte[] Draw(SourceFile file) =>
        SvgPictures.Read(new AssetFile(file.Folder, file.Name, file.Path, file.Read())) is { } picture
            ? PictureFile.Write(picture)
            : throw new InvalidDataException($"{file.Path}: this picture cannot be drawn");
}
