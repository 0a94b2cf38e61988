/*
 * Checks how missions count, reset, unlock and get claimed, and when the attendance calendar is
 * due. Each test gets a new user and a stopped clock, while the tables and their error list are
 * shared by the class. Records go into the user's mission data, and the static methods of
 * ZVMMissionManager find that user through ModelCallbacks.CurrentUser. SetClock moves the time;
 * Dispose puts the former clock back.
 */
using System.Globalization;
using Veltrane.Model.Tests;
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.Packer.Tests;

/// <summary>Missions and attendance, on the game's own tables. Service time is nine hours ahead of UTC.</summary>
public sealed class MissionTests : IClassFixture<LoadedTables>, IDisposable
{
    /// <summary>
    /// These three are IDs in the game's own tables, so a change there can break the tests.
    /// </summary>
    const int DailyBattles = 2002;
    const int TenBattles = 4101;
    const int FirstWeek = 6;

    readonly LoadedTables tables;
    readonly ZVMUserData user = new();
    /// <summary>
    /// Read before the constructor's body replaces the clock, so that Dispose can put it back.
    /// </summary>
    readonly IServiceClock clock = ServiceTime.Clock;

    public MissionTests(LoadedTables tables)
    {
        this.tables = tables;
        SetClock("2031-03-05 12:00");
        ModelCallbacks.CurrentUser = () => user;
        // The error list belongs to the whole class; what an earlier test has left in it would
        // spoil the counts here.
        tables.Errors.Clear();
    }

    ZVMUserMissionData Records => user.m_MissionData;

    public void Dispose() => (ServiceTime.Clock, ModelCallbacks.CurrentUser) = (clock, null);

    [Fact]
    public void A_ladder_keeps_its_count_from_rung_to_rung()
    {
        // ApplyUpdate returns true just when the mission becomes claimable: not at 9 of 10, at 12
        // yes, and not again at 13.
        Assert.False(Records.ApplyUpdate(user, Record(TenBattles, 9)));
        Assert.True(Records.ApplyUpdate(user, Record(TenBattles, 12)));
        Assert.False(Records.ApplyUpdate(user, Record(TenBattles, 13)));
        Assert.True(GetHaveClearedMission());
        Assert.Equal([new(MissionState.CAN_COMPLETE, 13), new(MissionState.LOCKED)], States(TenBattles, TenBattles + 1));

        Records.SetCompleteMissionData(TenBattles);
        // The answer of GetHaveClearedMission is renewed here, after the claim has changed the
        // records.
        RefreshHaveClearedMissions(user);

        Assert.False(GetHaveClearedMission());
        // The claimed rung shows its own goal of 10, while the next one goes on from 13 instead of
        // starting at 0.
        Assert.Equal([new(MissionState.COMPLETED, 10), new(MissionState.ONGOING, 13)], States(TenBattles, TenBattles + 1));
        // The record has moved on with the claim, so the same rung can't be claimed a second time.
        Assert.Equal(
            NEC_FAIL_MISSION_INVALID_MISSION_ID,
            CanComplete(GetMissionTemplet(TenBattles), user, Records.GetMissionDataByMissionId(TenBattles))
        );
    }

    [Fact]
    public void What_was_not_claimed_yesterday_is_lost()
    {
        Records.AddMission(Record(DailyBattles, 3));
        Assert.Equal(MissionState.REPEAT_CAN_COMPLETE, GetMissionStateData(DailyBattles).state);

        // Four in the morning is the first minute of the new day. The record of three battles is
        // still there, but it counts as empty and can't be claimed.
        SetClock("2031-03-06 04:00");

        Assert.Equal(new(MissionState.ONGOING), GetMissionStateData(DailyBattles));
        Assert.False(Records.CheckCompletableMission(user));
    }

