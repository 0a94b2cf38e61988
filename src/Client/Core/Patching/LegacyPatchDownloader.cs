/*
 * Checks versions, then downloads in coroutines: CheckVersionImpl fills the file lists and their
 * total size, StartFileDownload hands each set to LegacyPatchDownloaderImpl, and DoWhenEndDownload
 * makes the latest manifests the current ones. InitInstance must come first, as it creates the
 * component that does the transfers. The extra set is checked and fetched when DEFINE_EXTRA_ASSET
 * is on and the main set has raised no error. Both sets share isTransferring and one impl, so they
 * run in turn.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>Fetches one file after the other, first of the main set, then of the extra one.</summary>
public sealed class LegacyPatchDownloader : ZVCPatchDownloader
{
    LegacyPatchDownloaderImpl? impl;
    /// <summary>
    /// Set when the check finds nothing extra to fetch, or when the extra set has come without
    /// error. DoWhenEndDownload then also promotes the extra manifest.
    /// </summary>
    bool isExtraComplete;
    bool isTransferring;

    public override bool IsInit => impl is not null;

    /// <summary>
    /// Both sets together, while CurrentSize covers the current set alone.
    /// </summary>
    public override long TotalSize => _totalBytesToDownload;

    /// <summary>Bytes of the current set that have been downloaded so far.</summary>
    public override long CurrentSize => impl?.CurrentBytesToDownload ?? 0;

    /// <summary>Also behind the game, when nobody waits for it any more.</summary>
    protected override bool IsDownloading => base.IsDownloading || isTransferring;

    public static LegacyPatchDownloader InitInstance(OnError onError)
    {
        var downloader = Create<LegacyPatchDownloader>(onError);
        downloader.impl = downloader.Object.AddComponent<LegacyPatchDownloaderImpl>();
        return downloader;
    }

    /// <summary>
    /// False before InitInstance; later it knows the set last handed to impl, not both.
    /// </summary>
    public override bool IsFileWillDownloaded(string filePath) => impl?.IsListed(filePath) == true;

    public override void StartFileDownload()
    {
        (VersionCheckStatus, DownloadStatus) = (VersionStatus.Downloading, PatchDownloadStatus.Downloading);
        StartWatched(StartDownload(), error => OnFinishedDownload(PatchDownloadStatus.Error, error));
    }

    /// <summary>A set becomes current when all its files are there, never before.</summary>
    public override void DoWhenEndDownload()
    {
        PatchManifestManager.OverwriteLastedManifestToCurrentManifest();
        PatchManifestManager.RemoveManifestFile(PatchManifestPath.PatchType.TempManifest);
        if (!isExtraComplete || !ZVCDefineManager.DEFINE_EXTRA_ASSET)
        {
            return;
        }

        PatchManifestManager.OverwriteLastedManifestToCurrentManifestForExtra();
        PatchManifestManager.RemoveManifestFile(PatchManifestPath.PatchType.TempExtraManifest);
    }

    public override void Unload() => Object.Destroy();

    protected override void CheckVersionImpl(List<string> lstVariants) => StartWatched(StartVersionCheck(lstVariants), FailCheck);

    IEnumerator StartVersionCheck(List<string> lstVariants)
    {
        ClearFileDownloadContainer();
        SetLocalBasePath();
        FullBuildCheck();
        yield return DownloadListCheck(lstVariants, extra: false);
        // Skipped after a failure, or when the app itself must be updated first.
        if (!HasFailed && BuildCheckStatus != BuildStatus.RequireAppUpdate && ZVCDefineManager.DEFINE_EXTRA_ASSET)
        {
            SetExtraLocalBasePath();
            CleanUpPcExtraPath();
            yield return DownloadListCheck(lstVariants, extra: true);
        }

        isExtraComplete = _extraFilesToDownload.Count == 0;
        _totalBytesToDownload = SizeOf(_filesToDownload) + SizeOf(_extraFilesToDownload);
        OnEndCheck();
    }

    /// <summary>The player waits for the main set only: the extra one goes on behind the game.</summary>
    IEnumerator StartDownload()
    {
        yield return DownloadSet(extra: false);
        // A main set with errors ends here, so the extra one is not begun.
        if (DownloadStatus == PatchDownloadStatus.Finished && ZVCDefineManager.DEFINE_EXTRA_ASSET)
        {
            yield return DownloadSet(extra: true);
        }
    }

    IEnumerator DownloadSet(bool extra)
    {
        var (server, folder, files, history) = extra
            ? (
                ExtraServerBaseAddress,
                ExtraLocalDownloadPath,
                _extraFilesToDownload,
                PatchManifestManager.GetDownloadHistoryExtraPatchInfo()
            )
            : (ServerBaseAddress, LocalDownloadPath, _filesToDownload, PatchManifestManager.GetDownloadHistoryPatchInfo());
        // Cleared in OnFinishedDownload, which the error callback in StartFileDownload also
        // reaches.
        isTransferring = true;
        PatchManifestManager.ForgetFiles(files, extra);
        impl!.SetDownloadInfo(server, folder, files, history!);
        yield return impl.ProcessFileDownload(EventProcessDownload);
        // For the main set the right side is false, and the mark stays as it was.
        isExtraComplete |= extra && impl.LastError.Length == 0;
        OnFinishedDownload(impl.LastError.Length == 0 ? PatchDownloadStatus.Finished : PatchDownloadStatus.Error, impl.LastError);
    }

    /// <summary>
    /// Runs once for each set, so DownloadFinished may be called twice in one download.
    /// isTransferring is cleared before that call, so whatever it sets off finds the transfer
    /// ended.
    /// </summary>
    void OnFinishedDownload(PatchDownloadStatus downloadStatus, string errorCode)
    {
        DebugLog($"[OnFinishedDownload] : status {downloadStatus}, errorCode {errorCode}");
        (ErrorString, isTransferring) = (errorCode, false);
        DownloadFinished(downloadStatus, errorCode);
    }

    void EventProcessDownload(long currentByte, long totalByte) => onDownloadProgress?.Invoke(currentByte, totalByte);
}
