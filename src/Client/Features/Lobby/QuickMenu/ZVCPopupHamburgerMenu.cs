using static Veltrane.Client.ZVCAlarmManager;

namespace Veltrane.Client;

/// <summary>The quick menu: every door of the game, open from the lobby and from all screens with the top bar.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_HAMBURGER_MENU", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupHamburgerMenu : SingleScreen<ZVCPopupHamburgerMenu>
{
    public ZVCUIComStateButton? m_btnBackground;
    public ZVCUIComStateButton? m_btnClose;
    public ZVCUIComStateButton? m_btnOption;
    public ZVCUIComStateButton? m_btnMail;
    public SceneObject? m_objNewMail;
    public Label? m_lbUserName;

    public static ZVCPopupHamburgerMenu? instance => Instance;

    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "Menu";

    public override ZVCUIManager.eUIUnloadFlag UnloadFlag => ZVCUIManager.eUIUnloadFlag.ON_PLAY_GAME;

    public void OpenUI()
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        Refresh();
        SetNewMail(CheckMailNotify(user));
        ZVCUtil.SetLabelText(m_lbUserName, user.m_UserNickName);
        UIOpened();
    }

    public void Refresh() => buttons.ForEach(static button => button.UpdateData(ZVCScenManager.CurrentUserData()));

    public override void OnGuildDataChanged() => m_btnGuild?.UpdateData(ZVCScenManager.CurrentUserData());

    public override void OnCloseInstance() => ZVCMailManager.dOnMailFlagChange -= SetNewMail;

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnBackground, Close);
        ZVCUtil.SetBindFunction(m_btnClose, Close);
        ZVCUtil.SetHotkey(m_btnClose, HotkeyEventType.HamburgerMenu, this);
        ZVCUtil.SetBindFunction(m_btnMail, ZVCUIMail.OpenFromButton);
        ZVCUtil.SetBindFunction(m_btnOption, OnOption);
        ZVCMailManager.dOnMailFlagChange += SetNewMail;
        InitButtons();
        Object.Hide();
    }

    void SetNewMail(bool hasNewMail) => ZVCUtil.SetGameobjectActive(m_objNewMail, hasNewMail);

    void OnOption()
    {
        Close();
        ZVCUIGameOption.Instance?.Open();
    }
}
