/*
 * Lets the player choose an episode or the skins in a side menu and replay their cutscenes. Init
 * must come first; Open then counts the stories, builds the menu and shows the first episode with
 * an open story. A menu entry passes its key to OnClicked, which fills m_StoryContent, while the
 * skin category calls UpdateSkinCutscenSlot. Both use Select, so the marked entry and the
 * remembered id change together. Clear empties m_dicStory, which makes the next Open count and
 * build afresh.
 */
using System.Globalization;
using static Veltrane.Client.ZVCCollectionManager;

namespace Veltrane.Client;

/// <summary>The cutscenes that the player has seen, to watch again: by episode, and those of skins.</summary>
public sealed partial class ZVCUICollectionStory : Component, ICollectionTab
{
    /// <summary>
    /// The id under which all dives share one entry of m_dicStory; it differs from 0, which stands
    /// for no selection.
    /// </summary>
    const int DiveEpisode = -1;

    /// <summary>
    /// An episode whose Open list is empty stays here, and its menu entry is locked.
    /// </summary>
    readonly Dictionary<int, (EpData Episode, List<EpSlotData> Open)> m_dicStory = [];
    readonly List<ZVCSideMenuSlot> m_lstSideMenuSlot = [];
    ZVCUICollection.OnSyncCollectingData? dOnSyncCollectingData;
    /// <summary>
    /// 0 until an episode is chosen, and again while the skins are shown.
    /// </summary>
    int m_iSelectEpsodeIdx;
    int m_iCollected;
    int m_iTotalCollected;

    public ZVCUIComToggleGroup m_MenuGroup = null!;
    public SceneObject m_objMenu = null!;
    public ZVCSideMenuSlot m_pfbSideMenuSlot = null!;
    public ZVCSideMenuSlotChild m_pfbSideMenuSlotChild = null!;
    public ZVCUICollectionStoryContent m_StoryContent = null!;
    public SceneObject m_objNothing = null!;
    public LoopingList m_SkinList = null!;
    public ZVCUISkinSlot m_pfbSkinSlot = null!;

    public void Init(ZVCUICollection.OnSyncCollectingData callBack)
    {
        dOnSyncCollectingData = callBack;
        _ = new CellPool<ZVCUISkinSlot>(m_SkinList, m_pfbSkinSlot, FillSkin);
        m_SkinList.PrepareCells();
        ZVCUtil.SetScrollHotKey(m_SkinList);
        m_StoryContent.Init(PlayCutScene);
    }

    /// <summary>The menu is made at the first visit, and stays until the collection closes.</summary>
    public void Open()
    {
        if (m_dicStory.Count == 0)
        {
            (m_iCollected, m_iTotalCollected, m_iSelectEpsodeIdx) = (0, 0, 0);
            foreach (var episode in ListEpisodes())
            {
                m_dicStory[episode.m_EpisodeID] = (episode, Count(episode, ref m_iCollected, ref m_iTotalCollected));
            }

            // The menu has to exist before the first episode is opened, as that marks an entry in
            // it.
            CreatSideMenu();
            OpenFirst();
        }

        // Outfits may have been bought since.
        m_SkinList.Refresh();
        // Later visits report the counts kept from the visit that built the menu.
        dOnSyncCollectingData?.Invoke(ZVCUICollection.CollectionType.CT_STORY, m_iCollected, m_iTotalCollected);
    }

    public void Clear()
    {
        m_dicStory.Clear();
        m_lstSideMenuSlot.ForEach(static slot => slot.Object.Destroy());
        m_lstSideMenuSlot.Clear();
        m_lstChildren.ForEach(static child => child.Object.Destroy());
        m_lstChildren.Clear();
    }

    static string KeyOf(int episodeID) => episodeID.ToString(CultureInfo.InvariantCulture);

    void OpenFirst()
    {
        // If no episode has an open story, the default tuple comes back and its Episode is null,
        // although the type does not say so.
        var first = m_dicStory.Values.FirstOrDefault(static story => story.Open.Count > 0).Episode;
        m_objNothing.SetActive(first is null);
        ShowSkins(false);
        // ShowSkins(false) has just shown the content, so it is hidden again when there is nothing
        // to fill it with.
        m_StoryContent.Object.SetActive(first is not null);
        if (first is not null)
        {
            OnClicked(KeyOf(first.m_EpisodeID));
            m_lstSideMenuSlot.Find(slot => slot.HasChild(KeyOf(first.m_EpisodeID)))?.ForceSelect(true);
        }
    }

    /// <summary>
    /// Does nothing for the episode already shown or for one without open stories; a key that is no
    /// known id is only logged.
    /// </summary>
    void OnClicked(string key)
    {
        if (!int.TryParse(key, out var id) || !m_dicStory.TryGetValue(id, out var story))
        {
            Log.Info($"식별할 수 없는 에피소드 id : {key}");
        }
        else if (id != m_iSelectEpsodeIdx && story.Open.Count > 0)
        {
            Select(id);
            ShowSkins(false);
            m_StoryContent.SetData(story.Episode, story.Open);
        }
    }

    void Select(int episodeID)
    {
        m_iSelectEpsodeIdx = episodeID;
        m_lstSideMenuSlot.ForEach(slot => slot.NotifySelectID(KeyOf(episodeID)));
    }

    void ShowSkins(bool isShown)
    {
        m_SkinList.Object.SetActive(isShown);
        m_StoryContent.Object.SetActive(!isShown);
    }

    void UpdateSkinCutscenSlot()
    {
        // Forgetting the episode lets a click on it open it again; otherwise OnClicked would take
        // it as already shown.
        Select(0);
        m_objNothing.Hide();
        ShowSkins(true);
        m_SkinList.TotalCount = GetSkinStoryData().Count;
        m_SkinList.JumpTo(0);
    }

    void FillSkin(ZVCUISkinSlot slot, int index)
    {
        if (ZVMSkinManager.GetSkinTemplet(GetSkinStoryData()[index].m_UnlockReqList[0].Value) is { } skin)
        {
            // Without a user the comparison with true fails, so the skin counts as not owned and
            // gets no click action.
            var isOwned = ZVCScenManager.CurrentUserData()?.m_InventoryData.HasItemSkin(skin.m_SkinID) == true;
            slot.Init(isOwned ? OnSkinClick : null);
            slot.SetData(skin, isOwned, bEquipped: false, bBlack: !isOwned);
        }
    }

    void OnSkinClick(int skinID) =>
        Prompts.Ask(
            "SI_DP_SKIN_STORY_REPLAY_CONFIRM",
            () =>
            {
                if (ZVMSkinManager.GetSkinTemplet(skinID) is { m_CutscenePurchase.Length: > 0 } skin)
                {
                    // A skin's scene belongs to no stage, hence 0.
                    PlayCutScene(skin.m_CutscenePurchase, 0);
                }
            }
        );

    static void PlayCutScene(string cutscene, int stageID) => ZVCUICutScenPlayer.Instance?.LoadAndPlay(cutscene, stageID, EndCutScene);

    static void EndCutScene()
    {
        // Stopping comes first, or it would silence the music that the next call starts.
        ZVCSoundManager.StopAllSound();
        ZVCSoundManager.PlayScenMusic();
    }
}
