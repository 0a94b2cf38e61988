namespace Veltrane.Client;

/// <summary>What the signed-in player has; nothing while nobody is signed in.</summary>
public static class Holdings
{
    public static long Count(int itemID) => ZVCScenManager.CurrentUserData()?.m_InventoryData.GetCountMiscItem(itemID) ?? 0;

    public static ZVMEquipItemData? Equip(long uid) => ZVCScenManager.CurrentUserData()?.m_InventoryData.GetItemEquip(uid);

    public static ZVMUnitData? Unit(long uid) => ZVCScenManager.CurrentUserData()?.m_ArmyData.GetUnitFromUID(uid);
}
