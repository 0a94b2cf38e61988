namespace Veltrane.Client;

// What is known of the pass while its screen is closed, or not even loaded.
public sealed partial class ZVCUIEventPass
{
    public delegate void OnResetMissionTime();

    static OnResetMissionTime? m_dOnMissionUpdate;

    public SceneObject m_objRewardRedDot = null!;

    /// <summary>On the way to the missions: one of the other two is lit.</summary>
    public SceneObject m_objMissionRedDot = null!;
    public SceneObject m_objDailyMissionRedDot = null!;
    public SceneObject m_objWeeklyMissionRedDot = null!;

    /// <summary>The player has asked for the pass: it opens once the server has told how far he is.</summary>
    public static bool OpenUIStandby { get; set; }

    public static bool RewardRedDot
    {
        get;
        set
        {
            field = value;
            OpenedInstance?.m_objRewardRedDot.SetActive(value);
        }
    }

    public static bool DailyMissionRedDot
    {
        get;
        set
        {
            field = value;
            OpenedInstance?.m_objDailyMissionRedDot.SetActive(value);
        }
    }

    public static bool WeeklyMissionRedDot
    {
        get;
        set
        {
            field = value;
            OpenedInstance?.m_objWeeklyMissionRedDot.SetActive(value);
        }
    }

    public static bool HasRedDot => RewardRedDot || DailyMissionRedDot || WeeklyMissionRedDot;

    /// <summary>The lobby's button hears here of new missions.</summary>
    public static void SetMissionUpdateCallback(OnResetMissionTime? listener) => m_dOnMissionUpdate = listener;

    [DropsPlayer]
    public static void ClearRedDots() => (RewardRedDot, DailyMissionRedDot, WeeklyMissionRedDot) = (false, false, false);

    /// <summary>What is shown belongs to an earlier answer: the screen takes the next one up with <see cref="Open"/>.</summary>
    public static void DropEventPassData() => m_ZVCEventPassDataManager = null;

    [DropsPlayer]
    static void Forget()
    {
        (OpenUIStandby, m_dOnMissionUpdate) = (false, null);
        DropEventPassData();
    }

    /// <summary>At the last level there is nothing more to earn.</summary>
    void SetMissionRedDot(bool existCompletableDailyMission, bool existCompletableWeeklyMission)
    {
        var isFull = Pass is { } pass && UserPassLevel >= pass.PassMaxLevel;
        DailyMissionRedDot = existCompletableDailyMission && !isFull;
        WeeklyMissionRedDot = existCompletableWeeklyMission && !isFull;
        m_objDailyMissionRedDot.SetActive(DailyMissionRedDot);
        m_objWeeklyMissionRedDot.SetActive(WeeklyMissionRedDot);
        m_objMissionRedDot.SetActive(DailyMissionRedDot || WeeklyMissionRedDot);
    }
}
