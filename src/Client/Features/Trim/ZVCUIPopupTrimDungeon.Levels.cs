/*
 * Keeps the chosen level and the list that shows it. RefreshUI sets the cleared and the highest
 * level and calls ShowLevels; the list then has its rows filled by ProvidePresetData, where index
 * 0 is level 1. A click and the Up and Down keys both end in OnClickLevelSlot, which takes the
 * level and has the details redrawn.
 */
namespace Veltrane.Client;

// The list of levels: all that were won, the next one, and one more behind its lock.
public sealed partial class ZVCUIPopupTrimDungeon
{
    /// <summary>The list never runs further than this when it opens.</summary>
    const int LongestWay = 20;
    const float ShortestScroll = 0.2f;

    int m_clearedLevel;
    int m_maxTrimLevel;

    public LoopingList m_trimLevelScrollRect = null!;
    public ZVCUITrimLevelSlot m_pfbLevel = null!;

    /// <summary>In seconds, for the longest way.</summary>
    public float m_scrollTime;

    public int SelectedLevel { get; private set; }

    /// <summary>
    /// With 7 of 50 levels cleared this is 8, with all 50 cleared it stays 50, and without a trim
    /// it is 0.
    /// </summary>
    int HighestLevel => Math.Min(m_maxTrimLevel, m_clearedLevel + 1);

    public override bool OnHotkey(HotkeyEventType hotkey)
    {
        // An empty list must leave here: HighestLevel is then 0, and Math.Clamp throws when its
        // lower bound of 1 exceeds the upper.
        if (m_trimLevelScrollRect.TotalCount == 0 || hotkey is not (HotkeyEventType.Up or HotkeyEventType.Down))
        {
            return false;
        }

        var level = Math.Clamp(SelectedLevel + (hotkey == HotkeyEventType.Down ? 1 : -1), 1, HighestLevel);
        if (level != SelectedLevel)
        {
            OnClickLevelSlot(level, isLocked: false);
            m_trimLevelScrollRect.ScrollTo(level - 1, ShortestScroll, centered: true);
        }

        return true;
    }

    void InitLevels() =>
        _ = new CellPool<ZVCUITrimLevelSlot>(m_trimLevelScrollRect, m_pfbLevel, ProvidePresetData, static slot => slot.Init());

    void ShowLevels(bool reset)
    {
        var list = m_trimLevelScrollRect;
        list.TotalCount = Math.Min(m_maxTrimLevel, SelectedLevel + 1);
        if (!reset)
        {
            list.Refresh();
            return;
        }

        // With level 30 of 50 selected the list holds 31, starts at index 11 and scrolls to index
        // 29, in 18/20 of m_scrollTime.
        var (first, target) = (Math.Max(0, list.TotalCount - LongestWay), Math.Max(SelectedLevel - 1, 0));
        list.JumpTo(first);
        list.ScrollTo(target, Math.Max(ShortestScroll, m_scrollTime * (target - first) / LongestWay));
    }

    void ProvidePresetData(ZVCUITrimLevelSlot slot, int index)
    {
        slot.SetData(TrimId, index + 1, m_clearedLevel, OnClickLevelSlot);
        slot.SetLock(index + 1 > HighestLevel);
        slot.SetSelectedState(SelectedLevel);
    }

    void OnClickLevelSlot(int trimLevel, bool isLocked)
    {
        if (!isLocked)
        {
            SelectedLevel = trimLevel;
            m_trimLevelScrollRect.Refresh();
            ShowSelectedLevel();
        }
    }
}
