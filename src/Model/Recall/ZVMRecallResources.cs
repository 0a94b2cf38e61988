namespace Veltrane.Model;

/// <summary>What the growth of a unit or ship cost, for giving it back.</summary>
public sealed partial class ZVMRecallResources(ZVMUnitData unitData)
{
    readonly Dictionary<int, ZVMItemMiscData> resources = [];

    public IReadOnlyCollection<ZVMItemMiscData> Resources => resources.Values;

    public void AddResource(int itemId, int count)
    {
        if (!resources.TryGetValue(itemId, out var item))
        {
            resources.Add(itemId, item = new(itemId, 0, 0));
        }

        item.CountFree += count;
    }
}
