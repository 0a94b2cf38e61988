namespace Veltrane.Client;

/// <summary>Toggles of which only one, or a few, may be on. Two keys move the selection.</summary>
public sealed class ZVCUIComToggleGroup : Component
{
    ZVCUIBase? m_uiRoot;

    public bool m_bAllowSwitchOff;

    /// <summary>In the order in which they came; the keys walk along it.</summary>
    [NotInLayout]
    public readonly List<ZVCUIComToggle> m_lstComToggles = [];

    /// <summary>Runs the handlers of toggles that the group switches off, too.</summary>
    public bool m_bCallbackOnUnSelect;

    public bool m_bMultiSelect;
    public int m_MaxMultiCount = 1;
    public HotkeyEventType m_hotKeyPrev;
    public HotkeyEventType m_hotkeyNext;

    public void RegisterToggle(ZVCUIComToggle toggle)
    {
        if (!m_lstComToggles.Contains(toggle))
        {
            m_lstComToggles.Add(toggle);
        }
    }

    public void DeregisterToggle(ZVCUIComToggle toggle) => m_lstComToggles.Remove(toggle);

    public void SetHotkey(HotkeyEventType prev, HotkeyEventType next) => (m_hotKeyPrev, m_hotkeyNext) = (prev, next);

    /// <summary>Called for a toggle that has just been switched on.</summary>
    public void OnCheckOneToggle(ZVCUIComToggle SelectedToggle)
    {
        if (!m_bMultiSelect)
        {
            SwitchOff(SelectedToggle);
        }
        else if (m_lstComToggles.Count(static toggle => toggle.m_bChecked) > m_MaxMultiCount)
        {
            SelectedToggle.Select(false, bForce: true);
        }
    }

    public void SetAllToggleUnselected() => SwitchOff(except: null);

    /// <summary>Selects the next toggle in that direction, from the last one to the first. False: none was on, or it cannot be reached.</summary>
    public bool MoveSelection(int delta)
    {
        var index = m_lstComToggles.FindIndex(static toggle => toggle.m_bChecked);
        if (index < 0)
        {
            return false;
        }

        var target = m_lstComToggles[(index + delta + m_lstComToggles.Count) % m_lstComToggles.Count];
        if (!target.CanCastRaycast(out _))
        {
            return false;
        }

        target.Select(true);
        return true;
    }

    protected override void OnFirstFrame() => m_uiRoot = ZVCUIManager.FindRootUIBase(Object);

    protected override void OnFrame()
    {
        if (
            (m_hotKeyPrev == HotkeyEventType.None && m_hotkeyNext == HotkeyEventType.None)
            || m_lstComToggles.Count <= 1
            || !ZVCUIManager.IsTopmostUI(m_uiRoot)
        )
        {
            return;
        }

        if (ZVCInputManager.CheckHotKeyEvent(m_hotKeyPrev))
        {
            Move(-1, m_hotKeyPrev);
        }
        else if (ZVCInputManager.CheckHotKeyEvent(m_hotkeyNext))
        {
            Move(1, m_hotkeyNext);
        }

        if (ZVCInputManager.CheckHotKeyEvent(HotkeyEventType.ShowHotkey))
        {
            ZVCUIComHotkeyDisplay.OpenInstance(Object, [m_hotKeyPrev, m_hotkeyNext]);
        }
    }

    void Move(int delta, HotkeyEventType key)
    {
        if (MoveSelection(delta))
        {
            ZVCInputManager.ConsumeHotKeyEvent(key);
        }
    }

    void SwitchOff(ZVCUIComToggle? except)
    {
        // A listener may take toggles out of the group.
        foreach (var toggle in m_lstComToggles.ToArray())
        {
            if (!ReferenceEquals(toggle, except))
            {
                toggle.Select(false, bForce: !m_bCallbackOnUnSelect);
            }
        }
    }
}
