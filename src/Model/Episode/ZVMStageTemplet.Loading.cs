/*
 * Builds a stage from its table row and later ties it to its battle. LoadFromLUA runs LoadPlace
 * for the ids and kind, LoadEntry for costs and limits and LoadRewards for what it pays, then
 * files the stage under its episode. Join comes after the battle tables are loaded: it looks up
 * the phase, dungeon or warfare by m_StageBattleStrID and links the two both ways. All loaders
 * read from the same current row, so a table opened on the way must be closed again.
 */
namespace Veltrane.Model;

public sealed partial class ZVMStageTemplet
{
    /// <summary>Also files the stage under its episode and act, which the first row that names them makes.</summary>
    public static ZVMStageTemplet? LoadFromLUA(ZVMLua lua)
    {
        var stage = new ZVMStageTemplet();
        // The version is asked first, and LoadPlace does not run on a row that fails it. Either
        // way null is returned before the stage is filed anywhere.
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua) || !stage.LoadPlace(lua))
        {
            return null;
        }

        stage.LoadEntry(lua);
        stage.LoadRewards(lua);
        // Needs the episode id, difficulty and act id that LoadPlace has read. The unlock
        // condition is read only afterwards, so code that files the stage must not use it.
        ZVMEpisodeMgr.GetOrAdd(stage.episodeId, stage.m_Difficulty, lua).AddStageTemplet(stage, lua, stage.actId);
        stage.m_UnlockInfo = UnlockInfo.LoadFromLua(lua, nullable: false);
        return stage;
    }

    public void Join()
    {
        // A missing battle ends the join here, and the two price items are then not joined.
        if (JoinBattle() is { } missing)
        {
            ZVMTempletError.Add($"[StageTemplet] {missing} 정보가 존재하지 않음 {Position} m_StageBattleStrID:{m_StageBattleStrID}");
            return;
        }

        RestoreReqItem?.Join();
        UnlockReqItem?.Join();
    }

    /// <summary>Finds the stage's battle. Returns the kind of battle if it does not exist.</summary>
    string? JoinBattle()
    {
        switch (m_STAGE_TYPE)
        {
            case STAGE_TYPE.ST_PHASE:
                PhaseTemplet = ZVMPhaseTemplet.Find(m_StageBattleStrID);
                // The link back is set only if the battle was found; the same holds for the other
                // two kinds.
                PhaseTemplet?.StageTemplet = this;
                return PhaseTemplet is null ? "페이즈" : null;
            case STAGE_TYPE.ST_DUNGEON:
                DungeonTempletBase = ZVMDungeonManager.GetDungeonTempletBase(m_StageBattleStrID);
                DungeonTempletBase?.StageTemplet = this;
                return DungeonTempletBase is null ? "던전" : null;
            case STAGE_TYPE.ST_WARFARE:
                WarfareTemplet = ZVMWarfareTemplet.Find(m_StageBattleStrID);
                WarfareTemplet?.StageTemplet = this;
                return WarfareTemplet is null ? "전역" : null;
            default:
                ZVMTempletError.Add($"episode에서 지원하지 않는 stage type: {m_STAGE_TYPE}");
                // Null although nothing was found: the error is already noted, so Join must not
                // report it twice. It goes on to join the price items.
                return null;
        }
    }

    /// <summary>
    /// Returns false if the stage type or the basic unlock type cannot be read, as neither has a
    /// default. The subtype and the difficulty fall back to SST_NORMAL and NORMAL.
    /// </summary>
    bool LoadPlace(ZVMLua lua)
    {
        lua.GetData("m_EpisodeID", ref episodeId);
        lua.GetData("m_ActID", ref actId);
        lua.GetData("m_StageID", ref id);
        lua.GetData("m_StageStrID", ref StrId);
        lua.GetData("m_OpenTag", out m_OpenTag, null);
        if (!lua.GetDataEnum("m_StageType", out m_STAGE_TYPE))
        {
            Log.ErrorAndExit($"ZVMEpisodeTemplet invalid EpisodeMissionType filename:{lua.Place}");
            return false;
        }

        if (!lua.GetDataEnum("m_StageBasicUnlockType", out m_StageBasicUnlockType))
        {
            Log.ErrorAndExit($"ZVMEpisodeTemplet invalid m_StageBasicUnlockType filename:{lua.Place}");
            return false;
        }

        lua.GetData("m_StageSubType", out m_STAGE_SUB_TYPE, STAGE_SUB_TYPE.SST_NORMAL);
        lua.GetData("m_StageIndex", ref m_StageIndex);
        lua.GetData("m_StageUINum", ref m_StageUINum);
        lua.GetData("m_StageBattleStrID", ref m_StageBattleStrID);
        lua.GetData("m_StageDesc", ref m_StageDesc);
        lua.GetData("m_StageCharStr", ref m_StageCharStr);
        lua.GetData("m_Difficulty", out m_Difficulty, EPISODE_DIFFICULTY.NORMAL);
        return true;
    }

    void LoadEntry(ZVMLua lua)
    {
        // The table is optional, and CloseTable belongs to a successful OpenTable only. Without
        // the table the stage keeps its condition object as it was made.
        if (lua.OpenTable("m_ZVMStageLimitCondition"))
        {
            m_ZVMStageLimitCondition.LoadFromLUA(lua);
            lua.CloseTable();
        }

        lua.GetData("m_bNoAutoRepeat", ref m_bNoAutoRepeat);
        lua.GetData("m_bActiveBattleSkip", ref m_bActiveBattleSkip);
        lua.GetData("m_StageReqItemID", ref m_StageReqItemID);
        lua.GetData("m_StageReqItemCount", ref m_StageReqItemCount);
        lua.GetData("m_StageReqSupply", ref m_StageReqSupply);
        lua.GetData("m_EnterLimit", ref m_EnterLimit);
        lua.GetData("m_RestoreLimit", ref m_RestoreLimit);
        RestoreReqItem = Price("m_RestoreLimitReqItemID", "m_RestoreLimitReqItemCount");
        UnlockReqItem = Price("m_UnlockItemID", "m_UnlockItemPrice");
        lua.GetDataList("m_EnterLimitDays", out List<string> days);
        days.ForEach(AddEnterableDay);

        // Null stands for no price, and ValidateLimits relies on that. Id 0 with count 5 gives
        // null; id 3 without a count gives item 3 with count 0.
        MiscItemUnit? Price(string itemColumn, string countColumn) =>
            lua.GetInt32(itemColumn, 0) is > 0 and var item ? new(item, lua.GetInt32(countColumn, 0)) : null;
    }

    /// <summary>
    /// The cast to DayOfWeek keeps the number, so DAY_OF_WEEK must number its days as
    /// System.DayOfWeek does, with Sunday as 0.
    /// </summary>
    void AddEnterableDay(string name)
    {
        // TryParse also accepts plain numbers, such as 99, so IsDefined is needed to refuse those
        // that are no day.
        if (!Enum.TryParse<DAY_OF_WEEK>(name, ignoreCase: true, out var day) || !Enum.IsDefined(day))
        {
            ZVMTempletError.Add($"[{DebugName}] 요일 입력이 올바르지 않음: {name}");
        }
        else if (!enterableDayOfWeeks.Add((DayOfWeek)day))
        {
            // Add gives false for a day already in the set, so a name given twice is reported even
            // if its case differs.
            ZVMTempletError.Add($"[{DebugName}] 요일 중복 설정: {name}");
        }
    }

    void LoadRewards(ZVMLua lua)
    {
        lua.GetData("RewardTuningType", out m_BuffType, RewardTuningType.None);
        lua.GetData("m_BuffRatio", ref m_BuffRatio);
        firstRewardData = FirstRewardData.Load(lua);
        // The array's length sets how many slots are read. A slot may come back null, and the
        // checks treat that as no reward.
        for (var slot = 0; slot < onetimeRewards.Length; slot++)
        {
            onetimeRewards[slot] = ZVMOnetimeRewardTemplet.Load(lua, slot);
        }

        lua.GetData("m_allStarRewardType", out missionReward.rewardType, ZVM_REWARD_TYPE.RT_NONE);
        lua.GetData("m_allStarRewardID", ref missionReward.ID);
        lua.GetData("m_allStarRewardValue", ref missionReward.Count);
        MainRewardData = MainRewardTemplet.Create(lua);
        // The column names count from 1, so the last column is included.
        for (var n = 1; n <= EventDropColCount; n++)
        {
            // A missing column reads as 0, and a group that ZVMRewardManager does not know is left
            // out. Known groups in columns 1 and 3 alone therefore give two entries. The reward
            // groups must be loaded before the stages, or no drop is kept.
            if (lua.GetInt32($"m_EventDropIndex_{n}", 0) is var group && ZVMRewardManager.ContainsKey(group))
            {
                // A missing probability is stored as 0, which ValidateServerOnly reports.
                m_EventDrop.Add((group, lua.GetInt32($"m_EventDropProbability_{n}", 0)));
            }
        }
    }
}
