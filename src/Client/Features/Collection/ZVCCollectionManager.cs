namespace Veltrane.Client;

/// <summary>All that the collection lists. Whether the player has it is for the screens to ask.</summary>
public static partial class ZVCCollectionManager
{
    static readonly Dictionary<int, ZVCCollectionIllustTemplet> m_dicZVCCollectionIllustTemplet = [];
    static readonly Dictionary<int, storyUnlockData> m_dicZVCCollectionStoryTemplet = [];
    static readonly Dictionary<int, List<int>> m_dicEpisodeStageIdData = [];
    static readonly List<storyUnlockData> m_lstSkinTemplet = [];
    static bool m_bPreLoading;

    public enum COLLECTION_STORY_CATEGORY
    {
        MAINSTREAM,
        SIDESTORY,
        EVENT,
        WORLDMAP,
        Count,
    }

    /// <summary>Reads the album and the stories, once. The entries of units and the tags come with the shared tables.</summary>
    public static void Init()
    {
        if (m_bPreLoading)
        {
            return;
        }

        m_bPreLoading = true;
        TableFiles.ForEachRow("LUA_COLLECTION_ILLUST_TEMPLET", "COLLECTION_ILLUST_TEMPLET", LoadPicture);
        TableFiles.ForEachRow("LUA_COLLECTION_CUTSCENE_TEMPLET", "COLLECTION_CUTSCENE_TEMPLET", LoadStory);
    }

    public static ZVMCollectionUnitTemplet? GetUnitTemplet(int unitID) => ZVMTempletContainer<ZVMCollectionUnitTemplet>.Find(unitID);

    public static ZVMCollectionTagTemplet? GetTagTemplet(short tagType) => ZVMCollectionTagTemplet.Find(tagType);

    public static ZVCCollectionIllustTemplet? GetIllustTemplet(int categoryID) =>
        m_dicZVCCollectionIllustTemplet.GetValueOrDefault(categoryID);

    public static IReadOnlyCollection<ZVMCollectionUnitTemplet> GetUnitData() => ZVMCollectionUnitTemplet.Values;

    public static IReadOnlyCollection<ZVMCollectionTagTemplet> GetTagData() => ZVMTempletContainer<ZVMCollectionTagTemplet>.Values;

    public static IReadOnlyDictionary<int, ZVCCollectionIllustTemplet> GetIllustData() => m_dicZVCCollectionIllustTemplet;

    /// <summary>By stage.</summary>
    public static IReadOnlyDictionary<int, storyUnlockData> GetStoryData() => m_dicZVCCollectionStoryTemplet;

    /// <summary>The stages with a story, by episode.</summary>
    public static IReadOnlyDictionary<int, List<int>> GetEpiSodeStageIdData() => m_dicEpisodeStageIdData;

    public static IReadOnlyList<storyUnlockData> GetSkinStoryData() => m_lstSkinTemplet;

    public static List<int> GetUnitList(ZVM_UNIT_TYPE type) =>
        [.. from entry in GetUnitData() where entry.m_ZVM_UNIT_TYPE == type select entry.m_UnitID];

    public static string GetEmployeeNumber(int unitID) => $"{GetUnitTemplet(unitID)?.Idx:000}";

    public static string GetVoiceActorName(int unitID) => ZVCVoiceActorNameTemplet.FindActorName(GetUnitTemplet(unitID));

    public static string GetTagTitle(short tagType) => GetTagTemplet(tagType)?.GetTagName() ?? "";

    public static COLLECTION_STORY_CATEGORY GetCollectionStoryCategory(EPISODE_CATEGORY category) =>
        category switch
        {
            EPISODE_CATEGORY.EC_MAINSTREAM => COLLECTION_STORY_CATEGORY.MAINSTREAM,
            EPISODE_CATEGORY.EC_SIDESTORY => COLLECTION_STORY_CATEGORY.SIDESTORY,
            _ => COLLECTION_STORY_CATEGORY.EVENT,
        };

    static void LoadPicture(ZVMLua lua)
    {
        if (TempZVCCollectionIllustTemplet.LoadFromLUA(lua) is { } row)
        {
            m_dicZVCCollectionIllustTemplet.TryAdd(row.m_CategoryID, new(row));
            m_dicZVCCollectionIllustTemplet[row.m_CategoryID].Add(row);
        }
    }

    static void LoadStory(ZVMLua lua)
    {
        if (ZVMCollectionStoryTemplet.LoadFromLUA(lua) is not { } row)
        {
            return;
        }

        var story = new storyUnlockData(row.m_UnlockReqList, row.m_EPCategory, row.m_EpisodeID, row.m_ActID, row.m_StageID);
        if (row.m_StageID == 0)
        {
            m_lstSkinTemplet.Add(story);
        }
        else if (m_dicZVCCollectionStoryTemplet.TryAdd(row.m_StageID, story))
        {
            m_dicEpisodeStageIdData.TryAdd(row.m_EpisodeID, []);
            m_dicEpisodeStageIdData[row.m_EpisodeID].Add(row.m_StageID);
        }
        else
        {
            Log.ErrorAndExit(
                $"[{nameof(ZVMCollectionStoryTemplet)}] Table contains duplicate key. filename:{lua.Place} key:{row.m_StageID}"
            );
        }
    }

    [DropsTables]
    static void Drop()
    {
        m_dicZVCCollectionIllustTemplet.Clear();
        m_dicZVCCollectionStoryTemplet.Clear();
        m_dicEpisodeStageIdData.Clear();
        m_lstSkinTemplet.Clear();
        m_bPreLoading = false;
    }
}
