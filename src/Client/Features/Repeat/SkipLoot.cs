using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>What the skipped runs have brought so far. What can be counted shares a slot.</summary>
public sealed class SkipLoot
{
    readonly List<SlotData> slots = [];

    /// <summary>Units first, then items, equipment and the rest; within a kind as they came.</summary>
    public List<SlotData> Sorted => [.. slots.OrderBy(static slot => slot.eType)];

    /// <returns>The slots whose counts have grown.</returns>
    public List<SlotData> Add(ZVMDungeonClearData? run)
    {
        List<SlotData> grown = [];
        foreach (var data in SlotsOf(run).Where(static data => data.ID > 0))
        {
            // An id alone is not enough: units and items share their numbers.
            var index = IsCounted(data) ? slots.FindIndex(held => (held.eType, held.ID) == (data.eType, data.ID)) : -1;
            if (index < 0)
            {
                slots.Add(data);
            }
            else
            {
                grown.Add(slots[index] = slots[index] with { Count = slots[index].Count + data.Count });
            }
        }

        return grown;
    }

    static IEnumerable<SlotData> SlotsOf(ZVMDungeonClearData? run) =>
        [
            .. (run?.rewardData?.unitExpDataList ?? [])
                .Where(static one => one.m_Exp > 0)
                .Take(1)
                .Select(static one => SlotData.MakeMiscItemData(ZVMMain.IMI_UNIT_EXP, one.m_Exp + one.m_BonusExp, one.m_BonusRatio)),
            .. MakeSlotDataListFromReward(run?.missionReward),
            .. MakeSlotDataListFromReward(run?.oneTimeRewards),
            .. MakeSlotDataListFromReward(run?.rewardData),
        ];

    static bool IsCounted(SlotData data) =>
        data.eType is eSlotMode.ItemMisc or eSlotMode.UnitCount
        || (data.eType == eSlotMode.Mold && ZVMItemManager.GetItemMoldTempletByID(data.ID) is { m_bPermanent: false });
}
