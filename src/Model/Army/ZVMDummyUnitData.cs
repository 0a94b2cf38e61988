namespace Veltrane.Model;

/// <summary>A unit that this player does not own, described by what others may see of it.</summary>
public sealed partial class ZVMDummyUnitData : ISerializable
{
    public int UnitId;
    public int UnitLevel;
    public int SkinId;
    public short LimitBreakLevel;
}
