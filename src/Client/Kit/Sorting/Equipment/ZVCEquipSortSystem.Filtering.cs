/*
 * Decides which pieces a list shows. SetFilterCategory splits the chosen options along the groups
 * of m_lstFilterCategory, and the static CheckFilter methods test a piece against one option or
 * against a set of alternatives. The instance CheckFilter passes the list's own m_Options to that
 * test, while IsHidden applies restrictions that hold whatever filter is chosen. Small helpers
 * fetch the set, the owned count and the stats.
 */
using static Veltrane.Client.ZVCEquipSortSystem.eFilterOption;

namespace Veltrane.Client;

public sealed partial class ZVCEquipSortSystem
{
    /// <summary>
    /// One set for each question that a filter can ask. The Range calls rely on the enum running
    /// from tier 7 down to tier 1 and from SSR down to N, and CheckFilter's arithmetic relies on
    /// the same order.
    /// </summary>
    static readonly List<HashSet<eFilterOption>> m_lstFilterCategory =
    [
        [Equip_Counter, Equip_Soldier, Equip_Mechanic],
        [Equip_Weapon, Equip_Armor, Equip_Acc, Equip_Enchant],
        FilterGroups.Range(Equip_Tier_7, Equip_Tier_1),
        FilterGroups.Range(Equip_Rarity_SSR, Equip_Rarity_N),
        [Equip_Equipped, Equip_Unused],
        [Equip_Locked, Equip_Unlocked],
        [Equip_Have, Equip_NotHave],
        [Equip_Set_Effect_Red, Equip_Set_Effect_Blue, Equip_Set_Effect_Yellow],
        [Equip_Set_Part_2, Equip_Set_Part_3, Equip_Set_Part_4],
        [Equip_CanUpgrade, Equip_CannotUpgrade],
        [Equip_Stat],
        [Equip_Private, Equip_Non_Private, Equip_Relic],
    ];

    public static List<HashSet<eFilterOption>> SetFilterCategory(HashSet<eFilterOption> setFilter) =>
        FilterGroups.Split(m_lstFilterCategory, setFilter);

    public static string GetFilterName(eFilterOption type) => type == All ? ZVCUtilString.GET_STRING_FILTER_ALL : "";

    /// <summary>
    /// Both accessory positions share one option. Enchant pieces fall to All, which is why
    /// CheckFilter tests Equip_Enchant by position instead of through this method.
    /// </summary>
    public static eFilterOption GetFilterOptionByEquipPosition(ITEM_EQUIP_POSITION position) =>
        position switch
        {
            ITEM_EQUIP_POSITION.IEP_WEAPON => Equip_Weapon,
            ITEM_EQUIP_POSITION.IEP_DEFENCE => Equip_Armor,
            ITEM_EQUIP_POSITION.IEP_ACC or ITEM_EQUIP_POSITION.IEP_ACC2 => Equip_Acc,
            _ => All,
        };

    /// <summary>
    /// One matching option is enough. An empty set passes nothing, because Any is false on an empty
    /// sequence.
    /// </summary>
    public static bool CheckFilter(ZVMEquipItemData equipData, HashSet<eFilterOption> setFilter, EquipListOptions equipListOptions) =>
        setFilter.Any(option => CheckFilter(equipData, option, equipListOptions));

