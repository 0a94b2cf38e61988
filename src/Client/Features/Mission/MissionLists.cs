using static Veltrane.Model.ZVM_MISSION_TYPE;
using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.Client;

/// <summary>Which tabs and missions the screens list, and in which order.</summary>
public static class MissionLists
{
    /// <summary>Finished chains have gone from it, and those that follow an unfinished one have not come yet.</summary>
    public static List<ZVMMissionTabTemplet> Tabs(ZVMUserData user) =>
        [
            .. Listed(user)
                .Where(static tab => tab is { m_Visible: true, m_MissionType: not (GROWTH_COMPLETE or COMBINE_GUIDE_MISSION) })
                .Where(tab =>
                    !CheckMissionTabUnlocked(tab.m_tabID, user)
                    || !(ZVCUIMissionAchieveTab.IsFinished(tab, user) || ZVCUIMissionAchieveTab.WaitsForAnother(tab, user))
                ),
        ];

    public static List<ZVMMissionTabTemplet> GuideTabs(ZVMUserData user) =>
        [.. Listed(user).Where(static tab => tab is { IsGuide: true, m_Visible: true })];

    /// <summary>Of a ladder only the rung that the player is on.</summary>
    public static List<ZVMMissionTemplet> BuildMissionTempletListByTab(ZVMMissionTabTemplet tab, ZVMUserData user) =>
        Sorted(OfPeriod(tab).Where(mission => !IsBox(tab, mission) && IsReached(mission, user.m_MissionData)));

    /// <summary>The rewards for the day's or the week's points, the smallest first.</summary>
    public static List<ZVMMissionTemplet> GetRepeatMissionTempletByTab(ZVMMissionTabTemplet tab) =>
        [.. OfPeriod(tab).Where(mission => IsBox(tab, mission)).OrderBy(static mission => mission.m_Times)];

    public static List<ZVMMissionTemplet> BuildGrowthMissionTempletByTab(int tabID) =>
        [.. GetMissionTempletListByType(tabID).OrderBy(static mission => mission.m_MissionID)];

    public static bool IsChain(ZVMMissionTabTemplet tab) =>
        tab.m_MissionType is GROWTH or GROWTH_UNIT or GROWTH_COMPLETE or COMBINE_GUIDE_MISSION;

    /// <summary>The daily and the weekly tab have a button of their own.</summary>
    public static bool IsShowCompleteAllButton(ZVM_MISSION_TYPE tabType) =>
        tabType is not (TUTORIAL or REPEAT_DAILY or REPEAT_WEEKLY or GROWTH or GROWTH_COMPLETE or GROWTH_UNIT or MAX);

    static IEnumerable<ZVMMissionTabTemplet> Listed(ZVMUserData user) =>
        DicMissionTab
            .Values.Where(tab => tab.EnableByTag && (CheckMissionTabUnlocked(tab.m_tabID, user) || IsAnnounced(tab, user)))
            .OrderBy(static tab => tab.m_tabID);

    /// <summary>Of several conditions, the first says from when a locked tab is shown.</summary>
    static bool IsAnnounced(ZVMMissionTabTemplet tab, ZVMUserData user) =>
        tab.m_VisibleWhenLocked
        && !IsMissionTabExpired(tab, user)
        && (tab.m_UnlockInfo.Count < 2 || ZVMContentUnlockManager.IsContentUnlocked(user, tab.m_UnlockInfo[0]));

    static IEnumerable<ZVMMissionTemplet> OfPeriod(ZVMMissionTabTemplet tab) =>
        GetMissionTempletListByType(tab.m_tabID)
            .Where(mission =>
                tab.m_MissionType switch
                {
                    REPEAT_DAILY => mission.m_ResetInterval == ZVM_MISSION_RESET_INTERVAL.DAILY,
                    REPEAT_WEEKLY => mission.m_ResetInterval == ZVM_MISSION_RESET_INTERVAL.WEEKLY,
                    _ => true,
                }
            );

    static bool IsBox(ZVMMissionTabTemplet tab, ZVMMissionTemplet mission) =>
        (tab.m_MissionType, mission.m_MissionCond.mission_cond)
            is
                (REPEAT_DAILY, ZVM_MISSION_COND.HAVE_DAILY_POINT)
                or
                (REPEAT_WEEKLY, ZVM_MISSION_COND.HAVE_WEEKLY_POINT);

    /// <summary>The mission before it is behind the player.</summary>
    public static bool IsReached(ZVMMissionTemplet mission, ZVMUserMissionData records) =>
        mission.m_MissionRequire == 0
        || (
            records.GetMissionData(mission) is { } record
            && (
                record.mission_id == mission.m_MissionID
                || records.GetMissionData(GetMissionTemplet(mission.m_MissionRequire))?.IsPast(mission.m_MissionRequire) == true
            )
        );
}
