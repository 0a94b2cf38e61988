using System.IO.Compression;

namespace Veltrane.Packer;

/// <summary>Writes a bundle: a zip file with a masked head.</summary>
public static class BundleWriter
{
    /// <summary>The same files give the same bytes, so that unchanged bundles are not downloaded again.</summary>
    static readonly DateTimeOffset FixedTime = new(2020, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <param name="name">The name of the bundle's file, with its variant.</param>
    public static byte[] Write(string name, IEnumerable<PackedEntry> entries)
    {
        var stream = new MemoryStream();
        using (var zip = new ZipArchive(stream, ZipArchiveMode.Create, leaveOpen: true) { Comment = BundleNames.Own(name) })
        {
            foreach (var entry in entries)
            {
                Add(zip, entry.Name, entry.Make());
            }
        }

        var bytes = stream.ToArray();
        BundleHead.Mask(bytes, bytes.Length, name);
        return bytes;
    }

    static void Add(ZipArchive zip, string name, byte[] data)
    {
        // Files that are compressed or enciphered already would only grow.
        var isPacked = Path.GetExtension(name) is ".ogg" or ".png" or ".jpg" or ".bytes" or PictureFile.Extension;
        var entry = zip.CreateEntry(name, isPacked ? CompressionLevel.NoCompression : CompressionLevel.Optimal);
        entry.LastWriteTime = FixedTime;
        using var stream = entry.Open();
        stream.Write(data);
    }
}
