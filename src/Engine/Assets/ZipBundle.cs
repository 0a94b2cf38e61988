using System.IO.Compression;

namespace Veltrane.Engine;

/// <summary>A bundle that is a zip file. Its comment names the bundle, which layouts mean when they name an asset alone.</summary>
sealed class ZipBundle : IBundle
{
    readonly ZipArchive archive;
    readonly Dictionary<string, List<ZipArchiveEntry>> byName = new(StringComparer.OrdinalIgnoreCase);

    // The archive's stream has one position, and workers read too.
    readonly Lock reading = new();
    bool unloaded;

    public ZipBundle(ZipArchive archive)
    {
        this.archive = archive;
        Names = [.. archive.Entries.Select(static entry => entry.FullName)];
        foreach (var entry in archive.Entries)
        {
            var name = BareName(entry.FullName);
            byName.TryAdd(name, []);
            byName[name].Add(entry);
        }
    }

    public IReadOnlyList<string> Names { get; }

    public bool Contains(string name) => !unloaded && byName.ContainsKey(BareName(name));

    public T? Load<T>(string name)
        where T : class => Find(name, typeof(T)) is { } file ? AssetReaders.Read(file.Asset, file.Format, typeof(T)) as T : null;

    public IRequest<T> LoadAsync<T>(string name)
        where T : class => new AssetRequest<T>(Task.Run(() => Find(name, typeof(T))));

    /// <summary>What was loaded owns its bytes and stays.</summary>
    public void Unload()
    {
        lock (reading)
        {
            unloaded = true;
            archive.Dispose();
        }
    }

    /// <summary>The bytes of the asset, where there is one of that name and kind.</summary>
    FoundAsset? Find(string name, Type type)
    {
        lock (reading)
        {
            try
            {
                return unloaded ? null : FindEntry(BareName(name), type);
            }
            catch (Exception fault) when (fault is InvalidDataException or IOException)
            {
                EngineLog.Error($"{archive.Comment}@{name} is damaged: {fault.Message}");
                return null;
            }
        }
    }

    FoundAsset? FindEntry(string name, Type type)
    {
        foreach (var entry in byName.GetValueOrDefault(name) ?? [])
        {
            var format = AssetReaders.FormatOf(Path.GetExtension(entry.FullName), () => Read(entry));
            if (AssetReaders.CanRead(format, type))
            {
                return new FoundAsset(new AssetFile(archive.Comment, name, $"{archive.Comment}/{entry.FullName}", Read(entry)), format);
            }
        }

        return null;
    }

    static byte[] Read(ZipArchiveEntry entry)
    {
        var data = new byte[entry.Length];
        using var stream = entry.Open();
        stream.ReadExactly(data);
        return data;
    }

    static string BareName(string name) => Path.GetFileNameWithoutExtension(name);
}
