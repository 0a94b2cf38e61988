namespace Veltrane.Engine;

/// <summary>One kind of pointer event with those who want to hear it.</summary>
[LayoutRecord]
public sealed class PointerTrigger
{
    public PointerEventKind Kind { get; set; }

    public ListenerList<PointerEventData> Listeners { get; } = new();
}
