namespace Veltrane.Model;

/// <summary>The idle objects of one kind, by bundle.</summary>
public sealed class ZVMObjectPoolList
{
    public readonly Dictionary<string, ZVMObjectPoolListBundle> m_dicZVCObjectPoolDataBundle = new(StringComparer.Ordinal);
}
