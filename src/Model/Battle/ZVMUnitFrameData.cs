namespace Veltrane.Model;

/// <summary>The working state of a unit's current life, which does not travel.</summary>
public sealed partial class ZVMUnitFrameData
{
    public ZVMStatData m_StatData = new();

    public StatusSet m_hsStatus = [];
    public StatusSet m_hsImmuneStatus = [];

    /// <summary>By buff id, negative for a buff of an enemy.</summary>
    public Dictionary<short, ZVMBuffData> m_dicBuffData = [];

    /// <summary>The buff that takes damage in the unit's place.</summary>
    public ZVMBuffData? m_BarrierBuffData;
}
