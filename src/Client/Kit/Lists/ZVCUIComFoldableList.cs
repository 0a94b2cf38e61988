namespace Veltrane.Client;

/// <summary>A menu of two levels: each category opens onto its entries.</summary>
public sealed partial class ZVCUIComFoldableList : Component
{
    readonly List<Element> m_lstSelectableElements = [];
    OnSelectList? dOnSelectList;
    ZVCUIBase? m_uiBase;
    int m_SelectedMajorIndex = -1;
    int m_SelectedMinorIndex = -1;

    public ScrollView? m_scrollRect;
    public Mode m_eMode;
    public bool m_bCanSelectMajor;
    public ZVCUIComFoldableListSlot m_pfbMajor = null!;
    public ZVCUIComToggleGroup? m_MajorToggleGroup;
    public ZVCUIComFoldableListSlot m_pfbMinor = null!;
    public ZVCUIComToggleGroup? m_MinorToggleGroup;

    public delegate void OnSelectList(int major, int minor);

    public enum Mode
    {
        SingleOpenOnly,
        AllOpened,
        MultipleOpenClose,
    }

    /// <summary>Selects the category without calling back.</summary>
    public void SelectMajorSlot(int majorKey)
    {
        if (GetMajorSlot(majorKey) is not { } row)
        {
            return;
        }

        row.Select(true, bForce: true);
        FoldSlot(majorKey, bOpen: true);
        (m_SelectedMajorIndex, m_SelectedMinorIndex) = (majorKey, 0);
        if (!m_bCanSelectMajor)
        {
            row.FirstChild?.Select(true, bForce: true);
        }
    }

    /// <summary>Does not call back. A screen calls it from its callback, so that the arrow keys know where they are.</summary>
    public void SelectMinorSlot(int majorKey, int minorKey)
    {
        if (majorKey != m_SelectedMajorIndex)
        {
            SelectMajorSlot(majorKey);
        }

        if (GetMinorSlot(majorKey, minorKey) is { } row)
        {
            m_SelectedMinorIndex = minorKey;
            row.Select(true, bForce: true);
        }
    }

    public void UnselectAll()
    {
        (m_SelectedMajorIndex, m_SelectedMinorIndex) = (-1, -1);
        foreach (var (key, row) in m_dicMajorSlot)
        {
            FoldSlot(key, bOpen: false);
            row.Select(false, bForce: true);
        }

        if (m_eMode == Mode.AllOpened)
        {
            foreach (var row in m_dicMinorSlot.Values)
            {
                row.Select(false, bForce: true);
            }
        }
    }

    public void FoldSlot(int majorKey, bool bOpen)
    {
        if (bOpen && m_eMode == Mode.SingleOpenOnly)
        {
            foreach (var (key, row) in m_dicMajorSlot)
            {
                row.ActivateChild(key == majorKey);
            }
        }
        else
        {
            GetMajorSlot(majorKey)?.ActivateChild(bOpen || m_eMode == Mode.AllOpened);
        }
    }

    /// <returns>Whether there was an entry to go to.</returns>
    public bool MoveSelection(int delta)
    {
        var wanted = m_lstSelectableElements.FindIndex(one => one.KeyPair == (m_SelectedMajorIndex, m_SelectedMinorIndex)) + delta;
        if (wanted < 0 || wanted >= m_lstSelectableElements.Count)
        {
            return false;
        }

        var target = m_lstSelectableElements[wanted];
        OnSelectSlot(target.MajorKey, target.MinorKey, bToggleValue: true, target.isMajor);
        return true;
    }

    protected override void OnFirstFrame() => m_uiBase = ZVCUIManager.FindRootUIBase(Object);

    protected override void OnFrame()
    {
        if (m_scrollRect is null || !ZVCUIManager.IsTopmostUI(m_uiBase))
        {
            return;
        }

        if (m_scrollRect.Vertical)
        {
            StepOn(HotkeyEventType.Up, -1);
            StepOn(HotkeyEventType.Down, 1);
        }

        if (m_scrollRect.Horizontal)
        {
            StepOn(HotkeyEventType.Left, -1);
            StepOn(HotkeyEventType.Right, 1);
        }

        if (ZVCInputManager.CheckHotKeyEvent(HotkeyEventType.ShowHotkey))
        {
            ZVCUIComHotkeyDisplay.OpenInstance(m_scrollRect, Object);
        }
    }

    void StepOn(HotkeyEventType key, int delta)
    {
        if (ZVCInputManager.CheckHotKeyEvent(key) && MoveSelection(delta))
        {
            ZVCInputManager.ConsumeHotKeyEvent(key);
        }
    }

    void OnSelectSlot(int majorKey, int minorKey, bool bToggleValue, bool isMajor)
    {
        if (isMajor)
        {
            FoldSlot(majorKey, bToggleValue);
        }

        if (!bToggleValue)
        {
            return;
        }

        if (isMajor)
        {
            (m_SelectedMajorIndex, m_SelectedMinorIndex) = (majorKey, minorKey);
        }

        if (!isMajor || m_bCanSelectMajor)
        {
            dOnSelectList?.Invoke(majorKey, minorKey);
        }
        else if (GetMajorSlot(majorKey)?.FirstChild is { } first)
        {
            first.Select(true, bForce: true);
            dOnSelectList?.Invoke(first.MajorKey, first.MinorKey);
        }
    }
}
