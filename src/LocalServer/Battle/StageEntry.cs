namespace Veltrane.LocalServer;

/// <summary>Who may enter a stage, how often, and at what cost.</summary>
public static class StageEntry
{
    /// <summary>Refuses a player who may not enter it that many times now.</summary>
    public static void Check(Player player, ZVMStageTemplet stage, int times)
    {
        var user = player.User;
        RefusedException.Unless(ZVMEpisodeMgr.CheckEpisodeMission(user, stage), ZVM_ERROR_CODE.NEC_FAIL_LOCKED_EPISODE);
        RefusedException.Unless(stage.EpisodeTemplet?.subTemplet?.IsOpen != false, ZVM_ERROR_CODE.NEC_FAIL_EPISODE_EVENT_EXPIRED);
        RefusedException.Unless(stage.IsOpenedDayOfWeek(), ZVM_ERROR_CODE.NEC_FAIL_STAGE_NOT_ENTERABLE_DAY_OF_WEEK);
        RefusedException.UnlessOk(CheckBought(player, stage));
        RefusedException.Unless(
            stage.EnterLimit <= 0 || user.GetStatePlayCnt(stage.Key) + times <= stage.EnterLimit,
            times > 1 ? ZVM_ERROR_CODE.NEC_FAIL_REWARD_MULTIPLY_OVER_DAILY_ENTER_LIMIT : ZVM_ERROR_CODE.NEC_FAIL_OVER_STAGE_LIMIT
        );
        if (stage.DungeonTempletBase is { } dungeon)
        {
            RefusedException.UnlessOk(ZVMDungeonManager.CheckCommon(user, dungeon));
        }
        else if (stage.WarfareTemplet is not null)
        {
            RefusedException.UnlessOk(ZVMDungeonManager.CheckRoom(user));
        }
    }

    /// <summary>Whether the stage may be multiplied or skipped: that takes all medals, of a daily one only a victory.</summary>
    public static bool IsMastered(ZVMUserData user, ZVMStageTemplet stage) =>
        (
            user.GetDungeonClearData(stage.DungeonTempletBase?.m_DungeonID ?? 0) is { } clear
            && (stage.EpisodeCategory == EPISODE_CATEGORY.EC_DAILY || (clear.missionResult1 && clear.missionResult2))
        ) || user.GetWarfareClearData(stage.WarfareTemplet?.m_WarfareID ?? 0) is { m_mission_result_1: true, m_mission_result_2: true };

    public static (int ItemId, long Count) Cost(ZVMUserData user, ZVMStageTemplet stage, int times)
    {
        var count = stage.m_StageReqItemID > 0 ? stage.m_StageReqItemCount : 0;
        if (stage.m_StageReqItemID == ZVMMain.IMI_ZERODUZE && stage.WarfareTemplet is not null)
        {
            ZVCCompanyBuff.SetDiscountOfZeroduzeInEnteringWarfare(CompanyBuffs.InForce(user), ref count);
        }
        else if (stage.m_StageReqItemID == ZVMMain.IMI_ZERODUZE)
        {
            ZVCCompanyBuff.SetDiscountOfZeroduzeInEnteringDungeon(CompanyBuffs.InForce(user), ref count);
        }

        return (stage.m_StageReqItemID, (long)count * times);
    }

    /// <summary>What multiplying costs besides the entries.</summary>
    public static IEnumerable<(int ItemId, long Count)> MultiplyCost(int times) =>
        times > 1 && ZVMRewardMultiplyTemplet.GetCostItem(ZVMRewardMultiplyTemplet.ScopeType.General) is { } cost
            ? [(cost.MiscItemId, cost.GetMultiplyItemCount(times))]
            : [];

    /// <summary>Only victories use up entries.</summary>
    public static ZVMStagePlayData CountPlay(ZVMUserData user, ZVMStageTemplet stage, int times)
    {
        var play = user.GetStagePlayData(stage.Key) ?? new() { stageId = stage.Key };
        // Without a limit there is no reset; a client would hide the best time until then.
        if (stage.EnterLimit > 0 && play.nextResetDate <= ServiceTime.UtcNow)
        {
            (play.playCount, play.restoreCount, play.nextResetDate) = (0, 0, TimeReset.CalcNextResetUtc(TimeResetType.Day));
        }

        play.playCount += times;
        play.totalPlayCount += times;
        user.UpdateStagePlayData(play);
        return play;
    }

    public static void KeepBestTime(ZVMStagePlayData play, float playTime)
    {
        var seconds = Math.Max(1, (int)playTime);
        play.bestClearTimeSec = play.bestClearTimeSec > 0 ? Math.Min(play.bestClearTimeSec, seconds) : seconds;
    }

    static ZVM_ERROR_CODE CheckBought(Player player, ZVMStageTemplet stage)
    {
        if (ZVMEpisodeMgr.IsUnlockedStage(stage, player.Record.Lobby.unlockedStageIds))
        {
            return ZVM_ERROR_CODE.NEC_OK;
        }

        return stage.EpisodeCategory != EPISODE_CATEGORY.EC_VELTRANECASE ? ZVM_ERROR_CODE.NEC_FAIL_STAGE_UNLOCKED
            : player.User.CheckUnlockedVeltraneCase(stage.m_StageBattleStrID) ? ZVM_ERROR_CODE.NEC_OK
            : ZVM_ERROR_CODE.NEC_FAIL_VELTRANECASE_NOT_UNLOCKED;
    }
}
