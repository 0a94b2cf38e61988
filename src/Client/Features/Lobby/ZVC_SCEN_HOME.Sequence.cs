using System.Collections;
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

// What happens by itself in the lobby.
public sealed partial class ZVC_SCEN_HOME
{
    const float SecondsBetweenDailyChecks = 60;
    const double LongPauseSeconds = 60;

    Routine? sequence;
    double m_fElapsedTimeToRefreshDailyContents;
    double newEventsDueAt;
    double m_pauseTime;

    /// <summary>A calendar waits for its check-in.</summary>
    public bool m_bAttendanceRequired { get; private set; }

    /// <summary>The news have not been shown since the program started.</summary>
    public static bool m_bNeedNewsPopup { get; set; } = true;

    /// <summary>The next sequence is the first after a sign-in.</summary>
    bool m_bFirstLobby = true;

    /// <summary>
    /// What the player is still to hear after his sign-in. Some of it covers the lobby, and the sequence that begins behind it goes on here.
    /// </summary>
    readonly Queue<Func<IEnumerator>> news = new();
    bool m_bWait;

    static bool IsInTutorial => ZVCGameEventManager.IsEventPlaying() || ZVCTutorialManager.IsCloseDailyContents();

    /// <summary>Also when the lobby is shown again behind a screen that closes.</summary>
    public void OnHomeEnter()
    {
        StopSequence();
        sequence = ScenManager.StartRoutine(Process());
    }

    public void TryPause() => m_pauseTime = Time.UnscaledNow;

    /// <summary>The connection has survived a pause.</summary>
    public void OnReturnApp()
    {
        if (Time.UnscaledNow - m_pauseTime >= LongPauseSeconds)
        {
            m_pauseTime = Time.UnscaledNow;
            PlayVoice(VOICE_TYPE.VT_LOBBY_RETURN);
        }
    }

    public void PlayConnectVoice() => PlayVoice(VOICE_TYPE.VT_LOBBY_CONNECT);

    public override void DoAfterLogout()
    {
        m_bFirstLobby = true;
        news.Clear();
        unseenAttendance.Clear();
    }

    /// <summary>
    /// The dates of the next events and offers come with a new sign-in, as does what the player has in them. Then the scene begins anew, so
    /// this waits until nobody clicks.
    /// </summary>
    /// <returns>True if the sign-in begins.</returns>
    public bool FetchNewPeriods()
    {
        if (!ZVMEventManager.AreEventsOutdated || Time.Now < newEventsDueAt || Input.Pointers[0].IsDown || ZVMPopUpBox.IsOpenedWaitBox())
        {
            return false;
        }

        newEventsDueAt = Time.Now + SecondsBetweenDailyChecks;
        ScenManager.GetConnectGame().Reconnect();
        return true;
    }

    public void ResetFirstLobby() => m_bFirstLobby = false;

    IEnumerator Process()
    {
        Log.Debug("Home Process : Begin");
        while (!ZVCUIManager.IsTopmostUI(m_UILobby))
        {
            yield return null;
        }

        if (ZVCLoginCutSceneManager.CheckLoginCutScene())
        {
            yield break;
        }

        Log.Debug("Home Process : Check Tutorial");
        ZVCTutorialManager.TutorialRequired(TutorialPoint.Lobby);
        if (IsInTutorial)
        {
            Log.Debug("Home Process : Waiting Tutorial. Process break.");
            yield break;
        }

        m_UILobby?.SetEventPanelAutoScroll(false);
        yield return RepairSecondDeckTutorial();
        if (ZVCPopupFirstRunOptionSetup.IsOptionSetupRequired())
        {
            Log.Debug("Home Process : First play option setup");
            m_bWait = true;
            ZVCPopupFirstRunOptionSetup.Instance?.Open(WaitFinished);
            yield return UntilFinished();
        }

        Log.Debug("Home Process : mentoring check");
        if (ZVCContentManager.IsContentsUnlocked(ContentsType.FRIENDS))
        {
            Log.Debug("Home Process : mentoring packet sent");
            ZVCPacketSender.Send_ZVMPacket_MENTORING_SEASON_ID_REQ();
            ZVCPacketSender.Send_ZVMPacket_MENTORING_DATA_REQ();
        }

        if (m_bFirstLobby || news.Count > 0)
        {
            if (m_bFirstLobby)
            {
                yield return WelcomePlayer();
            }

            while (news.Count > 0)
            {
                // The last of them may have led elsewhere. Then the rest waits for the way back, which begins this anew.
                while (!ZVCUIManager.IsTopmostUI(m_UILobby))
                {
                    yield return null;
                }

                yield return news.Dequeue()();
            }

            while (!ZVCUIManager.IsTopmostUI(m_UILobby))
            {
                yield return null;
            }

            PlayConnectVoice();
        }
        else
        {
            ZVCContentManager.SetUnlockedContent(STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_UNLOCKED);
            ZVCContentManager.ShowContentUnlockPopup(null);
        }

        m_UILobby?.SetEventPanelAutoScroll(true);
        Log.Debug("Home Process : finished");
    }

    static IEnumerator ShowNewEvent()
    {
        if (ZVCContentManager.IsContentsUnlocked(ContentsType.LOBBY_EVENT) && ZVCUIEvent.GetRequiredEventTemplet() is { } tab)
        {
            Log.Debug("Home Process : Event open");
            ZVCUIEvent.Instance?.Open(tab);
            yield return Wait.Until(static () => !ZVCUIEvent.IsInstanceOpen);
        }
    }

