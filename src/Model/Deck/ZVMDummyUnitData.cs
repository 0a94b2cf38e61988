namespace Veltrane.Model;

/// <summary>A unit that this player does not own, described by what others may see of it.</summary>
public sealed partial class ZVMDummyUnitData : ISerializable
{
    public int UnitId;
    public int UnitLevel;
    public int SkinId;
    public short LimitBreakLevel;

    /// <summary>A full record with every skill and stat at the highest that the limit break allows.</summary>
    public ZVMUnitData ToUnitData(long unitUid) =>
        ZVMDungeonManager.MakeUnitDataFromID(UnitId, unitUid, UnitLevel, LimitBreakLevel, SkinId);

    public GameUnitData ToGameUnitData(long unitUid) => new() { unit = ToUnitData(unitUid) };
}
