/*
 * Fills the manager's lookups from the Lua tables. LoadFromLUA reads the stage rows, and GetOrAdd
 * creates their episodes on the way. LoadClientOnlyData then builds the indexes by category and
 * battle, and Initialize attaches the sub templets and groups side-case stages by unit.
 * SortEpisodeTemplets needs both steps done, since it orders the category lists by the sub
 * templets' sort index.
 */
namespace Veltrane.Model;

public static partial class ZVMEpisodeMgr
{
    public static void LoadFromLUA(string fileName)
    {
        // Reading the stages creates the episodes anew.
        ZVMTempletContainer<ZVMEpisodeTemplet>.Drop();
        // Clears the indexes along with the episodes; otherwise they would go on pointing to
        // stages and episodes of the previous load.
        Drop();
        TableFiles.Rows(ZVMStageTemplet.LoadFromLUA, fileName, "m_dicZVCEpisodeTempletByID", textKey: static stage => stage.StrId);
    }

    /// <summary>The episode of the stage row that is being read.</summary>
    public static ZVMEpisodeTemplet GetOrAdd(int episodeID, EPISODE_DIFFICULTY episodeDifficulty, ZVMLua lua)
    {
        // The first row that names an episode supplies its fields; later rows with the same id
        // only reach the layer step below.
        if (ZVMEpisodeTemplet.Find(episodeID) is not { } episode)
        {
            episode = ZVMEpisodeTemplet.LoadFromLUA(lua);
            ZVMTempletContainer<ZVMEpisodeTemplet>.Add(episode, static added => added.m_EpisodeStrID);
        }

        // Reads completion rewards only while the first slot is empty. If row A has no rates, row
        // B has 50 in slot 1 and row C has 80, the layer keeps 50. A difficulty without a layer is
        // skipped.
        if (episode.GetLayer(episodeDifficulty) is { m_CompletionReward: [null, ..] } layer)
        {
            layer.LoadFromLUA(lua);
        }

        return episode;
    }

    public static void LoadClientOnlyData()
    {
        LoadTabs();
        EpisodeTemplets = [.. ZVMEpisodeTemplet.Values];
        foreach (var category in EpisodeTemplets.GroupBy(static episode => episode.m_EPCategory))
        {
            // Makes a separate list per category, so sorting it later does not reorder
            // EpisodeTemplets.
            m_dicListEPTempletByCategory[category.Key] = [.. category];
        }

        // If two stages share a battle, the last one wins, as it does in the battle's own link to its stage.
        foreach (var stage in ZVMStageTemplet.Values.Where(static stage => stage.m_StageBattleStrID.Length > 0))
        {
            m_dicStageTempletByBattleStrID[stage.m_StageBattleStrID] = stage;
        }

        JoinIntervals();
    }

    /// <summary>Gives the stages that wait for a period its start as their date.</summary>
    public static void JoinIntervals()
    {
        foreach (var stage in ZVMStageTemplet.Values)
        {
            // A stage whose period is not found keeps the date it has. Running this again is
            // harmless to the rest of the unlock info, as only reqDateTime is replaced.
            if (IsIntervalType(stage.m_UnlockInfo.eReqType) && ZVMIntervalTemplet.Find(stage.m_UnlockInfo.reqValueStr) is { } interval)
            {
                stage.m_UnlockInfo = stage.m_UnlockInfo with { reqDateTime = interval.GetStartDateUtc() };
            }
        }
    }

    public static void Initialize()
    {
        // Stages are appended to the lists, so a second run without this would enter them twice.
        VeltraneCaseTemplets.Clear();
        foreach (var episode in ZVMEpisodeTemplet.Values)
        {
            episode.subTemplet = ZVMEpisodeSubTemplet.Find(episode.m_EpisodeID);
            if (episode.subTemplet is null)
            {
                Log.ErrorAndExit($"[ZVMEpisodeMgr] {episode.m_EpisodeID}에 매칭되는 ZVMEpisodeSubTemplet이 존재하지 않음.");
            }
            else if (episode.m_EPCategory == EPISODE_CATEGORY.EC_VELTRANECASE)
            {
                AddVeltraneCaseTemplets(episode);
            }
        }
    }

    public static void SortEpisodeTemplets()
    {
        foreach (var episodes in m_dicListEPTempletByCategory.Values)
        {
            episodes.Sort(static (a, b) => Order(a).CompareTo(Order(b)));
        }

        // Compares the sort index first, then the id: (2, 10) comes before (2, 15), and both
        // before (3, 1). An episode without a sub templet goes to the end. The id settles ties,
        // which List.Sort would otherwise leave in no fixed order.
        static (int, int) Order(ZVMEpisodeTemplet episode) => (episode.subTemplet?.m_SortIndex ?? int.MaxValue, episode.m_EpisodeID);
    }

    static void AddVeltraneCaseTemplets(ZVMEpisodeTemplet episodeTemplet)
    {
        foreach (var stage in episodeTemplet.Stages)
        {
            // For these unlock types reqValue is the unit's id, the same number that GetUnitID
            // returns; stages with a value below 1 belong to no unit and are left out.
            if (stage.m_UnlockInfo is { reqValue: >= 1 and var unitID } info && IsVeltraneCaseUnlockType(info.eReqType))
            {
                // TryAdd leaves an existing list alone, so further stages of the same unit join
                // it.
                VeltraneCaseTemplets.TryAdd(unitID, []);
                VeltraneCaseTemplets[unitID].Add(stage);
            }
        }
    }

    static void LoadTabs() =>
        TableFiles.ForEachRow(
            "LUA_EPISODE_TAB",
            "EPISODE_TAB",
            static lua =>
            {
                lua.GetDataList("m_ResourceTypeID", out List<int> resources);
                if (lua.GetDataEnum("m_EPCategory", out EPISODE_CATEGORY category))
                {
                    // If a category has several rows, the first one counts and the others are
                    // ignored.
                    m_dicEpisodeTabResource.TryAdd(category, resources);
                }
                else
                {
                    Log.ErrorAndExit($"EPISODE_TAB LUA Error filename:{lua.Place}");
                }
            }
        );

    [DropsTables]
    static void Drop()
    {
        VeltraneCaseTemplets.Clear();
        // Because LoadTabs uses TryAdd, entries left here would win over the newly read ones.
        m_dicEpisodeTabResource.Clear();
        m_dicListEPTempletByCategory.Clear();
        m_dicStageTempletByBattleStrID.Clear();
        EpisodeTemplets = [];
    }
}
