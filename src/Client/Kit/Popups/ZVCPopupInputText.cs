namespace Veltrane.Client;

/// <summary>Asks the player for a short text.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_INPUT_TEXT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupInputText : Popup<ZVCPopupInputText>
{
    OnButton? dOnOKButton;
    OnButton? dOnCancelButton;

    public Label m_lbTitle = null!;
    public Label m_lbContent = null!;
    public PointerTriggers m_etBG = null!;
    public InputField m_IFText = null!;
    public ZVCUIComStateButton m_cbtnOKCancel_OK = null!;
    public ZVCUIComStateButton m_cbtnOKCancel_Cancel = null!;
    public Label m_lbBtnOKCancel_OK = null!;
    public Label m_lbBtnOKCancel_Cancel = null!;

    public delegate void OnButton(string text);

    public override string MenuName => "확인/취소 팝업";

    public static bool isOpen() => IsInstanceOpen;

    /// <summary>Above the other popups, or above everything on the front canvas.</summary>
    public static void SetOnTop(bool bOverDevConsle = false)
    {
        if (bOverDevConsle)
        {
            LoadedInstance?.Object.SetParent(ZVCUIManager.UIFrontCanvasSafeRectTransform, keepWorld: false);
        }

        LoadedInstance?.Object.MakeLast();
    }

    /// <param name="guide">Stands in the field while it is empty.</param>
    public void OpenOKCancelBox(string title, string content, string guide, OnButton? onOK, OnButton? onCancel, bool bDev, int MaxCharCount)
    {
        OpenOKCancelBox(title, content, guide, onOK, onCancel, "", "", MaxCharCount);
        if (bDev)
        {
            SetOnTop(bOverDevConsle: true);
        }
    }

    public void OpenOKCancelBoxbyStringID(string title, string content, string guide, OnButton? onOK, OnButton? onCancel, int MaxCharCount)
    {
        static string Text(string key) => ZVCStringTable.GetString(key);
        OpenOKCancelBox(Text(title), Text(content), Text(guide), onOK, onCancel, "", "", MaxCharCount);
    }

    public void OpenOKCancelBox(
        string title,
        string content,
        string guide,
        OnButton? onOK,
        OnButton? onCancel,
        string okText,
        string cancelText,
        int MaxCharCount
    )
    {
        (dOnOKButton, dOnCancelButton) = (onOK, onCancel);
        m_IFText.Text = "";
        m_IFText.CharacterLimit = MaxCharCount;
        SetLabelText(m_IFText.Placeholder, guide);
        SetLabelText(m_lbTitle, title);
        SetLabelText(m_lbContent, content);
        SetLabelText(m_lbBtnOKCancel_OK, okText.Length > 0 ? okText : ZVCUtilString.GET_STRING_CONFIRM);
        SetLabelText(m_lbBtnOKCancel_Cancel, cancelText.Length > 0 ? cancelText : ZVCUtilString.GET_STRING_CANCEL);
        if (!IsOpen)
        {
            UIOpened();
        }

        m_IFText.Activate();
    }

    public void ClosePopupBox() => Close();

    public override void OnBackButton() => OnCancel();

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_cbtnOKCancel_OK, OnOK);
        ZVCUtil.SetHotkey(m_cbtnOKCancel_OK, HotkeyEventType.Confirm, this);
        ZVCUtil.SetBindFunction(m_cbtnOKCancel_Cancel, OnCancel);
        ZVCUtil.SetEventTriggerDelegate(m_etBG, OnCancel);
        m_IFText.EditEnded.Add(OnTextChanged);
    }

    void OnOK()
    {
        // Enter arrives twice: from the field, and as the button's hotkey.
        if (!IsOpen)
        {
            return;
        }

        Close();
        if (ZVCFilterManager.CheckBadChat(m_IFText.Text) is { Length: > 0 } text)
        {
            dOnOKButton?.Invoke(text);
        }
    }

    void OnCancel()
    {
        Close();
        dOnCancelButton?.Invoke(m_IFText.Text);
    }

    void OnTextChanged(string text)
    {
        m_IFText.Text = ZVCFilterManager.CheckBadChat(text);
        if (!ZVCInputManager.IsChatSubmitEnter())
        {
            return;
        }

        if (!m_cbtnOKCancel_OK.m_bLock)
        {
            OnOK();
        }

        Selection.Set(null);
    }
}
