using System.Runtime.CompilerServices;
using PatchFileInfo = Veltrane.Model.ZVCPatchInfo.PatchFileInfo;

namespace Veltrane.Client;

/// <summary>
/// Compares program and data with what the patch server offers, and downloads what is missing. There is one, from the first patch
/// run until the program ends; whoever waits for it looks at its statuses once a frame.
/// </summary>
public abstract partial class ZVCPatchDownloader : Component
{
    public const int MAX_ERROR_COUNT = 10;

    const string _logHeader = "ZVCPatchDownloader";
    const string _extraAssetPath = "ExtraAsset";

    static ZVCPatchDownloader? instance;

    public delegate void OnError(string Error);

    public delegate void OnVersionCheckResult(BuildStatus buildStatus, VersionStatus versionStatus, string ErrorCode);

    public delegate void OnDownloadProgress(long currentByte, long totalByte);

    public delegate void OnDownloadFinished(PatchDownloadStatus downloadStatus, string ErrorCode);

    public delegate void OnIntegrityCheckProgress(int currentCount, int totalCount);

    public enum BuildStatus
    {
        Unchecked,
        UpToDate,
        UpdateAvailable,
        RequireAppUpdate,
        Error,
    }

    public enum VersionStatus
    {
        Unchecked,
        UpToDate,
        RequireDownload,
        Downloading,
        Error,
    }

    public enum PatchDownloadStatus
    {
        Idle,
        Downloading,
        UserCancel,
        Finished,
        Error,
        UpdateRequired,
    }

    public static ZVCPatchDownloader? Instance => instance is { IsDestroyed: false } ? instance : null;

    [NotInLayout]
    public OnError? onError;

    [NotInLayout]
    public OnVersionCheckResult? onVersionCheckResult;

    [NotInLayout]
    public OnDownloadProgress? onDownloadProgress;

    [NotInLayout]
    public OnDownloadFinished? onDownloadFinished;

    [NotInLayout]
    public OnIntegrityCheckProgress? onIntegrityCheckProgress;

    public BuildStatus BuildCheckStatus { get; protected set; }

    public VersionStatus VersionCheckStatus { get; set; }

    public PatchDownloadStatus DownloadStatus { get; protected set; }

    /// <summary>A new player plays the prologue on what came with the program, while the rest is on its way.</summary>
    public bool ProloguePlay { get; set; }

    /// <summary>The last failure, for the player.</summary>
    public string ErrorString { get; protected set; } = "";

    /// <summary>These addresses and folders end in "/".</summary>
    public string ServerBaseAddress { get; private set; } = "";

    public string ExtraServerBaseAddress { get; private set; } = "";

    public virtual string LocalDownloadPath { get; private set; } = "";

    public virtual string ExtraLocalDownloadPath { get; private set; } = "";

    public abstract bool IsInit { get; }

    public abstract long TotalSize { get; }

    public abstract long CurrentSize { get; }

    public virtual bool BackgroundDownloadAvailble => false;

    public float DownloadPercent => TotalSize == 0 ? 1 : (float)CurrentSize / TotalSize;

    /// <summary>A folder with nothing but a manifest counts as empty.</summary>
    public virtual bool HasNoDownloadedFiles =>
        !Directory.Exists(LocalDownloadPath) || Directory.EnumerateFiles(LocalDownloadPath).Take(2).Count() < 2;

    protected List<PatchFileInfo> _filesToDownload { get; } = [];

    protected List<PatchFileInfo> _extraFilesToDownload { get; } = [];

    protected long _totalBytesToDownload { get; set; }

    protected long _currentBytesToDownload { get; set; }

    public abstract void StartFileDownload();

    public abstract void Unload();

    public abstract bool IsFileWillDownloaded(string filePath);

    public virtual void DoWhenEndDownload() { }

