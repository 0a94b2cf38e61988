namespace Veltrane.Client;

/// <summary>Screens ask here whether a tutorial is due at their point. A step is done when the mission of its number is.</summary>
public static partial class ZVCTutorialManager
{
    const int FirstOfPrologue = 1004;

    static Dictionary<int, ZVCTutorialReqTemplet> m_dicReqTemplet = [];
    static TutorialPoint lastPoint;

    /// <summary>The dungeon of the prologue that was lost last, and begins again at once. 0 for none.</summary>
    public static int LostBattle { get; set; }

    public static bool LoadFromLua()
    {
        m_dicReqTemplet =
            ZVMTempletLoader.LoadDictionary(
                "ab_script",
                "LUA_TUTORIAL_REQ_TEMPLET",
                "m_TutorialReqTable",
                ZVCTutorialReqTemplet.LoadFromLUA
            ) ?? [];
        return true;
    }

    [DropsPlayer]
    internal static void DropPlayer() => LostBattle = 0;

    [DropsTables]
    internal static void Drop() => m_dicReqTemplet.Clear();

    /// <summary>The step that is due at the point; None where there is none.</summary>
    public static TutorialStep TutorialRequired(TutorialPoint point, bool play = true)
    {
        lastPoint = TutorialPoint.None;
        if (m_dicReqTemplet.Values.FirstOrDefault(row => row.EventPoint == point && CheckTutorial(row)) is not { } due)
        {
            return TutorialStep.None;
        }

        if (play)
        {
            PlayTutorial(due.EventID);
        }

        lastPoint = point;
        return due.Step;
    }

    public static bool TutorialRequired(TutorialStep step) =>
        m_dicReqTemplet.Values.FirstOrDefault(row => row.Step == step) is { } first && CheckTutorial(first);

    /// <summary>Asks for the last point once more, so that its tutorials play one after another.</summary>
    public static void TutorialRequiredByLastPoint()
    {
        if (lastPoint != TutorialPoint.None)
        {
            TutorialRequired(lastPoint);
        }
    }

    public static bool CheckTutorial(ZVCTutorialReqTemplet templet) =>
        !TutorialCompleted(templet.Step) && templet.dicReq.TrueForAll(req => CheckReq(templet.Step, req.Kind, req.Value));

    public static void PlayTutorial(TutorialStep step)
    {
        Log.Info($"Tutorial Playing : {step}");
        PlayTutorial((int)step);
    }

    public static void PlayTutorial(int eventID)
    {
        Log.Info($"Tutorial Playing : {eventID}");
        ZVCUIGameOption.CheckInstanceAndClose();
        if (ZVCGameEventManager.GetCurrentEventID() != eventID)
        {
            ZVCGameEventManager.PlayGameEvent(eventID, isPauseEvent: false, null);
        }

        ZVCAdjustManager.OnPlayTutorial(eventID);
    }

    public static bool TutorialCompleted(TutorialStep step) =>
        ZVCScenManager.CurrentUserData() is not { } user || ZVMTutorialManager.IsTutorialCompleted((int)step, user);

    public static bool EveryTutorialCompleted() =>
        TutorialCompleted(TutorialStep.FactoryTuning) && TutorialCompleted(TutorialStep.RaidEvent);

    /// <summary>A beginner is spared attendance, news and the like.</summary>
    public static bool IsCloseDailyContents() =>
        !TutorialCompleted(TutorialStep.Achieventment) && !ZVCContentManager.IsContentsUnlocked(ContentsType.LOBBY_SUBMENU);

    public static void CompleteTutorial(TutorialStep step) => CompleteTutorial((int)step);

    public static void CompleteTutorial(int missionID)
    {
        if (ZVCScenManager.CurrentUserData() is { } user && user.m_MissionData.GetCompletedMissionData(missionID) is null)
        {
            var tabID = ZVMMissionManager.GetMissionTabTemplet(ZVM_MISSION_TYPE.TUTORIAL)?.m_tabID ?? 0;
            ZVCPacketSender.Send_ZVMPacket_MISSION_COMPLETE_REQ(tabID, missionID, missionID);
        }
    }

    /// <summary>
    /// The number of a battle's lesson is that of its dungeon and one more digit. After a defeat it may say more: then there is one with a 2
    /// behind that.
    /// </summary>
    public static int GetBattleLesson(int eventID) =>
        eventID / 10 == LostBattle && ZVCGameEventManager.GetEventTempletList(eventID * 10 + 2) is not null ? eventID * 10 + 2 : eventID;

    public static bool IsTutorialDungeon(int dungeonID) => ZVMDungeonManager.IsTutorialDungeon(dungeonID);

    public static bool IsPrologueDungeon(int dungeonID) => dungeonID is >= FirstOfPrologue and <= 1006;

    /// <summary>Not before the first victory in the prologue and the battle after it.</summary>
    public static bool CanGiveupDungeon(int dungeonID) =>
        dungeonID is not (>= FirstOfPrologue and <= 1007) || (ZVCScenManager.CurrentUserData()?.CheckDungeonClear(dungeonID) ?? false);

    /// <summary>Whether signing in leads to the prologue's battles, as far as they are not won.</summary>
    public static bool CheckTutoGameCondAtLogin(ZVMUserData? user) =>
        user is { m_UserLevel: 1, m_eAuthLevel: ZVM_USER_AUTH_LEVEL.NORMAL_USER or ZVM_USER_AUTH_LEVEL.NORMAL_ADMIN };
}
