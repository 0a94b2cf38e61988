/*
 * Chooses and opens the popup that fits a slot's data. OpenItemBox branches on the kind of thing
 * shown: equipment goes to OpenEquipBox, molds to OpenMoldList, a skin merely logs a warning, and
 * other kinds share the plain item box. OpenEquipBox then looks up the owned piece by UID to
 * settle which buttons the player gets. No state is kept here, so slots pass their data and
 * buttons with the call.
 */
using static Veltrane.Client.ZVCPopupItemEquipBox;
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>The popups that explain what a slot shows.</summary>
public static class SlotPopups
{
    /// <param name="buttons">Those of an owned piece of equipment.</param>
    public static void OpenItemBox(SlotData? slotData, EQUIP_BOX_BOTTOM_MENU_TYPE buttons)
    {
        // Null data matches no case, since the last one asks for a value, so an empty slot opens
        // nothing.
        switch (slotData?.eType)
        {
            case eSlotMode.Mold:
                OpenMoldList(slotData.ID);
                break;
            case eSlotMode.Skin:
                Log.Warn("Skin Popup under construction");
                break;
            case eSlotMode.Equip or eSlotMode.EquipCount:
                OpenEquipBox(slotData, buttons);
                break;
            case not null:
                ZVCPopupItemBox.Instance?.Open(ZVCPopupItemBox.eMode.Normal, slotData);
                break;
        }
    }

    public static void OpenEquipBox(SlotData slotData, EQUIP_BOX_BOTTOM_MENU_TYPE buttons)
    {
        if (Holdings.Equip(slotData.UID) is not { } item)
        {
            // No owned piece has this UID, so a temporary one is built from the kind and its set,
            // and the caller's buttons are not used.
            Open(ZVCEquipSortSystem.MakeTempEquipData(slotData.ID, slotData.GroupID));
        }
        else if (IsUnderWay(item))
        {
            Open(item, EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_NONE);
        }
        else if (!item.IsWorn)
        {
            Open(item, buttons);
        }
        else if (item is { Templet: { } templet, Wearer: { } wearer })
        {
            // A worn piece must be free to leave its wearer before its buttons appear; a refusal
            // is told instead of opening the box.
            if (templet.CanUnEquipByUnit(ZVCScenManager.CurrentUserData()!, wearer) is not ZVM_ERROR_CODE.NEC_OK and var refusal)
            {
                Prompts.Say(refusal);
                return;
            }

            Open(item, buttons);
        }
    }

    /// <summary>Out of a run nobody changes equipment, and on the way into a battle nobody puts on more.</summary>
    static bool IsUnderWay(ZVMEquipItemData item) =>
        ZVCUIWarfareResult.IsInstanceOpen
        || (!item.IsWorn && ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY);

    static void OpenMoldList(int moldID)
    {
        // A mold that makes no equipment, or whose reward group is missing or empty, opens no
        // list.
        if (
            ZVMItemMoldTemplet.Find(moldID) is { IsEquipMold: true } mold
            && ZVMItemManager.m_dicRandomMoldBox.GetValueOrDefault(mold.m_RewardGroupID) is { Count: > 0 } equipment
        )
        {
            var desc = ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_MOLD_DESC");
            ZVCUISlotListViewer.GetNewInstance()?.OpenRewardList(equipment, ZVM_REWARD_TYPE.RT_EQUIP, mold.GetItemName(), desc);
        }
    }
}
