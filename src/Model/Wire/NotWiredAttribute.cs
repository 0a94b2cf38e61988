namespace Veltrane.Model;

/// <summary>The field stays out of the encoded record.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotWiredAttribute : Attribute;
