/*
 * Sorts episodes and stages into content types, and tracks which acts of the side case episode
 * have newly opened. AddUnlockableVeltraneCase first records the stages that are closed;
 * SetUnlockedVeltraneCaseKey later compares against that record and stores a mark for each act
 * with a newly opened stage. CheckNewVeltraneCase reads the marks and
 * RemoveUnlockedVeltraneCaseKey deletes them. The record lives in memory, while the marks are kept
 * in the stored settings under a key for each user and act.
 */
using static Veltrane.Client.ZVCUIOPDailyMission;

namespace Veltrane.Client;

// Which content an episode is, and the marks on side cases that have newly opened.
public static partial class ZVCContentManager
{
    const int SideCaseEpisode = 50;

    /// <summary>By stage id: what was closed when the player joined.</summary>
    static readonly Dictionary<int, ZVMStageTemplet> m_dicLockedVeltraneCaseStageTemplet = [];

    /// <summary>
    /// Looked up anew at each use, and empty when the episode is not found.
    /// </summary>
    static IEnumerable<ZVMActTemplet> SideCaseActs => NormalActs(ZVMEpisodeTemplet.Find(SideCaseEpisode));

    /// <summary>Acts and episodes are named by their first stage.</summary>
    public static bool IsStageUnlocked(ContentsType contentsType, int contentsValue) =>
        contentsType is ContentsType.ACT or ContentsType.EPISODE
        && ZVMStageTemplet.Find(contentsValue) is { } stage
        && ZVMContentUnlockManager.IsContentUnlocked(ZVCScenManager.CurrentUserData(), stage.m_UnlockInfo);

    /// <summary>
    /// Gives null when the episode or the act is missing, which GetFirstStageID turns into -1.
    /// </summary>
    public static ZVMStageTemplet? GetFirstStageTemplet(ZVMEpisodeTemplet? episodeTemplet, int actID, EPISODE_DIFFICULTY difficulty) =>
        episodeTemplet?.GetActTemplet(actID, difficulty)?.FirstStage;

    /// <summary>-1 for none.</summary>
    public static int GetFirstStageID(ZVMEpisodeTemplet? episodeTemplet, int actID, EPISODE_DIFFICULTY difficulty) =>
        GetFirstStageTemplet(episodeTemplet, actID, difficulty)?.id ?? -1;

    public static ContentsType GetContentsType(EPISODE_CATEGORY category) =>
        category switch
        {
            EPISODE_CATEGORY.EC_DAILY => ContentsType.DAILY,
            EPISODE_CATEGORY.EC_VELTRANECASE => ContentsType.VELTRANECASE,
            EPISODE_CATEGORY.EC_SIDESTORY => ContentsType.SIDESTORY,
            EPISODE_CATEGORY.EC_FIELD => ContentsType.FIELD,
            EPISODE_CATEGORY.EC_EVENT => ContentsType.EVENT,
            EPISODE_CATEGORY.EC_SUPPLY => ContentsType.SUPPLY_MISSION,
            EPISODE_CATEGORY.EC_CHALLENGE => ContentsType.CHALLENGE,
            _ => ContentsType.None,
        };

    /// <summary>
    /// A daily stage is matched by its episode first, so the attack episode gives DAILY_ATTACK. The
    /// category decides only when no daily type matches: a daily stage in another episode gives
    /// DAILY, and a stage of any other category skips the match altogether.
    /// </summary>
    public static ContentsType GetContentsType(ZVMStageTemplet stageTemplet) =>
        Enum.GetValues<ZVC_DAILY_MISSION_TYPE>()
            .Where(daily =>
                stageTemplet.EpisodeCategory == EPISODE_CATEGORY.EC_DAILY
                && ZVMEpisodeMgr.GetDailyMissionEPId(daily) == stageTemplet.EpisodeId
            )
            .Select(GetContentsType)
            .FirstOrDefault(GetContentsType(stageTemplet.EpisodeCategory));

    public static ContentsType GetContentsType(ZVC_DAILY_MISSION_TYPE dailyMissionType) =>
        dailyMissionType switch
        {
            ZVC_DAILY_MISSION_TYPE.NDMT_ATTACK => ContentsType.DAILY_ATTACK,
            ZVC_DAILY_MISSION_TYPE.NDMT_DEFENSE => ContentsType.DAILY_DEFENCE,
            ZVC_DAILY_MISSION_TYPE.NDMT_SEARCH => ContentsType.DAILY_SEARCH,
            _ => ContentsType.None,
        };

