/*
 * Connects the controls for battle, story, social and language settings with the game options.
 * Init must run first: it binds the handlers and gives the choices their texts and ranges.
 * SetContent then copies the stored options into the controls, using calls that run no handler, so
 * showing a value does not write it back. A later click goes to a handler in the other part of the
 * class, which writes the option. The PvP auto respawn option is the exception, as SetContent sets
 * it once more at its end.
 */
namespace Veltrane.Client;

/// <summary>Battle, story, other players, and the language.</summary>
public sealed partial class ZVCUIGameOptionGame : ZVCUIGameOptionContentBase
{
    /// <summary>
    /// The numbered slots do not say what they control: 1 is the action camera, 2 the tracking
    /// camera, 3 the skill cut-in, 4 the camera shake and 7 the class guide.
    /// </summary>
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_SLOT1_BTN = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_SLOT2_BTN = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_SLOT3_BTN = null!;
    public ZVCUIGameOptionMultiStateButton m_ZVM_UI_GAME_OPTION_GAME_SLOT4_BTN = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_SLOT7_BTN = null!;
    public ZVCUIGameOptionMultiStateButton m_ZVM_UI_GAME_OPTION_GAME_DAMAGE_AND_BUFF_NUMBER_FX = null!;
    public ZVCUIGameOptionMultiStateButton m_ZVM_UI_GAME_OPTION_GAME_SLOT8_BTN_Auto_Respawn = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_SLOT9_Auto_Sync_Friend_Deck = null!;
    /// <summary>
    /// The whole row, hidden when there is no other language to choose; the button in the next
    /// field opens the list.
    /// </summary>
    public SceneObject m_ZVM_UI_GAME_OPTION_GAME_LANG_SLOT = null!;
    public ZVCUIComStateButton m_ZVM_UI_GAME_OPTION_GAME_LANG_CHANGE = null!;
    public ZVCUIGameOptionMultiStateButton m_ZVM_UI_GAME_OPTION_GAME_CUTSCEN_NEXT_TALK_CHANGE_SPEED = null!;
    /// <summary>
    /// Covers the NPC subtitle settings, and its visibility is settled once in Init, unlike that of
    /// m_objChatContent, which SetContent looks up again.
    /// </summary>
    public SceneObject m_objNpcSubtitle = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_NPC_SUBTITLE = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_NPC_SUBTITLE_SHOW_NORMAL_AFTER_LIFE_TIME = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_CUTSCEN_TALK_BOX_TYPE = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GAME_MEM_OPTIMIZE = null!;
    public ZVCUIGameOptionMultiStateButton m_MBtnPrivatePvpInviteOption = null!;
    public ZVCUIGameOptionMultiStateButton m_MBtnStreamingOption = null!;
    public SceneObject m_objChatContent = null!;
    public ZVCUIComToggle m_tglChatContent = null!;

    public override void Init()
    {
        InitSwitches();
        InitChoices();
        m_objNpcSubtitle.SetActive(ZVCContentManager.IsContentsUnlocked(ContentsType.NPC_SUBTITLE));
        // With a single language the count is 1 and the row is hidden, as there is nothing to
        // change to.
        m_ZVM_UI_GAME_OPTION_GAME_LANG_SLOT.SetActive(ZVCLocalization.GetSelectLanguageSet().Count > 1);
        Bind(m_ZVM_UI_GAME_OPTION_GAME_LANG_CHANGE, OpenLangChangeList);
    }

