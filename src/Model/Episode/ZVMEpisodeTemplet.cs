/*
 * Gathers the stages of an episode into acts, and the acts into one layer for each difficulty.
 * LoadFromLUA makes the episode from a stage row, AddStageTemplet files stages one by one and
 * tells them their owners, and Join sorts the acts once they are filled. Lookups by difficulty go
 * through GetLayer, so a difficulty without a layer gives null, false, zero or an empty set
 * instead of an exception. The tags and dates come from subTemplet, and without it CheckEnable and
 * UseDifficulty are false.
 */
using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

/// <summary>An episode. It has no table of its own: every stage row carries its columns.</summary>
public sealed class ZVMEpisodeTemplet : IZVMTemplet
{
    /// <summary>
    /// Shared by all episodes as the answer for a difficulty without a layer, so nothing may ever
    /// be added to it. GetActTemplets hands it out through a read-only interface.
    /// </summary>
    static readonly Dictionary<int, ZVMActTemplet> EmptyActs = [];

    /// <summary>By difficulty.</summary>
    public readonly ZVMEpisodeLayerTemplet[] m_Layers;

    public int m_EpisodeID;
    public string m_EpisodeStrID = "";
    public EPISODE_CATEGORY m_EPCategory;
    public string m_EpisodeTitle = "";
    public string m_EpisodeName = "";
    public string m_EPThumbnail = "";

    /// <summary>An episode that lacks it is offered nowhere.</summary>
    public ZVMEpisodeSubTemplet? subTemplet;

    public EPISODE_COMPELTE_TYPE m_CompleteType;
    public bool m_bNoCollectionCutscene;

    /// <summary>
    /// The order matters: GetLayer uses the difficulty's number as the index, and AddStageTemplet
    /// takes index 0 as the normal layer.
    /// </summary>
    public ZVMEpisodeTemplet() => m_Layers = [new(this, EPISODE_DIFFICULTY.NORMAL), new(this, EPISODE_DIFFICULTY.HARD)];

    public static IReadOnlyCollection<ZVMEpisodeTemplet> Values => ZVMTempletContainer<ZVMEpisodeTemplet>.Values;

    public int Key => m_EpisodeID;

    public bool HaveEventDrop { get; set; }

    /// <summary>
    /// An open tag is not enough: with no act in the hard layer this stays false.
    /// </summary>
    public bool UseDifficulty => subTemplet is { DifficultyEnableByTag: true } && GetActCount(EPISODE_DIFFICULTY.HARD) > 0;

    /// <summary>Of both difficulties.</summary>
    public IEnumerable<ZVMActTemplet> Acts => m_Layers.SelectMany(static layer => layer.m_Acts.Values);

    /// <inheritdoc cref="Acts"/>
    public IEnumerable<ZVMStageTemplet> Stages => m_Layers.SelectMany(static layer => layer.Stages);

    public static ZVMEpisodeTemplet? Find(int key) => ZVMTempletContainer<ZVMEpisodeTemplet>.Find(key);

    public static ZVMEpisodeTemplet? Find(string key) => ZVMTempletContainer<ZVMEpisodeTemplet>.Find(key);

    public static ZVMEpisodeTemplet LoadFromLUA(ZVMLua lua)
    {
        var episode = new ZVMEpisodeTemplet();
        // The single & reads both columns even if the first fails, so that the error below can
        // show whichever was found.
        var isNamed = lua.GetData("m_EpisodeID", ref episode.m_EpisodeID) & lua.GetData("m_EpisodeStrID", ref episode.m_EpisodeStrID);
        lua.GetData("m_EPCategory", out episode.m_EPCategory, EPISODE_CATEGORY.EC_MAINSTREAM);
        lua.GetData("m_EpisodeTitle", ref episode.m_EpisodeTitle);
        lua.GetData("m_EpisodeName", ref episode.m_EpisodeName);
        lua.GetData("m_EPThumbnail", ref episode.m_EPThumbnail);
        lua.GetData("m_CompleteType", out episode.m_CompleteType, EPISODE_COMPELTE_TYPE.NONE);
        lua.GetData("m_bNoCollectionCutscene", ref episode.m_bNoCollectionCutscene);
        if (!lua.GetDataEnum("m_Difficulty", out EPISODE_DIFFICULTY difficulty))
        {
            Log.ErrorAndExit(
                $"[EpisodeTemplet] 에피소드 난이도가 올바르지 않습니다. m_EpisodeID:{episode.m_EpisodeID} episodeDifficulty:NORMAL"
            );
        }

        if (!isNamed)
        {
            Log.ErrorAndExit($"[{episode.m_EpisodeID}]{episode.m_EpisodeStrID} data loading failed. filename:{lua.Place}");
        }

        // Only the layer of this row's difficulty takes its columns here. A difficulty without a
        // layer is skipped.
        episode.GetLayer(difficulty)?.LoadFromLUA(lua);
        return episode;
    }

