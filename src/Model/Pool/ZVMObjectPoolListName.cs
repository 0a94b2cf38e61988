namespace Veltrane.Model;

/// <summary>The idle objects that can stand in for one another, by id.</summary>
public sealed class ZVMObjectPoolListName
{
    public readonly Dictionary<long, ZVMObjectPoolData> m_dicZVCObjectPoolData = [];
}
