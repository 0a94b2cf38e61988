/*
 * Looks up unit templates of one type, from the whole table or from the player's collection.
 */
namespace Veltrane.Client;

/// <summary>The table rows that catalogues are made of.</summary>
static class UnitKinds
{
    public static IEnumerable<ZVMUnitTempletBase> All(ZVM_UNIT_TYPE type) =>
        ZVMUnitTempletBase.Values.Where(kind => kind.m_ZVM_UNIT_TYPE == type);

    /// <summary>
    /// Without user data the result is empty. OfType drops IDs that have no template.
    /// </summary>
    public static IEnumerable<ZVMUnitTempletBase> Collected(ZVMUserData? user, ZVM_UNIT_TYPE type) =>
        (user?.m_ArmyData.m_illustrateUnit ?? [])
            .Select(ZVMUnitManager.GetUnitTempletBase)
            .OfType<ZVMUnitTempletBase>()
            .Where(kind => kind.m_ZVM_UNIT_TYPE == type);
}
