namespace Veltrane.Model;

public static partial class ZVMUnitManager
{
    public static ZVMUnitTempletBase? GetUnitTempletBase(int unitID) => ZVMUnitTempletBase.Find(unitID);

    public static ZVMUnitTempletBase? GetUnitTempletBase(ZVMUnitData? UnitData) =>
        UnitData is null ? null : ZVMUnitTempletBase.Find(UnitData.m_UnitID);

    public static ZVMUnitTempletBase? GetUnitTempletBase(ZVMOperator? operatorData) =>
        operatorData is null ? null : ZVMUnitTempletBase.Find(operatorData.id);

    public static ZVMUnitStatTemplet? GetUnitStatTemplet(int unitID) => ZVMTempletContainer<ZVMUnitStatTemplet>.Find(unitID);

    public static bool CanUnitUsedInDeck(ZVMUnitTempletBase? unitTempletBase) => unitTempletBase is not null && !unitTempletBase.IsTrophy();

    /// <summary>Whether the ids hold the unit or another form of its base unit.</summary>
    public static bool CheckContainsBaseUnit(IReadOnlyCollection<int> lstUnitID, int unitID) =>
        ZVMUnitTempletBase.Find(unitID) is { } templet ? lstUnitID.Any(templet.IsSameBaseUnit) : lstUnitID.Contains(unitID);
}
