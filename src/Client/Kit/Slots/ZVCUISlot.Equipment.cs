using static Veltrane.Client.ZVCPopupItemEquipBox;

namespace Veltrane.Client;

public partial class ZVCUISlot
{
    EQUIP_BOX_BOTTOM_MENU_TYPE m_EQUIP_BOX_BOTTOM_MENU_TYPE = EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_ENFORCE_AND_EQUIP;

    /// <summary>The buttons of the popup that a click on an owned piece opens.</summary>
    public void Set_EQUIP_BOX_BOTTOM_MENU_TYPE(EQUIP_BOX_BOTTOM_MENU_TYPE type) => m_EQUIP_BOX_BOTTOM_MENU_TYPE = type;

    public void OpenEquipBox(SlotData slotData)
    {
        // TODO(ZVCUIWarfareResult): while it is open, an owned piece has no buttons either
        if (Holdings.Equip(slotData.UID) is not { } item)
        {
            Open(ZVCEquipSortSystem.MakeTempEquipData(slotData.ID, slotData.GroupID));
        }
        else if (!item.IsWorn)
        {
            var isBeforeBattle = ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY;
            Open(item, isBeforeBattle ? EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_NONE : m_EQUIP_BOX_BOTTOM_MENU_TYPE);
        }
        else if (item is { Templet: { } templet, Wearer: { } wearer })
        {
            if (templet.CanUnEquipByUnit(ZVCScenManager.CurrentUserData()!, wearer) is not ZVM_ERROR_CODE.NEC_OK and var refusal)
            {
                ZVCPopupMessageManager.AddPopupMessage(ZVCStringTable.GetString(refusal));
                return;
            }

            Open(item, m_EQUIP_BOX_BOTTOM_MENU_TYPE);
        }
    }
}
