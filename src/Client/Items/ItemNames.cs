/*
 * Gives three kinds of item templets the same GetItemName, though each keeps its string table key
 * in a field of another name, so callers need not know which field to read.
 */
namespace Veltrane.Client;

/// <summary>What the tables call things, in the player's language.</summary>
public static class ItemNames
{
    extension(ZVMItemMiscTemplet templet)
    {
        public string GetItemName() => ZVCStringTable.GetString(templet.m_ItemMiscName);
    }

    extension(ZVMEquipTemplet templet)
    {
        public string GetItemName() => ZVCStringTable.GetString(templet.m_ItemEquipName);
    }

    extension(ZVMItemMoldTemplet templet)
    {
        public string GetItemName() => ZVCStringTable.GetString(templet.m_MoldName);
    }
}
