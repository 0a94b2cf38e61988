namespace Veltrane.Engine;

/// <summary>Marks a property whose text the player reads: what a layout writes there passes <see cref="Layout.ShownText"/>.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class ShownTextAttribute : Attribute;
