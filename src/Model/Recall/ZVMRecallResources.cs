/*
 * Recall looks up the unit's definition and hands over to the ship or the unit calculation; a unit
 * of another type, or an unknown one, adds nothing. Amounts are only ever added, so a second
 * Recall on the same object counts everything twice.
 */
namespace Veltrane.Model;

/// <summary>What the growth of a unit or ship cost, for giving it back.</summary>
public sealed partial class ZVMRecallResources(ZVMUnitData unitData)
{
    readonly Dictionary<int, ZVMItemMiscData> resources = [];

    public IReadOnlyCollection<ZVMItemMiscData> Resources => resources.Values;

    public void Recall()
    {
        if (ZVMUnitTempletBase.Find(unitData.m_UnitID) is not { } templet)
        {
            return;
        }

        if (templet.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP)
        {
            RecallShip();
        }
        else if (templet.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL)
        {
            RecallUnit(templet);
        }
    }

    /// <summary>
    /// Repeated ids are summed into one entry, so credit from several steps comes out as a single
    /// total.
    /// </summary>
    public void AddResource(int itemId, int count)
    {
        if (!resources.TryGetValue(itemId, out var item))
        {
            resources.Add(itemId, item = new(itemId, 0, 0));
        }

        item.CountFree += count;
    }
}
