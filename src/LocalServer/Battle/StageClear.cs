namespace Veltrane.LocalServer;

/// <summary>
/// A victory in a stage's dungeon, applied to the player's record in the steps in which the client applies it to its copy.
/// </summary>
public static partial class StageClear
{
    /// <param name="missions">Which of the two were met this time. Medals of different victories add up.</param>
    public static ZVMDungeonRewardSet Apply(
        Player player,
        ZVMStageTemplet stage,
        (bool First, bool Second) missions,
        int times,
        IEnumerable<long> unitUids
    )
    {
        var (user, dungeon) = (player.User, stage.DungeonTempletBase!);
        var before = user.GetDungeonClearData(dungeon.m_DungeonID);
        var clear = new ZVMDungeonClearData
        {
            dungeonId = dungeon.m_DungeonID,
            missionResult1 = missions.First,
            missionResult2 = missions.Second,
            missionRewardResult = (missions.First || before?.missionResult1 == true) && (missions.Second || before?.missionResult2 == true),
            rewardData = new StageLoot(player, stage, StagePay.Of(dungeon)).Draw(times, unitUids),
        };
        if (before is null)
        {
            AddFirstReward(player, stage.GetFirstRewardData(), clear.rewardData);
        }

        if (clear.missionRewardResult && before is not { missionResult1: true, missionResult2: true })
        {
            clear.missionReward = MedalReward(player, stage);
        }

        clear.onetimeRewardResults = [.. stage.OnetimeRewards.Select((_, index) => user.CheckDungeonOneTimeReward(clear.dungeonId, index))];
        clear.oneTimeRewards = DrawOneTimeRewards(player, stage, times, clear.onetimeRewardResults);
        user.SetDungeonClearDataOnlyTrue(clear.DeepCopy());
        foreach (var reward in new[] { clear.rewardData, clear.missionReward, clear.oneTimeRewards }.OfType<ZVMRewardData>())
        {
            player.Grant(reward);
        }

        var set = new ZVMDungeonRewardSet { dungeonClearData = clear, episodeCompleteData = CountCompletion(player, stage) };
        Report(player, stage, clear, times);
        return set;
    }

    /// <summary>For made-up players: all medals of a stage's dungeon or map, and nothing else.</summary>
    public static void GiveMedals(Player player, ZVMStageTemplet stage)
    {
        if (stage.DungeonTempletBase is { } dungeon)
        {
            player.User.SetDungeonClearDataOnlyTrue(
                new()
                {
                    dungeonId = dungeon.m_DungeonID,
                    missionResult1 = true,
                    missionResult2 = true,
                    missionRewardResult = true,
                    onetimeRewardResults = [.. stage.OnetimeRewards.Select(static _ => false)],
                }
            );
            CountCompletion(player, stage);
        }
        else if (stage.WarfareTemplet is { m_WarfareID: var map })
        {
            player.User.SetWarfareClearDataOnlyTrue(
                new()
                {
                    m_WarfareID = map,
                    m_mission_result_1 = true,
                    m_mission_result_2 = true,
                    m_MissionRewardResult = true,
                    m_OnetimeRewardResults = [.. stage.OnetimeRewards.Select(static _ => false)],
                }
            );
            CountCompletion(player, stage);
        }
    }

    /// <summary>Counts the medals or clears of the stage's episode anew. Null for an episode that counts neither.</summary>
    public static ZVMEpisodeCompleteData? CountCompletion(Player player, ZVMStageTemplet stage)
    {
        if (stage.EpisodeTemplet is not { m_CompleteType: not EPISODE_COMPELTE_TYPE.NONE } episode)
        {
            return null;
        }

        var completion =
            player.User.GetEpisodeCompleteData(episode.m_EpisodeID, stage.m_Difficulty)?.DeepCopy()
            ?? new() { m_EpisodeID = episode.m_EpisodeID, m_EpisodeDifficulty = stage.m_Difficulty };
        var mostOfAStage = episode.m_CompleteType == EPISODE_COMPELTE_TYPE.CLEAR ? 1 : int.MaxValue;
        completion.m_EpisodeCompleteCount = episode
            .GetActTemplets(stage.m_Difficulty)
            .Values.SelectMany(static act => act.Stages)
            .Where(static one => one.EnableByTag)
            .Sum(one => Math.Min(Medals(player, one), mostOfAStage));
        player.User.UpdateEpisodeCompleteData(completion.DeepCopy());
        return completion;
    }

