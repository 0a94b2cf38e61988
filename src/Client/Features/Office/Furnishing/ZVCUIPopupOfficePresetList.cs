/*
 * Lists the kept presets in scrolling cells, with a cell for buying more at the end until the
 * limit is reached. Open stores the room and the callback, which ProvideSlotData hands to the
 * cells. Counts and presets are read from the user data at each use and not kept here, so after a
 * change Refresh has to be called to have them redrawn.
 */
namespace Veltrane.Client;

/// <summary>The rooms that the player keeps. What is done with them is the room's own business: it hears of every click.</summary>
[ScreenLayout("ab_ui_office", "AB_UI_POPUP_OFFICE_PRESET_LIST", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopupOfficePresetList : Popup<ZVCUIPopupOfficePresetList>
{
    const int LeastColumns = 2;

    int m_currentRoomID;
    OnAction? dOnAction;

    public LoopingList m_ScrollRect = null!;
    public ZVCUIPopupOfficePresetSlot m_pfbSlot = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public Label m_lbPresetCount = null!;
    public string m_strCountFormat = "{0}/{1}";

    /// <param name="id">The preset; for Add the number of places.</param>
    /// <param name="name">For Rename.</param>
    public delegate void OnAction(ActionType type, int id, string? name);

    public enum ActionType
    {
        Save,
        Load,
        Clear,
        Rename,
        Add,
    }

    static int Count => ZVCScenManager.CurrentUserData()?.OfficeData.GetPresetCount() ?? 0;

    static int MaxCount => ZVMCommonConst.Office.PresetConst.MaxCount;

    public void Open(int currentRoomID, OnAction onAction)
    {
        (m_currentRoomID, dOnAction) = (currentRoomID, onAction);
        ShowList(bResetScroll: true);
        UIOpened();
    }

    /// <param name="index">Of the preset that has changed; -1 for all of them.</param>
    public void Refresh(int index)
    {
        if (index < 0)
        {
            ShowList(bResetScroll: false);
        }
        else if (m_ScrollRect.CellAt(index)?.GetComponent<ZVCUIPopupOfficePresetSlot>() is { } cell)
        {
            // CellAt may give nothing for the index; then just the count text is renewed.
            ProvideSlotData(cell, index);
        }

        SetSlotCountText();
    }

    /// <summary>Lights up the newest places.</summary>
    public void PlayUnlockEffect(int unlockCount)
    {
        // Count has to include the new places already: with 5 presets, 2 of them new, the cells 3
        // and 4 light up.
        for (var i = Count - unlockCount; i < Count; i++)
        {
            m_ScrollRect.CellAt(i)?.GetComponent<ZVCUIPopupOfficePresetSlot>()?.PlayUnlockEffect();
        }
    }

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUIPopupOfficePresetSlot>(m_ScrollRect, m_pfbSlot, ProvideSlotData, cell => cell.Init(m_ScrollRect));
        m_ScrollRect.MinColumns = LeastColumns;
        ZVCUtil.SetScrollHotKey(m_ScrollRect, this);
        Bind(m_csbtnClose, Close);
    }

    void ShowList(bool bResetScroll)
    {
        // One cell more than there are presets, up to the limit: with a limit of 10, 4 presets
        // make 5 cells, and 10 presets make 10, without a cell for buying.
        m_ScrollRect.Show(Math.Min(Count + 1, MaxCount), bResetScroll);
        SetSlotCountText();
    }

    void SetSlotCountText() => m_lbPresetCount.Text = string.Format(m_strCountFormat, Count, MaxCount);

    void ProvideSlotData(ZVCUIPopupOfficePresetSlot cell, int index)
    {
        if (ZVCScenManager.CurrentUserData()?.OfficeData.GetPreset(index) is { } preset)
        {
            cell.SetData(m_currentRoomID, preset, dOnAction);
        }
        else
        {
            // The extra cell's index has no preset, which is what turns it into the place to buy.
            cell.SetPlus(dOnAction);
        }
    }
}
