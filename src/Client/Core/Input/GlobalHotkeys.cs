/*
 * Handles mute, screenshots, going back and master volume before any screen is asked.
 * ZVCInputManager calls Process for a key that went down and ProcessHold in each frame for a held
 * one. A true from Process ends the key's way: neither the topmost screen nor a widget gets it.
 */
namespace Veltrane.Client;

/// <summary>The hotkeys that work on every screen.</summary>
static class GlobalHotkeys
{
    /// <summary>Volume points a frame while the key is held.</summary>
    const int VolumeStep = 2;

    /// <returns>Whether the key is consumed.</returns>
    public static bool Process(HotkeyEventType eventType)
    {
        switch (eventType)
        {
            case HotkeyEventType.Mute:
                ToggleMute();
                // Not consumed, so a screen or widget can still react to the same press.
                return false;
            case HotkeyEventType.ScreenCapture:
                CaptureScreen();
                return true;
            case HotkeyEventType.Cancel:
                // While a scene loads or an answer is awaited there is nothing to go back from.
                if (!ZVMPopUpBox.IsOpenedWaitBox() && ZVCScenManager.GetScenManager()?.GetNowScenState() == ZVC_SCEN_STATE.NSS_START)
                {
                    ZVCUIManager.OnBackButton();
                }

                // Consumed even if nothing was done, so screens get Cancel only through
                // OnBackButton, not as a hotkey.
                return true;
            default:
                return false;
        }
    }

    public static void ProcessHold(HotkeyEventType eventType)
    {
        switch (eventType)
        {
            case HotkeyEventType.MasterVolumeUp:
                ChangeVolume(VolumeStep);
                break;
            case HotkeyEventType.MasterVolumeDown:
                ChangeVolume(-VolumeStep);
                break;
        }
    }

    static void ToggleMute()
    {
        if (ZVCScenManager.GetScenManager()?.GetGameOptionData() is not { } options)
        {
            return;
        }

        options.SoundMute = !options.SoundMute;
        options.Save();
        ZVCUIGameOption.OpenedInstance?.UpdateOptionContent(ZVCUIGameOption.GameOptionGroup.Sound);
    }

    /// <summary>
    /// Runs in each frame of the hold, so ten frames ask for 20 points, and each one saves. Without
    /// a scene manager or its options nothing happens.
    /// </summary>
    static void ChangeVolume(int delta)
    {
        if (ZVCScenManager.GetScenManager()?.GetGameOptionData() is not { } options)
        {
            return;
        }

        options.ChangeSoundVolume(ZVC_GAME_OPTION_SOUND_GROUP.ALL, delta);
        options.Save();
        options.ApplyVolumes();
        ZVCUIGameOption.OpenedInstance?.UpdateOptionContent(ZVCUIGameOption.GameOptionGroup.Sound);
    }

    static void CaptureScreen() =>
        ZVCScreenCaptureUtility.CaptureScreen(static () => ZVCSoundManager.PlaySound("FX_CUTSCEN_NOISE_CAMERA", 1, 0, 0));
}
