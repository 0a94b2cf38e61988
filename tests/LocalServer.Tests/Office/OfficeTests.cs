/*
 * Plays the office through a running server and a joined client: buying a section, moving units
 * between rooms, naming a room, filling and taking hearts, and holding a party. Each test starts
 * its own RunningServer, prepares or reads the player on the server's side through server.With,
 * and then sends requests and checks the replies. The steps of a test depend on their order,
 * because each accepted request changes the state that the next one meets. Assign builds the
 * request that replaces a room's units, and FillHeart moves a unit's charging time back so that
 * nobody has to wait.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class OfficeTests
{
    const int Lounge = 1;

    [Fact]
    public async Task People_move_between_rooms_that_are_bought_one_by_one()
    {
        using var server = new RunningServer();
        using var client = await server.Join();
        var (section, bought, members) = await server.With(
            "mara",
            static player =>
            {
                player.User.m_UserLevel = 60;
                // The first section that is still closed is chosen, and exactly its price is
                // granted, so the purchase below can be paid.
                var closed = ZVMTempletContainer<ZVMOfficeSectionTemplet>.Values.First(one =>
                    !player.User.OfficeData.IsOpenedSection(one.Key)
                );
                player.Grant(ZVM_REWARD_TYPE.RT_MISC, closed.PriceItem!.Key, closed.Price);
                // Three units are needed: two move to the bought room and the third stays in the
                // lounge.
                var units = player.User.m_ArmyData.m_dicMyUnit.Keys.Take(3).ToList();
                return (closed.SectionId, closed.Rooms.Values.First(static room => room.IsFree).ID, units);
            }
        );
        // A room can't be opened before its section, even when it is free.
        Assert.Equal(
            NEC_FAIL_OFFICE_NOT_OPEND_SECTION,
            (await client.Ask<ZVMPacket_OFFICE_OPEN_ROOM_ACK>(new ZVMPacket_OFFICE_OPEN_ROOM_REQ { roomId = bought })).errorCode
        );
        var open = new ZVMPacket_OFFICE_OPEN_SECTION_REQ { sectionId = section };
        // The free room comes with the section and needs no request of its own. Sending the same
        // request again is refused.
        Assert.Contains((await client.Ask<ZVMPacket_OFFICE_OPEN_SECTION_ACK>(open)).newRooms, room => room.id == bought);
        Assert.Equal(NEC_FAIL_OFFICE_ALREADY_OPEND_SECTION_ID, (await client.Ask<ZVMPacket_OFFICE_OPEN_SECTION_ACK>(open)).errorCode);

        // All three start in the lounge, so the next request has to take two of them out of
        // another room.
        await client.Ask<ZVMPacket_OFFICE_SET_ROOM_UNIT_ACK>(Assign(Lounge, [.. members]));
        var moved = await client.Ask<ZVMPacket_OFFICE_SET_ROOM_UNIT_ACK>(Assign(bought, members[0], members[1]));
        // The reply names the room that was asked for first and then the room that lost units,
        // which keeps only the third member.
        Assert.Equal([bought, Lounge], moved.rooms.Select(static room => room.id));
        Assert.Equal(members.Skip(2), moved.rooms[1].unitUids);
        Assert.All(moved.units, unit => Assert.Equal(bought, unit.officeRoomId), throwIfEmpty: true);
        var left = await client.Ask<ZVMPacket_OFFICE_SET_ROOM_UNIT_ACK>(Assign(bought, members[1]));
        // The list replaces the room's units. Going from members 0 and 1 to member 1 alone puts
        // member 0 out, and room 0 means no room.
        Assert.Equal((members[0], 0), (left.units[0].m_UnitUID, left.units[0].officeRoomId));
        // The bought room holds just members[1] by now, so the first of these requests changes
        // nothing. None of the four may be accepted.
        foreach (
            var (wrong, code) in new[]
            {
                (Assign(bought, members[1]), NEC_FAIL_OFFICE_SET_UNIT_NOT_CHANGED),
                (Assign(bought, members[0], members[0]), NEC_FAIL_OFFICE_SET_UNIT_UID_DUPLICATED),
                (Assign(bought, 12345), NEC_FAIL_UNIT_NOT_EXIST),
                (Assign(99, members[0]), NEC_FAIL_OFFICE_NOT_OPEND_ROOM),
            }
        )
        {
            Assert.Equal(code, (await client.Ask<ZVMPacket_OFFICE_SET_ROOM_UNIT_ACK>(wrong)).errorCode);
        }

        Assert.Empty(server.Errors);
    }

    [Theory]
    [InlineData("  Night shift ", "Night shift")]
    [InlineData("   ", "")]
    [InlineData("<b>loud</b>", null)]
    [InlineData("a name that does not fit on the door", null)]
    public async Task Room_names(string typed, string? kept)
    {
        using var server = new RunningServer();
        await server.Tell("sample veteran");
        using var client = await server.Join("veteran", "");
        var reply = await client.Ask<ZVMPacket_OFFICE_SET_ROOM_NAME_ACK>(
            new ZVMPacket_OFFICE_SET_ROOM_NAME_REQ { roomId = Lounge, roomName = typed }
        );
        Assert.Equal(kept is null ? NEC_FAIL_OFFICE_INVALID_ROOM_NAME : NEC_OK, reply.errorCode);
        Assert.Equal(kept ?? "", await server.With("veteran", static player => player.User.OfficeData.GetOfficeRoom(Lounge)!.name ?? ""));
    }

    [Fact]
    public async Task Hearts_fill_with_the_hours_and_a_party_endears_everybody()
    {
        using var server = new RunningServer();
        await server.Tell("sample veteran");
        using var client = await server.Join("veteran", "");
        var (uid, loyalty) = await server.With(
            "veteran",
            static player =>
            {
                var unit = player.User.m_ArmyData.GetUnitFromUID(player.User.OfficeData.GetOfficeRoom(Lounge)!.unitUids[0])!;
                (unit.loyalty, unit.isPermanentContract) = (500, false);
                // The heart is emptied before the first request, which must therefore be refused.
                // The loyalty returned here is the base for the sums of 100 and 200 below.
                Comfort.EmptyHeart(unit);
                return (unit.m_UnitUID, unit.loyalty);
            }
        );
        var take = new ZVMPacket_OFFICE_TAKE_HEART_REQ { unitUid = uid };
        Assert.Equal(NEC_FAIL_OFFICE_UNIT_HEART_IS_NOT_FULL, (await client.Ask<ZVMPacket_OFFICE_TAKE_HEART_ACK>(take)).errorCode);
        var trophy = await server.With("veteran", static player => player.User.m_ArmyData.m_dicMyTrophy.Keys.First());
        Assert.Equal(
            NEC_FAIL_OFFICE_CANNOT_TROPHY_TAKE_HEART,
            (await client.Ask<ZVMPacket_OFFICE_TAKE_HEART_ACK>(new ZVMPacket_OFFICE_TAKE_HEART_REQ { unitUid = trophy })).errorCode
        );

        // Half full it stays half full when the furniture is carried out.
        var half = await server.With(
            "veteran",
            player =>
            {
                var (room, unit) = (player.User.OfficeData.GetOfficeRoom(Lounge)!, player.User.m_ArmyData.GetUnitFromUID(uid)!);
                // Charging began half the grade's charging time ago, so the gauge stands at 0.5.
                unit.SetOfficeRoomId(room.id, room.grade, ServiceTime.Now - (ZVMOfficeGradeTemplet.Find(room.grade)!.ChargingTime / 2));
                // An empty room gets nine pieces and a furnished one loses all of its own, so the
                // furniture changes either way before Rate runs.
                room.furnitures = [.. Enumerable.Repeat(new ZVMOfficeFurniture { itemId = 211102 }, room.furnitures.Count == 0 ? 9 : 0)];
                Assert.Contains(unit, Comfort.Rate(player, room));
                return unit.GetOfficeRoomHeartGauge();
            }
        );
        Assert.Equal(0.5, half, 0.01);

        await server.With("veteran", player => FillHeart(player, uid));
        Assert.Equal(loyalty + 100, (await client.Ask<ZVMPacket_OFFICE_TAKE_HEART_ACK>(take)).unit!.loyalty);
        Assert.Equal(NEC_FAIL_OFFICE_UNIT_HEART_IS_NOT_FULL, (await client.Ask<ZVMPacket_OFFICE_TAKE_HEART_ACK>(take)).errorCode);

        var party = await client.Ask<ZVMPacket_OFFICE_PARTY_ACK>(new ZVMPacket_OFFICE_PARTY_REQ { roomId = Lounge });
        // The party adds another 100 to what the heart gave, though the heart has just been
        // emptied.
        Assert.Equal(loyalty + 200, party.units.Find(unit => unit.m_UnitUID == uid)!.loyalty);
        Assert.NotEmpty(party.rewardData!.miscItemDataList);
        Assert.Empty(server.Errors);
    }

    static bool FillHeart(Player player, long uid)
    {
        var unit = player.User.m_ArmyData.GetUnitFromUID(uid)!;
        // Room and grade stay as they are; only the start of charging moves, by a whole day.
        unit.SetOfficeRoomId(unit.officeRoomId, unit.officeGrade, ServiceTime.Now.AddDays(-1));
        return unit.CheckOfficeRoomHeartFull();
    }

    static ZVMPacket_OFFICE_SET_ROOM_UNIT_REQ Assign(int roomId, params List<long> uids) => new() { roomId = roomId, unitUids = uids };
}
