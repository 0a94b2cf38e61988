namespace Veltrane.Client;

/// <summary>The rules about equipment, asked for what the signed-in player owns.</summary>
public static class EquipmentRules
{
    extension(ZVMItemManager)
    {
        public static ITEM_EQUIP_POSITION GetItemEquipPosition(long itemUID) =>
            ZVMItemManager.GetItemEquipPosition(Holdings.Equip(itemUID));

        public static ITEM_EQUIP_POSITION GetItemEquipPosition(ZVMEquipItemData? eqipItem) =>
            ZVMItemManager.GetItemEquipPosition(eqipItem, ZVCScenManager.CurrentUserData()?.m_ArmyData);

        /// <summary>Asks the server to take the piece off its unit, or tells why it cannot.</summary>
        public static void UnEquip(long itemUID)
        {
            if (
                Holdings.Equip(itemUID) is not { } item
                || ZVMItemManager.GetEquipTemplet(item.m_ItemEquipID) is not { } templet
                || OwnerOf(item) is not { } owner
            )
            {
                return;
            }

            var answer = templet.CanUnEquipByUnit(ZVCScenManager.CurrentUserData()!, owner);
            if (answer == ZVM_ERROR_CODE.NEC_OK)
            {
                ZVCPacketSender.Send_ZVMPacket_EQUIP_ITEM_EQUIP_REQ(
                    false,
                    owner.m_UnitUID,
                    itemUID,
                    ZVMItemManager.GetItemEquipPosition(item)
                );
            }
            else
            {
                ZVCPopupMessageManager.AddPopupMessage(answer);
            }
        }

        /// <inheritdoc cref="ZVMItemManager.GetSetUpgradeSlotState"/>
        public static ZVC_EQUIP_UPGRADE_STATE GetSetUpgradeSlotState(
            ZVMItemEquipUpgradeTemplet upgradeTemplet,
            out List<ZVMEquipItemData> lstCoreEquipData
        )
        {
            lstCoreEquipData = [];
            return ZVCScenManager.CurrentUserData() is { } user
                ? ZVMItemManager.GetSetUpgradeSlotState(upgradeTemplet, user.m_InventoryData, out lstCoreEquipData)
                : ZVC_EQUIP_UPGRADE_STATE.NOT_HAVE;
        }

        public static bool IsActiveSetOptionItem(long itemUID) => ZVMItemManager.IsActiveSetOptionItem(Holdings.Equip(itemUID));

        public static bool IsActiveSetOptionItem(ZVMEquipItemData? itemData) =>
            ZVMItemManager.IsActiveSetOptionItem(itemData, WornWith(itemData));

        /// <inheritdoc cref="ZVMItemManager.GetMatchingSetOptionItem"/>
        public static int GetMatchingSetOptionItem(ZVMEquipItemData? itemData) =>
            ZVMItemManager.GetMatchingSetOptionItem(itemData, WornWith(itemData));

        /// <inheritdoc cref="ZVMItemManager.GetExpactSetOptionMatchingCnt"/>
        public static int GetExpactSetOptionMatchingCnt(ZVMEquipItemData? itemData, int newSetOptionID) =>
            ZVMItemManager.GetExpactSetOptionMatchingCnt(itemData, newSetOptionID, WornWith(itemData));

        public static List<long> GetMatchedSetOptionItemList(long itemUID) => ZVMItemManager.GetMatchingItemList(Holdings.Equip(itemUID));

        /// <summary>The worn pieces of a set beside this one, which itself counts whatever its set is if the type is ignored.</summary>
        public static List<long> GetMatchedSetOptionItemList(ZVMEquipItemData itemData, int SetOptionID, bool IgnoreEquipType) =>
            ZVMItemManager.GetMatchedSetOptionItemList(WornWith(itemData), SetOptionID, IgnoreEquipType ? itemData.m_ItemUid : 0);

        /// <summary>The worn pieces of the same set, this one included.</summary>
        public static List<long> GetMatchingItemList(ZVMEquipItemData? itemData) =>
            itemData is not null && ZVMItemManager.GetEquipSetOptionTemplet(itemData.m_SetOptionId) is not null
                ? ZVMItemManager.GetMatchedSetOptionItemList(WornWith(itemData), itemData.m_SetOptionId)
                : [];

        /// <summary>One line about what a complete set gives.</summary>
        public static string GetSetOptionDescription(ZVM_STAT_TYPE type, float fRateValue, float fValue)
        {
            if (ZVMUnitStatManager.IsMainStat(type))
            {
                return $"{ZVCUtilString.GetStatShortName(type, fRateValue)} {fRateValue:0.0%}";
            }

            return fValue < 0 && ZVCUtilString.IsNameReversedIfNegative(type)
                ? $"{ZVCUtilString.GetStatShortName(type, bNegative: true)} {-fValue:0.0%}"
                : $"{ZVCUtilString.GetStatShortName(type)} {fValue:0.0%}";
        }

        /// <inheritdoc cref="ZVMItemManager.GetMoldItemData"/>
        public static List<ZVMMoldItemData> GetMoldItemData(ZVM_CRAFT_TAB_TYPE type) =>
            ZVMItemManager.GetMoldItemData(type, ZVCScenManager.CurrentUserData()?.m_CraftData);
    }

    static ZVMUnitData? OwnerOf(ZVMEquipItemData? item) =>
        item is { m_OwnerUnitUID: > 0 } ? ZVCScenManager.CurrentUserData()?.m_ArmyData.GetUnitFromUID(item.m_OwnerUnitUID) : null;

    static ZVMEquipmentSet? WornWith(ZVMEquipItemData? item) =>
        OwnerOf(item)?.GetEquipmentSet(ZVCScenManager.CurrentUserData()?.m_InventoryData);
}
