/*
 * Carries out one patch run, from the network check to the initialized asset bundles. ProcessPatch
 * leads: it prepares the downloader, waits for its build and version checks, follows the download
 * and finishes. The downloader's work is watched by polling its states between yields. The
 * routines share two flags: bDownload decides whether a download is followed at all, and isOver,
 * which End sets, has to be checked after each routine that may end the run.
 */
using System.Collections;
using static Veltrane.Client.ZVCPatchDownloader;
using eClientAction = Veltrane.Client.ZVCPublisherModule.ZVCPMStatistics.eClientAction;

namespace Veltrane.Client;

public sealed partial class ZVCPatcher
{
    /// <summary>
    /// NoticeText can only be set, so the text to which AddDot appends is kept here.
    /// </summary>
    string noticeTextProgress = "";

    /// <summary>This run downloads something.</summary>
    bool bDownload;

    /// <summary>The player has been told why the game cannot start: the boot stands still.</summary>
    bool isOver;

    /// <summary>
    /// Looked up at each use, so no manager of an earlier scene is held on to.
    /// </summary>
    static ZVCPatcherManager Manager =>
        ZVCPatcherManager.GetPatcherManager()
        ?? throw new InvalidOperationException("The patch screen needs the manager of the patch scene");

    /// <summary>For routines: brings the data up to date and makes it ready to load.</summary>
    public IEnumerator ProcessPatch()
    {
        (bDownload, isOver) = (false, false);
        (DebugText, VersionText, ProgressText) = ("", ZVCConnectionInfo.s_ServerType, "");
        lbIntegrityCheck?.Text = Text("CHECK_FILES");
        // Looks again after each answer, so the steps below begin only when the network has been
        // reachable once.
        while (!DeviceNetwork.IsReachable)
        {
            yield return Manager.WaitForOKBox(Text("WARNING"), Text("DECONNECT_INTERNET"), Text("RETRY"));
        }

        SetProgressText(Text("CHECKING_VERSION_INFORMATION"));
        Log.Debug("Begin ProcessPatch");
        ZVCPublisherModule.Statistics.OnPatchStart();
        var downloader = PrepareDownloader();
        AddDot();
        // The version check must wait until the downloader has finished its own start.
        while (!downloader.IsInit)
        {
            yield return null;
        }

        yield return CheckVersion(downloader);
        if (!isOver)
        {
            yield return FollowDownload(downloader);
        }

        if (!isOver)
        {
            yield return Finish(downloader);
        }
    }

    ZVCPatchDownloader PrepareDownloader()
    {
        var downloader = Instance ?? CreateDownloader();
        // Set in each run, because a downloader that is used again still holds the callback of an
        // earlier screen.
        downloader.onIntegrityCheckProgress = OnIntegrityCheckProgress;
        // The wish comes from the title screen, which offers it to developers and to players without a publisher.
        if (ZVCDefineManager.DEFINE_USE_CHEAT || ZVCPublisherModule.IsPublisherNoneType())
        {
            ZVCPatchUtility.ProcessPatchSkipTest(downloader.LocalDownloadPath);
        }

        return downloader;
    }

    internal static ZVCPatchDownloader CreateDownloader()
    {
        // The manager of the moment: the downloader outlives the patch scene.
        static void ShowError(string error) => ZVCPatcherManager.GetPatcherManager()?.ShowError(error);

        return ZVCDefineManager.DEFINE_EXTRA_ASSET || ZVCDefineManager.DEFINE_PIRREK_CHN
            ? LegacyPatchDownloader.InitInstance(ShowError)
            : ZVCPatchParallelDownloader.InitInstance(ShowError);
    }

