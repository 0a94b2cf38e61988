namespace Veltrane.Client;

/// <summary>A cell of a ranking: the best three side by side, or one row.</summary>
public sealed class ZVCUILeaderBoardSlotAll : Component
{
    public ZVCUILeaderBoardSlotTop3 m_SlotTop3 = null!;
    public ZVCUILeaderBoardSlot m_Slot = null!;

    /// <summary>As high as what is shown.</summary>
    public LayoutElement m_layout = null!;

    public void Init()
    {
        m_SlotTop3.Init();
        m_Slot.Init();
    }

    /// <param name="onTouched">The player is about to scroll.</param>
    public void ShowTop3(IReadOnlyList<LeaderBoardSlotData> rows, int boardCriteria, Action onTouched)
    {
        ShowOnly(m_SlotTop3);
        m_SlotTop3.SetData(rows, boardCriteria, onTouched);
    }

    public void ShowRow(LeaderBoardSlotData row, int boardCriteria, Action onTouched)
    {
        ShowOnly(m_Slot);
        m_Slot.SetData(row, boardCriteria, onTouched, bUsePercentRank: false, bShowMyRankIcon: true);
    }

    void ShowOnly(Component shown)
    {
        m_SlotTop3.Object.SetActive(shown == m_SlotTop3);
        m_Slot.Object.SetActive(shown == m_Slot);
        m_layout.PreferredHeight = shown.Object.Size.Y;
    }
}
