namespace Veltrane.Client;

/// <summary>What the tables call things, in the player's language.</summary>
public static class ItemNames
{
    extension(ZVMItemMiscTemplet templet)
    {
        public string GetItemName() => ZVCStringTable.GetString(templet.m_ItemMiscName);

        /// <summary>Furniture and decoration first say what they do for a room.</summary>
        public string GetItemDesc() => InteriorFacts(templet) + ZVCStringTable.GetString(templet.m_ItemMiscDesc);
    }

    extension(ZVMEquipTemplet templet)
    {
        public string GetItemName() => ZVCStringTable.GetString(templet.m_ItemEquipName);

        public string GetItemDesc() => ZVCStringTable.GetString(templet.m_ItemEquipDesc);
    }

    extension(ZVMItemMoldTemplet templet)
    {
        public string GetItemName() => ZVCStringTable.GetString(templet.m_MoldName);

        public string GetItemDesc() => ZVCStringTable.GetString(templet.m_MoldDesc);
    }

    /// <summary>A line with the score and size of an interior; empty for other items.</summary>
    public static string InteriorFacts(ZVMItemMiscTemplet? item)
    {
        if (
            item?.m_ItemMiscType != ZVM_ITEM_MISC_TYPE.IMT_INTERIOR
            || ZVMItemMiscTemplet.FindInterior(item.m_ItemMiscID) is not { } interior
        )
        {
            return "";
        }

        var size =
            interior.InteriorCategory == InteriorCategory.FURNITURE
                ? " " + ZVCStringTable.GetString("SI_DP_INTERIOR_SIZE_TWO_PARAM", interior.CellX, interior.CellY)
                : "";
        return $"{ZVCStringTable.GetString("SI_DP_INTERIOR_SCORE_ONE_PARAM", interior.InteriorScore)}{size}\n";
    }
}
