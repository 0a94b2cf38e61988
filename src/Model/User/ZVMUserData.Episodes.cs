/*
 * Keeps the unlock flags of side-story dungeons, counts the cleared side-story stages and stores
 * episode completion. Unlocking and clearing are separate: the count rests on CheckStageCleared
 * and does not look at the flags.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUserData
{
    /// <summary>A dungeon held already keeps its flag.</summary>
    public void AddVeltraneCaseData(int dungeonID, bool unlocked) => m_dicZVMVeltraneCaseData.TryAdd(dungeonID, new(dungeonID, unlocked));

    /// <summary>
    /// False without a record. Unlike in CheckDungeonClear, id 0 gets no exception here, though an
    /// empty name does in the overload.
    /// </summary>
    public bool CheckUnlockedVeltraneCase(int dungeonID) => m_dicZVMVeltraneCaseData.GetValueOrDefault(dungeonID)?.m_Unlocked ?? false;

    public bool CheckUnlockedVeltraneCase(string? dungeonStrID) =>
        string.IsNullOrEmpty(dungeonStrID)
        || (ZVMDungeonManager.GetDungeonTempletBase(dungeonStrID) is { } dungeon && CheckUnlockedVeltraneCase(dungeon.m_DungeonID));

    /// <summary>Cleared side-story stages of one unit; 0 stands for all units.</summary>
    public int GetVeltraneCaseClearCount(int unitId) =>
        (unitId == 0 ? ZVMEpisodeMgr.GetAllVeltraneCaseTemplets() : ZVMEpisodeMgr.GetVeltraneCaseTemplets(unitId))?.Count(
            IsVeltraneCaseCleared
        ) ?? 0;

    /// <summary>
    /// Phases are turned away first because CheckStageCleared would accept them through
    /// PhaseClears. Such a stage is logged and adds nothing to the count.
    /// </summary>
    bool IsVeltraneCaseCleared(ZVMStageTemplet stage)
    {
        if (stage.m_STAGE_TYPE != STAGE_TYPE.ST_PHASE)
        {
            return CheckStageCleared(stage);
        }

        Log.Error("VeltraneCase Can't have phase!");
        return false;
    }

    public void UpdateEpisodeCompleteData(ZVMEpisodeCompleteData? episodeCompleteData)
    {
        if (episodeCompleteData is null)
        {
            return;
        }

        // The key joins episode and difficulty, so one episode has a separate record for each
        // difficulty.
        var key = new EpisodeCompleteKey(episodeCompleteData.m_EpisodeID, (int)episodeCompleteData.m_EpisodeDifficulty);
        if (!m_dicEpisodeCompleteData.TryAdd(key.m_EpisodeKey, episodeCompleteData))
        {
            // The held object stays in the dictionary and takes over the new values, so references
            // to it remain current.
            m_dicEpisodeCompleteData[key.m_EpisodeKey].DeepCopyFromSource(episodeCompleteData);
        }
    }

    /// <summary>
    /// Null until a record for this very pair of episode and difficulty has been stored.
    /// </summary>
    public ZVMEpisodeCompleteData? GetEpisodeCompleteData(int episodeID, EPISODE_DIFFICULTY episodeDifficulty) =>
        m_dicEpisodeCompleteData.GetValueOrDefault(new EpisodeCompleteKey(episodeID, (int)episodeDifficulty).m_EpisodeKey);
}
