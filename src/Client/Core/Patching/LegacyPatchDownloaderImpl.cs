/*
 * SetDownloadInfo takes over one set, then ProcessFileDownload fetches its files one by one as a
 * coroutine. DownloadFile repeats a file until its hash and size are right or IsGivenUp says stop;
 * the result travels back in _errorString, since a coroutine returns no value. Good files are
 * noted in the history at once, and failed ones leave their message in LastError. Progress is the
 * size of the finished files plus the bytes of the current one.
 */
using System.Collections;
using static Veltrane.Model.ZVCPatchInfo;

namespace Veltrane.Client;

/// <summary>Walks through a list of files. What fails for good is left out, and the rest still comes.</summary>
public sealed class LegacyPatchDownloaderImpl : Component
{
    /// <summary>
    /// With the count at 0, ten failures are retried and the eleventh gives the file up.
    /// </summary>
    const int MAX_RETRY_COUNT = 10;

    List<PatchFileInfo> _filesToDownload = [];
    ZVCPatchInfo _downloadHistoryPatchInfo = new();
    ZVCPatchDownloader.OnDownloadProgress? _onDownloadProgress;
    string _sourceBaseAddress = "";
    string _localDownloadBasePath = "";
    string _errorString = "";
    /// <summary>
    /// Sizes of the files that came; those given up are not added.
    /// </summary>
    long m_CurrentDownloadedCompletedSize;

    /// <summary>Failed attempts since a file was last given up, whichever files they were for.</summary>
    int retryCount;

    public long TotalBytesToDownload { get; private set; }

    public long CurrentBytesToDownload { get; private set; }

    /// <summary>The error of the last pass; empty when all files came.</summary>
    public string LastError { get; private set; } = "";

    public bool IsListed(string filePath) => _filesToDownload.Exists(file => file.FileName == filePath);

    public void SetDownloadInfo(string serverPath, string localPath, IEnumerable<PatchFileInfo> downLoadList, ZVCPatchInfo historyPatchInfo)
    {
        (_sourceBaseAddress, _localDownloadBasePath) = (serverPath, localPath);
        (_filesToDownload, _downloadHistoryPatchInfo) = ([.. downLoadList], historyPatchInfo);
        TotalBytesToDownload = _filesToDownload.Sum(static file => file.Size);
    }

    public IEnumerator ProcessFileDownload(ZVCPatchDownloader.OnDownloadProgress onProgress)
    {
        (m_CurrentDownloadedCompletedSize, CurrentBytesToDownload, LastError) = (0, 0, "");
        _onDownloadProgress = onProgress;
        using var downloader = new WebRequestDownloader(_sourceBaseAddress, _localDownloadBasePath);
        downloader.dOnDownloadProgressUpdated += OnFileDownloadProgress;
        foreach (var file in _filesToDownload)
        {
            yield return DownloadFile(downloader, file);
            if (_errorString.Length == 0)
            {
                Note(file);
                continue;
            }

            // Logged and moved to LastError, then cleared so that the next file is judged afresh.
            // With several failures, the last message stays.
            Log.Error($"[ProcessFileDownload] Download fail _ [error:{_errorString}]");
            (LastError, _errorString) = (_errorString, "");
        }
    }

    void Note(PatchFileInfo file)
    {
        _downloadHistoryPatchInfo.m_dicPatchInfo[file.FileName] = file;
        // Saved after each good file, so a pass that is broken off keeps its record.
        _downloadHistoryPatchInfo.SaveAsJSON(_localDownloadBasePath, PatchManifestPath.HistoryFile);
        m_CurrentDownloadedCompletedSize += file.Size;
        CurrentBytesToDownload = m_CurrentDownloadedCompletedSize;
    }

    IEnumerator DownloadFile(WebRequestDownloader downloader, PatchFileInfo file)
    {
        while (true)
        {
            // The outcome is judged by the file on disk, not by the request.
            yield return downloader.DownloadFile(file.FileName, file.FileName, file.Size);

            // Beside the frames: the digest of a large file takes a while.
            var path = downloader.GetLocalFullPath(file.FileName);
            var check = Task.Run(() => file.CheckFileIntegrity(path));
            while (!check.IsCompleted)
            {
                yield return null;
            }

            // GetResult rethrows a fault of the check as it is, which ends this coroutine.
            if (check.GetAwaiter().GetResult() is var status && status == eFileIntergityStatus.OK)
            {
                yield break;
            }

            ZVCPatchUtility.DeleteFile(path);
            if (IsGivenUp(status == eFileIntergityStatus.ERROR_SIZE ? "size check failed : " : "Integrity check failed : ", file))
            {
                yield break;
            }

            yield return Wait.RealSeconds(1);
        }
    }

    /// <summary>
    /// The count carries over between files: if one file fails four times and then comes, the next
    /// is given up on its seventh failure.
    /// </summary>
    bool IsGivenUp(string failure, PatchFileInfo file)
    {
        Log.Warn(failure + file.FileName);
        if (retryCount++ < MAX_RETRY_COUNT)
        {
            return false;
        }

        retryCount = 0;
        _errorString = ZVCStringTable.GetString("SI_DP_PATCHER_ERROR_DOWNLOAD_ONE_PARAM", failure + file.FileName);
        return true;
    }

    void OnFileDownloadProgress(long currentByte, long maxByte)
    {
        // With 100 bytes finished and 50 of the current file, this gives 150.
        CurrentBytesToDownload = m_CurrentDownloadedCompletedSize + currentByte;
        _onDownloadProgress?.Invoke(CurrentBytesToDownload, TotalBytesToDownload);
    }
}
