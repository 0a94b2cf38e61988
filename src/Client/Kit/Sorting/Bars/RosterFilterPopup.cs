/*
 * Declares the rows common to two filter popups once, in the units' enumerations, and translates
 * them into the types of the subclass. AddRows sends each row through AddOwn to the base's AddRow,
 * which notes it and leaves its chips to be made when the row is first offered.
 */
using static Veltrane.Client.ZVCUnitSortSystem;
using static Veltrane.Client.ZVCUnitSortSystem.eFilterOption;

namespace Veltrane.Client;

/// <summary>The filter of units or of operators. The rows that both end in have the same names in either's enumerations.</summary>
public abstract class RosterFilterPopup<T, TCategory, TOption> : OptionFilterPopup<T, TCategory, TOption>
    where T : RosterFilterPopup<T, TCategory, TOption>
    where TCategory : struct, Enum
    where TOption : struct, Enum
{
    protected override void AddRows()
    {
        AddOwn(eFilterCategory.Collected, "SI_FILTER_COLLECTION", (Collected, "SI_FILTER_MET"), (NotCollected, "SI_FILTER_NOT_MET"));
        AddOwn(eFilterCategory.Have, "SI_FILTER_OWNERSHIP", (Have, "SI_DP_CHOICE_ALREADY_HAVE"), (NotHave, "SI_CARD_NOT_OWNED"));
        AddOwn(eFilterCategory.Rarity, "SI_DP_SORT_RARITY", (Rarily_SSR, "SSR"), (Rarily_SR, "SR"), (Rarily_R, "R"), (Rarily_N, "N"));
        AddOwn(
            eFilterCategory.Level,
            "SI_DP_SORT_LEVEL",
            (Level_1, "SI_FILTER_LEVEL_ONE"),
            (Level_other, "SI_FILTER_LEVEL_BETWEEN"),
            (Level_Max, "SI_FILTER_LEVEL_MAX")
        );
        AddOwn(eFilterCategory.Decked, "SI_FILTER_SQUAD", (Decked, "SI_DP_DECK_UNIT_STATE_DECKED"), (NotDecked, "SI_FILTER_WAITING"));
        AddOwn(eFilterCategory.Locked, "SI_FILTER_LOCK", (Locked, "SI_DP_DECK_UNIT_STATE_LOCKED"), (Unlocked, "SI_FILTER_UNLOCKED"));
    }

    /// <summary>
    /// Matches by name, not by number: Rarily_SSR becomes the TOption called Rarily_SSR. Enum.Parse
    /// throws where the name is missing, so renaming a member on one side alone breaks the popup as
    /// its rows are added.
    /// </summary>
    void AddOwn(eFilterCategory category, string captionKey, params (eFilterOption Option, string Text)[] options) =>
        AddRow(
            Enum.Parse<TCategory>(category.ToString()),
            captionKey,
            [.. options.Select(static each => (Enum.Parse<TOption>(each.Option.ToString()), each.Text))]
        );
}
