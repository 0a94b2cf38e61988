namespace Veltrane.Model;

/// <summary>One spawn of a dungeon.</summary>
public sealed partial class ZVMDungeonRespawnUnitTemplet
{
    public long m_TempletUID;
}
