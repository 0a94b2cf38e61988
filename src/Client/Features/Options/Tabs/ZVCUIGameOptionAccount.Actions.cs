/*
 * Carries out what the buttons of the account tab ask for: pages, popups, coupons, linking,
 * withdrawal and logout. Where the publisher module has to answer, a callback is handed over and
 * the result code decides between a message, a logout and a return to the login scene. A logout
 * runs from Logout to OnLogoutComplete and reaches MoveToLogin only once CheckError has returned
 * true. The methods are static and keep no state of their own.
 */
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

public sealed partial class ZVCUIGameOptionAccount
{
    /// <summary>
    /// Both connections are reset before the scene changes, so the login scene does not start on
    /// those of the account just left. Without a scene manager nothing happens.
    /// </summary>
    public static void MoveToLogin()
    {
        var scenes = ZVCScenManager.GetScenManager();
        scenes?.GetConnectLogin().ResetConnection();
        scenes?.GetConnectGame().ResetConnection();
        scenes?.ScenChangeFade(ZVM_SCEN_ID.NSI_LOGIN, bForce: true);
    }

    static void OnClickAnnouncement()
    {
        ZVCUIGameOption.CheckInstanceAndClose();
        ZVCUINews.Instance?.SetDataAndOpen(eNewsFilterType.NOTICE);
    }

    static void OnClickServiceCenter() => Notice.OpenCustomerCenter(OnCustomerCenter);

    static void OnClickCommunity() => Notice.OpenCommunity(null);

    static void OnClickQnA() => Notice.OpenQnA(null);

    static void OnClickGuide() => ZVCUIPopUpGuide.Instance?.Open("", 0);

    static void OnClickGameGradeCheck() => ZVCPopupGameGradeCheck.Instance?.Open();

    static void OnClickResourceDivision() => ZVCPopupResourceDivision.Instance?.Open();

    static void OnClickSyncAccount() => Auth.ChangeAccount(AfterChangeAccount, syncAccount: true);

    /// <summary>
    /// The publisher's own coupon page goes first. Otherwise the game's popup opens and is given
    /// the method that sends the entered code.
    /// </summary>
    static void OnClickCouponPopup()
    {
        if (Marketing.IsUseSelfCouponPopup())
        {
            Marketing.OpenCoupon();
        }
        else
        {
            ZVCPopupCoupon.Instance?.Open(Marketing.SendUseCouponReqToVTServer);
        }
    }

    static void OnClickBugReport()
    {
        // Asked again at the click, because the button's visibility dates from the last
        // SetContent.
        if (ZVCReportManager.IsReportOpened())
        {
            ZVCPopupBugReport.Instance?.Open();
        }
    }

    static void OnClickAccountLink()
    {
        if (Auth.IsGuest())
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_GUEST_ACCOUNT);
        }
        else
        {
            ZVCAccountLinkMgr.StartLinkProcess();
        }
    }

    /// <summary>
    /// Only a guest in a DEFINE_TL_GB edition gets the INSTANT text; the step after the warning is
    /// the same for both.
    /// </summary>
    static void OnClickWithdrawal() =>
        Prompts.WarnForGood(
            ZVCDefineManager.DEFINE_TL_GB && Auth.IsGuest() ? "SI_DP_OPTION_DROPOUT_WARNING_INSTANT" : "SI_DP_OPTION_DROPOUT_WARNING",
            static () => ZVCUIAccountWithdrawCheckPopup.Instance?.OpenUI()
        );

    /// <summary>
    /// A battle blocks the logout before any question is asked. Otherwise Logout runs only from the
    /// prompt.
    /// </summary>
    static void OnClickLogoutButton()
    {
        if (ZVCScenManager.IsInBattle)
        {
            ZVCPopupOKCancel.OpenOKBoxByStringID("SI_DP_WARNING", "SI_DP_OPTION_CANNOT_LOG_OUT_WHEN_IN_GAME_BATTLE");
        }
        else
        {
            Prompts.Warn("SI_DP_OPTION_LOGOUT_REQ", Logout);
        }
    }

    static void Logout()
    {
        ZVMPopUpBox.OpenWaitBox();
        Auth.Logout(OnLogoutComplete);
    }

    static void OnLogoutComplete(ZVC_PUBLISHER_RESULT_CODE result, string? text)
    {
        if (CheckError(result, text))
        {
            // MoveToLogin is handed to the message instead of being called here, so the success
            // text comes before the scene change.
            Prompts.Tell("SI_DP_QOB_LOGOUT_SUCCESS", MoveToLogin);
        }
    }

    /// <summary>
    /// Sorts the outcomes by what they mean for the session: it goes on, it belongs to another
    /// account, or it has to be opened anew. A result not listed is passed over without a message.
    /// </summary>
    static void AfterChangeAccount(ZVC_PUBLISHER_RESULT_CODE result, string? _)
    {
        switch (result)
        {
            case NPRC_OK or NPRC_AUTH_CHANGEACCOUNT_SUCCESS_GUEST_SYNC:
                Prompts.Tell("SI_DP_CHANGEACCOUNT_SUCCESS_GUEST_SYNC");
                break;
            case NPRC_AUTH_CHANGEACCOUNT_SUCCESS_ACCOUNT_CHANGED:
                MoveToLogin();
                break;
            case NPRC_AUTH_CHANGEACCOUNT_FAIL_GUEST_ALREADY_MAPPED:
                Prompts.Tell("SI_DP_CHANGEACCOUNT_FAIL_GUEST_ALREADY_MAPPED");
                break;
            case NPRC_AUTH_CHANGEACCOUNT_FAIL_NO_CHANGEABLE:
                Prompts.Tell("SI_DP_QOB_SYNC_ACCOUNT_FAIL");
                break;
            // The link succeeded but needs a new login, so the message leads into the full Logout
            // path and not straight to MoveToLogin.
            case NPRC_AUTH_CHANGEACCOUNT_SUCCESS_GUEST_SYNC_RELOGIN:
                Prompts.Tell("SI_DP_CHANGEACCOUNT_SUCCESS_GUEST_SYNC_LOGOUT", Logout);
                break;
        }
    }

    static void OnCustomerCenter(ZVC_PUBLISHER_RESULT_CODE result, string? _)
    {
        switch (result)
        {
            case NPRC_OK:
                break;
            // Both results change the account behind the session, so the player has to sign in
            // again.
            case NPRC_ACCOUNT_DATA_RESTORE_SUCCESS or NPRC_ACCOUNT_USER_QUIT_SUCCESS:
                MoveToLogin();
                break;
            case NPRC_ACCOUNT_DATA_RESTORE_FAIL:
                // TellText takes a finished text, needed here because the publisher's last error
                // is appended; Tell takes a string id.
                Prompts.TellText($"{Text("SI_DP_QOB_GUEST_ACCOUT_RESTORE_FAIL")}\n{LastError}");
                break;
            default:
                Prompts.Tell(result.ToString());
                break;
        }
    }
}
