namespace Veltrane.Client;

/// <summary>Battle, story, other players, and the language.</summary>
public sealed class ZVCUIGameOptionGame : ZVCUIGameOptionContentBase
{
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_SLOT1_BTN = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_SLOT2_BTN = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_SLOT3_BTN = null!;
    public ZVCUIGameOptionMultiStateButton m_ZVM_UI_GAME_OPTION_GAME_SLOT4_BTN = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_SLOT7_BTN = null!;
    public ZVCUIGameOptionMultiStateButton m_ZVM_UI_GAME_OPTION_GAME_DAMAGE_AND_BUFF_NUMBER_FX = null!;
    public ZVCUIGameOptionMultiStateButton m_ZVM_UI_GAME_OPTION_GAME_SLOT8_BTN_Auto_Respawn = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_SLOT9_Auto_Sync_Friend_Deck = null!;
    public SceneObject m_ZVM_UI_GAME_OPTION_GAME_LANG_SLOT = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_GAME_LANG_CHANGE = null!;
    public ZVCUIGameOptionMultiStateButton m_ZVM_UI_GAME_OPTION_GAME_CUTSCEN_NEXT_TALK_CHANGE_SPEED = null!;
    public SceneObject m_objNpcSubtitle = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_NPC_SUBTITLE = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_NPC_SUBTITLE_SHOW_NORMAL_AFTER_LIFE_TIME = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_CUTSCEN_TALK_BOX_TYPE = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_MEM_OPTIMIZE = null!;
    public ZVCUIGameOptionMultiStateButton m_MBtnPrivatePvpInviteOption = null!;
    public ZVCUIGameOptionMultiStateButton m_MBtnStreamingOption = null!;
    public SceneObject m_objChatContent = null!;
    public ZVCUIComToggle m_tglChatContent = null!;

    /// <summary>In the order of <see cref="ZVM_GAME_AUTO_RESPAWN_TYPE"/>.</summary>
    static string[] AutoRespawnTexts => Texts("SI_PF_OPTION_AUTO_OFF", "SI_PF_OPTION_AUTO_ALL", "SI_PF_OPTION_AUTO_STRATEGY");

    public override void Init()
    {
        InitSwitches();
        InitChoices();
        m_objNpcSubtitle.SetActive(ZVCContentManager.IsContentsUnlocked(ContentsType.NPC_SUBTITLE));
        m_ZVM_UI_GAME_OPTION_GAME_LANG_SLOT.SetActive(ZVCLocalization.GetSelectLanguageSet().Count > 1);
        Bind(m_ZVM_UI_GAME_OPTION_GAME_LANG_CHANGE, OpenLangChangeList);
    }

    public override void SetContent()
    {
        Show(m_ZVM_UI_GAME_OPTION_GAME_SLOT1_BTN, Options.ActionCamera);
        Show(m_ZVM_UI_GAME_OPTION_GAME_SLOT2_BTN, Options.TrackCamera);
        Show(m_ZVM_UI_GAME_OPTION_GAME_SLOT3_BTN, Options.ViewSkillCutIn);
        Show(m_ZVM_UI_GAME_OPTION_GAME_SLOT7_BTN, Options.UseClassGuide);
        Show(m_ZVM_UI_GAME_OPTION_GAME_SLOT9_Auto_Sync_Friend_Deck, Options.AutSyncFriendDeck);
        Show(m_ZVM_UI_GAME_OPTION_GAME_NPC_SUBTITLE, Options.UseNpcSubtitle);
        Show(m_ZVM_UI_GAME_OPTION_GAME_NPC_SUBTITLE_SHOW_NORMAL_AFTER_LIFE_TIME, Options.UseShowNormalSubtitleAfterLifeTime);
        Show(m_ZVM_UI_GAME_OPTION_GAME_CUTSCEN_TALK_BOX_TYPE, Options.UseLeftAlignTalkBox);
        Show(m_ZVM_UI_GAME_OPTION_GAME_MEM_OPTIMIZE, Options.UseMemoryOptimize);
        Show(m_tglChatContent, Options.UseChatContent);
        m_ZVM_UI_GAME_OPTION_GAME_SLOT4_BTN.ChangeValue((int)Options.CameraShakeLevel);
        m_ZVM_UI_GAME_OPTION_GAME_DAMAGE_AND_BUFF_NUMBER_FX.ChangeValue((int)Options.UseDamageAndBuffNumberFx);
        m_ZVM_UI_GAME_OPTION_GAME_SLOT8_BTN_Auto_Respawn.ChangeValue((int)Options.PvPAutoRespawn);
        m_ZVM_UI_GAME_OPTION_GAME_CUTSCEN_NEXT_TALK_CHANGE_SPEED.ChangeValue((int)Options.CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO);
        m_MBtnStreamingOption.ChangeValue((int)Options.eStreamingOption);
        m_MBtnPrivatePvpInviteOption.ChangeValue((int)Options.ePrivatePvpInviteOption);
        m_ZVM_UI_GAME_OPTION_GAME_MEM_OPTIMIZE.Object.Parent?.SetActive(
            !ZVCDefineManager.DEFINE_SERVICE || ZVCUIGameOption.GetShowHiddenOption()
        );
        m_objChatContent.SetActive(ZVMOpenTagManager.IsOpened("CHAT_PRIVATE"));

        // Counts as a change, so that the server hears of what a local battle has only told its own host.
        Options.SetPvPAutoRespawn(Options.PvPAutoRespawn);
    }

