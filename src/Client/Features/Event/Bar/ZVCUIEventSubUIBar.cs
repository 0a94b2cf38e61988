/*
 * Holds the counter page, the mixing page and the mixing scene together, and m_phase decides which
 * page gets refreshes and effects. Open starts at the counter, the two phase buttons switch pages,
 * and Close makes the next Refresh open everything anew. Other code reaches the page through the
 * static members: EventID finds it, and RefreshUI marks it as out of date until Refresh takes the
 * mark away. The buttons are held back while the rules are pending, and the way to the mixing page
 * also waits for the intro.
 */
using System.Collections;
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>The bar: at the counter a drink is asked for each day, and behind it the drinks are mixed.</summary>
public sealed class ZVCUIEventSubUIBar : ZVCUIEventSubUIBase
{
    /// <summary>
    /// Under this key 0 means that the rules are still to be shown; ShowRules stores 1.
    /// </summary>
    const string ALREADY_OPENED_KEY = "EVENT_BAR_ALREADY_OPENED";

    public Animator m_AniEventRiradazBar = null!;
    public ZVCUIEventBarPhaseEntry m_eventBarPhaseEntry = null!;
    public ZVCUIEventBarPhaseCreate m_eventBarPhaseCreate = null!;
    public ZVCUIEventBarResult m_eventBarResult = null!;
    public ZVCUIComStateButton m_csbtnCreatePhase = null!;
    public ZVCUIComStateButton m_csbtnInitialPhase = null!;
    public ZVCUIComStateButton m_csbtnHelp = null!;

    /// <summary>Seconds in which the way behind the counter is closed, because the page is still coming in.</summary>
    public float m_introDuration = 0.5f;
    public int m_guideId;

    Phase m_phase;

    /// <summary>The window was closed, and a mere refresh has to open the page.</summary>
    bool forceEntry;

    /// <summary>The rules are about to be shown, and the buttons wait for that.</summary>
    bool m_bBeginnerOpen;
    /// <summary>
    /// Seconds left, set by Open and counted down in OnFrame. Only OnClickCreatePhase waits for it.
    /// </summary>
    float m_introTimer;

    enum Phase
    {
        ENTRY,
        CREATE,
    }

    /// <summary>The id of the bar that was opened last.</summary>
    public static int EventID { get; private set; }

    /// <summary>A reply has changed what the page shows.</summary>
    public static bool RefreshUI { get; set; }

    /// <summary>The page, once the window has loaded it.</summary>
    public static ZVCUIEventSubUIBar? Loaded =>
        ZVCUIEvent.OpenedInstance?.GetEverOpenedEventSubUI(EventID)?.GetSubUIs<ZVCUIEventSubUIBar>().FirstOrDefault();

    public override void Init()
    {
        base.Init();
        m_eventBarPhaseEntry.Init();
        m_eventBarPhaseCreate.Init();
        SetBindFunction(m_csbtnCreatePhase, OnClickCreatePhase);
        SetBindFunction(m_csbtnInitialPhase, OnClickInitialPhase);
        SetBindFunction(m_csbtnHelp, OnClickHelp);
        SetHotkey(m_csbtnCreatePhase, HotkeyEventType.NextTab);
        SetHotkey(m_csbtnInitialPhase, HotkeyEventType.NextTab);
        SetHotkey(m_csbtnHelp, HotkeyEventType.Help);
    }

    public override void Open(ZVMEventTabTemplet tabTemplet)
    {
        ZVCUIVoiceManager.StopVoice();
        m_tabTemplet = tabTemplet;
        // Loaded looks the page up by this id, so it has to be set before anything asks for the
        // page.
        EventID = tabTemplet.m_EventID;
        m_AniEventRiradazBar.SetTrigger("INTRO");
        m_eventBarPhaseEntry.SetData(EventID);
        (forceEntry, RefreshUI, m_phase, m_introTimer) = (false, false, Phase.ENTRY, m_introDuration);
        // Drops calls still waiting on an earlier scene, so they do not run against the newly
        // opened page.
        m_eventBarResult.BreakOff();
        SetDateLimit();
        m_bBeginnerOpen = StoredSettings.Store.GetInt(ALREADY_OPENED_KEY) == 0;
        if (m_bBeginnerOpen)
        {
            StartRoutine(ShowRules());
        }
    }

