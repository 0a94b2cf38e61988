/*
 * Decides which molds of a tab remain under the chosen filter options. Filtering takes the molds
 * that Available lets through, splits the chosen options into groups and keeps a mold that passes
 * at least one option of every group; CanFind uses the same Passes test for a single option. The
 * result goes into lstSortedList before any sorting, so FilterList and Update sort afterwards.
 */
using static Veltrane.Client.ZVCMoldSortSystem.eFilterOption;

namespace Veltrane.Client;

public sealed partial class ZVCMoldSortSystem
{
    /// <summary>
    /// Options in one set are alternatives, while the sets narrow each other. The ranges follow the
    /// order in which eFilterOption declares its values.
    /// </summary>
    static readonly List<HashSet<eFilterOption>> filterGroups =
    [
        FilterGroups.Range(Mold_Parts_All, Mold_Parts_Acc),
        FilterGroups.Range(Mold_Type_Normal, Mold_Type_Etc),
        FilterGroups.Range(Mold_Tier_1, Mold_Tier_7),
        [Mold_Status_Enable, Mold_Status_Disable],
        FilterGroups.Range(Mold_Unit_Counter, Mold_Unit_Etc),
        FilterGroups.Range(Mold_Grade_SSR, Mold_Grade_N),
    ];

    static bool CanCraft(ZVMMoldItemData mold) =>
        ZVCUtil.GetEquipCreatableCount(mold, ZVCScenManager.CurrentUserData()?.m_InventoryData) > 0;

    /// <summary>Whether that option alone would leave anything of the tab. An empty tab rules none out.</summary>
    public static bool CanFind(eFilterOption option, ZVM_CRAFT_TAB_TYPE type) =>
        Available(type) is var molds && (molds.Count == 0 || molds.Exists(mold => Passes(mold, option)));

    /// <summary>
    /// A permanent mold is available to everybody, any other only while the player's craft data has
    /// an entry for it. Without a user only permanent ones can remain.
    /// </summary>
    static List<ZVMMoldItemData> Available(ZVM_CRAFT_TAB_TYPE type)
    {
        var held = ZVCScenManager.CurrentUserData()?.m_CraftData;
        return ZVMItemManager
            .GetMoldItemData(type, held)
            .FindAll(mold =>
                ZVMItemManager.GetItemMoldTempletByID(mold.m_MoldID) is { } templet
                && (templet.m_bPermanent || held?.GetMoldItemDataByID(mold.m_MoldID) is not null)
            );
    }

    void Filtering(ZVM_CRAFT_TAB_TYPE type)
    {
        // Of the two by materials the first one counts.
        HashSet<eFilterOption> chosen = FilterSet.Contains(Mold_Status_Enable) ? [.. FilterSet.Except([Mold_Status_Disable])] : FilterSet;
        // With Mold_Tier_1, Mold_Tier_3 and Mold_Grade_SR chosen, an SR mold of tier 1 or 3
        // remains.
        var groups = FilterGroups.Split(filterGroups, chosen);
        lstSortedList = Available(type).FindAll(mold => groups.TrueForAll(group => group.Any(option => Passes(mold, option))));
    }

    static bool Passes(ZVMMoldItemData mold, eFilterOption option) =>
        ZVMItemManager.GetItemMoldTempletByID(mold.m_MoldID) is { } templet && Passes(mold, templet, option);

    /// <summary>
    /// Tier, type and grade are worked out from distances in the enum: Mold_Tier_3 gives 2 + 1 = 3,
    /// Mold_Type_Raid gives 1, and Mold_Grade_SSR gives 3 because the grades are declared downwards
    /// to Mold_Grade_N.
    /// </summary>
    static bool Passes(ZVMMoldItemData mold, ZVMItemMoldTemplet templet, eFilterOption option) =>
        option switch
        {
            // Not every mold, but those that can give any part.
            Mold_Parts_All => templet.m_RewardEquipPosition == ITEM_EQUIP_POSITION.IEP_MAX,
            Mold_Parts_Weapon => templet.m_RewardEquipPosition == ITEM_EQUIP_POSITION.IEP_WEAPON,
            Mold_Parts_Defence => templet.m_RewardEquipPosition == ITEM_EQUIP_POSITION.IEP_DEFENCE,
            Mold_Parts_Acc => templet.m_RewardEquipPosition is ITEM_EQUIP_POSITION.IEP_ACC or ITEM_EQUIP_POSITION.IEP_ACC2,
            >= Mold_Tier_1 and <= Mold_Tier_7 => templet.m_Tier == option - Mold_Tier_1 + 1,
            >= Mold_Type_Normal and <= Mold_Type_Etc => (int)templet.m_ContentType == option - Mold_Type_Normal,
            Mold_Status_Enable => CanCraft(mold),
            Mold_Status_Disable => !CanCraft(mold),
            Mold_Unit_Counter => templet.m_RewardEquipUnitType == ZVM_UNIT_STYLE_TYPE.NUST_COUNTER,
            Mold_Unit_Soldier => templet.m_RewardEquipUnitType == ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER,
            Mold_Unit_Mechanic => templet.m_RewardEquipUnitType == ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC,
            Mold_Unit_Etc => templet.m_RewardEquipUnitType == ZVM_UNIT_STYLE_TYPE.NUST_ETC,
            >= Mold_Grade_SSR and <= Mold_Grade_N => (int)templet.m_Grade == Mold_Grade_N - option,
            _ => false,
        };
}
