/*
 * Decides whether an item passes a filter option. Interior data comes from the templet with the
 * item's ID, counts from the current user's office and the theme from m_Options. Items without
 * interior data fail the options for target and category.
 */
using static Veltrane.Client.ZVCMiscSortSystem.eFilterOption;

namespace Veltrane.Client;

public sealed partial class ZVCMiscSortSystem
{
    /// <summary>
    /// Nothing and Everything belong to no group.
    /// </summary>
    static readonly List<HashSet<eFilterOption>> m_lstFilterCategory =
    [
        [InteriorCategory_DECO, InteriorCategory_FURNITURE],
        FilterGroups.Range(InteriorTarget_Floor, InteriorTarget_Background),
        [InteriorCanPlace, InteriorCannotPlace],
        [Have, NotHave],
        FilterGroups.Range(Tier_SSR, Tier_N),
        [Theme],
    ];

    /// <summary>
    /// Two ranges are matched by distance, so the enumeration order has to follow the values.
    /// InteriorTarget_Wall is 2 after InteriorTarget_Floor and asks for target 2; Tier_SSR is 3
    /// before Tier_N and asks for grade 3, Tier_N for grade 0.
    /// </summary>
    public override bool CheckFilter(ZVMItemMiscTemplet item, eFilterOption filterOption) =>
        filterOption switch
        {
            Everything => true,
            >= InteriorTarget_Floor and <= InteriorTarget_Background => (int?)InteriorOf(item)?.Target
                == filterOption - InteriorTarget_Floor,
            InteriorCategory_DECO => InteriorOf(item)?.InteriorCategory == InteriorCategory.DECO,
            InteriorCategory_FURNITURE => InteriorOf(item)?.InteriorCategory == InteriorCategory.FURNITURE,
            InteriorCanPlace => CountFree(item) > 0,
            InteriorCannotPlace => CountFree(item) <= 0,
            Theme => FitsTheme(item),
            Have => CountOwned(item) > 0,
            NotHave => CountOwned(item) <= 0,
            >= Tier_SSR and <= Tier_N => (int)item.m_ZVM_ITEM_GRADE == Tier_N - filterOption,
            _ => false,
        };

    static ZVMOfficeInteriorTemplet? InteriorOf(ZVMItemMiscTemplet item) => ZVMOfficeInteriorTemplet.Find(item.m_ItemMiscID);

    /// <summary>
    /// Without a user the count is 0, so every item passes InteriorCannotPlace and none
    /// InteriorCanPlace.
    /// </summary>
    static long CountFree(ZVMItemMiscTemplet item) =>
        ZVCScenManager.CurrentUserData()?.OfficeData.GetFreeInteriorCount(item.m_ItemMiscID) ?? 0;

    static long CountOwned(ZVMItemMiscTemplet item) =>
        ZVCScenManager.CurrentUserData()?.OfficeData.GetInteriorCount(item.m_ItemMiscID) ?? 0;

    bool FitsTheme(ZVMItemMiscTemplet item)
    {
        if (m_Options.m_filterThemeID == 0)
        {
            return true;
        }

        if (ZVCThemeGroupTemplet.Find(m_Options.m_filterThemeID) is not { } theme)
        {
            Log.Error($"Logic Error : theme templet not found. id : {m_Options.m_filterThemeID}");
            // An unknown theme is logged and lets everything pass, rather than emptying the list.
            return true;
        }

        return InteriorOf(item) is { } interior && theme.GroupID.Contains(interior.GroupID);
    }
}
