namespace Veltrane.Client;

/// <summary>The episodes of a category as a carousel of posters. A press brings one to the middle; there it enters it.</summary>
public sealed class ZVCUIOperationEPList : Component
{
    /// <summary>The place at which each category was left, since the sign-in.</summary>
    static readonly Dictionary<EPISODE_CATEGORY, int> lastPlaces = [];

    /// <summary>An empty one stands before the first episode, and one after the last.</summary>
    readonly List<ZVCUIOperationEPSlot> m_listZVCUIOperationEPSlot = [];
    List<ZVMEpisodeTemplet> episodes = [];
    EPISODE_CATEGORY m_EPISODE_CATEGORY;
    bool isArranging;

    public SnapCarousel m_Carousel = null!;
    public ZVCUIOperationEPSlot m_pfbSlot = null!;

    public bool IsOpen => Object.ActiveSelf;

    public static void SetFirstOpen() => lastPlaces.Clear();

    public static bool IsLockCategory(EPISODE_CATEGORY category) => OpenEpisodes(category).Count == 0;

    public static void PreLoad() =>
        OpenEpisodes(Operations.OperationScene.GetLatest_EP_CATEGORY()).ForEach(static episode => episode.PreloadThumbnail());

    public void InitUI() => m_Carousel.CandidateChanged += OnCandidateChanged;

    public void Open(EPISODE_CATEGORY category)
    {
        (m_EPISODE_CATEGORY, episodes) = (category, OpenEpisodes(category));
        Object.Show();
        var count = episodes.Count + 2;
        m_listZVCUIOperationEPSlot.ShowCopies(count, m_pfbSlot, m_Carousel.m_SREPList.Content!, slot => slot.Init(OnSlotSelected));
        UpdateSlots();
        m_Carousel.SetCards([.. m_listZVCUIOperationEPSlot.Take(count).Select(static slot => slot.Object)], padsAtEachEnd: 1);
        var latest = episodes.FindLastIndex(static episode => ZVMEpisodeMgr.IsPossibleEpisode(Operations.User, episode));
        JumpTo(Math.Min(lastPlaces.GetValueOrDefault(category, latest), episodes.Count - 1));
    }

    public void Close() => Object.Hide();

    public void UpdateSlots()
    {
        foreach (var (i, slot) in m_listZVCUIOperationEPSlot.Index())
        {
            slot.SetData(episodes.ElementAtOrDefault(i - 1));
        }
    }

    /// <returns>Its slot; none for an episode that is not shown.</returns>
    public ZVCUIOperationEPSlot? SetEPSlotToCenter(int episodeID)
    {
        var place = IsOpen ? episodes.FindIndex(episode => episode.m_EpisodeID == episodeID) : -1;
        if (place < 0)
        {
            return null;
        }

        JumpTo(place);
        return m_listZVCUIOperationEPSlot[place + 1];
    }

    public bool OnHotkey(HotkeyEventType hotkey)
    {
        switch (hotkey)
        {
            case HotkeyEventType.Left or HotkeyEventType.Right when IsOpen:
                Step(hotkey == HotkeyEventType.Left ? -1 : 1);
                return true;
            case HotkeyEventType.Confirm when IsOpen && episodes.Count > 0:
                Step(0);
                return true;
            case HotkeyEventType.ShowHotkey when IsOpen:
                ZVCUIComHotkeyDisplay.OpenInstance(Object, [HotkeyEventType.Left, HotkeyEventType.Right, HotkeyEventType.Confirm]);
                return false;
            default:
                return false;
        }
    }

    protected override void OnFrame()
    {
        if (Input.WheelStep != 0 && ZVCUIManager.IsTopmostUI(ZVCUIOperationViewer.OpenedInstance))
        {
            Step(-Input.WheelStep);
        }
    }

    static List<ZVMEpisodeTemplet> OpenEpisodes(EPISODE_CATEGORY category) =>
        ZVMEpisodeMgr.GetListZVMEpisodeTempletByCategory(category, bOnlyOpen: true);

    static void Enter(ZVMEpisodeTemplet episode)
    {
        var first = ZVCContentManager.GetFirstStageID(episode, 1, EPISODE_DIFFICULTY.NORMAL);
        if (!ZVMEpisodeMgr.IsPossibleEpisode(Operations.User, episode))
        {
            SayWhyLocked(episode, first);
        }
        else if (episode.subTemplet is { IsOpen: false })
        {
            Prompts.Say("SI_MENU_EXCEPTION_EVENT_EXPIRED_SIMPLE");
        }
        else if (!episode.IsOpenedDayOfWeek())
        {
            Prompts.Say("SI_DP_DAILY_CHECK_DAY");
        }
        else
        {
            Operations.EpisodeScene.Enter(episode);
            ZVCContentManager.RemoveUnlockedContent(ContentsType.EPISODE, first, bRemoveKey: true);
        }
    }

    static void SayWhyLocked(ZVMEpisodeTemplet episode, int firstStageID)
    {
        if (ZVCContentManager.IsUnlockableContents(ContentsType.EPISODE, firstStageID))
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.EPISODE, firstStageID);
        }
        else
        {
            var condition = episode.GetUnlockInfo(EPISODE_DIFFICULTY.NORMAL);
            ZVCPopupMessageManager.AddPopupMessage(ZVCContentManager.MakeUnlockConditionString(condition, bSimple: false));
        }
    }

    void Step(int by) => OnSlotSelected(episodes.ElementAtOrDefault(m_Carousel.Candidate + by));

    void OnSlotSelected(ZVMEpisodeTemplet? episode)
    {
        if (episode is null)
        {
            return;
        }

        if (episodes.IndexOf(episode) is var place && place == m_Carousel.Candidate)
        {
            Enter(episode);
        }
        else
        {
            m_Carousel.ScrollForCenter(place);
        }
    }

    void JumpTo(int place)
    {
        isArranging = true;
        m_Carousel.JumpTo(Math.Max(0, place));
        isArranging = false;
    }

    void OnCandidateChanged()
    {
        lastPlaces[m_EPISODE_CATEGORY] = m_Carousel.Candidate;
        foreach (var (i, slot) in m_listZVCUIOperationEPSlot.Index())
        {
            slot.SetSelectUI(i - 1 == m_Carousel.Candidate);
        }

        if (!isArranging)
        {
            ZVCSoundManager.PlaySound("FX_PAGE_TURN", 1, 0, 0);
        }
    }
}