    /// <summary>Whether a piece passes one option. Nothing passes the two upgrade options.</summary>
    public static bool CheckFilter(ZVMEquipItemData equipData, eFilterOption filterOption, in EquipListOptions equipListOptions)
    {
        // A piece with an unknown id fails even All. The set overload comes through here for each
        // option it tries, so one piece can log the error several times.
        if (TempletOf(equipData) is not { } templet)
        {
            Log.Error($"EquipTemplet Null! equipID : {equipData.m_ItemEquipID}");
            return false;
        }

        // Tiers, rarities and set parts are worked out from the distance between enum members.
        // Equip_Tier_7 lies six before Equip_Tier_1, so 6 + 1 gives tier 7; Equip_Rarity_N gives
        // grade 0; Equip_Set_Part_3 gives 1 + 2 = 3 parts. Reordering those members breaks the
        // matches. A piece without a set yields null, which equals no part count or effect.
        return filterOption switch
        {
            All => true,
            Equip_Counter => templet.m_EquipUnitStyleType == ZVM_UNIT_STYLE_TYPE.NUST_COUNTER,
            Equip_Soldier => templet.m_EquipUnitStyleType == ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER,
            Equip_Mechanic => templet.m_EquipUnitStyleType == ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC,
            Equip_Weapon or Equip_Armor or Equip_Acc => GetFilterOptionByEquipPosition(templet.m_ItemEquipPosition) == filterOption,
            Equip_Enchant => templet.m_ItemEquipPosition == ITEM_EQUIP_POSITION.IEP_ENCHANT,
            >= Equip_Tier_7 and <= Equip_Tier_1 => templet.m_ZVM_ITEM_TIER == Equip_Tier_1 - filterOption + 1,
            >= Equip_Rarity_SSR and <= Equip_Rarity_N => (int)templet.m_ZVM_ITEM_GRADE == Equip_Rarity_N - filterOption,
            >= Equip_Set_Part_2 and <= Equip_Set_Part_4 => SetOf(equipData)?.m_EquipSetPart == filterOption - Equip_Set_Part_2 + 2,
            Equip_Set_Effect_Red => SetOf(equipData)?.m_EquipSetIconEffect == "EFFECT_RED",
            Equip_Set_Effect_Blue => SetOf(equipData)?.m_EquipSetIconEffect == "EFFECT_BLUE",
            Equip_Set_Effect_Yellow => SetOf(equipData)?.m_EquipSetIconEffect == "EFFECT_YELLOW",
            Equip_Equipped => equipData.m_OwnerUnitUID > 0,
            Equip_Unused => equipData.m_OwnerUnitUID <= 0,
            Equip_Locked => equipData.m_bLock,
            Equip_Unlocked => !equipData.m_bLock,
            Equip_Have => CountOwned(equipData) > 0,
            Equip_NotHave => CountOwned(equipData) == 0,
            Equip_Stat => HasWantedStats(equipData, equipListOptions),
            Equip_Private => templet.IsPrivateEquip(),
            Equip_Non_Private => !templet.IsPrivateEquip() && !templet.m_bRelic,
            Equip_Relic => templet.m_bRelic,
            _ => false,
        };
    }

    public override bool CheckFilter(ZVMEquipItemData item, eFilterOption filterOption) => CheckFilter(item, filterOption, m_Options);

    /// <summary>
    /// One true condition hides the piece. The tests on the templet use patterns that fail on null,
    /// so they do not hide a piece with an unknown id. A target unit of 0 switches the last test
    /// off.
    /// </summary>
    protected override bool IsHidden(ZVMEquipItemData item) =>
        (m_Options.bHideEquippedItem && item.m_OwnerUnitUID < 1)
        || (m_Options.bHideNotPossibleSetOptionItem && TempletOf(item) is { SetGroupList: null or [] })
        || (
            m_Options.iTargetUnitID != 0
            && TempletOf(item) is { } templet
            && templet.IsPrivateEquip()
            && !templet.IsPrivateEquipForUnit(m_Options.iTargetUnitID)
        );

    /// <summary>
    /// A set id of 0 or less means no set, and the lookup is skipped.
    /// </summary>
    static ZVMItemEquipSetOptionTemplet? SetOf(ZVMEquipItemData piece) =>
        piece.m_SetOptionId > 0 ? ZVMItemManager.GetEquipSetOptionTemplet(piece.m_SetOptionId) : null;

    /// <summary>
    /// Counts by equipment id, not by uid. Without a user the count is 0, so Equip_NotHave then
    /// matches each piece with a known id.
    /// </summary>
    static int CountOwned(ZVMEquipItemData piece) =>
        ZVCScenManager.CurrentUserData()?.m_InventoryData.GetSameKindEquipCount(piece.m_ItemEquipID) ?? 0;

    /// <summary>
    /// The wanted stats must all be present, in any order. A set id below 1 asks for no particular
    /// set.
    /// </summary>
    static bool HasWantedStats(ZVMEquipItemData piece, in EquipListOptions wanted) =>
        HasStat(piece, wanted.FilterStatType_01)
        && HasStat(piece, wanted.FilterStatType_02)
        && HasStat(piece, wanted.FilterStatType_03)
        && (wanted.FilterSetOptionID < 1 || piece.m_SetOptionId == wanted.FilterSetOptionID);

    /// <summary>
    /// Searches the whole stat list, so the main stat can satisfy the filter as well as a sub stat.
    /// </summary>
    static bool HasStat(ZVMEquipItemData piece, ZVM_STAT_TYPE stat) =>
        stat == ZVM_STAT_TYPE.NST_RANDOM || piece.m_Stat.Exists(line => line.type == stat);
}
