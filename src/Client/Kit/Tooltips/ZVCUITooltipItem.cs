/*
 * Fills the section for an item: slot, type, name, owned amount and the position line of
 * equipment. Init prepares the slot before Show fills it, an order that ZVCUITooltip.Open keeps.
 * For the amount, OwnedAmount first settles which item to count, asking OnlyItemOf when the slot
 * holds a mold.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

public sealed class ZVCUITooltipItem : TooltipBody<ZVCUITooltip.ItemData>
{
    public ZVCUISlot m_slot = null!;
    public Label m_type = null!;
    public Label m_name = null!;
    public Label m_amount = null!;
    public Label m_lbPrivateEquip = null!;

    public override void Init() => m_slot.Init();

    protected override void Show(ZVCUITooltip.ItemData data)
    {
        var (mode, id) = (data.Slot.eType, data.Slot.ID);
        m_slot.SetData(data.Slot, bShowName: false, bShowNumber: false, bEnableLayoutElement: false, null);
        m_type.Text = ZVCUtilString.GetSlotModeTypeString(mode, id);
        m_name.Text = GetName(mode, id);
        // Without user data the amount is left blank.
        m_amount.Text = ZVCScenManager.CurrentUserData() is { } user ? OwnedAmount(user, mode, id) : "";
        // Stays null for other modes and for unknown equipment, which hides the label below.
        var equip = mode is eSlotMode.Equip or eSlotMode.EquipCount ? ZVMItemManager.GetEquipTemplet(id) : null;
        m_lbPrivateEquip.Object.SetActive(equip is not null);
        m_lbPrivateEquip.Text = equip is null ? "" : ZVCUtilString.GetEquipPositionStringByUnitStyle(equip);
    }

    /// <summary>Of a mold that makes one kind of item, how many of those the player has.</summary>
    static string OwnedAmount(ZVMUserData user, eSlotMode mode, int id)
    {
        // 0 means that there is nothing to count, and ends in an empty amount.
        var itemID = mode switch
        {
            eSlotMode.ItemMisc => id,
            eSlotMode.Mold => OnlyItemOf(ZVMItemMoldTemplet.Find(id)),
            _ => 0,
        };
        if (itemID == 0 || ZVMItemManager.GetItemMiscTempletByID(itemID) is not { m_ItemMiscType: not ZVM_ITEM_MISC_TYPE.IMT_VIEW } item)
        {
            return "";
        }

        var isInterior = item.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_INTERIOR;
        // Interior items are counted in the office data, other items in the inventory.
        var count = isInterior ? user.OfficeData.GetInteriorCount(itemID) : user.m_InventoryData.GetCountMiscItem(itemID);
        var amount = ZVCStringTable.GetString("SI_DP_TOOLTIP_QUANTITY_ONE_PARAM", count);
        // The slot names the mold, so the amount has to say which product it counts.
        return mode == eSlotMode.Mold ? $"{item.GetItemName()} {amount}" : amount;
    }

    /// <summary>
    /// The list pattern matches exactly one reward, so a missing, empty or longer group gives 0. A
    /// group of [501] gives 501 if that reward is RT_MISC, while [501, 502] gives 0.
    /// </summary>
    static int OnlyItemOf(ZVMItemMoldTemplet? mold) =>
        mold is not null
        && ZVMItemManager.m_dicRandomMoldBox.GetValueOrDefault(mold.m_RewardGroupID) is [var rewardID]
        && ZVMItemManager.GetRandomMoldBoxTemplet(rewardID) is { m_reward_type: ZVM_REWARD_TYPE.RT_MISC }
            ? rewardID
            : 0;
}
