namespace Veltrane.Model;

/// <summary>One entry of an act: which battle it plays, what it costs, when it is open and what it gives.</summary>
public sealed partial class ZVMStageTemplet : IComparable<ZVMStageTemplet>, IZVMTemplet
{
    /// <summary>The most battles that one request can skip.</summary>
    public const int MostSkips = 99;

    const int EventDropColCount = 3;

    readonly ZVMRewardInfo missionReward = new();
    readonly ZVMOnetimeRewardTemplet?[] onetimeRewards = new ZVMOnetimeRewardTemplet?[3];
    readonly HashSet<DayOfWeek> enterableDayOfWeeks = [];
    int episodeId;
    int actId;
    int m_EnterLimit;
    int m_RestoreLimit;

    public int id;
    public string StrId = "";

    /// <summary>Absent or blank: always enabled.</summary>
    public string? m_OpenTag;

    public STAGE_TYPE m_STAGE_TYPE;
    public STAGE_SUB_TYPE m_STAGE_SUB_TYPE;

    /// <summary>The place in its act; players see <see cref="m_StageUINum"/>.</summary>
    public int m_StageIndex;

    public int m_StageUINum;

    /// <summary>The warfare, dungeon or phase that is played.</summary>
    public string m_StageBattleStrID = "";

    public string m_StageDesc = "";
    public string m_StageCharStr = "";
    public STAGE_BASIC_UNLOCK_TYPE m_StageBasicUnlockType;
    public int m_StageReqItemID;

    /// <summary>What the entry costs; for a side case, the information that opens it.</summary>
    public int m_StageReqItemCount;

    public int m_StageReqSupply;
    public RewardTuningType m_BuffType;
    public int m_BuffRatio;
    public EPISODE_DIFFICULTY m_Difficulty;
    public ZVMStageLimitCondition m_ZVMStageLimitCondition = new();
    public UnlockInfo m_UnlockInfo = new(STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_UNLOCKED, 0);
    public FirstRewardData firstRewardData = FirstRewardData.Empty;
    public MainRewardTemplet? MainRewardData;
    public bool m_bNoAutoRepeat;
    public bool m_bActiveBattleSkip;

    /// <summary>As tables write the days; numbered like <see cref="DayOfWeek"/>.</summary>
    public enum DAY_OF_WEEK
    {
        SUN,
        MON,
        TUE,
        WED,
        THU,
        FRI,
        SAT,
    }

    public static IReadOnlyCollection<ZVMStageTemplet> Values => ZVMTempletContainer<ZVMStageTemplet>.Values;

    public int Key => id;

    /// <summary>Set, like the layer and the act, when the row is read.</summary>
    public ZVMEpisodeTemplet EpisodeTemplet { get; set; } = null!;

    public ZVMEpisodeLayerTemplet EpisodeLayerTemplet { get; set; } = null!;

    public ZVMActTemplet ActTemplet { get; set; } = null!;

    /// <summary>At most the one that matches the type is set.</summary>
    public ZVMDungeonTempletBase? DungeonTempletBase { get; set; }

    /// <inheritdoc cref="DungeonTempletBase"/>
    public ZVMWarfareTemplet? WarfareTemplet { get; set; }

    /// <inheritdoc cref="DungeonTempletBase"/>
    public ZVMPhaseTemplet? PhaseTemplet { get; set; }

    public ZVMKillCountTemplet? KillCountTemplet { get; set; }

    /// <summary>What it costs to get the used entries back.</summary>
    public MiscItemUnit? RestoreReqItem { get; set; }

    public MiscItemUnit? UnlockReqItem { get; set; }

    public List<(int RewardGroupId, int Probability)> m_EventDrop { get; set; } = [];

    public bool HaveEventDrop { get; set; }

    public int EpisodeId => episodeId;

    public int ActId => actId;

    public EPISODE_CATEGORY EpisodeCategory => EpisodeTemplet.m_EPCategory;

