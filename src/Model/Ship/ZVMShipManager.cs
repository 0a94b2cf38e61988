namespace Veltrane.Model;

/// <summary>What may be done with ships. The first reason against it is the answer; nothing is changed here.</summary>
public static partial class ZVMShipManager
{
    public const int LEVELUP_MATERIAL_MAX_COUNT = 3;
    public const int UPGRADE_MATERIAL_MAX_COUNT = 4;
    public const int BUILD_MATERIAL_MAX_COUNT = 4;
    public const string SHIP_LIMITBREAK_TAG = "SHIP_LIMITBREAK";
    public const string SHIP_COMMONDMODULE_TAG = "SHIP_COMMANDMODULE";

    // An id says form and kind: 23001 is the third form of kind 1.
    const int FormDistance = 1000;
    const int FirstForm = 21000;
    const int LastForm = 26000;

    /// <summary>Nothing to load: the tables load themselves.</summary>
    public static bool LoadFromLUA() => true;

    public static ZVMShipBuildTemplet? GetShipBuildTemplet(int shipID) => ZVMShipBuildTemplet.Find(shipID);

    public static ZVMShipLevelUpTemplet? GetShipLevelupTemplet(int starGrade, int limitBreakLevel) =>
        ZVMShipLevelUpTemplet.Find(starGrade, ZVM_UNIT_GRADE.NUG_N, limitBreakLevel);

    public static ZVMShipLevelUpTemplet GetShipLevelupTempletByLevel(int level, ZVM_UNIT_GRADE grade, int limitBreakGrade) =>
        ZVMShipLevelUpTemplet.GetShipLevelupTempletByLevel(level, grade, limitBreakGrade);

    public static int GetShipMaxLevel(ZVMUnitData ship) =>
        ZVMShipLevelUpTemplet.GetMaxLevel(ship.GetStarGrade(), ship.GetUnitGrade(), ship.m_LimitBreakLevel);

    /// <summary>Whether both are forms of one ship.</summary>
    public static bool IsSameKindShip(int shipID, int targetShipID) =>
        shipID == targetShipID || ((shipID >= 10000 || targetShipID >= 10000) && shipID % FormDistance == targetShipID % FormDistance);

    public static int GetMinLevelShipID(int ShipID) => (ShipID % FormDistance) + FirstForm;

    public static int GetMaxLevelShipID(int ShipID) => (ShipID % FormDistance) + LastForm;

    /// <summary>What the ship becomes in the end, by its first upgrades.</summary>
    public static ZVMUnitTempletBase? GetMaxGradeShipTemplet(ZVMUnitTempletBase templetBase)
    {
        var id = templetBase.m_UnitID;
        // The number of steps is limited, since a faulty table could have forms that lead back to each other.
        for (
            var form = 0;
            form < ZVMConst.Ship.MaxUpgradeLevel && GetShipBuildTemplet(id) is { m_ShipUpgradeTarget1: > 0 and var next };
            form++
        )
        {
            id = next;
        }

        return ZVMUnitManager.GetUnitTempletBase(id);
    }
}
