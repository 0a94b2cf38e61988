namespace Veltrane.Client;

/// <summary>Listeners that get the pointer's data.</summary>
public sealed class ZVCEvent : ListenerList<PointerEventData>;
