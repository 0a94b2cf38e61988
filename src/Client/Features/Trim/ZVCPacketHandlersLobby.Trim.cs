namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_TRIM_START_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCTrimManager.SetTrimModeState(sPacket.trimModeState);
            ZVCTrimManager.ProcessTrim();
        }
    }

    public static void OnRecv(ZVMPacket_TRIM_RETRY_ACK sPacket)
    {
        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(sPacket.errorCode))
        {
            ZVCTrimManager.ClearTrimModeState();
        }

        // After a refusal too, or the screen would stand for good.
        ZVCUIResult.OpenedInstance?.OnTrimRetryAck();
    }

    public static void OnRecv(ZVMPacket_TRIM_RESTORE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
        }
    }

    public static void OnRecv(ZVMPacket_TRIM_END_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            LeaveEmptyScene(sPacket.errorCode);
            return;
        }

        ZVCTrimManager.ClearTrimModeState();
        ScenManager.Get_ZVC_SCEN_TRIM_RESULT()?.SetData(sPacket.trimClearData, sPacket.trimModeState, sPacket.bestScore, sPacket.isFirst);
        if (sPacket.trimClearData?.rewardData is { } reward)
        {
            UserData?.GetReward(reward);
        }

        ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_TRIM_RESULT);
    }

    /// <summary>Entries and records, whenever they have changed; or another period has begun.</summary>
    public static void OnRecv(ZVMPacket_TRIM_INTERVAL_INFO_NOT sPacket)
    {
        UserData?.TrimData.SetTrimClearList(sPacket.trimClearList);
        UserData?.TrimData.SetTrimIntervalData(sPacket.trimIntervalData);
        if (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_TRIM && ScenManager.Get_ZVC_SCEN_TRIM()?.TrimIntervalId != sPacket.trimIntervalId)
        {
            Prompts.Tell("SI_DP_TRIM_MAIN_END_INTERVAL_TEXT", ZVC_SCEN_TRIM.Leave);
            return;
        }

        ZVCUITrimMain.OpenedInstance?.RefreshUI();
        ZVCUIPopupTrimDungeon.OpenedInstance?.RefreshUI(resetLevelTab: false);
    }
}
