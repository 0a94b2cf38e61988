namespace Veltrane.Client;

/// <summary>Lies over a text field on a list: drags scroll the list, and only a plain tap begins to write.</summary>
public sealed class ZVCUIComDragScrollInputField : Component, IBeginDrag, IDrag, IEndDrag, IScroll, IPointerDown, IPointerUp
{
    bool drag;

    public InputField inputField = null!;

    public ScrollArea? ScrollRect { get; set; }

    /// <summary>The owner clears it when the writing ends.</summary>
    [NotInLayout]
    public bool ActiveInput { get; set; }

    public void OnBeginDrag(PointerEventData eventData)
    {
        ScrollRect?.OnBeginDrag(eventData);
        drag = true;
    }

    public void OnDrag(PointerEventData eventData) => ScrollRect?.OnDrag(eventData);

    public void OnEndDrag(PointerEventData eventData)
    {
        ScrollRect?.OnEndDrag(eventData);
        drag = false;
    }

    public void OnScroll(PointerEventData eventData) => ScrollRect?.OnScroll(eventData);

    // Must be there, since only the object that takes the press gets its end.
    public void OnPointerDown(PointerEventData eventData) { }

    public void OnPointerUp(PointerEventData eventData)
    {
        if (!drag && !ActiveInput)
        {
            (ActiveInput, inputField.Enabled) = (true, true);
            inputField.Select();
            inputField.Activate();
        }
    }

    protected override void OnCreated() => inputField.Enabled = false;
}
