using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

// What a battle has brought goes into the player's record.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_TRIM_RETRY_ACK sPacket)
    {
        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(sPacket.errorCode))
        {
            ZVCTrimManager.ClearTrimModeState();
        }

        // After a refusal too, or the screen would stand for good.
        ZVCUIResult.OpenedInstance?.OnTrimRetryAck();
    }

    public static void OnRecv(ZVMPacket_DUNGEON_SKIP_ACK sPacket)
    {
        if (!ZVCPacketHandlers.Check_ZVM_ERROR_CODE(sPacket.errorCode) || UserData is not { } user)
        {
            return;
        }

        user.m_InventoryData.UpdateItemInfo(sPacket.costItems);
        sPacket.rewardDatas.ForEach(static run => UpdateUserData(bWin: true, run.dungeonClearData, run.episodeCompleteData));
        UpdateLoyalty(user, sPacket.updatedUnits);
        user.UpdateStagePlayData(sPacket.stagePlayData);
        ZVCPopupOpSkipProcess.Instance?.Open(sPacket.rewardDatas);
    }

    public static void UpdateUserData(
        bool bWin,
        ZVMDungeonClearData? dungeonClear,
        ZVMEpisodeCompleteData? episodeComplete,
        ZVMPVPResultDataForClient? pvpResult = null,
        List<UnitLoyaltyUpdateData>? updatedUnits = null,
        ZVMShadowGameResult? shadowResult = null,
        ZVMPhaseClearData? phaseClear = null,
        ZVMRaidBossResultData? raidResult = null,
        ZVMDiveSyncData? diveSync = null,
        WarfareSyncData? warfareSync = null
    )
    {
        if (UserData is not { } user)
        {
            return;
        }

        var gameType = BattleStage.Game?.GetGameData()?.m_ZVM_GAME_TYPE;
        if (bWin && dungeonClear is not null)
        {
            KeepClear(user, dungeonClear);
        }

        Grant(user, dungeonClear?.rewardData, dungeonClear?.missionReward, dungeonClear?.oneTimeRewards);
        UpdateDive(user, diveSync, isWon: bWin && dungeonClear is not null);
        UpdateWarfare(user, warfareSync);
        if (gameType == NGT_SHADOW_PALACE && shadowResult is not null)
        {
            KeepPalaceRun(user, shadowResult);
        }

        if (gameType is NGT_RAID or NGT_RAID_SOLO && raidResult is not null)
        {
            var raid = ScenManager.GetZVCRaidDataMgr().Find(BattleStage.Game!.GetGameData()!.m_RaidUID);
            raid?.curHP = raidResult.curHP;
            raid?.FindJoinData(user.m_UserUID)?.tryCount += 1;
        }

        user.UpdateEpisodeCompleteData(episodeComplete);
        ZVCPhaseManager.UpdateClearData(phaseClear);
        Grant(user, phaseClear?.rewardData, phaseClear?.missionReward, phaseClear?.oneTimeRewards);
        if (gameType is { } match && pvpResult is not null)
        {
            KeepMatch(user, match, pvpResult);
        }

        UpdateLoyalty(user, updatedUnits ?? []);
    }

    static void Grant(ZVMUserData user, params ReadOnlySpan<ZVMRewardData?> rewards)
    {
        foreach (var reward in rewards)
        {
            ZVCUIGameResultGetUnit.AddFirstGetUnit(reward);
            ZVCRepeatOperaion.Current?.AddReward(reward);
            user.GetReward(reward);
        }
    }

    static void KeepClear(ZVMUserData user, ZVMDungeonClearData clear)
    {
        if (user.m_dicZVMDungeonClearData.Count == 0)
        {
            ZVCPublisherModule.Statistics.OnFirstEpisodeClear();
        }

        if (!user.CheckDungeonClear(clear.dungeonId))
        {
            ZVCUtil.m_sHsFirstClearDungeon.Add(clear.dungeonId);
        }

        user.SetDungeonClearDataOnlyTrue(clear);
    }

    static void KeepPalaceRun(ZVMUserData user, ZVMShadowGameResult result)
    {
        var palaces = user.m_ShadowPalace;
        if (palaces.palaceDataList.Find(one => one.palaceId == result.palaceId) is not { } palace)
        {
            palaces.palaceDataList.Add(palace = new() { palaceId = result.palaceId });
        }

        if (palace.dungeonDataList.Find(one => one.dungeonId == result.dungeonData.dungeonId) is not { } dungeon)
        {
            palace.dungeonDataList.Add(dungeon = new() { dungeonId = result.dungeonData.dungeonId });
        }

        (palaces.life, palace.currentDungeonId, dungeon.recentTime) = (result.life, result.currentDungeonId, result.dungeonData.recentTime);
        if (result.rewardData is null && result.life != 0)
        {
            return;
        }

        palaces.currentPalaceId = 0;
        if (result.rewardData is not null)
        {
            ZVMShadowPalaceManager.SaveLastClearedPalace(result.palaceId);
            user.GetReward(result.rewardData);
        }

        // TODO(ZVC_SCEN_SHADOW_RESULT): SetData, with the result and the best times as they are here
        if (result.newRecord)
        {
            palace.dungeonDataList.ForEach(static one => one.bestTime = one.recentTime);
        }
    }

    static void KeepMatch(ZVMUserData user, ZVM_GAME_TYPE gameType, ZVMPVPResultDataForClient result)
    {
        if (gameType is NGT_PVP_RANK or NGT_PVP_LEAGUE)
        {
            if (result.myInfo is { } now)
            {
                ref var standing = ref gameType == NGT_PVP_RANK ? ref user.m_PvpData : ref user.m_LeagueData;
                PvpState.SetPrevScore(standing.Score);
                standing = now;
                user.LastPvpPointChargeTimeUTC = ZVCSynchronizedTime.ToUtcTime(result.pvpPointChargeTime);
                user.m_LeagueOpen = gameType == NGT_PVP_RANK ? result.leaguePvpOpen : user.m_LeagueOpen;
            }

            user.m_InventoryData.AddItemMisc(result.pvpPoint);
            user.m_InventoryData.UpdateItemInfo(result.pvpChargePoint);
            // TODO(ZVCUIGauntletLobbyRank): its m_bAlertDemotion, or the league lobby's, from IsPVPDemotionAlert
        }

        var history = gameType switch
        {
            NGT_PVP_RANK => user.m_SyncPvpHistory,
            NGT_PVP_PRIVATE => user.m_PrivatePvpHistory,
            NGT_PVP_LEAGUE => user.m_LeaguePvpHistory,
            _ => null,
        };
        if (result.history is not null)
        {
            history?.Add(result.history);
        }

        ZVCPublisherModule.Push.UpdateLocalPush(ZVC_GAME_OPTION_ALARM_GROUP.PVP_POINT_COMPLETE, bForce: true);
    }

    static void UpdateLoyalty(ZVMUserData user, List<UnitLoyaltyUpdateData> updates)
    {
        foreach (var update in updates)
        {
            if (user.m_ArmyData.GetUnitFromUID(update.unitUid) is { } unit)
            {
                unit.loyalty = update.loyalty;
                unit.SetOfficeRoomId(update.officeRoomId, update.officeGrade, update.heartGaugeStartTime);
            }
        }
    }
}
