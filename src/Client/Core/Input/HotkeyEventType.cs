namespace Veltrane.Client;

/// <summary>What a key means to the screens.</summary>
public enum HotkeyEventType
{
    None,
    Left,
    Right,
    Up,
    Down,
    PrevTab,
    NextTab,
    Confirm,
    Cancel,
    Help,
    ShowHotkey,
    Plus,
    Minus,
    Skip,
    ScreenCapture,
    Mute,
    MasterVolumeUp,
    MasterVolumeDown,
    HamburgerMenu,
    Count,
}
