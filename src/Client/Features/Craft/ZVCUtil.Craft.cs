namespace Veltrane.Client;

public static partial class ZVCUtil
{
    /// <summary>How many pieces the mold can make in one go now. Only materials that are items count.</summary>
    public static int GetEquipCreatableCount(ZVMMoldItemData? cZVMMoldItemData, ZVMInventoryData? cZVMInventoryData)
    {
        if (
            cZVMMoldItemData is null
            || cZVMInventoryData is null
            || ZVMItemManager.GetItemMoldTempletByID(cZVMMoldItemData.m_MoldID) is not { } templet
        )
        {
            return 0;
        }

        var count = templet.m_bPermanent
            ? ZVMConst.Craft.MAX_CRAFT_START_COUNT
            : Math.Min(ZVMConst.Craft.MAX_CRAFT_START_COUNT, cZVMMoldItemData.m_Count);
        foreach (var (type, itemID, needed) in templet.m_MaterialList)
        {
            if (type == ZVM_REWARD_TYPE.RT_MISC && needed > 0)
            {
                count = Math.Min(count, cZVMInventoryData.GetCountMiscItem(itemID) / needed);
            }
        }

        return (int)count;
    }
}
