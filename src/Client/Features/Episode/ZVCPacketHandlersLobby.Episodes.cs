using static Veltrane.Client.ZVCPacketHandlers;

namespace Veltrane.Client;

// Stages that are bought, watched or given back, and what an episode pays for its medals.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_VELTRANECASE_UNLOCK_ACK sPacket)
    {
        if (!Check_ZVM_ERROR_CODE(sPacket.errorCode) || UserData is not { } user)
        {
            return;
        }

        user.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
        user.AddVeltraneCaseData(sPacket.dungeonID, unlocked: true);
        ZVCUIEpisodeViewerVC.UpdateVCN_UI(sPacket.dungeonID);
        ZVCUIEpisodeViewerVCS.OpenedInstance?.OnUnsealed();
    }

    /// <summary>The cutscene plays meanwhile, so a refusal is told when its end is reported.</summary>
    public static void OnRecv(ZVMPacket_CUTSCENE_DUNGEON_START_ACK sPacket)
    {
        if (sPacket.errorCode == ZVM_ERROR_CODE.NEC_OK)
        {
            UserData?.UpdateStagePlayData(sPacket.stagePlayData);
        }
    }

    public static void OnRecv(ZVMPacket_CUTSCENE_DUNGEON_CLEAR_ACK sPacket)
    {
        Operations.EpisodeScene.SetReservedCutscenDungeonClearDGID(0);
        if (!Check_ZVM_ERROR_CODE(sPacket.errorCode))
        {
            return;
        }

        if (UserData is { } user && sPacket.dungeonClearData is { dungeonId: not 0 } clear)
        {
            user.SetDungeonClearDataOnlyTrue(clear);
            user.GetReward(clear.rewardData);
            user.UpdateEpisodeCompleteData(sPacket.episodeCompleteData);
            ZVCContentManager.SetUnlockedContent(STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_DUNGEON, clear.dungeonId);
            ZVCUIResult.Instance?.OpenComplexResult(clear.rewardData, ZVC_SCEN_EPISODE.OnCloseResultPopup);
        }

        ZVCUIEpisodeViewerVC.UpdateVCN_UI();
        ZVCUIEpisodeViewerVC.OpenedInstance?.UpdateUI();
        ZVCUIEpisodeViewer.OpenedInstance?.ResetUIByCurrentSetting();
    }

    public static void OnRecv(ZVMPacket_STAGE_UNLOCK_ACK sPacket)
    {
        if (!Check_ZVM_ERROR_CODE(sPacket.errorCode))
        {
            return;
        }

        if (ZVMStageTemplet.Find(sPacket.stageId) is { } stage)
        {
            var title = stage.EpisodeTemplet.GetEpisodeTitle();
            Prompts.ReportText(
                stage.IsCutscene
                    ? ZVCStringTable.GetString("SI_DP_UNLOCK_CUTSCENE_COMPLETE_EC_SIDESTORY", title, stage.GetDungeonName())
                    : ZVCStringTable.GetString("SI_DP_UNLOCK_COMPLETE_EC_SIDESTORY", title, stage.ActId, stage.m_StageUINum)
            );
        }

        UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
        ZVMEpisodeMgr.SetUnlockedStage(sPacket.stageId);
        ZVCUIEpisodeViewer.OpenedInstance?.ResetUIByCurrentSetting();
    }

    public static void OnRecv(ZVMPacket_RESET_STAGE_PLAY_COUNT_ACK sPacket)
    {
        if (Check_ZVM_ERROR_CODE(sPacket.errorCode) && UserData is { } user)
        {
            user.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
            user.UpdateStagePlayData(sPacket.stagePlayData);
        }
    }

    public static void OnRecv(ZVMPacket_EPISODE_COMPLETE_REWARD_ACK sPacket) =>
        TakeCompletionReward(sPacket.errorCode, [sPacket.episodeCompleteData], sPacket.rewardData);

    public static void OnRecv(ZVMPacket_EPISODE_COMPLETE_REWARD_ALL_ACK sPacket) =>
        TakeCompletionReward(sPacket.errorCode, sPacket.episodeCompleteData, sPacket.rewardDate);

    public static void OnRecv(ZVMPacket_CONTENTS_DAILY_REFRESH_NOT sPacket)
    {
        if (Check_ZVM_ERROR_CODE(sPacket.errorCode, bCloseWaitBox: false) && UserData is { } user)
        {
            user.m_InventoryData.UpdateItemInfo(sPacket.refreshItemDataList);
            user.m_InventoryData.RefreshDailyContens();
            // Entries count anew, and other stages have their day.
            ZVCUIEpisodeViewer.OpenedInstance?.ResetUIByCurrentSetting();
        }
    }

    public static void OnRecv(ZVMPacket_WEEKLY_REFRESH_NOT sPacket) =>
        UserData?.m_InventoryData.UpdateItemInfo(sPacket.refreshItemDataList);

    public static void OnRecv(ZVMPacket_GAME_OPTION_PLAY_CUTSCENE_ACK sPacket)
    {
        if (Check_ZVM_ERROR_CODE(sPacket.errorCode))
        {
            UserData?.m_UserOption.m_bPlayCutscene = sPacket.isPlayCutscene;
        }

        ZVCPopupDungeonInfo.OpenedInstance?.OnRecv(sPacket);
    }

    static void TakeCompletionReward(ZVM_ERROR_CODE errorCode, IEnumerable<ZVMEpisodeCompleteData?> records, ZVMRewardData? reward)
    {
        if (!Check_ZVM_ERROR_CODE(errorCode) || UserData is not { } user)
        {
            return;
        }

        foreach (var record in records)
        {
            user.UpdateEpisodeCompleteData(record);
        }

        user.GetReward(reward);
        ZVC_SCEN_OPERATION.ResetPopupMedal();
        ZVC_SCEN_OPERATION.UpdateEPRewardStatus();
        ZVCUIEpisodeViewer.OpenedInstance?.UpdateMedalRewards();
        ZVCUIResult.Instance?.OpenComplexResult(reward, null);
    }
}
