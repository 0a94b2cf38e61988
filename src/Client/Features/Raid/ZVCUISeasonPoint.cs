using static Veltrane.Client.ZVCUISeasonPointSlot;

namespace Veltrane.Client;

/// <summary>A season's rewards along the way of its points. The screen around it claims what is clicked.</summary>
public sealed class ZVCUISeasonPoint : Component
{
    public Label m_lbSeasonDate = null!;
    public Label m_lbPointName = null!;
    public Label m_lbCurPoint = null!;
    public LoopingList m_loop = null!;
    public ZVCUISeasonPointSlot m_pfbSlot = null!;

    /// <summary>The dates of the season stand there, not what is left of it.</summary>
    public bool m_bUseFixedDuration;

    /// <summary>The way is shown from the last claimed reward on, not from the one after it.</summary>
    public bool m_bFromLastClaimed;

    /// <summary>Not only claimed rewards are dimmed, but also those still ahead.</summary>
    public bool m_bDimsAhead;

    IReadOnlyList<SeasonPointSlotData> m_lstSlotData = [];
    OnClickSlot? m_dOnClickSlot;
    int m_myScore;
    int m_receivedPoint;
    DateTime m_endDateUTC;
    readonly FrameTimer everySecond = new();

    public void Init()
    {
        _ = new CellPool<ZVCUISeasonPointSlot>(m_loop, m_pfbSlot, ProvideData);
        Object.Hide();
    }

    /// <param name="lstSlotData">By points. The first may be an empty one, so that the way begins at 0.</param>
    /// <param name="receivedPoint">Up to there all has been claimed.</param>
    public void Open(
        IReadOnlyList<SeasonPointSlotData>? lstSlotData,
        string pointName,
        int myScore,
        int receivedPoint,
        ZVMIntervalTemplet interval,
        OnClickSlot? dOnClickSlot
    )
    {
        Object.SetActive(lstSlotData is { Count: > 0 });
        if (lstSlotData is not { Count: > 0 })
        {
            return;
        }

        (m_lstSlotData, m_dOnClickSlot, m_endDateUTC, m_lbPointName.Text) = (
            lstSlotData,
            dOnClickSlot,
            interval.GetEndDateUtc(),
            pointName
        );
        if (m_bUseFixedDuration)
        {
            m_lbSeasonDate.Text = ZVCUtilString.GetTimeIntervalString(
                interval.StartDate,
                interval.EndDate,
                ZVMTime.INTERVAL_FROM_UTC,
                bDateOnly: true
            );
        }
        else
        {
            SetRemainTime();
        }

        Refresh(myScore, receivedPoint);
    }

    public void Refresh(int myScore, int receivedPoint)
    {
        (m_myScore, m_receivedPoint, m_lbCurPoint.Text) = (myScore, receivedPoint, $"{myScore:N0}");
        m_loop.Show(m_lstSlotData.Count, fromFirst: true);
        if (GetCurrentIndex() is > 0 and var current)
        {
            m_loop.JumpTo(current);
        }
    }

    protected override void OnFrame()
    {
        if (!m_bUseFixedDuration && everySecond.IsDue())
        {
            SetRemainTime();
        }
    }

    void SetRemainTime() => m_lbSeasonDate.Text = ZVCUtilString.GetRemainTimeStringEx(m_endDateUTC);

    /// <summary>Mostly the first that is not claimed yet, or the last; -1 while there is nothing to choose from.</summary>
    int GetCurrentIndex()
    {
        if (m_bFromLastClaimed)
        {
            return m_lstSlotData.Count(entry => entry.SlotPoint <= m_receivedPoint) - 1;
        }

        var next = m_lstSlotData.Index().FirstOrDefault(one => one.Item.SlotPoint > m_receivedPoint, (-1, default!)).Index;
        return next < 0 && m_receivedPoint > 0 ? m_lstSlotData.Count - 1 : next;
    }

    void ProvideData(ZVCUISeasonPointSlot cell, int index)
    {
        if (m_lstSlotData.ElementAtOrDefault(index) is not { } entry)
        {
            cell.Object.Hide();
            return;
        }

        var next = m_lstSlotData.ElementAtOrDefault(index + 1);
        cell.SetData(entry, m_myScore, m_receivedPoint, bIsFinalSlot: next is null, m_bDimsAhead, m_dOnClickSlot);
        cell.SetGaugeProgress(
            next is null || next.SlotPoint == entry.SlotPoint || m_myScore < entry.SlotPoint
                ? 0
                : (float)(m_myScore - entry.SlotPoint) / (next.SlotPoint - entry.SlotPoint)
        );
    }
}
