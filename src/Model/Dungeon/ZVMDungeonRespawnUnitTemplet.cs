namespace Veltrane.Model;

/// <summary>One spawn of a dungeon.</summary>
public sealed partial class ZVMDungeonRespawnUnitTemplet
{
    public long m_TempletUID;

    /// <summary>In the base layer values to add to the unit's stats, in the one for each level factors to multiply by.</summary>
    public ZVMStatData m_AddStatData = new();
}
