/*
 * Checks what the player's cities on the world map allow: sending squads on missions, collecting
 * the pay, and putting up, raising and pulling down buildings. Each test starts a server, loads
 * the sample veteran before joining, and sends its requests through small helpers that fill in a
 * packet. What the answers do not show is read or changed on the server's own player through
 * server.With. The tests lean on the sample: Coldhearth has a mission ready to be collected, and
 * Saltmouth already has buildings.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public sealed class BranchTests
{
    /// <summary>
    /// Cities, missions and buildings are numbered separately, so equal values here are not the
    /// same thing: 2 is a city, a mission and a building.
    /// </summary>
    const int Saltmouth = 1;
    const int Coldhearth = 2;
    const int Lamps = 2;
    const int LostProperty = 4;
    const int CommandPost = 1;
    const int CountingHouse = 2;
    const int ListeningPost = 3;
    const int ShoreBattery = 4;
    const int Armoury = 5;

    [Fact]
    public async Task A_squad_is_away_for_its_time_and_is_paid_once()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var player = await Fighter.Join(server, "veteran", "");
        // The sample's mission in this city is already over, so it pays at once. The second
        // request finds no mission there, which shows that the pay is given once.
        Assert.Equal(NEC_OK, (await Finish(player, Coldhearth)).errorCode);
        Assert.Equal(NEC_FAIL_WORLDMAP_MISSION_NOT_DOING, (await Finish(player, Coldhearth)).errorCode);

        var squad = new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, 0);
        // No deck at all, a daily deck and a PvP deck are turned down. The refusals leave the city
        // free, so the normal deck can take the same mission afterwards.
        ZVMDeckIndex[] refused = [ZVMDeckIndex.None, new(ZVM_DECK_TYPE.NDT_DAILY, 0), new(ZVM_DECK_TYPE.NDT_PVP, 0)];
        foreach (var other in refused)
        {
            Assert.Equal(NEC_FAIL_WORLDMAP_MISSION_INVALID_DECK, (await Start(player, Saltmouth, Lamps, other)).errorCode);
        }

        Assert.Equal(NEC_OK, (await Start(player, Saltmouth, Lamps, squad)).errorCode);
        Assert.Equal(ZVM_DECK_STATE.DECK_STATE_WORLDMAP_MISSION, await StateOf(server, squad));
        // Asking too early is refused and must not end the mission, since it is collected further
        // down.
        Assert.Equal(NEC_FAIL_WORLDMAP_MISSION_DOING, (await Finish(player, Saltmouth)).errorCode);

        // Moves the clock past the end of the mission, so that the same request now succeeds.
        await server.Tell("clock 7201");
        var end = await Finish(player, Saltmouth);
        // The answer names the mission that was cleared and offers three others, and the cleared
        // one must not be among them.
        Assert.Equal((NEC_OK, Lamps, 3), (end.errorCode, end.clearedMissionID, end.stMissionIDList.Count));
        Assert.DoesNotContain(Lamps, end.stMissionIDList);
        // The squad, and the city's leader besides.
        Assert.Equal(9, end.rewardData!.unitExpDataList.Count);
        // Whether the mission succeeds is left open. The test therefore only requires quartz to be
        // paid exactly when the answer reports a success.
        Assert.Equal(end.isSuccess, end.rewardData.miscItemDataList.Exists(static item => item.ItemID == ZVMMain.IMI_QUARTZ));
        Assert.Equal(ZVM_DECK_STATE.DECK_STATE_NORMAL, await StateOf(server, squad));
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task Nobody_comes_home_to_a_full_armoury_until_there_is_room()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var player = await Fighter.Join(server, "veteran", "");
        // The real limit is kept so that it can be put back after the refusal.
        var room = await server.With("veteran", static player => player.User.m_InventoryData.m_MaxItemEqipCount);
        await server.With(
            "veteran",
            static player =>
            {
                // Swaps the finished mission for LostProperty and lowers the limit to the number
                // of items held. With 5 items the limit becomes 5, which leaves no room.
                var (city, bag) = (player.User.m_WorldmapData.GetCityData(Coldhearth)!, player.User.m_InventoryData);
                city.worldMapMission.currentMissionID = LostProperty;
                return bag.m_MaxItemEqipCount = bag.EquipItems.Count;
            }
        );
        Assert.Equal(NEC_FAIL_EQUIP_ITEM_FULL, (await Finish(player, Coldhearth)).errorCode);
        await server.With("veteran", player => player.User.m_InventoryData.m_MaxItemEqipCount = room);
        // The refusal must leave the mission as it was, because the same request has to succeed
        // once there is room.
        Assert.Equal(NEC_OK, (await Finish(player, Coldhearth)).errorCode);
    }

    [Fact]
    public async Task Buildings_stay_when_what_they_needed_is_pulled_down_but_rise_no_further()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var player = await Fighter.Join(server, "veteran", "");
        var credits = player.User.GetCredit();
        // TotalCount is the balance after paying, not the price, so it is compared with the
        // credits held on joining less 5000.
        var built = await player.Ask<ZVMPacket_WORLDMAP_BUILD_ACK>(Build(CountingHouse));
        Assert.Equal((NEC_OK, credits - 5000), (built.errorCode, built.costItemDataList[0].TotalCount));
        Assert.Equal(
            NEC_FAIL_WORLDMAP_NOT_BUILDING_TOGETHER,
            (await player.Ask<ZVMPacket_WORLDMAP_BUILD_ACK>(Build(ListeningPost))).errorCode
        );

        // Pulling down works once and then finds nothing, and the command post cannot be pulled
        // down at all.
        Assert.Equal(NEC_OK, await PullDown(ShoreBattery));
        Assert.Equal(NEC_FAIL_WORLDMAP_BUILD_NOT_EXIST, await PullDown(ShoreBattery));
        Assert.Equal(NEC_FAIL_WORLDMAP_CANNOT_EXPIRE_COMMAND, await PullDown(CommandPost));
        // The armoury needs the shore battery that has just gone, so it cannot be raised, yet it
        // keeps its level 2 in the list below. The command post is not held back and rises to 3.
        Assert.Equal(NEC_FAIL_WORLDMAP_BUILD_NOT_EXIST_REQ_BUILDING, (await Raise(Armoury)).errorCode);
        Assert.Equal(3, (await Raise(CommandPost)).worldMapCityBuildingData.level);
        var standing = await server.With("veteran", static player => Standing(player.User));
        Assert.Equal([(CommandPost, 3), (CountingHouse, 1), (Armoury, 2)], standing);

        async Task<ZVM_ERROR_CODE> PullDown(int building) =>
            (
                await player.Ask<ZVMPacket_WORLDMAP_BUILD_EXPIRE_ACK>(
                    new ZVMPacket_WORLDMAP_BUILD_EXPIRE_REQ { cityID = Saltmouth, buildID = building }
                )
            ).errorCode;
        Task<ZVMPacket_WORLDMAP_BUILD_LEVELUP_ACK> Raise(int building) =>
            player.Ask<ZVMPacket_WORLDMAP_BUILD_LEVELUP_ACK>(
                new ZVMPacket_WORLDMAP_BUILD_LEVELUP_REQ { cityID = Saltmouth, buildID = building }
            );
    }

    /// <summary>
    /// Lists the buildings of Saltmouth as pairs of id and level. They are sorted by id because a
    /// dictionary promises no order and the test compares the list place by place.
    /// </summary>
    static (int, int)[] Standing(ZVMUserData user) =>
        [
            .. user
                .m_WorldmapData.GetCityData(Saltmouth)!
                .worldMapCityBuildingDataMap.Values.OrderBy(static one => one.id)
                .Select(static one => (one.id, one.level)),
        ];

    static ZVMPacket_WORLDMAP_BUILD_REQ Build(int building) => new() { cityID = Saltmouth, buildID = building };

    static Task<ZVMPacket_WORLDMAP_MISSION_COMPLETE_ACK> Finish(Fighter player, int city) =>
        player.Ask<ZVMPacket_WORLDMAP_MISSION_COMPLETE_ACK>(new ZVMPacket_WORLDMAP_MISSION_COMPLETE_REQ { cityID = city });

    static Task<ZVMPacket_WORLDMAP_CITY_MISSION_ACK> Start(Fighter player, int city, int mission, ZVMDeckIndex squad) =>
        player.Ask<ZVMPacket_WORLDMAP_CITY_MISSION_ACK>(
            new ZVMPacket_WORLDMAP_CITY_MISSION_REQ
            {
                cityID = city,
                missionID = mission,
                deckIndex = squad,
            }
        );

    /// <summary>
    /// Reads the deck from the server's player, not from the copy the client holds. The deck has to
    /// exist, since a missing one is not handled.
    /// </summary>
    static Task<ZVM_DECK_STATE> StateOf(RunningServer server, ZVMDeckIndex squad) =>
        server.With("veteran", player => player.User.m_ArmyData.GetDeckData(squad)!.GetState());
}