    IEnumerator CheckVersion(ZVCPatchDownloader downloader)
    {
        Log.Debug("Begin VersionCheck");
        // Read before ReserveIntegrityCheck(false) below erases it.
        var bIntegrityCheck = IsIntegrityCheckReserved();
        if (bIntegrityCheck)
        {
            SetProgressText(Text("INTEGRITY_CHECK"));
            // Lets the notice appear before the check begins.
            yield return null;
        }

        AddDot();
        Log.Debug("integrityCheck Reserve Check End");
        downloader.CheckVersion([.. AssetBundleManager.ActiveVariants], bIntegrityCheck);
        // A reservation holds for one run. It is withdrawn as soon as it has been handed over, not
        // when the check has succeeded.
        ReserveIntegrityCheck(false);
        while (downloader.BuildCheckStatus == BuildStatus.Unchecked)
        {
            yield return null;
        }

        AddDot();
        ZVCPublisherModule.Statistics.LogClientAction(eClientAction.Patch_VersionCheckComplete);
        Log.Debug("End Version Check");
        // The build comes before the data: when the program itself must be updated, the run ends
        // here and the version status is no longer waited for.
        yield return HandleBuildStatus(downloader);
        if (isOver)
        {
            yield break;
        }

        AddDot();
        while (downloader.VersionCheckStatus == VersionStatus.Unchecked)
        {
            yield return null;
        }

        AddDot();
        yield return HandleVersionStatus(downloader);
        AddDot();
    }

    IEnumerator HandleBuildStatus(ZVCPatchDownloader downloader)
    {
        // The cases that call End stop the run. An optional update is only a question, after which
        // isOver is still false, and a status without a case passes silently.
        switch (downloader.BuildCheckStatus)
        {
            case BuildStatus.UpdateAvailable:
                yield return Manager.WaitForOKCancel(
                    Text("NOTICE"),
                    Text("CAN_UPDATE"),
                    Text("MOVE_TO_MARKET"),
                    Text("CONTINUE"),
                    Manager.MoveToMarket
                );
                break;
            case BuildStatus.RequireAppUpdate:
                End(Manager.ShowUpdate);
                break;
            case BuildStatus.Error:
                End(() => Manager.ShowError(downloader.ErrorString));
                break;
        }
    }

    IEnumerator HandleVersionStatus(ZVCPatchDownloader downloader)
    {
        // The downloader outlives the screen, so the choice of an earlier run is taken back before
        // AskNewPlayer may set it again.
        downloader.ProloguePlay = false;
        switch (downloader.VersionCheckStatus)
        {
            // In other builds UpToDate matches no case, and the run goes on with bDownload still
            // false.
            case VersionStatus.UpToDate when ZVCDefineManager.DEFINE_SEMI_FULL_BUILD:
                downloader.DoWhenEndDownload();
                break;
            case VersionStatus.RequireDownload:
                ZVCPublisherModule.Statistics.LogClientAction(eClientAction.Patch_DownloadAvailable);
                // AskForDownload returns only after it has started the download and set bDownload.
                // AskNewPlayer may return without one, if the player chooses to play without it.
                yield return ZVCPatchUtility.IsPatchSkip() ? AskNewPlayer(downloader) : AskForDownload(downloader);
                break;
            case VersionStatus.Downloading:
                // The download is already under way, so the player is not asked again and the
                // screen just follows it.
                bDownload = true;
                break;
            case VersionStatus.Error:
                End(() => Manager.ShowError(downloader.ErrorString));
                break;
        }
    }

    IEnumerator FollowDownload(ZVCPatchDownloader downloader)
    {
        yield return null;
        // A player who begins with the prologue does not wait: a download that was started goes on
        // beside it.
        if (!downloader.ProloguePlay && bDownload)
        {
            yield return ShowDownload(downloader);
            HandleDownloadEnd(downloader);
            if (isOver)
            {
                yield break;
            }
        }

        // The dots are added to noticeTextProgress, so the notice returns from the download texts
        // to that of the version check.
        AddDot();
        AddDot();
        // Sent in runs without a download too, since those pass here as well.
        ZVCAdjustManager.OnCustomEvent("03_downLoad_complete");
        (ProgressBarValue, ProgressText) = (1, "100%");
        // The touch is asked for only after a download that the player has watched. The hint label
        // serves as the prompt, so a layout without it goes straight on.
        if (!downloader.ProloguePlay && bDownload && lbCanDownloadBackground is not null)
        {
            yield return WaitForTouch(lbCanDownloadBackground);
        }
    }