    // The 3rd of March 2031 is a Monday.
    [Theory]
    [InlineData(ZVM_MISSION_RESET_INTERVAL.DAILY, "2031-03-04 04:00", "2031-03-05 03:59", false)]
    [InlineData(ZVM_MISSION_RESET_INTERVAL.DAILY, "2031-03-05 03:59", "2031-03-05 04:00", true)]
    [InlineData(ZVM_MISSION_RESET_INTERVAL.WEEKLY, "2031-02-24 04:00", "2031-03-03 03:59", false)]
    [InlineData(ZVM_MISSION_RESET_INTERVAL.WEEKLY, "2031-03-03 03:59", "2031-03-03 04:00", true)]
    [InlineData(ZVM_MISSION_RESET_INTERVAL.MONTHLY, "2031-02-01 04:00", "2031-03-01 03:59", false)]
    [InlineData(ZVM_MISSION_RESET_INTERVAL.MONTHLY, "2031-03-01 03:59", "2031-03-01 04:00", true)]
    [InlineData(ZVM_MISSION_RESET_INTERVAL.NONE, "2021-03-01 03:59", "2031-03-01 04:00", false)]
    public void Periods_end_at_four_in_the_morning(ZVM_MISSION_RESET_INTERVAL interval, string updated, string now, bool isDue)
    {
        // The cases stand in pairs around each limit: at 03:59 the old period still holds, at
        // 04:00 it is over. With NONE even ten years don't end it.
        SetClock(now);
        Assert.Equal(isDue, CheckCanReset(interval, new() { last_update_date = Utc(updated).Ticks }));
    }

    [Fact]
    public void The_guide_leads_from_mission_to_mission_and_opens_its_next_chapter()
    {
        Records.AddMission(Record(10101, 0));
        Assert.False(Records.CheckCompletableGuideMission(user));
        // The dungeons that the story missions below ask for; with these cleared, each of them can
        // be claimed in turn.
        user.m_dicZVMDungeonClearData = new[] { 1101, 1103, 1105, 1108, 1110, 1201, 1204, 1208, 1301, 1304, 1308 }.ToDictionary(
            static id => id,
            static _ => new ZVMDungeonClearData()
        );

        foreach (
            var id in new[] { 10101, 10102, 10103, 10104, 10201, 10202, 10203, 10301, 10302, 10303, 10304, 10401, 10402, 10403, 10404 }
        )
        {
            // Tab 102 opens with the claim of 10104: while that one is still current the tab is
            // shut, and when 10201 comes up it is open.
            Assert.Equal(id > 10200, CheckMissionTabUnlocked(102, user));
            // Before each claim the mission must be the current one, with one mission of the guide
            // ready to be claimed.
            Assert.Equal(
                (id, 1, false),
                (GetCurrentGrowthMissionTemplet()?.m_MissionID, GetGuideMissionClearCount(), IsGuideMissionAllClear())
            );
            Records.SetCompleteMissionData(id);
        }

        // Behind the story come the modes, then the hard nights. What is counted has a record from the first count on.
        foreach (var id in new[] { 10501, 10502, 10503, 10504, 10505, 10601, 10602, 10603, 10701, 10702, 10703, 10704, 10705, 10706 })
        {
            Assert.Equal((id, false), (GetCurrentGrowthMissionTemplet()?.m_MissionID, IsGuideMissionAllClear()));
            if (Records.GetMissionDataByGroupId(id) is null)
            {
                Records.AddMission(Record(id, 1));
            }

            Records.SetCompleteMissionData(id);
        }

        // After the last claim no mission is current, and this is what the guide's end looks like
        // to a caller.
        Assert.Null(GetCurrentGrowthMissionTemplet());
        Assert.True(IsGuideMissionAllClear());
        Assert.Empty(tables.Errors);
    }

    [Theory]
    [InlineData("2031-02-26 12:00", true)]
    [InlineData("2031-02-26 11:59", false)]
    public void A_new_player_has_seven_days(string registered, bool isOpen)
    {
        // The clock stands at noon on the 5th of March. Noon on the 26th of February is exactly
        // seven days before and still counts; a minute earlier doesn't.
        user.m_ZVMUserDateData.m_RegisterTime = Utc(registered);
        Assert.Equal(
            isOpen,
            ZVMContentUnlockManager.IsContentUnlocked(user, new UnlockInfo(STAGE_UNLOCK_REQ_TYPE.SURT_MISSION_TAB_UNLOCKED, FirstWeek))
        );
    }

