/*
 * Shows cards of ships, operators and skins, followed by smaller widgets about units: a summary, a
 * skill, a stat bar, loyalty and emotions. Fill takes its content from the game's tables or from
 * dummy units and operators, and gives one ship card and one operator card a selection state that
 * sets them apart from their neighbours.
 */
using static Veltrane.Client.ZVCUIUnitSelectList;

namespace Veltrane.Gallery;

sealed class CrewCardsPage : CardShelf
{
    public override string Name => "CARDS_SHIPS_OPERATORS";

    protected override void Fill()
    {
        // Index counts before Where filters, so the cards carry places in the whole list: 1, 8, 15
        // and so on. That is why 8 marks the second card, and why the number passed to SetData
        // runs 10, 80, 150.
        foreach (
            var (index, ship) in ZVMUnitTempletBase.Get_listZVMUnitTempletBaseForShip().Index().Where(static each => each.Index % 7 == 1)
        )
        {
            var card = Add<ZVCUIShipSelectListSlot>("CARD_SHIP");
            card.SetData(ship, 10 * index, true, null);
            card.SetSlotSelectState(index == 8 ? eUnitSlotSelectState.SELECTED : eUnitSlotSelectState.NONE);
        }

        // Kept as a list because the first two operators are used again further down.
        var operators = ((string[])["HALE", "JUNE", "SABLE", "VIGIL"]).Select(Operator).ToList();
        foreach (var (index, each) in operators.Index())
        {
            var card = Add<ZVCUIOperatorSelectListSlot>("CARD_OPERATOR");
            card.SetData(each, ZVMDeckIndex.None, true, null);
            card.SetSlotSelectState(index == 3 ? eUnitSlotSelectState.DELETE : eUnitSlotSelectState.NONE);
        }

        foreach (var (index, skin) in ZVMTempletContainer<ZVMSkinTemplet>.Values.Take(2).Index())
        {
            // The first skin is both owned and equipped, the second neither.
            Add<ZVCUISkinSlot>("SLOT_SKIN").SetData(skin, bOwned: index == 0, bEquipped: index == 0);
        }

        Add<ZVCUIOperatorDeckSelectSlot>("ZVM_UI_OPERATOR_DECK_SELECT_SLOT", "ab_ui_zvm_ui_operator_deck")
            .SetData(operators[0], ZVMDeckIndex.None, true, null);
        Add<ZVCUICharInfoSummary>("UNIT_SUMMARY").SetData(Unit("ILSE"));
        Add<ZVCUIOperatorSkill>("OPERATOR_SKILL").SetData(operators[1].mainSkill);
        Add<ZVCUIComStatEnhanceBar>("STAT_BAR").SetUIData(1946, 2100, 2400);
        Add<ZVCUIComUnitLoyalty>("LOYALTY").SetLoyalty(new ZVMUnitData { loyalty = 6400 });
        // The second loyalty widget differs from the first in two ways: a higher value and a
        // permanent contract.
        Add<ZVCUIComUnitLoyalty>("LOYALTY").SetLoyalty(new ZVMUnitData { loyalty = 10000, isPermanentContract = true });
        // Leaves out the lowest value of the enum and shows at most eleven of the others.
        foreach (var sign in Enum.GetValues<ZVCUIComCharacterEmotion.Type>().Skip(1).Take(11))
        {
            Add<ZVCUIComCharacterEmotion>("EMOTION").Play(sign);
        }
    }
}
