using static Veltrane.Client.ZVCCollectionManager;

namespace Veltrane.Client;

// Which stories there are, and which of them the player can see again. The home screen counts with the same rules.
public sealed partial class ZVCUICollectionStory
{
    /// <summary>Episodes and dives with their stories, in the order of the menu.</summary>
    public static List<EpData> ListEpisodes() =>
        [
            .. ZVMEpisodeTemplet
                .Values.Where(IsVaildCollectionStory)
                .Select(Make)
                .OfType<EpData>()
                .OrderBy(static episode => episode.m_Category),
            .. ListDives(),
        ];

    public static bool IsVaildCollectionStory(ZVMEpisodeTemplet? episode) =>
        episode
            is {
                m_bNoCollectionCutscene: false,
                m_EPCategory: EPISODE_CATEGORY.EC_MAINSTREAM or EPISODE_CATEGORY.EC_SIDESTORY or EPISODE_CATEGORY.EC_EVENT,
            }
        && ZVMEpisodeSubTemplet.Find(episode.m_EpisodeID) is { CollectionEnableByTag: true };

    /// <summary>Adds to both counts. A scene before a battle and one after it count as two.</summary>
    /// <returns>The stories that are open.</returns>
    public static List<EpSlotData> Count(EpData episode, ref int collectedCount, ref int totalCollectedCount)
    {
        List<EpSlotData> open = [];
        foreach (var entry in episode.m_lstEpisodeStages)
        {
            var scenes = entry.SceneCount;
            totalCollectedCount += scenes;
            if (IsOpen(entry))
            {
                collectedCount += scenes;
                open.Add(entry);
            }
        }

        return open;
    }

    /// <summary>Whether the story is open. One of its conditions is enough.</summary>
    static bool IsOpen(EpSlotData entry)
    {
        var user = ZVCScenManager.CurrentUserData();
        return user is not null
            && (
                user.m_eAuthLevel == ZVM_USER_AUTH_LEVEL.SUPER_ADMIN
                || entry.m_UnlockReqList.Exists(condition =>
                    ZVMContentUnlockManager.IsContentUnlocked(user, new UnlockInfo(condition.Type, condition.Value))
                )
            );
    }

    static EpData? Make(ZVMEpisodeTemplet episode)
    {
        if (GetEpiSodeStageIdData().GetValueOrDefault(episode.m_EpisodeID) is not { Count: > 0 } stages)
        {
            return null;
        }

        var entries =
            from id in stages
            let stage = ZVMStageTemplet.Find(id)
            where stage is not null
            let story = GetStoryData()[id]
            select new EpSlotData(story.m_UnlockReqList, story.m_ActID, stage.m_StageIndex, null);
        return new(
            GetCollectionStoryCategory(episode.m_EPCategory),
            episode.m_EpisodeID,
            ZVMEpisodeSubTemplet.Find(episode.m_EpisodeID)?.m_SortIndex ?? 0,
            episode.m_EpisodeTitle,
            episode.m_EpisodeName,
            [.. entries]
        );
    }

    /// <summary>All dives are one entry of the menu; each is an act of it.</summary>
    static List<EpData> ListDives()
    {
        var dives = ZVMDiveTemplet.Values.Where(static dive =>
            GetStoryData().ContainsKey(dive.StageID) && Array.Exists(StoryScenes.Of(dive), static scene => scene.Length > 0)
        );
        List<EpSlotData> entries =
        [
            .. from dive in dives.Index()
            from scene in StoryScenes.Of(dive.Item).Index()
            where scene.Item.Length > 0
            select new EpSlotData(GetStoryData()[dive.Item.StageID].m_UnlockReqList, dive.Index, scene.Index + 1, scene.Item),
        ];
        return entries.Count == 0 ? [] : [new(COLLECTION_STORY_CATEGORY.WORLDMAP, DiveEpisode, 0, "SI_DP_DIVE", "", entries)];
    }

    public sealed record EpData(
        COLLECTION_STORY_CATEGORY m_Category,
        int m_EpisodeID,
        int m_SortIndex,
        string m_EpisodeTitle,
        string m_EpisodeName,
        List<EpSlotData> m_lstEpisodeStages
    );

    /// <param name="DiveScene">The one scene of an entry that belongs to a dive.</param>
    public sealed record EpSlotData(
        List<(STAGE_UNLOCK_REQ_TYPE Type, int Value)> m_UnlockReqList,
        int m_ActID,
        int m_MissionIndex,
        string? DiveScene
    )
    {
        /// <summary>The scenes of what the first condition names.</summary>
        public StoryScenes? Scenes => StoryScenes.Of(m_UnlockReqList[0].Type, m_UnlockReqList[0].Value);

        public int SceneCount
        {
            get
            {
                if (DiveScene is not null)
                {
                    return 1;
                }

                var (before, after) = (false, false);
                foreach (var (type, value) in m_UnlockReqList)
                {
                    var scenes = StoryScenes.Of(type, value);
                    before |= scenes?.Before.Length > 0;
                    after |= scenes?.After.Length > 0;
                }

                return (before ? 1 : 0) + (after ? 1 : 0);
            }
        }
    }
}
