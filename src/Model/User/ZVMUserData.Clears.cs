/*
 * Answers which dungeons, warfares, dives and stages the player has cleared, and hands out the
 * clear records. The overloads taking a name resolve it through the templets and go on with the
 * id. Stage checks choose the store by stage or game type, and only phases are looked up by stage
 * id.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUserData
{
    /// <summary>By stage id. They travel beside the record, in the reply to a join.</summary>
    [NotWired]
    public Dictionary<int, ZVMPhaseClearData> PhaseClears { get; } = [];

    // No id means nothing to clear, which counts as cleared.
    public bool CheckDungeonClear(int dungeonID) => dungeonID == 0 || m_dicZVMDungeonClearData.ContainsKey(dungeonID);

    /// <summary>
    /// An empty name counts as cleared, but a name without a templet does not.
    /// </summary>
    public bool CheckDungeonClear(string? dungeonStrID) =>
        string.IsNullOrEmpty(dungeonStrID)
        || (ZVMDungeonManager.GetDungeonTempletBase(dungeonStrID) is { } dungeon && CheckDungeonClear(dungeon.m_DungeonID));

    public bool CheckWarfareClear(int warfareID) => warfareID == 0 || m_dicZVMWarfareClearData.ContainsKey(warfareID);

    public bool CheckWarfareClear(string? warfareStrID) =>
        string.IsNullOrEmpty(warfareStrID)
        || (ZVMWarfareTemplet.Find(warfareStrID) is { } warfare && CheckWarfareClear(warfare.m_WarfareID));

    /// <summary>
    /// KeepDiveClear leaves event dives out of this set; CheckDiveHistory covers them as well.
    /// </summary>
    public bool CheckDiveClear(int stageID) => m_DiveClearData.Contains(stageID);

    public bool CheckDiveHistory(int stageID) => m_DiveHistoryData.Contains(stageID);

    public void KeepDiveClear(ZVMDiveTemplet stage)
    {
        if (!stage.IsEventDive)
        {
            m_DiveClearData.Add(stage.StageID);
        }

        // The history before this dive tells the screens whether it was cleared for the first time.
        if (m_DiveHistoryData.Contains(stage.StageID))
        {
            // A repeated clear must show up in the earlier history too, or it would still look
            // like the first one.
            m_LastDiveHistoryData.Add(stage.StageID);
        }
        else
        {
            // The copy is taken before the stage is added. With a history of 1 and 2, a first
            // clear of 3 leaves 1 and 2 here and 1, 2 and 3 in the history; in the other order the
            // first clear would look like a repeat.
            m_LastDiveHistoryData = [.. m_DiveHistoryData];
            m_DiveHistoryData.Add(stage.StageID);
        }
    }

    /// <summary>
    /// Null for a dungeon without a record, even for id 0, which CheckDungeonClear counts as
    /// cleared.
    /// </summary>
    public ZVMDungeonClearData? GetDungeonClearData(int dungeonID) => m_dicZVMDungeonClearData.GetValueOrDefault(dungeonID);

    public ZVMDungeonClearData? GetDungeonClearData(string? dungeonStrID) =>
        !string.IsNullOrEmpty(dungeonStrID) && ZVMDungeonManager.GetDungeonTempletBase(dungeonStrID) is { } dungeon
            ? GetDungeonClearData(dungeon.m_DungeonID)
            : null;

    public ZVMWarfareClearData? GetWarfareClearData(int warfareID) => m_dicZVMWarfareClearData.GetValueOrDefault(warfareID);

    public ZVMWarfareClearData? GetWarfareClearData(string? warfareStrID) =>
        !string.IsNullOrEmpty(warfareStrID) && ZVMWarfareTemplet.Find(warfareStrID) is { } warfare
            ? GetWarfareClearData(warfare.m_WarfareID)
            : null;

    /// <summary>
    /// An unknown id gives a null templet, which counts as not cleared.
    /// </summary>
    public bool CheckStageCleared(int stageID) => CheckStageCleared(ZVMStageTemplet.Find(stageID));

    /// <summary>
    /// A warfare or dungeon stage without its templet is not cleared; the rule that no id counts as
    /// cleared is not applied to it.
    /// </summary>
    public bool CheckStageCleared(ZVMStageTemplet? stageTemplet) =>
        stageTemplet?.m_STAGE_TYPE switch
        {
            STAGE_TYPE.ST_WARFARE => stageTemplet.WarfareTemplet is { } warfare && CheckWarfareClear(warfare.m_WarfareID),
            STAGE_TYPE.ST_DUNGEON => stageTemplet.DungeonTempletBase is { } dungeon && CheckDungeonClear(dungeon.m_DungeonID),
            STAGE_TYPE.ST_PHASE => PhaseClears.ContainsKey(stageTemplet.id),
            _ => false,
        };

    /// <summary>Whether the stage of a finished battle is cleared.</summary>
    public bool CheckStageCleared(ZVMGameData? gameData) =>
        gameData?.m_ZVM_GAME_TYPE switch
        {
            null => false,
            ZVM_GAME_TYPE.NGT_WARFARE => CheckWarfareClear(gameData.m_WarfareID),
            ZVM_GAME_TYPE.NGT_PHASE => ZVCPhaseManager.IsCurrentPhaseDungeon(gameData.m_DungeonID)
                && CheckStageCleared(ZVCPhaseManager.GetStageTemplet()),
            _ => CheckDungeonClear(gameData.m_DungeonID),
        };

    /// <summary>
    /// False without a clear record or for an index outside its list, but true for dungeon 0
    /// whatever the index.
    /// </summary>
    public bool CheckDungeonOneTimeReward(int dungeonID, int index) =>
        dungeonID == 0 || (GetDungeonClearData(dungeonID)?.onetimeRewardResults?.ElementAtOrDefault(index) ?? false);

    /// <summary>
    /// Follows the same rules as the dungeon check, with warfare 0 counting as rewarded.
    /// </summary>
    public bool CheckWarfareOneTimeReward(int warfareID, int index) =>
        warfareID == 0 || (GetWarfareClearData(warfareID)?.m_OnetimeRewardResults?.ElementAtOrDefault(index) ?? false);
}
