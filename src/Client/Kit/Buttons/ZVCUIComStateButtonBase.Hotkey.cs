using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Client;

public abstract partial class ZVCUIComStateButtonBase
{
    /// <summary>The screen that the button stands on. Its key works only while that is the topmost one.</summary>
    ZVCUIBase? m_uiRoot;

    public HotkeyEventType m_HotkeyEventType;

    /// <summary>The key tells press and release as well.</summary>
    public bool m_bUseHotkeyUpDownEvent;

    public void SetHotkey(HotkeyEventType hotkey, ZVCUIBase? uiBase = null, bool bUpDownEvent = false)
    {
        m_HotkeyEventType = hotkey;
        m_uiRoot = uiBase == null ? m_uiRoot : uiBase;
        m_bUseHotkeyUpDownEvent = bUpDownEvent;
    }

    /// <summary>Whether a pointer at the button's middle would hit it, and the event that such a pointer makes.</summary>
    public bool CanCastRaycast([NotNullWhen(true)] out PointerEventData? eventData) => ButtonReach.IsOpen(Object, out eventData);

    void UpdateHotkey()
    {
        if (m_HotkeyEventType == HotkeyEventType.None || (m_bLock && !m_bGetCallbackWhileLocked) || !ZVCUIManager.IsTopmostUI(m_uiRoot))
        {
            return;
        }

        var pressed = ZVCInputManager.CheckHotKeyEvent(m_HotkeyEventType);
        TellPressAndRelease(pressed);
        if (pressed && CanCastRaycast(out var eventData))
        {
            ZVCInputManager.ConsumeHotKeyEvent(m_HotkeyEventType);
            OnPointerClickEvent(eventData);
        }
        else if (dOnPointerHoldPress is not null && ZVCInputManager.IsHotkeyPressed(m_HotkeyEventType))
        {
            ProcessHold();
            return;
        }

        if (ZVCInputManager.CheckHotKeyEvent(HotkeyEventType.ShowHotkey))
        {
            ZVCUIComHotkeyDisplay.OpenInstance(Object, m_HotkeyEventType);
        }
    }

    void TellPressAndRelease(bool pressed)
    {
        if (pressed)
        {
            m_fHoldingTime = 0;
            m_fPressGap = m_fPressGapMax;
        }

        if (!m_bUseHotkeyUpDownEvent)
        {
            return;
        }

        if (pressed && CanCastRaycast(out var down))
        {
            OnPointerDownEvent(down);
        }
        else if (!pressed && ZVCInputManager.CheckHotKeyUp(m_HotkeyEventType) && CanCastRaycast(out var up))
        {
            OnPointerUpEvent(up);
        }
    }
}
