using System.Numerics;

namespace Veltrane.Client;

// The pages follow the finger as if on a rubber band.
public sealed partial class ZVCUIComDragSelectablePanel
{
    public void OnBeginDrag(PointerEventData eventData)
    {
        m_fOffset = 0;
        Reposition(bAnimate: false);
        (m_fAutomoveDeltaTime, m_bPauseUpdate) = (0, true);
    }

    public void OnDrag(PointerEventData eventData)
    {
        m_fOffset += m_fMoveRate * Vector2.Dot(eventData.Delta, ScrollDirection);
        for (var place = -1; place <= 1; place++)
        {
            Items[place + 1]?.AnchoredPosition = (Step * place) + DragWay();
        }
    }

    public void OnEndDrag(PointerEventData eventData)
    {
        if (TotalCount > 1 && m_fOffset >= m_fMoveThreshold)
        {
            ToPrevItem();
        }
        else if (TotalCount > 1 && m_fOffset <= -m_fMoveThreshold)
        {
            ToNextItem();
        }
        else
        {
            Reposition(bAnimate: true);
        }

        (m_fOffset, m_fAutomoveDeltaTime, m_bPauseUpdate) = (0, 0, false);
    }

    public void OnScroll(PointerEventData eventData)
    {
        if (Input.WheelStep != 0)
        {
            Turn(-Input.WheelStep);
        }
    }

    Vector2 DragWay()
    {
        var limit = MathF.Abs(Vector2.Dot(m_rtContentRect?.Size ?? default, ScrollDirection)) * m_fDragLimitRate;
        var way = m_fOffset == 0 ? 0 : m_fOffset * limit / (MathF.Abs(m_fOffset) + limit);
        return ScrollDirection * way;
    }
}
