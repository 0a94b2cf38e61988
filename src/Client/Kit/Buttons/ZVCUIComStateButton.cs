namespace Veltrane.Client;

/// <summary>The ordinary button.</summary>
public class ZVCUIComStateButton : ZVCUIComStateButtonBase
{
    public ZVCEvent PointerDown { get; } = new();

    public ListenerList PointerUp { get; } = new();

    public ListenerList PointerClick { get; } = new();

    /// <summary>Called with <see cref="ZVCUIComStateButtonBase.m_DataInt"/>.</summary>
    public ZVCEventInt PointerClickWithData { get; } = new();

    protected override void OnPointerDownEvent(PointerEventData eventData) => PointerDown.Invoke(eventData);

    protected override void OnPointerUpEvent(PointerEventData eventData) => PointerUp.Invoke();

    protected override void OnPointerClickEvent(PointerEventData eventData)
    {
        PointerClick.Invoke();
        PointerClickWithData.Invoke(m_DataInt);
    }
}
