namespace Veltrane.Client;

/// <summary>Marks the icon of an effect.</summary>
public sealed class ZVC_FX_ICON : Component;
