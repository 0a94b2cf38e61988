namespace Veltrane.Client;

/// <summary>An event's page of the point exchange: its period, the player's points, and what they buy.</summary>
public sealed class ZVCUIPointExchange : Component
{
    ZVMPointExchangeTemplet? m_pointExchangeTemplet;
    bool PlayingBGM;

    /// <summary>For as many kinds of points as the page has room.</summary>
    public List<PointCoinInfo> m_pointCoinInfoArray = null!;
    public Label m_lbEventTime = null!;
    public ScrollView m_loopScrollRect = null!;
    public ZVCUIPointExchangeSlot m_Products = null!;

    /// <summary>Empty for the scene's own music.</summary>
    public string m_bgmName = "";

    public void ResetUI(ZVMPointExchangeTemplet exchange)
    {
        m_pointExchangeTemplet = exchange;
        m_lbEventTime.Text =
            (exchange.EndDate - ZVCSynchronizedTime.ServiceTime).TotalDays > ZVCSynchronizedTime.UNLIMITD_REMAIN_DAYS
                ? ZVCUtilString.GET_STRING_EVENT_DATE_UNLIMITED_TEXT
                : ZVCUtilString.GetTimeIntervalString(exchange.StartDate, exchange.EndDate, ZVMTime.INTERVAL_FROM_UTC);
        foreach (var (place, display) in m_pointCoinInfoArray.Index())
        {
            display.Init(exchange.UsePointId.ElementAtOrDefault(place));
        }

        RefreshPoint();
        RefreshScrollRect();
        m_loopScrollRect.Content?.AnchoredPosition = default;
    }

    public void RefreshPoint() => m_pointCoinInfoArray.ForEach(static display => display.SetCount());

    public void RefreshScrollRect()
    {
        if (m_pointExchangeTemplet is not null)
        {
            m_Products.SetData(m_pointExchangeTemplet);
        }
    }

    public void PlayMusic()
    {
        if (m_bgmName.Length > 0 && !PlayingBGM)
        {
            PlayingBGM = true;
            ZVCSoundManager.PlayMusic(m_bgmName, true, 1, false, 0);
        }
    }

    public void RevertMusic()
    {
        if (PlayingBGM)
        {
            PlayingBGM = false;
            ZVCSoundManager.PlayScenMusic();
        }
    }
}
