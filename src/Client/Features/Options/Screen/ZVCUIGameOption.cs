using static Veltrane.Client.ZVC_GAME_OPTION_MENU_TYPE;

namespace Veltrane.Client;

/// <summary>Every control writes the options as soon as it changes. There is no cancelling: to confirm or to go back saves them.</summary>
[ScreenLayout("ab_ui_zvm_ui_game_option", "ZVM_UI_GAME_OPTION_REAL", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCUIGameOption : Popup<ZVCUIGameOption>
{
    ZVC_GAME_OPTION_MENU_TYPE m_MenuType;
    GameOptionGroup m_SelectedGroup = GameOptionGroup.None;
    OnCloseCallBack? dOnCloseCallBack;

    /// <summary>By group, as are the contents.</summary>
    public ZVCUIGameOptionMenuButton[] m_MenuButtons = [];
    public ZVCUIGameOptionContentBase[] m_Contents = [];

    /// <summary>Stands in for the alarms where the publisher notifies instead of the device.</summary>
    public ZVCUIGameOptionPush m_ZVM_UI_GAME_OPTION_PUSH = null!;
    public Label m_ZVM_UI_GAME_OPTION_VERSION_TEXT = null!;
    public Color m_SelectedMenuIconColor;
    public Color m_SelectedMenuTextColor;
    public Color m_SelectedMenuSubTextColor;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_BTN_RESET = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_BTN_CONFIRM = null!;
    public SceneObject m_AGREEMENT = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_BTN_CHECK_AGREEMENT = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_BTN_RESET_AGREEMENT = null!;

    public delegate void OnCloseCallBack();

    public enum GameOptionGroup
    {
        None = -1,
        Mission,
        Game,
        Graphic,
        Sound,
        Alarm,
        Account,
        Replay,
        Observe,
        Max,
    }

    public override string MenuName => "GameOption";

    static ZVCGameOptionData Options => ZVCUIGameOptionContentBase.Options;

    public static GameOptionGroup GetDefaultContentGroupByMenuType(ZVC_GAME_OPTION_MENU_TYPE menuType) =>
        menuType switch
        {
            NORMAL => GameOptionGroup.Game,
            WARFARE or DUNGEON or DIVE => GameOptionGroup.Mission,
            REPLAY => GameOptionGroup.Replay,
            OBSERVE => GameOptionGroup.Observe,
            _ => GameOptionGroup.None,
        };

    /// <summary>For those who take the screen away from under it, and have no use for its callback.</summary>
    public static void Dismiss()
    {
        OpenedInstance?.RemoveCloseCallBack();
        CheckInstanceAndClose();
    }

    public void Open(ZVC_GAME_OPTION_MENU_TYPE menuType = NORMAL, OnCloseCallBack? closeCallBack = null)
    {
        s_lstCurrHiddenCombo.Clear();
        Object.Show();
        (m_MenuType, dOnCloseCallBack) = (menuType, closeCallBack);
        ChangeMenu(menuType);
        ChangeContent(GetDefaultContentGroupByMenuType(menuType));
        UIOpened();
    }

    public ZVC_GAME_OPTION_MENU_TYPE GetMenuType() => m_MenuType;

    public void RemoveCloseCallBack() => dOnCloseCallBack = null;

    /// <summary>Called when something else has changed what the group shows.</summary>
    public void UpdateOptionContent(GameOptionGroup group)
    {
        if (group == m_SelectedGroup)
        {
            RefreshContent(bForceAll: false);
        }
    }

    public override void OnBackButton() => OnClickConfirmButton();

    public override bool OnHotkey(HotkeyEventType hotkey) => m_Contents.Any(content => content.Processhotkey(hotkey));

    public override void CloseInternal()
    {
        Object.Hide();
        StoredSettings.Store.Save();
        (var closed, dOnCloseCallBack) = (dOnCloseCallBack, null);
        closed?.Invoke();
    }

    protected override void InitUI()
    {
        if (ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.NOT_USE_LOCAL_PUSH))
        {
            m_Contents[(int)GameOptionGroup.Alarm] = m_ZVM_UI_GAME_OPTION_PUSH;
        }

        foreach (var (index, button) in m_MenuButtons.Index())
        {
            button.Init(
                m_SelectedMenuIconColor,
                m_SelectedMenuTextColor,
                m_SelectedMenuSubTextColor,
                () => ChangeContent((GameOptionGroup)index)
            );
            m_Contents[index].Init();
        }

        ListenForHiddenOption();
        Bind(m_ZVM_UI_GAME_OPTION_BTN_RESET, OnClickResetButton);
        Bind(m_ZVM_UI_GAME_OPTION_BTN_CONFIRM, OnClickConfirmButton);
        m_ZVM_UI_GAME_OPTION_VERSION_TEXT.Text =
            $"Veltrane {ZVCUtilString.GetAppVersionText()}{Patch("A", ZVCUtil.PatchVersion)}{Patch("E", ZVCUtil.PatchVersionEA)}\n"
            + ZVCUtilString.GetProtocolVersionText();
        m_AGREEMENT.SetActive(ZVMContentsVersionManager.HasTag("CHECK_AGREEMENT_NOTICE"));
        Bind(m_ZVM_UI_GAME_OPTION_BTN_CHECK_AGREEMENT, ZVCUIAgreementNotice.OnClickPrivacy);
        Bind(m_ZVM_UI_GAME_OPTION_BTN_RESET_AGREEMENT, OnClickResetAgreement);

        static string Patch(string mark, string version) => version.Length > 0 ? $" {mark}.{version.Split('_')[^1]}" : "";
    }

    static void OnClickResetAgreement() =>
        Prompts.AskText(ZVCUIAgreementNotice.ResetPrivacyPolicyMessage, ZVCUIAgreementNotice.OnResetAgreement);

    static bool IsOffered(GameOptionGroup group, ZVC_GAME_OPTION_MENU_TYPE menuType) =>
        group switch
        {
            GameOptionGroup.Mission or GameOptionGroup.Replay or GameOptionGroup.Observe => group
                == GetDefaultContentGroupByMenuType(menuType),
            // Only phones notify of anything.
            GameOptionGroup.Alarm => !ZVCPublisherModule.IsPCBuild() && !ZVCPublisherModule.IsPublisherNoneType(),
            _ => true,
        };

    void ChangeMenu(ZVC_GAME_OPTION_MENU_TYPE menuType)
    {
        foreach (var (index, button) in m_MenuButtons.Index())
        {
            button.Object.SetActive(IsOffered((GameOptionGroup)index, menuType));
        }
    }

    void ChangeContent(GameOptionGroup group)
    {
        m_SelectedGroup = group;
        foreach (var (index, content) in m_Contents.Index())
        {
            m_MenuButtons[index].Show(index == (int)group);
            content.Object.SetActive(index == (int)group);
        }

        RefreshContent(bForceAll: false);
    }

    void RefreshContent(bool bForceAll)
    {
        foreach (var content in m_Contents.Where((_, index) => bForceAll || index == (int)m_SelectedGroup))
        {
            content.SetContent();
        }
    }

    /// <summary>Where the server has to know, its reply saves and closes.</summary>
    void OnClickConfirmButton()
    {
        if (Options.ChangedPrivatePvpInvite)
        {
            ZVCPacketSender.Send_ZVMPacket_UPDATE_PVP_INVITATION_OPTION_REQ(Options.ePrivatePvpInviteOption);
        }

        if (!Options.ChangedServerOption)
        {
            Options.Save();
            Close();
            return;
        }

        ZVCPacketSender.Send_ZVMPacket_GAME_OPTION_CHANGE_REQ(
            Options.ActionCamera,
            Options.TrackCamera,
            Options.ViewSkillCutIn,
            Options.PvPAutoRespawn,
            Options.AutSyncFriendDeck,
            bLocal: ZVCScenManager.IsInBattle && BattleStage.Game?.GetGameData() is { m_bLocal: true }
        );
    }

    void OnClickResetButton() =>
        Prompts.Warn(
            "SI_DP_OPTION_RESET_WARNING",
            () =>
            {
                var shape = Options.AspectRatio;
                Options.Rollback();
                if (Options.AspectRatio != shape)
                {
                    ZVCUIGameOptionGraphic.ChangeAspectRatio((int)Options.AspectRatio);
                }

                RefreshContent(bForceAll: true);
            }
        );
}
