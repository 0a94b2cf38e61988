namespace Veltrane.Client;

/// <summary>A second unit picker, for screens that may themselves lie on top of the shared one.</summary>
static class SparePicker
{
    static ZVCUIUnitSelectList? picker;

    /// <param name="keepsPopup">For a popup that waits for the answer.</param>
    public static void Open(
        ZVCUIUnitSelectList.UnitSelectListOptions options,
        ZVCUIUnitSelectList.OnUnitSelectCommand onSelected,
        ZVCUIUnitSelectList.OnUnitSortList? onSorted = null,
        bool keepsPopup = false
    )
    {
        picker = ZVCUIUnitSelectList.OpenNewInstance(bWillCloseUnderPopupOnOpen: !keepsPopup);
        picker?.Open(options, onSelected, onSorted);
    }

    /// <summary>All of the player's units in the usual order, with the usual filters and favourites.</summary>
    public static ZVCUIUnitSelectList.UnitSelectListOptions MakeOptions(bool isMultiple = false)
    {
        var options = new ZVCUIUnitSelectList.UnitSelectListOptions(ZVM_UNIT_TYPE.NUT_NORMAL, isMultiple, ZVM_DECK_TYPE.NDT_NORMAL)
        {
            bShowHideDeckedUnitMenu = false,
            m_bUseFavorite = true,
        };
        options.m_SortOptions.setFilterOption = [];
        options.m_SortOptions.setExcludeUnitUID = [];
        options.m_SortOptions.lstSortOption = [.. ZVCUnitSortSystem.GetDefaultSortOptions(ZVM_UNIT_TYPE.NUT_NORMAL, false, false)];
        options.m_SortOptions.bHideDeckedUnit = false;
        return options;
    }

    /// <summary>For units that are used up: the story's own are left out, and those in use are listed but cannot be picked.</summary>
    public static ZVCUIUnitSelectList.UnitSelectListOptions MakeMaterialOptions(int most, IEnumerable<long> chosen)
    {
        var options = MakeOptions(isMultiple: true);
        (options.iMaxMultipleSelect, options.setSelectedUnitUID) = (most, [.. chosen]);
        ref var list = ref options.m_SortOptions;
        list.bUseDeckedState = list.bUseLockedState = list.bUseDormInState = list.bUseLobbyState = true;
        list.setExcludeUnitID = ZVCUnitSortSystem.GetDefaultExcludeUnitIDs();
        list.bDescending = false;
        return options;
    }

    public static void Close()
    {
        if (picker is { IsDestroyed: false, IsOpen: true })
        {
            picker.Close();
        }
    }
}
