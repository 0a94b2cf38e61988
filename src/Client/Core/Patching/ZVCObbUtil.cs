using System.IO.Compression;
using System.Runtime.CompilerServices;

namespace Veltrane.Client;

/// <summary>
/// A phone's package may bring its first bundles in two zip files beside it, "main" and "patch". They are opened once and stay open;
/// a name that both hold is the main one's.
/// </summary>
public static class ZVCObbUtil
{
    public const string VT_OBB_FILE = "VT_OBB_FILE/";

    const string PackageIdentifier = "com.veltrane.game";

    static readonly List<OBB_Info> s_lst_dicOBB = [];

    public enum OBB_TYPE
    {
        main,
        patch,

        /// <summary>Neither archive.</summary>
        num,
    }

    public static bool s_bLoadedOBB { get; private set; }

    /// <summary>The package's version code. A phone sets it at start.</summary>
    public static int s_OBB_Version { get; set; }

    /// <summary>Where shared storage may lie. Desktops have none.</summary>
    public static string[] StorageRoots { get; set; } =
        OperatingSystem.IsAndroid()
            ? ["/storage", "/sdcard", "/storage/emulated/0", "/mnt/sdcard", "/storage/sdcard0", "/storage/sdcard1"]
            : [];

    public static void Init()
    {
        Log.Debug("[ZVCObbUtil] Init");
        if (s_lst_dicOBB.Count > 0)
        {
            return;
        }

        s_lst_dicOBB.AddRange(Open(OBB_TYPE.main), Open(OBB_TYPE.patch));
        s_bLoadedOBB = s_lst_dicOBB.Exists(static info => info.Archive is not null);
        if (s_bLoadedOBB)
        {
            ZVCPatchUtility.PackagedFiles ??= new ExpansionFiles();
        }
    }

    /// <summary>Back to the state before <see cref="Init"/>.</summary>
    public static void Close()
    {
        s_lst_dicOBB.ForEach(static info => info.Archive?.Dispose());
        s_lst_dicOBB.Clear();
        s_bLoadedOBB = false;
    }

    public static bool IsOBBPath(string path) => s_bLoadedOBB && path.Contains(VT_OBB_FILE, StringComparison.Ordinal);

    public static string GetRelativePathFromOBB(string path) => path.Length > VT_OBB_FILE.Length ? path[VT_OBB_FILE.Length..] : "";

    public static OBB_TYPE GetObbType(string relativePath) =>
        s_lst_dicOBB.FindIndex(info => info.dicObb_EntryInfo.ContainsKey(relativePath)) is >= 0 and var type
            ? (OBB_TYPE)type
            : OBB_TYPE.num;

    /// <summary>-1 where there is no such entry.</summary>
    public static int GetObbEntryIndex(string relativePath) => GetObbEntryIndex(GetObbType(relativePath), relativePath);

    public static int GetObbEntryIndex(OBB_TYPE type, string relativePath) =>
        s_lst_dicOBB.ElementAtOrDefault((int)type)?.dicObb_EntryInfo.GetValueOrDefault(relativePath, -1) ?? -1;

    public static long GetObbEntrySize(string relativePath) => GetObbEntrySize(GetObbType(relativePath), relativePath);

    public static long GetObbEntrySize(OBB_TYPE type, string relativePath) => Find(type, GetObbEntryIndex(type, relativePath))?.Length ?? 0;

    public static byte[]? GetEntryBufferByIndex(OBB_TYPE type, int index)
    {
        if (Find(type, index) is not { } entry)
        {
            return null;
        }

        // The file has one position, and the patcher's workers read too.
        lock (entry.Archive)
        {
            var bytes = new byte[entry.Length];
            using var stream = entry.Open();
            stream.ReadExactly(bytes);
            return bytes;
        }
    }

    public static byte[]? GetEntryBufferByFullPath(string fullPath) => Read(GetRelativePathFromOBB(fullPath));

    /// <summary>Copies an entry to where downloaded bundles lie.</summary>
    public static void ExtractFile(string relativePath)
    {
        var target = "";
        try
        {
            if (Read(relativePath) is { } bytes)
            {
                target = ZVCPatchUtility.PathBelow(AssetBundleManager.GetStreamingAssetsPath(), relativePath);
                Say($"[fullPath:{target}][relativePath:{relativePath}]");
                ZVCPatchUtility.CreateFolderOf(target);
                File.WriteAllBytes(target, bytes);
            }
        }
        catch (Exception fault) when (IsFileFault(fault))
        {
            Log.Error($"[ZVCObbUtil][ExtractFile] _ [fullPath:{target}][ExceptionMessage:{fault.Message}] obb extract error exception");
            ZVCPatchUtility.DeleteFile(target);
        }
    }

    public static int GetAppBundleVersion() => s_OBB_Version;

    public static string GetOBBFullPath(string type) =>
        GetAndroidInternalFileFullPath($"Android/obb/{PackageIdentifier}/{type}.{GetAppBundleVersion()}.{PackageIdentifier}.obb");

    /// <summary>Empty where no storage holds the file.</summary>
    public static string GetAndroidInternalFileFullPath(string relativePath)
    {
        var path = StorageRoots.Select(root => $"{root}/{relativePath}").FirstOrDefault(File.Exists);
        Say(path is null ? $"[relativePath:{relativePath}] not found full obb path" : $"[fullPath:{path}] Exist Path!");
        return path ?? "";
    }

    static OBB_Info Open(OBB_TYPE type)
    {
        if (GetOBBFullPath($"{type}") is not { Length: > 0 } path)
        {
            return new OBB_Info(null, []);
        }

        try
        {
            var archive = ZipFile.OpenRead(path);
            var entries = archive.Entries.Index().DistinctBy(static entry => entry.Item.FullName);
            var info = new OBB_Info(archive, entries.ToDictionary(static entry => entry.Item.FullName, static entry => entry.Index));
            Say($"[obbFullPath:{path}] obb loaded");
            return info;
        }
        catch (Exception fault) when (IsFileFault(fault))
        {
            Say($"[obbFullPath:{path}] obb load fail");
            return new OBB_Info(null, []);
        }
    }

    static byte[]? Read(string relativePath) => GetEntryBufferByIndex(GetObbType(relativePath), GetObbEntryIndex(relativePath));

    static ZipArchiveEntry? Find(OBB_TYPE type, int index) =>
        s_lst_dicOBB.ElementAtOrDefault((int)type)?.Archive?.Entries.ElementAtOrDefault(index);

    static bool IsFileFault(Exception fault) => fault is IOException or InvalidDataException or UnauthorizedAccessException;

    static void Say(string text, [CallerMemberName] string caller = "") => Log.Debug($"[ZVCObbUtil][{caller}] _ {text}");

    /// <param name="dicObb_EntryInfo">The place of each name among the entries.</param>
    sealed record OBB_Info(ZipArchive? Archive, Dictionary<string, int> dicObb_EntryInfo);
}
