/*
 * Turns the pointer callbacks into listener lists; the event data is dropped, so a listener learns
 * that a touch happened but not where.
 */
namespace Veltrane.Client;

/// <summary>Hands touches on.</summary>
public sealed class ZVCUIComClick : Component, IPointerDown, IPointerUp, IPointerClick
{
    public ListenerList PointerDown { get; } = new();

    public ListenerList PointerUp { get; } = new();

    public ListenerList PointerClick { get; } = new();

    void IPointerDown.OnPointerDown(PointerEventData eventData) => PointerDown.Invoke();

    void IPointerUp.OnPointerUp(PointerEventData eventData) => PointerUp.Invoke();

    void IPointerClick.OnPointerClick(PointerEventData eventData) => PointerClick.Invoke();
}
