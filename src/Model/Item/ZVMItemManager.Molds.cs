namespace Veltrane.Model;

// Crafting: molds, what they can give, and which equipment suits whom.
public static partial class ZVMItemManager
{
    /// <summary>The ids of all that a reward group can give, the best first. Screens show them in this order.</summary>
    public static Dictionary<int, List<int>> m_dicRandomMoldBox = [];

    public static IReadOnlyCollection<ZVCRandomMoldBoxTemplet> RandomMoldBoxTemplet => ZVMTempletContainer<ZVCRandomMoldBoxTemplet>.Values;

    public static IReadOnlyCollection<ZVCEquipAutoWeightTemplet> AutoWeightTemplet => ZVMTempletContainer<ZVCEquipAutoWeightTemplet>.Values;

    public static ZVMItemMoldTemplet? GetItemMoldTempletByID(int moldID) => ZVMItemMoldTemplet.Find(moldID);

    public static int GetMoldCount(ZVM_CRAFT_TAB_TYPE type) => OpenMolds(type).Count();

    /// <summary>All open molds of a tab, with what the player holds of each.</summary>
    public static List<ZVMMoldItemData> GetMoldItemData(ZVM_CRAFT_TAB_TYPE type, ZVMCraftData? craftData) =>
        [.. OpenMolds(type).Select(mold => new ZVMMoldItemData(mold.m_MoldID, craftData?.GetMoldCount(mold.m_MoldID) ?? 0))];

    /// <summary>Finds a row by the item that it gives.</summary>
    public static ZVCRandomMoldBoxTemplet? GetRandomMoldBoxTemplet(int rewardID) =>
        ZVMTempletContainer<ZVCRandomMoldBoxTemplet>.Find(row => row.m_RewardID == rewardID);

    /// <summary>How much a stat is worth to a role; 0 for a stat that nobody looks for.</summary>
    public static float GetOptionWeight(ZVM_STAT_TYPE targetOption, ZVM_UNIT_ROLE_TYPE unitRole) =>
        ZVMTempletContainer<ZVCEquipAutoWeightTemplet>.Find((int)targetOption)?.GetWeight(unitRole) ?? 0;

    /// <summary>The equipment has to be loaded: the rows are checked against it and sorted by it.</summary>
    public static bool LoadFromLua_Random_Mold_Box(string filename)
    {
        Load(filename, "RANDOM_MOLD_BOX", ZVCRandomMoldBoxTemplet.LoadFromLUA);
        m_dicRandomMoldBox = RandomMoldBoxTemplet
            .GroupBy(static row => row.m_RewardGroupID, static row => row.m_RewardID)
            .ToDictionary(static group => group.Key, static group => BestFirst(group).ToList());
        Log.Debug($"LoadFromLua_Random_Mold_Box : result - {m_dicRandomMoldBox.Count}");
        return true;
    }

    public static bool LoadFromLua_Item_AutoWeight(string filename)
    {
        Load(filename, "EQUIP_AUTO_WEIGHT", ZVCEquipAutoWeightTemplet.LoadFromLUA);
        Log.Debug($"LoadFromLua_Item_AutoWeight : result - {AutoWeightTemplet.Count}");
        return true;
    }

    static IEnumerable<ZVMItemMoldTemplet> OpenMolds(ZVM_CRAFT_TAB_TYPE type) =>
        ZVMItemMoldTemplet.Values.Where(mold => mold.EnableByTag && mold.m_TabType == type);

    /// <summary>Enchant material comes before all that can be worn, and what is no equipment at the end.</summary>
    static IEnumerable<int> BestFirst(IEnumerable<int> ids) =>
        ids.OrderBy(static id => GetEquipTemplet(id) is null)
            .ThenBy(static id => GetEquipTemplet(id)?.CatalogueOrder)
            .ThenBy(static id => id);
}
