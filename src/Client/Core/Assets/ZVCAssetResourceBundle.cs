namespace Veltrane.Client;

/// <summary>The open assets of one bundle, by their names without regard to case.</summary>
public sealed class ZVCAssetResourceBundle
{
    public Dictionary<string, ZVCAssetResourceData> m_dicZVCResourceData { get; } = new(StringComparer.OrdinalIgnoreCase);
}
