namespace Veltrane.Client;

/// <summary>Both companies side by side. Whoever asked for the link chooses; the other device waits.</summary>
[ScreenLayout("AB_UI_ZVM_UI_ACCOUNT_LINK", "ZVM_UI_POPUP_ACCOUNT_SELECT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupAccountSelect : Popup<ZVCPopupAccountSelect>
{
    const string DEBUG_HEADER = "[SteamLink][Select]";

    ZVMAccountLinkUserProfile? m_userProfileSteam;
    ZVMAccountLinkUserProfile? m_userProfileMobile;
    ZVMAccountLinkUserProfile? m_selectedUserProfile;

    public ZVCUIComStateButton m_ok = null!;
    public ZVCUIComStateButton m_cancel = null!;
    public ZVCUIComToggleGroup m_toggleGroup = null!;
    public OpacityGroup m_choices = null!;
    public Label m_titleText = null!;
    public Label m_DescText = null!;
    public ZVCPopupAccountSelectSlot m_steamUserProfileSlot = null!;
    public ZVCPopupAccountSelectSlot m_mobileUserProfileSlot = null!;

    public override string MenuName => "AccountLink";

    public void Open(ZVMAccountLinkUserProfile requestUserProfile, ZVMAccountLinkUserProfile targetUserProfile)
    {
        Log.Debug($"{DEBUG_HEADER} Open");
        var isOfStore = requestUserProfile.publisherType == ZVM_PUBLISHER_TYPE.NPT_STEAM;
        (m_userProfileSteam, m_userProfileMobile) = isOfStore
            ? (requestUserProfile, targetUserProfile)
            : (targetUserProfile, requestUserProfile);
        m_selectedUserProfile = null;
        m_steamUserProfileSlot.SetData(m_userProfileSteam, _ => m_selectedUserProfile = m_userProfileSteam);
        m_mobileUserProfileSlot.SetData(m_userProfileMobile, _ => m_selectedUserProfile = m_userProfileMobile);
        m_toggleGroup.SetAllToggleUnselected();

        var chooses = ZVCScenManager.CurrentUserData()?.m_UserUID == requestUserProfile.commonProfile.userUid;
        m_choices.CatchesHits = chooses;
        m_titleText.Text = ZVCStringTable.GetString("SI_PF_STEAMLINK_CHOOSE_ACCOUNT_TITLE");
        m_DescText.Text = ZVCStringTable.GetString(
            chooses ? "SI_PF_STEAMLINK_CHOOSE_ACCOUNT_DESC" : "SI_PF_STEAMLINK_CHOOSE_ACCOUNT_DESC_WAIT"
        );
        m_ok.Object.SetActive(chooses);
        m_cancel.Object.SetActive(chooses);
        UIOpened();
    }

    public override void OnBackButton() => OnClickClose();

    public override void CloseInternal()
    {
        base.CloseInternal();
        (m_userProfileSteam, m_userProfileMobile, m_selectedUserProfile) = (null, null, null);
        Log.Debug($"{DEBUG_HEADER} CloseInternal");
    }

    protected override void InitUI()
    {
        m_steamUserProfileSlot.InitData();
        m_mobileUserProfileSlot.InitData();
        Bind(m_ok, OnSelectConfirm, HotkeyEventType.Confirm);
        Bind(m_cancel, OnClickClose);
    }

    void OnSelectConfirm()
    {
        if (m_selectedUserProfile is { } selected)
        {
            ZVCPopupAccountSelectConfirm.Instance!.Open(selected, () => OnClickSendConfirm(selected));
        }
        else
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_SELECT_USERPROFILE);
        }
    }

    static void OnClickSendConfirm(ZVMAccountLinkUserProfile selected)
    {
        ZVCPopupAccountSelectConfirm.CheckInstanceAndClose();
        ZVCAccountLinkMgr.Send_ZVMPacket_ACCOUNT_LINK_SELECT_USERDATA_REQ(selected.commonProfile.userUid);
    }

    static void OnClickClose()
    {
        Log.Debug($"{DEBUG_HEADER} OnClickClose");
        ZVCAccountLinkMgr.CheckForCancelProcess();
    }
}
