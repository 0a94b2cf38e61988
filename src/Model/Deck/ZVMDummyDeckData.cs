namespace Veltrane.Model;

/// <summary>A deck that this player does not own.</summary>
public sealed partial class ZVMDummyDeckData : ISerializable
{
    const int SlotCount = 8;

    public sbyte LeaderIndex;
    public ZVMDummyUnitData? Ship = new();
    public ZVMDummyUnitData? operatorUnit = new();

    /// <summary>By slot; null is an empty slot.</summary>
    public ZVMDummyUnitData?[] List = new ZVMDummyUnitData?[SlotCount];

    public int GetShipUnitId() => Ship?.UnitId ?? 0;

    public ZVMUnitTempletBase? GetShipTemplet() => ZVMUnitTempletBase.Find(GetShipUnitId());

    public ZVMDummyUnitData? GetLeader() => List.ElementAtOrDefault(LeaderIndex);

    public ZVMUnitData? CreateShip(long shipUid) => GetShipTemplet() is null ? null : Ship?.ToUnitData(shipUid);

    /// <summary>By ids and levels; an empty slot equals only an empty slot.</summary>
    public bool Equal(ZVMDummyDeckData dummyDeckData) =>
        LeaderIndex == dummyDeckData.LeaderIndex
        && Same(Ship, dummyDeckData.Ship)
        && Enumerable.Range(0, SlotCount).All(slot => Same(List.ElementAtOrDefault(slot), dummyDeckData.List.ElementAtOrDefault(slot)));

    static bool Same(ZVMDummyUnitData? left, ZVMDummyUnitData? right) =>
        (left?.UnitId, left?.UnitLevel) == (right?.UnitId, right?.UnitLevel);
}
