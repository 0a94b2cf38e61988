/*
 * Holds the texts of the multi-state choices and the handlers that write a changed control into
 * the options. A switch hands over its bool; a choice hands over the index of its text, which is
 * cast to the option's enum. Most handlers only pass the value on, but memory optimisation also
 * takes effect at once on the packet pool. Changing the language runs from the list through a
 * question to a save and the end of the application.
 */
namespace Veltrane.Client;

// What the controls write. The texts of a choice stand in the order of its option's values.
public sealed partial class ZVCUIGameOptionGame
{
    /// <summary>
    /// Looked up at each access, so the texts are in the language in use when InitChoices reads
    /// them.
    /// </summary>
    static string[] GAME_CAMERA_SHAKE_STRINGS => Texts("SI_DP_NO_EXIST", "SI_DP_WEAK", "SI_DP_NORMAL");

    static string[] GAME_DAMAGE_NUMBER_STRINGS => Texts("SI_DP_NO_EXIST", "SI_DP_LIMITED", "SI_DP_EXIST");

    static string[] AutoRespawnTexts => Texts("SI_PF_OPTION_AUTO_OFF", "SI_PF_OPTION_AUTO_ALL", "SI_PF_OPTION_AUTO_STRATEGY");

    static string[] GAME_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO_STRINGS =>
        Texts("SI_DP_OPTION_CUTSCENE_FAST", "SI_DP_OPTION_CUTSCENE_NORMAL", "SI_DP_OPTION_CUTSCENE_SLOW");

    static string[] GAME_STREAMING_OPTION_STRINGS =>
        Texts("SI_DP_OPTION_STREAMING_NORMAL", "SI_DP_OPTION_STREAMING_HIDE_OPPONENT", "SI_DP_OPTION_STREAMING_HIDE_ALL");

    /// <summary>
    /// The position of a text is the number that gets stored: choosing the third, REJECT_ALL, hands
    /// 2 to OnClickBtnPrivatePvpInviteOption. Reordering the texts without the enum would store a
    /// different choice from the one shown.
    /// </summary>
    static string[] GAME_PRIVATE_PVP_INVITE_OPTION_STRINGS =>
        Texts(
            "SI_DP_OPTION_FRIENDLY_MATCH_INVITE_FRIEND",
            "SI_DP_OPTION_FRIENDLY_MATCH_INVITE_CONSORTIUM_MEMBER",
            "SI_DP_OPTION_FRIENDLY_MATCH_INVITE_REJECT_ALL",
            "SI_DP_OPTION_FRIENDLY_MATCH_INVITE_ACCEPT_ALL"
        );

    static void OnClickUseActionCameraButton(bool use) => Options.SetUseActionCamera(use);

    static void OnClickUseTrackCameraButton(bool use) => Options.SetUseTrackCamera(use);

    static void OnClickViewSkillCutInButton(bool view) => Options.SetViewSkillCutIn(view);

    /// <summary>
    /// The cast is unchecked. The value stays valid because the button only steps between 0 and the
    /// last text.
    /// </summary>
    static void OnClickUseCameraShakeButton(int value) => Options.CameraShakeLevel = (GameOptionCameraShake)value;

    static void OnClickUseUseClassGuideButton(bool use) => Options.UseClassGuide = use;

    static void OnClickUseDamageNumberFx(int value) => Options.UseDamageAndBuffNumberFx = (GameOptionDamageNumber)value;

    static void OnClickUsePvPAutoRespawn(int value) => Options.SetPvPAutoRespawn((ZVM_GAME_AUTO_RESPAWN_TYPE)value);

    static void OnClickAutoSyncFriendDeck(bool use) => Options.SetAutoSyncFriendDeck(use);

    static void OnClickUseCutscenNextTalkChangeSpeedButton(int value) =>
        Options.CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO = (ZVC_GAME_OPTION_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO)value;

    static void OnClickNpcSubtitle(bool use) => Options.UseNpcSubtitle = use;

    static void OnClickNpcSubtitleShowNormalAfterLifeTime(bool use) => Options.UseShowNormalSubtitleAfterLifeTime = use;

    static void OnClickChangeTalkBoxDefaultType(bool use) => Options.UseLeftAlignTalkBox = use;

    static void OnClickBtnStreamingOption(int value) => Options.eStreamingOption = (GameOptionStreamingOption)value;

    static void OnClickBtnPrivatePvpInviteOption(int value) => Options.ePrivatePvpInviteOption = (PrivatePvpInvitation)value;

    static void OnClickChatNotify(bool bUse) => Options.UseChatContent = bUse;

    static void OnClickMemOptimize(bool use)
    {
        Options.UseMemoryOptimize = use;
        // The option alone would not reach the pool that is already running.
        ZVCPacketObjectPool.SetUsePool(use);
    }

    static void OpenLangChangeList() =>
        ZVCUIPopupLanguageSelect.Instance?.Open(ZVCLocalization.GetSelectLanguageSet(), ChangeLangDoubleCheck);

    static void ChangeLangDoubleCheck(ZVM_NATIONAL_CODE code)
    {
        // Picking the current language ends here, without a question or a restart.
        if (code != ZVCStringTable.GetNationalCode())
        {
            Prompts.Ask("SI_DP_OPTION_GAME_LANG_CHANGE_REQ", () => OnClickOKToChangeLang(code));
        }
    }

    /// <summary>Texts and pictures of a language are loaded at the start.</summary>
    static void OnClickOKToChangeLang(ZVM_NATIONAL_CODE code)
    {
        // Quitting comes last, so that the choice is stored and passed to the publisher module
        // before the application ends.
        Options.ZVM_NATIONAL_CODE = code;
        ZVCGameOptionData.SaveOnlyLang(code);
        ZVCPublisherModule.Localization.SetPublisherModuleLanguage(code);
        App.Quit();
    }
}
