/*
 * Finds the mentoring season for a moment and checks that its missions fit together. LoadFromLua
 * reads only ids; PostJoin copies the dates from the mission tab, so the tabs must be loaded
 * before it. Validate reports the first fault that FindFault meets. PostJoin must have run for all
 * seasons by then, because the dates of neighbouring seasons are compared.
 */
namespace Veltrane.Model;

/// <summary>A season of mentoring. It lasts as long as its tab of missions.</summary>
public sealed class ZVMMentoringTemplet : IZVMTempletEx
{
    public int SeasonId;
    public int RewardGroupId;
    public int MissionTabId;

    /// <summary>The mission that is done when all others of the season are.</summary>
    public int AllClearMissionId;

    public static IEnumerable<ZVMMentoringTemplet> Values => ZVMTempletContainer<ZVMMentoringTemplet>.Values;

    public int Key => SeasonId;
    public DateTime StartDate { get; private set; }
    public DateTime EndDate { get; private set; }

    public static ZVMMentoringTemplet? Find(int seasonId) => ZVMTempletContainer<ZVMMentoringTemplet>.Find(seasonId);

    /// <summary>
    /// The end is exclusive, so where one season ends at the moment another starts, the later one
    /// is found. IsSeasonOut still counts the exact end as inside.
    /// </summary>
    public static ZVMMentoringTemplet? GetMentoringTemplet(DateTime serviceTime) =>
        Values.FirstOrDefault(season => season.StartDate <= serviceTime && serviceTime < season.EndDate);

    /// <summary>The first in the file with a greater id.</summary>
    public static bool TryGetNextMentoringTemplet(int currentSeasonId, out ZVMMentoringTemplet? next) =>
        (next = Values.FirstOrDefault(season => season.SeasonId > currentSeasonId)) is not null;

    public static ZVMMentoringTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new ZVMMentoringTemplet();
        return ZVMContentsVersionManager.CheckContentsVersion(lua) ? lua.Whole(row.Read(lua), row) : null;
    }

    public bool IsSeasonOut(DateTime serviceTime) => serviceTime < StartDate || serviceTime > EndDate;

    public void PostJoin()
    {
        // Without a tab both dates keep their default, the earliest DateTime, and
        // GetMentoringTemplet cannot find the season.
        if (ZVMMissionManager.GetMissionTabTemplet(MissionTabId) is { } tab)
        {
            (StartDate, EndDate) = (tab.m_startTime, tab.m_endTime);
        }
        else
        {
            ZVMTempletError.Add($"tab templet is null, tab id: {MissionTabId}");
        }
    }

    public void Validate()
    {
        if (FindFault() is { } fault)
        {
            ZVMTempletError.Add(fault);
        }
    }

    string? FindFault()
    {
        var tab = ZVMMissionManager.GetMissionTabTemplet(MissionTabId);
        var last = ZVMMissionManager.GetMissionTemplet(AllClearMissionId);
        // The arms are tried from top to bottom, and the order matters. Those that start with a
        // discard test other things than the condition itself. The null arm catches a missing
        // final mission, or one without a condition, so the arms below it can use last. The break
        // is measured only against the season whose id is exactly one lower: with 10 minutes
        // required, a gap of 9 is a fault and one of 10 is not. At the end, a final mission that
        // lists 4 missions must have m_Times of 4, and each listed mission must exist in this
        // season's tab.
        return last?.m_MissionCond switch
        {
            _ when Find(SeasonId - 1) is { } before
                    && (StartDate - before.EndDate).TotalMinutes < ZVMMentoringConst.MentoringSeasonInitMinutes =>
                $"전 시즌의 endDate과 이번 시즌의 startDate의 차이가 정산기간 보다 적습니다. season id: {SeasonId}",
            _ when tab is null => $"TabId가 MissionTabTemplet에 존재하지 않습니다. season id: {SeasonId}, tabId: {MissionTabId}",
            _ when tab.m_MissionType != ZVM_MISSION_TYPE.MENTORING =>
                $"MissionTabTemplet의 MissionType이 유효하지 않습니다. mission type: {tab.m_MissionType}",
            _ when ZVMMentoringRewardTemplet.GetRewardGroupList(RewardGroupId) is null =>
                $"RewardGroupId가 MentoringRewardTemplet에 존재하지 않았습니다. season id: {SeasonId}, rewardGroupId: {RewardGroupId}",
            null => $"MissionId가 MissionTemplet에 존재하지 않았습니다. season id: {SeasonId}, missionId: {AllClearMissionId}",
            _ when OtherTab(last) is { } fault => fault,
            { mission_cond: not ZVM_MISSION_COND.MENTORING_MISSION_CLEARED and var type } =>
                $"MissionConditionType이 유효하지 않습니다. season id: {SeasonId}, missionConditionType: {type}",
            { value1: [] } => $"MissionConditionValue가 비어 있습니다. season id: {SeasonId}",
            { value1.Count: var count } when count != last.m_Times =>
                $"MissionTempet의 Times와 MissionCond 조건 카운트가 일치하지 않습니다. season id: {SeasonId}",
            { value1: var ids } => ids.Select(FaultOfPart).FirstOrDefault(static fault => fault is not null),
        };
    }

    /// <summary>
    /// Checks one mission that the final mission counts; null means that it is sound.
    /// </summary>
    string? FaultOfPart(int missionId) =>
        ZVMMissionManager.GetMissionTemplet(missionId) is { } mission
            ? OtherTab(mission)
            : $"missionTemplet의 missionCond에 해당 mission id가 존재하지 않습니다. mission id: {missionId}";

    /// <summary>
    /// Used for the final mission and for each one it lists, since all must lie in the tab that
    /// gives the season its dates.
    /// </summary>
    string? OtherTab(ZVMMissionTemplet mission) =>
        mission.m_MissionTabId == MissionTabId
            ? null
            : $"멘토링의 MissionTabId와 MissionTemplet의 TabTemplet의 TabId가 같지 않습니다. mission tab id: {mission.m_MissionTabId}, mentroing tab id: {MissionTabId}";

    /// <summary>
    /// The single &amp; reads the remaining columns even after one is missing.
    /// </summary>
    bool Read(ZVMLua lua) =>
        lua.GetData("m_MentoringSeasonID", ref SeasonId)
        & lua.GetData("m_MentoringAllClearMissionID", ref AllClearMissionId)
        & lua.GetData("m_MissionTabID", ref MissionTabId)
        & lua.GetData("m_RewardGroupID", ref RewardGroupId);
}
