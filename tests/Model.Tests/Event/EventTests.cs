/*
 * Tests bingo boards, event passes and races against tables that the constructor loads anew for
 * each test and Dispose drops again. Bingo tests feed marked tiles through ZVMEventManager, mark
 * more of them and watch which rewards wait. Pass and race tests install an interval with fixed
 * dates first and then ask for weeks, prices or days at a given moment. Because the managers and
 * tables are static, a test may change a loaded row as long as that cleanup stays in place.
 */
using System.Globalization;

namespace Veltrane.Model.Tests;

/// <summary>On the game's own tables.</summary>
public sealed class EventTests : IDisposable
{
    const int Bingo = 11;

    readonly LogLines log = new();

    public EventTests() => OwnTables.Load();

    public void Dispose()
    {
        GameTables.Drop();
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    [Theory]
    [InlineData(12, 2, 7, 10, 11)]
    [InlineData(4, 0, 9, 11)]
    [InlineData(0, 0, 5, 10)]
    [InlineData(24, 4, 9, 10)]
    [InlineData(7, 1, 7)]
    public void A_tile_lies_in_its_row_its_column_and_its_diagonals(int tile, params int[] lines) =>
        Assert.Equal(lines, Board().GetLineIndex(tile));

    [Fact]
    public void The_last_tile_of_a_line_earns_its_reward_once()
    {
        var board = Board(0, 6, 12, 18);
        board.MarkToLine(18);
        Assert.False(ZVMEventManager.CheckRedDotBingoSingle(Bingo));

        board.MarkToLine(24);
        // The reward of a line carries the index of that line, here 10, and not that of the tile
        // just marked.
        Assert.Equal([10], board.WaitingRewards.Select(static reward => reward.ZeroBaseTileIndex));
        Assert.True(ZVMEventManager.CheckRedDotBingoSingle(Bingo));
        // One finished line lights the mark for single rewards but not the one for sets.
        Assert.False(ZVMEventManager.CheckRedDotBingoSet(Bingo));

        board.RecvReward(10);
        Assert.False(ZVMEventManager.IsReceiveableBingoReward(Bingo, 10));
    }

    [Fact]
    public void A_board_is_done_when_nothing_is_left_to_draw_or_to_take()
    {
        // Leaves tile 0 and the mission tiles unmarked.
        var board = Board([.. Enumerable.Range(1, 24).Except(ZVMEventBingoTemplet.Find(Bingo)!.MissionTiles)]);
        Assert.True(board.IsRemainNum());

        board.MarkToLine(0);
        // With tile 0 marked nothing is left to draw, although the mission tiles are still open;
        // they are not drawn by number. The waiting rewards keep the board from being completed.
        Assert.Equal((false, false), (board.IsRemainNum(), board.Completed()));

        // ToList takes a copy, so the walk does not depend on what RecvReward does to the waiting
        // rewards.
        board.WaitingRewards.ToList().ForEach(reward => board.RecvReward(reward.ZeroBaseTileIndex));
        Assert.True(board.Completed());
    }

    [Fact]
    public void Unknown_boards_and_tiles_are_logged_and_skipped()
    {
        // Event 99 has no templet, and tiles 25 and -1 lie outside 0 to 24. That makes three
        // errors, while board 11 itself is still created, with no line on it.
        ZVMEventManager.SetEventInfo(
            new() { bingoInfo = [new() { eventId = 99 }, new() { eventId = Bingo, markTileIndexList = [25, -1] }] }
        );

        Assert.Null(ZVMEventManager.GetBingoData(99));
        Assert.Empty(ZVMEventManager.GetBingoData(Bingo)!.GetBingoLine());
        Assert.Equal(3, log.Errors.Count());
    }

    // The 2nd of March is a Monday.
    [Theory]
    [InlineData("03-02 04:00", "03-01 04:00", 1)]
    [InlineData("03-02 04:00", "03-03 02:00", 1)]
    [InlineData("03-02 04:00", "03-09 03:59", 1)]
    [InlineData("03-02 04:00", "03-09 04:00", 2)]
    [InlineData("03-04 04:00", "03-08 23:00", 1)]
    [InlineData("03-04 04:00", "03-09 04:00", 2)]
    [InlineData("03-04 04:00", "03-16 12:00", 3)]
    public void The_weeks_of_a_pass_turn_with_the_reset_on_Monday(string start, string now, int week)
    {
        SetInterval("INTERVAL_PASS_1", At(start), At("04-01 04:00"));

        // Weeks follow the calendar and not the start: a pass begun on Wednesday the 4th enters
        // week 2 on Monday the 9th at 04:00, after five days. A moment before the start still
        // counts as week 1.
        Assert.Equal(week, ZVMEventPassTemplet.Find(1)!.GetWeekSinceEventStart(At(now)));
    }

    [Theory]
    [InlineData(0, 1000)]
    [InlineData(0.5f, 750)]
    [InlineData(5, 0)]
    public void The_discount_is_a_share_of_what_the_ten_included_levels_cost(float factor, int price)
    {
        var pass = ZVMEventPassTemplet.Find(1)!;
        (pass.CorePassDiscountPercent, pass.PassLevelUpMiscCount) = (factor, 50);

        // Ten levels at 50 each cost 500. Half of that off 1000 leaves 750; a factor of 5 would
        // take off 2500, and the price stops at 0.
        Assert.Equal(price, pass.GetCorePassPriceDiscounted(1000));
    }

    [Fact]
    public void A_draw_fills_each_slot_with_another_mission_also_in_a_week_without_rows()
    {
        // The draw is random, so one pass could succeed by luck; fifty make a repeated mission
        // likely to show.
        for (var draw = 0; draw < 50; draw++)
        {
            var missions = ZVMEventPassMissionGroupTemplet.GetRandomMissionIds(EventPassMissionType.Daily, 1, week: 4, maxCount: 1)!;
            Assert.Equal([1, 2], missions.Keys);
            Assert.Distinct(missions.Values);
        }
    }

    /// <summary>
    /// The index counts whole days from the start, so 0 to 6 fall within the race. At the exact end
    /// the index is 7 although the race is already off, and one minute later it is -1, as before
    /// the start.
    /// </summary>
    [Theory]
    [InlineData("03-02 03:59", -1, false)]
    [InlineData("03-02 04:00", 0, true)]
    [InlineData("03-09 03:59", 6, true)]
    [InlineData("03-09 04:00", 7, false)]
    [InlineData("03-09 04:01", -1, false)]
    public void A_race_counts_the_days_of_its_event(string now, int day, bool isOn)
    {
        // The interval comes first; the tab is then joined and the race table loaded against the
        // new dates.
        SetInterval("INTERVAL_THIS_WEEK", At("03-02 04:00"), At("03-09 04:00"));
        ZVMEventTabTemplet.Find(13)!.m_OpenTag = "";
        ZVMEventTabTemplet.Find(13)!.PostJoin();
        ZVMEventRaceTemplet.Load();
        var race = ZVMEventRaceTemplet.Find(13)!;

        Assert.Equal((7, day, isOn), (race.IndexCount, race.GetRaceIndex(At(now)), race.IsOnRace(At(now))));
    }

    /// <summary>
    /// The year is fixed because the expected weeks depend on its weekdays, and the invariant
    /// culture keeps parsing independent of the machine.
    /// </summary>
    static DateTime At(string time) => DateTime.Parse($"2026-{time}", CultureInfo.InvariantCulture);

    static void SetInterval(string name, DateTime start, DateTime end) =>
        ZVMTempletContainer<ZVMIntervalTemplet>.Load(
            [
                new ZVMIntervalData
                {
                    key = 1,
                    strKey = name,
                    startDate = start,
                    endDate = end,
                },
            ],
            static row => row.StrKey
        );

    /// <summary>
    /// Returns the board that the manager itself holds, so marks made on it are seen by the static
    /// checks of ZVMEventManager.
    /// </summary>
    static EventBingo Board(params int[] marked)
    {
        ZVMEventManager.SetEventInfo(new() { bingoInfo = [new() { eventId = Bingo, markTileIndexList = [.. marked] }] });
        return ZVMEventManager.GetBingoData(Bingo)!;
    }
}
