using static Veltrane.Client.GameEventType;

namespace Veltrane.Client;

/// <summary>Runs scripted events, one at a time: the steps by which tutorials lead the player through a screen or a battle.</summary>
public static partial class ZVCGameEventManager
{
    const float DEFAULT_GUIDE_SCREEN_ALPHA = 0.85f;

    static Dictionary<int, List<ZVCGameEventTemplet>>? m_dicGameEventTemplet;
    static List<ZVCGameEventTemplet>? m_lstCurrentEvent;
    static int m_CurrentIndex = -1;
    static OnEventFinish? dOnEventFinish;
    static bool m_bIsPauseEvent;
    static string m_strCurrentTalkInvenIcon = "";
    static float m_fGuideScreenAlpha = DEFAULT_GUIDE_SCREEN_ALPHA;
    static List<ZVMRewardData>? lstCollectReward;
    static float m_fWaitTime;

    /// <summary>The scene in which the present step began.</summary>
    static ZVM_SCEN_ID stage;

    /// <summary>Changes with every step. A screen that answers late, or as it is closed, must not end a step that is not its own.</summary>
    static int turn;

    /// <param name="bUnpause">The battle was paused for the event.</param>
    public delegate void OnEventFinish(bool bUnpause);

    /// <summary>Boxes that are opened now give their contents to <see cref="CollectResultData"/> and show nothing.</summary>
    public static bool RandomBoxDataCollecting => lstCollectReward is not null;

    /// <summary>What is said about one scene has no business in the next. Unless it has been heard out, it is said again on the next visit.</summary>
    static bool IsOutOfPlace => GetCurrentEventType() is MESSAGE_BOX or TEXT or HIGHLIGHT_UI && !IsIn(stage);

    public static bool IsEventPlaying() => m_lstCurrentEvent is not null;

    public static bool IsPauseEventPlaying() => IsEventPlaying() && m_bIsPauseEvent;

    public static bool IsGameCameraStopRequired() => IsPauseEventPlaying();

    public static bool IsWaiting() => GetCurrentEventType() == WAIT;

    public static int GetCurrentEventID() => m_lstCurrentEvent?[0].EventID ?? -1;

    public static ZVCGameEventTemplet? GetCurrentEventTemplet() => m_lstCurrentEvent?.ElementAtOrDefault(m_CurrentIndex);

    public static GameEventType GetCurrentEventType() => GetCurrentEventTemplet()?.EventType ?? INVALID;

    public static List<ZVCGameEventTemplet>? GetEventTempletList(int eventID) =>
        (m_dicGameEventTemplet ??= LoadGameEvent()).GetValueOrDefault(eventID);

    [DropsTables]
    internal static void Drop() => (m_dicGameEventTemplet, m_lstCurrentEvent, dOnEventFinish, lstCollectReward) = (null, null, null, null);

    /// <summary>An event that is running is dropped, and its callback with it.</summary>
    public static void PlayGameEvent(int eventID, bool isPauseEvent, OnEventFinish? onEventFinish) =>
        Play(GetEventTempletList(eventID), isPauseEvent, onEventFinish);

    public static void Play(List<ZVCGameEventTemplet>? steps, bool isPauseEvent, OnEventFinish? onEventFinish)
    {
        FinishEventTemplet();
        (m_fGuideScreenAlpha, m_strCurrentTalkInvenIcon) = (DEFAULT_GUIDE_SCREEN_ALPHA, "");
        (m_lstCurrentEvent, m_CurrentIndex, m_bIsPauseEvent, dOnEventFinish) = (steps, 0, isPauseEvent, onEventFinish);
        PlayCurrent();
    }

    /// <summary>Ends the step and goes on to the next one that waits for something.</summary>
    public static void ProcessEvent()
    {
        if (GetCurrentEventTemplet() is not { } ended)
        {
            return;
        }

        if (ended.EventType == OPEN_NICKNAME_CHANGE_POPUP)
        {
            ZVCAdjustManager.OnCustomEvent("13_username_creation");
        }

        FinishEventTemplet();
        m_CurrentIndex++;
        PlayCurrent();
        if (ended.EventType == PLAY_CUTSCENE && !IsEventPlaying())
        {
            ZVCTutorialManager.TutorialRequiredByLastPoint();
        }
    }

