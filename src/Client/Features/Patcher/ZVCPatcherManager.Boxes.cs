using System.Collections;
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

// What the boot and the patcher tell the player, and what they ask.
public sealed partial class ZVCPatcherManager
{
    /// <summary>The boot ends here; OK ends the program.</summary>
    public void ShowError(string error)
    {
        if (ZVCDefineManager.DEFINE_USE_CHEAT || !ZVCDefineManager.DEFINE_SERVICE)
        {
            error += $"\nNationTag: {ZVMContentsVersionManager.GetCountryTag()}";
        }

        OpenFatalBox(error);
        StopAllRoutines();
    }

    public void ShowError(Exception exception)
    {
        Log.Error(exception.ToString());
        if (m_currentPatcherState < PATCHER_STATE.LoadPatcherString)
        {
            LoadStrings(ZVCGameOptionData.LoadLanguageCode(ZVM_NATIONAL_CODE.NNC_KOREA));
        }

        ShowError(exception is HttpRequestException { StatusCode: { } status } ? $"{(int)status} : {status}" : exception.Message);
    }

    public void ShowUpdate()
    {
        StopAllRoutines();
        ZVCPopupOKCancel.OpenOKBoxByStringID("SI_DP_PATCHER_NOTICE", "SI_DP_PATCHER_NEED_UPDATE", MoveToMarket);
    }

    public void MoveToMarket() => ZVCPublisherModule.MoveToMarket();

    /// <summary>For routines: ends when the player has confirmed.</summary>
    public IEnumerator WaitForOKBox(string title, string text, string okButtonStr = "")
    {
        var isOpen = true;
        ZVCPopupOKCancel.OpenOKBox(title, text, () => isOpen = false, okButtonStr);
        while (isOpen)
        {
            yield return null;
        }
    }

    /// <summary>For routines: ends when the player has chosen.</summary>
    public IEnumerator WaitForOKCancel(string title, string text, string okButtonStr, string cancelButtonStr, Action? onOK)
    {
        var isOpen = true;
        ZVCPopupOKCancel.OpenOKCancelBox(
            title,
            text,
            () =>
            {
                onOK?.Invoke();
                isOpen = false;
            },
            () => isOpen = false,
            okButtonStr,
            cancelButtonStr
        );
        while (isOpen)
        {
            yield return null;
            if (isOpen && Input.IsReleased(Key.Escape))
            {
                ZVCPopupOKCancel.PressBackButton();
            }
        }
    }

    /// <summary>Shows that the login server is being asked for its tags.</summary>
    public void ShowRequestTimer(bool bShow)
    {
        m_ZVM_UI_WAIT?.SetActive(bShow);
        m_ZVM_UI_TAG_REQUEST_NOTICE?.SetActive(bShow);
        m_TagListRequestMsg?.Object.Hide();
        if (ZVCConnectionInfo.s_LoginFailMsg.Length > 0)
        {
            ShowLoginMsg(ZVCConnectionInfo.s_LoginFailMsg);
        }
        else if (bShow && !isLoginMsgRequested)
        {
            StartRoutine(UpdateLoginMsg());
        }
    }

    static void OpenFatalBox(string text)
    {
        StartOptions.Current.Report?.Invoke(text);
        ZVCPopupOKCancel.OpenOKBox(ZVCStringTable.GetString("SI_DP_PATCHER_ERROR"), text, App.Quit);
    }

    bool CheckCanStartPatch()
    {
        if (m_ZVCPatcher is null)
        {
            OpenFatalBox("Patcher object is null");
            return false;
        }

        switch (m_eResultCode)
        {
            case NPRC_OK:
                return true;
            // Without the server's tags the data is brought up to date all the same; the main scene then only allows a sign-in.
            case NPRC_SERVERINFO_FAIL_FETCH_TAG:
                ChooseVariants();
                return true;
            default:
                OpenFatalBox(
                    ZVCStringTable.GetString(
                        m_eResultCode switch
                        {
                            NPRC_SERVERINFO_FAIL_FETCH_DOWNLOAD_ADDRESS => "SI_DP_PATCHER_ERROR_DOWNLOAD_ADDRESS_FETCH_FAILED",
                            NPRC_STEAM_INITIALIZE_FAIL => "SI_DP_PATCHER_FAIL_STEAM_INITIALIZE",
                            _ => "SI_DP_PATCHER_ERROR_SERVER_INFO_UPDATE_FAILED",
                        }
                    )
                );
                return false;
        }
    }

    /// <summary>True when this version of the program may not go on.</summary>
    bool ProcessPcForceVersionUp()
    {
        if (ZVCDownloadConfig.s_vecAllowedVersion is not { Count: > 0 } allowed || allowed.Contains(AppVersion.Text))
        {
            return false;
        }

        m_ZVCPatcher?.Object.Show();
        OpenFatalBox(
            ZVCStringTable.GetString(
                ZVCPublisherModule.IsPirrekPublished() ? "SI_DP_PATCHER_PC_NEW_APP_AVAILABLE_PIRREK" : "SI_DP_PATCHER_NEED_UPDATE"
            )
        );
        return true;
    }
}
