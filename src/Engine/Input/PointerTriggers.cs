namespace Veltrane.Engine;

/// <summary>
/// Hands pointer events to listeners, the usual "tap on the background". It takes only the kinds that it has entries for, so that a
/// list still scrolls under it.
/// </summary>
public sealed class PointerTriggers
    : Component,
        IPointerFilter,
        IPointerDown,
        IPointerUp,
        IPointerClick,
        IPointerEnter,
        IPointerExit,
        IPotentialDrag,
        IBeginDrag,
        IDrag,
        IEndDrag,
        IScroll
{
    public List<PointerTrigger> Entries { get; set; } = [];

    /// <summary>Adds a listener, and an entry for the kind where there is none.</summary>
    public void Add(PointerEventKind kind, Action<PointerEventData> listener)
    {
        var entry = Entries.Find(entry => entry.Kind == kind);
        if (entry is null)
        {
            Entries.Add(entry = new PointerTrigger { Kind = kind });
        }

        entry.Listeners.Add(listener);
    }

    /// <summary>Removes all entries, those of the layout included.</summary>
    public void Clear() => Entries.Clear();

    public bool Takes(PointerEventKind kind)
    {
        foreach (var entry in Entries)
        {
            if (entry.Kind == kind)
            {
                return true;
            }
        }

        return false;
    }

    void IPointerDown.OnPointerDown(PointerEventData eventData) => Invoke(PointerEventKind.PointerDown, eventData);

    void IPointerUp.OnPointerUp(PointerEventData eventData) => Invoke(PointerEventKind.PointerUp, eventData);

    void IPointerClick.OnPointerClick(PointerEventData eventData) => Invoke(PointerEventKind.PointerClick, eventData);

    void IPointerEnter.OnPointerEnter(PointerEventData eventData) => Invoke(PointerEventKind.PointerEnter, eventData);

    void IPointerExit.OnPointerExit(PointerEventData eventData) => Invoke(PointerEventKind.PointerExit, eventData);

    void IPotentialDrag.OnInitializePotentialDrag(PointerEventData eventData) =>
        Invoke(PointerEventKind.InitializePotentialDrag, eventData);

    void IBeginDrag.OnBeginDrag(PointerEventData eventData) => Invoke(PointerEventKind.BeginDrag, eventData);

    void IDrag.OnDrag(PointerEventData eventData) => Invoke(PointerEventKind.Drag, eventData);

    void IEndDrag.OnEndDrag(PointerEventData eventData) => Invoke(PointerEventKind.EndDrag, eventData);

    void IScroll.OnScroll(PointerEventData eventData) => Invoke(PointerEventKind.Scroll, eventData);

    void Invoke(PointerEventKind kind, PointerEventData eventData)
    {
        // A listener may clear or replace the entries.
        for (var i = 0; i < Entries.Count; i++)
        {
            if (Entries[i].Kind == kind)
            {
                Entries[i].Listeners.Invoke(eventData);
            }
        }
    }
}
