/*
 * Binds and shows the title screen's developer buttons, which lead to test scenes, the bundle
 * update, a patch test and a test battle. Binding and showing are separate steps, and two
 * different conditions decide what is visible.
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
    public ZVCUIComStateButton? m_comBtnMoveToPatch;
    public ZVCUIComStateButton? m_comBtnPatchSkipTest;

    /// <summary>
    /// The battle button is left out because it follows another condition. Entries may be null
    /// where the layout lacks a button.
    /// </summary>
    ZVCUIComStateButton?[] DeveloperButtons => [m_comBtnCutscen, m_comBtnVoiceList, m_comBtnMoveToPatch, m_comBtnPatchSkipTest, m_comBtnChangeAccount];

    static void GoTo(ZVM_SCEN_ID scenID) => ZVCScenManager.GetScenManager()?.ScenChangeFade(scenID);

    static void OnPatchSkipTest()
    {
        // Both patch marks are set before the game quits, since the test is meant for the next
        // start.
        ZVCPatchUtility.DeleteTutorialClearedStatus();
        ZVCPatchUtility.ReservePatchSkipTest();
        App.Quit();
    }

    void BindDeveloperButtons()
    {
        ZVCUtil.SetBindFunction(m_comBtnPlaySingle, static () => ZVCPacketSender.Send_ZVMPacket_DEV_GAME_LOAD_REQ(TestDungeon));
        ZVCUtil.SetBindFunction(m_comBtnCutscen, static () => GoTo(ZVM_SCEN_ID.NSI_CUTSCENE_SIM));
        ZVCUtil.SetBindFunction(m_comBtnVoiceList, static () => GoTo(ZVM_SCEN_ID.NSI_VOICE_LIST));
        ZVCUtil.SetBindFunction(m_comBtnMoveToPatch, static () => ZVCScenManager.GetScenManager()?.ShowBundleUpdate(false));
        ZVCUtil.SetBindFunction(m_comBtnPatchSkipTest, OnPatchSkipTest);
    }

    void ShowDeveloperButtons()
    {
        // The battle button depends on the cheat define alone; the others, the account change
        // included, need a build without a publisher.
        SetGameobjectActive(m_comBtnPlaySingle, ZVCDefineManager.DEFINE_USE_CHEAT);
        foreach (var button in DeveloperButtons)
            SetGameobjectActive(button, IsPublisherNoneType());
    }
}
