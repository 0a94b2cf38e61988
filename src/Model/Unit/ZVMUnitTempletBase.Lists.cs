/*
 * Answers questions across all units: filtered lists, the ship that stands for a group, and checks
 * by id that pass on to the unit itself. The lists are built anew from Values on each call, so
 * they follow a reload and the caller gets its own. Ship groups come from shipGroups instead,
 * which JoinShipGroup fills, so no group is found before the units have joined.
 */
namespace Veltrane.Model;

// Questions to all units.
public sealed partial class ZVMUnitTempletBase
{
    // Outlives a reload of the tables; what is left of the old ones does not count.
    static readonly Dictionary<int, ZVMUnitTempletBase> shipGroups = [];

    public static IReadOnlyCollection<ZVMUnitTempletBase> Values => ZVMTempletContainer<ZVMUnitTempletBase>.Values;

    /// <summary>
    /// Leaves out groups whose stored ship is no longer the current one for its id.
    /// </summary>
    public static int ShipGroupIdCount => shipGroups.Keys.Count(group => FindByShipGroupId(group) is not null);

    /// <summary>The first ship of the group, in table order.</summary>
    public static ZVMUnitTempletBase? FindByShipGroupId(int shipGroupId) =>
        shipGroups.GetValueOrDefault(shipGroupId) is { } first && Find(first.m_UnitID) == first ? first : null;

    /// <summary>
    /// Includes ships flagged as monsters, which the ship groups leave out.
    /// </summary>
    public static List<ZVMUnitTempletBase> Get_listZVMUnitTempletBaseForShip() =>
        [.. Values.Where(templet => templet.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP)];

    /// <summary>
    /// Together with the next method this splits the NUT_NORMAL units by m_bMonster, so each of
    /// them is in exactly one of the two lists.
    /// </summary>
    public static List<ZVMUnitTempletBase> Get_listZVMUnitTempletBaseForMonster() =>
        [.. Values.Where(templet => templet.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL && templet.m_bMonster)];

    public static List<ZVMUnitTempletBase> Get_listZVMUnitTempletBaseForUnit() =>
        [.. Values.Where(templet => templet.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL && !templet.m_bMonster)];

    public static IReadOnlyList<ZVMUnitTempletBase> GetDraftBanCandidateList() =>
        [.. Values.Where(templet => templet.CanBeDraftBanCandidate())];

    public static bool CanBeDraftPickCandidate(int unitID) => Find(unitID)?.CanBeDraftPickCandidate() ?? false;

    /// <summary>
    /// An unknown first id gives false, even when both ids are equal.
    /// </summary>
    public static bool HasSameBaseUnit(int unitID, int otherUnitID) => Find(unitID)?.IsSameBaseUnit(otherUnitID) ?? false;

    /// <summary>One of the three character styles.</summary>
    public static bool IsUnitStyleType(ZVM_UNIT_STYLE_TYPE styleType) =>
        styleType is ZVM_UNIT_STYLE_TYPE.NUST_COUNTER or ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER or ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC;

    /// <summary>
    /// Without this the static dictionary would keep old templets in memory, although lookups
    /// already pass over them.
    /// </summary>
    [DropsTables]
    static void Drop() => shipGroups.Clear();
}
