/*
 * Builds the one shape in which a slot receives what it shows, whatever the source: player
 * records, rewards, shop offers or bare numbers. eType rules how the rest is read, as the same ID
 * may be a unit, a skin or a mold, and GetName and GetDesc pick their lookup by it. The factories
 * for rewards, post and shop offers hand their input on to the MakeRewardTypeData switch, which
 * chooses the factory for the kind. The properties are init-only, so a changed slot needs a new
 * SlotData.
 */
namespace Veltrane.Client;

public partial class ZVCUISlot
{
    /// <summary>
    /// Unit reads Count as a level and UnitCount as an amount, yet both share one name lookup.
    /// Equip comes from a concrete piece, EquipCount from an ID and a number. Etc has no arm in
    /// GetName or GetDesc, so both give an empty text for it.
    /// </summary>
    public enum eSlotMode
    {
        Unit,
        ItemMisc,
        Equip,
        EquipCount,
        Skin,
        Mold,
        DiveArtifact,
        Buff,
        UnitCount,
        Emoticon,
        GuildArtifact,
        Etc,
    }

    /// <summary>What a slot shows. Screens make it with the operations here and never fill a slot from the player's records directly.</summary>
    public sealed record SlotData
    {
        public eSlotMode eType { get; init; }

        /// <summary>
        /// Only has a meaning together with eType. The factories that take a null unit, operator,
        /// item, piece or mold leave it at 0.
        /// </summary>
        public int ID { get; init; }

        /// <summary>The level of a unit, the enchant level of a piece of equipment, else the amount.</summary>
        public long Count { get; init; }

        /// <summary>The uid of the unit or piece that the player owns; 0 for anything else.</summary>
        public long UID { get; init; }

        /// <summary>The very piece, which may be another player's.</summary>
        public ZVMEquipItemData? Equip { get; init; }

        /// <summary>The skin of a unit.</summary>
        public int Data { get; init; }

        /// <summary>The set option of equipment.</summary>
        public int GroupID { get; init; }

        /// <summary>In percent.</summary>
        public int BonusRate { get; init; }

        public static SlotData MakeUnitData(int unitID, int level, int SkinID = 0, int GroupID = 0) =>
            new()
            {
                eType = eSlotMode.Unit,
                ID = unitID,
                Count = level,
                Data = SkinID,
                GroupID = GroupID,
            };

        /// <summary>
        /// A null record still gives a Unit, with ID 0 and level 1. ShowUnit then empties the slot
        /// if it finds no templet for that ID.
        /// </summary>
        public static SlotData MakeUnitData(ZVMUnitData? unitData) =>
            new()
            {
                eType = eSlotMode.Unit,
                ID = unitData?.m_UnitID ?? 0,
                Count = unitData?.m_UnitLevel ?? 1,
                UID = unitData?.m_UnitUID ?? 0,
                Data = unitData?.m_SkinID ?? 0,
            };

        /// <summary>
        /// Operators share the Unit mode, so ShowUnit looks their ID up in the same table as units.
        /// Data stays 0, as no skin is read from an operator.
        /// </summary>
        public static SlotData MakeUnitData(ZVMOperator? operatorData) =>
            new()
            {
                eType = eSlotMode.Unit,
                ID = operatorData?.id ?? 0,
                Count = operatorData?.level ?? 1,
                UID = operatorData?.uid ?? 0,
            };

        /// <param name="bSort">The best first; the caller's list stays as it is.</param>
        public static List<SlotData> MakeUnitData(IEnumerable<ZVMUnitData>? lstUnitData, bool bSort)
        {
            // Sort works in place, so it gets this copy. A null sequence becomes an empty list,
            // and the result is then empty and not null.
            List<ZVMUnitData> units = [.. lstUnitData ?? []];
            if (bSort)
            {
                units.Sort(RewardUnitSort);
            }

            return [.. units.Select(MakeUnitData)];
        }

        /// <summary>
        /// Count is an amount here: three of a unit give Count 3, which the Unit mode would show as
        /// level 3.
        /// </summary>
        public static SlotData MakeUnitCountData(int unitID, int count, int SkinID = 0, int GroupID = 0) =>
            new()
            {
                eType = eSlotMode.UnitCount,
                ID = unitID,
                Count = count,
                Data = SkinID,
                GroupID = GroupID,
            };

        public static SlotData MakeMiscItemData(int itemID, long Count, int BonusRate = 0) =>
            new()
            {
                eType = eSlotMode.ItemMisc,
                ID = itemID,
                Count = Count,
                BonusRate = BonusRate,
            };

        /// <summary>
        /// A null record gives ID 0 and Count 0 and drops BonusRate.
        /// </summary>
        public static SlotData MakeMiscItemData(ZVMItemMiscData? itemData, int BonusRate = 0) =>
            itemData is null ? new() { eType = eSlotMode.ItemMisc } : MakeMiscItemData(itemData.ItemID, itemData.TotalCount, BonusRate);

        /// <summary>
        /// Level goes into Count as it is, and MakeRewardTypeData passes a reward's amount here. No
        /// piece is attached, so Equip stays null and UID 0.
        /// </summary>
        public static SlotData MakeEquipData(int itemID, int Level, int setOptionID = 0) =>
            new()
            {
                eType = eSlotMode.EquipCount,
                ID = itemID,
                Count = Level,
                GroupID = setOptionID,
            };

        /// <summary>
        /// ID, level and set option are read once, here, and do not follow later changes of the
        /// piece. A null piece gives ID 0 with enchant level 1.
        /// </summary>
        public static SlotData MakeEquipData(ZVMEquipItemData? equipData) =>
            new()
            {
                eType = eSlotMode.Equip,
                ID = equipData?.m_ItemEquipID ?? 0,
                Count = equipData?.m_EnchantLevel ?? 1,
                UID = equipData?.m_ItemUid ?? 0,
                Equip = equipData,
                GroupID = equipData?.m_SetOptionId ?? 0,
            };

