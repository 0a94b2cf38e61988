/*
 * Leaves opening and closing to OpenCard and CloseCard of the base class, and passes a click to
 * TellOperatorClick.
 */
namespace Veltrane.Client;

/// <summary>An operator's card without skills.</summary>
public sealed class ZVCUIOperatorCardSlot : ZVCUIUnitSelectListSlotBase
{
    public static ZVCUIOperatorCardSlot? GetNewInstance(SceneObject? parent) =>
        OpenCard<ZVCUIOperatorCardSlot>("ab_ui_unit_slot_card", "ZVM_UI_OPERATOR_CARD_SLOT", parent);

    public void Clear() => CloseCard();

    protected override void OnClick() => TellOperatorClick();
}
