namespace Veltrane.Model;

/// <summary>
/// Missions that share a count have to count the same thing, in one tab, and follow each other: players have one record for all of them, which
/// is on one at a time.
/// </summary>
public sealed class MissionGroupIdValidator
{
    readonly List<ZVMMissionTemplet> missions = [];

    public void Add(ZVMMissionTemplet mission) => missions.Add(mission);

    public void Validate()
    {
        foreach (var group in missions.GroupBy(static mission => mission.m_GroupId).Where(static group => group.Count() > 1))
        {
            var tabs = group.Select(static mission => mission.m_MissionTabId).Distinct().ToList();
            var conditions = group.Select(static mission => mission.m_MissionCond.mission_cond).Distinct().ToList();
            var first = group.Where(mission => !group.Any(other => other.m_MissionID == mission.m_MissionRequire)).ToList();
            var fault =
                tabs.Count > 1 ? $"spans several tabs. TabIds : {string.Join(',', tabs)},"
                : group.First().m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.MENTORING ? "is shared by mentoring missions."
                : conditions.Count > 1 ? $"counts several things. MissionConds : {string.Join(", ", conditions)},"
                : first.Count > 1
                    ? $"has missions that follow no other of it. MissionIds : {string.Join(", ", first.Select(static mission => mission.m_MissionID))},"
                : null;
            ZVMTempletError.Require(fault is null, $"[MissionGroupIdValidator] a counter group {fault} GroupId : {group.Key}");
        }
    }
}
