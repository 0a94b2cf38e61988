/*
 * Fetches the manifest of the release, has the files to download listed and downloads them.
 * GetPatchInfo needs the address that GetVersionJson completes, and DownloadProcess needs the list
 * that GetPatchInfo leaves in FilesToDownload. Finished files are entered in DownloadedFiles and
 * saved as a history, which the next listing adds to the current manifest, so that a run that was
 * broken off can go on from there. Results and failures reach the owner through the two callbacks
 * of the constructor.
 */
using System.Collections;
using PatchFileInfo = Veltrane.Model.ZVCPatchInfo.PatchFileInfo;

namespace Veltrane.Client;

public sealed partial class TempPatcher
{
    /// <summary>
    /// The first fetch is not counted: starting from a count of 0, a file that stays wrong is
    /// fetched eleven times, since the counts 0 to 9 allow another try and 10 gives up.
    /// </summary>
    const int MAX_RETRY_COUNT = 10;
    const float BytesPerMebibyte = 1024 * 1024;

    ZVCPatchInfo DownloadedFiles = new();
    int retryCount;

    /// <summary>None until the manifest has been read.</summary>
    public List<PatchFileInfo>? FilesToDownload { get; private set; }

    public ZVCPatchInfo? FilteredPatchInfo { get; private set; }

    /// <summary>What is here, with what unfinished downloads have brought.</summary>
    public ZVCPatchInfo? CurrentPatchInfo { get; private set; }

    static string LocalDownloadBasePath => AssetBundleManager.GetStreamingAssetsPath();

    public IEnumerator GetPatchInfo()
    {
        if (DownLoadAddress.Length == 0)
        {
            SetLog("Invalid DownLoadAddress", LogType.Error);
            yield break;
        }

        using var downloader = new TempPatchDownLoader(DownLoadAddress, LocalDownloadBasePath);
        SetLog("[Start Download]", LogType.Debug);
        // The server's manifest is stored under another name than it has there, because ListFiles
        // still needs the local ManifestFile to know what is current.
        yield return DownloadFile(downloader, PatchManifestPath.ManifestFile, PatchManifestPath.LastedFile, null);
        if (ReadNewManifest() is not { } lasted)
        {
            versionJsonError(VersionJsonErrorType.PatchInfoFail, this);
            yield break;
        }

        var variants = AssetBundleManager.ActiveVariants;
        SetLog("[variants] : " + string.Join(' ', variants), LogType.Debug);
        FilteredPatchInfo = UseExtraDownload ? lasted : lasted.FilterByVariants([.. variants]);
        SetLog("[VersionString] : " + FilteredPatchInfo.VersionString, LogType.Debug);
        yield return ListFiles(FilteredPatchInfo);
    }

    /// <summary>With an entry, the file is checked and fetched again while it is wrong.</summary>
    public IEnumerator DownloadFile(
        TempPatchDownLoader downloader,
        string relativeDownloadPath,
        string relativeTargetPath,
        PatchFileInfo? entry
    )
    {
        while (true)
        {
            var hasFailed = false;
            yield return downloader.DownloadFile1(
                relativeDownloadPath,
                relativeTargetPath,
                entry?.Size ?? 0,
                error =>
                {
                    SetLog(error, LogType.Error);
                    downloadError(DownloadErrorType.DownLoadError, this);
                    // A routine has no return value, so the callback leaves its result in this
                    // captured flag, which starts as false in each round.
                    hasFailed = true;
                }
            );
            if (hasFailed)
            {
                SetLog("download error occurred : " + relativeTargetPath, LogType.Error);
            }

            // A failed transfer is not tried again here; only a file that has come but does not
            // pass the check is. Without an entry there is nothing to check it against.
            if (hasFailed || entry is null)
            {
                yield break;
            }

            var status = entry.CheckFileIntegrity(downloader.GetLocalFullPath(relativeTargetPath));
            if (status == ZVCPatchInfo.eFileIntergityStatus.OK || IsGivenUp(status, relativeDownloadPath))
            {
                yield break;
            }

            // The pause keeps a file that stays wrong from being requested without a break.
            yield return Wait.RealSeconds(1);
        }
    }

