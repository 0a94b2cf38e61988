using System.Numerics;

namespace Veltrane.Client;

/// <summary>Keeps the entry that the direction keys select in view. A pointer over the list takes over.</summary>
public sealed class ZVCUIScrollRectAutoScroll : Component, IPointerEnter, IPointerExit
{
    readonly List<ISelectable> m_Selectables = [];
    ScrollView? m_ScrollRect;
    Vector2 m_NextScrollPosition = Vector2.UnitY;
    bool mouseOver;

    public float scrollSpeed = 10;

    public void OnPointerEnter(PointerEventData eventData) => mouseOver = true;

    public void OnPointerExit(PointerEventData eventData)
    {
        mouseOver = false;
        ScrollToSelected(quickScroll: false);
    }

    public void ScrollToSelected(bool quickScroll)
    {
        if (
            Selection.Current?.GetComponent<ISelectable>() is not { } selected
            || m_Selectables.IndexOf(selected) is not (>= 0 and var index)
            || m_ScrollRect is null
        )
        {
            return;
        }

        m_NextScrollPosition = new Vector2(0, m_Selectables.Count > 1 ? 1 - (index / (m_Selectables.Count - 1f)) : 1);
        if (quickScroll)
        {
            m_ScrollRect.NormalizedPosition = m_NextScrollPosition;
        }
    }

    protected override void OnCreated() => m_ScrollRect = GetComponent<ScrollView>();

    protected override void OnActivated()
    {
        m_Selectables.Clear();
        m_ScrollRect?.Content?.CollectComponents(m_Selectables);
    }

    protected override void OnFirstFrame() => ScrollToSelected(quickScroll: true);

    protected override void OnFrame()
    {
        if (m_ScrollRect is null)
        {
            return;
        }

        if (Input.IsHeld(Key.Up) || Input.IsHeld(Key.Down) || Input.IsHeld(Key.Left) || Input.IsHeld(Key.Right))
        {
            ScrollToSelected(quickScroll: false);
        }

        if (mouseOver)
        {
            m_NextScrollPosition = m_ScrollRect.NormalizedPosition;
        }
        else if (Vector2.DistanceSquared(m_ScrollRect.NormalizedPosition, m_NextScrollPosition) > 1e-8f)
        {
            m_ScrollRect.NormalizedPosition = Vector2.Lerp(
                m_ScrollRect.NormalizedPosition,
                m_NextScrollPosition,
                Math.Clamp(scrollSpeed * Time.Delta, 0, 1)
            );
        }
    }
}
