using System.Globalization;
using static ClientPacket.Event.EventPassMissionType;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

/// <summary>What the season pass refuses costs nothing, and every day, week and season begins anew.</summary>
public class EventPassTests
{
    const string Veteran = "veteran";

    [Fact]
    public async Task A_player_who_joins_hears_of_the_running_season()
    {
        using var server = new RunningServer();
        using var client = server.Connect();
        await client.Join((await client.Login()).accessToken);

        Assert.Equal(0, (await client.Ask<ZVMPacket_EVENT_PASS_ACK>(new ZVMPacket_EVENT_PASS_REQ())).totalExp);
        Assert.InRange(client.EventPassId, 1, 3);
    }

    [Fact]
    public async Task Rewards_levels_and_the_core_pass_are_had_once_each()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var client = await Fighter.Join(server, Veteran, "");
        var slots = await server.With(Veteran, static player => player.User.m_ArmyData.m_MaxUnitCount);
        Assert.Equal(NEC_OK, await Claim());
        Assert.Equal(NEC_FAIL_EVENT_PASS_CAN_NOT_REWARD_RECEIVE, await Claim());

        var quartz = await Quartz();
        Assert.Equal([NEC_FAIL_EVENT_PASS_UPDATE_TOTAL_EXP, NEC_FAIL_EVENT_PASS_UPDATE_TOTAL_EXP], [await Raise(0), await Raise(34)]);
        Assert.Equal(quartz, await Quartz());
        Assert.Equal(NEC_OK, await Raise(33));
        Assert.Equal(
            NEC_FAIL_EVENT_PASS_ADD_EXP,
            (
                await client.Ask<ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_PLUS_ACK>(new ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_PLUS_REQ())
            ).errorCode
        );
        Assert.Equal(NEC_OK, await BuyCore());
        Assert.Equal(NEC_FAIL_EVENT_PASS_ALREADY_PURCHASE_CORE_PASS, await BuyCore());
        Assert.Equal(quartz - (33 * 60) - 1200, await Quartz());

        // The last level brings somebody, for whom there is no room. Nothing is lost by asking.
        await server.With(Veteran, static player => player.User.m_ArmyData.m_MaxUnitCount = 0);
        Assert.Equal(NEC_FAIL_ARMY_FULL, await Claim());
        await server.With(Veteran, player => player.User.m_ArmyData.m_MaxUnitCount = slots);
        Assert.Equal(NEC_OK, await Claim());

        async Task<ZVM_ERROR_CODE> Claim() =>
            (await client.Ask<ZVMPacket_EVENT_PASS_LEVEL_COMPLETE_ACK>(new ZVMPacket_EVENT_PASS_LEVEL_COMPLETE_REQ())).errorCode;

        async Task<ZVM_ERROR_CODE> Raise(int levels) =>
            (await client.Ask<ZVMPacket_EVENT_PASS_LEVEL_UP_ACK>(new ZVMPacket_EVENT_PASS_LEVEL_UP_REQ { increaseLv = levels })).errorCode;

        async Task<ZVM_ERROR_CODE> BuyCore() =>
            (await client.Ask<ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_ACK>(new ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_REQ())).errorCode;