    /// <summary>Lists them anew at every join.</summary>
    public static void AddUnlockableVeltraneCase()
    {
        // The table is static, so entries from an earlier join would otherwise be compared with
        // this player's progress.
        m_dicLockedVeltraneCaseStageTemplet.Clear();
        // A stage that is open or cleared by now is left out, and so can't count as newly opened
        // later.
        foreach (
            var stage in SideCaseActs.SelectMany(static act => act.Stages).Where(static stage => !IsCaseOpen(stage) && !IsCleared(stage))
        )
        {
            m_dicLockedVeltraneCaseStageTemplet[stage.id] = stage;
        }
    }

    /// <summary>
    /// Puts new character content straight among the waiting popups, without the checks of
    /// MarkAsUnlockedContent. Other types are ignored, and a code that already waits keeps its
    /// first entry.
    /// </summary>
    public static void AddUnlockedContentVC(ZVCUnlockableContent content)
    {
        if (content.m_eContentsType == ContentsType.VELTRANECASE_NEW_CHARACTER)
        {
            m_dicUnlockedContent.TryAdd(content.m_Code, content);
        }
    }

    /// <summary>Marks the acts in which a stage has opened since the join; true when it marked one.</summary>
    public static bool SetUnlockedVeltraneCaseKey()
    {
        var hasMarked = false;
        // TakeWhile ends an act at its first closed stage, so stages behind that one are not
        // looked at.
        foreach (var stage in SideCaseActs.SelectMany(static act => act.Stages.TakeWhile(IsCaseOpen)))
        {
            var key = GetVeltraneCaseNormalKey(stage.ActId);
            // Remove comes last because it changes the table: it succeeds only for a stage that
            // was closed at the join, and a stage that fails an earlier test keeps its entry. If
            // stages 1 and 2 of act 3 have both opened, stage 1 stores the mark and stage 2 then
            // finds the key present.
            if (!IsCleared(stage) && !StoredSettings.Store.Has(key) && m_dicLockedVeltraneCaseStageTemplet.Remove(stage.id))
            {
                // The readers here test only whether the key exists, not its value.
                StoredSettings.Store.SetInt(key, stage.ActId);
                hasMarked = true;
            }
        }

        return hasMarked;
    }

    /// <summary>
    /// User 12345 and act 3 give "NewVC_12345_3". The key outlives the session, so another format
    /// would leave stored marks unfound.
    /// </summary>
    public static string GetVeltraneCaseNormalKey(int actID) =>
        FormattableString.Invariant($"NewVC_{ZVCScenManager.CurrentUserData()?.m_UserUID}_{actID}");

    /// <summary>
    /// A mark alone is not enough: the act also needs a stage that is enabled by tag. Reading
    /// leaves the mark in place, and a null episode gives false.
    /// </summary>
    public static bool CheckNewVeltraneCase(ZVMEpisodeTemplet? episodeTemplet) =>
        NormalActs(episodeTemplet)
            .Any(static act =>
                StoredSettings.Store.Has(GetVeltraneCaseNormalKey(act.m_ActID)) && act.Stages.Any(static stage => stage.EnableByTag)
            );

    public static void RemoveUnlockedVeltraneCaseKey(int actID) => StoredSettings.Store.Delete(GetVeltraneCaseNormalKey(actID));

    static IEnumerable<ZVMActTemplet> NormalActs(ZVMEpisodeTemplet? episode) =>
        episode?.GetActTemplets(EPISODE_DIFFICULTY.NORMAL).Values ?? [];

    /// <summary>
    /// EPISODE only gets the id past the type test in IsStageUnlocked; the answer comes from the
    /// stage's own condition.
    /// </summary>
    static bool IsCaseOpen(ZVMStageTemplet stage) => IsStageUnlocked(ContentsType.EPISODE, stage.id);

    static bool IsCleared(ZVMStageTemplet stage) => ZVMEpisodeMgr.CheckClear(ZVCScenManager.CurrentUserData(), stage);

    /// <summary>
    /// The entries hold the templets themselves and not just ids, so they have to go when the
    /// tables do.
    /// </summary>
    [DropsTables]
    static void DropStages() => m_dicLockedVeltraneCaseStageTemplet.Clear();
}
