namespace Veltrane.Client;

/// <summary>What screens ask about a piece of the signed-in player's.</summary>
public static class HeldEquipment
{
    extension(ZVMEquipItemData item)
    {
        public ZVMEquipTemplet? Templet => ZVMItemManager.GetEquipTemplet(item.m_ItemEquipID);

        public bool IsWorn => item.m_OwnerUnitUID > 0;

        public ZVMUnitData? Wearer => item.IsWorn ? Holdings.Unit(item.m_OwnerUnitUID) : null;

        public ZVMUnitTempletBase? WearerTemplet => item.Wearer is { } unit ? ZVMUnitTempletBase.Find(unit.m_UnitID) : null;

        /// <summary>A material for enchanting, which can be neither worn nor enchanted.</summary>
        public bool IsEnchantModule => item.Templet?.m_ItemEquipPosition == ITEM_EQUIP_POSITION.IEP_ENCHANT;

        public bool IsSocketOpen(int index) => item.potentialOption?.sockets.ElementAtOrDefault(index) is not null;
    }
}
