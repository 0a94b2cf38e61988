/*
 * Decides what a touch on the slot does by setting dOnClick and dOnPointerDown. SetOnClickAction
 * clears both, then walks the caller's types in order and stops at the first that suits
 * m_SlotData, so the slot must be filled beforehand. List types are left to TrySetListAction; if
 * nothing suits, the slot stays without an action.
 */
namespace Veltrane.Client;

public partial class ZVCUISlot
{
    /// <summary>What a touch may do.</summary>
    public enum SlotClickType
    {
        Tooltip,
        ItemBox,
        RatioList,
        BoxList,
        MoldList,
        ChoiceList,
    }

    /// <summary>Takes the first of these actions that suits what is shown.</summary>
    public void SetOnClickAction(params ReadOnlySpan<SlotClickType> types)
    {
        (dOnClick, dOnPointerDown) = (null, null);
        if (m_SlotData is not { } data)
        {
            return;
        }

        foreach (var type in types)
        {
            switch (type)
            {
                case SlotClickType.Tooltip:
                    SetOpenTooltipOnPress(bBlockClick: true);
                    return;
                // Skins are passed over because their item box does no more than log a warning; a
                // later type may still match.
                case SlotClickType.ItemBox when data.eType != eSlotMode.Skin:
                    SetOpenItemBoxOnClick();
                    return;
                case var list when TrySetListAction(list, data):
                    return;
            }
        }
    }

    public void SetOpenTooltipOnPress(bool bBlockClick = true)
    {
        dOnPointerDown = OpenTooltip;
        // With bBlockClick false the click set earlier survives beside the tooltip.
        dOnClick = bBlockClick ? null : dOnClick;
    }

    public void SetOpenItemBoxOnClick() => dOnClick = OpenItemBox;

    public void OpenItemBox(SlotData? slotData, bool bLocked) => SlotPopups.OpenItemBox(slotData, m_EQUIP_BOX_BOTTOM_MENU_TYPE);

    public void OpenTooltip(SlotData? slotData, bool bLocked, PointerEventData eventData) =>
        ZVCUITooltip.Instance?.Open(slotData, eventData.Position);
}
