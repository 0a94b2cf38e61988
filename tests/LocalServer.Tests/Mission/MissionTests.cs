/*
 * Checks when missions pay out, using packets sent to a local server. One test claims daily
 * missions and point boxes across a day change, one counts a selectable contract, and one tries
 * donations that must be refused. The order of requests matters, since each claim depends on the
 * points or progress left by the earlier ones.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class MissionTests
{
    const int ClockingIn = 2001;
    const int ThreeBattles = 2002;
    const int FirstBox = 2101;
    const int SecondBox = 2102;
    const int LampFund = 3005;
    const int HelpWanted = 2004;
    const int FoundingStaff = 301;

    [Fact]
    public async Task A_reward_is_paid_once_when_it_is_earned_and_again_the_next_day()
    {
        using var server = new RunningServer();
        using var client = server.Connect();
        await client.Join((await client.Login()).accessToken);
        Assert.NotEqual(NEC_OK, await Claim(ThreeBattles));
        Assert.NotEqual(NEC_OK, await Claim(FirstBox));
        Assert.NotEqual(NEC_OK, await Claim(-1));
        Assert.Equal(NEC_OK, await Claim(ClockingIn));
        Assert.Equal(NEC_FAIL_MISSION_ALREADY_COMPLETED, await Claim(ClockingIn));
        // The points from clocking in are not enough for the second box.
        Assert.NotEqual(NEC_OK, await Claim(SecondBox));

        // Yesterday's points open no box.
        await server.Tell("clock 86400");
        // Skips other packets until the new server time arrives, so the claims below come after
        // the day change.
        while (await client.Next() is not ZVMPacket_SERVER_TIME_ACK) { }

        Assert.NotEqual(NEC_OK, await Claim(FirstBox));
        var all = await client.Ask<ZVMPacket_MISSION_COMPLETE_ALL_ACK>(new ZVMPacket_MISSION_COMPLETE_ALL_REQ { tabId = 2 });
        // The first box was refused just above, yet is paid here: clocking in is completed first,
        // and its points open the box within the same request.
        Assert.Equal([ClockingIn, FirstBox], all.missionIDList);
        Assert.Equal(20, all.rewardDate!.DailyMissionPoint);

        async Task<ZVM_ERROR_CODE> Claim(int id) =>
            (await client.Ask<ZVMPacket_MISSION_COMPLETE_ACK>(new ZVMPacket_MISSION_COMPLETE_REQ { missionID = id })).errorCode;
    }

    [Fact]
    public async Task The_founding_staffs_contracts_count_like_others()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var player = await Fighter.Join(server, "veteran", "");
        ZVMPacket_MISSION_COMPLETE_REQ claim = new() { missionID = HelpWanted };
        await player.Ask<ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_ACK>(
            new ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_REQ { contractId = FoundingStaff }
        );
        // Changing the pool is not yet a contract, so the mission stays unearned until the confirm
        // below.
        Assert.NotEqual(NEC_OK, (await player.Ask<ZVMPacket_MISSION_COMPLETE_ACK>(claim)).errorCode);
        await player.Ask<ZVMPacket_SELECTABLE_CONTRACT_CONFIRM_ACK>(
            new ZVMPacket_SELECTABLE_CONTRACT_CONFIRM_REQ { contractId = FoundingStaff }
        );
        Assert.Equal(NEC_OK, (await player.Ask<ZVMPacket_MISSION_COMPLETE_ACK>(claim)).errorCode);
    }

    /// <summary>
    /// The first three rows offer a bad amount to a mission that takes donations: none, a negative
    /// one, too many. The last offers a plain 1 to a mission that does not take them.
    /// </summary>
    [Theory]
    [InlineData(LampFund, 0)]
    [InlineData(LampFund, -5)]
    [InlineData(LampFund, 10_001)]
    [InlineData(ThreeBattles, 1)]
    public async Task A_donation_that_is_not_asked_for_costs_nothing(int mission, int count)
    {
        using var server = new RunningServer();
        using var client = server.Connect();
        var before = (await client.Join((await client.Login()).accessToken)).userData!;
        var reply = await client.Ask<ZVMPacket_MISSION_GIVE_ITEM_ACK>(
            new ZVMPacket_MISSION_GIVE_ITEM_REQ { missionId = mission, count = count }
        );
        Assert.NotEqual(NEC_OK, reply.errorCode);

        // Joins again to compare the balance held by the server with the one before the refused
        // donation.
        using var again = server.Connect();
        Assert.Equal(before.GetCredit(), (await again.Join((await again.Login()).accessToken)).userData!.GetCredit());
    }
}
