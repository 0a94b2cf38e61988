/*
 * Plays league drafts against a running local server, from the match request through bans, picks
 * and leader choice to the battle or a forfeit. `Enter` prepares an account and joins with it,
 * `Draft` brings two players into one room and sorts them by team, and `Drafter` sends one side's
 * choices and hands back the error codes. The tests move time on themselves by `Wait` or `Pass`.
 * The state of the room is read from the newest update in a fighter's `Told`, so a player must
 * have received that update before `Room` is asked.
 */
using static Veltrane.Model.DRAFT_PVP_ROOM_STATE;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class DraftTests
{
    /// <summary>
    /// One request with default values serves all searches here, for both players, so nothing may
    /// write to it.
    /// </summary>
    static readonly ZVMPacket_LEAGUE_PVP_MATCH_REQ search = new();

    [Fact]
    public async Task Idle_players_draft_still_ends_in_two_whole_squads()
    {
        using var server = await Fighter.StartOpenArena();
        using var mara = await Enter(server, "mara");
        Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_LEAGUE_PVP_MATCH_ACK>(search)).errorCode);
        var seconds = 0;
        while (!mara.Told.Exists(static one => one is ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT))
        {
            await mara.Wait(1);
            // Counting starts only when the accept notice has been told, so the search for an
            // opponent is left out. The notice stays in `Told`, which makes each later second add
            // one.
            seconds += mara.Told.Exists(static one => one is ZVMPacket_LEAGUE_PVP_ACCEPT_NOT) ? 1 : 0;
        }

        // The company acts up to a second late here, where time moves in seconds.
        Assert.InRange(seconds, 200, 265);
        var game = mara.Told.OfType<ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT>().Single().gameData!;
        foreach (var team in (ZVMGameTeamData[])[game.m_ZVMGameTeamDataA, game.m_ZVMGameTeamDataB])
        {
            // Nine are picked for each team and one of them is banished by the opponent, which
            // leaves eight.
            Assert.Equal(8, team.m_listUnitData.Count);
            Assert.NotNull(team.m_MainShip);
            Assert.Contains(team.m_listUnitData, unit => unit.m_UnitUID == team.m_LeaderUnitUID);
        }

        var rooms = mara.Told.OfType<ZVMPacket_LEAGUE_PVP_UPDATED_NOT>().Select(static one => one.roomData).ToList();
        // `Distinct` keeps the order of first appearance and folds repeated updates of one state.
        // The check therefore demands that the room entered each state after the lowest, in the
        // order of the enum, with none left out.
        Assert.Equal(Enum.GetValues<DRAFT_PVP_ROOM_STATE>()[1..], rooms.Select(static room => room.roomState).Distinct());
        var last = rooms[^1];
        // Twice nine picks. `Persons` counts a skin as its base unit, so two forms of one person,
        // even on different teams, would give 17.
        Assert.Equal(
            18,
            Persons(last.draftTeamDataA.pickUnitList.Concat(last.draftTeamDataB.pickUnitList).Select(static pick => pick.unitId))
        );
        // For whom no player chooses, the room takes the best that are left.
        var own =
            last.draftTeamDataA.userProfileData.commonProfile.userUid == mara.User.m_UserUID ? last.draftTeamDataA : last.draftTeamDataB;
        // Grouped by unit id because an account can own several units with the same id. The power
        // is worked out on the server's player, whose inventory the calculation takes.
        var strength = await server.With(
            "mara",
            static player =>
                player.User.m_ArmyData.m_dicMyUnit.Values.ToLookup(
                    static unit => unit.m_UnitID,
                    unit => unit.CalculateOperationPower(player.User.m_InventoryData)
                )
        );
        // Both averages use the strongest unit of each id, so they are comparable. Random choice
        // could come out near the average of all; choosing the best must lie above it.
        Assert.True(own.pickUnitList.Average(pick => strength[pick.unitId].Max()) > strength.Average(static unit => unit.Max()));
        // The company shows whom it thinks of.
        Assert.Contains(rooms, static room => room.selectedUnit.unitId != 0);

        var battle = await mara.Start(isAuto: true);
        Assert.Equal(240, battle.m_fRemainGameTime, 5f);
        var end = (await mara.PlayToEnd()).pvpResultData!;
        Assert.Equal(ZVM_GAME_TYPE.NGT_PVP_LEAGUE, end.history!.GameType);
        Assert.Equal(8, end.history.MyDeckData!.units.Count);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task Two_players_draft_by_the_rules()
    {
        using var server = await Fighter.StartOpenArena();
        using var mara = await Enter(server, "mara");
        using var nils = await Enter(server, "nils");
        // Either player may have been put on team A, so from here on the test speaks of `first`
        // and `second` and not of names.
        var (first, second) = await Draft(mara, nils);
        await Pass(mara, 4);
        Assert.Equal(BAN_ALL, Room(mara).roomState);
        var ids = first.Persons().ToList();
        // Four are enough for two bans by each side. `ids` holds one id per person, so no two of
        // these are the same person.
        var banned = ids.Where(static id => ZVMUnitTempletBase.Find(id)!.CanBeDraftBanCandidate()).Take(4).ToList();
        Assert.Equal(NEC_FAIL_DRAFT_PVP_INVALID_STATE, await first.Pick(ids[0]));
        Assert.Equal(NEC_OK, await first.Ban(banned[0]));
        // A refused duplicate uses up no ban: `banned[1]` is still accepted next, and only the
        // third different unit meets the limit of two.
        Assert.Equal(NEC_FAIL_DRAFT_PVP_GLOBAL_BAN_DUPLICATED, await first.Ban(banned[0]));
        Assert.Equal(NEC_OK, await first.Ban(banned[1]));
        Assert.Equal(NEC_FAIL_DRAFT_PVP_GLOBAL_BAN_COMPLETED, await first.Ban(banned[2]));
        Assert.Equal(NEC_OK, await second.Ban(banned[2]));
        Assert.Equal(NEC_OK, await second.Ban(banned[3]));
        // The last ban came from `second`, so `first` goes through `Look` to catch up before its
        // newest room is read.
        Assert.Equal(BAN_COMPLETE, (await first.Look()).roomState);
        await Pass(mara, 4);

        // Picking is open now, but the first turn belongs to `first`. That is why the same error
        // code comes back as during the bans.
        Assert.Equal(NEC_FAIL_DRAFT_PVP_INVALID_STATE, await second.Pick(ids[0]));
        // `banned[3]` was banned by `second`, which shows that a ban binds both sides.
        Assert.Equal(NEC_FAIL_DRAFT_PVP_BANISHED_UNIT_ID, await first.Pick(banned[3]));
        // The uid is one from the other player's army. The unit must be the picker's own.
        Assert.Equal(NEC_FAIL_UNIT_INVALID_UNIT_UID, await first.PickUid(second.UidOf(ids[0])));
        // Both sides draw from this one queue, so no person is picked twice. It must hold at least
        // 18 ids, and with the four banned `first` must own at least 22 persons.
        var free = new Queue<int>(ids.Except(banned));
        // Only peeked at, so it is also the first id dequeued: `first` takes it in the opening
        // turn, and it is taken whenever `second` tries it.
        var taken = free.Peek();
        // Turns and their number of picks. `first` gets 1 + 3 + 2 + 3 = 9 and `second` 2 + 2 + 3 +
        // 2 = 9. No time is passed between turns, so a turn must end as soon as its last pick is
        // made.
        foreach (
            var (side, count) in ((Drafter, int)[])
                [(first, 1), (second, 2), (first, 3), (second, 2), (first, 2), (second, 3), (first, 3), (second, 2)]
        )
        {
            for (var pick = 0; pick < count; pick++)
            {
                // Tried at the start of each turn of `second`. The refusal must not count as a
                // pick, or the last pick of that turn would come too late.
                if (side == second && pick == 0)
                {
                    Assert.Equal(NEC_FAIL_DRAFT_PVP_OTHER_PLAYER_PICKED_UNIT, await side.Pick(taken));
                }

                Assert.Equal(NEC_OK, await side.Pick(free.Dequeue()));
            }
        }

        Assert.Equal(BAN_OPPONENT, (await first.Look()).roomState);
        // Places count from zero, so nine picks have places 0 to 8 and 9 is the first one outside.
        Assert.Equal(NEC_FAIL_DRAFT_PVP_OPPONENT_BAN_INVALID_INDEX, await first.Banish(9));
        Assert.Equal(NEC_OK, await first.Banish(0));
        // Place 1 is valid in itself; it is refused because each side banishes only once.
        Assert.Equal(NEC_FAIL_DRAFT_PVP_OPPONENT_BAN_DUPLICATED, await first.Banish(1));
        Assert.Equal(NEC_OK, await second.Banish(8));

        // `first` has just banished place 0 of `second`, so nobody is left there to lead.
        Assert.Equal(NEC_FAIL_DRAFT_PVP_LEADER_INVALID_INDEX, await second.Lead(0));
        foreach (var side in (Drafter[])[first, second])
        {
            var ship = side.Fighter.User.m_ArmyData.m_dicMyShip.Keys.First();
            Assert.Equal(
                NEC_OK,
                (await side.Ask<ZVMPacket_DRAFT_PVP_PICK_SHIP_ACK>(new ZVMPacket_DRAFT_PVP_PICK_SHIP_REQ { shipUid = ship })).errorCode
            );
            // The request names no operator and is still accepted; the team must then have none in
            // the finished game.
            Assert.Equal(
                NEC_OK,
                (await side.Ask<ZVMPacket_DRAFT_PVP_PICK_OPERATOR_ACK>(new ZVMPacket_DRAFT_PVP_PICK_OPERATOR_REQ())).errorCode
            );
            // Place 3 was banished on neither side, so the same choice is valid for both.
            Assert.Equal(NEC_OK, await side.Lead(3));
        }

        // Time passes through `nils` because his `Told` is searched for the finished game next.
        await Pass(nils, 4);
        var game = nils.Told.OfType<ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT>().Single().gameData!;
        var team = game.GetTeamData(first.Fighter.User.m_UserUID)!;
        Assert.Null(team.m_Operator);
        // The leader's place refers to the nine picks in their order. Here `Picked[3]` leads, and
        // `Picked[8]`, banished by `second`, is the one missing from the eight.
        Assert.Equal((8, first.Picked[3]), (team.m_listUnitData.Count, team.GetLeaderUnitData()!.m_UnitID));
        Assert.DoesNotContain(team.m_listUnitData, unit => unit.m_UnitID == first.Picked[8]);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task Draft_goes_on_without_who_is_away_and_ends_when_one_gives_up()
    {
        using var server = await Fighter.StartOpenArena();
        using var mara = await Enter(server, "mara");
        // Not declared with `using`, since he is disposed of in the middle of the test to play the
        // lost connection.
        var nils = await Enter(server, "nils");
        await Draft(mara, nils);
        // `Draft` has just seen the room in `INIT`, where giving up is refused. The same request
        // is accepted further down, once picking has begun.
        Assert.Equal(NEC_FAIL_DRAFT_PVP_INVALID_STATE, await GiveUp(mara));
        nils.Dispose();
        // Nobody bans anyone in this time, yet the room must get past both ban states to the first
        // pick.
        await Pass(mara, 40);
        Assert.Equal(PICK_UNIT_1, Room(mara).roomState);

        // A bare client is used because the answer to the join is itself under test: it has to
        // carry the running draft.
        using var client = server.Connect();
        var join = await client.Join((await client.Login("nils")).accessToken);
        Assert.Equal(PICK_UNIT_1, join.leaguePvpRoomData!.roomState);
        Assert.NotNull(join.gameData);
        Assert.Null(join.pvpGameLobby);
        Assert.Equal(NEC_OK, await GiveUp(mara));
        await mara.Wait(1);
        var end = mara.Told.OfType<ZVMPacket_GAME_END_NOT>().Single().pvpResultData!;
        // Who gives up loses and gets no points, while the absent player is credited with the win
        // on the server.
        Assert.Equal((PVP_RESULT.LOSE, true), (end.result, end.history!.forfeitured));
        Assert.Null(end.pvpPoint);
        Assert.Equal((1, 150), await server.With("nils", static player => (player.User.m_LeagueData.WinCount, Points(player))));
        // A new search is accepted only if the forfeited match no longer holds her.
        Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_LEAGUE_PVP_MATCH_ACK>(search)).errorCode);
        Assert.Empty(server.Errors);
    }

    /// <summary>Steps follow each other only as the time passes.</summary>
    static async Task Pass(Fighter player, int seconds)
    {
        for (; seconds > 0; seconds--)
        {
            await player.Wait(1);
        }
    }

    static long Points(Player player) => player.User.m_InventoryData.GetCountMiscItem(ZVMMain.IMI_PVP_POINT);

    /// <summary>
    /// Skins are traced to their base unit first, so a unit and its skin count as one.
    /// </summary>
    static int Persons(IEnumerable<int> ids) => ids.Select(ZVMSkinManager.GetBaseUnitID).Distinct().Count();

    static async Task<ZVM_ERROR_CODE> GiveUp(Fighter player) =>
        (await player.Ask<ZVMPacket_LEAGUE_PVP_GIVEUP_ACK>(new ZVMPacket_LEAGUE_PVP_GIVEUP_REQ())).errorCode;

    static DraftPvpRoomData Room(Fighter player) => player.Told.OfType<ZVMPacket_LEAGUE_PVP_UPDATED_NOT>().Last().roomData;

    /// <summary>With everybody there is, and in the league.</summary>
    internal static async Task<Fighter> Enter(RunningServer server, string accountId)
    {
        // A first visit comes before the account is changed on the server. The fighter returned
        // joins afterwards, so its own `User` already has the units that `Persons` and `UidOf`
        // look up.
        using (await Fighter.Join(server, accountId)) { }

        await server.With(
            accountId,
            static player =>
            {
                player.User.m_LeagueOpen = true;
                foreach (var unit in ZVMUnitTempletBase.Values.Where(static unit => unit.CanBeDraftPickCandidate()))
                {
                    player.Grant(ZVM_REWARD_TYPE.RT_UNIT, unit.m_UnitID);
                }

                foreach (var ship in ZVMUnitTempletBase.Get_listZVMUnitTempletBaseForShip().Take(3))
                {
                    player.Grant(ZVM_REWARD_TYPE.RT_SHIP, ship.m_UnitID);
                }

                return true;
            }
        );
        return await Fighter.Join(server, accountId);
    }

    static async Task<(Drafter First, Drafter Second)> Draft(Fighter mara, Fighter nils)
    {
        await mara.Ask<ZVMPacket_LEAGUE_PVP_MATCH_ACK>(search);
        await nils.Ask<ZVMPacket_LEAGUE_PVP_MATCH_ACK>(search);
        // The accept notice answers no request of hers, so a connection check is sent and the
        // notice awaited in place of its answer.
        var room = (await mara.Ask<ZVMPacket_LEAGUE_PVP_ACCEPT_NOT>(new ZVMPacket_CONNECT_CHECK_REQ())).roomData;
        Assert.Equal((INIT, -1, -1), (room.roomState, room.draftTeamDataA.leaderIndex, room.draftTeamDataB.banishedUnitIndex));
        // Team A has the first turn, so its player is returned as `First`.
        return room.draftTeamDataA.userProfileData.commonProfile.userUid == mara.User.m_UserUID
            ? (new(mara), new(nils))
            : (new(nils), new(mara));
    }

    sealed class Drafter(Fighter fighter)
    {
        public Fighter Fighter => fighter;

        /// <summary>
        /// Holds accepted picks only, in order, so an index here is also the place that `Lead` and
        /// the opponent's `Banish` refer to.
        /// </summary>
        public List<int> Picked { get; } = [];

        public IEnumerable<int> Persons() =>
            fighter
                .User.m_ArmyData.m_dicMyUnit.Values.Select(static unit => unit.m_UnitID)
                .Where(ZVMUnitTempletBase.CanBeDraftPickCandidate)
                .DistinctBy(ZVMSkinManager.GetBaseUnitID);

        /// <summary>
        /// Throws if the player owns no unit with this id. Passing one side's ids to the other
        /// works because `Enter` grants both the same units.
        /// </summary>
        public long UidOf(int unitId) => fighter.User.m_ArmyData.m_dicMyUnit.Values.First(unit => unit.m_UnitID == unitId).m_UnitUID;

        public async Task<DraftPvpRoomData> Look()
        {
            await fighter.Wait(0);
            return Room(fighter);
        }

        public Task<T> Ask<T>(ISerializable request)
            where T : ISerializable => fighter.Ask<T>(request);

        public async Task<ZVM_ERROR_CODE> Ban(int unitId) =>
            (await Ask<ZVMPacket_DRAFT_PVP_GLOBAL_BAN_ACK>(new ZVMPacket_DRAFT_PVP_GLOBAL_BAN_REQ { unitId = unitId })).errorCode;

        public async Task<ZVM_ERROR_CODE> Pick(int unitId)
        {
            var answer = await PickUid(UidOf(unitId));
            if (answer == NEC_OK)
            {
                Picked.Add(unitId);
            }

            return answer;
        }

        /// <summary>
        /// Takes any uid, even one of another player, and leaves `Picked` alone; only `Pick`
        /// records.
        /// </summary>
        public async Task<ZVM_ERROR_CODE> PickUid(long uid) =>
            (await Ask<ZVMPacket_DRAFT_PVP_PICK_UNIT_ACK>(new ZVMPacket_DRAFT_PVP_PICK_UNIT_REQ { unitUid = uid })).errorCode;

        /// <summary>
        /// The place is one in the opponent's picks, whereas `Lead` takes one in the player's own.
        /// </summary>
        public async Task<ZVM_ERROR_CODE> Banish(int place) =>
            (await Ask<ZVMPacket_DRAFT_PVP_OPPONENT_BAN_ACK>(new ZVMPacket_DRAFT_PVP_OPPONENT_BAN_REQ { unitIndex = place })).errorCode;

        public async Task<ZVM_ERROR_CODE> Lead(int place) =>
            (await Ask<ZVMPacket_DRAFT_PVP_PICK_LEADER_ACK>(new ZVMPacket_DRAFT_PVP_PICK_LEADER_REQ { leaderIndex = place })).errorCode;
    }
}
