/*
 * Reads assets out of bundle files, which are zip archives with a masked head. ReadAsset and
 * HasAsset both go through Open, which loads a bundle into memory on first use and caches its
 * entries by name. Entries read from their archive, so the archives stay open until Dispose and
 * ReadAsset must not be used after it.
 */
using System.IO.Compression;

namespace Veltrane.Model;

/// <summary>The data scripts in a folder of packed bundles, for whoever has no engine: the server reads what its players download.</summary>
public sealed class PackedScripts(string folder) : IScriptSource, IDisposable
{
    /// <summary>
    /// A null value marks a bundle whose file was missing, so the disk is not asked again.
    /// </summary>
    readonly Dictionary<string, Dictionary<string, ZipArchiveEntry>?> bundles = new(StringComparer.OrdinalIgnoreCase);
    readonly List<ZipArchive> archives = [];

    public byte[]? ReadLooseFile(string path) => null;

    public byte[]? ReadAsset(string bundleName, string assetName)
    {
        if (Open(bundleName)?.GetValueOrDefault(assetName) is not { } entry)
        {
            return null;
        }

        var data = new byte[entry.Length];
        using var stream = entry.Open();
        stream.ReadExactly(data);
        return data;
    }

    public bool HasAsset(string bundleName, string assetName) => Open(bundleName)?.ContainsKey(assetName) == true;

    public void Dispose() => archives.ForEach(static archive => archive.Dispose());

    Dictionary<string, ZipArchiveEntry>? Open(string bundleName)
    {
        if (!bundles.TryGetValue(bundleName, out var entries))
        {
            bundles[bundleName] = entries = Read(Path.Combine(folder, bundleName.ToLowerInvariant()));
        }

        return entries;
    }

    Dictionary<string, ZipArchiveEntry>? Read(string path)
    {
        if (!File.Exists(path))
        {
            return null;
        }

        var bytes = File.ReadAllBytes(path);
        // Must come before the archive is opened, and needs the real file name, since the masks
        // follow from it.
        BundleHead.Mask(bytes, bytes.Length, path);
        var archive = new ZipArchive(new MemoryStream(bytes));
        archives.Add(archive);
        // Throws if two entries differ only in folder, extension or case.
        return archive.Entries.ToDictionary(static entry => Path.GetFileNameWithoutExtension(entry.Name), StringComparer.OrdinalIgnoreCase);
    }
}
