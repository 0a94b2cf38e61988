using System.Collections;
using System.Runtime.CompilerServices;
using static Veltrane.Client.PatchManifestPath;

namespace Veltrane.Client;

/// <summary>
/// What this device holds, what the server offers, and what an unfinished download has already brought. The extra set has lists of
/// its own.
/// </summary>
public static partial class PatchManifestManager
{
    const string _logHeader = "PatchManifestManager";

    static ZVCPatchInfo? _curPatchInfo;
    static ZVCPatchInfo? _lastedPatchInfo;

    /// <summary>The latest manifest without the variants that this player does not need.</summary>
    static ZVCPatchInfo? _filteredPatchInfo;
    static ZVCPatchInfo? _downloadHistoryPatchInfo;
    static ZVCPatchInfo? _curExtraPatchInfo;
    static ZVCPatchInfo? _lastedExtraPatchInfo;
    static ZVCPatchInfo? _downloadHistoryExtraPatchInfo;

    /// <summary>Whether the last <see cref="DownloadLastedManifest"/> succeeded.</summary>
    public static bool SuccessLastedManifest { get; private set; }

    public static ZVCPatchInfo? GetCurPatchInfo() => _curPatchInfo;

    public static ZVCPatchInfo? GetLastedPatchInfo() => _lastedPatchInfo;

    public static ZVCPatchInfo? GetLastedExtraPatchInfo() => _lastedExtraPatchInfo;

    public static ZVCPatchInfo? GetDownloadHistoryPatchInfo() => _downloadHistoryPatchInfo;

    public static ZVCPatchInfo? GetDownloadHistoryExtraPatchInfo() => _downloadHistoryExtraPatchInfo;

    // The program's own lists count as empty when they are damaged; the server's must be right.
    public static ZVCPatchInfo LoadCurrentManifest() => _curPatchInfo = ZVCPatchInfo.LoadOrEmpty(CurrentManifestPath);

    public static ZVCPatchInfo LoadDownloadHistoryManifest() => _downloadHistoryPatchInfo = ZVCPatchInfo.LoadOrEmpty(TempManifestPath);

    public static ZVCPatchInfo LoadCurrentExtraManifest() =>
        _curExtraPatchInfo = ZVCPatchInfo.LoadOrEmpty(PatchManifestPath.CurrentExtraManifestPath);

    public static ZVCPatchInfo LoadDownloadHistoryExtraManifest() =>
        _downloadHistoryExtraPatchInfo = ZVCPatchInfo.LoadOrEmpty(TempExtraManifestPath);

    public static ZVCPatchInfo LoadLastedManifest() => _lastedPatchInfo = LoadManifest(PatchType.LastedManifest);

    public static ZVCPatchInfo LoadExtraLastedManifest() => _lastedExtraPatchInfo = LoadManifest(PatchType.LastedExtraManifest);

    public static ZVCPatchInfo LoadInnerManifest() => LoadManifest(PatchType.InnerManifest);

    public static ZVCPatchInfo LoadManifest(PatchType type) => ZVCPatchInfo.LoadFromJSON(GetLocalPathByType(type));

    public static ZVCPatchInfo CreateFilteredManifestInfo(ZVCPatchInfo manifest, List<string> lstVariants) =>
        _filteredPatchInfo = manifest.FilterByVariants(lstVariants);

    /// <summary>For routines: fetches what the server offers. <see cref="SuccessLastedManifest"/> tells the result.</summary>
    public static IEnumerator DownloadLastedManifest(bool extra)
    {
        SuccessLastedManifest = false;
        var (server, folder, name) = extra
            ? (ExtraServerBaseAddress, ExtraLocalDownloadPath, LastedExtraFile)
            : (ServerBaseAddress, LocalDownloadPath, LastedFile);
        ZVCPatchUtility.DeleteFile(folder + name);
        using var downloader = new WebRequestDownloader(server, folder);
        downloader.dOnDownloadCompleted += static success => SuccessLastedManifest = success;
        DebugLog($"[serverDownloadPath:{server}][localDownloadPath:{folder}][extra:{extra}] Start PatchFile Down ");
        yield return downloader.DownloadFile(ManifestFile, name, 0);
    }

