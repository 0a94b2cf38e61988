namespace Veltrane.Client;

/// <summary>What the server has told of the day's or the week's missions.</summary>
sealed class EventPassMissionList
{
    /// <summary>By slot; none until the server has been asked.</summary>
    public List<ZVMEventPassMissionInfo>? Infos { get; set; }

    /// <summary>In the order of the rows.</summary>
    public List<ZVMMissionTemplet> Templets { get; set; } = [];

    /// <summary>When they are drawn anew, in UTC.</summary>
    public DateTime ResetTime { get; set; }

    public bool IsFinalCompleted { get; set; }

    public bool IsCurrent => Infos is not null && !ZVCSynchronizedTime.IsFinished(ResetTime);

    /// <summary>The missions, those that can be claimed first.</summary>
    public void Sort() =>
        Templets = [
            .. (Infos ?? [])
                .Select(static info => ZVMMissionManager.GetMissionTemplet(info.missionId))
                .OfType<ZVMMissionTemplet>()
                .OrderBy(static mission => ZVMMissionManager.GetMissionStateData(mission).state),
        ];

    public int CountCompleted(ZVMUserData? user) =>
        (Infos ?? []).Count(info => user?.m_MissionData.GetMissionDataByMissionId(info.missionId) is { isComplete: true });

    public bool ExistCompletableMission(ZVMUserData? user) =>
        Templets.Exists(mission =>
            ZVMMissionManager.CanComplete(mission, user, user?.m_MissionData.GetMissionData(mission)) == ZVM_ERROR_CODE.NEC_OK
        );
}
