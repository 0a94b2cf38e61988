using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

// What a battle has brought goes into the player's record.
public static partial class ZVCPacketHandlersLobby
{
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

        if (bWin)
        {
            Grant(user, dungeonClear?.rewardData, dungeonClear?.missionReward, dungeonClear?.oneTimeRewards);
        }
        else
        {
            // The entry comes back: a repeated operation has not gathered it.
            user.GetReward(dungeonClear?.rewardData);
        }

        UpdateDive(user, diveSync, isWon: bWin && dungeonClear is not null);
        UpdateWarfare(user, warfareSync);
        if (gameType == NGT_SHADOW_PALACE && shadowResult is not null)
        {
            KeepPalaceRun(user, shadowResult);
        }

        if (gameType is NGT_RAID or NGT_RAID_SOLO && raidResult is not null)
        {
            KeepRaidTurn(user, raidResult);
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
