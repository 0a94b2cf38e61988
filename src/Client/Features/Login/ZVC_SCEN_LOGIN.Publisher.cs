using System.Collections;
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

// The way through the publisher's module, before the game's own sign-in.
public sealed partial class ZVC_SCEN_LOGIN
{
    const float SecondsUntilNotice = 0.5f;

    bool m_bAccountRestored;
    bool m_bFirstSuccessLoginToPublisher = true;

    void StartPublisher()
    {
        switch (InitState)
        {
            case ePublisherInitState.NotInitialized:
                TryInitPublisher();
                break;
            case ePublisherInitState.Maintanance:
                TellMaintenance();
                break;
            case ePublisherInitState.Initialized:
                ZVCPublisherModule.DoAfterLogout();
                TryLoginToPublisher();
                break;
        }
    }

    void TryInitPublisher()
    {
        ZVMPopUpBox.OpenWaitBox();
        InitInstance(OnInitComplete);
    }

    void OnInitComplete(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        ZVMPopUpBox.CloseWaitBox();
        switch (resultCode)
        {
            case NPRC_OK:
                TryLoginToPublisher();
                break;
            case NPRC_MAINTENANCE:
                TellMaintenance();
                break;
            case NPRC_STEAM_INITIALIZE_FAIL:
                Prompts.TellText(ZVCPacketHandlers.GetErrorMessage(ZVM_ERROR_CODE.NEC_FAIL_STEAM_INITIALIZE), ZVCMain.QuitGame);
                break;
            default:
                ZVCPopupOKCancel.OpenOKBox(
                    resultCode,
                    additionalError,
                    TryInitPublisher,
                    ZVCStringTable.GetString("SI_DP_QOB_RE_TRY_TITLE")
                );
                break;
        }
    }

    void TryLoginToPublisher()
    {
        Log.Debug("TryLoginToPublisher");
        ZVMPopUpBox.OpenWaitBox();
        Auth.LoginToPublisher(OnLoginToPublisherComplete);
    }

    void OnLoginToPublisherComplete(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        Log.Debug("OnLoginToPublisherComplete");
        ZVMPopUpBox.CloseWaitBox();
        switch (resultCode)
        {
            case NPRC_MAINTENANCE:
                TellMaintenance();
                return;
            case NPRC_TIMEOUT:
                Log.Debug("Login TimeOut. Can be normal state : skip error popup");
                return;
            case NPRC_AUTH_LOGIN_QUIT_USER:
                ZVMPopUpBox.OpenWaitBox();
                Auth.TryRestoreQuitUser(OnQuitUserRestore);
                return;
            case NPRC_AUTH_LOGIN_USER_RESOLVE_REQUIRED:
                ZVMPopUpBox.OpenWaitBox();
                Auth.TryResolveUser(OnSyncResolve);
                return;
            case NPRC_OK:
                Permission.RequestAppTrackingPermission();
                break;
            default:
                ZVCPopupOKCancel.OpenOKBox(resultCode, additionalError);
                break;
        }

        LoginViewerUI?.AfterLoginToPublisherCompleted(resultCode, additionalError);
        OpenNoticeOnce();
    }

    void OnQuitUserRestore(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        if (!CheckError(resultCode, additionalError, onOkButton: ReturnLogin))
        {
            return;
        }

        m_bAccountRestored = true;
        TryLoginToPublisher();
    }

    void OnSyncResolve(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        if (CheckError(resultCode, additionalError, onOkButton: ReturnLogin))
        {
            TryLoginToPublisher();
        }
    }

    static void ReturnLogin()
    {
        ZVMPopUpBox.CloseWaitBox();
        ZVCPacketHandlersLobby.MoveToLogin();
    }

    static void TellMaintenance() => Notice.NotifyMainenance(static (_, _) => App.Quit());

    /// <summary>The first answer of the run decides, a bad one too.</summary>
    void OpenNoticeOnce()
    {
        if (!m_bFirstSuccessLoginToPublisher)
        {
            return;
        }

        m_bFirstSuccessLoginToPublisher = false;
        if (LoginViewerUI is { IsDestroyed: false } viewer && Notice.CheckOpenNoticeWhenFirstLoginSuccess())
        {
            viewer.Object.Show();
            viewer.StartRoutine(DelayedOpenNotice());
        }
    }

    static IEnumerator DelayedOpenNotice()
    {
        ZVMPopUpBox.OpenWaitBox();
        yield return Wait.Seconds(SecondsUntilNotice);
        Statistics.LogClientAction(ZVCPMStatistics.eClientAction.Login_ShowNotice);
        Notice.OpenNotice(
            static (_, _) =>
            {
                ZVMPopUpBox.CloseWaitBox();
                Auth.OpenCertification();
            }
        );
    }
}
