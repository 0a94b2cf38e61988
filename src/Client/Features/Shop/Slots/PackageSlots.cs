/*
 * Spreads a package over slots that already exist. Fill goes through the slots, not the goods:
 * fixed contents come first, then one slot per choice group, and the remaining slots are hidden.
 * Both kinds of goods are drawn by Show, which callers can also use for a single slot.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>Shows a package in a row of slots: first its fixed contents, then a slot for each choice.</summary>
static class PackageSlots
{
    /// <returns>The place of the first choice.</returns>
    public static int Fill(List<ZVCUISlot> slots, ZVMItemMiscTemplet? package, List<int>? selection = null, int count = 1)
    {
        // A null package leaves both lists empty, so all slots are hidden.
        var contents = package is null ? [] : ZVCShopManager.GetPackageContents(package);
        var groups = package?.CustomPackageTemplets ?? [];
        // This just logs; goods beyond the last slot are not shown.
        if (contents.Count + groups.Count > slots.Count)
        {
            Log.Error("Package Item has too much item!");
        }

        foreach (var (place, slot) in slots.Index())
        {
            // Negative for fixed contents, otherwise the index of the choice group. With three
            // contents, place 1 gives -2 and place 4 gives 1, the second choice.
            var group = place - contents.Count;
            slot.Init();
            slot.SetActive(group < groups.Count);
            if (group < 0)
            {
                var row = contents[place];
                Show(slot, row.m_reward_type, row.m_RewardID, row.TotalQuantity_Max * count);
            }
            else if (group < selection?.Count && groups[group].Get(selection[group]) is { } chosen)
            {
                Show(slot, chosen.RewardType, chosen.RewardId, chosen.TotalRewardCount * count);
                slot.SetShowArrowBGText(true);
                slot.SetArrowBGText(ZVCStringTable.GetString("SI_DP_SHOP_SLOT_CHOICE"), Palette.Text);
                if (
                    !IsOwned(chosen.RewardType, chosen.RewardId, chosen.TotalRewardCount * count)
                    && ZVCShopManager.IsCustomPackageSelectionHasDuplicate(package, group, selection, bIgnoreIfFirstItem: false)
                )
                {
                    slot.SetDuplicateSelection(true);
                }
            }
            else
            {
                slot.SetEmptyMaterial();
            }
        }

        return contents.Count;
    }

    public static void Show(ZVCUISlot slot, ZVM_REWARD_TYPE type, int id, int count)
    {
        var data = SlotData.MakeRewardTypeData(type, id, count);
        slot.SetData(
            data,
            bShowName: false,
            data.eType is eSlotMode.ItemMisc or eSlotMode.Mold || count > 1,
            bEnableLayoutElement: false,
            null
        );
        slot.SetOnClickAction(SlotClickType.RatioList, SlotClickType.ChoiceList, SlotClickType.Tooltip);
        ZVCShopManager.ShowShopItemCashCount(slot, data, count, 0);
        slot.SetRedudantMark(IsOwned(type, id, count));
    }

    /// <summary>
    /// Goods that would overflow the player's limit count as owned, as do units the player has.
    /// </summary>
    static bool IsOwned(ZVM_REWARD_TYPE type, int id, int count) =>
        ZVCShopManager.WillOverflowOnGain(type, id, count) || ZVCShopManager.IsHaveUnit(type, id);
}
