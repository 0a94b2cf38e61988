using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

// Results of calls and their words.
public abstract partial class ZVCPublisherModule
{
    /// <summary>Shows the player anything but success.</summary>
    /// <param name="popupMessage">As a banner that waits for nobody; the callback is then not called.</param>
    public static bool CheckError(
        ZVC_PUBLISHER_RESULT_CODE errorCode,
        string? additionalError,
        bool bCloseWaitBox = true,
        ZVCPopupOKCancel.OnButton? onOkButton = null,
        bool popupMessage = false
    )
    {
        if (bCloseWaitBox)
        {
            ZVMPopUpBox.CloseWaitBox();
        }

        if (errorCode == NPRC_OK)
        {
            return true;
        }

        Log.Warn($"Publisher Error Code : {errorCode}");
        if (PassErrorPopup(errorCode))
        {
            onOkButton?.Invoke();
        }
        else if (popupMessage)
        {
            ZVCPopupMessageManager.AddPopupMessage(GetErrorMessage(errorCode, additionalError));
        }
        else
        {
            ZVCPopupOKCancel.OpenOKBox(errorCode, additionalError, onOkButton);
        }

        return false;
    }

    /// <summary>Results that are no success, but that show the player no error either.</summary>
    public static bool PassErrorPopup(ZVC_PUBLISHER_RESULT_CODE resultCode) =>
        resultCode
            is NPRC_AUTH_CHANGEACCOUNT_SUCCESS_ACCOUNT_CHANGED
                or NPRC_AUTH_CHANGEACCOUNT_SUCCESS_GUEST_SYNC
                or NPRC_AUTH_CHANGEACCOUNT_SUCCESS_QUIT
                or NPRC_NOTICE_NO_SHOW;

    public static string GetErrorMessage(ZVC_PUBLISHER_RESULT_CODE errorCode, string? additionalError = null)
    {
        var text = ErrorTexts.Find(errorCode.ToString());
        var number = ErrorTexts.ShowsNames ? $"P{(int)errorCode} {errorCode}" : $"P{(int)errorCode}";
        return $"{text}\n({number})" + (string.IsNullOrEmpty(additionalError) ? "" : $"({additionalError})");
    }
}
