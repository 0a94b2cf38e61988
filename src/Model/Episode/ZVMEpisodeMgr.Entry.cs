/*
 * Decides which episodes, acts and stages a player may enter. CheckEpisodeMission tests one stage
 * by tag and unlock condition; CheckPossibleAct applies it to the act's first stage, and
 * IsPossibleEpisode to the first stage of act 1, with rules of its own for side cases and daily
 * episodes. Stages unlocked by payment are kept in one static list, which SetUnlockedStage fills
 * and DoAfterLogOut empties.
 */
namespace Veltrane.Model;

// What a player may enter.
public static partial class ZVMEpisodeMgr
{
    const string SecretCase = "ZVM_DUNGEON_VC_SECRET";

    /// <summary>The stages that the signed-in player has paid to unlock.</summary>
    static List<int> m_lstUnlockedStageIds = [];

    public static bool CheckEpisodeMission(ZVMUserData? cZVMUserData, ZVMStageTemplet? stageTemplet) =>
        stageTemplet is { EnableByTag: true } && ZVMContentUnlockManager.IsContentUnlocked(cZVMUserData, stageTemplet.m_UnlockInfo);

    public static bool IsPossibleEpisode(
        ZVMUserData? cZVMUserData,
        ZVMEpisodeTemplet? episodeTemplet,
        EPISODE_DIFFICULTY difficulty = EPISODE_DIFFICULTY.NORMAL
    )
    {
        // The pattern also fails for a null episode and for a null subTemplet, so no episode is
        // possible until Initialize has attached its subTemplet.
        if (cZVMUserData is null || episodeTemplet is not { subTemplet.EnableByTag: true })
        {
            return false;
        }

        var first = episodeTemplet.GetActTemplet(1, difficulty)?.FirstStage;
        // The range arm also covers side cases and daily episodes, so their arms must stay above
        // it. A missing first act or an act without stages leaves first null, which gives false
        // except for side cases, where it is not looked at.
        return episodeTemplet.m_EPCategory switch
        {
            EPISODE_CATEGORY.EC_VELTRANECASE => episodeTemplet.m_EpisodeStrID != SecretCase,
            EPISODE_CATEGORY.EC_DAILY => first is { EnableByTag: true },
            >= EPISODE_CATEGORY.EC_MAINSTREAM and < EPISODE_CATEGORY.EC_COUNT => CheckEpisodeMission(cZVMUserData, first),
            _ => false,
        };
    }

    public static bool CheckPossibleAct(ZVMUserData? cZVMUserData, int episodeID, int actID, EPISODE_DIFFICULTY difficulty) =>
        CheckEpisodeMission(cZVMUserData, FindAct(episodeID, actID, difficulty)?.FirstStage);

    /// <summary>
    /// Looks at the tag alone; the player's unlock conditions are left to CheckPossibleAct.
    /// </summary>
    public static bool CheckOpenedAct(int episodeID, int actID, EPISODE_DIFFICULTY difficulty) =>
        FindAct(episodeID, actID, difficulty)?.FirstStage is { EnableByTag: true };

    /// <summary>True while no stage of the act is open.</summary>
    public static bool CheckLockVeltraneCase(ZVMUserData? cZVMUserData, ZVMEpisodeTemplet? episodeTemplet, int actID) =>
        episodeTemplet?.GetActTemplet(actID, EPISODE_DIFFICULTY.NORMAL)?.Stages.Any(stage => CheckEpisodeMission(cZVMUserData, stage))
        != true;

    public static void SetUnlockedStage(int unlockedStageId)
    {
        if (!m_lstUnlockedStageIds.Contains(unlockedStageId))
        {
            m_lstUnlockedStageIds.Add(unlockedStageId);
        }
    }

    /// <summary>
    /// Replaces the list with a copy, so the caller's list stays independent; null gives an empty
    /// list.
    /// </summary>
    public static void SetUnlockedStage(List<int>? lstStageIds) => m_lstUnlockedStageIds = [.. lstStageIds ?? []];

    /// <summary>
    /// Returns the live list, not a copy: stages added singly and the clearing at logout show up in
    /// it, while SetUnlockedStage with a list puts a new one in its place.
    /// </summary>
    public static List<int> GetUnlockedStageIds() => m_lstUnlockedStageIds;

    public static bool IsUnlockedStage(ZVMStageTemplet stageTemplet) => IsUnlockedStage(stageTemplet, m_lstUnlockedStageIds);

    /// <param name="bought">The stages that the player has paid to unlock.</param>
    public static bool IsUnlockedStage(ZVMStageTemplet stageTemplet, List<int> bought) =>
        !stageTemplet.NeedToUnlock || bought.Contains(stageTemplet.id);

    [DropsPlayer]
    public static void DoAfterLogOut() => m_lstUnlockedStageIds.Clear();
}
