/*
 * Answers how much the army holds and whether more would fit. The numbers are taken from the
 * rosters at each call and nothing is cached, so methods that filter walk through the whole
 * roster. The CanGetMore checks compare the present count plus the addition with the matching
 * maximum.
 */
namespace Veltrane.Model;

public sealed partial class ZVMArmyData
{
    public int GetCurrentUnitCount() => m_dicMyUnit.Count;

    public int GetCurrentShipCount() => m_dicMyShip.Count;

    public int GetCurrentOperatorCount() => m_dicMyOperator.Count;

    public int GetCurrentTrophyCount() => m_dicMyTrophy.Count;

    /// <summary>
    /// Reaching the limit is allowed: with 198 units and a maximum of 200, adding 2 passes and
    /// adding 3 fails.
    /// </summary>
    public bool CanGetMoreUnit(int addCount) => GetCurrentUnitCount() + addCount <= m_MaxUnitCount;

    public bool CanGetMoreShip(int addCount) => GetCurrentShipCount() + addCount <= m_MaxShipCount;

    public bool CanGetMoreOperator(int addCount) => GetCurrentOperatorCount() + addCount <= m_MaxOperatorCount;

    public bool CanGetMoreTrophy(int addCount) => GetCurrentTrophyCount() + addCount <= m_MaxTrophyCount;

    public int GetUnitCountByID(int unitID) => m_dicMyUnit.Values.Count(unit => unit.m_UnitID == unitID);

    public int GetOperatorCountByID(int unitID) => m_dicMyOperator.Values.Count(one => one.id == unitID);

    /// <summary>
    /// The list is new at each call, but the units in it are the army's own objects.
    /// </summary>
    public List<ZVMUnitData> GetUnitListByUnitID(int unitID) => [.. m_dicMyUnit.Values.Where(unit => unit.m_UnitID == unitID)];

    public List<ZVMUnitData> GetTrophyListByUnitID(int unitID) => [.. m_dicMyTrophy.Values.Where(unit => unit.m_UnitID == unitID)];

    /// <summary>
    /// Counts units at this level or above: for 50, units of level 49, 50 and 80 give 2.
    /// </summary>
    public int GetUnitCountByLevel(int level) => m_dicMyUnit.Values.Count(unit => unit.m_UnitLevel >= level);

    public int GetShipCountByLevel(int level) => m_dicMyShip.Values.Count(ship => ship.m_UnitLevel >= level);

    public int GetUnitPermanentCount() => m_dicMyUnit.Values.Count(unit => unit.isPermanentContract);

    public int GetSameKindShipCountFromID(int shipID) =>
        m_dicMyShip.Values.Count(ship => ZVMShipManager.IsSameKindShip(shipID, ship.m_UnitID));

    /// <summary>Distinct units that could enter a draft, where the forms of one unit exclude each other.</summary>
    public int GetUnitTypeCount() =>
        m_dicMyUnit
            .Values.Select(unit => unit.m_UnitID)
            .Distinct()
            .Select(ZVMUnitTempletBase.Find)
            .OfType<ZVMUnitTempletBase>()
            .Where(static templet => ZVMUnitManager.CanUnitUsedInDeck(templet) && CanBeDraftPickCandidate(templet))
            .DistinctBy(static templet => ZVMSkinManager.GetBaseUnitID(templet.m_UnitID))
            .Count();

    /// <summary>
    /// Goes by the exact id, so ships with the ids 1, 1 and 2 give 2.
    /// </summary>
    public int GetShipTypeCount() => m_dicMyShip.Values.Select(ship => ship.m_UnitID).Distinct().Count();

    public static bool CanBeDraftPickCandidate(ZVMUnitTempletBase templetBase) => templetBase.CanBeDraftPickCandidate();
}
