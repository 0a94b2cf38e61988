namespace Veltrane.Model;

/// <summary>The float travels with two decimals, as <see cref="IPacketStream.AsHalf"/> writes it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class AsHalfAttribute : Attribute;
