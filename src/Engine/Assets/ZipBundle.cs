/*
 * Serves assets out of a zip archive by bare name and wanted type. Load first asks the entries for
 * an asset that is already made; otherwise Find reads the bytes and Make has AssetReaders turn
 * them into an object, which the entry keeps. Only reading and unloading take the lock, so making
 * an asset holds up no other reader. After Unload nothing more is found, not even what was made
 * before.
 */
using System.IO.Compression;

namespace Veltrane.Engine;

/// <summary>A bundle that is a zip file. Its comment names the bundle, which layouts mean when they name an asset alone.</summary>
sealed class ZipBundle : IBundle
{
    readonly ZipArchive archive;
    readonly Dictionary<string, List<BundleEntry>> byName = new(StringComparer.OrdinalIgnoreCase);

    // The archive's stream has one position, and workers read too.
    readonly Lock reading = new();
    bool unloaded;

    public ZipBundle(ZipArchive archive)
    {
        this.archive = archive;
        Names = [.. archive.Entries.Select(static entry => entry.FullName)];
        foreach (var entry in archive.Entries)
        {
            // Entries that differ only in folder, extension or case share one list:
            // ui/Door.picture and DOOR.xml both stand under Door, and the wanted type chooses
            // between them.
            var name = BareName(entry.FullName);
            byName.TryAdd(name, []);
            byName[name].Add(new BundleEntry(entry));
        }
    }

    public IReadOnlyList<string> Names { get; }

    public bool Contains(string name) => !unloaded && byName.ContainsKey(BareName(name));

    public object? Load(string name, Type type) => FindMade(name, type) ?? (Find(name, type) is { } found ? Make(found, type) : null);

    /// <summary>
    /// Only the reading is handed to the task. The entry is asked again before making, because
    /// another load may have made the same asset in the meantime, and callers should share one.
    /// </summary>
    public IRequest<object> LoadAsync(string name, Type type) =>
        new AssetRequest(Task.Run(() => Find(name, type)), found => found.Entry.FindMade(type) ?? Make(found, type));

    /// <summary>What was loaded owns its bytes and stays.</summary>
    public void Unload()
    {
        // Waits for a read that is under way, so the archive is not disposed in the middle of it.
        lock (reading)
        {
            unloaded = true;
            archive.Dispose();
        }
    }

    static object? Make(FoundAsset found, Type type)
    {
        // A null is not kept, so the next Load reads the entry again.
        var asset = AssetReaders.Read(found.Asset, found.Format, type);
        if (asset is not null)
        {
            found.Entry.Keep(type, asset);
        }

        return asset;
    }

    object? FindMade(string name, Type type)
    {
        foreach (var entry in unloaded ? [] : EntriesOf(BareName(name)))
        {
            if (entry.FindMade(type) is { } made)
            {
                return made;
            }
        }

        return null;
    }

    /// <summary>The bytes of the asset, where there is one of that name and kind.</summary>
    FoundAsset? Find(string name, Type type)
    {
        lock (reading)
        {
            try
            {
                // Asked within the lock, since Unload may have run while this thread waited for
                // it.
                return unloaded ? null : FindEntry(BareName(name), type);
            }
            catch (Exception fault) when (fault is InvalidDataException or IOException)
            {
                ZipBundleLoader.HasMetDamage = true;
                EngineLog.Error($"{archive.Comment}@{name} is damaged: {fault.Message}");
                return null;
            }
        }
    }

    FoundAsset? FindEntry(string name, Type type)
    {
        foreach (var entry in EntriesOf(name))
        {
            // An entry that gives no data for this type is passed over; the first in the archive's
            // order that does give some wins.
            if (entry.ReadFor(type, out var format) is { } data)
            {
                return new FoundAsset(new AssetFile(archive.Comment, name, $"{archive.Comment}/{entry.Path}", data), format, entry);
            }
        }

        return null;
    }

    List<BundleEntry> EntriesOf(string bareName) => byName.GetValueOrDefault(bareName) ?? [];

    static string BareName(string name) => Path.GetFileNameWithoutExtension(name);
}
