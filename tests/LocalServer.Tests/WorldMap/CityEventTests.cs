/*
 * Checks how events in a city, rifts and raids, can be given up and when they go away. Console
 * commands set the scene, by promising an event, starting a raid or moving the clock, and the
 * player's requests are then judged by their error codes. The order of these steps matters,
 * because each request meets the state the one before it left.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public sealed class CityEventTests
{
    const int Saltmouth = 1;
    const int Coldhearth = 2;
    const int Watchford = 3;

    [Fact]
    public async Task A_rift_that_a_squad_has_found_can_be_let_go_but_is_cleared_away_only_when_its_time_is_over()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        // Has to come before the mission is completed, because it is that completion which brings
        // event 2.
        await server.Tell("promise 2");
        using var player = await Fighter.Join(server, "veteran", "");
        var end = await player.Ask<ZVMPacket_WORLDMAP_MISSION_COMPLETE_ACK>(
            new ZVMPacket_WORLDMAP_MISSION_COMPLETE_REQ { cityID = Coldhearth }
        );
        Assert.Equal(2, end.worldMapEventGroup.worldmapEventID);
        // The rift's time is not over, so clearing it away is refused, and the refusal leaves it
        // in place for GiveUp. A second GiveUp finds no event any more.
        Assert.Equal(NEC_FAIL_WORLDMAP_INVALID_EVENT_GROUP_ID, await ClearAway(player, Coldhearth));
        Assert.Equal(NEC_OK, await GiveUp(player, Coldhearth));
        Assert.Equal(NEC_FAIL_WORLDMAP_CANNOT_FOUND_EVENT, await GiveUp(player, Coldhearth));
    }

    [Fact]
    public async Task A_raid_can_be_given_up_while_it_goes_on_and_nobody_else_fights_there()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var player = await Fighter.Join(server, "veteran", "");
        // The raid the sample has in Saltmouth is already open to others and cannot be given up.
        // It therefore stays in both lists below.
        Assert.Equal(NEC_FAIL_RAID_COOP_ACTIVATED, await GiveUp(player, Saltmouth));

        await server.Tell("veteran: raid 8001");
        Assert.Equal(NEC_OK, await GiveUp(player, Coldhearth));
        Assert.Equal(new[] { Saltmouth }, await CitiesWithRaids());

        // It goes while the player still thinks it over: what it pays stays to be collected.
        await server.Tell("veteran: raid 8001");
        // Moves the clock on by 25 hours, or 90000 seconds, which is past the end of the raid.
        // Giving it up is then refused as expired, and it stays in the list.
        await server.Tell($"clock {25 * 60 * 60}");
        Assert.Equal(NEC_FAIL_RAID_EXPIRED, await GiveUp(player, Coldhearth));
        Assert.Equal(new[] { Saltmouth, Coldhearth }, await CitiesWithRaids());
        // The veteran has no branch in this city, so the city is refused before it comes to an
        // event.
        Assert.Equal(NEC_FAIL_WORLDMAP_INVALID_CITY_ID, await GiveUp(player, Watchford));

        async Task<int[]> CitiesWithRaids() =>
            [
                .. (await player.Ask<ZVMPacket_MY_RAID_LIST_ACK>(new ZVMPacket_MY_RAID_LIST_REQ())).myRaidDataList.Select(static raid =>
                    raid.cityID
                ),
            ];
    }

    static async Task<ZVM_ERROR_CODE> GiveUp(Fighter player, int city) =>
        (await player.Ask<ZVMPacket_WORLDMAP_EVENT_CANCEL_ACK>(new ZVMPacket_WORLDMAP_EVENT_CANCEL_REQ { cityID = city })).errorCode;

    static async Task<ZVM_ERROR_CODE> ClearAway(Fighter player, int city) =>
        (
            await player.Ask<ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_ACK>(new ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_REQ { cityID = city })
        ).errorCode;
}
