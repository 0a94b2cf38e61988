/*
 * Leaves the game through the publisher's Auth.Exit in one of two orders. Where CheckExitCallFirst
 * is true, the exit call comes first and the player is asked after it; otherwise he confirms first
 * and the call follows. On both paths QuitGame is reached only if CheckError has returned true for
 * the call's result.
 */
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

// The back button of the last screen. Some publishers ask themselves before they let the player go.
public sealed partial class ZVCUILobby
{
    public static void OpenQuitApplicationPopup()
    {
        if (Auth.CheckExitCallFirst())
        {
            Auth.Exit(OnCompleteExitFirst);
        }
        else
        {
            AskToQuit(OnQuit);
        }
    }

    static void AskToQuit(ZVCPopupOKCancel.OnButton onOk) => Prompts.Warn("SI_DP_LOBBY_CHECK_QUIT_GAME", onOk);

    static void OnQuit()
    {
        ZVMPopUpBox.OpenWaitBox();
        Auth.Exit(OnCompleteExit);
    }

    static void OnCompleteExit(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        if (CheckError(resultCode, additionalError))
        {
            ZVCMain.QuitGame();
        }
    }

    static void OnCompleteExitFirst(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        if (CheckError(resultCode, additionalError))
        {
            AskToQuit(ZVCMain.QuitGame);
        }
    }
}