    public override void Refresh()
    {
        // Open loads everything and clears both flags, so the rest of the refresh is skipped.
        if (forceEntry && m_tabTemplet is { } tab)
        {
            Open(tab);
            return;
        }

        // Only the page in view is refreshed. The other needs nothing, since switching to it runs
        // its SetData.
        if (RefreshUI)
        {
            RefreshUI = false;
            if (m_phase == Phase.CREATE)
            {
                m_eventBarPhaseCreate.Refresh();
            }
            else
            {
                m_eventBarPhaseEntry.Refresh();
            }
        }

        // Done without the RefreshUI mark, so that progress in the missions shows at any refresh.
        m_eventBarPhaseEntry.ShowErrandDot();
        ZVCPopupEventBarMission.OpenedInstance?.RefreshMission();
    }

    /// <summary>
    /// Closes both pages whatever the phase, because the mixing page keeps its figure after the
    /// player goes back to the counter.
    /// </summary>
    public override void Close()
    {
        m_eventBarPhaseEntry.Close();
        m_eventBarPhaseCreate.Close();
        m_eventBarResult.BreakOff();
        ZVCUIVoiceManager.StopVoice();
        forceEntry = true;
    }

    public override void Hide()
    {
        if (m_phase == Phase.ENTRY)
        {
            m_eventBarPhaseEntry.Hide();
        }
    }

    /// <summary>A look at the errands has ended the wait for the rules.</summary>
    public override void UnHide()
    {
        if (m_bBeginnerOpen)
        {
            // Without a new start m_bBeginnerOpen would stay true, and the create, counter and
            // help buttons would go on ignoring touches.
            StartRoutine(ShowRules());
        }

        if (m_phase == Phase.ENTRY)
        {
            m_eventBarPhaseEntry.UnHide();
        }
    }

    public void ActivateCreateFx()
    {
        if (m_phase == Phase.CREATE)
        {
            m_eventBarPhaseCreate.ActivateCreateFx();
        }
    }

    /// <summary>
    /// Stops at 0: with 0.01 left, a frame of 0.016 seconds gives 0 and not a negative rest.
    /// </summary>
    protected override void OnFrame() => m_introTimer = Math.Max(0, m_introTimer - Time.Delta);

    /// <summary>
    /// Cleans up the figures of the mixing page and the scene even if the page is destroyed without
    /// Close, and drops the calls that wait for the scene.
    /// </summary>
    protected override void OnDestroyed()
    {
        m_eventBarPhaseCreate.Close();
        m_eventBarResult.BreakOff();
    }

    /// <summary>
    /// Both values are static and would otherwise outlive the page and the player they belong to.
    /// </summary>
    [DropsPlayer]
    static void Drop() => (EventID, RefreshUI) = (0, false);

    void OnClickCreatePhase()
    {
        // The event time is checked last, so CheckEventTime is not called at all while the rules
        // or the intro hold the button back.
        if (!m_bBeginnerOpen && m_introTimer <= 0 && CheckEventTime())
        {
            ZVCUIVoiceManager.StopVoice();
            m_eventBarPhaseCreate.SetData(EventID);
            m_AniEventRiradazBar.SetTrigger("TRANS_TO_PH2");
            m_phase = Phase.CREATE;
        }
    }

    void OnClickInitialPhase()
    {
        // No check of the event time here, so the way back to the counter stays open after the
        // event ends. While the drinks are being mixed the player has to wait for the scene.
        if (!m_bBeginnerOpen && !ZVCUIEventBarResult.IsInstanceOpen)
        {
            ZVCUIVoiceManager.StopVoice();
            m_eventBarPhaseEntry.SetData(EventID);
            m_AniEventRiradazBar.SetTrigger("TRANS_TO_PH1");
            m_phase = Phase.ENTRY;
        }
    }

    void OnClickHelp()
    {
        if (!m_bBeginnerOpen)
        {
            ZVCUIPopupTutorialImagePanel.Instance?.Open(m_guideId);
        }
    }

    IEnumerator ShowRules()
    {
        yield return Wait.Seconds(1);
        // Stored only after the wait. If the page goes away within that second, the rules are
        // still due.
        StoredSettings.Store.SetInt(ALREADY_OPENED_KEY, 1);
        // Has to be cleared before OnClickHelp, which returns at once while it is set.
        m_bBeginnerOpen = false;
        OnClickHelp();
    }
}
