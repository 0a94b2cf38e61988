/*
 * Shows deck cards in two layouts, with the same eight conditions for each, so that the layouts
 * can be compared. Card makes a slot already filled with a unit, and Fill then changes one thing
 * about it. Operator slots and a multiplier widget follow.
 */
namespace Veltrane.Gallery;

sealed class DeckCardsPage : CardShelf
{
    const string Cards = "ab_ui_unit_slot_deck";

    public override string Name => "CARDS_DECK";

    protected override void Fill()
    {
        foreach (var layout in (string[])["LARGE", "ZVM_UI_DECK_VIEW_UNIT_SLOT"])
        {
            Card(layout, "MAREN").SetLeader(true, false);
            Card(layout, "LUCAN").ButtonSelect();
            Card(layout, "BRAM").SetCityLeaderTag(ZVMWorldMapManager.WorldMapLeaderState.CityLeaderOther);
            // The ban list is keyed by unit ID, so it has to hold the ID of the very unit on the
            // card; a second dummy of SUNA supplies it.
            Card(layout, "SUNA").SetUpBanData(Unit("SUNA"), new() { [Unit("SUNA").m_UnitID] = new() { m_BanLevel = 2 } }, null, false);
            Card(layout, "ILSE").SetLeagueBan(true);
            Card(layout, "ILSE").SetEnemyData(ZVMUnitManager.GetUnitTempletBase("ZVM_UNIT_PHAROS"), Boss);
            Card(layout, "ILSE").SetPrivate();
            // The card already holds ILSE, so this shows how a filled slot is emptied, not one
            // that was never filled.
            Card(layout, "ILSE").SetData(null);
        }

        Operator().SetData(ZVMUnitManager.GetUnitTempletBase("ZVM_UNIT_OPR_JUNE"), 32);
        Operator().SetEmpty();
        Operator().SetLock();
        Add<ZVCUIOperationMultiply>("COUNTER_MULTIPLY").SetData(ZVMMain.IMI_INFORMATION, 10, 0, 0, 1, 2, 5);
    }

    static ZVCEnemyData Boss => new() { m_Level = 30, m_ZVM_BOSS_TYPE = ZVM_BOSS_TYPE.NBT_DUNGEON_BOSS };

    ZVCDeckViewUnitSlot Card(string layout, string unit)
    {
        var card = Add<ZVCDeckViewUnitSlot>(layout, Cards);
        // Init comes before any data is set; callers get the card with its unit in place.
        card.Init(0);
        card.SetData(Unit(unit));
        return card;
    }

    ZVCUIOperatorDeckSlot Operator() => Add<ZVCUIOperatorDeckSlot>("ZVM_UI_OPERATOR_DECK_SLOT", "ab_ui_zvm_ui_operator_deck");
}
