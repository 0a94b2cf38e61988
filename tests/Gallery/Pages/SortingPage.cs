namespace Veltrane.Gallery;

/// <summary>The bars above lists, and what filters are made of.</summary>
sealed class SortingPage : CardShelf
{
    public override string Name => "SORTING";

    protected override void Fill()
    {
        foreach (var layout in (string[])["SORT_BAR", "SORT_BAR_EQUIP", "SORT_BAR_MISC"])
        {
            Add<SortBar>(layout).Show("Level", true, false);
            Add<SortBar>(layout).Show("Rarity", false, true);
            NextRow();
        }

        foreach (var isOn in (bool[])[false, true])
        {
            var chip = Add<FilterChip>("FILTER_CHIP");
            chip.SetData("SSR");
            chip.Mark(isOn);
        }

        NextRow();
        Skip(320);
        var styles = Add<ZVCUIComUnitFilterOptionList>("STYLE_FILTER");
        styles.Init(null);
        styles.SetFilterButtonList(ZVM_UNIT_TYPE.NUT_SHIP);
        styles.SetFilterState(ZVM_UNIT_STYLE_TYPE.NUST_SHIP_CRUISER);
        styles.SetOpenFilterOption(true);
        styles.Object.GetComponentsBelow<SortMenu>()[0].m_etOutside.Object.Hide();
    }
}
