namespace Veltrane.Engine;

/// <summary>Children below each other, from the top.</summary>
public sealed class VerticalGroup() : LinearGroup(1);
