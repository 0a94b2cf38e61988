namespace Veltrane.Client;

/// <summary>An invitation to a match between friends: the guest's question, or the host's waiting. It ends by itself.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_POPUP_GAUNTLET_INVITE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGauntletInvite : Popup<ZVCPopupGauntletInvite>
{
    public Label m_lbContent = null!;
    public Label m_lbTimerText = null!;
    public ZVCUIGauntletFriendSlot m_gauntletFriendSlot = null!;
    public ZVCUIGauntletCustomOption m_customOption = null!;
    public PointerTriggers m_etBG = null!;

    /// <summary>Takes the invitation back.</summary>
    public ZVCUIComStateButton m_cbtnOK_OK = null!;
    public ZVCUIComStateButton m_cbtnOKCancel_OK = null!;
    public ZVCUIComStateButton m_cbtnOKCancel_Cancel = null!;

    /// <summary>None while the host waits.</summary>
    Action? accept;

    /// <summary>Refuses, or takes back: what the back key does, too.</summary>
    Action? decline;
    float m_endTimer;

    /// <summary>Asks the guest. No answer in time counts as a refusal.</summary>
    public static void OpenOKCancelTimerBox(
        ZVMUserProfileData host,
        ZVMPrivateGameConfig config,
        float endTime,
        Action onAccept,
        Action onRefuse
    )
    {
        Instance?.m_gauntletFriendSlot.SetUI(host);
        Instance?.Open(ZVCUtilString.GET_STRING_PRIVATE_PVP_INVITE_NOT, config, endTime, onAccept, onRefuse);
    }

    /// <summary>For the host. The server has the last word on an invitation, so that nothing happens when the time is up.</summary>
    public static void OpenOKTimerBox(FriendListData guest, ZVMPrivateGameConfig config, float endTime, Action onTakeBack)
    {
        Instance?.m_gauntletFriendSlot.SetUI(guest, bShowTimeAndButtons: false);
        Instance?.Open(ZVCUtilString.GET_STRING_PRIVATE_PVP_INVITE_REQ, config, endTime, null, onTakeBack);
    }

    /// <summary>Closes the box when the invitation has ended in another way.</summary>
    public static void ClosePopupBox() => CheckInstanceAndClose();

    public override void OnBackButton() => CloseThen(decline);

    protected override void InitUI()
    {
        Bind(m_cbtnOK_OK, OnBackButton, HotkeyEventType.Confirm);
        Bind(m_cbtnOKCancel_OK, () => CloseThen(accept), HotkeyEventType.Confirm);
        Bind(m_cbtnOKCancel_Cancel, OnBackButton);
        ZVCUtil.SetEventTriggerDelegate(m_etBG, OnBackButton);
    }

    protected override void OnFrame()
    {
        if (!IsOpen)
        {
            return;
        }

        m_endTimer -= Time.Delta;
        if (m_endTimer <= 0)
        {
            CloseThen(accept is null ? null : decline);
        }
        else
        {
            ShowTime();
        }
    }

    void Open(string content, ZVMPrivateGameConfig config, float endTime, Action? onAccept, Action onDecline)
    {
        Close();
        (accept, decline, m_endTimer) = (onAccept, onDecline, endTime);
        m_lbContent.Text = content;
        m_customOption.SetOption(config);
        m_cbtnOK_OK.Object.SetActive(accept is null);
        m_cbtnOKCancel_OK.Object.SetActive(accept is not null);
        m_cbtnOKCancel_Cancel.Object.SetActive(accept is not null);
        ShowTime();
        UIOpened();
    }

    void ShowTime()
    {
        var seconds = (int)MathF.Ceiling(m_endTimer);
        m_lbTimerText.Text = ZVCStringTable.GetString(ZVCUtilString.GET_STRING_PRIVATE_PVP_AUTO_CANCEL_ID, seconds);
    }
}
