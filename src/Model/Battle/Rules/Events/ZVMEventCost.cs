namespace Veltrane.Model;

/// <summary>Gives deploy cost to the own side and takes it from the other.</summary>
[TableRecord]
public sealed partial class ZVMEventCost : ZVMOneTimeEvent, IZVMUnitStateEvent
{
    public float m_AddCost;
    public float m_RemoveCost;

    /// <summary>Share by which each skill level above the first raises both.</summary>
    public float m_CostPerSkillLevel;
}
