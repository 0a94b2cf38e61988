namespace Veltrane.Client;

// The effects begin before the record changes: a screen that plays one does not redraw on the record's notices.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPAcket_EQUIP_ITEM_ENCHANT_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData()?.m_InventoryData is not { } inventory)
        {
            return;
        }

        ZVCUIForge.OpenedInstance?.PlayEnhanceEffect();
        ChangePiece(sPacket.equipItemUID, piece => (piece.m_EnchantLevel, piece.m_EnchantExp) = (sPacket.enchantLevel, sPacket.enchantExp));
        inventory.RemoveItemEquip(sPacket.consumeEquipItemUIDList);
        inventory.UpdateItemInfo(sPacket.costItemDataList);
        SmithSays(NPC_ACTION_TYPE.ITEM_ENHANCE, interrupts: false);
    }

    public static void OnRecv(ZVMPacket_EQUIP_UPGRADE_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && sPacket.equipItemData is { } upgraded)
        {
            ZVCUIForgeUpgrade.OpenedInstance?.UpgradeFinished(upgraded);
            ZVCScenManager.CurrentUserData()?.m_InventoryData.RemoveItemEquip(sPacket.consumeEquipItemUidList);
            TakePiece(upgraded, sPacket.costItemDataList);
        }
    }

    public static void OnRecv(ZVMPacket_EQUIP_OPEN_SOCKET_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && sPacket.equipItemData is { potentialOption: { } option } relic)
        {
            var forge = ZVCUIForge.OpenedInstance;
            forge?.m_ZVCUIForgeHiddenOption.ActivateUnlockFx(option.OpenedSocketCount - 1, forge.ResetUI);
            TakePiece(relic, sPacket.costItemDataList);
        }
    }

    public static void OnRecv(ZVMPacket_EQUIP_TUNING_REFINE_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || sPacket.equipItemData is not { } after)
        {
            return;
        }

        var before = Holdings.Equip(after.m_ItemUid)?.DeepCopy() ?? after;
        TakePiece(after, sPacket.costItemDataList);
        ZVCUIForge.OpenedInstance?.DoAfterRefine(
            before,
            BecamePerfect(2) ? 2
                : BecamePerfect(1) ? 1
                : -1
        );
        ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GetRefineResultMsg(sPacket.equipRefineResult), bShowFX: true);
        SmithSays(NPC_ACTION_TYPE.ITEM_TUNING);

        bool BecamePerfect(int option) =>
            after.PrecisionOf(option) >= ZVMEquipTuningManager.MAX_PRECISION && before.PrecisionOf(option) < after.PrecisionOf(option);
    }

    public static void OnRecv(ZVMPacket_EQUIP_TUNING_STAT_CHANGE_ACK sPacket)
    {
        if (TakeRoll(sPacket.errorCode, sPacket.equipTuningCandidate))
        {
            TakePiece(sPacket.equipItemData, sPacket.costItemDataList);
            ZVCUIForge.OpenedInstance?.DoAfterOptionChanged(sPacket.equipOptionID);
        }
    }

    public static void OnRecv(ZVMPacket_EQUIP_TUNING_STAT_CHANGE_CONFIRM_ACK sPacket)
    {
        if (TakeRoll(sPacket.errorCode, sPacket.equipTuningCandidate))
        {
            TakePiece(sPacket.equipItemData, []);
            ZVCUIForge.OpenedInstance?.DoAfterOptionChangedConfirm();
            SmithSays(NPC_ACTION_TYPE.ITEM_TUNING);
        }
    }

    public static void OnRecv(ZVMPacket_EQUIP_ITEM_CHANGE_SET_OPTION_ACK sPacket)
    {
        if (TakeRoll(sPacket.errorCode, sPacket.equipTuningCandidate))
        {
            TakePiece(null, sPacket.costItemData);
            ZVCUIForge.OpenedInstance?.DoAfterSetOptionChanged();
        }
    }

    public static void OnRecv(ZVMPacket_EQUIP_ITEM_CONFIRM_SET_OPTION_ACK sPacket)
    {
        if (TakeRoll(sPacket.errorCode, sPacket.equipTuningCandidate))
        {
            TakeSet(sPacket.equipUID, sPacket.setOptionId);
        }
    }

    public static void OnRecv(ZVMPacket_EQUIP_ITEM_FIRST_SET_OPTION_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeSet(sPacket.equipUID, sPacket.setOptionId);
        }
    }

    public static void OnRecv(ZVMPacket_EQUIP_TUNING_CANCEL_ACK sPacket)
    {
        if (TakeRoll(sPacket.errorCode, sPacket.equipTuningCandidate))
        {
            ZVCUIForge.OpenedInstance?.ResetUI();
        }
    }

    public static void OnRecv(ZVMPacket_EQUIP_TUNING_NOT sPacket) => TakeRoll(sPacket.errorCode, sPacket.equipTuningCandidate);

    static bool TakeRoll(ZVM_ERROR_CODE errorCode, ZVMEquipTuningCandidate candidate)
    {
        var isAccepted = Check(errorCode);
        if (isAccepted)
        {
            ZVCScenManager.CurrentUserData()?.SetEquipTuningData(candidate);
        }

        return isAccepted;
    }

    static void TakeSet(long equipUID, int setOptionId)
    {
        ChangePiece(equipUID, piece => piece.m_SetOptionId = setOptionId);
        ZVCUIForge.OpenedInstance?.DoAfterSetOptionChangeConfirm();
    }

    static void TakePiece(ZVMEquipItemData? sent, List<ZVMItemMiscData> counts)
    {
        ChangePiece(sent?.m_ItemUid ?? 0, piece => piece.DeepCopyFrom(sent!));
        ZVCScenManager.CurrentUserData()?.m_InventoryData.UpdateItemInfo(counts);
    }

    /// <summary>The record stays the same object, since lists hold it. Inventory and unit screens hear of it by its notice.</summary>
    static void ChangePiece(long equipUID, Action<ZVMEquipItemData> change)
    {
        if (Holdings.Equip(equipUID) is { } piece)
        {
            change(piece);
            ZVCScenManager.CurrentUserData()?.m_InventoryData.UpdateItemEquip(piece);
        }
    }
}
