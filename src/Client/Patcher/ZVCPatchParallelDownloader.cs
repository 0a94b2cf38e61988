/*
 * Checks which files are missing and then downloads them with a fixed set of workers, stepped once
 * a frame. InitInstance must create the downloader, since a version check fails without its flag;
 * that check fills the list and total which DownloadProcess then works through. UpdateWorkers lets
 * GoOn hand queued files to free workers, and Note writes finished ones to the history. The first
 * failure stops new files from starting, and every end of a download goes through
 * EventDownloadFinished.
 */
using System.Collections;
using PatchFileInfo = Veltrane.Model.ZVCPatchInfo.PatchFileInfo;

namespace Veltrane.Client;

/// <summary>
/// Fetches many files at once. Each finished file is noted, so that a download that was interrupted goes on where it stopped.
/// </summary>
public sealed class ZVCPatchParallelDownloader : ZVCPatchDownloader
{
    /// <summary>
    /// The number of workers made for each download; each has one file at a time.
    /// </summary>
    public const int PARALLEL_DOWNLOAD_COUNT = 16;

    readonly List<ZVCPatchParallelDownloadWorker> lstWorker = [];
    readonly Queue<PatchFileInfo> DownloadQueue = new();
    /// <summary>
    /// Bytes of the files that Note has entered in the history; progress is this plus what the
    /// workers report as on the way.
    /// </summary>
    long m_CurrentDownloadedCompletedSize;
    bool m_bInit;

    /// <summary>Why no further file is started.</summary>
    string? stopError;

    public override bool IsInit => m_bInit;

    public override long TotalSize => _totalBytesToDownload;

    public override long CurrentSize => _currentBytesToDownload;

    public static ZVCPatchParallelDownloader InitInstance(OnError onError)
    {
        var downloader = Create<ZVCPatchParallelDownloader>(onError);
        downloader.m_bInit = true;
        return downloader;
    }

    /// <summary>
    /// Compares the whole file name exactly, against the list that the last version check left.
    /// </summary>
    public override bool IsFileWillDownloaded(string filePath) => _filesToDownload.Exists(file => file.FileName == filePath);

    public override void StartFileDownload() => StartWatched(DownloadProcess(), EndWithFault);

    /// <summary>
    /// The current manifest is overwritten before the temporary one is removed, so a failure in the
    /// first step leaves the temporary one in place.
    /// </summary>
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

    protected override void OnDestroyed() => DisposeWorkers();

    IEnumerator ProcessCheckVersion(List<string> lstVariants)
    {
        ClearFileDownloadContainer();
        FullBuildCheck();
        yield return DownloadListCheck(lstVariants, extra: false);
        // Adds to the total instead of setting it, so whatever the total already holds counts too.
        _totalBytesToDownload += SizeOf(_filesToDownload);
        OnEndCheck();
        DebugLog("[ProcessCheckVersion] Downloader end of version  check");
    }

    IEnumerator DownloadProcess()
    {
        (VersionCheckStatus, DownloadStatus) = (VersionStatus.Downloading, PatchDownloadStatus.Downloading);
        (_currentBytesToDownload, m_CurrentDownloadedCompletedSize, stopError) = (0, 0, null);
        // Checked before any worker is made, so this way out has nothing to dispose.
        if (ServerBaseAddress.Length == 0)
        {
            EventDownloadFinished(PatchDownloadStatus.Error, "PatchManifestPath.ServerBaseAddress Is Empty!");
            yield break;
        }

        PatchManifestManager.ForgetFiles(_filesToDownload, extra: false);
        DownloadQueue.Clear();
        foreach (var file in _filesToDownload)
            DownloadQueue.Enqueue(file);
        // No file starts here; the workers get their first ones in the first UpdateWorkers.
        for (var i = 0; i < PARALLEL_DOWNLOAD_COUNT; i++)
            lstWorker.Add(new ZVCPatchParallelWebDownloadWorker(ServerBaseAddress, LocalDownloadPath));

        while (!UpdateWorkers())
            yield return null;

        DebugLog("Download Finished. Disposing");
        DisposeWorkers();
        EventDownloadFinished(stopError is null ? PatchDownloadStatus.Finished : PatchDownloadStatus.Error, stopError ?? "");
    }

