namespace Veltrane.Client;

/// <summary>
/// Turns keys into hotkeys. The game's own come first, then the topmost screen is asked; what nobody took, widgets find here for the
/// rest of the frame, and the first one consumes it.
/// </summary>
[FrameOrder(-100)]
public sealed partial class ZVCInputManager : Component
{
    static ZVCInputManager? m_InputManager;

    readonly HashSet<HotkeyEventType> m_hsCurrentHotKeys = [];
    readonly HashSet<HotkeyEventType> m_hsCurrentUpHotKeys = [];
    readonly HashSet<InGamehotkeyEventType> m_hsCurrentIngameHotKeys = [];

    public static float ScrollSensibility => 1;

    public static ZVCInputManager? GetInputManager() => m_InputManager is { IsDestroyed: false } manager ? manager : null;

    /// <summary>Pressed in this frame, and not taken yet.</summary>
    public static bool CheckHotKeyEvent(HotkeyEventType type) =>
        type != HotkeyEventType.None && (GetInputManager()?.m_hsCurrentHotKeys.Contains(type) ?? false);

    /// <summary>Held in a frame in which some key went down.</summary>
    public static bool CheckHotKeyEvent(InGamehotkeyEventType type) => GetInputManager()?.m_hsCurrentIngameHotKeys.Contains(type) ?? false;

    /// <summary>Hides the key from everybody else in this frame. The key for the hotkey help stays visible to all.</summary>
    public static void ConsumeHotKeyEvent(HotkeyEventType type)
    {
        if (type != HotkeyEventType.ShowHotkey)
        {
            GetInputManager()?.m_hsCurrentHotKeys.Remove(type);
        }
    }

    public static void ConsumeHotKeyEvent(InGamehotkeyEventType type) => GetInputManager()?.m_hsCurrentIngameHotKeys.Remove(type);

    /// <summary>Released in this frame.</summary>
    public static bool CheckHotKeyUp(HotkeyEventType type) =>
        type != HotkeyEventType.None && (GetInputManager()?.m_hsCurrentUpHotKeys.Contains(type) ?? false);

    /// <summary>Held now.</summary>
    public static bool IsHotkeyPressed(HotkeyEventType eventType)
    {
        if (eventType == HotkeyEventType.None || GetInputManager() is null || IsTyping())
        {
            return false;
        }

        foreach (var (key, bound) in uiKeys.Pairs)
        {
            if (bound == eventType && Engine.Input.IsHeld(key))
            {
                return true;
            }
        }

        return false;
    }

    protected override void OnCreated()
    {
        if (GetInputManager() is not null)
        {
            Object.Destroy();
        }
        else
        {
            m_InputManager = this;
        }
    }

    protected override void OnFrame()
    {
        m_hsCurrentHotKeys.Clear();
        m_hsCurrentUpHotKeys.Clear();
        m_hsCurrentIngameHotKeys.Clear();
        if (IsTyping())
        {
            return;
        }

        if (Engine.Input.IsAnyPressed)
        {
            CollectPressed();
        }

        if (Engine.Input.IsAnyHeld)
        {
            OfferHeld();
        }

        foreach (var (key, bound) in uiKeys.Pairs)
        {
            if (Engine.Input.IsReleased(key))
            {
                m_hsCurrentUpHotKeys.Add(bound);
            }
        }
    }

    static bool IsTyping() => Selection.Current?.GetComponent<InputField>() is not null;

    void CollectPressed()
    {
        foreach (var (key, bound) in uiKeys.Pairs)
        {
            if (Engine.Input.IsPressed(key) && !GlobalHotkeys.Process(bound) && !ZVCUIManager.OnHotkey(bound))
            {
                m_hsCurrentHotKeys.Add(bound);
            }
        }

        foreach (var (key, bound) in battleKeys.Pairs)
        {
            if (Engine.Input.IsHeld(key))
            {
                m_hsCurrentIngameHotKeys.Add(bound);
            }
        }
    }

    static void OfferHeld()
    {
        foreach (var (key, bound) in uiKeys.Pairs)
        {
            if (!Engine.Input.IsHeld(key))
            {
                continue;
            }

            GlobalHotkeys.ProcessHold(bound);
            ZVCUIManager.OnHotkeyHold(bound);
        }
    }
}