    /// <summary>The step belongs to one warfare; whoever has won that without it could never complete it.</summary>
    IEnumerator RepairSecondDeckTutorial()
    {
        if (
            ScenManager.WarfareGameData is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_STOP }
            && ZVMEpisodeMgr.FindStageTempletByBattleStrID("ZVM_WARFARE_EP1_4_1") is { } stage
            && ZVCScenManager.CurrentUserData()?.CheckStageCleared(stage) == true
            && !ZVCTutorialManager.TutorialCompleted(TutorialStep.SecondDeckSetup)
        )
        {
            m_bWait = true;
            Log.Debug("Home Process : 140 tutorial force fix");
            Prompts.Tell("SI_SECOND_DECK_TUTORIAL_ERROR_NOTICE", Repair);
            yield return UntilFinished();
        }

        void Repair()
        {
            ZVCTutorialManager.CompleteTutorial(TutorialStep.SecondDeckSetup);
            m_bWait = false;
        }
    }

    IEnumerator WelcomePlayer()
    {
        Log.Debug("Home Process : firstlobby actions");
        Push.SetAlarm(
            ZVC_GAME_OPTION_ALARM_GROUP.ALLOW_ALL_ALARM,
            ScenManager.GetGameOptionData().GetAllowAlarm(ZVC_GAME_OPTION_ALARM_GROUP.ALLOW_ALL_ALARM)
        );
        while (Busy)
        {
            yield return null;
        }

        Log.Debug("Home Process : check attandence");
        CheckAttandence();
        yield return Wait.Until(static () => !ZVCUIAttendance.IsInstanceOpen);
        m_bFirstLobby = false;
        Log.Debug("Home Process : first lobby flag off");
        news.Clear();
        foreach (var tell in (Func<IEnumerator>[])[ShowBanner, ShowNotice, ShowNewEvent, CheckFierceNotice, CheckGauntletLeagueTopPlayers])
        {
            news.Enqueue(tell);
        }
    }

    IEnumerator ShowBanner()
    {
        m_bWait = true;
        Log.Debug("Home Process : OpenPromotionalBanner");
        Notice.OpenPromotionalBanner(ZVCPMNotice.eOptionalBannerPlaces.EnterLobby, WaitFinished);
        yield return UntilFinished();
    }

    IEnumerator ShowNotice()
    {
        Log.Debug("Home Process : check OpenNotice");
        if (!Notice.CheckOpenNoticeWhenFirstLobbyVisit())
        {
            yield break;
        }

        m_bWait = true;
        Statistics.LogClientAction(ZVCPMStatistics.eClientAction.Lobby_ShowNotice);
        Notice.OpenNotice(WaitFinished);
        yield return UntilFinished();
    }

    IEnumerator UntilFinished()
    {
        while (m_bWait)
        {
            yield return null;
        }
    }

    void WaitFinished() => m_bWait = false;

    /// <summary>An error is told at the top of the screen, and the player goes on.</summary>
    void WaitFinished(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        CheckError(resultCode, additionalError, popupMessage: true);
        m_bWait = false;
    }

    void StopSequence()
    {
        sequence?.Stop();
        (sequence, m_bWait) = (null, false);
    }

    /// <summary>Once a minute, while the player looks at the lobby and nothing else.</summary>
    void CheckDailyContents()
    {
        var isBusy =
            (sequence is { IsRunning: true } && ZVCUIManager.IsTopmostUI(m_UILobby))
            || ZVCLoginCutSceneManager.IsPlaying()
            || IsInTutorial
            || ZVCUIManager.IsAnyPopupOpened()
            || ZVMPopUpBox.IsOpenedWaitBox();
        if (isBusy)
        {
            return;
        }

        if (ZVMEventManager.AreEventsOutdated && WayBack() is { } wayBack && FetchNewPeriods())
        {
            openAgain = wayBack;
            return;
        }

        // It waits until what it has opened is closed.
        if (sequence is { IsRunning: true })
        {
            return;
        }

        if (m_fElapsedTimeToRefreshDailyContents >= Time.Now)
        {
            return;
        }

        // What has opened is told as soon as the news are closed.
        if (m_bNeedNewsPopup && ZVCUINews.OpenIfDue())
        {
            return;
        }

        m_fElapsedTimeToRefreshDailyContents = Time.Now + SecondsBetweenDailyChecks;
        m_UILobby?.UpdateEventPanel();
        ZVCContentManager.ShowContentUnlockPopup(null);
    }

    /// <summary>Plays a line of the first figure in the lobby.</summary>
    static void PlayVoice(VOICE_TYPE type)
    {
        if (ScenManager.GetMyUserData() is not { } user || user.GetBackgroundUnitInfo(0) is not { } shown)
        {
            return;
        }

        if (shown.unitType == ZVM_UNIT_TYPE.NUT_OPERATOR && user.m_ArmyData.GetOperatorFromUId(shown.unitUid) is { } shownOperator)
        {
            ZVCUIVoiceManager.PlayVoice(type, shownOperator, bShowCaption: true, bStopCurrentVoice: true);
        }
        else if (shown.unitType == ZVM_UNIT_TYPE.NUT_NORMAL && user.m_ArmyData.GetUnitFromUID(shown.unitUid) is { } unit)
        {
            ZVCUIVoiceManager.PlayVoice(type, unit, bIgnoreShowNormalAfterLifeTimeOption: false, bShowCaption: true);
        }
    }
}