    /// <summary>
    /// Reads the options anew on each call, so it also picks up changes made outside this tab.
    /// </summary>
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
        // Without a prior Init the range would be 0 to 0, and any stored value would appear as the
        // number 0. After it, a stored number outside the texts is clamped for display: 5 in a
        // choice of three shows the third text, index 2, and the next click leads to index 0. The
        // option itself keeps its number until that click.
        m_ZVM_UI_GAME_OPTION_GAME_SLOT4_BTN.ChangeValue((int)Options.CameraShakeLevel);
        m_ZVM_UI_GAME_OPTION_GAME_DAMAGE_AND_BUFF_NUMBER_FX.ChangeValue((int)Options.UseDamageAndBuffNumberFx);
        m_ZVM_UI_GAME_OPTION_GAME_SLOT8_BTN_Auto_Respawn.ChangeValue((int)Options.PvPAutoRespawn);
        m_ZVM_UI_GAME_OPTION_GAME_CUTSCEN_NEXT_TALK_CHANGE_SPEED.ChangeValue((int)Options.CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO);
        m_MBtnStreamingOption.ChangeValue((int)Options.eStreamingOption);
        m_MBtnPrivatePvpInviteOption.ChangeValue((int)Options.ePrivatePvpInviteOption);
        // Acts on the parent so that the caption goes with the toggle. The row appears outside
        // service editions, or in them once hidden options are shown.
        m_ZVM_UI_GAME_OPTION_GAME_MEM_OPTIMIZE.Object.Parent?.SetActive(
            !ZVCDefineManager.DEFINE_SERVICE || ZVCUIGameOption.GetShowHiddenOption()
        );
        // Looked up here because the tag may be opened or closed between two showings.
        m_objChatContent.SetActive(ZVMOpenTagManager.IsOpened("CHAT_PRIVATE"));

        // Counts as a change, so that the server hears of what a local battle has only told its own host.
        Options.SetPvPAutoRespawn(Options.PvPAutoRespawn);
    }

    /// <summary>
    /// Only binds; the toggles get their state from SetContent.
    /// </summary>
    void InitSwitches()
    {
        Bind(m_ZVM_UI_GAME_OPTION_GAME_SLOT1_BTN, OnClickUseActionCameraButton);
        Bind(m_ZVM_UI_GAME_OPTION_GAME_SLOT2_BTN, OnClickUseTrackCameraButton);
        Bind(m_ZVM_UI_GAME_OPTION_GAME_SLOT3_BTN, OnClickViewSkillCutInButton);
        Bind(m_ZVM_UI_GAME_OPTION_GAME_SLOT7_BTN, OnClickUseUseClassGuideButton);
        Bind(m_ZVM_UI_GAME_OPTION_GAME_SLOT9_Auto_Sync_Friend_Deck, OnClickAutoSyncFriendDeck);
        Bind(m_ZVM_UI_GAME_OPTION_GAME_NPC_SUBTITLE, OnClickNpcSubtitle);
        Bind(m_ZVM_UI_GAME_OPTION_GAME_NPC_SUBTITLE_SHOW_NORMAL_AFTER_LIFE_TIME, OnClickNpcSubtitleShowNormalAfterLifeTime);
        Bind(m_ZVM_UI_GAME_OPTION_GAME_CUTSCEN_TALK_BOX_TYPE, OnClickChangeTalkBoxDefaultType);
        Bind(m_ZVM_UI_GAME_OPTION_GAME_MEM_OPTIMIZE, OnClickMemOptimize);
        Bind(m_tglChatContent, OnClickChatNotify);
    }

    /// <summary>
    /// This form of Init starts at index 0 whatever is stored, so SetContent has to follow before
    /// the player sees the tab. The number of texts sets the range: four texts allow 0 to 3.
    /// </summary>
    void InitChoices()
    {
        m_ZVM_UI_GAME_OPTION_GAME_SLOT4_BTN.Init(GAME_CAMERA_SHAKE_STRINGS, OnClickUseCameraShakeButton);
        m_ZVM_UI_GAME_OPTION_GAME_DAMAGE_AND_BUFF_NUMBER_FX.Init(GAME_DAMAGE_NUMBER_STRINGS, OnClickUseDamageNumberFx);
        m_ZVM_UI_GAME_OPTION_GAME_SLOT8_BTN_Auto_Respawn.Init(AutoRespawnTexts, OnClickUsePvPAutoRespawn);
        m_ZVM_UI_GAME_OPTION_GAME_CUTSCEN_NEXT_TALK_CHANGE_SPEED.Init(
            GAME_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO_STRINGS,
            OnClickUseCutscenNextTalkChangeSpeedButton
        );
        m_MBtnStreamingOption.Init(GAME_STREAMING_OPTION_STRINGS, OnClickBtnStreamingOption);
        m_MBtnPrivatePvpInviteOption.Init(GAME_PRIVATE_PVP_INVITE_OPTION_STRINGS, OnClickBtnPrivatePvpInviteOption);
    }
}
