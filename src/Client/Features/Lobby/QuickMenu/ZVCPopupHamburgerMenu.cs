using static Veltrane.Client.ZVCAlarmManager;
using static Veltrane.Model.ZVMConst.Buff.BuffType;

namespace Veltrane.Client;

/// <summary>The quick menu: every door of the game, open from the lobby and from all screens with the top bar.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_HAMBURGER_MENU", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupHamburgerMenu : Popup<ZVCPopupHamburgerMenu>
{
    public ZVCUIComStateButton? m_btnBackground;
    public ZVCUIComStateButton? m_btnClose;
    public ZVCUIComStateButton? m_btnOption;
    public ZVCUIComStateButton? m_btnMail;
    public SceneObject? m_objNewMail;
    public Label? m_lbUserName;
    public ZVCUIComStateButton? m_btnUserBuff;
    public Label? m_lbBuffCount;
    public SceneObject? m_objFactoryEvent;
    public SceneObject? m_objPersonnelEvent;

    public static ZVCPopupHamburgerMenu? instance => Instance;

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
        ZVCUtil.SetLabelText(m_lbUserName, ZVCUtilString.GetUserNickname(user.m_UserNickName, bOpponent: false));
        UIOpened();
    }

    public void Refresh()
    {
        SetUserBuffCount();
        SetMissionTab();
        buttons.ForEach(static button => button.UpdateData(ZVCScenManager.CurrentUserData()));
        m_btnGuild?.SetGuildData();
    }

    public override void OnGuildDataChanged()
    {
        m_btnGuild?.UpdateData(ZVCScenManager.CurrentUserData());
        m_btnGuild?.SetGuildData();
    }

    public override void OnCloseInstance() => ZVCMailManager.dOnMailFlagChange -= SetNewMail;

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnBackground, Close);
        ZVCUtil.SetBindFunction(m_btnClose, Close);
        ZVCUtil.SetHotkey(m_btnClose, HotkeyEventType.HamburgerMenu, this);
        ZVCUtil.SetBindFunction(m_btnMail, OnBtnMail);
        ZVCUtil.SetBindFunction(m_btnUserBuff, OnBtnBuff);
        ZVCUtil.SetBindFunction(m_btnOption, OnBtnOption);
        ZVCMailManager.dOnMailFlagChange += SetNewMail;
        InitButtons();
        InitMission();
    }

    void SetNewMail(bool hasNewMail) => ZVCUtil.SetGameobjectActive(m_objNewMail, hasNewMail);

    void OnBtnMail() => CloseAnd(ZVCUIMail.OpenFromButton);

    void OnBtnOption() => CloseAnd(static () => ZVCUIGameOption.Instance?.Open());

    /// <summary>The last buff may have run out while the menu was open.</summary>
    void OnBtnBuff()
    {
        SetUserBuffCount();
        if (ZVCScenManager.CurrentUserData()?.m_companyBuffDataList.Count > 0)
        {
            Close();
        }

        ZVCPopupCompanyBuff.OpenIfAny();
    }

    public override void OnCompanyBuffUpdate(ZVMUserData userData) => SetUserBuffCount();

    public override void OnPeriodChange() => Refresh();

    void CloseAnd(Action next)
    {
        Close();
        next();
    }

    void SetUserBuffCount()
    {
        if (ZVCScenManager.CurrentUserData() is not { m_companyBuffDataList: var buffs } user)
        {
            return;
        }

        ZVCCompanyBuff.RemoveExpiredBuffs(user);
        SetGameobjectActive(m_btnUserBuff, buffs.Count > 0);
        SetLabelText(m_lbBuffCount, $"{buffs.Count}");
        SetGameobjectActive(m_objPersonnelEvent, Has(BASE_PERSONNAL_NEGOTIATION_CREDIT_DISCOUNT));
        SetGameobjectActive(m_objFactoryEvent, Has(BASE_FACTORY_CRAFT_CREDIT_DISCOUNT) || Has(BASE_FACTORY_ENCHANT_TUNING_CREDIT_DISCOUNT));

        bool Has(ZVMConst.Buff.BuffType type) => ZVCCompanyBuff.NeedShowEventMark(buffs, type);
    }
}
