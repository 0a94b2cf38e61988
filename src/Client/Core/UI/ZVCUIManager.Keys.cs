namespace Veltrane.Client;

public static partial class ZVCUIManager
{
    /// <summary>Closes the menu that has dropped down over the topmost screen; the back button asks it first.</summary>
    public static Action? CloseMenu { get; set; }

    /// <summary>No screen is open, a message at most, so that nothing leads on from here.</summary>
    public static bool ShowsNothing => m_stkUI.TrueForAll(static ui => ui is ZVCPopupOKCancel);

    public static void OnBackButton()
    {
        if (m_eUITransitionState != eUITransitionProcess.Idle || !ZVCUIFadeInOut.IsFinshed() || IsLateInput || IsBackButtonIgnored())
        {
            return;
        }

        Log.Debug("[OnBackButton] back button pressed");
        if (CloseMenu is { } closeMenu)
        {
            closeMenu();
        }
        else if (m_stkUI.Count > 0)
        {
            m_stkUI[^1].OnBackButton();
        }
        else
        {
            ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, false);
        }
    }

    public static void OnHomeButton()
    {
        for (var i = m_stkUI.Count - 1; i >= 0; i--)
        {
            if (!m_stkUI[i].OnHomeButton())
            {
                return;
            }
        }

        ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, true);
    }

    /// <summary>Offers a key to the topmost screen; true: it took it.</summary>
    public static bool OnHotkey(HotkeyEventType hotkey) =>
        m_stkUI.Count > 0 && !IsLateInput && m_stkUI[^1].OnHotkey(hotkey) && hotkey != HotkeyEventType.ShowHotkey;

    public static void OnHotkeyHold(HotkeyEventType hotkey)
    {
        if (m_stkUI.Count > 0)
        {
            m_stkUI[^1].OnHotkeyHold(hotkey);
        }
    }

    static bool IsBackButtonIgnored() => m_stkUI.Exists(Ignores) || m_setOverlayUI.Exists(Ignores);

    static bool Ignores(ZVCUIBase ui) => !ui.IsHidden && ui.IgnoreBackButtonWhenOpen;
}
