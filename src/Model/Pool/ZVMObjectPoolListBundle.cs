namespace Veltrane.Model;

/// <summary>The idle objects of one kind and bundle, by asset.</summary>
public sealed class ZVMObjectPoolListBundle
{
    public readonly Dictionary<string, ZVMObjectPoolListName> m_dicZVCObjectPoolDataName = new(StringComparer.Ordinal);
}