    public string DebugName => $"[{id}] {episodeId}-{actId}";

    /// <summary>For all of its missions.</summary>
    public ZVMRewardInfo MissionReward => missionReward;

    public IReadOnlyList<ZVMOnetimeRewardTemplet?> OnetimeRewards => onetimeRewards;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    /// <summary>No column sets it: the server says when entries are counted anew.</summary>
    public SHOP_RESET_TYPE EnterLimitCond { get; } = SHOP_RESET_TYPE.Unlimited;

    /// <summary>The days on which the stage can be entered; empty for every day.</summary>
    public IReadOnlySet<DayOfWeek> EnterableDays => enterableDayOfWeeks;

    /// <summary>0 or less for any number.</summary>
    public int EnterLimit => m_EnterLimit;

    public int RestoreLimit => m_RestoreLimit;

    public bool Restorable => m_RestoreLimit > 0;

    public bool IsClearRequireItem => EpisodeCategory == EPISODE_CATEGORY.EC_DAILY && m_STAGE_TYPE == STAGE_TYPE.ST_DUNGEON;

    public bool NeedToUnlock => UnlockReqItem is not null;

    public int EventDropGroupCount { get; } = EventDropColCount;

    public bool CanUseRewardMultiply => EpisodeCategory != EPISODE_CATEGORY.EC_VELTRANECASE;

    /// <summary>The cutscene's id, or empty.</summary>
    public string CutsceneBefore =>
        WarfareTemplet?.m_CutScenStrIDBefore ?? PhaseTemplet?.m_CutScenStrIDBefore ?? DungeonTempletBase?.m_CutScenStrIDBefore ?? "";

    /// <inheritdoc cref="CutsceneBefore"/>
    public string CutsceneAfter =>
        WarfareTemplet?.m_CutScenStrIDAfter ?? PhaseTemplet?.m_CutScenStrIDAfter ?? DungeonTempletBase?.m_CutScenStrIDAfter ?? "";

    public static ZVMStageTemplet? Find(int key) => ZVMTempletContainer<ZVMStageTemplet>.Find(key);

    public static ZVMStageTemplet? Find(string key) => ZVMTempletContainer<ZVMStageTemplet>.Find(key);

    public int CompareTo(ZVMStageTemplet? other) => other is null ? 1 : m_StageIndex.CompareTo(other.m_StageIndex);

    public void SetOwner(ZVMEpisodeTemplet episode, ZVMEpisodeLayerTemplet layer, ZVMActTemplet act) =>
        (EpisodeTemplet, EpisodeLayerTemplet, ActTemplet) = (episode, layer, act);

    /// <summary>Empty while the reward is not released.</summary>
    public FirstRewardData GetFirstRewardData() =>
        ZVMRewardTemplet.IsOpenedReward(firstRewardData.Type, firstRewardData.RewardId, isRandomContract: false)
            ? firstRewardData
            : FirstRewardData.Empty;

    public ZVMOnetimeRewardTemplet? GetOneTimeReward(int index) => onetimeRewards.ElementAtOrDefault(index);

    /// <summary>-1 beyond the last.</summary>
    public int GetEventDropRewardGroupID(int index) => index >= 0 && index < m_EventDrop.Count ? m_EventDrop[index].RewardGroupId : -1;

    public ZVMDungeonEventDeckTemplet? GetEventDeckTemplet() => PhaseTemplet?.EventDeckTemplet ?? DungeonTempletBase?.EventDeckTemplet;

    public int GetEventDeckID() => PhaseTemplet?.m_UseEventDeck ?? DungeonTempletBase?.m_UseEventDeck ?? 0;

    public bool IsUsingEventDeck() => GetEventDeckID() != 0;

    /// <summary>A day lasts from one daily reset to the next.</summary>
    public bool IsOpenedDayOfWeek() =>
        enterableDayOfWeeks.Count == 0 || enterableDayOfWeeks.Contains(DailyReset.CalcLastReset(ServiceTime.Now).DayOfWeek);
}