    public IEnumerator DownloadProcess()
    {
        if (FilesToDownload is not { Count: > 0 } files)
        {
            // Null means that no listing has been finished since Init, an empty list that the
            // listing found nothing to fetch. Both are reported through the same callback.
            downloadError(FilesToDownload is null ? DownloadErrorType.FilesToDownloadIsNull : DownloadErrorType.NotExistDownloadFile, this);
            yield break;
        }

        using var transfers = new ParallelTransfers(DownLoadAddress, LocalDownloadBasePath, files);
        while (!transfers.Update())
        {
            Note(transfers.Completed);
            yield return null;
        }

        // The round in which Update returns true skips the loop's body, so the files that it
        // completed are entered here.
        Note(transfers.Completed);
        Log.Debug("Download Finished. Disposing");
        if (transfers.StopError is { } error)
        {
            SetLog(error, LogType.Error);
        }
        else
        {
            SetLog("DownLoad Ok!", LogType.Debug);
        }

        // The callback tells of success too, with Ok, so its owner can wait for this one call.
        downloadError(transfers.StopError is null ? DownloadErrorType.Ok : DownloadErrorType.ErrorStop, this);
    }

    /// <summary>Also what is damaged counts as none: the tool tells whom to ask.</summary>
    static ZVCPatchInfo? ReadNewManifest()
    {
        try
        {
            return ZVCPatchInfo.LoadFromJSON(LocalDownloadBasePath + PatchManifestPath.LastedFile);
        }
        catch (InvalidDataException fault)
        {
            SetLog(fault.Message, LogType.Error);
            return null;
        }
    }

    IEnumerator ListFiles(ZVCPatchInfo lasted)
    {
        // Starting from the saved history keeps its entries when Note writes the file again.
        DownloadedFiles = ZVCPatchInfo.LoadOrEmpty(LocalDownloadBasePath + PatchManifestPath.HistoryFile);
        var current = ZVCPatchInfo.LoadOrEmpty(LocalDownloadBasePath + PatchManifestPath.ManifestFile);
        CurrentPatchInfo = current.Append(DownloadedFiles);
        SetLog("[Get DownLoadList]", LogType.Debug);
        var files = new List<PatchFileInfo>();
        yield return PatchManifestManager.GetDownloadList(
            files,
            current.m_dicPatchInfo.Count > 0,
            CurrentPatchInfo,
            lasted,
            LocalDownloadBasePath,
            false,
            null
        );

        // Scripts, texts and fonts tell enough of a release.
        if (!UseExtraDownload)
        {
            // The two script names must match exactly, while ab_font may stand anywhere in the
            // name: "ab_script_2" is dropped and "x_ab_font_y" stays.
            files.RemoveAll(static file =>
                file.FileName is not ("ab_script" or "ab_script_string_table")
                && !file.FileName.Contains("ab_font", StringComparison.Ordinal)
            );
        }

        foreach (var file in files)
        {
            SetLog($"[DownLoad Target Name] : {file.FileName}, Size : {file.Size / BytesPerMebibyte} MB", LogType.Debug);
        }

        // Set last, so that nobody sees a list that is half filled or not yet filtered.
        FilesToDownload = files;
    }

    void Note(List<PatchFileInfo> completed)
    {
        if (completed.Count == 0)
        {
            return;
        }

        foreach (var file in completed)
        {
            DownloadedFiles.m_dicPatchInfo[file.FileName] = file;
        }

        // Saved with each batch and not at the end, so a run that breaks off keeps what it has
        // noted.
        DownloadedFiles.SaveAsJSON(LocalDownloadBasePath, PatchManifestPath.HistoryFile);
    }

    /// <summary>The count goes through all files, until one is given up.</summary>
    bool IsGivenUp(ZVCPatchInfo.eFileIntergityStatus status, string path)
    {
        SetLog(
            (status == ZVCPatchInfo.eFileIntergityStatus.ERROR_SIZE ? "size check failed : " : "Integrity check failed : ") + path,
            LogType.Error
        );
        if (retryCount++ < MAX_RETRY_COUNT)
        {
            SetLog("download retry", LogType.Error);
            return false;
        }

        // The next file begins with the full number of tries.
        retryCount = 0;
        return true;
    }
}
