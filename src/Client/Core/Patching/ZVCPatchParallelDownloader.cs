using System.Collections;
using PatchFileInfo = Veltrane.Model.ZVCPatchInfo.PatchFileInfo;

namespace Veltrane.Client;

/// <summary>
/// Fetches many files at once. Each finished file is noted, so that a download that was interrupted goes on where it stopped.
/// </summary>
public sealed class ZVCPatchParallelDownloader : ZVCPatchDownloader
{
    long m_CurrentDownloadedCompletedSize;
    bool m_bInit;

    public override bool IsInit => m_bInit;

    public override long TotalSize => _totalBytesToDownload;

    public override long CurrentSize => _currentBytesToDownload;

    public static ZVCPatchParallelDownloader InitInstance(OnError onError)
    {
        var downloader = Create<ZVCPatchParallelDownloader>(onError);
        downloader.m_bInit = true;
        return downloader;
    }

    public override bool IsFileWillDownloaded(string filePath) => _filesToDownload.Exists(file => file.FileName == filePath);

    public override void StartFileDownload() => StartWatched(DownloadProcess(), EndWithFault);

    public override void DoWhenEndDownload()
    {
        PatchManifestManager.OverwriteLastedManifestToCurrentManifest();
        PatchManifestManager.RemoveManifestFile(PatchManifestPath.PatchType.TempManifest);
    }

    public override void Unload() => Object.Destroy();

    protected override void CheckVersionImpl(List<string> lstVariants)
    {
        if (!m_bInit)
        {
            FailCheck("Patcher not initialzed");
            return;
        }

        DebugLog("downloader Version Check Start");
        StartWatched(ProcessCheckVersion(lstVariants), FailCheck);
    }

    IEnumerator ProcessCheckVersion(List<string> lstVariants)
    {
        ClearFileDownloadContainer();
        FullBuildCheck();
        yield return DownloadListCheck(lstVariants, extra: false);
        _totalBytesToDownload += SizeOf(_filesToDownload);
        OnEndCheck();
        DebugLog("[ProcessCheckVersion] Downloader end of version  check");
    }

    IEnumerator DownloadProcess()
    {
        (VersionCheckStatus, DownloadStatus) = (VersionStatus.Downloading, PatchDownloadStatus.Downloading);
        (_currentBytesToDownload, m_CurrentDownloadedCompletedSize) = (0, 0);
        if (ServerBaseAddress.Length == 0)
        {
            EventDownloadFinished(PatchDownloadStatus.Error, "PatchManifestPath.ServerBaseAddress Is Empty!");
            yield break;
        }

        PatchManifestManager.ForgetFiles(_filesToDownload, extra: false);
        using var running = new ParallelTransfers(ServerBaseAddress, LocalDownloadPath, _filesToDownload);
        bool isFinished;
        do
        {
            isFinished = running.Update();
            Note(running.Completed);
            _currentBytesToDownload = running.BytesOnTheWay + m_CurrentDownloadedCompletedSize;
            onDownloadProgress?.Invoke(_currentBytesToDownload, _totalBytesToDownload);
            yield return null;
        } while (!isFinished);

        DebugLog("Download Finished. Disposing");
        EventDownloadFinished(
            running.StopError is null ? PatchDownloadStatus.Finished : PatchDownloadStatus.Error,
            running.StopError ?? ""
        );
    }

    void Note(List<PatchFileInfo> completed)
    {
        if (completed.Count == 0 || PatchManifestManager.GetDownloadHistoryPatchInfo() is not { } history)
        {
            return;
        }

        foreach (var file in completed)
        {
            history.m_dicPatchInfo[file.FileName] = file;
            m_CurrentDownloadedCompletedSize += file.Size;
        }

        history.SaveAsJSON(LocalDownloadPath, PatchManifestPath.HistoryFile);
    }

    /// <summary>Ends the download because of a fault of this device, such as a full disk.</summary>
    void EndWithFault(string error) => EventDownloadFinished(PatchDownloadStatus.Error, error);

    void EventDownloadFinished(PatchDownloadStatus status, string error)
    {
        DebugLog($"EventDownloadFinished : status {status}, ErrorCode {error}");
        (DownloadStatus, ErrorString) = (status, error);
        DownloadFinished(status, error);
    }
}
