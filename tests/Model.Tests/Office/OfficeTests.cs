/*
 * Checks where furniture may stand in an office room and how pieces are counted. The constructor
 * loads the game's tables, then the building, then gives the player one room with a sofa in it and
 * one more of each piece in stock. Placement is asked of the room, which knows its cells, with the
 * office passed along for the stock. Tables and script source are static and are dropped after
 * each test.
 */
using static Veltrane.Model.BuildingFloor;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model.Tests;

/// <summary>One of the game's own rooms, 10 by 10 and 5 high, with a sofa of 3 by 2 in its corner.</summary>
public sealed class OfficeTests : IDisposable
{
    const int Sofa = 211001;
    const int Rug = 211002;
    const int Map = 211003;

    /// <summary>10 x 10 cells.</summary>
    const int SmallRoom = 2;

    readonly ZVCOfficeData office = new();
    readonly ZVMOfficeRoom small = new() { id = SmallRoom, furnitures = [new() { uid = 1, itemId = Sofa }] };
    /// <summary>
    /// Built in the constructor, because the tables have to be loaded first.
    /// </summary>
    readonly ZVCOfficeRoomData room;

    public OfficeTests()
    {
        OwnTables.Load();
        ZVCOfficeManager.LoadBuilding();
        office.SetData(new() { rooms = [small], interiors = [.. new[] { Sofa, Rug, Map }.Select(static id => Stock(id, 1))] });
        room = new(small);
    }

    public void Dispose()
    {
        GameTables.Drop();
        ZVMLua.Source = new ScriptTexts();
    }

    /// <summary>
    /// A sofa at x 8 would reach 8 + 3 = 11 of 10 cells, but turned it needs only 8 + 2 = 10. With
    /// int.MaxValue that sum would overflow to a negative number, yet the piece must still be out
    /// of bounds. The rug may lie at 0, 0 beneath the sofa, since Tile and Floor are filled
    /// separately. The turned map is 3 high, so on a wall of 5 it fits from 2 but not from 3.
    /// </summary>
    [Theory]
    [InlineData(Sofa, Floor, 3, 0, false, NEC_OK)]
    [InlineData(Sofa, Floor, 2, 1, false, NEC_FAIL_OFFICE_ROOM_FURNITURE_OVERLAP)]
    [InlineData(Sofa, Floor, 8, 0, false, NEC_FAIL_OFFICE_ROOM_FURNITURE_OUT_OF_BOUND)]
    [InlineData(Sofa, Floor, 8, 0, true, NEC_OK)]
    [InlineData(Sofa, Floor, int.MaxValue, 0, false, NEC_FAIL_OFFICE_ROOM_FURNITURE_OUT_OF_BOUND)]
    [InlineData(Sofa, LeftWall, 0, 0, false, NEC_FAIL_OFFICE_ROOM_FURNITURE_TYPE_MISMATCH)]
    [InlineData(Rug, Tile, 0, 0, false, NEC_OK)]
    [InlineData(Map, RightWall, 8, 2, true, NEC_OK)]
    [InlineData(Map, RightWall, 8, 3, true, NEC_FAIL_OFFICE_ROOM_FURNITURE_OUT_OF_BOUND)]
    [InlineData(210003, Floor, 5, 5, false, NEC_FAIL_OFFICE_FURNITURE_NOT_REMAINS)]
    [InlineData(1, Floor, 5, 5, false, NEC_FAIL_OFFICE_ROOM_INTERIOR_ID_NOT_FOUND)]
    public void A_piece_goes_where_it_fits(int item, BuildingFloor plane, int x, int y, bool turned, ZVM_ERROR_CODE answer) =>
        Assert.Equal(answer, room.CanAddFuniture(new(-1, item, plane, x, y, turned), office));

    [Fact]
    public void A_tenth_of_the_floor_stays_free_but_a_piece_may_still_move()
    {
        // Starts at 1 because the corner is taken. With that sofa, 14 pieces of 6 cells fill 84 of
        // 100, three to a row, and the spot at 6, 8 stays open.
        for (var n = 1; n < 14; n++)
        {
            room.AddFuniture(new(1 + n, Sofa, Floor, n % 3 * 3, n / 3 * 2, false));
        }

        var last = new ZVCOfficeFunitureData(99, Sofa, Floor, 6, 8, false);
        // This sofa brings the room to exactly 90 cells, which is still allowed.
        Assert.Equal(NEC_OK, room.CanAddFuniture(last, office));

        room.AddFuniture(last);
        // The corner is occupied as well, but the full room is the answer that is given.
        Assert.Equal(NEC_FAIL_OFFICE_ROOM_FURNITURE_ROOM_FULL, room.CanAddFuniture(new(-1, Sofa, Floor, 0, 0, false), office));
        // The new place covers part of the old one, so a moving piece must not collide with itself
        // or count twice.
        Assert.Equal(NEC_OK, room.CanMoveFuniture(99, Floor, 7, 8, false));
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void A_preset_may_use_what_is_stored_and_what_stands_in_the_room(int sofas, bool isEnough)
    {
        // One sofa in stock and one in the room make two, so a preset with three asks for too
        // much.
        var preset = new ZVMOfficePreset { furnitures = [.. Enumerable.Repeat(new ZVMOfficeFurniture { itemId = Sofa }, sofas)] };

        Assert.Equal(isEnough, ZVCOfficeManager.CheckFurnitureHaveCount(SmallRoom, preset, office));
    }

    [Fact]
    public void A_visit_shows_the_rooms_of_the_host_and_counts_the_furniture_of_the_player()
    {
        office.SetFriendData(7, new() { rooms = [new() { id = 3 }, new() { id = 2 }] });
        // The host's rooms come back sorted by id, not in the order in which they were sent.
        Assert.Equal([2, 3], office.GetOpenedRoomIdList());
        // Counts one sofa in stock and one standing in the player's own room, although the host's
        // data has no furniture.
        Assert.Equal(2, office.GetInteriorCount(Sofa));

        office.ResetFriendUId();
        Assert.Equal([SmallRoom], office.GetOpenedRoomIdList());
    }

    [Theory]
    [InlineData(99, OfficeGrade.GradeF)]
    [InlineData(100, OfficeGrade.GradeD)]
    [InlineData(100_000, OfficeGrade.GradeS)]
    public void A_score_has_the_first_grade_that_reaches_it(int score, OfficeGrade grade) =>
        Assert.Equal(grade, ZVMOfficeGradeTemplet.Find(score)!.Grade);

    static ZVMInteriorData Stock(int itemId, int count) => new() { itemId = itemId, count = count };
}
