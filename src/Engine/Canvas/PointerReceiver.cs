namespace Veltrane.Engine;

/// <summary>Lets pointers reach a canvas that stands below another one.</summary>
public sealed class PointerReceiver : Component;
