namespace Veltrane.Client;

/// <summary>An event's missions in places that its picture gives them. They are those of the tab that bears the event's id.</summary>
public sealed class ZVCUIEventSubUIFixedMission : EventMissionList
{
    public List<ZVCUIMissionAchieveSlot> m_lstMissionSlot = [];
    public ScrollView? m_srMission;

    readonly FrameTimer everySecond = new();

    protected override int ShownTabID => m_tabTemplet?.m_EventID ?? 0;

    public override void Init()
    {
        base.Init();
        ZVCUtil.SetScrollHotKey(m_srMission);
        m_lstMissionSlot.ForEach(static row => row.Init());
    }

    public override void Refresh()
    {
        var missions = BuildMissionTempletList();
        if (missions.Count != m_lstMissionSlot.Count)
        {
            Log.Error($"MissionCount error! - TempletCount : {missions.Count}, SlotCount : {m_lstMissionSlot.Count}");
        }

        foreach (var (row, mission) in m_lstMissionSlot.ShowFor(missions))
        {
            row.m_bShowRewardName = true;
            SetData(row, mission);
        }

        ShowCompleteAll();
    }

    protected override void ShowMissions(ZVCEventMissionTemplet missions) => Refresh();

    protected override void OnFrame()
    {
        if (m_objResetRemainTime is { IsActive: true } && everySecond.IsDue())
        {
            Refresh();
        }
    }

    List<ZVMMissionTemplet> BuildMissionTempletList() =>
        User is { } user && ZVMMissionManager.GetMissionTabTemplet(ShownTabID) is not null
            ?
            [
                .. ZVMMissionManager
                    .GetMissionTempletListByType(ShownTabID)
                    .Where(mission => MissionLists.IsReached(mission, user.m_MissionData))
                    .OrderBy(static mission => (mission.m_MissionPoolID, mission.m_MissionID)),
            ]
            : [];
}
