namespace Veltrane.Engine;

/// <summary>An asset's bytes with their format, ready for a reader.</summary>
sealed record FoundAsset(AssetFile Asset, string Format, BundleEntry Entry);