    static void OnClickMemOptimize(bool use)
    {
        Options.UseMemoryOptimize = use;
        ZVCPacketObjectPool.SetUsePool(use);
    }

    static void OpenLangChangeList() =>
        ZVCUIPopupLanguageSelect.Instance?.Open(ZVCLocalization.GetSelectLanguageSet(), ChangeLangDoubleCheck);

    static void ChangeLangDoubleCheck(ZVM_NATIONAL_CODE code)
    {
        if (code != ZVCStringTable.GetNationalCode())
        {
            ZVCPopupOKCancel.OpenOKCancelBoxbyStringID(
                "SI_DP_NOTICE",
                "SI_DP_OPTION_GAME_LANG_CHANGE_REQ",
                () => OnClickOKToChangeLang(code)
            );
        }
    }

    /// <summary>Texts and pictures of a language are loaded at the start.</summary>
    static void OnClickOKToChangeLang(ZVM_NATIONAL_CODE code)
    {
        Options.ZVM_NATIONAL_CODE = code;
        ZVCGameOptionData.SaveOnlyLang(code);
        ZVCPublisherModule.Localization.SetPublisherModuleLanguage(code);
        App.Quit();
    }

    void InitSwitches()
    {
        Bind(m_ZVM_UI_GAME_OPTION_GAME_SLOT1_BTN, static use => Options.SetUseActionCamera(use));
        Bind(m_ZVM_UI_GAME_OPTION_GAME_SLOT2_BTN, static use => Options.SetUseTrackCamera(use));
        Bind(m_ZVM_UI_GAME_OPTION_GAME_SLOT3_BTN, static view => Options.SetViewSkillCutIn(view));
        Bind(m_ZVM_UI_GAME_OPTION_GAME_SLOT7_BTN, static use => Options.UseClassGuide = use);
        Bind(m_ZVM_UI_GAME_OPTION_GAME_SLOT9_Auto_Sync_Friend_Deck, static use => Options.SetAutoSyncFriendDeck(use));
        Bind(m_ZVM_UI_GAME_OPTION_GAME_NPC_SUBTITLE, static use => Options.UseNpcSubtitle = use);
        Bind(
            m_ZVM_UI_GAME_OPTION_GAME_NPC_SUBTITLE_SHOW_NORMAL_AFTER_LIFE_TIME,
            static use => Options.UseShowNormalSubtitleAfterLifeTime = use
        );
        Bind(m_ZVM_UI_GAME_OPTION_GAME_CUTSCEN_TALK_BOX_TYPE, static use => Options.UseLeftAlignTalkBox = use);
        Bind(m_ZVM_UI_GAME_OPTION_GAME_MEM_OPTIMIZE, OnClickMemOptimize);
        Bind(m_tglChatContent, static use => Options.UseChatContent = use);
    }

    void InitChoices()
    {
        m_ZVM_UI_GAME_OPTION_GAME_SLOT4_BTN.Init(
            Texts("SI_DP_NO_EXIST", "SI_DP_WEAK", "SI_DP_NORMAL"),
            static value => Options.CameraShakeLevel = (GameOptionCameraShake)value
        );
        m_ZVM_UI_GAME_OPTION_GAME_DAMAGE_AND_BUFF_NUMBER_FX.Init(
            Texts("SI_DP_NO_EXIST", "SI_DP_LIMITED", "SI_DP_EXIST"),
            static value => Options.UseDamageAndBuffNumberFx = (GameOptionDamageNumber)value
        );
        m_ZVM_UI_GAME_OPTION_GAME_SLOT8_BTN_Auto_Respawn.Init(
            AutoRespawnTexts,
            static value => Options.SetPvPAutoRespawn((ZVM_GAME_AUTO_RESPAWN_TYPE)value)
        );
        m_ZVM_UI_GAME_OPTION_GAME_CUTSCEN_NEXT_TALK_CHANGE_SPEED.Init(
            Texts("SI_DP_OPTION_CUTSCENE_FAST", "SI_DP_OPTION_CUTSCENE_NORMAL", "SI_DP_OPTION_CUTSCENE_SLOW"),
            static value =>
                Options.CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO = (ZVC_GAME_OPTION_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO)value
        );
        m_MBtnStreamingOption.Init(
            Texts("SI_DP_OPTION_STREAMING_NORMAL", "SI_DP_OPTION_STREAMING_HIDE_OPPONENT", "SI_DP_OPTION_STREAMING_HIDE_ALL"),
            static value => Options.eStreamingOption = (GameOptionStreamingOption)value
        );
        m_MBtnPrivatePvpInviteOption.Init(
            Texts(
                "SI_DP_OPTION_FRIENDLY_MATCH_INVITE_FRIEND",
                "SI_DP_OPTION_FRIENDLY_MATCH_INVITE_CONSORTIUM_MEMBER",
                "SI_DP_OPTION_FRIENDLY_MATCH_INVITE_REJECT_ALL",
                "SI_DP_OPTION_FRIENDLY_MATCH_INVITE_ACCEPT_ALL"
            ),
            static value => Options.ePrivatePvpInviteOption = (PrivatePvpInvitation)value
        );
    }
}
