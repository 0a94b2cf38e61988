/*
 * Builds an army in memory, with one deck of five units and up to three ships, and hands it to the
 * panels that display decks. The units and ships have to be in the army and the deck added to it
 * before the panels read them.
 */
namespace Veltrane.Gallery;

sealed class DeckPanelsPage : CardShelf
{
    const string Bundle = "ab_ui_zvm_ui_deck_view";

    public override string Name => "PANELS_DECK";

    protected override void Fill()
    {
        var (army, deck, index) = (
            new ZVMArmyData(),
            new ZVMDeckData(ZVM_DECK_TYPE.NDT_NORMAL),
            new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, 0)
        );
        foreach (var (i, name) in ((string[])["MAREN", "LUCAN", "BRAM", "SUNA", "ILSE"]).Index())
        {
            // The same number links deck and army: slot 0 holds 1, which is the key of MAREN.
            deck.m_listDeckUnitUID[i] = i + 1;
            army.m_dicMyUnit[i + 1] = Unit(name);
        }

        foreach (var kind in ZVMUnitTempletBase.Values.Where(static kind => kind.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP).Take(3))
        {
            // Each pass overwrites the deck's ship, so the last one taken stays. The unit ID also
            // serves as the ship's own key.
            deck.m_ShipUID = kind.m_UnitID;
            army.m_dicMyShip[kind.m_UnitID] = ZVMDungeonManager.MakeUnitDataFromID(kind.m_UnitID, kind.m_UnitID, 20, 0, 0);
        }

        army.AddDeck(index.m_eDeckType, deck);
        var ships = Add<ZVCDeckViewSideShipList>("SIDE_SHIP_LIST", Bundle);
        ships.Init(null);
        ships.Open(army, index);
        Add<ZVCDeckViewGuide>("GUIDE", Bundle).SetData(army, index);
    }
}
