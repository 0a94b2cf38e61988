namespace Veltrane.Client;

/// <summary>The ordinary button.</summary>
public class ZVCUIComStateButton : ZVCUIComStateButtonBase
{
    public ZVCEvent PointerDown { get; } = new();

    public ListenerList PointerUp { get; } = new();

    public ListenerList PointerClick { get; } = new();

    /// <summary>Called with <see cref="ZVCUIComStateButtonBase.m_DataInt"/>.</summary>
    public ZVCEventInt PointerClickWithData { get; } = new();

    /// <summary>For a counter: a step for each click and for each repeat of a held press, and none for the release that ends it.</summary>
    /// <param name="click">What a click does in place of the step.</param>
    public void BindStep(Action step, Action? click = null)
    {
        dOnPointerHoldPress = () => step();
        ZVCUtil.SetBindFunction(
            this,
            () =>
            {
                if (!HasRepeated)
                {
                    (click ?? step)();
                }
            }
        );
    }

    protected override void OnPointerDownEvent(PointerEventData eventData) => PointerDown.Invoke(eventData);

    protected override void OnPointerUpEvent(PointerEventData eventData) => PointerUp.Invoke();

    protected override void OnPointerClickEvent(PointerEventData eventData)
    {
        PointerClick.Invoke();
        PointerClickWithData.Invoke(m_DataInt);
    }
}
