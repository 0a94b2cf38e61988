namespace Veltrane.Client;

/// <summary>Plus and minus, for screens in which a picture can be sized.</summary>
public static class ZoomKeys
{
    const float PinchPerSecond = 0.5f;

    public static void ShowHints(HotkeyEventType hotkey, SceneObject screen)
    {
        if (hotkey == HotkeyEventType.ShowHotkey)
        {
            ZVCUIComHotkeyDisplay.OpenInstance(screen, [HotkeyEventType.Plus, HotkeyEventType.Minus]);
        }
    }

    /// <param name="pinch">Is given this frame's share, as of a pinch of two fingers.</param>
    public static void Hold(HotkeyEventType hotkey, Action<float> pinch)
    {
        if (hotkey is HotkeyEventType.Plus or HotkeyEventType.Minus)
        {
            pinch((hotkey == HotkeyEventType.Plus ? PinchPerSecond : -PinchPerSecond) * Time.Delta);
        }
    }
}
