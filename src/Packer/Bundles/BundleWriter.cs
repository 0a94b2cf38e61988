using System.IO.Compression;

namespace Veltrane.Packer;

/// <summary>Packs a folder into a bundle: vector pictures drawn, everything else as it is.</summary>
public static class BundleWriter
{
    /// <summary>The same files give the same bytes, so that unchanged bundles are not downloaded again.</summary>
    static readonly DateTimeOffset FixedTime = new(2020, 1, 1, 0, 0, 0, TimeSpan.Zero);

    public static void Write(string folder, string bundle, Stream into)
    {
        using var zip = new ZipArchive(into, ZipArchiveMode.Create, leaveOpen: true) { Comment = bundle };
        foreach (var path in Directory.GetFiles(folder).Order(StringComparer.Ordinal))
        {
            var name = Path.GetFileNameWithoutExtension(path);
            var data = File.ReadAllBytes(path);
            if (Path.GetExtension(path) != ".svg")
            {
                Add(zip, Path.GetFileName(path), data);
            }
            else if (SvgPictures.Read(new AssetFile(bundle, name, path, data)) is { } picture)
            {
                Add(zip, name + PictureFile.Extension, PictureFile.Write(picture));
            }
        }
    }

    static void Add(ZipArchive zip, string name, byte[] data)
    {
        // What is packed already only grows by packing.
        var isPacked = Path.GetExtension(name) is ".ogg" or ".png" or ".jpg";
        var entry = zip.CreateEntry(name, isPacked ? CompressionLevel.NoCompression : CompressionLevel.Optimal);
        entry.LastWriteTime = FixedTime;
        using var stream = entry.Open();
        stream.Write(data);
    }
}
