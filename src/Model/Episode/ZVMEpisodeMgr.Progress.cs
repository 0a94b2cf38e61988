/*
 * Measures a player's progress through an episode and decides which completion rewards can be
 * claimed. The total comes from the enabled stages of one difficulty, counted as clears or medals
 * by m_CompleteType; the player's count comes from the stored ZVMEpisodeCompleteData. Needed turns
 * a reward's percentage into a count for both GetEPProgressPercent and
 * CanGetEpisodeCompleteReward, and GetClaimableRewards runs the latter over the reward slots.
 */
namespace Veltrane.Model;

// Clears, medals and the rewards for completing an episode.
public static partial class ZVMEpisodeMgr
{
    const int MedalsOfStage = 3;

    public static bool CheckClear(ZVMUserData? cZVMUserData, ZVMStageTemplet? stageTemplet) =>
        cZVMUserData?.CheckStageCleared(stageTemplet) ?? false;

    /// <summary>
    /// The first battle that is set decides, in the order phase, dungeon, warfare, as in
    /// GetBattleID. Phase clears are looked up by stage id, the other two by the battle's own id.
    /// Without a clear record the pattern fails, so the result is false; the same goes for a null
    /// stage.
    /// </summary>
    public static bool GetMedalAllClear(ZVMUserData userData, ZVMStageTemplet? stageTemplet) =>
        stageTemplet switch
        {
            { PhaseTemplet: not null } => userData.PhaseClears.GetValueOrDefault(stageTemplet.id)
                is { missionResult1: true, missionResult2: true, missionRewardResult: true },
            { DungeonTempletBase: { } dungeon } => userData.GetDungeonClearData(dungeon.m_DungeonID)
                is { missionResult1: true, missionResult2: true },
            { WarfareTemplet: { } warfare } => userData.GetWarfareClearData(warfare.m_WarfareID)
                is { m_mission_result_1: true, m_mission_result_2: true, m_MissionRewardResult: true },
            _ => false,
        };

    /// <summary>All clears or medals that the episode has to give, whichever it counts.</summary>
    public static int GetTotalMedalCount(ZVMEpisodeTemplet? episodeTemplet, EPISODE_DIFFICULTY episodeDifficulty) =>
        episodeTemplet?.m_CompleteType switch
        {
            EPISODE_COMPELTE_TYPE.CLEAR => GetTotalClearCount(episodeTemplet, episodeDifficulty),
            EPISODE_COMPELTE_TYPE.MEDAL => GetTotalMedalCountByStageType(episodeTemplet, episodeDifficulty),
            _ => 0,
        };

    /// <summary>
    /// Stages switched off by tag do not count, so the total, and with it the count needed for a
    /// reward, depends on the current tags.
    /// </summary>
    public static int GetTotalMedalCountByStageType(ZVMEpisodeTemplet? episodeTemplet, EPISODE_DIFFICULTY episodeDifficulty) =>
        EnabledStages(episodeTemplet, episodeDifficulty).Sum(GetMedalCount);

    public static int GetTotalClearCount(ZVMEpisodeTemplet? episodeTemplet, EPISODE_DIFFICULTY episodeDifficulty) =>
        EnabledStages(episodeTemplet, episodeDifficulty).Count();

    /// <summary>One for the clear, and two more where the battle has missions.</summary>
    public static int GetMedalCount(ZVMStageTemplet stage)
    {
        switch (stage)
        {
            // A single medal requires all four mission fields to be zero; a dungeon with type 0
            // but value 5 still gives three. These two cases must come before the one by stage
            // type, which would match such stages as well.
            case { DungeonTempletBase: { m_DGMissionType_1: 0, m_DGMissionValue_1: 0, m_DGMissionType_2: 0, m_DGMissionValue_2: 0 } }:
            case { PhaseTemplet: { m_DGMissionType_1: 0, m_DGMissionValue_1: 0, m_DGMissionType_2: 0, m_DGMissionValue_2: 0 } }:
                return 1;
            case { m_STAGE_TYPE: STAGE_TYPE.ST_WARFARE or STAGE_TYPE.ST_DUNGEON or STAGE_TYPE.ST_PHASE }:
                return MedalsOfStage;
            default:
                // An unknown type adds nothing to the episode's total, and the sum goes on with
                // the next stage.
                Log.Warn($"Invalid STAGE_TYPE, StageID : {stage.id}");
                return 0;
        }
    }

    public static int GetEPProgressTotalCount(ZVMEpisodeTemplet? episodeTemplet, EPISODE_DIFFICULTY episodeDifficulty) =>
        GetTotalMedalCount(episodeTemplet, episodeDifficulty);

