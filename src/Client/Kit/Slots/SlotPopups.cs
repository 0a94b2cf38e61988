using static Veltrane.Client.ZVCPopupItemEquipBox;
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>The popups that explain what a slot shows.</summary>
public static class SlotPopups
{
    /// <param name="buttons">Those of an owned piece of equipment.</param>
    public static void OpenItemBox(SlotData? slotData, EQUIP_BOX_BOTTOM_MENU_TYPE buttons)
    {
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
        // On the way into a battle, or out of a run, nobody changes equipment.
        var isUnderWay =
            ZVCUIWarfareResult.IsInstanceOpen || ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY;
        if (Holdings.Equip(slotData.UID) is not { } item)
        {
            Open(ZVCEquipSortSystem.MakeTempEquipData(slotData.ID, slotData.GroupID));
        }
        else if (!item.IsWorn)
        {
            Open(item, isUnderWay ? EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_NONE : buttons);
        }
        else if (item is { Templet: { } templet, Wearer: { } wearer })
        {
            if (templet.CanUnEquipByUnit(ZVCScenManager.CurrentUserData()!, wearer) is not ZVM_ERROR_CODE.NEC_OK and var refusal)
            {
                Prompts.Say(refusal);
                return;
            }

            Open(item, ZVCUIWarfareResult.IsInstanceOpen ? EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_NONE : buttons);
        }
    }

    static void OpenMoldList(int moldID)
    {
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
