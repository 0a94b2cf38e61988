namespace Veltrane.Client;

/// <remarks>Some items come back with time, up to a maximum: the counter says when the next one comes.</remarks>
public sealed partial class ZVCUIComItemCount
{
    /// <summary>True: the end has been dealt with, and the counter need not call again.</summary>
    public delegate bool OnEndDateEvent();

    const float RefreshTime = 1;

    DateTime m_EndDate;
    OnEndDateEvent? m_dOnEndDateEvent;
    bool m_bEndDateEvent;
    long m_MaxCount;
    string m_strTimeText = "";
    double nextRefresh;

    public Label? m_lbRemainTimeForAddEvent;
    public SceneObject? m_objRemainTime;

    public void SetEndDate(DateTime endDate) => (m_EndDate, m_bEndDateEvent, nextRefresh) = (endDate, true, 0);

    public void SetEndDateEvent(OnEndDateEvent? onEndDateEvent) => m_dOnEndDateEvent = onEndDateEvent;

    public void SetMaxCount(long maxCount) => m_MaxCount = maxCount;

    /// <summary>Shown when the time is over and the item not there yet.</summary>
    public void SetTimeLabel(string timeText) => m_strTimeText = timeText;

    protected override void OnFrame()
    {
        if (m_lbRemainTimeForAddEvent is null || Time.Now < nextRefresh)
        {
            return;
        }

        nextRefresh = Time.Now + RefreshTime;
        var left = ZVCSynchronizedTime.GetTimeLeft(m_EndDate);
        var isOver = left <= TimeSpan.Zero;
        ZVCUtil.SetLabelText(
            m_lbRemainTimeForAddEvent,
            isOver && m_strTimeText.Length > 0 ? m_strTimeText : ZVCUtilString.GetTimeSpanString(left)
        );
        if (isOver && m_bEndDateEvent)
        {
            m_bEndDateEvent = m_dOnEndDateEvent?.Invoke() == false;
        }
    }

    void ShowTimeFor(long count) => ZVCUtil.SetGameobjectActive(m_objRemainTime, count < m_MaxCount);
}
