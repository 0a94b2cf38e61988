namespace Veltrane.Client;

/// <summary>What the tables call things, in the player's language.</summary>
public static class ItemNames
{
    extension(ZVMItemMiscTemplet templet)
    {
        public string GetItemName() => ZVCStringTable.GetString(templet.m_ItemMiscName);

        /// <summary>Furniture and decoration first say what they do for a room.</summary>
        public string GetItemDesc()
        {
            var description = ZVCStringTable.GetString(templet.m_ItemMiscDesc);
            if (
                templet.m_ItemMiscType != ZVM_ITEM_MISC_TYPE.IMT_INTERIOR
                || ZVMItemMiscTemplet.FindInterior(templet.m_ItemMiscID) is not { } interior
            )
            {
                return description;
            }

            var size =
                interior.InteriorCategory == InteriorCategory.FURNITURE
                    ? " " + ZVCStringTable.GetString("SI_DP_INTERIOR_SIZE_TWO_PARAM", interior.CellX, interior.CellY)
                    : "";
            return $"{ZVCStringTable.GetString("SI_DP_INTERIOR_SCORE_ONE_PARAM", interior.InteriorScore)}{size}\n{description}";
        }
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
}
