using System.Numerics;

namespace Veltrane.Client;

public sealed partial class ZVCPopupOKCancel
{
    public static bool isOpen() => m_Popup is { IsDestroyed: false, IsOpen: true };

    /// <summary>For the patch scene, where no manager of the UI hands keys on.</summary>
    public static void PressBackButton() => m_Popup?.OnBackButton();

    public static void ClosePopupBox() => m_Popup?.Close();

    public static void OpenOKBox(string title, string content, OnButton? onOkButton = null, string okButtonStr = "") =>
        m_Popup?.OpenOK(title, content, onOkButton, okButtonStr);

    public static void OpenOKBox(ZVM_ERROR_CODE errorCode, OnButton? onOkButton = null, string okButtonStr = "") =>
        OpenOKBox(ZVCUtilString.GET_STRING_ERROR, ZVCPacketHandlers.GetErrorMessage(errorCode), onOkButton, okButtonStr);

    public static void OpenOKBoxByStringID(string titleID, string contentID, OnButton? onOkButton = null) =>
        OpenOKBox(ZVCStringTable.GetString(titleID), ZVCStringTable.GetString(contentID), onOkButton);

    /// <param name="bDev">Above all layers, for the developer's console.</param>
    public static void OpenOKCancelBox(
        string title,
        string content,
        OnButton? onOkButton,
        OnButton? onCancelButton = null,
        bool bDev = false
    )
    {
        OpenOKCancelBox(title, content, onOkButton, onCancelButton, "", "");
        if (bDev && m_Popup?.Object is { } box && World.Find(ZVCUIManager.FrontPanel) is { } front)
        {
            box.SetParent(front, keepWorld: false);
            box.LocalPosition = Vector3.Zero;
            box.LocalScale = Vector3.One;
        }
    }

    /// <param name="bUseRed">For what cannot be undone.</param>
    public static void OpenOKCancelBox(
        string title,
        string content,
        OnButton? onOkButton,
        OnButton? onCancelButton,
        string okButtonStr,
        string cancelButtonStr = "",
        bool bUseRed = false
    ) => m_Popup?.OpenOKCancel(title, content, onOkButton, onCancelButton, okButtonStr, cancelButtonStr, bUseRed);

    public static void OpenOKCancelBoxbyStringID(string titleID, string contentID, OnButton? onOkButton, OnButton? onCancelButton = null) =>
        OpenOKCancelBox(ZVCStringTable.GetString(titleID), ZVCStringTable.GetString(contentID), onOkButton, onCancelButton);

    /// <summary>Opens a box that answers itself after some seconds.</summary>
    public static void OpenOKTimerBox(
        string title,
        string content,
        OnButton? onOkButton,
        float endTime,
        string okButtonStr = "",
        string timerTextStringID = ""
    )
    {
        OpenOKBox(title, content, onOkButton, okButtonStr);
        m_Popup?.StartCountdown(endTime, timerTextStringID);
    }

    public static void OpenOKCancelTimerBox(
        string title,
        string content,
        OnButton? onOkButton,
        OnButton? onCancelButton,
        float endTime,
        string timerTextStringID = "",
        string okButtonStr = "",
        string cancelButtonStr = ""
    )
    {
        OpenOKCancelBox(title, content, onOkButton, onCancelButton, okButtonStr, cancelButtonStr);
        m_Popup?.StartCountdown(endTime, timerTextStringID);
    }

    /// <inheritdoc cref="ZVCUIManager.MoveToFront"/>
    public static void SetOnTop(bool bOverDevConsle = false) => ZVCUIManager.MoveToFront(m_Popup?.Object, bOverDevConsle);

    void OpenOK(string title, string content, OnButton? onOkButton, string okButtonStr)
    {
        Fill(eOpenType.OK, title, content, onOkButton, null);
        SetLabelText(m_lbBtnOK_OK, ConfirmText(okButtonStr));
        UIOpened();
    }

    void OpenOKCancel(
        string title,
        string content,
        OnButton? onOkButton,
        OnButton? onCancelButton,
        string okButtonStr,
        string cancelButtonStr,
        bool bUseRed
    )
    {
        Fill(eOpenType.OKCancel, title, content, onOkButton, onCancelButton);
        SetGameobjectActive(m_cbtnOKCancel_OK, !bUseRed);
        SetGameobjectActive(m_cbtnOKCancel_Red, bUseRed);
        SetLabelText(bUseRed ? m_lbBtnOKCancel_Red : m_lbBtnOKCancel_OK, ConfirmText(okButtonStr));
        SetLabelText(m_lbBtnOKCancel_Cancel, cancelButtonStr.Length > 0 ? cancelButtonStr : ZVCUtilString.GET_STRING_CANCEL_BY_ALL_SEARCH);
        UIOpened();
    }

    void Fill(eOpenType type, string title, string content, OnButton? onOkButton, OnButton? onCancelButton)
    {
        Close();
        m_Type = type;
        (dOnOKButton, dOnCancelButton) = (onOkButton, onCancelButton);
        m_ZVCUIOpenAnimator?.PlayOpenAni();
        ZVCUtil.SetEventTriggerDelegate(m_etBG, OnBackButton);
        SetLabelText(m_lbTitle, title);
        SetLabelText(m_lbContent, content);
        SetGameobjectActive(m_lbTimerText, false);
        SetGameobjectActive(m_objRootOkBox, type == eOpenType.OK);
        SetGameobjectActive(m_objRootOkCancelBox, type == eOpenType.OKCancel);
    }

    void StartCountdown(float seconds, string textID) => (m_endTimer, m_endTimerTextStringID) = (seconds, textID);

    static string ConfirmText(string given) => given.Length > 0 ? given : ZVCUtilString.GET_STRING_CONFIRM_BY_ALL_SEARCH;
}
