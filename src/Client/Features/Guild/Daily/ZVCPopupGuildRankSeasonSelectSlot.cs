namespace Veltrane.Client;

/// <summary>A season of the guilds' co-op.</summary>
public sealed class ZVCPopupGuildRankSeasonSelectSlot : Component
{
    int m_seasonId;

    public ZVCUIComStateButton m_btn = null!;
    public Label m_lbSeasonNameOn = null!;
    public Label m_lbSeasonNameOff = null!;

    /// <summary>Tells seasons apart, since their names come back every year.</summary>
    public Label m_lbDates = null!;

    public void InitUI(Action<int> onClick) => ZVCUtil.SetBindFunction(m_btn, () => onClick(m_seasonId));

    public void SetData(GuildSeasonTemplet season, bool bSelected)
    {
        m_seasonId = season.SeasonId;
        m_lbSeasonNameOn.Text = m_lbSeasonNameOff.Text = ZVCStringTable.GetString(season.SeasonName);
        m_lbDates.Text = ZVCUtilString.GetTimeIntervalString(season.SeasonStartDate, season.SeasonEndDate, 0, bDateOnly: true);
        m_btn.Select(bSelected, bForce: true, bImmediate: true);
        Object.Show();
    }
}
