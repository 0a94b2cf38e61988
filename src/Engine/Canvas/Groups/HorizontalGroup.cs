namespace Veltrane.Engine;

/// <summary>Children side by side, from the left.</summary>
public sealed class HorizontalGroup() : LinearGroup(0);
