using System.Collections;

namespace Veltrane.Client;

// A lost connection comes back by itself: a countdown, a look whether program and data are still the newest, and a reconnect.
public sealed partial class ZVCScenManager
{
    public const float NoConnectCheck = -1;

    float m_enableConnectCheckTime = NoConnectCheck;
    bool m_bVersionCheckRunning;

    /// <summary>Seconds left, past all rules of <see cref="SetAppEnableConnectCheckTime"/>.</summary>
    public float m_fAppEnableConnectCheckTime
    {
        get => m_enableConnectCheckTime;
        set => m_enableConnectCheckTime = value;
    }

    /// <summary>Arms the check, or disarms it with <see cref="NoConnectCheck"/>. A check that is due earlier stays, unless forced.</summary>
    public void SetAppEnableConnectCheckTime(float fTime, bool bForce = false)
    {
        if (fTime == NoConnectCheck || bForce || m_enableConnectCheckTime <= 0 || fTime < m_enableConnectCheckTime)
        {
            m_enableConnectCheckTime = fTime;
        }
    }

    /// <summary>Asks whether program and data are up to date, and goes on only then.</summary>
    public void VersionCheck(Action? onSuccess)
    {
        if (m_bVersionCheckRunning)
        {
            return;
        }

        if (!DeviceNetwork.IsReachable)
        {
            ZVCPopupOKCancel.OpenOKBox(
                ZVCUtilString.GET_STRING_PATCHER_WARNING,
                ZVCUtilString.GET_STRING_DECONNECT_INTERNET,
                () => ScenChangeFade(ZVM_SCEN_ID.NSI_LOGIN)
            );
        }

        if (ZVCPatchDownloader.Instance is not { ProloguePlay: false } downloader)
        {
            onSuccess?.Invoke();
            return;
        }

        StartRoutine(VersionCheckProcess(downloader, onSuccess));
    }

    void AppEnableConnectCheck()
    {
        if (m_enableConnectCheckTime <= 0)
        {
            return;
        }

        // There only the player signs in, with what the launcher has given him.
        if (ZVCDefineManager.DEFINE_MV_PC && GetNowScenID() == ZVM_SCEN_ID.NSI_LOGIN)
        {
            m_enableConnectCheckTime = NoConnectCheck;
            Prompts.Tell("SI_DP_DECONNECT_AND_GO_TITLE");
            return;
        }

        m_enableConnectCheckTime -= Time.Delta;
        if (m_enableConnectCheckTime > 0)
        {
            return;
        }

        Log.Info("[AppEnableConnectCheck] VersionCheck");
        m_enableConnectCheckTime = NoConnectCheck;
        VersionCheck(m_ZVCConnectGame.Reconnect);
    }

    IEnumerator VersionCheckProcess(ZVCPatchDownloader downloader, Action? onSuccess)
    {
        ZVMPopUpBox.OpenWaitBox();
        m_bVersionCheckRunning = true;
        Log.Debug("Checking Assetbundle Version");
        downloader.CheckVersion([.. AssetBundleManager.ActiveVariants], false);
        while (downloader.BuildCheckStatus == ZVCPatchDownloader.BuildStatus.Unchecked)
        {
            yield return null;
        }

        switch (downloader.BuildCheckStatus)
        {
            case ZVCPatchDownloader.BuildStatus.UpdateAvailable:
                ZVMPopUpBox.CloseWaitBox();
                yield return OfferUpdate(onSuccess);
                yield break;
            case ZVCPatchDownloader.BuildStatus.RequireAppUpdate:
                EndVersionCheck();
                ShowAppUpdate();
                yield break;
        }

        while (downloader.VersionCheckStatus == ZVCPatchDownloader.VersionStatus.Unchecked)
        {
            yield return null;
        }

        EndVersionCheck();
        if (downloader.VersionCheckStatus == ZVCPatchDownloader.VersionStatus.Error)
        {
            // Nobody answers. What is here was right the last time, and the sign-in compares the versions once more.
            downloader.SetUpdatedForSkipPatch();
            downloader.ForgetCheck();
        }

        if (downloader.VersionCheckStatus == ZVCPatchDownloader.VersionStatus.UpToDate)
        {
            onSuccess?.Invoke();
        }
        else
        {
            ShowBundleUpdate(false);
        }
    }

    void EndVersionCheck()
    {
        ZVMPopUpBox.CloseWaitBox();
        m_bVersionCheckRunning = false;
    }

    /// <summary>
    /// The check counts as running until the player has chosen. Another box may take the place of the question: then nobody chooses, and
    /// the next loss of the connection begins a new check.
    /// </summary>
    IEnumerator OfferUpdate(Action? onSuccess)
    {
        Action? choice = null;
        Prompts.Ask("SI_DP_PATCHER_CAN_UPDATE", () => choice = MoveToMarket, () => choice = onSuccess);
        while (choice is null && ZVCPopupOKCancel.isOpen())
        {
            yield return null;
        }

        m_bVersionCheckRunning = false;
        choice?.Invoke();
    }
}
