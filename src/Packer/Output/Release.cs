using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Veltrane.Packer;

/// <summary>
/// The folder that a platform's files are served from: "version.json" names the folder of the current version. Its predecessor
/// stays, for players who are in the middle of a download.
/// </summary>
sealed class Release(string folder)
{
    const string VersionFile = "version.json";
    const string ManifestFile = "PatchInfo.json";

    public string FolderOf(string version) => Path.Combine(folder, version);

    /// <summary>Everything is where the last run has put it.</summary>
    public bool IsComplete(PackState state) =>
        state.Version.Length > 0
        && File.Exists(Path.Combine(folder, VersionFile))
        && File.Exists(Path.Combine(FolderOf(state.Version), ManifestFile))
        && state.Files.All(file =>
            new FileInfo(Path.Combine(FolderOf(state.Version), file.Key)) is { Exists: true } info && info.Length == file.Value.Size
        );

    /// <summary>The name of the version. The same files always give the same one.</summary>
    public static string VersionOf(PackState state)
    {
        var rows = string.Join(
            '\n',
            state.Files.OrderBy(static file => file.Key, StringComparer.Ordinal).Select(static file => $"{file.Key} {file.Value.Hash}")
        );
        return Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(rows)))[..12];
    }

    /// <summary>An empty folder to put the files of the next version into.</summary>
    public string Prepare()
    {
        var next = FolderOf("next");
        if (Directory.Exists(next))
        {
            Directory.Delete(next, recursive: true);
        }

        Directory.CreateDirectory(next);
        return next;
    }

    /// <summary>Makes the prepared folder the current version.</summary>
    public void Publish(PackState state, string previous)
    {
        var next = FolderOf("next");
        using (var manifest = File.Create(Path.Combine(next, ManifestFile)))
        {
            ManifestOf(state).Write(manifest);
        }

        if (Directory.Exists(FolderOf(state.Version)))
        {
            Directory.Delete(FolderOf(state.Version), recursive: true);
        }

        Directory.Move(next, FolderOf(state.Version));

        var versions = new JsonObject { ["versionList"] = new JsonArray(new JsonObject { ["version"] = state.Version }) };
        WholeFile.Write(Path.Combine(folder, VersionFile), file => file.Write(Encoding.UTF8.GetBytes(versions.ToJsonString())));
        foreach (var old in Directory.GetDirectories(folder))
        {
            if (Path.GetFileName(old) is var name && name != state.Version && name != previous)
            {
                Directory.Delete(old, recursive: true);
            }
        }
    }

    static ZVCPatchInfo ManifestOf(PackState state)
    {
        var manifest = new ZVCPatchInfo { VersionString = state.Version };
        foreach (var (name, file) in state.Files.OrderBy(static file => file.Key, StringComparer.Ordinal))
        {
            manifest.m_dicPatchInfo.Add(name, new ZVCPatchInfo.PatchFileInfo(name, file.Hash, file.Size));
        }

        return manifest;
    }
}
