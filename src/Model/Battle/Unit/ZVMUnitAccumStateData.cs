namespace Veltrane.Model;

/// <summary>The counters of one pack of accumulated states.</summary>
public sealed class ZVMUnitAccumStateData
{
    /// <summary>The counter of each change, by the first state name that the change lists.</summary>
    public Dictionary<string, ZVMUnitAccumStateDataCount> m_dicAccumStateChange = new(StringComparer.Ordinal);
}
