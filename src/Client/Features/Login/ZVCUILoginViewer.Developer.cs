/*
 * Binds and shows the title screen's developer shortcuts: a test battle, jumps to other scenes, a
 * language choice, patch tests and a selectable authority level. BindDeveloperButtons attaches the
 * actions once from InitUI, while ShowDeveloperButtons decides at each Open which buttons are
 * visible. The chosen level lives in one field, which other code reads through AuthLevel.
 */
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

// Shortcuts for those who build the game. Players with a publisher never see them.
public sealed partial class ZVCUILoginViewer
{
    const string TestDungeon = "ZVM_DUNGEON_TEST";

    /// <summary>A battle without a server.</summary>
    public ZVCUIComStateButton? m_comBtnPlaySingle;

    public ZVCUIComStateButton? m_comBtnCutscen;
    public ZVCUIComStateButton? m_comBtnVoiceList;
    public ZVCUIComStateButton? m_comBtnLanguageSelect;
    public ZVCUIComStateButton? m_comBtnMoveToPatch;
    public ZVCUIComStateButton? m_comBtnPatchSkipTest;
    public ZVCUIComStateButton? m_NUF_LOGIN_DEV_LOGIN_AUTH_LEVEL;
    public Label? m_NUF_LOGIN_DEV_LOGIN_AUTH_LEVEL_TEXT;

    ZVM_USER_AUTH_LEVEL m_ZVM_USER_AUTH_LEVEL = ZVM_USER_AUTH_LEVEL.NORMAL_USER;

    public ZVM_USER_AUTH_LEVEL AuthLevel => m_ZVM_USER_AUTH_LEVEL;

    ZVCUIComStateButton?[] DeveloperButtons =>
        [m_comBtnCutscen, m_comBtnVoiceList, m_comBtnLanguageSelect, m_comBtnMoveToPatch, m_comBtnPatchSkipTest];

    /// <summary>
    /// Does nothing while there is no scene manager.
    /// </summary>
    static void GoTo(ZVM_SCEN_ID scenID) => ZVCScenManager.GetScenManager()?.ScenChangeFade(scenID);

    static void OnPatchSkipTest()
    {
        ZVCPatchUtility.DeleteTutorialClearedStatus();
        ZVCPatchUtility.ReservePatchSkipTest();
        // Quitting comes last, after both patch calls have been made.
        App.Quit();
    }

    static void LookForData()
    {
        // The earlier check is forgotten at once, while the move to the patch scene waits in the
        // prompt's callback.
        ZVCPatchDownloader.Instance?.ForgetCheck();
        Prompts.Tell("SI_LOGIN_LOOK_FOR_DATA", static () => ZVCScenManager.GetScenManager()?.MoveToPatchScene());
    }

    static void OnLanguageSelect() => ZVCUIPopupLanguageSelect.Instance?.Open(ZVCLocalization.GetSelectLanguageSet(), OnChangeLanguage);

    /// <summary>Texts, fonts and bundles of a language are loaded at start only.</summary>
    static void OnChangeLanguage(ZVM_NATIONAL_CODE language)
    {
        // NNC_END is refused as a choice. Without option data nothing is saved either, and the
        // game keeps running in its present language.
        if (language == ZVM_NATIONAL_CODE.NNC_END || ZVCScenManager.GetScenManager()?.GetGameOptionData() is not { } options)
        {
            return;
        }

        options.ZVM_NATIONAL_CODE = language;
        // The language is set in the live options and also saved by itself, so that the next start
        // can load its texts; the game then quits.
        ZVCGameOptionData.SaveOnlyLang(language);
        App.Quit();
    }

    void OnClickAuthLevelChange()
    {
        // Steps to the next higher enum number and wraps from SUPER_ADMIN to NORMAL_USER. The
        // members in between need consecutive numbers: a gap would give a value without a name,
        // and the label would show a bare number.
        m_ZVM_USER_AUTH_LEVEL =
            m_ZVM_USER_AUTH_LEVEL == ZVM_USER_AUTH_LEVEL.SUPER_ADMIN ? ZVM_USER_AUTH_LEVEL.NORMAL_USER : m_ZVM_USER_AUTH_LEVEL + 1;
        ApplyNowAuthLevelToText();
    }

    void ApplyNowAuthLevelToText() => SetLabelText(m_NUF_LOGIN_DEV_LOGIN_AUTH_LEVEL_TEXT, m_ZVM_USER_AUTH_LEVEL.ToString());

    void BindDeveloperButtons()
    {
        ZVCUtil.SetBindFunction(m_comBtnPlaySingle, static () => ZVCPacketSender.Send_ZVMPacket_DEV_GAME_LOAD_REQ(TestDungeon));
        ZVCUtil.SetBindFunction(m_comBtnCutscen, static () => GoTo(ZVM_SCEN_ID.NSI_CUTSCENE_SIM));
        ZVCUtil.SetBindFunction(m_comBtnVoiceList, static () => GoTo(ZVM_SCEN_ID.NSI_VOICE_LIST));
        ZVCUtil.SetBindFunction(m_comBtnLanguageSelect, OnLanguageSelect);
        ZVCUtil.SetBindFunction(m_comBtnMoveToPatch, LookForData);
        ZVCUtil.SetBindFunction(m_comBtnPatchSkipTest, OnPatchSkipTest);
        ZVCUtil.SetBindFunction(m_NUF_LOGIN_DEV_LOGIN_AUTH_LEVEL, OnClickAuthLevelChange);
        ApplyNowAuthLevelToText();
        // The level button is left hidden but ready, bound and labelled with the starting level.
        // Until it is clicked, AuthLevel stays NORMAL_USER.
        SetGameobjectActive(m_NUF_LOGIN_DEV_LOGIN_AUTH_LEVEL, false);
    }

    void ShowDeveloperButtons()
    {
        // The battle without a server hangs on the cheat define alone, whatever the publisher; the
        // buttons in the loop hang on there being no publisher.
        SetGameobjectActive(m_comBtnPlaySingle, ZVCDefineManager.DEFINE_USE_CHEAT);
        foreach (var button in DeveloperButtons)
        {
            SetGameobjectActive(button, IsPublisherNoneType());
        }
    }
}
