namespace Veltrane.Client;

/// <summary>Chooses the season whose ranking is shown, among those that have begun.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_POPUP_RANKING_SELECT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildRankSeasonSelect : Popup<ZVCPopupGuildRankSeasonSelect>
{
    List<GuildSeasonTemplet> m_lstTemplet = [];
    int m_selectedSeasonId;
    Action<int>? m_dOnSelectSeason;

    public ZVCPopupGuildRankSeasonSelectSlot m_pfbSlot = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public LoopingList m_loop = null!;

    public void Open(Action<int> dOnSelectSeason, int selectedSeasonId)
    {
        (m_dOnSelectSeason, m_selectedSeasonId) = (dOnSelectSeason, selectedSeasonId);
        m_lstTemplet = [.. GuildSeasonTemplet.Values.Where(static season => season.SeasonStartDate < ServiceTime.Recent)];
        Object.Show();
        m_loop.Show(m_lstTemplet.Count, fromFirst: true);
        UIOpened();
    }

    protected override void InitUI()
    {
        _ = new CellPool<ZVCPopupGuildRankSeasonSelectSlot>(
            m_loop,
            m_pfbSlot,
            (row, index) => row.SetData(m_lstTemplet[index], m_lstTemplet[index].SeasonId == m_selectedSeasonId),
            row => row.InitUI(seasonId => CloseThen(() => m_dOnSelectSeason?.Invoke(seasonId)))
        );
        ZVCUtil.SetScrollHotKey(m_loop, this);
        Bind(m_btnClose, Close);
    }
}
