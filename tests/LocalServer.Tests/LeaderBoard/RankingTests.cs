/*
 * Checks the leader boards of a local server, both in its own state and as a client receives them.
 * The first test reads scores through the Rankings feature, moves the server's clock on by two
 * days and reads them again. The second gives the player points and compares the short list with
 * the full one. Each test starts its own server, so clock changes do not carry over.
 */
using static Veltrane.Model.LeaderBoardType;

namespace Veltrane.LocalServer.Tests;

public class RankingTests
{
    [Theory]
    [InlineData(BT_ACHIEVE, 0, false)]
    [InlineData(BT_SHADOW, 1001, true)]
    [InlineData(BT_TIMEATTACK, 15103, true)]
    [InlineData(BT_FIERCE, 0, false)]
    public async Task Companies_get_better_as_time_goes_on(LeaderBoardType board, int criteria, bool isTime)
    {
        using var server = new RunningServer();
        var season = criteria;
        // This board's season is looked up on the server, and the clock is moved to a minute after
        // its start. A season starting in 3600 seconds gives a step of 3660; one that began 500
        // seconds ago gives -440, which is raised to 1.
        if (board == BT_FIERCE)
        {
            season = await server.Do(static _ => ZVMFierceTemplet.GetCurrentFierceTemplet(ServiceTime.Now)!.Key);
            var toStart = await server.Do(_ => (ZVMFierceTemplet.Find(season)!.FierceGameStart - ServiceTime.Now).TotalSeconds);
            await server.Tell($"clock {(int)Math.Max(toStart + 60, 1)}");
        }

        var before = await Scores();
        Assert.InRange(before.Count, 20, 300);
        Assert.Equal(isTime ? before.Order() : before.OrderDescending(), before);
        await server.Tell("clock 86400");
        await server.Tell("clock 86400");
        var after = await Scores();
        // On time boards a lower score is better, so the total may not rise; on the others it may
        // not fall. Equal totals pass.
        Assert.True(isTime ? after.Sum() <= before.Sum() : after.Sum() >= before.Sum());
        Assert.Empty(server.Errors);

        Task<List<long>> Scores() =>
            server.Do(server => server.Feature<Rankings>().Of(board, season).Select(static one => one.Score).ToList());
    }

    [Fact]
    public async Task Player_has_a_place_among_all_but_only_the_top_is_sent_at_first()
    {
        using var server = new RunningServer();
        using var mara = await server.Join();
        // Rank 0 means no place yet, as the player has no points.
        Assert.Equal(0, (await Ask(isAll: false)).userRank);
        await server.With("mara", static player => player.User.m_MissionData.achievePoint = 10);
        var (top, whole) = (await Ask(isAll: false), await Ask(isAll: true));
        Assert.Equal((10, 100), (top.leaderBoardAchieveData.achieveData.Count, whole.leaderBoardAchieveData.achieveData.Count));
        // The player ranks below the 100 entries sent, so the rank must come from the whole board
        // and not from the list.
        Assert.InRange(whole.userRank, 101, 301);

        var unknown = new ZVMPacket_LEADERBOARD_TIMEATTACK_LIST_REQ { stageId = 1 };
        Assert.NotEqual(ZVM_ERROR_CODE.NEC_OK, (await mara.Ask<ZVMPacket_LEADERBOARD_TIMEATTACK_LIST_ACK>(unknown)).errorCode);

        Task<ZVMPacket_LEADERBOARD_ACHIEVE_LIST_ACK> Ask(bool isAll) =>
            mara.Ask<ZVMPacket_LEADERBOARD_ACHIEVE_LIST_ACK>(new ZVMPacket_LEADERBOARD_ACHIEVE_LIST_REQ { isAll = isAll });
    }
}
