using System.IO.Compression;

namespace Veltrane.Engine;

/// <summary>One file of a bundle, with what was made of it as long as somebody uses that.</summary>
sealed class BundleEntry(ZipArchiveEntry entry)
{
    readonly List<(Type Type, WeakReference<object> Asset)> made = [];
    string? format;

    public string Path => entry.FullName;

    public object? FindMade(Type type)
    {
        foreach (var (madeType, asset) in made)
        {
            if (madeType == type && asset.TryGetTarget(out var alive))
            {
                return alive;
            }
        }

        return null;
    }

    public void Keep(Type type, object asset)
    {
        made.RemoveAll(one => one.Type == type);
        made.Add((type, new WeakReference<object>(asset)));
    }

    /// <summary>The bytes, where such an asset can be made of them. The format of an XML file stands in it.</summary>
    public byte[]? ReadFor(Type type, out string knownFormat)
    {
        byte[]? data = null;
        knownFormat = format ??= AssetReaders.FormatOf(System.IO.Path.GetExtension(entry.FullName), () => data = Read());
        return AssetReaders.CanRead(knownFormat, type) ? data ?? Read() : null;
    }

    byte[] Read()
    {
        var data = GC.AllocateUninitializedArray<byte>((int)entry.Length);
        using var stream = entry.Open();
        stream.ReadExactly(data);
        return data;
    }
}
