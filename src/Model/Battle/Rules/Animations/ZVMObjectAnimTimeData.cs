namespace Veltrane.Model;

/// <summary>The models of one bundle.</summary>
public sealed class ZVMObjectAnimTimeData
{
    public Dictionary<string, ZVMAnimTimeData> m_dicObjectAnim = [];
}
