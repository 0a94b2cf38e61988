/*
 * Shows the news board: two tabs over one looping list, and the selected entry in full. Opening,
 * switching tabs and an entry running out all end in OnClickSlot: SetDataAndOpen sorts the running
 * entries into both lists and calls OnClickTopMenu, which sets the tab and the row count and then
 * selects an entry. The rows read Listed and selected when they are drawn, so both must be set
 * before the list is refreshed. OpenIfDue respects the player's wish to be left alone;
 * SetDataAndOpen opens regardless.
 */
using static Veltrane.Client.eNewsFilterType;

namespace Veltrane.Client;

/// <summary>The news and notices that are running now: a list of them, and one in full.</summary>
[ScreenLayout("ab_ui_zvm_ui_news", "ZVM_UI_NEWS", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUINews : Popup<ZVCUINews>
{
    public ZVCUIComToggle m_tglTopMenuNews = null!;
    public ZVCUIComToggle m_tglTopMenuNotice = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public LoopingList m_loopScrollRectSlot = null!;
    public ZVCUINewsSlot m_pfbNewsSlot = null!;
    public ZVCUINewsSubUI m_subUI = null!;
    public ZVCUIComStateButton m_btnTodayClose = null!;
    public ZVCUIComStateButton m_btnShortCut = null!;
    public ZVCUIComStateButton? m_btnBG;

    eNewsFilterType m_eCurrentFilterType;
    List<ZVCNewsTemplet> m_lstNewsData = [];
    List<ZVCNewsTemplet> m_lstNoticeData = [];
    ZVCNewsTemplet? selected;
    Action? m_CloseCallback;

    public override string MenuName => "뉴스";

    /// <summary>
    /// NONE, the value before the first opening, counts as notices.
    /// </summary>
    List<ZVCNewsTemplet> Listed => m_eCurrentFilterType == NEWS ? m_lstNewsData : m_lstNoticeData;

    /// <summary>Unless the player has closed it for today. <paramref name="onClose"/> runs either way.</summary>
    public static bool OpenIfDue(Action? onClose = null)
    {
        // Whether it is due is tested first, so Instance is not asked for when nothing is to be
        // shown.
        if (!ZVCNewsManager.CheckNeedNewsPopup(ZVCSynchronizedTime.GetServerUTCTime()) || Instance is not { } news)
        {
            onClose?.Invoke();
            return false;
        }

        news.SetDataAndOpen();
        news.SetCloseCallback(onClose);
        return true;
    }

    /// <summary>Where only the other tab has entries, that one is shown.</summary>
    public void SetDataAndOpen(eNewsFilterType filterType = NOTICE, int reservedSlotKey = -1)
    {
        ZVCNewsManager.SortByFilterType(ZVCSynchronizedTime.GetServerUTCTime(), out m_lstNewsData, out m_lstNoticeData);
        ZVC_SCEN_HOME.m_bNeedNewsPopup = false;
        Object.SetActive(true);
        // An entry running out calls this on a board that is already open, which must not be
        // opened twice.
        if (!IsOpen)
        {
            UIOpened();
        }

        // With 0 news and 2 notices NOTICE wins whatever was asked for; with both lists filled, or
        // both empty, the request stands.
        OnClickTopMenu(
            (m_lstNewsData, m_lstNoticeData) switch
            {
                ([], [_, ..]) => NOTICE,
                ([_, ..], []) => NEWS,
                _ => filterType,
            },
            reservedSlotKey
        );
    }

    public void SetCloseCallback(Action? callback) => m_CloseCallback = callback;

    public override void CloseInternal()
    {
        base.CloseInternal();
        (var callback, m_CloseCallback) = (m_CloseCallback, null);
        // The field is cleared before the call, so the callback runs once and can set a new one
        // for a reopened board without losing it.
        callback?.Invoke();
    }

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUINewsSlot>(
            m_loopScrollRectSlot,
            m_pfbNewsSlot,
            (row, index) => row.SetData(Listed[index], Listed[index] == selected, OnClickSlot, OnTimeOut)
        );
        ZVCUtil.SetScrollHotKey(m_loopScrollRectSlot, this);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglTopMenuNews, OnTglNews);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglTopMenuNotice, OnTglNotice);
        ZVCUtil.SetBindFunction(m_btnClose, Close);
        ZVCUtil.SetBindFunction(m_btnBG, Close);
        ZVCUtil.SetBindFunction(m_btnTodayClose, OnClickTodayClose);
        ZVCUtil.SetBindFunction(m_btnShortCut, OnClickShortCut);
    }

    void OnTglNews(bool _) => OnClickTopMenu(NEWS);

    void OnTglNotice(bool _) => OnClickTopMenu(NOTICE);

    /// <summary>Called when an entry has ended: the list goes on without it.</summary>
    void OnTimeOut() => SetDataAndOpen(m_eCurrentFilterType, selected?.Idx ?? -1);

    void OnClickTopMenu(eNewsFilterType filterType, int key = -1)
    {
        m_eCurrentFilterType = filterType;
        m_tglTopMenuNews.Select(filterType == NEWS, bForce: true, bImmediate: true);
        m_tglTopMenuNotice.Select(filterType != NEWS, bForce: true, bImmediate: true);
        m_loopScrollRectSlot.TotalCount = Listed.Count;
        // A key that is not listed falls back to the first entry of the tab, and an empty tab to
        // null.
        OnClickSlot(Listed.Find(entry => entry.Idx == key) ?? Listed.FirstOrDefault());
    }

    void OnClickSlot(ZVCNewsTemplet? entry)
    {
        selected = entry;
        m_loopScrollRectSlot.Refresh(force: true);
        m_subUI.SetData(m_eCurrentFilterType, entry);

        // The options lead here from a battle too, which a shortcut would leave running on the server.
        var isInBattle = ZVCScenManager.IsInBattle;
        // A null entry fails the pattern, so an empty tab shows no shortcut button.
        SetGameobjectActive(m_btnShortCut, !isInBattle && entry is { m_ShortCutType: not ZVM_SHORTCUT_TYPE.SHORTCUT_NONE });
    }

    void OnClickTodayClose()
    {
        // This lasts until the next daily reset, not for 24 hours: closed an hour before the
        // reset, the board is due again about an hour later.
        ZVCNewsManager.KeepClosedUntil(ZVMTime.GetNextResetTime(ZVCSynchronizedTime.GetServerUTCTime(), ZVMTime.TimePeriod.Day));
        Close();
    }

    void OnClickShortCut()
    {
        Close();
        if (selected is { } entry)
        {
            ZVCContentManager.MoveToShortCut(entry.m_ShortCutType, entry.m_ShortCut);
        }
    }
}
