namespace Veltrane.Client;

/// <summary>An event's page of the point exchange: its period, the player's points, and what they buy.</summary>
public sealed class ZVCUIPointExchange : Component
{
    ZVMPointExchangeTemplet? m_pointExchangeTemplet;

    /// <summary>For as many kinds of points as the page has room.</summary>
    public List<ZVCUIComSlotDataInjector> m_pointCoinInfoArray = null!;
    public Label m_lbEventTime = null!;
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
        Refresh();
    }

    public void Refresh()
    {
        if (m_pointExchangeTemplet is not { } exchange)
        {
            return;
        }

        foreach (var (place, display) in m_pointCoinInfoArray.Index())
        {
            var id = exchange.UsePointId.ElementAtOrDefault(place);
            display.SetData(
                id == 0 ? ZVM_REWARD_TYPE.RT_NONE : ZVM_REWARD_TYPE.RT_MISC,
                id,
                (int)Math.Min(Holdings.Count(id), int.MaxValue)
            );
            display.m_itemSlot?.DisableItemCount();
        }

        m_Products.SetData(exchange);
    }

    public void PlayMusic()
    {
        if (m_bgmName.Length > 0)
        {
            ZVCSoundManager.PlayMusic(m_bgmName, true, 1, false, 0);
        }
    }

    public void RevertMusic()
    {
        if (m_bgmName.Length > 0)
        {
            ZVCSoundManager.PlayScenMusic();
        }
    }
}
