/*
 * Applies the server's answers about crafting to the player's data and then refreshes the screens
 * that show it. Each handler first checks the error code; ordinary and instant completion share
 * TakeCrafted. The data is changed before ResetUI and RefreshForge are called, so that the screens
 * find the new state.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_CRAFT_UNLOCK_SLOT_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && ZVCScenManager.CurrentUserData() is { } user && sPacket.craftSlotData is { } slot)
        {
            user.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
            user.m_CraftData.AddSlotData(slot);
            ZVCUIForgeCraft.OpenedInstance?.ResetUI();
            ZVCUIForgeCraft.OpenedInstance?.OnRecvSlotOpen(slot.Index);
            RefreshForge(slot);
        }
    }

    public static void OnRecv(ZVMPacket_CRAFT_START_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData() is not { } user || sPacket.craftSlotData is not { } slot)
        {
            return;
        }

        ZVCUIForgeCraftMold.CheckInstanceAndClose();
        user.m_CraftData.UpdateSlotData(slot);
        // Only a mold that is not permanent is spent, one for each craft in the slot: a Count of 3
        // takes 3 away.
        if (ZVMItemMoldTemplet.Find(slot.MoldID) is { m_bPermanent: false })
        {
            user.m_CraftData.DecMoldItem(slot.MoldID, slot.Count);
        }

        // Comes after UpdateSlotData, so that the reminder can take the new craft into account.
        ZVCPublisherModule.Push.UpdateLocalPush(ZVC_GAME_OPTION_ALARM_GROUP.CRAFT_COMPLETE, bForce: false);
        user.m_InventoryData.UpdateItemInfo(sPacket.materialItemDataList);
        SmithSays(NPC_ACTION_TYPE.ITEM_CRAFT_START);
        ZVCUIForgeCraft.OpenedInstance?.ResetUI();
        RefreshForge(slot);
        // Does not interrupt, so that the line begun at the start of the craft can still be heard.
        SmithSays(NPC_ACTION_TYPE.THANKS, interrupts: false);
    }

    public static void OnRecv(ZVMPacket_CRAFT_COMPLETE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // The cost is null because an ordinary completion brings no extra cost to book.
            TakeCrafted(sPacket.craftSlotData, sPacket.createdRewardData, null);
        }
    }

    public static void OnRecv(ZVMPacket_CRAFT_INSTANT_COMPLETE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeCrafted(sPacket.craftSlotData, sPacket.createdRewardData, sPacket.extraCostItemData);
            ZVCPublisherModule.Push.UpdateLocalPush(ZVC_GAME_OPTION_ALARM_GROUP.CRAFT_COMPLETE, bForce: true);
        }
    }

    static void TakeCrafted(ZVMCraftSlotData? slot, ZVMRewardData? made, ZVMItemMiscData? cost)
    {
        // Nothing is booked unless user, slot and reward are all there, so a missing one also
        // leaves the cost unbooked.
        if (ZVCScenManager.CurrentUserData() is not { } user || slot is null || made is null)
        {
            return;
        }

        user.m_CraftData.UpdateSlotData(slot);
        user.GetReward(made);
        if (cost is not null)
        {
            user.m_InventoryData.UpdateItemInfo(cost);
        }

        SmithSays(NPC_ACTION_TYPE.ITEM_CRAFT_COMPLETE);
        ZVCUIForgeCraft.OpenedInstance?.ResetUI();
        RefreshForge(slot);
        ZVCUIResult.Instance?.OpenComplexResult(made, null, bIgnoreAutoClose: true);
    }

    /// <summary>Refreshes the same craft slot in the office's workshop.</summary>
    static void RefreshForge(ZVMCraftSlotData slot)
    {
        ZVCUIOffice.OpenedInstance?.UpdateForgeSlot(slot.Index);
        ZVCUIOfficeMapFront.OpenedInstance?.UpdateFactoryState();
    }

    static void SmithSays(NPC_ACTION_TYPE action, bool interrupts = true) =>
        ZVCUINPCBase.PlayVoice(NPC_TYPE.FACTORY_RURIDEDIV, action, interrupts);
}
