/*
 * Finds the mission that the guide should show the player next, and tells whether the guide is
 * finished. GetCurrentGrowthMissionTemplet walks the running tabs by rising id and asks
 * GetGrowthMissionIngTempletByTab for the mission in each, stopping at the first tab that isn't
 * complete. The tracked mission is kept separately and changes only when it is set.
 */
namespace Veltrane.Model;

// The guide: tabs whose missions follow one another, and that follow one another themselves.
public static partial class ZVMMissionManager
{
    static ZVMMissionTemplet? m_TrackingMissionTemplet;

    static IEnumerable<ZVMMissionTabTemplet> GuideTabs => DicMissionTab.Values.Where(static tab => tab.IsGuide);

    public static ZVMMissionTemplet? GetTrackingMissionTemplet() => m_TrackingMissionTemplet;

    public static void SetTrackingMissionTemplet(ZVMMissionTemplet? mission) => m_TrackingMissionTemplet = mission;

    /// <summary>
    /// Takes the current mission once; tracking doesn't follow later progress until this is called
    /// again. It becomes null when the guide is done.
    /// </summary>
    public static void SetDefaultTrackingMissionToGrowthMission() => m_TrackingMissionTemplet = GetCurrentGrowthMissionTemplet();

    public static int CompGrowthSort(ZVMMissionTabTemplet x, ZVMMissionTabTemplet y) => x.m_tabID.CompareTo(y.m_tabID);

    public static ZVMMissionTemplet? GetLastCompletedMissionTempletByTab(int tabID) =>
        GetMissionTempletListByType(tabID).FindLast(static mission => GetMissionData(mission) is { isComplete: true });

    /// <summary>The mission that the player is at in one tab.</summary>
    public static ZVMMissionTemplet? GetGrowthMissionIngTempletByTab(int tabID, out bool bCompleteAll)
    {
        // Null has two meanings, told apart by this flag: with false the tab is unknown, expired
        // or without a match, with true it is complete.
        bCompleteAll = false;
        if (GetMissionTabTemplet(tabID) is not { } tab || IsMissionTabExpired(tab, SignedIn))
        {
            return null;
        }

        // A record for the closing mission settles the matter, without a look at the others.
        var last = GetMissionTemplet(tab.m_completeMissionID);
        if (GetMissionData(last) is { } record)
        {
            bCompleteAll = record.isComplete;
            return bCompleteAll ? null : last;
        }

        // The closing mission has no record yet, but the one it requires is done, so it is next.
        if (RecordBefore(last) is { isComplete: true })
        {
            return last;
        }

        // With nothing completed here, a record of the mission before the first one leads to the
        // first. Otherwise the next mission is the one that requires the last completed: after
        // 103, the one whose m_MissionRequire is 103. If none is completed, 0 finds the one that
        // requires nothing.
        var (first, completed) = (GetMissionTemplet(tab.m_firstMissionID), GetLastCompletedMissionTempletByTab(tabID));
        return completed is null && RecordBefore(first) is not null
            ? first
            : GetMissionTempletListByType(tabID).Find(mission => mission.m_MissionRequire == (completed?.m_MissionID ?? 0));

        static ZVMMissionData? RecordBefore(ZVMMissionTemplet? mission) =>
            GetMissionData(GetMissionTemplet(mission?.m_MissionRequire ?? 0));
    }

    /// <summary>Null once the whole guide is done.</summary>
    public static ZVMMissionTemplet? GetCurrentGrowthMissionTemplet()
    {
        var tabs = RunningGuideTabs();
        foreach (var tab in tabs)
        {
            var mission = GetGrowthMissionIngTempletByTab(tab.m_tabID, out var isComplete);
            if (!isComplete)
            {
                // An unfinished tab without a match falls back to the first mission of the lowest
                // tab, not of this one.
                return mission ?? GetMissionTemplet(tabs[0].m_firstMissionID);
            }
        }

        return null;
    }

    /// <summary>
    /// The count is needed because TrueForAll holds for an empty list, which would report a guide
    /// without running tabs as cleared.
    /// </summary>
    public static bool IsGuideMissionAllClear() =>
        RunningGuideTabs() is { Count: > 0 } tabs
        && tabs.TrueForAll(static tab => GetGrowthMissionIngTempletByTab(tab.m_tabID, out var isComplete) is null && isComplete);

    /// <summary>How many can be completed now.</summary>
    public static int GetGuideMissionClearCount() =>
        GuideTabs
            .SelectMany(static tab => GetMissionTempletListByType(tab.m_tabID))
            .Count(static mission => GetMissionStateData(mission).IsMissionCanClear);

    public static bool IsGuideMissionOpen() =>
        GuideTabs.Any(static tab => tab.EnableByTag && GetMissionTemplet(tab.m_firstMissionID) is { EnableByTag: true });

    static List<ZVMMissionTabTemplet> RunningGuideTabs()
    {
        var tabs = GuideTabs.Where(static tab => !IsMissionTabExpired(tab, SignedIn)).ToList();
        tabs.Sort(CompGrowthSort);
        return tabs;
    }
}
