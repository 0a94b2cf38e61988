/*
 * Lays out the stages of one act and passes presses on them to OnSelectedActSlot. Open picks the
 * view: an episode whose subTemplet names a viewer prefab gets the map, any other the list, and
 * the unused view is switched off. List slots are kept and filled again on each call. Map viewers
 * are kept by episode id, and their assets are closed when the component is destroyed.
 */
namespace Veltrane.Client;

/// <summary>The stages of an act: as a list, or on the episode's own map where it has one.</summary>
public sealed partial class ZVCUIEPDungeonSlotMgr : Component
{
    readonly List<ZVCUIEPActDungeonSlot> m_listItemSlot = [];
    readonly Dictionary<int, ZVCUIStageViewer> m_dicStageViewer = [];
    /// <summary>
    /// Held apart from the viewers, so that an instance without a viewer component is closed too.
    /// </summary>
    readonly List<ZVCAssetInstanceData> viewerAssets = [];

    public ZVCUIEPActDungeonSlot m_pfbSlot = null!;
    public ScrollView m_ZVM_UI_OPERATION_EP_DUNGEON_ScrollRect = null!;
    public ScrollView m_ZVM_UI_OPERATION_STAGE_VIEWER_DUNGEON_ScrollRect = null!;

    /// <summary>Where a map begins beside the act column; without that it has the whole width.</summary>
    public float m_fActColumnWidth;

    ScrollView List => m_ZVM_UI_OPERATION_EP_DUNGEON_ScrollRect;

    ScrollView Map => m_ZVM_UI_OPERATION_STAGE_VIEWER_DUNGEON_ScrollRect;

    /// <summary>Up and down belong to the acts, so the keys scroll only a map, and only sideways.</summary>
    public void InitUI(ZVCUIBase screen) => ZVCUtil.SetScrollHotKey(Map, screen);

    public void Open(ZVMEpisodeTemplet episode, ZVMActTemplet act, EPISODE_DIFFICULTY difficulty)
    {
        // False for a missing subTemplet as well as for a null or empty prefab name.
        var hasMap = episode.subTemplet is { m_Stage_Viewer_Prefab.Length: > 0 };
        List.Object.SetActive(!hasMap);
        Map.Object.SetActive(hasMap);
        if (hasMap)
        {
            ShowMap(episode, act, difficulty);
        }
        else
        {
            ShowList(episode, act);
        }
    }

    /// <summary>For tutorials to point at: the list scrolls to the slot.</summary>
    public ZVCUIEPActDungeonSlot? GetSlotByStageIndex(int stageIndex)
    {
        var shown = Object.GetComponentsBelow<ZVCUIEPActDungeonSlot>().FindAll(static slot => slot.Object.IsActive);
        var place = shown.FindIndex(slot => slot.GetStageIndex() == stageIndex);
        if (place >= 0 && List.Object.ActiveSelf)
        {
            ScrollTo(place, shown.Count);
        }

        // FindIndex gives -1 when no active slot has the index, and ElementAtOrDefault turns that
        // into null.
        return shown.ElementAtOrDefault(place);
    }

    protected override void OnDestroyed() => viewerAssets.ForEach(ZVCAssetResourceManager.CloseInstance);

    void ShowList(ZVMEpisodeTemplet episode, ZVMActTemplet act)
    {
        var stages = act.Stages.Where(ZVCUIEPActDungeonSlot.IsListed).ToList();
        if (episode.m_EPCategory is EPISODE_CATEGORY.EC_DAILY or EPISODE_CATEGORY.EC_SUPPLY)
        {
            // False sorts before true and the sort is stable: locked 1, open 2, locked 3, open 4
            // become 2, 4, 1, 3.
            stages = [.. stages.OrderBy(static stage => ZVCUIEPActDungeonSlot.ReasonOfLock(stage) is not null)];
        }

        m_listItemSlot.ShowCopies(stages.Count, m_pfbSlot, List.Content!);
        foreach (var (i, stage) in stages.Index())
        {
            m_listItemSlot[i].SetData(stage, i, OnSelectedActSlot);
        }

        // The last stage without a lock, or -1 if all are locked, which is raised to 0 below and
        // shows the top.
        var furthest = stages.FindLastIndex(static stage => ZVCUIEPActDungeonSlot.ReasonOfLock(stage) is null);
        // The scroll position is a fraction of the content's height, so the new slots must be laid
        // out first.
        LayoutPass.RunNow(List.Content!);
        ScrollTo(Math.Max(0, furthest), stages.Count);
    }

    void ScrollTo(int place, int count)
    {
        List.StopMovement();
        // 1 is the top and 0 the bottom: place 2 of 5 gives 1 - 2/4 = 0.5. The Max keeps a list of
        // one or none from dividing by zero.
        List.VerticalPosition = 1 - ((float)place / Math.Max(1, count - 1));
    }

    void ShowMap(ZVMEpisodeTemplet episode, ZVMActTemplet act, EPISODE_DIFFICULTY difficulty)
    {
        foreach (var other in m_dicStageViewer.Values)
        {
            other.Object.Hide();
        }

        var viewer = GetStageViewer(episode);
        // A null viewer gives a null count, which differs from any number, so failed loading and a
        // wrong act count both end here. Past this block the viewer is not null.
        if (viewer?.GetActCount(difficulty) != episode.GetActCount(difficulty))
        {
            Log.Error(
                viewer is null
                    ? $"이벤트 던전 리스트 로드에 실패 : {episode.m_EpisodeID}"
                    : $"ACt 숫자가 프리팹과 맞지 않음 - EpisodeID : {episode.m_EpisodeID}"
            );
            Operations.GoTo(ZVM_SCEN_ID.NSI_HOME);
            return;
        }

        // Not null here, because Open calls ShowMap only after finding a prefab name in it.
        var sub = episode.subTemplet!;
        Map.Object.OffsetMin = Map.Object.OffsetMin with { X = sub.m_bHideActTab ? 0 : m_fActColumnWidth };
        (Map.Horizontal, Map.Vertical) = (sub.ScrollType != EPISODE_SCROLL_TYPE.VERTICAL, sub.ScrollType != EPISODE_SCROLL_TYPE.HORIZONTAL);
        // The content takes the viewer's size before the position is set, since that position is
        // relative to the size.
        Map.Content!.SizeDelta = viewer.Object.Size;
        Map.StopMovement();
        Map.NormalizedPosition = viewer.SetData(episode.m_EpisodeID, act.m_ActID, difficulty, OnSelectedActSlot, sub.ScrollType);
    }

    ZVCUIStageViewer? GetStageViewer(ZVMEpisodeTemplet episode)
    {
        var name = episode.subTemplet!.m_Stage_Viewer_Prefab;
        if (
            !m_dicStageViewer.ContainsKey(episode.m_EpisodeID)
            && ZVCAssetResourceManager.OpenInstance<Layout>(name, name, parent: Map.Content) is { } made
        )
        {
            // Recorded before the component is looked for, so it is closed even if none is found.
            viewerAssets.Add(made);
            if (made.m_Instant?.GetComponent<ZVCUIStageViewer>() is { } viewer)
            {
                m_dicStageViewer[episode.m_EpisodeID] = viewer;
            }
        }

        // Null if loading failed or the prefab has no viewer. Nothing is stored then, so the next
        // call tries again.
        return m_dicStageViewer.GetValueOrDefault(episode.m_EpisodeID);
    }
}
