using static Veltrane.Client.ZVCUIUnitSelectList;
using static Veltrane.Client.ZVCUIUnitSelectListSlotBase;
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Gallery;

/// <summary>The card of a unit as it is chosen, as it cannot be, and in place of a unit.</summary>
sealed class UnitStatesPage : CardShelf
{
    public override string Name => "CARDS_STATES";

    protected override void Fill()
    {
        foreach (var state in Enum.GetValues<eUnitSlotSelectState>().Skip(1))
        {
            Card().SetSlotSelectState(state);
        }

        Card().SetLock(true, bBig: true);
        foreach (var state in Enum.GetValues<eUnitState>().Skip(1))
        {
            Card().SetSlotState(state);
        }

        foreach (var mode in Enum.GetValues<eUnitSlotMode>().Skip(1))
        {
            Card().SetMode(mode, true, null, null);
        }
    }

    ZVCUIUnitSelectListSlot Card()
    {
        var card = Add<ZVCUIUnitSelectListSlot>("CARD_UNIT");
        card.SetData(Unit("DARIO"), ZVMDeckIndex.None, true, null);
        return card;
    }
}