    /// <summary>The same step again, after the screen under it has been rebuilt.</summary>
    public static void ResumeEvent()
    {
        if (IsEventPlaying())
        {
            FinishEventTemplet();
            PlayCurrent();
        }
    }

    public static void ClearEvent()
    {
        if (IsEventPlaying())
        {
            FinishEventTemplet();
            lstCollectReward = null;
            End();
        }
    }

    public static void WaitFinished()
    {
        if (IsWaiting())
        {
            ProcessEvent();
        }
    }

    public static void TutorialCompletePacketSent(int id)
    {
        if (GetCurrentEventTemplet() is { EventType: TUTORIAL_MARK_COMPLETE } step && step.Value == id)
        {
            ProcessEvent();
        }
        else if (IsEventPlaying())
        {
            Log.Error("Tutorial complete packet sent, but was not waiting");
        }
    }

    /// <param name="rewardData">Null after a refusal.</param>
    public static void CollectResultData(ZVMRewardData? rewardData)
    {
        if (rewardData is not null)
        {
            lstCollectReward?.Add(rewardData);
        }

        if (GetCurrentEventType() == OPEN_MISC_ITEM_RANDOM_BOX)
        {
            ProcessEvent();
        }
    }

    public static void Update(float deltaTime)
    {
        if (!IsEventPlaying())
        {
            return;
        }

        if (IsIn(ZVM_SCEN_ID.NSI_LOGIN))
        {
            dOnEventFinish = null;
            ClearEvent();
        }
        else if (
            (GetCurrentEventType() == WAIT_SECONDS && (m_fWaitTime -= deltaTime) < 0)
            || (GetCurrentEventTemplet() is { } step && IsOutOfReach(step))
        )
        {
            ProcessEvent();
        }
        else if (IsOutOfPlace)
        {
            ClearEvent();
        }
        else
        {
            KeepWayOpen();
        }
    }

    static Dictionary<int, List<ZVCGameEventTemplet>> LoadGameEvent()
    {
        var steps = new List<ZVCGameEventTemplet?>();
        TableFiles.ForEachRow("LUA_GAME_EVENT_TEMPLET", "m_GameEventTable", lua => steps.Add(ZVCGameEventTemplet.LoadFromLUA(lua)));
        return steps
            .OfType<ZVCGameEventTemplet>()
            .GroupBy(static step => step.EventID)
            .ToDictionary(static all => all.Key, Enumerable.ToList);
    }

    /// <summary>Makes the call that ends the step which is beginning, for whatever that step waits for.</summary>
    static Action Completion()
    {
        var own = turn;
        return () =>
        {
            if (turn == own)
            {
                ProcessEvent();
            }
        };
    }

    static void PlayCurrent()
    {
        stage = ZVCScenManager.GetScenManager()?.GetNowScenID() ?? default;
        var advance = Completion();
        if (GetCurrentEventTemplet() is not { } step)
        {
            End();
        }
        else if (!PlayEventTemplet(step))
        {
            advance();
        }
    }

    static void FinishEventTemplet()
    {
        turn++;
        if (IsEventPlaying())
        {
            CloseGuides();
            ZVCUIPopupTutorialImagePanel.CheckInstanceAndClose();
        }

        if (GetCurrentEventType() == PLAY_CUTSCENE)
        {
            ZVCUICutScenPlayer.OpenedInstance?.StopWithInvalidatingCallBack();
        }
    }

    static void End()
    {
        (var finish, dOnEventFinish, m_lstCurrentEvent, m_CurrentIndex) = (dOnEventFinish, null, null, -1);
        finish?.Invoke(m_bIsPauseEvent);
    }

    static bool IsIn(ZVM_SCEN_ID scenID) => ZVCScenManager.GetScenManager()?.GetNowScenID() == scenID;
}
