/*
 * Turns moments of play into tracking codes in two steps. A cutscene, tutorial or dungeon id is
 * looked up in its own table, which yields a milestone name, and that name is looked up in the
 * code table, which yields what Tracker receives. OnCustomEvent skips the first step because its
 * caller already has the name. Init must run before any report: it reads whether there is a
 * tracker and fills the tables.
 */
namespace Veltrane.Client;

/// <summary>
/// Reports how far players get in their first hours to the service that the edition's publisher pays for it. Without one, and that is
/// usual, every report returns at once.
/// </summary>
public static class ZVCAdjustManager
{
    /// <summary>
    /// The whole text is the key, not the number in front, which may repeat, as 12 and 38 do. A
    /// text listed twice would make RegisterEventCode throw.
    /// </summary>
    static readonly string[] Milestones =
    [
        "01_appLaunch",
        "02_downLoad_start",
        "03_downLoad_complete",
        "04_loading_start",
        "05_loading_complete",
        "06_login_complete",
        "07_prologue",
        "08_ep1_1_1_stage_start",
        "09_ep1_1_2_stage_start",
        "10_ep1_1_3_stage_start",
        "11_ep1_1_4_stage_start",
        "12_ep1_1_4_cutscene2_start",
        "12_tutorial_hq1_start",
        "13_username_creation",
        "14_tutorial_hq2_ceooffice",
        "15_tutorial_gacha_newbie",
        "16_tutorial_missions",
        "17_ep1_2_1_missionstart",
        "18_ep1_2_1_cutscene1_start",
        "19_ep1_2_1_stage_start",
        "20_ep1_2_1_stage_result",
        "21_ep1_2_2_stage_start",
        "23_ep1_2_3_stage_start",
        "24_ep1_2_4_stage_start",
        "25_ep1_2_4_cutscene2_start",
        "26_gacha_newbie_special",
        "27_level_05",
        "28_level_10",
        "29_level_20",
        "30_level_30",
        "31_level_40",
        "32_level_50",
        "33_ApprenticeAdmin",
        "34_AD_zeroduze",
        "35_AD_ch_inventory",
        "38_veltranepass_sp",
        "38_veltranepass_spplus",
        "38_veltranepass_lvup",
    ];

    /// <summary>The service's code of each milestone.</summary>
    static readonly Dictionary<string, string> m_eventIDToEventCodeList = [];
    /// <summary>
    /// These tables lead from a game id to a milestone name. They are separate because the same
    /// number may mean one thing as a cutscene and another as a tutorial.
    /// </summary>
    static readonly Dictionary<int, string> m_playCutSceneEvent = [];
    static readonly Dictionary<int, string> m_playTutorialEvent = [];
    static readonly Dictionary<int, string> m_dungeonEnterEvent = [];

    // Nothing is counted by these two yet.
    static readonly Dictionary<int, string> m_warFareResultEvent = [];
    static readonly Dictionary<int, string> m_dungeonClearEvent = [];

    static bool m_useAdjust;
    /// <summary>
    /// Gates more than the log: SendAdjustEvent sends nothing while this is false.
    /// </summary>
    static bool m_logAdjust;
    static bool m_adjustStarted;

    /// <summary>Called at the start of both the patcher and the game.</summary>
    public static void Init()
    {
        // All three flags take the same value, read once. A tracker that is set later goes
        // unnoticed until Init runs again.
        m_adjustStarted = m_useAdjust = m_logAdjust = PublisherServices.Tracker is not null;
        if (!m_adjustStarted)
        {
            Log.Debug("[Adjust] StartManual - [ADJUST] Symbol not defined");
        }

        // The tables are filled even without a tracker, so GetEventCodeByEventID can answer either
        // way.
        RegisterEventCode();
        RegisterEvents();
    }

    /// <summary>
    /// The first entry for an id wins; adding the same id again is ignored without an error. The
    /// tutorial and dungeon tables behave alike.
    /// </summary>
    public static void AddCutSceneEvent(int id, string eventID) => m_playCutSceneEvent.TryAdd(id, eventID);

    public static void AddTutorialEvent(int id, string eventID) => m_playTutorialEvent.TryAdd(id, eventID);

    public static void AddDungeonEnter(int id, string eventID) => m_dungeonEnterEvent.TryAdd(id, eventID);

    public static void OnCustomEvent(string? eventID)
    {
        if (m_useAdjust)
        {
            Tell($"OnCustomEvent EventID[{eventID}]");
            SendAdjustEvent(eventID);
        }
    }

    /// <summary>
    /// For example, cutscene 7 gives 07_prologue, and the code configured for that name is what
    /// gets tracked.
    /// </summary>
    public static void OnPlayCutScene(int cutSceneID) => Report(m_playCutSceneEvent, cutSceneID, "OnPlayCutScene CutSceneID");

    public static void OnWarfareResult(int warfareID) => Report(m_warFareResultEvent, warfareID, "OnWarfareResult warfareID");

    public static void OnPlayTutorial(int eventID) => Report(m_playTutorialEvent, eventID, "OnPlayTutorial eventID");

