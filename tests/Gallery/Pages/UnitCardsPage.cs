using static Veltrane.Client.ZVCUIUnitSelectList;
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Gallery;

sealed class UnitCardsPage : CardShelf
{
    public override string Name => "CARDS_UNITS";

    protected override void Fill()
    {
        Card("LUCAN_UNLIT").SetDeckIndex(new(ZVM_DECK_TYPE.NDT_NORMAL, 0));
        Card("VESPER").SetNewMark(true);
        Card("MAREN_LAST_TRAIN").SetFavorite(true);
        Card("ILSE").SetLock(true);
        Card("OLD_DOROTHY").SetSortingTypeValue(true, eSortOption.Power_High, 8412);
        Card("WREN").SetLimitPossibleMark(true, sameCharCount: 2);
        Card("BRAM").SetCityLeaderMark(true);
        Card("HOB").SetHaveCount(3);
        foreach (var state in Enum.GetValues<eUnitSlotSelectState>().Skip(1))
        {
            Card("NOOR").SetSlotSelectState(state);
        }

        foreach (var state in (eUnitState[])[eUnitState.DUPLICATE, eUnitState.CITY_MISSION, eUnitState.SEIZURE, eUnitState.LOBBY_UNIT])
        {
            Card("DARIO").SetSlotState(state);
        }

        Card("SUNA").SetSlotState(eUnitState.CHECKED);
        Card("YUL").SetSlotState(eUnitState.LEAGUE_BANNED);
        Card("YUL").SetSlotState(eUnitState.LEAGUE_DECKED_RIGHT);
        Card("ODA").SetLock(true, bBig: true);
        Card("MIRA").SetFierceBattleOtherBossAlreadyUsed(true);
        Card("MIRA").SetDataForContractSelection(Unit("SIGNE"));
        Card("MIRA").SetDataForCollection(Unit("INES"), ZVMDeckIndex.None, null, bEnable: false);
        Card("MIRA").SetEmpty(true, null);
        Card("MIRA").SetSelectResource(true, null);
        Card("MIRA").SetClosed(true, null);
    }

    ZVCUIUnitSelectListSlot Card(string name)
    {
        var card = Add<ZVCUIUnitSelectListSlot>("CARD_UNIT");
        card.SetData(Unit(name), ZVMDeckIndex.None, true, null);
        return card;
    }
}