    public void Join() => Sort();

    public void Validate()
    {
        // The ban on warfare stages holds for daily episodes only; other categories pass at once.
        if (m_EPCategory != EPISODE_CATEGORY.EC_DAILY)
        {
            return;
        }

        foreach (var stage in Stages.Where(static stage => stage.m_STAGE_TYPE == STAGE_TYPE.ST_WARFARE))
        {
            Log.ErrorAndExit(
                $"[ZVMEpisodeTemplet] 모의 작전은 전역 타입이 될 수 없습니다. episode id: {stage.EpisodeId}, stage type: {stage.m_STAGE_TYPE}"
            );
        }
    }

    public void Sort()
    {
        foreach (var act in Acts)
        {
            act.Sort();
        }
    }

    /// <summary>A stage of an unknown difficulty, which its own check reports, goes to the normal one.</summary>
    public void AddStageTemplet(ZVMStageTemplet stage, ZVMLua lua, int actId)
    {
        var layer = GetLayer(stage.m_Difficulty) ?? m_Layers[0];
        if (!layer.m_Acts.TryGetValue(actId, out var act))
        {
            // The act is made from the row of the first stage that names it, and later stages with
            // the same act id join it. Each layer has its own dictionary, so act 1 of the normal
            // layer and act 1 of the hard layer are two acts.
            layer.m_Acts[actId] = act = new(lua, actId);
        }

        act.Add(stage);
        stage.SetOwner(this, layer, act);
    }

    /// <summary>
    /// An index outside the array gives null instead of throwing: with two layers, 0 and 1 find
    /// one, while 2 or -1 does not.
    /// </summary>
    public ZVMEpisodeLayerTemplet? GetLayer(EPISODE_DIFFICULTY difficulty) => m_Layers.ElementAtOrDefault((int)difficulty);

    public IReadOnlyDictionary<int, ZVMActTemplet> GetActTemplets(EPISODE_DIFFICULTY difficulty) =>
        GetLayer(difficulty)?.m_Acts ?? EmptyActs;

    public ZVMActTemplet? GetActTemplet(int actId, EPISODE_DIFFICULTY difficulty) => GetActTemplets(difficulty).GetValueOrDefault(actId);

    public bool GetActTemplet(int actId, EPISODE_DIFFICULTY difficulty, [NotNullWhen(true)] out ZVMActTemplet? act) =>
        GetActTemplets(difficulty).TryGetValue(actId, out act);

    public bool GetNormalActTemplet(int actId, [NotNullWhen(true)] out ZVMActTemplet? act) =>
        GetActTemplet(actId, EPISODE_DIFFICULTY.NORMAL, out act);

    public bool GetHardActTemplet(int actId, [NotNullWhen(true)] out ZVMActTemplet? act) =>
        GetActTemplet(actId, EPISODE_DIFFICULTY.HARD, out act);

    public int GetActCount(EPISODE_DIFFICULTY difficulty) => GetActTemplets(difficulty).Count;

    /// <summary>
    /// The rate must match a reward exactly: with rewards at 50 and 100, a rate of 50 gives true
    /// and 70 gives false. Zero and below are refused before the rewards are searched.
    /// </summary>
    public bool CheckExistReward(int completeRate, EPISODE_DIFFICULTY difficulty) =>
        completeRate > 0 && GetLayer(difficulty)?.CompletionRewards.Any(reward => reward.m_CompleteRate == completeRate) == true;

    /// <summary>
    /// Takes service time, the clock of the interval's own dates, whereas IsOpen of the sub templet
    /// converts those dates and compares in UTC. Don't pass a UTC time here.
    /// </summary>
    public bool CheckEnable(DateTime serviceTime) =>
        subTemplet is { EnableByTag: true } && subTemplet.IntervalTemplet.IsValidTime(serviceTime);

    /// <summary>The unlock condition of the difficulty's very first stage.</summary>
    public UnlockInfo GetUnlockInfo(EPISODE_DIFFICULTY difficulty) =>
        GetActTemplet(1, difficulty)?.FirstStage?.m_UnlockInfo ?? new(STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_LOCKED, 0);

    /// <summary>
    /// One open act in either difficulty is enough; an episode without acts gives false.
    /// </summary>
    public bool IsOpenedDayOfWeek() => Acts.Any(static act => act.IsOpenedDayOfWeek());
}
