namespace Veltrane.Model;

/// <summary>Finds episodes and stages, and tells which of them are open to a player and how far he is.</summary>
public static partial class ZVMEpisodeMgr
{
    /// <summary>Side-story stages by the unit that they belong to.</summary>
    static readonly Dictionary<int, List<ZVMStageTemplet>> VeltraneCaseTemplets = [];

    static readonly Dictionary<EPISODE_CATEGORY, List<int>> m_dicEpisodeTabResource = [];
    static readonly Dictionary<EPISODE_CATEGORY, List<ZVMEpisodeTemplet>> m_dicListEPTempletByCategory = [];
    static readonly Dictionary<string, ZVMStageTemplet> m_dicStageTempletByBattleStrID = [];

    public static IReadOnlyList<ZVMEpisodeTemplet> EpisodeTemplets { get; private set; } = [];

    /// <param name="category">Whose episodes are asked for.</param>
    /// <param name="bOnlyOpen">Only those that run now and have a stage for today.</param>
    public static List<ZVMEpisodeTemplet> GetListZVMEpisodeTempletByCategory(EPISODE_CATEGORY category, bool bOnlyOpen = false) =>
        m_dicListEPTempletByCategory
            .GetValueOrDefault(category, [])
            .FindAll(episode => episode.subTemplet is { } sub && (bOnlyOpen ? sub.IsOpen && episode.IsOpenedDayOfWeek() : sub.EnableByTag));

    /// <summary>The items that the top bar shows on the category's screens.</summary>
    public static List<int> GetEPTabLstID(EPISODE_CATEGORY epCate) => m_dicEpisodeTabResource.GetValueOrDefault(epCate, []);

    public static ZVMStageTemplet? FindStageTempletByBattleStrID(string? missionStrID) =>
        m_dicStageTempletByBattleStrID.GetValueOrDefault(missionStrID ?? "");

    /// <summary>Stages count from 1.</summary>
    public static ZVMStageTemplet? FindStageTemplet(int episodeID, int actID, int stageIndex, EPISODE_DIFFICULTY episodeDifficulty) =>
        FindAct(episodeID, actID, episodeDifficulty)?.Stages.ElementAtOrDefault(stageIndex - 1);

    /// <summary>The id of its phase, dungeon or warfare.</summary>
    public static int GetBattleID(ZVMStageTemplet? cZVMStageTemplet) =>
        cZVMStageTemplet?.PhaseTemplet?.Id
        ?? cZVMStageTemplet?.DungeonTempletBase?.m_DungeonID
        ?? cZVMStageTemplet?.WarfareTemplet?.m_WarfareID
        ?? 0;

    /// <summary>Whose story an act of a side case tells.</summary>
    public static int GetUnitID(ZVMEpisodeTemplet? episodeTemplet, int actID) =>
        episodeTemplet?.GetActTemplet(actID, EPISODE_DIFFICULTY.NORMAL)?.FirstStage?.m_UnlockInfo.reqValue ?? 0;

    public static List<ZVMStageTemplet>? GetVeltraneCaseTemplets(int unitID) => VeltraneCaseTemplets.GetValueOrDefault(unitID);

    public static List<ZVMStageTemplet> GetAllVeltraneCaseTemplets() => [.. VeltraneCaseTemplets.Values.SelectMany(stages => stages)];

    public static bool IsVeltraneCaseUnlockType(STAGE_UNLOCK_REQ_TYPE type) =>
        type is >= STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_GET and <= STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_DEVOTION;

    public static bool IsIntervalType(STAGE_UNLOCK_REQ_TYPE type) =>
        type is >= STAGE_UNLOCK_REQ_TYPE.SURT_INTERVAL and <= STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_PHASE_INTERVAL;

    /// <summary>The item that a daily episode is entered with; -1 for any other.</summary>
    public static int GetDailyMissionTicketID(int episodeID) =>
        episodeID switch
        {
            ZVMConst.Episode.DAILYMISSION_ATTACK => ZVMMain.IMI_DAILY_TICKET_A,
            ZVMConst.Episode.DAILYMISSION_DEFENCE => ZVMMain.IMI_DAILY_TICKET_B,
            ZVMConst.Episode.DAILYMISSION_SEARCH => ZVMMain.IMI_DAILY_TICKET_C,
            _ => -1,
        };

    public static bool CheckEpisodeHasEventDrop(ZVMEpisodeTemplet? episodeTemplet) =>
        episodeTemplet?.Acts.Aggregate(false, static (found, act) => CheckActHasEventDrop(act) | found) ?? false;

    public static bool CheckActHasEventDrop(ZVMActTemplet? actTemplet) =>
        actTemplet?.Stages.Aggregate(false, static (found, stage) => CheckStageHasEventDrop(stage) | found) ?? false;

    /// <summary>Whether a stage has an event drop now. If so, the stage, its act and its episode are marked.</summary>
    public static bool CheckStageHasEventDrop(ZVMStageTemplet? stageTemplet)
    {
        var now = ServiceTime.Now;
        var rewards = stageTemplet?.m_EventDrop.SelectMany(static drop => ZVMRewardManager.GetRewardGroup(drop.RewardGroupId)?.List ?? []);
        if (stageTemplet is null || !rewards!.Any(reward => reward.intervalTemplet.IsValidTime(now)))
        {
            return false;
        }

        stageTemplet.HaveEventDrop = stageTemplet.ActTemplet.HaveEventDrop = stageTemplet.EpisodeTemplet.HaveEventDrop = true;
        return true;
    }

    static ZVMActTemplet? FindAct(int episodeID, int actID, EPISODE_DIFFICULTY difficulty) =>
        ZVMEpisodeTemplet.Find(episodeID)?.GetActTemplet(actID, difficulty);
}