    [Fact]
    public void A_record_of_an_unknown_mission_is_reported_and_left_out()
    {
        Assert.False(Records.ApplyUpdate(user, new() { mission_id = 7, group_id = 7 }));
        Assert.Empty(Records.GetAllMissions());
        // Single also fails on a second error, so the record must be reported once.
        Assert.Contains("Invalid MissionId. 7", Assert.Single(tables.Errors));
    }

    [Theory]
    [InlineData("m_MissionCond = 'LOGIN_TIMES', m_MissionValue = '5', m_MissionValue2 = 4", "after its last hour")]
    [InlineData("m_MissionCond = 'USE_RESOURCE'", "needs an item")]
    [InlineData("m_MissionValue = '1,x'", "Load failed")]
    [InlineData("m_MissionTabId = 77", "tabTemplet is null")]
    [InlineData("m_MissionCond = 'NONE'", "Invalid Mission CondData")]
    public void A_bad_mission_is_one_error(string columns, string error)
    {
        using var lua = new ZVMLua();
        // The case's columns come last, so that m_MissionTabId = 77 takes the place of the 2
        // before it.
        lua.DoString(
            $"T = {{ m_MissionCounterGroupID = 9, m_MissionID = 9, m_MissionTabId = 2, m_ResetInterval = 'DAILY', m_Times = 1, {columns} }}"
        );
        lua.OpenTable("T");
        // Some mistakes already stop the loading, which then returns null; others show in
        // Validate. Either way there must be one error.
        ZVMMissionTemplet.LoadFromLUA(lua)?.Validate();

        Assert.Contains(error, Assert.Single(tables.Errors));
    }

    [Theory]
    [InlineData(TenBattles, 0)]
    [InlineData(0, 1)]
    public void Missions_that_share_a_count_follow_each_other(int required, int errors)
    {
        // Mission 9 joins the group of TenBattles. If it requires that mission, the two form a
        // chain; with 0 it has no forerunner, and the validator reports it.
        var groups = new MissionGroupIdValidator();
        groups.Add(GetMissionTemplet(TenBattles)!);
        groups.Add(
            new()
            {
                m_MissionID = 9,
                m_GroupId = TenBattles,
                m_MissionTabId = GetMissionTemplet(TenBattles)!.m_MissionTabId,
                m_MissionCond = GetMissionTemplet(TenBattles)!.m_MissionCond,
                m_MissionRequire = required,
            }
        );
        groups.Validate();
        Assert.Equal(errors, tables.Errors.Count);
    }

    [Theory]
    [InlineData(0, "2031-03-05 11:00", true)]
    [InlineData(3, "2031-03-05 04:00", false)]
    [InlineData(3, "2031-03-05 03:59", true)]
    [InlineData(28, "2031-03-01 12:00", false)]
    public void The_calendar_of_the_month_is_due_once_a_day(int count, string checkedIn, bool isDue)
    {
        var data = ZVMAttendanceManager.AddNeedAttendanceKeyByTemplet(null);
        // The stored count and the last check-in are set by hand. With a count of 0 it is due even
        // an hour after a check-in, and with 28 it isn't due even days later.
        var record = Assert.Single(data.AttList);
        (record.Count, data.LastUpdateDate) = (count, Utc(checkedIn));

        // The calendar of March runs until the first day of April, at the hour when a day begins.
        Assert.Equal(Utc("2031-04-01 04:00"), record.EventEndDate);
        Assert.Equal(isDue, ZVMAttendanceManager.CheckNeedAttendance(data, ServerClock.UtcNow));
    }

    static ZVMMissionData Record(int missionId, long times) => ZVMMissionData.Begin(GetMissionTemplet(missionId)!, times);

    static MissionStateData[] States(params int[] ids) => [.. ids.Select(GetMissionStateData)];

    /// <summary>
    /// Noon of service time becomes 03:00 UTC, and 04:00 becomes 19:00 of the day before.
    /// </summary>
    static DateTime Utc(string serviceTime) => DateTime.Parse(serviceTime, CultureInfo.InvariantCulture).AddHours(-9);

    static void SetClock(string serviceTime)
    {
        ServiceTime.Clock = new StoppedClock(Utc(serviceTime), TimeSpan.FromHours(9));
        // Renewed after the clock is set, so that the tables' intervals follow the new time.
        GameTables.RenewIntervals();
    }
}