    /// <summary>
    /// Dungeon 1004, for example, gives 08_ep1_1_1_stage_start; another id is logged but finds no
    /// entry unless AddDungeonEnter has added one.
    /// </summary>
    public static void OnEnterDungeon(int dungeonID) => Report(m_dungeonEnterEvent, dungeonID, "OnEnterDungeon dungeonID");

    public static void OnClearDungeon(int dungeonID) => Report(m_dungeonClearEvent, dungeonID, "OnClearDungeon dungeonID");

    /// <summary>Nothing is sold for money yet.</summary>
    public static void OnTrackPurchase(ShopItemTemplet product) { }

    public static void OnHandlePaidEventAdmob(long paidValue, string currencyCode) { }

    public static void HandleGooglePlayId(string adId) => Log.Debug($"Google Play Ad ID = {adId}");

    /// <summary>
    /// Takes a milestone name, not a code. A name that is unknown, or known but without a
    /// configured code, ends up as an empty code and is not sent.
    /// </summary>
    public static void SendAdjustEvent(string? eventID)
    {
        // The lookup comes before the flag is checked, so an unknown name is logged even when
        // there is no tracker.
        var code = GetEventCodeByEventID(eventID);
        if (code.Length > 0 && m_logAdjust)
        {
            Tell($"SendAdjustEvent eventID[{eventID}] resultCode[{code}]");
            PublisherServices.Tracker?.Track(code);
        }
    }

    /// <summary>
    /// Never returns null: a null or unknown name is logged and gives an empty text. A listed
    /// milestone without a code gives an empty text as well, but without the log line.
    /// </summary>
    public static string GetEventCodeByEventID(string? eventID)
    {
        if (eventID is not null && m_eventIDToEventCodeList.TryGetValue(eventID, out var code))
        {
            return code;
        }

        Log.Debug($"[Adjust] Can not find Event Code eventID[{eventID}]");
        return "";
    }

    static void RegisterEventCode()
    {
        // Init may run more than once in a process, and Add throws on a key that is already there,
        // so the table has to be emptied first.
        m_eventIDToEventCodeList.Clear();
        foreach (var milestone in Milestones)
        {
            // Milestones missing from the configured codes are still entered, with an empty code,
            // so the count logged below is that of the list and not of the usable codes.
            m_eventIDToEventCodeList.Add(milestone, PublisherAddresses.Current.TrackingCodes.GetValueOrDefault(milestone, ""));
        }

        Log.Debug($"[Adjust] RegisterEventCode [{m_eventIDToEventCodeList.Count}]");
    }

    static void RegisterEvents()
    {
        // Emptying comes first because TryAdd would otherwise keep old entries. This also drops
        // whatever was added from outside before Init.
        m_playCutSceneEvent.Clear();
        AddCutSceneEvent(7, "07_prologue");
        AddCutSceneEvent(8, "08_1_ep1_1_stage_end");
        AddCutSceneEvent(9, "09_ep1_1_2_stage_start");
        // The id and the number in the name need not agree: 11 leads to 10, 13 to 11 and 14 to 12.
        AddCutSceneEvent(11, "10_ep1_1_3_stage_start");
        AddCutSceneEvent(13, "11_ep1_1_4_stage_start");
        AddCutSceneEvent(14, "12_ep1_1_4_cutscene2_start");
        AddCutSceneEvent(17, "17_ep1_2_1_missionstart");
        AddCutSceneEvent(18, "18_ep1_2_1_cutscene1_start");
        AddCutSceneEvent(19, "19_ep1_2_1_stage_start");
        AddCutSceneEvent(20, "20_ep1_2_1_stage_result");
        AddCutSceneEvent(21, "21_ep1_2_2_stage_start");
        AddCutSceneEvent(23, "23_ep1_2_3_stage_start");
        AddCutSceneEvent(24, "24_ep1_2_4_stage_start");
        AddCutSceneEvent(25, "25_ep1_2_4_cutscene2_start");

        m_dungeonEnterEvent.Clear();
        AddDungeonEnter(1004, "08_ep1_1_1_stage_start");

        m_playTutorialEvent.Clear();
        AddTutorialEvent(721, "12_tutorial_hq1_start");
        AddTutorialEvent(732, "14_tutorial_hq2_ceooffice");
        AddTutorialEvent(181, "15_tutorial_gacha_newbie");
        AddTutorialEvent(120, "26_gacha_newbie_special");
        AddTutorialEvent(460, "16_tutorial_missions");
    }

    /// <summary>
    /// The shared path of the id reports: it logs the id whether or not a milestone belongs to it,
    /// and sends only if one does.
    /// </summary>
    static void Report(Dictionary<int, string> milestones, int id, string what)
    {
        if (!m_useAdjust)
        {
            return;
        }

        Tell($"{what}[{id}]");
        if (milestones.TryGetValue(id, out var eventID))
        {
            SendAdjustEvent(eventID);
        }
    }

    static void Tell(string text)
    {
        if (m_logAdjust)
        {
            Log.Debug($"[Adjust] {text}");
        }
    }
}
