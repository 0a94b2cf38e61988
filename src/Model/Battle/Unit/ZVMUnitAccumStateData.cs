namespace Veltrane.Model;

/// <summary>The counters of one pack of accumulated states.</summary>
public sealed class ZVMUnitAccumStateData
{
    /// <summary>By the first state name of each change.</summary>
    public Dictionary<string, ZVMUnitAccumStateDataCount> m_dicAccumStateChange = new(StringComparer.Ordinal);
}
