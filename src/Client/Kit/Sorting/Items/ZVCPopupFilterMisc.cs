/*
 * Lets the player choose filter options for items, along with one theme. Open takes the present
 * choices, and the callback returns the chosen set and the theme ID; the filtering is left to the
 * caller. Theme is the special case: Choose sends it to a second popup, and SetTheme records the
 * answer. The option Theme should be on exactly while m_currentSelectedTheme is not 0, so change
 * the two together through SetTheme.
 */
using static Veltrane.Client.ZVCMiscSortSystem;
using static Veltrane.Client.ZVCMiscSortSystem.eFilterOption;

namespace Veltrane.Client;

/// <summary>Narrows a list of items.</summary>
[ScreenLayout("AB_UI_FILTER", "AB_UI_FILTER_POPUP_MISC", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupFilterMisc : OptionFilterPopup<ZVCPopupFilterMisc, eFilterCategory, eFilterOption>
{
    /// <summary>
    /// The theme ID travels beside the set, since the option Theme only says that some theme is
    /// asked for.
    /// </summary>
    public delegate void OnMiscFilterSetChange(HashSet<eFilterOption> setFilterOption, int selectedTheme);

    /// <summary>0: none.</summary>
    int m_currentSelectedTheme;

    public void Open(
        HashSet<eFilterCategory>? setFilterCategory,
        HashSet<eFilterOption>? setCurrentFilterOption,
        OnMiscFilterSetChange onFilterSetChange,
        int currentThemeID,
        ZVCMiscSortSystem? list = null
    )
    {
        // Set before Show, because ShowChoices reads it for the label of the theme chip.
        m_currentSelectedTheme = currentThemeID;
        // Without a list to ask, every option is offered; without a present set, the popup starts
        // from an empty one.
        Show(
            setFilterCategory,
            setCurrentFilterOption ?? [],
            option => list?.CanFind(option) != false,
            () => onFilterSetChange(Chosen, m_currentSelectedTheme)
        );
    }

    protected override void AddRows()
    {
        AddRow(
            eFilterCategory.InteriorTarget,
            "SI_GEAR_FILTER_POSITION",
            (InteriorTarget_Floor, "SI_GEAR_FILTER_FLOOR"),
            (InteriorTarget_Tile, "SI_GEAR_FILTER_TILE"),
            (InteriorTarget_Wall, "SI_GEAR_FILTER_WALL"),
            (InteriorTarget_Background, "SI_GEAR_FILTER_VIEW")
        );
        AddRow(
            eFilterCategory.InteriorCategory,
            "SI_GEAR_FILTER_KIND",
            (InteriorCategory_DECO, "SI_GEAR_FILTER_DECORATION"),
            (InteriorCategory_FURNITURE, "SI_GEAR_FILTER_FURNITURE")
        );
        AddRow(
            eFilterCategory.InteriorCanPlace,
            "SI_GEAR_FILTER_USE",
            (InteriorCanPlace, "SI_GEAR_FILTER_SPARE"),
            (InteriorCannotPlace, "SI_GEAR_FILTER_ALL_PLACED")
        );
        AddRow(eFilterCategory.Have, "SI_FILTER_OWNERSHIP", (Have, "SI_GEAR_FILTER_OWNED"), (NotHave, "SI_GEAR_FILTER_NOT_OWNED"));
        AddGrades(eFilterCategory.Tier, Tier_SSR, Tier_SR, Tier_R, Tier_N);
        // The label is only a start; ShowChoices replaces it with the name of the chosen theme.
        AddRow(eFilterCategory.Theme, "SI_GEAR_FILTER_THEME", (Theme, "SI_PF_FILTER_THEME_OPTION_SELECT"));
    }

    protected override void ShowChoices()
    {
        base.ShowChoices();
        // No theme and an unknown theme both lead to a null key, and so to the invitation to
        // select one.
        var key = m_currentSelectedTheme == 0 ? null : ZVCThemeGroupTemplet.Find(m_currentSelectedTheme)?.GroupStringKey;
        // The chip may be missing, in which case nothing is labelled.
        Chips.GetValueOrDefault(Theme)?.SetData(ZVCStringTable.GetString(key ?? "SI_PF_FILTER_THEME_OPTION_SELECT"));
    }

    protected override void Choose(eFilterOption option, bool isOn)
    {
        if (option != Theme)
        {
            base.Choose(option, isOn);
        }
        else if (isOn)
        {
            // Nothing is chosen until the second popup calls SetTheme, so the chips are drawn
            // again from the present choices.
            ShowChoices();
            ZVCPopupFilterTheme.Instance?.Open(SetTheme, m_currentSelectedTheme);
        }
        else
        {
            SetTheme(0);
        }
    }

    protected override void OnClickReset()
    {
        // Cleared before the base resets, so that no old theme is reported with the emptied set.
        m_currentSelectedTheme = 0;
        base.OnClickReset();
    }

    void SetTheme(int themeID)
    {
        m_currentSelectedTheme = themeID;
        // Calls the base directly, because the override would open the theme popup again. The ID
        // is stored beforehand, as the callback reads it; 0 turns the option off.
        base.Choose(Theme, themeID != 0);
    }
}