    /// <summary>
    /// The download of that name, else the copy that came with the program, else "". Downloads count only while they are known to be
    /// whole.
    /// </summary>
    public virtual string GetFileFullPath(string filePath)
    {
        if (VersionCheckStatus == VersionStatus.UpToDate && !ProloguePlay)
        {
            var path = WithSlash(LocalDownloadPath) + filePath;
            if (ZVCPatchUtility.IsFileExists(path))
            {
                return path;
            }
        }

        var inner = ZVCPatchUtility.GetInnerAssetPath(filePath);
        return ZVCPatchUtility.IsFileExists(inner) ? inner : "";
    }

    public void NotifyError(string msg)
    {
        ErrorString = msg;
        onError?.Invoke(msg);
    }

    public void SetUpdatedForSkipPatch() => (BuildCheckStatus, VersionCheckStatus) = (BuildStatus.UpToDate, VersionStatus.UpToDate);

    public void SetLocalBasePath() => LocalDownloadPath = WithSlash(AssetBundleManager.GetStreamingAssetsPath());

    public void SetExtraLocalBasePath() => ExtraLocalDownloadPath = WithSlash(ZVCUtil.GetExtraDownloadPath());

    public void SetBaseDownloadPath(string downloadServerAddress, string versionString, bool useExtra)
    {
        if (useExtra)
        {
            ExtraServerBaseAddress = $"{downloadServerAddress}{_extraAssetPath}/{versionString}/";
            DebugLog($"[Extra:{useExtra}] ExtraServerBaseAddress : {ExtraServerBaseAddress}");
        }
        else
        {
            ServerBaseAddress = $"{downloadServerAddress}{Utility.GetPlatformName()}/{versionString}/";
            DebugLog($"[Extra:{useExtra}] ServerBaseAddress : {ServerBaseAddress}");
        }
    }

    public static void DebugLog(string log, [CallerMemberName] string caller = "") => Log.Debug($"[{_logHeader}][{caller}] _ {log}");

    public static void WarnLog(string log, [CallerMemberName] string caller = "") => Log.Warn($"[{_logHeader}][{caller}] _ {log}");

    public static void ErrorLog(string log, [CallerMemberName] string caller = "") => Log.Error($"[{_logHeader}][{caller}] _ {log}");

    /// <summary>Puts the one downloader on an object of its own that outlives the scenes.</summary>
    protected static T Create<T>(OnError onError)
        where T : ZVCPatchDownloader, new()
    {
        if (string.IsNullOrEmpty(ZVCConnectionInfo.DownloadServerAddress))
        {
            Log.Error("DownloadServerAddress not initialized!!");
        }

        var downloader = new SceneObject("PatchDownloader") { SurvivesSceneLoad = true }.AddComponent<T>();
        instance = downloader;
        downloader.onError = onError;
        downloader.SetLocalBasePath();
        return downloader;
    }

    /// <summary>Every way to the end of a download leads through here.</summary>
    protected void DownloadFinished(PatchDownloadStatus status, string errorStr)
    {
        DownloadStatus = status;
        if (status == PatchDownloadStatus.Finished)
        {
            DoWhenEndDownload();
            VersionCheckStatus = VersionStatus.UpToDate;
            if (ZVCPublisherModule.ServerInfo.IsUsePatchConnectionInfo())
            {
                UpdateDataVersion();
            }
        }
        else if (VersionCheckStatus == VersionStatus.Downloading)
        {
            // The next check must look again, and not take this download for one that still runs.
            VersionCheckStatus = VersionStatus.Unchecked;
        }

        onDownloadFinished?.Invoke(status, errorStr);
    }

    protected virtual void UpdateDataVersion()
    {
        ZVCConnectionInfo.UpdateDataVersionOnly();
        DebugLog($"DataVersion Updated : {ZVMDataVersion.DataVersion}");
    }

    protected static long SizeOf(IEnumerable<PatchFileInfo> files) => files.Sum(static file => file.Size);

    static string WithSlash(string path) => path.EndsWith('/') ? path : path + "/";
}
