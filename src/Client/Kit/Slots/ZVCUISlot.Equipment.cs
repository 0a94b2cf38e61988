using static Veltrane.Client.ZVCPopupItemEquipBox;

namespace Veltrane.Client;

public partial class ZVCUISlot
{
    EQUIP_BOX_BOTTOM_MENU_TYPE m_EQUIP_BOX_BOTTOM_MENU_TYPE = EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_ENFORCE_AND_EQUIP;

    /// <summary>The buttons of the popup that a click on an owned piece opens.</summary>
    public void Set_EQUIP_BOX_BOTTOM_MENU_TYPE(EQUIP_BOX_BOTTOM_MENU_TYPE type) => m_EQUIP_BOX_BOTTOM_MENU_TYPE = type;

    public void OpenEquipBox(SlotData slotData) => SlotPopups.OpenEquipBox(slotData, m_EQUIP_BOX_BOTTOM_MENU_TYPE);
}
