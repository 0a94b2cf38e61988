using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

/// <summary>What the events refuse costs nothing, and what a player has in one begins anew when it comes round again.</summary>
public class EventTests
{
    const int KillCount = 1;
    const int Bingo = 11;
    const int FirstMissionTile = 6;
    const int Token = 601;

    [Fact]
    public async Task A_bingo_line_is_paid_once_and_the_next_month_has_a_new_board()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var client = await Fighter.Join(server, "veteran", "");
        Assert.Equal(NEC_OK, await Claim(1));
        Assert.Equal(NEC_FAIL_EVENT_BINGO_ALREADY_REWARD, await Claim(1));
        Assert.Equal(NEC_FAIL_EVENT_NOT_ALL_CLEARED, await Claim(0));

        Assert.Equal(NEC_FAIL_EVENT_BINGO_INVALID_TILE_INDEX, (await Pick(FirstMissionTile)).errorCode);
        var picked = await Pick(0);
        Assert.Equal((NEC_OK, 0), (picked.errorCode, picked.mileage));
        Assert.Equal(0, Assert.Single(picked.rewardData!.bingoTileList).tileIndex);
        Assert.Equal(NEC_FAIL_EVENT_BINGO_NOT_ENOUGH_MILEAGE, (await Pick(2)).errorCode);

        await server.With("veteran", static player => player.Pay(Token, player.User.m_InventoryData.GetCountMiscItem(Token)));
        Assert.NotEqual(NEC_OK, (await Draw()).errorCode);

        // Of two lines that wait, the one that is asked for is paid.
        await server.With(
            "veteran",
            static player =>
                player.Grant(Enumerable.Range(0, 25).Select(static tile => Grants.Of(ZVM_REWARD_TYPE.RT_BINGO_TILE, Bingo, tile)))
        );
        var falling = await client.Ask<ZVMPacket_EVENT_BINGO_REWARD_ACK>(
            new ZVMPacket_EVENT_BINGO_REWARD_REQ { eventId = Bingo, rewardIndex = 10 }
        );
        Assert.Equal(ZVMMain.IMI_QUARTZ, Assert.Single(falling.rewardData!.miscItemDataList).ItemID);

        // Thirty-one days later it is another month, whatever the date is today.
        await server.Tell($"clock {31 * 86400}");
        using var later = server.Connect();
        var board = Assert.Single((await later.Join((await later.Login("veteran", "")).accessToken)).eventInfo.bingoInfo);
        Assert.Empty(board.markTileIndexList);
        Assert.Empty(board.rewardList);
        var mission = await server.With(
            "veteran",
            static player => player.User.m_MissionData.GetMissionData(ZVMMissionManager.GetMissionTemplet(11001))
        );
        Assert.False(mission!.isComplete);

        async Task<ZVM_ERROR_CODE> Claim(int index) =>
            (
                await client.Ask<ZVMPacket_EVENT_BINGO_REWARD_ACK>(
                    new ZVMPacket_EVENT_BINGO_REWARD_REQ { eventId = Bingo, rewardIndex = index }
                )
            ).errorCode;

        Task<ZVMPacket_EVENT_BINGO_INDEX_MARK_ACK> Pick(int tile) =>
            client.Ask<ZVMPacket_EVENT_BINGO_INDEX_MARK_ACK>(
                new ZVMPacket_EVENT_BINGO_INDEX_MARK_REQ { eventId = Bingo, tileIndex = tile }
            );

        Task<ZVMPacket_EVENT_BINGO_RANDOM_MARK_ACK> Draw() =>
            client.Ask<ZVMPacket_EVENT_BINGO_RANDOM_MARK_ACK>(new ZVMPacket_EVENT_BINGO_RANDOM_MARK_REQ { eventId = Bingo });
    }

    [Fact]
    public async Task Steps_of_a_kill_count_are_claimed_in_their_order_and_not_before_they_are_reached()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var client = await Fighter.Join(server, "veteran", "");
        Assert.Equal(NEC_FAIL_KILL_COUNT_INVALID_STEP, await Claim(2));
        Assert.Equal(NEC_OK, await Claim(1));
        Assert.Equal(NEC_FAIL_KILL_COUNT_REWARD_ALREADY_GIVEN, await Claim(1));
        Assert.Equal(NEC_FAIL_KILL_COUNT_NOT_ENOUGH_COUNT, await Claim(2));

        async Task<ZVM_ERROR_CODE> Claim(int step) =>
            (
                await client.Ask<ZVMPacket_KILL_COUNT_USER_REWARD_ACK>(
                    new ZVMPacket_KILL_COUNT_USER_REWARD_REQ { templetId = KillCount, stepId = step }
                )
            ).errorCode;
    }

    [Fact]
    public async Task A_race_day_has_one_team_and_three_races_and_its_result_comes_by_mail()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var client = await Fighter.Join(server, "veteran", "");
        Assert.NotEqual(NEC_OK, await Race());
        Assert.Equal(NEC_OK, await Back(RaceTeam.TeamB));
        Assert.NotEqual(NEC_OK, await Back(RaceTeam.TeamA));
        Assert.NotEqual(NEC_OK, await Race(lane: 2));
        Assert.Equal([NEC_OK, NEC_OK, NEC_OK], [await Race(), await Race(), await Race()]);
        var tokens = await Tokens();
        Assert.NotEqual(NEC_OK, await Race());
        Assert.Equal(tokens, await Tokens());

        var mails = await Mails();
        await server.Tell("clock 86400");
        Assert.Equal(mails + 1, await Mails());

        async Task<ZVM_ERROR_CODE> Back(RaceTeam team) =>
            (await client.Ask<ZVMPACKET_RACE_TEAM_SELECT_ACK>(new ZVMPACKET_RACE_TEAM_SELECT_REQ { selectTeam = team })).errorCode;

        async Task<ZVM_ERROR_CODE> Race(int lane = 0) =>
            (await client.Ask<ZVMPACKET_RACE_START_ACK>(new ZVMPACKET_RACE_START_REQ { selectLine = lane })).errorCode;

        Task<long> Tokens() => server.With("veteran", static player => player.User.m_InventoryData.GetCountMiscItem(Token));

        Task<int> Mails() =>
            server.With(
                "veteran",
                static player => player.Record.Posts.Count(static post => post.title?.Contains("ROOFTOP", StringComparison.Ordinal) == true)
            );
    }
}