        public static SlotData MakeMoldItemData(int itemID, long Count) =>
            new()
            {
                eType = eSlotMode.Mold,
                ID = itemID,
                Count = Count,
            };

        public static SlotData MakeMoldItemData(ZVMMoldItemData? moldData) =>
            MakeMoldItemData(moldData?.m_MoldID ?? 0, moldData?.m_Count ?? 0);

        /// <summary>
        /// Sets no amount, so Count stays 0 and a skin reward loses its count on the way here.
        /// </summary>
        public static SlotData MakeSkinData(int skinID) => new() { eType = eSlotMode.Skin, ID = skinID };

        public static SlotData MakeBuffItemData(int itemID, int Count) =>
            new()
            {
                eType = eSlotMode.Buff,
                ID = itemID,
                Count = Count,
            };

        public static SlotData MakeDiveArtifactData(int id, int count) =>
            new()
            {
                eType = eSlotMode.DiveArtifact,
                ID = id,
                Count = count,
            };

        public static SlotData MakeEmoticonData(int id, int count) =>
            new()
            {
                eType = eSlotMode.Emoticon,
                ID = id,
                Count = count,
            };

        public static SlotData MakeGuildArtifactData(int id, int count) =>
            new()
            {
                eType = eSlotMode.GuildArtifact,
                ID = id,
                Count = count,
            };

        /// <summary>
        /// Null in gives null out, where the factories for player records build an entry with ID 0,
        /// so callers must check the result.
        /// </summary>
        public static SlotData? MakeRewardTypeData(ZVMRewardInfo? rewardInfo, int bonusRate = 0) =>
            rewardInfo is null ? null : MakeRewardTypeData(rewardInfo.rewardType, rewardInfo.ID, rewardInfo.Count, bonusRate);

        /// <summary>
        /// Needs an entry that is not null, as it reads the fields directly.
        /// </summary>
        public static SlotData MakePostItemData(ZVMRewardInfo postItem) =>
            MakeRewardTypeData(postItem.rewardType, postItem.ID, postItem.Count);

        /// <summary>
        /// Only the misc branches use bonusRate, and they keep it beside the amount: count 100 with
        /// bonusRate 20 gives Count 100 and BonusRate 20, not 120.
        /// </summary>
        public static SlotData MakeRewardTypeData(ZVM_REWARD_TYPE type, int ID, int count, int bonusRate = 0)
        {
            switch (type)
            {
                // A reward names a kind and an amount, not an owned unit, so the result has
                // neither level nor UID.
                case ZVM_REWARD_TYPE.RT_UNIT or ZVM_REWARD_TYPE.RT_SHIP or ZVM_REWARD_TYPE.RT_OPERATOR:
                    return MakeUnitCountData(ID, count);
                case ZVM_REWARD_TYPE.RT_MISC or ZVM_REWARD_TYPE.RT_MISSION_POINT or ZVM_REWARD_TYPE.RT_PASS_EXP:
                    return MakeMiscItemData(ID, count, bonusRate);
                // The reward's own ID is ignored in favour of the fixed item for user experience.
                case ZVM_REWARD_TYPE.RT_USER_EXP:
                    return MakeMiscItemData(ZVMMain.IMI_USER_EXP, count, bonusRate);
                case ZVM_REWARD_TYPE.RT_EQUIP:
                    return MakeEquipData(ID, count);
                case ZVM_REWARD_TYPE.RT_MOLD:
                    return MakeMoldItemData(ID, count);
                case ZVM_REWARD_TYPE.RT_SKIN:
                    return MakeSkinData(ID);
                case ZVM_REWARD_TYPE.RT_BUFF:
                    return MakeBuffItemData(ID, count);
                case ZVM_REWARD_TYPE.RT_EMOTICON:
                    return MakeEmoticonData(ID, count);
                // Callers rely on a result that is not null, so an unhandled type is logged and
                // becomes a credit item with amount 0. A new reward type needs its own case to
                // avoid this.
                default:
                    Log.Error("Undefined type");
                    return MakeMiscItemData(ZVMMain.IMI_CREDIT, 0);
            }
        }

        public static SlotData MakeShopItemData(ShopItemTemplet? shopTemplet, bool bFirstBuy)
        {
            if (shopTemplet is null)
            {
                Log.Error("ShopTemplet Null!");
                return MakeMiscItemData(ZVMMain.IMI_CREDIT, 0);
            }

            // The event value replaces the total and is not added to it: with TotalValue 100 and
            // m_PurchaseEventValue 200, a first buy shows 200 and a later one 100. Other event
            // types show TotalValue even on a first buy.
            var hasFirstBonus =
                bFirstBuy && shopTemplet.m_PurchaseEventType == PURCHASE_EVENT_REWARD_TYPE.FIRST_PURCHASE_CHANGE_REWARD_VALUE;
            return MakeRewardTypeData(
                shopTemplet.m_ItemType,
                shopTemplet.m_ItemID,
                hasFirstBonus ? shopTemplet.m_PurchaseEventValue : shopTemplet.TotalValue
            );
        }

        /// <summary>
        /// The record carries its final count, so no first-purchase rule is applied here.
        /// </summary>
        public static SlotData MakeShopItemData(ZVMShopRandomListData? shopRandomListData)
        {
            if (shopRandomListData is not null)
            {
                return MakeRewardTypeData(shopRandomListData.itemType, shopRandomListData.itemId, shopRandomListData.itemCount);
            }

            Log.Error("ZVMShopRandomListData Null!");
            return MakeMiscItemData(ZVMMain.IMI_CREDIT, 0);
        }
    }
}