    /// <summary>
    /// Gives 0 when the player, the episode or the record is missing.
    /// </summary>
    public static int GetEPProgressClearCount(
        ZVMUserData? cZVMUserData,
        ZVMEpisodeTemplet? episodeTemplet,
        EPISODE_DIFFICULTY episodeDifficulty
    ) =>
        episodeTemplet is null
            ? 0
            : cZVMUserData?.GetEpisodeCompleteData(episodeTemplet.m_EpisodeID, episodeDifficulty)?.m_EpisodeCompleteCount ?? 0;

    /// <summary>From 0 to 1. Whoever has reached a reward sees at least its rate, also where that falls between two medals.</summary>
    public static float GetEPProgressPercent(ZVMUserData? cZVMUserData, ZVMEpisodeTemplet? episodeTemplet, EPISODE_DIFFICULTY difficultyLv)
    {
        var total = GetEPProgressTotalCount(episodeTemplet, difficultyLv);
        // Avoids a division by zero, and also covers a null episode or a missing layer: both give
        // a total of 0, so the null-forgiving accesses below are never reached with them.
        if (total < 1)
        {
            return 0;
        }

        var done = GetEPProgressClearCount(cZVMUserData, episodeTemplet, difficultyLv);
        // Stops at the first reward not yet reached, so the rates have to rise from slot to slot
        // for the last one taken to be the highest.
        var reached = episodeTemplet!.GetLayer(difficultyLv)!.CompletionRewards.TakeWhile(reward => done >= Needed(total, reward));
        // With a total of 10 and a first reward at 33 percent, Needed gives 330 / 100 = 3. At 3
        // done the plain share is 0.3, so the reward's 0.33 is returned instead.
        return Math.Max((float)done / total, (reached.LastOrDefault()?.m_CompleteRate ?? 0) / 100f);
    }

    public static ZVM_ERROR_CODE CanGetEpisodeCompleteReward(
        ZVMUserData cZVMUserData,
        int episodeID,
        EPISODE_DIFFICULTY episodeDifficulty,
        int rewardIndex
    )
    {
        if (ZVMEpisodeTemplet.Find(episodeID) is not { } episode)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_INVALID_EPISODE_ID;
        }

        // Null for a missing layer, an empty slot or an index outside the array, negative ones
        // included, so a caller's index needs no check beforehand.
        var reward = episode.GetLayer(episodeDifficulty)?.m_CompletionReward.ElementAtOrDefault(rewardIndex);
        // The hard layer pays only if the episode uses difficulties, even when its reward slots
        // are filled.
        if (reward is null || (episodeDifficulty == EPISODE_DIFFICULTY.HARD && !episode.UseDifficulty))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_EPISODE_COMPLETE_REWARD_INVALID_REWARD;
        }

        var record = cZVMUserData.GetEpisodeCompleteData(episodeID, episodeDifficulty);
        // Without a record this compares null with true, which is false, so the check moves on to
        // the count.
        if (record?.m_bRewards.ElementAtOrDefault(rewardIndex) == true)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_EPISODE_COMPLETE_REWARD_ALREADY_GIVEN;
        }

        // A missing record makes the comparison false, so the answer is not enough count, even
        // where Needed rounds down to 0.
        return record?.m_EpisodeCompleteCount >= Needed(GetTotalMedalCount(episode, episodeDifficulty), reward)
            ? ZVM_ERROR_CODE.NEC_OK
            : ZVM_ERROR_CODE.NEC_FAIL_EPISODE_COMPLETE_REWARD_NOT_ENOUGH_COUNT;
    }

    /// <summary>
    /// The query is lazy: its checks run while the result is enumerated, and run anew with every
    /// enumeration, so a reward taken in between drops out. A null user yields nothing.
    /// </summary>
    public static IEnumerable<(EPISODE_DIFFICULTY Difficulty, int Index)> GetClaimableRewards(
        ZVMUserData? user,
        ZVMEpisodeTemplet episode
    ) =>
        from layer in episode.m_Layers
        from index in Enumerable.Range(0, layer.m_CompletionReward.Length)
        where user is not null && CanGetEpisodeCompleteReward(user, episode.Key, layer.Difficulty, index) == ZVM_ERROR_CODE.NEC_OK
        select (layer.Difficulty, index);

    // In whole numbers, so that the bar and the button cannot disagree by a rounding.
    static int Needed(int total, ZVMEpisodeLayerTemplet.CompletionReward reward) => total * reward.m_CompleteRate / 100;

    /// <summary>
    /// Yields an empty sequence for a null episode or a missing layer, which is how the totals
    /// above become 0.
    /// </summary>
    static IEnumerable<ZVMStageTemplet> EnabledStages(ZVMEpisodeTemplet? episode, EPISODE_DIFFICULTY difficulty) =>
        episode?.GetLayer(difficulty)?.Stages.Where(static stage => stage.EnableByTag) ?? [];
}
