namespace Veltrane.Client;

/// <summary>The keys of the frame. Still without a keyboard: nothing is ever pressed.</summary>
public sealed class ZVCInputManager : Component
{
    public static float ScrollSensibility => 1;

    public static ZVCInputManager? GetInputManager() => null;

    public static bool CheckHotKeyEvent(HotkeyEventType type) => false;

    public static void ConsumeHotKeyEvent(HotkeyEventType type)
    {
    }

    public static bool CheckHotKeyUp(HotkeyEventType type) => false;

    public static bool IsHotkeyPressed(HotkeyEventType eventType) => false;

    public string GetHotkeyString(HotkeyEventType type) => "";
}
