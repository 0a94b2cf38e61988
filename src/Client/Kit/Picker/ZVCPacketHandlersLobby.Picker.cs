namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_LOCK_UNIT_ACK sPacket)
    {
        if (
            Check(sPacket.errorCode)
            && ZVCScenManager.CurrentUserData()?.m_ArmyData is { } army
            && army.GetUnitOrShipFromUID(sPacket.unitUID) is { } unit
        )
        {
            unit.m_bLock = sPacket.isLock;
            army.UpdateData(unit);
        }
    }

    public static void OnRecv(ZVMPacket_OPERATOR_LOCK_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && ZVCOperatorUtil.GetOperatorData(sPacket.unitUID) is { } one)
        {
            one.bLock = sPacket.locked;
            ZVCScenManager.CurrentUserData()?.m_ArmyData.UpdateOperatorData(one);
        }
    }

    public static void OnRecv(ZVMPacket_REMOVE_UNIT_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && ZVCScenManager.CurrentUserData() is { } user)
        {
            user.m_ArmyData.RemoveUnitList(sPacket.removeUnitUIDList);
            GoOnDismissing(user, sPacket.rewardItemDataList, ZVCPacketSender.Send_ZVMPacket_REMOVE_UNIT_REQ);
        }
    }

    public static void OnRecv(ZVMPacket_OPERATOR_REMOVE_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && ZVCScenManager.CurrentUserData() is { } user)
        {
            user.m_ArmyData.RemoveOperator(sPacket.removeUnitUIDList);
            GoOnDismissing(user, sPacket.rewardItemDataList, ZVCPacketSender.Send_ZVMPacket_OPERATOR_REMOVE_REQ);
        }
    }

    public static void OnRecv(ZVMPacket_SHIP_DIVISION_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && ZVCScenManager.CurrentUserData() is { } user)
        {
            user.m_InventoryData.AddItemMisc(sPacket.rewardItemDataList);
            user.m_ArmyData.RemoveShip(sPacket.removeShipUIDList);
            EndDismissal(sPacket.rewardItemDataList);
            ZVCUINPCBase.PlayVoice(NPC_TYPE.HANGAR_DAVIVAVA, NPC_ACTION_TYPE.SHIP_DIVISION);
        }
    }

    /// <summary>The gains of all batches are shown together, after the last.</summary>
    static void GoOnDismissing(ZVMUserData user, List<ZVMItemMiscData> gains, Action sendNextBatch)
    {
        user.m_InventoryData.AddItemMisc(gains);
        user.m_ArmyData.AddUnitDeleteRewardList(gains);
        if (!user.m_ArmyData.IsEmptyUnitDeleteList())
        {
            sendNextBatch();
            return;
        }

        ZVCUINPCBase.PlayVoice(NPC_TYPE.MACHINE_GAP, NPC_ACTION_TYPE.DISMISSAL_RESULT);
        EndDismissal(user.m_ArmyData.GetUnitDeleteReward());
    }

    static void EndDismissal(List<ZVMItemMiscData> gains)
    {
        ZVCUIUnitSelectList.OpenedInstance?.CloseRemoveMode();
        if (gains.Count > 0)
        {
            ZVCUIResult.Instance?.OpenItemGain(gains, ZVCUtilString.GET_STRING_ITEM_GAIN);
        }
    }
}
