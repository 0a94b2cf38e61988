using System.Collections;
using System.Text.Json.Nodes;

namespace Veltrane.Client;

public abstract partial class ZVCPatchDownloader
{
    const string FullBuildVersionKey = "ZVC_FULL_BUILD_VERSION";

    static readonly TimeSpan CheckInterval = TimeSpan.FromMinutes(5);

    DateTime m_dtNextVersionCheckTime;
    bool m_bIntegrityCheck;
    JsonNode? _versionJson;
    string m_webRequestError = "";
    bool _successDownloadLastedManifest;

    protected virtual bool IsDownloading => VersionCheckStatus == VersionStatus.Downloading;

    protected bool HasFailed => BuildCheckStatus == BuildStatus.Error || VersionCheckStatus == VersionStatus.Error;

    /// <summary>Starts a check, unless a download runs or the last result is young: then that one stands.</summary>
    /// <param name="bIntegrityCheck">Also reads all files that are here.</param>
    public virtual void CheckVersion(List<string> lstVariants, bool bIntegrityCheck)
    {
        if (BuildCheckStatus != BuildStatus.Unchecked && VersionCheckStatus != VersionStatus.Unchecked && !IsCheckDue())
        {
            return;
        }

        DebugLog("Version Check 1");
        m_dtNextVersionCheckTime = ZVCSynchronizedTime.DeviceClock() + CheckInterval;
        m_bIntegrityCheck = bIntegrityCheck;
        (BuildCheckStatus, VersionCheckStatus) = (BuildStatus.Unchecked, VersionStatus.Unchecked);
        DebugLog("Version Check Imple");
        CheckVersionImpl(lstVariants);
    }

    /// <summary>The server is known to have other data than at the last check, so that its result counts no longer.</summary>
    public void ForgetCheck() => m_dtNextVersionCheckTime = DateTime.MinValue;

    protected abstract void CheckVersionImpl(List<string> lstVariants);

    /// <summary>Each result of a check comes through here.</summary>
    protected void CheckVersionImplAfterProcess(BuildStatus buildStatus, VersionStatus versionStatus, string ErrorCode)
    {
        ErrorString = ErrorCode;
        (BuildCheckStatus, VersionCheckStatus) = (buildStatus, versionStatus);
        onVersionCheckResult?.Invoke(buildStatus, versionStatus, ErrorCode);
    }

    protected void FailCheck(string error) => CheckVersionImplAfterProcess(BuildStatus.Error, VersionStatus.Error, error);

    /// <summary>Runs a routine whose fault must reach the player.</summary>
    protected void StartWatched(IEnumerator routine, Action<string> onFault) => StartRoutine(Watch(routine, onFault));

    /// <summary>For routines: lists what of one set has to be downloaded, and deletes what no release needs any more.</summary>
    protected IEnumerator DownloadListCheck(List<string> variantList, bool extra)
    {
        yield return DownloadAppVersion(extra);
        if (HasFailed || BuildCheckStatus == BuildStatus.RequireAppUpdate)
        {
            DebugLog($"[extra:{extra}] Fail DownloadAppVersion");
            yield break;
        }

        DebugLog($"[extra:{extra}][LocalDownloadPath:{LocalDownloadPath}] DownLoader Init Finished, Starting download patchInfo");
        yield return DownloadLastedManifest(extra);
        if (!_successDownloadLastedManifest)
        {
            yield break;
        }

        yield return GetDownloadFiles(variantList, extra);
        if (PatchManifestManager.CleanUpFiles(extra))
        {
            yield break;
        }

        DebugLog($"[extra:{extra}] Fail CleanUpFiles ");
        FailCheck(ZVCStringTable.GetString("SI_DP_PATCHER_FAIL_PATCHDATA"));
    }

    /// <summary>Ends the check. A failed one keeps the error of the step that failed.</summary>
    protected void OnEndCheck()
    {
        if (!HasFailed)
        {
            var isComplete = _filesToDownload.Count + _extraFilesToDownload.Count == 0;
            CheckVersionImplAfterProcess(BuildCheckStatus, isComplete ? VersionStatus.UpToDate : VersionStatus.RequireDownload, "");
        }
    }

    protected void ClearFileDownloadContainer()
    {
        _filesToDownload.Clear();
        _extraFilesToDownload.Clear();
        _totalBytesToDownload = 0;
    }

    /// <summary>A full build of another version brings its own files: the old downloads are of no use.</summary>
    protected void FullBuildCheck()
    {
        if (!ZVCDefineManager.DEFINE_FULL_BUILD)
        {
            return;
        }

        var stored = StoredSettings.Store.GetString(FullBuildVersionKey);
        DebugLog($"[ZVC_FULL_BUILD_VERSION:{stored}][ApplicationVersion:{AppVersion.Text}]");
        if (stored == AppVersion.Text)
        {
            return;
        }

        DebugLog("Change FullBuildVersion");
        if (Directory.Exists(LocalDownloadPath))
        {
            DebugLog($"Delete _ {LocalDownloadPath}");
            Directory.Delete(LocalDownloadPath, recursive: true);
        }

        StoredSettings.Store.SetString(FullBuildVersionKey, AppVersion.Text);
    }

    /// <summary>Programs that keep their downloads beside them have no use for those in the player's folder.</summary>
    protected void CleanUpPcExtraPath()
    {
        if (ExtraLocalDownloadPath.Length == 0)
        {
            DebugLog("ExtraLocalDownloadPath is null or empty");
            return;
        }

        if (!ZVCDefineManager.DEFINE_PC_EXTRA_DOWNLOAD_IN_EXE_FOLDER)
        {
            return;
        }

        foreach (var name in (string[])["Assetbundles", "Replay"])
        {
            var folder = Path.Combine(StartOptions.Current.DataFolder, name);
            if (!Directory.Exists(folder))
            {
                continue;
            }

            DebugLog("Delete PC ExtraPath : " + folder);
            Directory.Delete(folder, recursive: true);
        }
    }

    internal static int RandomNumber() => Random.Shared.Next(1_000_000, 8_000_000);

    IEnumerator Watch(IEnumerator routine, Action<string> onFault)
    {
        var watched = this.StartRoutine<bool>(routine, out var running);
        yield return running;
        if (watched.Fault is not { } fault)
        {
            yield break;
        }

        ErrorLog(fault.Message);
        onFault(fault.Message);
    }

    bool IsCheckDue()
    {
        if (VersionCheckStatus == VersionStatus.RequireDownload && DownloadStatus == PatchDownloadStatus.Downloading)
        {
            VersionCheckStatus = VersionStatus.Downloading;
        }

        if (IsDownloading)
        {
            WarnLog("Skip VersionCheck : already downloading");
            return false;
        }

        // A failed check is repeated at once: the network may be back.
        if (HasFailed || ZVCSynchronizedTime.DeviceClock() >= m_dtNextVersionCheckTime)
        {
            return true;
        }

        WarnLog("Skip VersionCheck");
        return false;
    }
}
