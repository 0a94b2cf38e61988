/*
 * Starts one-off scenes from the home scene: an arriving SSR unit, the news or a tutorial.
 * OnButton checks the scene, closes the console and then opens what was asked for.
 */
using static Veltrane.Client.DEV_CONSOLE_SUB_MENU;

namespace Veltrane.Client;

/// <summary>Plays what a player sees rarely or once, without changing his record.</summary>
public sealed class ZVCUIDevConsoleContentTest : ZVCUIDevConsoleContentBase2
{
    public InputField m_ifTutorial = null!;

    public override ConsoleMainMenu Menu => new(DEV_CONSOLE_MENU_TYPE.TEST, "Test");

    public override List<ConsoleSubMenu> m_lstSecondMenu { get; } =
    [new(CONTRACT_SSR, "An SSR arrives"), new(CONTRACT_SSR_AWAKE, "Awakened SSR"), new(NOTICE, "News"), new(TUTORIAL, "Tutorial")];

    public override void OnButton(DEV_CONSOLE_SUB_MENU entry)
    {
        // A missing scene manager gives null, which also counts as not being home.
        if (ZVCScenManager.GetScenManager()?.GetNowScenID() != ZVM_SCEN_ID.NSI_HOME)
        {
            ZVCPopupMessageManager.AddPopupMessage("Go home first.");
            return;
        }

        // Closed first, so the console does not lie over what is about to play.
        ZVCUIDevConsoleNew.CheckInstanceAndClose();
        switch (entry)
        {
            case CONTRACT_SSR or CONTRACT_SSR_AWAKE:
                ZVCUIContractSequence.Instance?.Open(ZVM_UNIT_GRADE.NUG_SSR, bAwaken: entry == CONTRACT_SSR_AWAKE, null);
                break;
            case NOTICE:
                ZVCUINews.Instance?.SetDataAndOpen();
                break;
            // The number comes from the input field. If it does not parse, no case applies and
            // nothing plays, though the console has already closed.
            case TUTORIAL when int.TryParse(m_ifTutorial.Text, out var eventID):
                ZVCTutorialManager.PlayTutorial(eventID);
                break;
        }
    }
}
