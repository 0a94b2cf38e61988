namespace Veltrane.Model;

public sealed partial class ZVMUserMissionData
{
    public void SetTabComplete(int tabId) => completeFlag.Add(tabId);

    public void SetAchievePoint(long value) => achievePoint = value;

    public void AddAchievePoint(long value) => achievePoint += value;

    public void SetRandomMissionRefreshCount(int tabId, int count) => dicRefreshInfo[tabId] = count;

    public bool DecreaseRandomMissionRefreshCount(int tabId)
    {
        if (GetRandomMissionRefreshCount(tabId) <= 0)
        {
            return false;
        }

        dicRefreshInfo[tabId]--;
        return true;
    }

    public void AddMission(ZVMMissionData record)
    {
        if (MissionOf(record) is not { } mission)
        {
            return;
        }

        if (!dicMissions.TryAdd(record.group_id, record))
        {
            Log.Error($"MissionGroup Already exist. {record.mission_id}");
        }
        else if (mission.IsRandomMission)
        {
            dicRefreshInfo.TryAdd(mission.m_MissionTabId, mission.m_TabTemplet.m_MissionRefreshFreeCount);
        }
    }

    public void AddOrUpdateMission(ZVMMissionData record)
    {
        if (MissionOf(record) is not null)
        {
            dicMissions[record.group_id] = record;
        }
    }

    /// <summary>Takes a record of the server's update notice and raises the marks. True when it makes its mission completable.</summary>
    public bool ApplyUpdate(ZVMUserData user, ZVMMissionData record)
    {
        if (MissionOf(record) is not { m_TabTemplet: { m_MissionType: not ZVM_MISSION_TYPE.TUTORIAL } tab } mission)
        {
            return false;
        }

        var isCompletable = CanComplete(user, mission, record);
        var wasCompletable = ZVMMissionManager.IsCumulative(mission) && CanComplete(user, mission, GetMissionData(mission));
        dicMissions[record.group_id] = record;
        if (isCompletable && tab is { EnableByTag: true, IsGuide: true })
        {
            ZVMMissionManager.SetHaveClearedMissionGuide(true, tab.m_Visible);
        }
        else if (isCompletable && tab.EnableByTag)
        {
            ZVMMissionManager.SetHaveClearedMission(true, tab.m_Visible);
        }

        return isCompletable && !wasCompletable;
    }

    public void RemoveMission(int groupId) => dicMissions.Remove(groupId);

    public void RemoveAllRandomMissionInTab(int tabId) => GetRandomMissionList(tabId).ForEach(record => RemoveMission(record.group_id));

    public void OnRandomMissionRefresh()
    {
        m_dLastRandomMissionRefreshTime = StartOfWeek();
        ModelCallbacks.PlayerChanged?.Invoke(PlayerChange.RandomMissions);
    }

    /// <summary>The server has accepted the completion. Steps of the tutorial get their record only now.</summary>
    public void SetCompleteMissionData(int missionId)
    {
        if (ZVMMissionManager.GetMissionTemplet(missionId) is not { } mission)
        {
            return;
        }

        if (GetMissionData(mission) is { } record)
        {
            SetComplete(record);
        }
        else if (mission.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.TUTORIAL)
        {
            SetComplete(ZVMMissionData.Begin(mission, times: 1));
        }

        if (ZVMMissionManager.GetTrackingMissionTemplet() == mission)
        {
            ZVMMissionManager.SetTrackingMissionTemplet(null);
        }
    }

    /// <summary>Within its group the record moves on and keeps its count.</summary>
    public void SetComplete(ZVMMissionData record)
    {
        var next = ZVMMissionManager.GetNextMissionTemplet(record);
        record.isComplete = next?.m_GroupId != record.group_id;
        record.last_update_date = ServerClock.UtcNow.Ticks;
        if (!record.isComplete)
        {
            record.mission_id = next!.m_MissionID;
        }
        else if (next is not null && !ZVMMissionManager.IsCumulative(next) && GetMissionData(next) is null)
        {
            // Nothing is counted for such a mission, so no notice would ever bring its record.
            AddMission(ZVMMissionData.Begin(next));
        }

        if (!dicMissions.ContainsKey(record.group_id))
        {
            AddMission(record);
        }
    }

    static ZVMMissionTemplet? MissionOf(ZVMMissionData record)
    {
        var mission = ZVMMissionManager.GetMissionTemplet(record.mission_id);
        if (mission is null)
        {
            Log.Error($"Invalid MissionId. {record.mission_id}");
        }

        return mission;
    }
}