    /// <summary>Returns false when a manifest is missing.</summary>
    public static bool CleanUpFiles(bool extra)
    {
        DebugLog("Start");
        if ((extra ? _lastedExtraPatchInfo : _lastedPatchInfo) is not { } lasted)
        {
            DebugLog("LastedPatchInfo is null");
            return false;
        }

        if ((extra ? _curExtraPatchInfo : _curPatchInfo) is not { } current)
        {
            DebugLog("CurrentPatchInfo is null");
            return false;
        }

        string[] kept = [ManifestFile, LastedFile, HistoryFile, LastedExtraFile, "ConnectionInfo.json", Utility.GetPlatformName()];
        var folder = extra ? ExtraLocalDownloadPath : LocalDownloadPath;
        if (ZVCDefineManager.DEFINE_SEMI_FULL_BUILD)
        {
            ZVCPatchUtility.CleanupDirectory(folder, lasted, kept, LoadInnerManifest(), current);
        }
        else
        {
            ZVCPatchUtility.CleanupDirectory(folder, lasted, kept);
        }

        return true;
    }

    /// <summary>Called when everything has been downloaded.</summary>
    public static void OverwriteLastedManifestToCurrentManifest()
    {
        if (_curPatchInfo is null)
        {
            ErrorLog("_curPatchInfo is null");
        }
        else if (_filteredPatchInfo is null)
        {
            ErrorLog("_filteredPatchInfo is null");
        }
        else
        {
            Overwrite(_curPatchInfo, _filteredPatchInfo, LocalDownloadPath);
        }
    }

    public static void OverwriteLastedManifestToCurrentManifestForExtra()
    {
        if (_curExtraPatchInfo is not null && _lastedExtraPatchInfo is not null)
        {
            Overwrite(_curExtraPatchInfo, _lastedExtraPatchInfo, ExtraLocalDownloadPath);
        }
    }

    /// <summary>
    /// These files are about to be overwritten: from now on nothing may say that they are whole. Otherwise a server that goes back to
    /// its former release would find them up to date.
    /// </summary>
    public static void ForgetFiles(IReadOnlyCollection<ZVCPatchInfo.PatchFileInfo> files, bool extra)
    {
        var folder = extra ? ExtraLocalDownloadPath : LocalDownloadPath;
        Forget(files, extra ? _curExtraPatchInfo : _curPatchInfo, folder, ManifestFile);
        Forget(files, extra ? _downloadHistoryExtraPatchInfo : _downloadHistoryPatchInfo, folder, HistoryFile);
    }

    public static void RemoveManifestFile(PatchType type)
    {
        var path = GetLocalPathByType(type);
        if (path.Length == 0)
        {
            return;
        }

        if (File.Exists(path))
        {
            WholeFile.Insist(() => File.Delete(path));
        }
        else
        {
            WarnLog($"[removeTargetPath:{path}] Not exist file");
        }
    }

    public static void DebugLog(string message, [CallerMemberName] string caller = "") =>
        Log.Debug($"[{_logHeader}][{caller}] _ {message}");

    public static void WarnLog(string message, [CallerMemberName] string caller = "") => Log.Warn($"[{_logHeader}][{caller}] _ {message}");

    public static void ErrorLog(string message, [CallerMemberName] string caller = "") =>
        Log.Error($"[{_logHeader}][{caller}] _ {message}");

    static void Overwrite(ZVCPatchInfo current, ZVCPatchInfo lasted, string folder)
    {
        current.VersionString = lasted.VersionString;
        current.m_dicPatchInfo.Clear();
        foreach (var (name, file) in lasted.m_dicPatchInfo)
        {
            current.m_dicPatchInfo.Add(name, file);
        }

        current.SaveAsJSON(folder, ManifestFile);
    }

    static void Forget(IReadOnlyCollection<ZVCPatchInfo.PatchFileInfo> files, ZVCPatchInfo? manifest, string folder, string fileName)
    {
        if (manifest is not null && files.Count(file => manifest.m_dicPatchInfo.Remove(file.FileName)) > 0)
        {
            manifest.SaveAsJSON(folder, fileName);
        }
    }
}
