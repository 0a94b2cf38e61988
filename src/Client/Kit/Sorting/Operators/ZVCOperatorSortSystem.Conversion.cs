/*
 * Translates sort and filter members between the operator enums and the unit enums, so that
 * operator lists can use the shared sort bar and popup. Every overload ends in Namesake, which
 * matches by name and ignores the numeric value. Renaming a member on one side alone therefore
 * still compiles, but the member then turns into the fallback.
 */
using UnitFilter = Veltrane.Client.ZVCUnitSortSystem.eFilterOption;
using UnitFilterCategory = Veltrane.Client.ZVCUnitSortSystem.eFilterCategory;
using UnitSort = Veltrane.Client.ZVCUnitSortSystem.eSortOption;
using UnitSortCategory = Veltrane.Client.ZVCUnitSortSystem.eSortCategory;

namespace Veltrane.Client;

// The sort bar and its popup speak of units only. A member stands for the one of the same name on the other side.
public abstract partial class ZVCOperatorSortSystem
{
    public static UnitSort ConvertSortOption(eSortOption option) => Namesake(option, UnitSort.None);

    public static eSortOption ConvertSortOption(UnitSort option) => Namesake(option, eSortOption.None);

    /// <summary>
    /// Members without a namesake all become None, so the set can come out smaller than it went in.
    /// </summary>
    public static HashSet<UnitSort> ConvertSortOption(HashSet<eSortOption> options) => [.. options.Select(ConvertSortOption)];

    public static HashSet<eSortOption> ConvertSortOption(HashSet<UnitSort> options) => [.. options.Select(ConvertSortOption)];

    public static UnitSortCategory ConvertSortCategory(eSortCategory option) => Namesake(option, UnitSortCategory.None);

    public static eSortCategory ConvertSortCategory(UnitSortCategory option) => Namesake(option, eSortCategory.None);

    public static HashSet<UnitSortCategory> ConvertSortCategory(HashSet<eSortCategory> options) => [.. options.Select(ConvertSortCategory)];

    public static HashSet<eSortCategory> ConvertSortCategory(HashSet<UnitSortCategory> options) => [.. options.Select(ConvertSortCategory)];

    public static UnitFilter ConvertFilterOption(eFilterOption option) => Namesake(option, UnitFilter.Nothing);

    public static eFilterOption ConvertFilterOption(UnitFilter option) => Namesake(option, eFilterOption.Nothing);

    /// <summary>
    /// Several options without a namesake merge into a single Nothing.
    /// </summary>
    public static HashSet<UnitFilter> ConvertFilterOption(HashSet<eFilterOption> options) => [.. options.Select(ConvertFilterOption)];

    public static HashSet<eFilterOption> ConvertFilterOption(HashSet<UnitFilter> options) => [.. options.Select(ConvertFilterOption)];

    /// <summary>
    /// The fallback here is Rarity, not an empty member, so a category unknown to the other side
    /// appears as the rarity category.
    /// </summary>
    public static UnitFilterCategory ConvertFilterCategory(eFilterCategory option) => Namesake(option, UnitFilterCategory.Rarity);

    public static eFilterCategory ConvertFilterCategory(UnitFilterCategory option) => Namesake(option, eFilterCategory.Rarity);

    public static HashSet<UnitFilterCategory> ConvertFilterCategory(HashSet<eFilterCategory> options) =>
        [.. options.Select(ConvertFilterCategory)];

    public static HashSet<eFilterCategory> ConvertFilterCategory(HashSet<UnitFilterCategory> options) =>
        [.. options.Select(ConvertFilterCategory)];

    /// <summary>
    /// Lists have overloads of their own because their order is the sort priority. Each entry keeps
    /// its place, and one without a namesake stays as None.
    /// </summary>
    public static List<UnitSort> ConvertSortOption(List<eSortOption> options) => options.ConvertAll(ConvertSortOption);

    public static List<eSortOption> ConvertSortOption(List<UnitSort> options) => options.ConvertAll(ConvertSortOption);

    /// <summary>
    /// A value without a name gives null, which TryParse refuses, so it too ends as otherwise.
    /// Level_High, for example, is looked up as the text "Level_High" in T, whatever number it has
    /// there.
    /// </summary>
    static T Namesake<T>(Enum member, T otherwise)
        where T : struct, Enum => Enum.TryParse<T>(Enum.GetName(member.GetType(), member), out var namesake) ? namesake : otherwise;
}
