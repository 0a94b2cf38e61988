/*
 * Turns the drag callbacks into listener lists and passes each event's data along, so that
 * listeners can follow the pointer.
 */
namespace Veltrane.Client;

/// <summary>Hands drags on.</summary>
public sealed class ZVCUIComDrag : Component, IBeginDrag, IDrag, IEndDrag
{
    public ZVCEvent BeginDrag { get; } = new();

    public ZVCEvent Drag { get; } = new();

    public ZVCEvent EndDrag { get; } = new();

    void IBeginDrag.OnBeginDrag(PointerEventData eventData) => BeginDrag.Invoke(eventData);

    void IDrag.OnDrag(PointerEventData eventData) => Drag.Invoke(eventData);

    void IEndDrag.OnEndDrag(PointerEventData eventData) => EndDrag.Invoke(eventData);
}
