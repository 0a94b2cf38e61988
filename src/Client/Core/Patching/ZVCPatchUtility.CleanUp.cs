namespace Veltrane.Client;

public static partial class ZVCPatchUtility
{
    // Names that bundles had before they had variants.
    static readonly string[] LaterExtensions = [".asset", ".vkor"];

    /// <summary>Deletes what no release lists, and copies of files that came with the program.</summary>
    public static void CleanupDirectory(
        string baseFolder,
        ZVCPatchInfo lasted,
        IReadOnlyCollection<string> protectedNames,
        ZVCPatchInfo? inner = null,
        ZVCPatchInfo? current = null
    )
    {
        if (Directory.Exists(baseFolder))
        {
            CleanUp(baseFolder, baseFolder, lasted, protectedNames, inner, current);
        }
    }

    public static void ClearAllInnerAssetsFromDownloaded(ZVCPatchInfo inner, string folder)
    {
        foreach (var name in inner.m_dicPatchInfo.Keys)
        {
            DeleteFile(PathBelow(folder, name));
        }
    }

    static void CleanUp(
        string folder,
        string baseFolder,
        ZVCPatchInfo lasted,
        IReadOnlyCollection<string> protectedNames,
        ZVCPatchInfo? inner,
        ZVCPatchInfo? current
    )
    {
        foreach (var subfolder in Directory.GetDirectories(folder))
        {
            CleanUp(subfolder, baseFolder, lasted, protectedNames, inner, current);
            if (IsDirectoryEmpty(subfolder))
            {
                Directory.Delete(subfolder);
            }
        }

        foreach (var path in Directory.GetFiles(folder))
        {
            var name = Path.GetRelativePath(baseFolder, path).Replace(Path.DirectorySeparatorChar, '/');
            if (!protectedNames.Contains(name, StringComparer.OrdinalIgnoreCase) && !lasted.PatchInfoExists(name))
            {
                DropOrRename(path, name, baseFolder, lasted);
            }
            else if (inner is not null)
            {
                DropTwin(path, name, lasted, inner, current);
            }
        }
    }

    static void DropOrRename(string path, string name, string baseFolder, ZVCPatchInfo lasted)
    {
        var laterName = Path.HasExtension(name)
            ? null
            : LaterExtensions
                .Select(extension => name + extension)
                .FirstOrDefault(later => lasted.PatchInfoExists(later) && !File.Exists(PathBelow(baseFolder, later)));
        if (laterName is null)
        {
            DeleteFile(path);
            Log.Debug($"File {name} Deleted from patcher");
            return;
        }

        WholeFile.Insist(() => File.Move(path, PathBelow(baseFolder, laterName)));
        Log.Debug($"File {name} rename to {laterName} from patcher");
    }

    /// <summary>The program brought the very same file along: the download is a waste of space.</summary>
    static void DropTwin(string path, string name, ZVCPatchInfo lasted, ZVCPatchInfo inner, ZVCPatchInfo? current)
    {
        if (
            lasted.GetPatchInfo(name) is not { } wanted
            || inner.GetPatchInfo(name) is not { } shipped
            || shipped.FileUpdated(wanted)
            || !IsFileExists(GetInnerAssetPath(name))
        )
        {
            return;
        }

        if (current is null)
        {
            Log.Warn("CurrentPatchInfo is null when CleanupDirectory");
        }
        else if (current.GetPatchInfo(name) is { } known)
        {
            (known.Size, known.Hash) = (shipped.Size, shipped.Hash);
        }
        else
        {
            current.m_dicPatchInfo.Add(name, new ZVCPatchInfo.PatchFileInfo(name, shipped.Hash, shipped.Size));
        }

        Log.Debug($"File {name} Deleted from patcher, because Inner file is same as download planned file");
        DeleteFile(path);
    }
}
