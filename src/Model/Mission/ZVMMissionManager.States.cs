/*
 * Turns the signed-in player's records into what a mission list needs: a state and count per
 * mission, a sort order, and two marks for missions that can be completed. GetMissionStateData is
 * the centre, and the other state queries, the sorting and the guide's count rest on it. The marks
 * are static and don't follow the records by themselves, so RefreshHaveClearedMissions or a setter
 * has to be called after a change. DoAfterLogout clears them together with the tracked mission.
 */
namespace Veltrane.Model;

// What the screens show of the signed-in player's missions.
public static partial class ZVMMissionManager
{
    /// <summary>
    /// Changed through SetFlag, which also tells the screens, except at logout.
    /// </summary>
    static bool m_bHaveCompletedMission;
    static bool m_bHaveCompletedMissionGuide;

    /// <summary>In the order of the lists.</summary>
    public enum MissionState
    {
        /// <summary>
        /// The positions carry meaning: Order sorts by them, and IsMissionOngoing takes in whatever
        /// stands up to ONGOING. A new state must be placed with both in mind.
        /// </summary>
        CAN_COMPLETE,
        REPEAT_CAN_COMPLETE,
        ONGOING,
        REPEAT_COMPLETED,
        LOCKED,
        COMPLETED,
    }

    /// <summary>
    /// Gives the record of the mission's group, which may be on another mission; compare mission_id
    /// or use IsPast before relying on it. Null when nobody is signed in.
    /// </summary>
    public static ZVMMissionData? GetMissionData(ZVMMissionTemplet? mission) => SignedIn?.m_MissionData.GetMissionData(mission);

    public static MissionState GetMissionState(ZVMMissionTemplet? mission) => GetMissionStateData(mission).state;

    public static MissionStateData GetMissionStateData(int missionID) => GetMissionStateData(GetMissionTemplet(missionID));

    public static MissionStateData GetMissionStateData(ZVMMissionTemplet? mission) => GetMissionStateData(mission, SignedIn);

    public static MissionStateData GetMissionStateData(ZVMMissionTemplet? mission, ZVMUserData? user)
    {
        if (mission is null || user is null || !CheckMissionTabUnlocked(mission.m_MissionTabId, user))
        {
            return new(MissionState.LOCKED);
        }

        var record = user.m_MissionData.GetMissionData(mission);
        var isDone = record?.IsPast(mission.m_MissionID) ?? false;
        // No record that speaks for this mission: there is none, it can be reset, or it is still
        // on an earlier mission of the group. With the record on 12, mission 11 is done, 12 goes
        // on below, and 13 ends here. The progress shown is then 0.
        if (record is null || CheckCanReset(mission.m_ResetInterval, record) || !(isDone || record.mission_id == mission.m_MissionID))
        {
            return new(IsMissionOpened(mission, user) ? MissionState.ONGOING : MissionState.LOCKED);
        }

        var repeats = mission.m_ResetInterval != ZVM_MISSION_RESET_INTERVAL.NONE;
        // Once the record has moved on, its times no longer belong to this mission, so a done one
        // shows its full goal.
        var count =
            !IsCumulative(mission) ? GetNonCumulativeMissionTimes(mission, user, bShowErrorlog: false)
            : isDone ? mission.m_Times
            : record.times;
        // Reaching the count isn't enough, as CanComplete also looks at the tab, the requirement
        // and the type. A POINT_EXCHANGE mission therefore stays ONGOING with its goal reached.
        var state =
            isDone ? (repeats ? MissionState.REPEAT_COMPLETED : MissionState.COMPLETED)
            : count < mission.m_Times || CanComplete(mission, user, record) != ZVM_ERROR_CODE.NEC_OK ? MissionState.ONGOING
            : repeats ? MissionState.REPEAT_CAN_COMPLETE
            : MissionState.CAN_COMPLETE;
        return new(state, count);
    }

    public static bool IsMissionOpened(ZVMMissionTemplet? mission) => IsMissionOpened(mission, SignedIn);

    /// <summary>The mission before it, if there is one, is completed.</summary>
    public static bool IsMissionOpened(ZVMMissionTemplet? mission, ZVMUserData? user) =>
        mission is not null
        && user is not null
        && (
            mission.m_MissionRequire == 0
            || (
                GetMissionTemplet(mission.m_MissionRequire) is { } required
                && user.m_MissionData.IsMissionCompleted(required)
                && CheckMissionTabUnlocked(required.m_MissionTabId, user)
            )
        );

    /// <summary>
    /// Works out both states anew at each comparison, which is costly when sorting a long list.
    /// </summary>
    public static int Comparer(ZVMMissionTemplet x, ZVMMissionTemplet y) => Order(x).CompareTo(Order(y));

    /// <summary>The order of <see cref="Comparer"/>, asking each mission's state only once.</summary>
    public static List<ZVMMissionTemplet> Sorted(IEnumerable<ZVMMissionTemplet> missions) => [.. missions.OrderBy(Order)];