        Task<long> Quartz() => server.With(Veteran, static player => player.User.m_InventoryData.GetCountMiscItem(ZVMMain.IMI_QUARTZ));
    }

    [Fact]
    public async Task Only_drawn_missions_pay_and_so_many_a_day()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var client = await Fighter.Join(server, Veteran, "");
        var drawn = (await Ask(client, Daily)).missionInfoList!.ConvertAll(static slot => slot.missionId);
        var others = ZVMMissionManager.GetMissionTempletListByType(30).ConvertAll(static mission => mission.m_MissionID).Except(drawn);
        await server.With(
            Veteran,
            static player =>
            {
                var missions = ZVMMissionManager.GetMissionTempletListByType(30);
                missions.ForEach(mission => player.User.m_MissionData.AddOrUpdateMission(ZVMMissionData.Begin(mission, mission.m_Times)));
                return missions.Count;
            }
        );

        Assert.Equal(NEC_FAIL_EVENT_PASS_INVALID_MISSION_ID, await Complete(others.First()));
        Assert.Equal(NEC_FAIL_EVENT_PASS_INSUFFICIENT_MISSION_COMPLETE_COUNT, await Finish());
        Assert.Equal([NEC_OK, NEC_OK, NEC_OK], [await Complete(drawn[0]), await Complete(drawn[1]), await Complete(drawn[2])]);
        Assert.Equal(NEC_FAIL_EVENT_PASS_NOT_ENOUGH_DAILY_MISSION_QUOTA, await Complete(drawn[3]));
        Assert.Equal([NEC_OK, NEC_FAIL_EVENT_PASS_COMPLETE_FINAL_DAILY_MISSION], [await Finish(), await Finish()]);
        Assert.Equal(16640 + 600 + 600, (await client.Ask<ZVMPacket_EVENT_PASS_ACK>(new ZVMPacket_EVENT_PASS_REQ())).totalExp);

        await server.Tell("clock 86400");
        Assert.False((await Ask(client, Daily)).isFinalMissionCompleted);
        Assert.Equal(NEC_FAIL_EVENT_PASS_INSUFFICIENT_MISSION_COMPLETE_COUNT, await Finish());

        // Thirty-one days later it is another month, and another season: also for those who have played on.
        await server.Tell($"clock {31 * 86400}");
        var first = await client.Ask<ZVMPacket_EVENT_PASS_LEVEL_COMPLETE_ACK>(new ZVMPacket_EVENT_PASS_LEVEL_COMPLETE_REQ());
        Assert.Equal((NEC_OK, 1), (first.errorCode, first.rewardNormalLevel));
        using var later = await Fighter.Join(server, Veteran, "");
        Assert.Equal(0, (await later.Ask<ZVMPacket_EVENT_PASS_ACK>(new ZVMPacket_EVENT_PASS_REQ())).totalExp);

        async Task<ZVM_ERROR_CODE> Complete(int missionId) =>
            (await client.Ask<ZVMPacket_MISSION_COMPLETE_ACK>(new ZVMPacket_MISSION_COMPLETE_REQ { missionID = missionId })).errorCode;

        async Task<ZVM_ERROR_CODE> Finish() =>
            (
                await client.Ask<ZVMPacket_EVENT_PASS_FINAL_MISSION_COMPLETE_ACK>(
                    new ZVMPacket_EVENT_PASS_FINAL_MISSION_COMPLETE_REQ { missionType = Daily }
                )
            ).errorCode;
    }

    [Fact]
    public async Task What_is_done_and_not_claimed_counts_all_the_same_when_the_day_is_over()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var client = await Fighter.Join(server, Veteran, "");
        var done = (await Ask(client, Daily)).missionInfoList![0].missionId;
        await client.Ask<ZVMPacket_MISSION_COMPLETE_ACK>(new ZVMPacket_MISSION_COMPLETE_REQ { missionID = done });

        // Three missions and the day's prize, once. The season may end meanwhile.
        foreach (var _ in new[] { 1, 2 })
        {
            await server.Tell("clock 86400");
            Assert.Equal(
                16640 + 600 + 600,
                await server.With(Veteran, static player => player.State<PassRecords>().Runs.Values.Max(static run => run.Record.TotalExp))
            );
        }
    }

    [Theory]
    [InlineData("2027-03-24", "2027-03-29")]
    [InlineData("2027-03-30", "2027-04-01")]
    public async Task A_week_ends_with_its_season(string day, string end)
    {
        using var server = await Fighter.StartServer(now: DateTime.Parse(day, CultureInfo.InvariantCulture));
        await server.Tell("sample veteran");
        using var client = await Fighter.Join(server, Veteran, "");
        Assert.Equal($"{end} 04", $"{(await Ask(client, Weekly)).nextResetDate:yyyy-MM-dd HH}");
    }

    [Fact]
    public async Task A_mission_is_exchanged_three_times_for_nothing_and_five_times_for_credits()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var client = await Fighter.Join(server, Veteran, "");
        var slots = (await Ask(client, Daily)).missionInfoList!;
        Assert.Equal(NEC_FAIL_EVENT_PASS_CAN_NOT_RESET_MISSION, (await Exchange(slots[0].missionId)).errorCode);
        Assert.Equal(NEC_FAIL_EVENT_PASS_INVALID_MISSION_ID, (await Exchange(30101)).errorCode);

        var credits = await Credits();
        var missionId = slots[^1].missionId;
        for (var times = 1; times <= ZVMEventPassConst.TotalMissionRerollCount; times++)
        {
            var reply = await Exchange(missionId);
            Assert.Equal((NEC_OK, times), (reply.errorCode, reply.missionInfo.retryCount));
            Assert.DoesNotContain(
                slots,
                slot => slot.missionId == reply.missionInfo.missionId && slot.slotIndex != reply.missionInfo.slotIndex
            );
            Assert.NotEqual(missionId, reply.missionInfo.missionId);
            missionId = reply.missionInfo.missionId;
        }

        Assert.Equal(NEC_FAIL_EVENT_PASS_MAX_RETRY_COUNT, (await Exchange(missionId)).errorCode);
        Assert.Equal(credits - (5 * 20000), await Credits());

        Task<ZVMPacket_EVENT_PASS_DAILY_MISSION_RETRY_ACK> Exchange(int id) =>
            client.Ask<ZVMPacket_EVENT_PASS_DAILY_MISSION_RETRY_ACK>(new ZVMPacket_EVENT_PASS_DAILY_MISSION_RETRY_REQ { missionId = id });

        Task<long> Credits() => server.With(Veteran, static player => player.User.m_InventoryData.GetCountMiscItem(ZVMMain.IMI_CREDIT));
    }

    [Fact]
    public async Task Five_days_and_five_missions_a_week_reach_the_last_level_even_in_February()
    {
        using var server = await Fighter.StartServer();

        foreach (var pass in ZVMTempletContainer<ZVMEventPassTemplet>.Values)
        {
            var day = (pass.DailyMissionClearCount * ExpOf(30001)) + pass.DailyMissionClearRewardExp;
            var week = (5 * ExpOf(30101)) + pass.WeeklyMissionClearRewardExp;
            Assert.InRange(4 * ((5 * day) + week), pass.PassMaxExp, int.MaxValue);
        }

        static int ExpOf(int missionId) => ZVMMissionManager.GetMissionTemplet(missionId)!.m_MissionReward[0].reward_value;
    }

    static Task<ZVMPacket_EVENT_PASS_MISSION_ACK> Ask(Fighter client, EventPassMissionType type) =>
        client.Ask<ZVMPacket_EVENT_PASS_MISSION_ACK>(new ZVMPacket_EVENT_PASS_MISSION_REQ { missionType = type });
}