    /// <summary>One frame of the download. True when nothing is left to do.</summary>
    bool UpdateWorkers()
    {
        var isFinished = true;
        var completed = new List<PatchFileInfo>();
        var bytesOnTheWay = 0L;
        foreach (var worker in lstWorker)
        {
            bytesOnTheWay += worker.Update();
            // The compound operator does not short-circuit, so GoOn runs for every worker even
            // after one was found busy. With 3 files and 16 idle workers, three take a file and
            // the other 13 report that they are done, which leaves isFinished false.
            isFinished &= !GoOn(worker, completed);
        }

        // Comes before the sum, so files finished in this frame are already part of the completed
        // size.
        Note(completed);
        _currentBytesToDownload = bytesOnTheWay + m_CurrentDownloadedCompletedSize;
        onDownloadProgress?.Invoke(_currentBytesToDownload, _totalBytesToDownload);
        return isFinished;
    }

    /// <summary>False when this worker has no more to do. After a failure for good the others finish what they have begun.</summary>
    bool GoOn(ZVCPatchParallelDownloadWorker worker, List<PatchFileInfo> completed)
    {
        switch (worker.State)
        {
            case ZVCPatchParallelDownloadWorker.eState.Error:
                // A failed worker keeps this state and gets no further file. If several fail, the
                // one looked at last supplies the message.
                stopError = worker.lastError;
                return false;
            case ZVCPatchParallelDownloadWorker.eState.Busy or ZVCPatchParallelDownloadWorker.eState.Retry:
                return true;
            case ZVCPatchParallelDownloadWorker.eState.Complete:
                if (worker.PatchFileInfo is { } file)
                    completed.Add(file);
                worker.Cleanup();
                break;
        }

        // Reached by idle workers and by those just cleaned up, so a finished worker takes its
        // next file in the same frame. After an error nothing is dequeued.
        if (stopError is not null || !DownloadQueue.TryDequeue(out var next))
            return false;

        worker.StartDownloadFile(next);
        return true;
    }

    void Note(List<PatchFileInfo> completed)
    {
        // Without this way out the history would be written to disk in every frame.
        if (completed.Count == 0 || PatchManifestManager.GetDownloadHistoryPatchInfo() is not { } history)
            return;

        foreach (var file in completed)
        {
            // Set by key and not added, so a file that is already in the history replaces its
            // entry instead of throwing.
            history.m_dicPatchInfo[file.FileName] = file;
            m_CurrentDownloadedCompletedSize += file.Size;
        }

        // One save covers all files finished in this frame; a later run can only build on what was
        // saved.
        history.SaveAsJSON(LocalDownloadPath, PatchManifestPath.HistoryFile);
    }

    /// <summary>Such as a full disk under the list of finished files.</summary>
    void EndWithFault(string error)
    {
        // Workers are released before the end is announced, so nothing still downloads when
        // listeners react.
        DisposeWorkers();
        EventDownloadFinished(PatchDownloadStatus.Error, error);
    }

    void EventDownloadFinished(PatchDownloadStatus status, string error)
    {
        DebugLog($"EventDownloadFinished : status {status}, ErrorCode {error}");
        (DownloadStatus, ErrorString) = (status, error);
        // Comes after the status and error are set, so whoever is told here reads the final
        // values.
        DownloadFinished(status, error);
    }

    /// <summary>
    /// Called at the normal end, after a fault and on destruction. Emptying the list makes a
    /// repeated call do nothing.
    /// </summary>
    void DisposeWorkers()
    {
        foreach (var worker in lstWorker)
            worker.Dispose();
        lstWorker.Clear();
    }
}