    public static List<ZVMMissionTemplet> GetGuildUserMissionTemplets()
    {
        if (SignedIn?.m_MissionData is not { } records)
        {
            return [];
        }

        // Only logged; the lookup below still runs, with tab id 0.
        if (GuildTabId == 0)
        {
            Log.Error($"tabTemplet is null - ZVM_MISSION_TYPE : {ZVM_MISSION_TYPE.GUILD}");
        }

        return Sorted(GetMissionTempletListByType(GuildTabId).Where(mission => IsListedInGuild(mission, records)));
    }

    /// <summary>The points of the running day, or else of the running week.</summary>
    public static long GetRepeatMissionDataTimes(ZVM_MISSION_TYPE missionType)
    {
        // Whatever isn't REPEAT_DAILY is answered with the weekly points.
        var condition =
            missionType == ZVM_MISSION_TYPE.REPEAT_DAILY ? ZVM_MISSION_COND.HAVE_DAILY_POINT : ZVM_MISSION_COND.HAVE_WEEKLY_POINT;
        // The points are the times of the first mission with that condition. A record from before
        // the reset gives 0, even though its old count is still stored.
        var mission = DicMissionId.Values.FirstOrDefault(one => one.m_MissionCond.mission_cond == condition);
        return GetMissionData(mission) is { } record && !CheckCanReset(mission!.m_ResetInterval, record) ? record.times : 0;
    }

    public static bool GetHaveClearedMission() => m_bHaveCompletedMission;

    public static bool GetHaveClearedMissionGuide() => m_bHaveCompletedMissionGuide;

    /// <summary>News of a hidden tab leaves the mark as it is; the screens are told either way.</summary>
    public static void SetHaveClearedMission(bool bSet, bool bVisible = true) => SetFlag(ref m_bHaveCompletedMission, bSet, bVisible);

    /// <inheritdoc cref="SetHaveClearedMission"/>
    public static void SetHaveClearedMissionGuide(bool bSet, bool bVisible = true) =>
        SetFlag(ref m_bHaveCompletedMissionGuide, bSet, bVisible);

    /// <summary>Sets both marks by the player's records.</summary>
    public static void RefreshHaveClearedMissions(ZVMUserData user)
    {
        // Each of these calls raises PlayerChanged, so one refresh notifies twice.
        SetHaveClearedMission(user.m_MissionData.CheckCompletableMission(user, bOnlyVisibleTab: true));
        SetHaveClearedMissionGuide(user.m_MissionData.CheckCompletableGuideMission(user, bOnlyVisibleTab: true));
    }

    /// <summary>
    /// These fields are static and would otherwise carry over to the next player. They are set
    /// directly, so PlayerChanged isn't raised.
    /// </summary>
    [DropsPlayer]
    public static void DoAfterLogout() =>
        (m_bHaveCompletedMission, m_bHaveCompletedMissionGuide, m_TrackingMissionTemplet) = (false, false, null);

    static void SetFlag(ref bool flag, bool value, bool isVisible)
    {
        flag = isVisible ? value : flag;
        // Raised even if the value is the same as before.
        ModelCallbacks.PlayerChanged?.Invoke(PlayerChange.Missions);
    }

    /// <summary>
    /// Tuples compare from left to right: the state first, then the pool, and the mission id
    /// settles ties.
    /// </summary>
    static (MissionState, int, int) Order(ZVMMissionTemplet mission) =>
        (GetMissionState(mission), mission.m_MissionPoolID, mission.m_MissionID);

    /// <summary>Random missions only once they are drawn, those of a chain only once they are reached.</summary>
    static bool IsListedInGuild(ZVMMissionTemplet mission, ZVMUserMissionData records)
    {
        var record = records.GetMissionData(mission);
        if (mission.m_MissionRequire == 0)
        {
            // A mission at the start of a chain is listed without a record, unless it is a random
            // one.
            return record is not null || !mission.IsRandomMission;
        }

        if (record is null || records.WaitingForRandomMissionRefresh())
        {
            return false;
        }

        // Either the record is on this mission, or the one before is behind the player. If 11 is
        // required, a record on 12 will do, or one on 11 that is complete; one on 11 still in
        // progress won't.
        return record.mission_id == mission.m_MissionID
            || (
                records.GetMissionDataByMissionId(mission.m_MissionRequire) is { } before
                && (before.mission_id > mission.m_MissionRequire || (before.isComplete && before.mission_id == mission.m_MissionRequire))
            );
    }

    public readonly record struct MissionStateData(MissionState state, long progressCount = 0)
    {
        /// <summary>
        /// Also true for missions that can be completed now, since both of those states stand
        /// before ONGOING.
        /// </summary>
        public bool IsMissionOngoing => state <= MissionState.ONGOING;

        public bool IsMissionCompleted => state is MissionState.REPEAT_COMPLETED or MissionState.COMPLETED;

        public bool IsMissionCanClear => state is MissionState.CAN_COMPLETE or MissionState.REPEAT_CAN_COMPLETE;

        public bool IsLocked => state == MissionState.LOCKED;
    }
}
