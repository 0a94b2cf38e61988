namespace Veltrane.Model;

public sealed partial class ZVMUserMissionData
{
    public ZVMMissionData? GetMissionDataByGroupId(int groupId) => dicMissions.GetValueOrDefault(groupId);

    /// <summary>The record of its group, which may be on another mission.</summary>
    public ZVMMissionData? GetMissionData(ZVMMissionTemplet? mission) =>
        mission is null ? null : GetMissionDataByGroupId(mission.m_GroupId);

    /// <inheritdoc cref="GetMissionData"/>
    public ZVMMissionData? GetMissionDataByMissionId(int missionId) => GetMissionData(ZVMMissionManager.GetMissionTemplet(missionId));

    public List<ZVMMissionData> GetAllMissions() => [.. dicMissions.Values];

    public List<ZVMMissionData> GetAllMissionList(int tabId) => [.. dicMissions.Values.Where(record => record.tabId == tabId)];

    public List<ZVMMissionData> GetRandomMissionList(int tabId) =>
        GetAllMissionList(tabId)
            .FindAll(static record => ZVMMissionManager.GetMissionTemplet(record.mission_id) is { IsRandomMission: true });

    public bool HasRandomMission(int tabId) => GetRandomMissionList(tabId).Count > 0;

    /// <summary>Whether the mission is completed. One that repeats has to be completed in the running period.</summary>
    public bool IsMissionCompleted(ZVMMissionTemplet? mission) =>
        GetMissionData(mission) is { } record
        && record.IsPast(mission!.m_MissionID)
        && !ZVMMissionManager.CheckCanReset(mission.m_ResetInterval, record);

    /// <summary>Null unless the mission has been completed, in whatever period.</summary>
    public ZVMMissionData? GetCompletedMissionData(int missionId)
    {
        if (ZVMMissionManager.GetMissionTemplet(missionId) is not { } mission)
        {
            Log.Error($"Can not found MissionTemplet. missionId : {missionId}");
            return null;
        }

        return GetMissionData(mission) is { } record && record.IsPast(missionId) ? record : null;
    }

    public bool HasAlreadyCompleteMission(int tabId) => dicMissions.Values.Any(record => record.tabId == tabId && record.isComplete);

    /// <summary>By mission id.</summary>
    public Dictionary<int, ZVMMissionData> GetAlreadyCompleteMission(int tabId) =>
        GetAllMissionList(tabId)
            .Where(static record => record.isComplete)
            .DistinctBy(static record => record.mission_id)
            .ToDictionary(static record => record.mission_id);

    public bool IsTabComplete(int tabId) => completeFlag.Contains(tabId);

    public int GetRandomMissionRefreshCount(int tabId) => dicRefreshInfo.GetValueOrDefault(tabId);

    public long GetAchiecePoint() => achievePoint;

    /// <summary>A new week has begun, and the server has not sent its random missions yet.</summary>
    public bool WaitingForRandomMissionRefresh() =>
        m_dLastRandomMissionRefreshTime.Ticks > 0 && m_dLastRandomMissionRefreshTime < StartOfWeek();

    public bool CheckCompletableMission(ZVMUserData user, int tabId, bool bOnlyVisibleTab = false)
    {
        if (
            ZVMMissionManager.GetMissionTabTemplet(tabId) is not { EnableByTag: true } tab
            || (bOnlyVisibleTab && !tab.m_Visible)
            || !ZVMMissionManager.CheckMissionTabUnlocked(tabId, user)
        )
        {
            return false;
        }

        return ZVMMissionManager.GetMissionTempletListByType(tabId).Exists(mission => CanComplete(user, mission, GetMissionData(mission)))
            || (
                tab.IsGuide
                && ZVMMissionManager
                    .GetMissionStateData(ZVMMissionManager.GetMissionTemplet(tab.m_completeMissionID), user)
                    .IsMissionCanClear
            );
    }

    /// <summary>Whether a mission can be completed in any tab but those of the guide.</summary>
    public bool CheckCompletableMission(ZVMUserData user, bool bOnlyVisibleTab = false) =>
        ZVMMissionManager.DicMissionTab.Values.Any(tab => !tab.IsGuide && CheckCompletableMission(user, tab.m_tabID, bOnlyVisibleTab));

    public bool CheckCompletableGuideMission(ZVMUserData user, bool bOnlyVisibleTab = false) =>
        ZVMMissionManager.DicMissionTab.Values.Any(tab => tab.IsGuide && CheckCompletableMission(user, tab.m_tabID, bOnlyVisibleTab));

    static bool CanComplete(ZVMUserData user, ZVMMissionTemplet mission, ZVMMissionData? record) =>
        ZVMMissionManager.CanComplete(mission, user, record) == ZVM_ERROR_CODE.NEC_OK;

    static DateTime StartOfWeek() => WeeklyReset.CalcLastReset(ServiceTime.Recent, DayOfWeek.Monday);
}
