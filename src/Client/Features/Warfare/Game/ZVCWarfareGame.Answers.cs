namespace Veltrane.Client;

// The scene hands the server's answers on to here, when they have been checked and entered into the player's record.
public sealed partial class ZVCWarfareGame
{
    public void OnRecv(ZVMPacket_WARFARE_GAME_START_ACK reply)
    {
        PrepareWarfareGameStart();
        ZVCTutorialManager.TutorialRequired(TutorialPoint.WarfareStart);
        if (ZVCRepeatOperaion.IsRunning)
        {
            if (reply.costItemDataList.Count > 0)
            {
                ZVCRepeatOperaion.Current!.CountEntry();
            }

            if (!IsAutoWarfare())
            {
                m_ZVCWarfareGameHUD.SendAutoReq(bAuto: true);
            }

            m_ZVCWarfareGameHUD.SetActiveRepeatOperationOnOff(true);
        }
    }

    public void OnRecv(ZVMPacket_WARFARE_GAME_MOVE_ACK reply)
    {
        ProcessWarfareGameSyncData(reply.warfareSyncData);
        UpdateSelectedSquadUI();
    }

    public void OnRecv(ZVMPacket_WARFARE_GAME_TURN_FINISH_ACK reply)
    {
        InvalidSelectedUnitPure();
        if (GetZVMWarfareGameData() is not { } game)
        {
            return;
        }

        game.SetUnitTurnEnd(false);
        if (reply.warfareSyncData is { } sync)
        {
            ProcessWarfareGameSyncData(sync);
            return;
        }

        // Nothing has changed but the turn.
        game.isTurnA = false;
        OnCommonUserTurnFinished(bTileEffectShow: false);
        SetTileDefaultWhenPlay();
        UpdateLabel(bPlaying: true);
        m_unitMgr.UpdateGameUnitUI();
    }

    public void OnRecv(ZVMPacket_WARFARE_GAME_NEXT_ORDER_ACK reply)
    {
        InvalidSelectedUnit();
        ProcessWarfareGameSyncData(reply.warfareSyncData);
        if (GetZVMWarfareGameData() is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_STOP } game)
        {
            ShowResult(game, reply);
        }

        m_ZVCWarfareGameHUD.UpdateMedalInfo();
        m_ZVCWarfareGameHUD.SetRemainTurnOnUnitCount(m_unitMgr.GetRemainTurnOnUserUnitCount());
    }

    public void OnRecv(ZVMPacket_WARFARE_RECOVER_ACK reply)
    {
        InvalidSelectedUnit();
        ZVCUIDeckViewer.CheckInstanceAndClose();
        ProcessWarfareGameSyncData(reply.warfareSyncData);
    }

    public void OnRecv(ZVMPacket_WARFARE_GAME_USE_SERVICE_ACK reply)
    {
        if (m_unitMgr.GetZVCWarfareGameUnit(reply.warfareGameUnitUID) is { } unit)
        {
            UseServiceFX(unit, reply.warfareServiceType);
        }

        m_unitMgr.GetZVCWarfareGameUnitInfo(reply.warfareGameUnitUID)?.SetUnitInfoUI();
    }

    public void OnRecv(ZVMPacket_WARFARE_FRIEND_LIST_ACK reply) => OpenDeckView();

    static void OnCallBackForResult(ZVM_SCEN_ID scenID) => Operations.GoTo(scenID);

    void ShowResult(WarfareGameData game, ZVMPacket_WARFARE_GAME_NEXT_ORDER_ACK reply)
    {
        var (user, clear) = (ZVCScenManager.CurrentUserData()!, reply.warfareClearData);
        user.m_ArmyData.ResetDeckStateOf(ZVM_DECK_STATE.DECK_STATE_WARFARE);
        var before = user.GetWarfareClearData(game.warfareTempletID);
        var isFirstAllClear =
            before is null or { m_mission_result_1: false } or { m_mission_result_2: false } or { m_MissionRewardResult: false }
            || clear?.m_MissionReward is not null;
        if (clear is not null)
        {
            TakeRewards(user, clear);
        }

        ZVCRepeatOperaion.Current?.CountRun(isWon: clear is not null);
        user.UpdateEpisodeCompleteData(reply.episodeCompleteData);
        var guest =
            game.supportUnitData is { } lender && ZVCWarfareManager.IsGeustSupporter(lender.commonProfile.friendCode) ? lender : null;
        Object.Hide();
        ZVCPopupRepeatOperation.CheckInstanceAndClose();
        ZVCUIWarfareResult.Instance?.Open(
            clear,
            new(ZVM_DECK_TYPE.NDT_NORMAL, game.flagshipDeckIndex),
            OnCallBackForResult,
            before is null,
            isFirstAllClear,
            guest
        );
    }

    static void TakeRewards(ZVMUserData user, ZVMWarfareClearData clear)
    {
        var strID = ZVCWarfareManager.GetWarfareStrID(clear.m_WarfareID);
        StoredSettings.Store.Delete(ZVCUtil.GetEnteredKey(user, strID));
        // A copy: the record keeps what it is given, and adding the rewards below changes them.
        user.SetWarfareClearDataOnlyTrue(clear.DeepCopy());
        user.UpdateStagePlayData(clear.m_StagePlayData);
        ZVMRewardData?[] rewards = [clear.m_RewardDataList, clear.m_ContainerRewards, clear.m_OnetimeRewards, clear.m_MissionReward];
        foreach (var reward in rewards.OfType<ZVMRewardData>())
        {
            user.GetReward(reward.DeepCopy());
            ZVCRepeatOperaion.Current?.AddReward(reward);
        }

        ZVCContentManager.SetUnlockedContent(STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_WARFARE, clear.m_WarfareID);
        ZVCPublisherModule.Statistics.LogClientAction(
            ZVCPublisherModule.ZVCPMStatistics.eClientAction.WarfareGameClear,
            clear.m_WarfareID,
            strID
        );
    }
}
