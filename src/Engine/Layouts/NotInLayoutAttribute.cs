namespace Veltrane.Engine;

/// <summary>Keeps a public field or property, which holds passing state, out of layouts and copies.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotInLayoutAttribute : Attribute;
