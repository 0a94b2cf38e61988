/*
 * Fills the sliding event banners and rebuilds them when an event ends. ShowBanners collects the
 * available tabs, finds the next end time and gives the panel their number; the panel gets, fills
 * and takes back banner objects through GetObject, ProvideData and ReturnObject. OnFrame compares
 * the stored end time with the server's clock and calls ShowBanners once it has passed.
 * InitBanners must run before ShowBanners, since it hands the panel those callbacks.
 */
namespace Veltrane.Client;

// The banners of what goes on now. One whose time is over leaves within a second.
public sealed partial class ZVCUILobbyEventPanel
{
    readonly Stack<ZVCUILobbyMenuEvent> m_stkEventObjects = new();
    List<ZVMEventTabTemplet> m_lstEventTabTemplet = [];

    /// <summary>When the first of them ends.</summary>
    DateTime m_tFirstEventEndDateUTC;
    readonly FrameTimer everySecond = new();

    public SceneObject? m_objEvent;
    public SceneObject? m_objRedDot;

    /// <summary>One banner: further ones are made like it.</summary>
    public ZVCUILobbyMenuEvent? m_pfbEventButton;

    public ZVCUIComDragSelectablePanel? m_EventSlidePanel;

    public void SetAutoScroll(bool isOn) => m_EventSlidePanel?.m_bAutoMove = isOn;

    public void CheckReddot() => ZVCUtil.SetGameobjectActive(m_objRedDot, ZVMEventManager.CheckRedDot());

    protected override void OnFrame()
    {
        // The default value means that no end lies ahead, so there is nothing to wait for.
        if (m_tFirstEventEndDateUTC == default || !everySecond.IsDue())
        {
            return;
        }

        if (m_tFirstEventEndDateUTC < ZVCSynchronizedTime.GetServerUTCTime())
        {
            ShowBanners();
        }
    }

    void InitBanners()
    {
        m_pfbEventButton?.Object.Hide();
        if (m_EventSlidePanel is { } panel)
        {
            panel.Init(bBannerRotation: true, bUseHotkey: false);
            panel.dOnGetObject = GetObject;
            panel.dOnReturnObject = ReturnObject;
            panel.dOnProvideData = ProvideData;
        }
    }

    void ShowBanners()
    {
        // Replaced before the panel gets its count, because ProvideData looks tabs up in this list
        // by index. Ends already past are left out of the minimum below, or OnFrame would keep
        // rebuilding: with ends at 09:00, 10:00 and 12:00, the rebuild just after 09:00 goes on to
        // wait for 10:00.
        m_lstEventTabTemplet =
        [
            .. ZVMTempletContainer<ZVMEventTabTemplet>.Values.Where(static tab => tab.IsAvailable).OrderBy(static tab => tab.m_OrderList),
        ];
        // New and returning players have days of their own, which may end before the event, or go on after it.
        m_tFirstEventEndDateUTC = m_lstEventTabTemplet
            .SelectMany(static tab => (DateTime[])[tab.HasDateLimit ? tab.EventDateEndUtc : default, tab.TimeLimit])
            .Where(static end => !ZVCSynchronizedTime.IsFinished(end))
            .DefaultIfEmpty()
            .Min();
        var isShown =
            m_lstEventTabTemplet.Count > 0
            && m_EventSlidePanel is not null
            && ZVCContentManager.IsContentsUnlocked(ContentsType.LOBBY_EVENT);
        ZVCUtil.SetGameobjectActive(m_objEvent, isShown);
        if (isShown)
        {
            m_EventSlidePanel!.TotalCount = m_lstEventTabTemplet.Count;
            m_EventSlidePanel.SetIndex(0);
            CheckReddot();
        }
    }

    SceneObject GetObject()
    {
        // Takes a returned banner if one is spare and copies the layout's banner otherwise, so
        // m_pfbEventButton must be set when the panel asks while the stack is empty.
        var banner = m_stkEventObjects.TryPop(out var spare) ? spare.Object : m_pfbEventButton!.Object.Copy(Object);
        banner.Hide();
        return banner;
    }

    void ReturnObject(SceneObject banner)
    {
        if (banner.GetComponent<ZVCUILobbyMenuEvent>() is { } spare)
        {
            m_stkEventObjects.Push(spare);
        }

        banner.Hide();
        banner.SetParent(Object, keepWorld: false);
    }

    /// <summary>
    /// An index outside the list gives SetData a null tab.
    /// </summary>
    void ProvideData(SceneObject banner, int index) =>
        banner
            .GetComponent<ZVCUILobbyMenuEvent>()
            ?.SetData(m_lstEventTabTemplet.ElementAtOrDefault(index), static tab => ZVCUIEvent.Instance?.Open(tab));
}
