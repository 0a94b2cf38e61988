namespace Veltrane.Model;

public static partial class ZVMInventoryManager
{
    /// <summary>Stores a cap that the server raised.</summary>
    public static void UpdateInventoryCount(ZVM_INVENTORY_EXPAND_TYPE type, int count, ZVMUserData userData)
    {
        switch (type)
        {
            case ZVM_INVENTORY_EXPAND_TYPE.NIET_EQUIP:
                userData.m_InventoryData.m_MaxItemEqipCount = count;
                break;
            case ZVM_INVENTORY_EXPAND_TYPE.NIET_UNIT:
                userData.m_ArmyData.m_MaxUnitCount = count;
                break;
            case ZVM_INVENTORY_EXPAND_TYPE.NIET_SHIP:
                userData.m_ArmyData.m_MaxShipCount = count;
                break;
            case ZVM_INVENTORY_EXPAND_TYPE.NIET_OPERATOR:
                userData.m_ArmyData.m_MaxOperatorCount = count;
                break;
            case ZVM_INVENTORY_EXPAND_TYPE.NIET_TROPHY:
                userData.m_ArmyData.m_MaxTrophyCount = count;
                break;
        }
    }
}
