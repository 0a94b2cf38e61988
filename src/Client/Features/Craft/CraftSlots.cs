namespace Veltrane.Client;

/// <summary>What one does with a place for crafts, on the factory's list and at the anvil itself.</summary>
static class CraftSlots
{
    const int InstantItem = ZVMMain.IMI_ITEM_MISC_MAKE_INSTANT;

    /// <summary>The server opens the next one, whichever was clicked.</summary>
    public static void AskToUnlock() =>
        ZVCPopupResourceConfirmBox.Instance?.Open(
            ZVCUtilString.GET_STRING_NOTICE,
            ZVCUtilString.GET_STRING_FORGE_CRAFT_SLOT_ADD,
            ZVMMain.IMI_QUARTZ,
            ZVMConst.Craft.CASH_COST_UNLOCK_SLOT,
            ZVCPacketSender.Send_ZVMPacket_CRAFT_UNLOCK_SLOT_REQ
        );

    public static void AskToHasten(int index)
    {
        if (ZVMItemMiscTemplet.Find(InstantItem) is { } item)
        {
            var question = string.Format(ZVCUtilString.GET_STRING_FORGE_CRAFT_USE_MISC_ONE_PARAM, item.GetItemName());
            ZVCPopupResourceConfirmBox.Instance?.Open(ZVCUtilString.GET_STRING_NOTICE, question, InstantItem, 1, () => Hasten(index));
        }
    }

    static void Hasten(int index)
    {
        // The craft may have finished while the question was open.
        var slot = ZVCScenManager.CurrentUserData()?.m_CraftData.GetSlotData((byte)index);
        if (slot?.GetState(ZVCSynchronizedTime.GetServerUTCTime()) == ZVM_CRAFT_SLOT_STATE.NECSS_COMPLETED)
        {
            ZVCPacketSender.Send_ZVMPacket_CRAFT_COMPLETE_REQ(index);
        }
        else if (Bill.Check([(InstantItem, 1)]))
        {
            ZVCPacketSender.Send_ZVMPacket_CRAFT_INSTANT_COMPLETE_REQ(index);
        }
    }
}
