namespace Veltrane.Model;

/// <summary>The tables of items and equipment, and the rules about owned ones.</summary>
public static partial class ZVMItemManager
{
    public const int IMI_ITEM_MISC_MAKE_WARFARE_REPAIR = 1016;
    public const int IMI_ITEM_MISC_MAKE_WARFARE_SUPPLY = 1017;

    /// <summary>The most boxes that one request opens.</summary>
    public const int MostBoxesAtOnce = 10000;

    /// <summary>Letters and the like, each of which hires somebody.</summary>
    public const int MostContractsAtOnce = 100;

    static Dictionary<int, ZVMItemMiscTemplet> resourceTemplets = [];

    /// <summary>Money, tickets and points, by id.</summary>
    public static IReadOnlyDictionary<int, ZVMItemMiscTemplet> ResourceTemplets => resourceTemplets;

    public static ZVMItemMiscTemplet? GetItemMiscTempletByID(int itemMiscID) => ZVMItemMiscTemplet.Find(itemMiscID);

    public static List<ZVMItemMiscTemplet> GetItemMiscTempletListByType(ZVM_ITEM_MISC_TYPE type) =>
        [.. ZVMItemMiscTemplet.Values.Where(item => item.m_ItemMiscType == type)];

    /// <summary>The item that stands in for a reward that is no item.</summary>
    public static ZVMItemMiscTemplet? GetItemMiscTempletByRewardType(ZVM_REWARD_TYPE type) =>
        type == ZVM_REWARD_TYPE.RT_USER_EXP ? GetItemMiscTempletByID(ZVMMain.IMI_USER_EXP) : null;

    public static ZVMEquipTemplet? GetEquipTemplet(int equipID) => ZVMEquipTemplet.Find(equipID);

    /// <summary>Whether a player can own only one of these.</summary>
    public static bool IsRedudantItemProhibited(ZVM_REWARD_TYPE rewardType, int itemID) =>
        rewardType switch
        {
            ZVM_REWARD_TYPE.RT_SKIN or ZVM_REWARD_TYPE.RT_EMOTICON => true,
            ZVM_REWARD_TYPE.RT_MISC => GetItemMiscTempletByID(itemID) is { } item
                && IsRedudantItemProhibited(item.m_ItemMiscType, item.m_ItemMiscSubType),
            _ => false,
        };

    /// <inheritdoc cref="IsRedudantItemProhibited(ZVM_REWARD_TYPE, int)"/>
    public static bool IsRedudantItemProhibited(ZVM_ITEM_MISC_TYPE itemType, ZVM_ITEM_MISC_SUBTYPE subType) =>
        itemType switch
        {
            ZVM_ITEM_MISC_TYPE.IMT_EMBLEM or ZVM_ITEM_MISC_TYPE.IMT_EMBLEM_RANK => true,
            ZVM_ITEM_MISC_TYPE.IMT_BACKGROUND or ZVM_ITEM_MISC_TYPE.IMT_SELFIE_FRAME => true,
            ZVM_ITEM_MISC_TYPE.IMT_INTERIOR => subType == ZVM_ITEM_MISC_SUBTYPE.IMST_INTERIOR_DECO,
            _ => false,
        };
}
