namespace Veltrane.Client;

/// <summary>Who the player is in mentoring, how its season stands, and whether something waits for him.</summary>
public static class ZVCMentoringUtil
{
    public enum MENTORING_STATS
    {
        MS_NONE,

        /// <summary>The first minutes of a season, and the time after its end.</summary>
        MS_MAINTENANCE,

        /// <summary>The season has just ended, and the server has been asked for the next.</summary>
        MS_SEASON_ID_REQ,

        MS_ACTIVE,
    }

    public static ZVMMentoringTemplet? GetCurrentTempet() =>
        ZVMMentoringTemplet.Find(ZVCScenManager.CurrentUserData()?.MentoringData.SeasonId ?? 0);

    /// <summary>Whoever has a mentor stays a mentee, however far he gets.</summary>
    public static MentoringIdentity GetMentoringIdentity(ZVMUserData? userData) =>
        userData is { MentoringData.MyMentor: null } && userData.m_UserLevel > ZVMMentoringConst.MentorAddLimitLevel
            ? MentoringIdentity.Mentor
            : MentoringIdentity.Mentee;

    public static int GetMenteeMissionMaxCount() => GetMenteeMissionMaxCount(GetCurrentTempet());

    /// <summary>Includes the mission for having done all others.</summary>
    public static int GetMenteeMissionMaxCount(ZVMMentoringTemplet? templet) => MissionsOf(templet)?.Count + 1 ?? 0;

    public static MENTORING_STATS CheckMentoringSeason()
    {
        if (GetCurrentTempet() is not { } season || ZVMMissionManager.GetMissionTabTemplet(season.MissionTabId) is not { } tab)
        {
            return MENTORING_STATS.MS_NONE;
        }

        var (now, change) = (ServiceTime.Now, TimeSpan.FromMinutes(ZVMMentoringConst.MentoringSeasonInitMinutes));
        if (now < tab.m_endTime)
        {
            return now - tab.m_startTime <= change ? MENTORING_STATS.MS_MAINTENANCE : MENTORING_STATS.MS_ACTIVE;
        }

        if (now - tab.m_endTime >= change)
        {
            return MENTORING_STATS.MS_MAINTENANCE;
        }

        ZVCPacketSender.Send_ZVMPacket_MENTORING_SEASON_ID_REQ();
        return MENTORING_STATS.MS_SEASON_ID_REQ;
    }

    public static bool IsCanReceiveMenteeMissionReward(ZVMUserData? userData) =>
        userData is { MentoringData: { MyMentor: not null, bMenteeGraduate: false } }
        && MissionsOf(GetCurrentTempet())
            ?.Select(ZVMMissionManager.GetMissionTemplet)
            .Any(mission => mission is not null && ZVMMissionManager.GetMissionStateData(mission, userData).IsMissionCanClear) == true;

    public static bool IsDontHaveMentor(ZVMUserData? userData) =>
        userData is { MentoringData.MyMentor: null } && GetMentoringIdentity(userData) == MentoringIdentity.Mentee;

    static IReadOnlyList<int>? MissionsOf(ZVMMentoringTemplet? season) =>
        season is null ? null : ZVMMissionManager.GetMissionTemplet(season.AllClearMissionId)?.m_MissionCond.value1;
}