    IEnumerator ShowDownload(ZVCPatchDownloader downloader)
    {
        NoticeText = Text("DOWNLOADING");
        lbCanDownloadBackground?.Object.SetActive(downloader.BackgroundDownloadAvailble);
        lbCanDownloadBackground?.Text = Text("CAN_BACKGROUND_DOWNLOAD");
        // Any other state ends the loop, good or bad; HandleDownloadEnd tells them apart
        // afterwards.
        while (downloader.DownloadStatus == PatchDownloadStatus.Downloading)
        {
            OnFileDownloadProgressTotal(downloader.CurrentSize, downloader.TotalSize);
            yield return null;
        }

        Log.Debug($"PatchLoop finished, patcherStatus {downloader.DownloadStatus}");
    }

    void HandleDownloadEnd(ZVCPatchDownloader downloader)
    {
        switch (downloader.DownloadStatus)
        {
            case PatchDownloadStatus.Finished:
                Log.Debug("Download finished");
                ZVCPublisherModule.Statistics.LogClientAction(eClientAction.Patch_DownloadComplete);
                NoticeText = Text("FINISHING_PATCHPROCESS");
                break;
            case PatchDownloadStatus.UserCancel:
                End(static () => Manager.ShowError("User Canceled"));
                break;
            case PatchDownloadStatus.UpdateRequired:
                End(Manager.ShowUpdate);
                break;
            case PatchDownloadStatus.Error:
                End(() => Manager.ShowError(Text("DOWNLOAD_ERROR", downloader.ErrorString)));
                break;
            default:
                // A state that is not a known end counts as a failure without a reason, so that
                // Finish does not load data after a download that did not finish.
                End(static () => Manager.ShowError(Text("DOWNLOAD_ERROR", "")));
                break;
        }
    }

    IEnumerator Finish(ZVCPatchDownloader downloader)
    {
        NoticeText = Text("INITIALIZING");
        yield return null;
        // Comes after the download, so that the bundles are set up from the files it has brought.
        yield return AssetBundleManager.Initialize();
        Log.Debug("Manifest Load Finished");
        ZVCAdjustManager.OnCustomEvent("04_loading_start");
        ZVCPublisherModule.Statistics.LogClientAction(eClientAction.Patch_MoveToMainScene);
        ZVCPublisherModule.Statistics.OnPatchEnd();
        if (ZVCDefineManager.DEFINE_CHECKVERSION && !ContentsVersionChecker.VersionAckReceived)
        {
            yield return AskContentsVersion();
        }

        StopBG();
    }

    /// <summary>Asks only once, since the sign-in copes without an answer.</summary>
    static IEnumerator AskContentsVersion()
    {
        Manager.ShowRequestTimer(true);
        Log.Debug($"Trying to retrieve server tag from {ZVCConnectionInfo.ServiceIP}");
        yield return ContentsVersionChecker.GetVersion(ZVCConnectionInfo.ServiceIP, -1, false);
        // A missing answer is only recorded as failed; isOver stays false and the start goes on.
        ZVCPublisherModule.Statistics.LogClientAction(
            ContentsVersionChecker.Ack is null ? eClientAction.Patch_TagGetFailed : eClientAction.Patch_TagProvided
        );
        Manager.ShowRequestTimer(false);
    }

    /// <summary>
    /// Ends only the run, not the calling routine: callers must look at isOver before their next
    /// step.
    /// </summary>
    void End(Action tellPlayer)
    {
        isOver = true;
        tellPlayer();
    }

    /// <summary>
    /// Sets both texts, so that later dots continue this one: "Check" followed by two calls of
    /// AddDot shows "Check..".
    /// </summary>
    void SetProgressText(string text) => NoticeText = noticeTextProgress = text;

    /// <summary>Adds a dot for each step that is done.</summary>
    void AddDot() => NoticeText = noticeTextProgress += ".";
}
