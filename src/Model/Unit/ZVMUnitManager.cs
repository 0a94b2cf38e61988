/*
 * Leads from a unit's id, string id or owned data to its table rows, and answers small questions
 * about its kind. Nothing is kept here: each lookup goes to ZVMUnitTempletBase or the templet
 * container at the time of the call. A missing unit shows up as null, 0 or false, so callers have
 * to allow for that. CheckContainsBaseUnit is different: for an unknown unit it falls back to
 * comparing the plain ids.
 */
namespace Veltrane.Model;

/// <summary>The way from a unit to what the tables say about it.</summary>
public static partial class ZVMUnitManager
{
    public const int SHIP_REAL_MAX_STAR_COUNT = 6;

    public static ZVMUnitTempletBase? GetUnitTempletBase(int unitID) => ZVMUnitTempletBase.Find(unitID);

    public static ZVMUnitTempletBase? GetUnitTempletBase(string unitStrID) => ZVMUnitTempletBase.Find(unitStrID);

    /// <summary>
    /// Null in gives null out, so the result can be passed straight on to CanUnitUsedInDeck.
    /// </summary>
    public static ZVMUnitTempletBase? GetUnitTempletBase(ZVMUnitData? UnitData) =>
        UnitData is null ? null : ZVMUnitTempletBase.Find(UnitData.m_UnitID);

    public static ZVMUnitTempletBase? GetUnitTempletBase(ZVMOperator? operatorData) =>
        operatorData is null ? null : ZVMUnitTempletBase.Find(operatorData.id);

    /// <summary>0 for an unknown unit.</summary>
    public static int GetUnitID(string unitStrID) => ZVMUnitTempletBase.Find(unitStrID)?.m_UnitID ?? 0;

    public static string? GetUnitStrID(int unitID) => ZVMUnitTempletBase.Find(unitID)?.m_UnitStrID;

    /// <summary>The first ship of the group, in table order.</summary>
    public static ZVMUnitTempletBase? GetUnitTempletBaseByShipGroupID(int groupID) =>
        groupID == 0 ? null : ZVMTempletContainer<ZVMUnitTempletBase>.Find(templet => templet.m_ShipGroupID == groupID);

    public static List<ZVMUnitTempletBase> GetListTeamUPUnitTempletBase(string TeamUp) =>
        [.. ZVMUnitTempletBase.Values.Where(templet => templet.m_TeamUp == TeamUp)];

    public static ZVMUnitStatTemplet? GetUnitStatTemplet(int unitID) => ZVMTempletContainer<ZVMUnitStatTemplet>.Find(unitID);

    /// <summary>
    /// Works because the load hands the container m_UnitStrID as a second key beside the numeric
    /// one.
    /// </summary>
    public static ZVMUnitStatTemplet? GetUnitStatTemplet(string unitStrID) => ZVMTempletContainer<ZVMUnitStatTemplet>.Find(unitStrID);

    /// <summary>
    /// Compares by position in the enum, so the ship styles must stay in one unbroken run from
    /// NUST_SHIP_ASSAULT to NUST_SHIP_ETC.
    /// </summary>
    public static bool IsShipType(ZVM_UNIT_STYLE_TYPE type) =>
        type is >= ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ASSAULT and <= ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ETC;

    public static bool CanUnitUsedInDeck(ZVMUnitData? unitData) => CanUnitUsedInDeck(GetUnitTempletBase(unitData));

    public static bool CanUnitUsedInDeck(int unitID) => CanUnitUsedInDeck(GetUnitTempletBase(unitID));

    /// <summary>
    /// The other two overloads end here. An id without a unit arrives as null and is refused, as a
    /// trophy is.
    /// </summary>
    public static bool CanUnitUsedInDeck(ZVMUnitTempletBase? unitTempletBase) => unitTempletBase is not null && !unitTempletBase.IsTrophy();

    /// <summary>Whether the ids hold the unit or another form of its base unit.</summary>
    public static bool CheckContainsBaseUnit(IReadOnlyCollection<int> lstUnitID, int unitID) =>
        ZVMUnitTempletBase.Find(unitID) is { } templet ? lstUnitID.Any(templet.IsSameBaseUnit) : lstUnitID.Contains(unitID);
}
