/*
 * Runs the rules of three map modes against the shipped tables, mostly without touching the
 * screen. Ship movement is a pure calculation; the other tests run through OwnProcess.Play with a
 * signed-in account, build a run or a city by hand in the data classes, and ask the rule managers
 * for their verdict before and after each change. The steps inside a test build on each other, so
 * their order matters: a verdict often holds only because of the update just before it.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Roads.Tests;

/// <summary>The rules of warfare, dive and world map over the shipped tables.</summary>
public sealed class MapModeRuleTests
{
    /// <summary>
    /// Each row moves from tile (5, 3) to (x, y) and names the styles that may do so, in the order
    /// of the list in the body. Two steps along x suit HEAVY and CRUISER, two along y CRUISER
    /// alone, two on the diagonal SPECIAL. One step on the diagonal is open to all four. Staying in
    /// place, or going three steps along x, is open to none, which gives the empty string.
    /// </summary>
    [Theory]
    [InlineData(7, 3, "HEAVY CRUISER")]
    [InlineData(5, 5, "CRUISER")]
    [InlineData(7, 5, "SPECIAL")]
    [InlineData(4, 2, "ASSAULT HEAVY CRUISER SPECIAL")]
    [InlineData(5, 3, "")]
    [InlineData(2, 3, "")]
    public void Ships_move_by_their_style(byte x, byte y, string able) =>
        Assert.Equal(
            able,
            string.Join(
                ' ',
                "ASSAULT HEAVY CRUISER SPECIAL"
                    .Split(' ')
                    .Where(style =>
                        MovableTileSet
                            .GetTileSet(Enum.Parse<ZVM_UNIT_STYLE_TYPE>($"NUST_SHIP_{style}"))
                            .IsMovable(new(5, 3, 0), new(x, y, 0))
                    )
            )
        );

    [Fact]
    public Task A_warfare_is_read_from_its_map_and_follows_the_server() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                var (user, warfare) = (ZVCScenManager.CurrentUserData()!, ZVMWarfareTemplet.Find(7002)!);
                var map = warfare.MapTemplet!;
                // Indexes grow by 1 along one axis and by 6 along the other, so tile (1, 1) has
                // index 7. The list is the block of three by three around it, the tile itself
                // included.
                Assert.Equal<short>([0, 6, 12, 1, 7, 13, 2, 8, 14], map.GetTile(1, 1)!.NeighborTiles);
                // The first two lookups are each other's inverse: dive point 1 lies on tile 6, and
                // tile 6 holds dive point 1. A dive point the map lacks gives -1.
                Assert.Equal(
                    (6, 1, -1, 12),
                    (map.GetDivePointTileIndex(1), map.GetDivePointIndex(6), map.GetDivePointTileIndex(2), map.GetAssultPointTileIndex(0))
                );
                Assert.Contains(
                    ZVMDungeonManager.GetEnemyUnits(warfare).Values,
                    enemy => enemy.m_ZVM_BOSS_TYPE == ZVM_BOSS_TYPE.NBT_WARFARE_BOSS
                );

                // The tiles are copied from the map, so the run agrees with the template that the
                // rules look up by its id. Unit 1 of team A stands on tile 13, unit 2 of team B on
                // tile 9.
                var run = new WarfareGameData
                {
                    warfareTempletID = 7002,
                    warfareTileDataList =
                    [
                        .. map.Tiles.Select(tile => new WarfareTileData { index = tile.position.Index, tileType = tile.m_TileType }),
                    ],
                    warfareTeamDataA =
                    {
                        warfareUnitDataByUIDMap =
                        {
                            [1] = new()
                            {
                                warfareGameUnitUID = 1,
                                tileIndex = 13,
                                hp = 9,
                                hpMax = 9,
                                supply = 2,
                            },
                        },
                    },
                    warfareTeamDataB =
                    {
                        warfareUnitDataByUIDMap =
                        {
                            [2] = new()
                            {
                                warfareGameUnitUID = 2,
                                tileIndex = 9,
                                hp = 5,
                            },
                        },
                    },
                };
                // Stands for a server's answer: unit 1 has used one supply, and unit 2 comes
                // without hp, which makes it 0. Unit 99 is in neither team, so the update has to
                // get past an id it cannot find.
                run.UpdateData(
                    new()
                    {
                        gameState =
                        {
                            warfareGameState = ZVM_WARFARE_GAME_STATE.NWGS_PLAYING,
                            isTurnA = true,
                            containerCount = 2,
                        },
                        updatedUnits =
                        [
                            new()
                            {
                                warfareGameUnitUID = 1,
                                hp = 9,
                                supply = 1,
                            },
                            new() { warfareGameUnitUID = 2 },
                            new() { warfareGameUnitUID = 99 },
                        ],
                        tiles = [new() { index = 70 }],
                    }
                );
                // Unit 2 was on tile 9 before the update; with no hp left it is no longer found
                // there.
                Assert.Null(run.GetUnitDataByTileIndex(9));
                Assert.Equal(1, ZVCWarfareManager.GetCurrentMissionValue(run, WARFARE_GAME_MISSION_TYPE.WFMT_NOSUPPLY_ALLKILL));
                // The 2 is the containerCount from the update, the 3 is the goal passed in. A
                // mission without a count, as in the next check, gets no brackets.
                Assert.EndsWith(" (2/3)", ZVCUtilString.GetWFMissionTextWithProgress(run, WARFARE_GAME_MISSION_TYPE.WFMT_CONTAINER, 3));
                Assert.DoesNotContain('(', ZVCUtilString.GetWFMissionTextWithProgress(run, WARFARE_GAME_MISSION_TYPE.WFMT_ALLKILL, 0));
                // Tile 7 is next to 13, one step of 6 away, and nobody stands on it.
                Assert.Equal(NEC_OK, ZVCWarfareManager.CheckMoveCond(user, run, 13, 7));
                // The two services differ by the state of unit 1: its supply fell from 2 to 1, so
                // there is something to refill, while its hp is 9 of 9 and leaves nothing to
                // repair.
                Assert.Equal(NEC_OK, ZVCWarfareManager.CanTryServiceUse(user, run, 1, ZVM_WARFARE_SERVICE_TYPE.NWST_RESUPPLY));
                Assert.Equal(
                    NEC_FAIL_WARFARE_GAME_UNIT_HP_IS_ALREADY_FULL,
                    ZVCWarfareManager.CanTryServiceUse(user, run, 1, ZVM_WARFARE_SERVICE_TYPE.NWST_REPAIR)
                );
            }
        );

    [Fact]
    public Task A_dive_narrows_to_its_boss_and_is_kept_when_cleared() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                var user = ZVCScenManager.CurrentUserData()!;
                // Asked before a run exists, since a run in progress is refused with a different
                // code, as the second CanStart shows.
                Assert.Equal(NEC_FAIL_DIVE_LOCKED_STAGE, ZVMDiveGameManager.CanStart(0, 2, [0, 1], user, default));
                var dive = user.m_DiveGameData = new()
                {
                    Floor = new() { stageID = 1 },
                    Player = new(),
                };
                // Two columns of three slots lie ahead, and the player has not entered the first
                // yet.
                dive.Floor.SlotSets.AddRange([Column(), Column()]);
                Assert.Equal(NEC_FAIL_DIVE_ALREADY_STARTED, ZVMDiveGameManager.CanStart(0, 1, [0], user, default));
                // Slots -1 to 3 are tried, so the check also shows that those on either side of a
                // column are refused.
                Assert.Equal([0, 1, 2], Reachable());

                (dive.Player.PlayerBase.SlotSetIndex, dive.Player.PlayerBase.SlotIndex) = (0, 2);
                // Winning in slot 2 of the first column reduces that column to one slot, and the
                // column sent along is appended: counts of 3, 3 become 1, 3, 3.
                dive.UpdateData(
                    isWin: true,
                    new()
                    {
                        UpdatedPlayer = new()
                        {
                            Distance = 1,
                            SlotSetIndex = 0,
                            SlotIndex = 2,
                        },
                        AddedSlotSets = { Column() },
                    }
                );
                Assert.Equal([1, 3, 3], dive.Floor.SlotSets.Select(column => column.Slots.Count));
                // From slot 2 the way leads to slot 2 or its neighbour 1; 3 would be outside the
                // column.
                Assert.Equal([1, 2], Reachable());
                // At this distance slot 0 is the one way on, whatever slot the player stands in.
                dive.Player.PlayerBase.Distance = 3;
                Assert.Equal([0], Reachable());

                // Goes through the lobby's packet handler and not through the dive itself, because
                // the Clear state also has to remove the run from the user and move the current
                // normal dive on to stage 2.
                ZVCPacketHandlersLobby.UpdateUserData(
                    true,
                    null,
                    null,
                    diveSync: new() { UpdatedPlayer = new() { State = ZVMDivePlayerState.Clear } }
                );
                Assert.Null(user.m_DiveGameData);
                Assert.Equal(2, ZVCDiveManager.GetCurrNormalDiveTemplet(out _)?.StageID);
                user.m_DiveClearData.Clear();
                user.m_DiveHistoryData.Clear();

                // Reads the user's run afresh at each call, so the same call gives a new answer
                // after every change above.
                IEnumerable<int> Reachable() =>
                    Enumerable.Range(-1, 5).Where(slot => ZVMDiveGameManager.CanMoveForward(slot, user) == NEC_OK);
                // Builds new slots each time; a shared column would shrink everywhere once one of
                // them is narrowed.
                static ZVMDiveSlotSet Column() => new() { Slots = { new(), new(), new() } };
            }
        );

    [Fact]
    public Task A_city_builds_within_its_points_and_its_buildings_count() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.ChecksRecord = false;
                // The limit climbs in steps: 9 still gives one city, 10 gives two.
                Assert.Equal([0, 1, 2, 5, 6], ((int[])[0, 9, 10, 74, 120]).Select(ZVMWorldMapManager.GetPossibleCityCount));
                var user = ZVCScenManager.CurrentUserData()!;
                var city = user.m_WorldmapData.worldMapCityDataMap[1] = new() { cityID = 1, level = 1 };
                // The same request gets three answers as the city changes: building 1 is missing,
                // then the points do not suffice, and after a level up it is allowed.
                Assert.Equal(NEC_FAIL_WORLDMAP_BUILD_NOT_EXIST_REQ_BUILDING, ZVMWorldMapManager.CanBuild(user, 1, 3));
                city.AddBuild(new() { id = 1, level = 1 });
                Assert.Equal(NEC_FAIL_INSUFFICIENT_BUILD_POINT, ZVMWorldMapManager.CanBuild(user, 1, 3));
                city.Levelup();
                Assert.Equal(NEC_OK, ZVMWorldMapManager.CanBuild(user, 1, 3));
                city.AddBuild(new() { id = 3, level = 1 });
                // Building 2 is refused because of what already stands in the city, although the
                // level up has just made room for 3.
                Assert.Equal(NEC_FAIL_WORLDMAP_NOT_BUILDING_TOGETHER, ZVMWorldMapManager.CanBuild(user, 1, 2));

                // A quarter off, rounded up: of 10, and of 16 with the jump.
                var first = ZVMDiveTemplet.Find(1);
                // It is the discount that is rounded up, not the price: a quarter of 10 is 2.5,
                // which becomes 3 and leaves 7. A quarter of 16 is exactly 4 and leaves 12.
                Assert.Equal(
                    (7, 12),
                    (ZVCDiveManager.GetDiveCost(first, 1, bJump: false), ZVCDiveManager.GetDiveCost(first, 1, bJump: true))
                );

                var leader = user.m_ArmyData.m_dicMyUnit.Values.First();
                city.leaderUnitUID = leader.m_UnitUID;
                // The unit was made leader of this very city one line earlier, and that already
                // makes it unavailable.
                Assert.Equal(NEC_FAIL_UNIT_ALREADY_USE, ZVMWorldMapManager.CanSetLeader(user, leader.m_UnitUID));
                // `above` is how far the leader's level exceeds the required one. With -20 the
                // mission asks for 20 levels more than the leader has and the rate is 30; 10
                // levels above give 45, and 45 above give 70.
                Assert.Equal(
                    [30, 45, 70],
                    ((int[])[-20, 10, 45]).Select(above =>
                        ZVMWorldMapManager.GetMissionSuccessRate(
                            new() { m_ReqManagerLevel = leader.m_UnitLevel - above },
                            user.m_ArmyData,
                            city
                        )
                    )
                );
                user.m_WorldmapData.worldMapCityDataMap.Clear();
            }
        );
}