    static int Medals(Player player, ZVMStageTemplet stage)
    {
        if (stage.DungeonTempletBase is { } dungeon && player.User.GetDungeonClearData(dungeon.m_DungeonID) is { } clear)
        {
            return Count(HasMissions(dungeon.m_DGMissionType_1, dungeon.m_DGMissionType_2), clear.missionResult1, clear.missionResult2);
        }

        if (stage.PhaseTemplet is { } phase && player.User.PhaseClears.TryGetValue(stage.Key, out var run))
        {
            return Count(HasMissions(phase.m_DGMissionType_1, phase.m_DGMissionType_2), run.missionResult1, run.missionResult2);
        }

        return stage.WarfareTemplet is { } warfare && player.User.GetWarfareClearData(warfare.m_WarfareID) is { } map
            ? Count(hasMissions: true, map.m_mission_result_1, map.m_mission_result_2)
            : 0;

        static bool HasMissions(DUNGEON_GAME_MISSION_TYPE first, DUNGEON_GAME_MISSION_TYPE second) =>
            first != DUNGEON_GAME_MISSION_TYPE.DGMT_NONE || second != DUNGEON_GAME_MISSION_TYPE.DGMT_NONE;

        static int Count(bool hasMissions, bool first, bool second) => 1 + (hasMissions && first ? 1 : 0) + (hasMissions && second ? 1 : 0);
    }

    /// <summary>In entries of its own: the result screen finds it among the loot by its id and count.</summary>
    static void AddFirstReward(Player player, FirstRewardData first, ZVMRewardData loot)
    {
        if (first.Type == ZVM_REWARD_TYPE.RT_NONE)
        {
            return;
        }

        loot.Prepend(Grants.Make(player, [Grants.Of(first.Type, first.RewardId, first.RewardQuantity)]));
    }

    static ZVMRewardData? MedalReward(Player player, ZVMStageTemplet stage) =>
        stage.MissionReward.rewardType == ZVM_REWARD_TYPE.RT_NONE ? null : Grants.Make(player, [stage.MissionReward]);

    /// <param name="isGiven">For each of the stage's; those that are drawn now are marked.</param>
    static ZVMRewardData? DrawOneTimeRewards(Player player, ZVMStageTemplet stage, int times, List<bool> isGiven)
    {
        var drawn = new List<ZVMRewardInfo>();
        foreach (var (index, slot) in stage.OnetimeRewards.Index())
        {
            for (var run = 0; run < times && !isGiven[index]; run++)
            {
                if (slot is not null && slot.MakeDecision(out var info))
                {
                    drawn.Add(info);
                    isGiven[index] = true;
                }
            }
        }

        return drawn.Count > 0 ? Grants.Make(player, drawn) : null;
    }

    static void Report(Player player, ZVMStageTemplet stage, ZVMDungeonClearData clear, int times)
    {
        player.Report(ZVM_MISSION_COND.DUNGEON_CLEAR, times, clear.dungeonId);
        if (clear.missionResult1 && clear.missionResult2)
        {
            player.Report(ZVM_MISSION_COND.DUNGEON_CLEAR_PERFECT, times, clear.dungeonId);
        }

        ReportStage(player, stage, times);
    }

    static void ReportStage(Player player, ZVMStageTemplet stage, int times)
    {
        var isHard = stage.m_Difficulty == EPISODE_DIFFICULTY.HARD;
        player.Report(isHard ? ZVM_MISSION_COND.EPISODE_PLAY_COUNT_HARD : ZVM_MISSION_COND.EPISODE_PLAY_COUNT, times, stage.EpisodeId);
        if (stage.EpisodeCategory is EPISODE_CATEGORY.EC_DAILY or EPISODE_CATEGORY.EC_SUPPLY)
        {
            var isDaily = stage.EpisodeCategory == EPISODE_CATEGORY.EC_DAILY;
            player.Report(isDaily ? ZVM_MISSION_COND.DAILY_DUNGEON_PLAY : ZVM_MISSION_COND.EC_SUPPLY_CLEAR, times, stage.EpisodeId);
        }
    }
}
