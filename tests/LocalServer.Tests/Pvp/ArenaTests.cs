/*
 * Tests the arena: ranked matches between two players or against a company, attacks on absent
 * players' squads, house opponents, votes on units, and the turn of weeks and seasons. Enter
 * prepares an account with squads and ranked access, while Fighter.Join alone gives one without
 * them. Requests and notices go through the client; server.Do and server.With reach into
 * Standings, Matchmaking and other features directly where playing it out would take too long.
 * Time is moved with the clock command, so a test's steps must keep their order.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.LocalServer.Tests;

public class ArenaTests
{
    /// <summary>
    /// Shared by all tests here, since the request is the same each time and nobody changes it.
    /// </summary>
    static readonly ZVMPacket_PVP_GAME_MATCH_REQ search = new() { gameType = NGT_PVP_RANK };

    [Fact]
    public async Task Two_players_who_search_find_each_other()
    {
        using var server = await Fighter.StartOpenArena();
        using var mara = await Enter(server, "mara");
        using var nils = await Enter(server, "nils");
        // Both start with two wins in a row, so whoever wins reaches 3 and whoever loses falls
        // back to 0.
        await server.With("mara", static player => Standings.Enter(player, NGT_PVP_RANK).WinStreak = 2);
        await server.With("nils", static player => Standings.Enter(player, NGT_PVP_RANK).WinStreak = 2);
        // Neither reply brings an opponent yet. The match is announced in a notice of its own,
        // which both read below.
        Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_PVP_GAME_MATCH_ACK>(search)).errorCode);
        Assert.Equal(NEC_OK, (await nils.Ask<ZVMPacket_PVP_GAME_MATCH_ACK>(search)).errorCode);
        var (first, second) = (
            await mara.Ask<ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT>(Nothing),
            await nils.Ask<ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT>(Nothing)
        );
        Assert.Equal(first.gameData!.m_GameUID, second.gameData!.m_GameUID);
        // The client of somebody who still searches would go back to its squad.
        Assert.NotEqual(NEC_OK, (await mara.Ask<ZVMPacket_PVP_GAME_MATCH_CANCEL_ACK>(new ZVMPacket_PVP_GAME_MATCH_CANCEL_REQ())).errorCode);

        await mara.Start(isAuto: true);
        Assert.Equal(7, (await nils.Start(isAuto: true)).m_ZVMGameRuntimeTeamDataB.m_fRespawnCost);
        // Which of the two wins is left open. The checks work on winner and loser, not on names.
        var ends = new[] { (await mara.PlayToEnd()).pvpResultData!, (await nils.PlayToEnd()).pvpResultData! };
        Assert.Equal([PVP_RESULT.WIN, PVP_RESULT.LOSE], ends.Select(static end => end.result).Order());
        // WIN sorts before LOSE, as the line above shows, so the smallest result is the winner's.
        var (won, lost) = (ends.MinBy(static end => end.result)!, ends.MaxBy(static end => end.result)!);
        Assert.Equal((25, 3, 150), (won.myInfo!.Score, won.myInfo.WinStreak, won.pvpPoint!.TotalCount));
        // Beginners lose nothing.
        Assert.Equal((0, 0, 1, 125), (lost.myInfo!.Score, lost.myInfo.WinStreak, lost.myInfo.LoseCount, lost.pvpPoint!.TotalCount));
        Assert.Equal(won.history!.gameUid, lost.history!.gameUid);
        // Both histories tell of the same battle, each from its own side: the winner's own deck is
        // the loser's target deck.
        Assert.Equal(won.history.MyDeckData!.ToBytes(), lost.history.TargetDeckData!.ToBytes());
        // The units favoured in the match must be the ones recorded in the history.
        Assert.Equal(first.gameData.m_dicZVMUpData.Keys, won.history!.MyDeckData!.unitUpData.Keys);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task Company_of_the_same_score_comes_when_nobody_else_does()
    {
        using var server = await Fighter.StartOpenArena();
        using var mara = await Enter(server, "mara");
        await mara.Ask<ZVMPacket_PVP_GAME_MATCH_ACK>(search);
        // After 2 there is no opponent yet, as another player could still turn up. After 9 in all,
        // a company has stepped in.
        await mara.Wait(2);
        Assert.Empty(mara.Told.OfType<ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT>());
        await mara.Wait(7);
        var game = Assert.Single(mara.Told.OfType<ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT>()).gameData!;
        // Mara is a beginner, so the company's score has to lie near the bottom as well.
        Assert.InRange(game.m_ZVMGameTeamDataB.m_Score, 0, 150);
        await mara.Start(isAuto: true);
        await mara.Wait(10);
        var greeting = mara.Told.OfType<ZVMPacket_GAME_EMOTICON_NOT>().First();
        // The company behaves like a player and sends an emoticon under its own uid, that of team
        // B.
        Assert.Equal(game.m_ZVMGameTeamDataB.m_user_uid, greeting.senderUserUID);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task Opponent_of_the_last_three_matches_does_not_come_again()
    {
        using var server = await Fighter.StartOpenArena();
        using var mara = await Enter(server, "mara");
        // Runs on the server without playing: each opponent found is written into the history at
        // once, which the next search looks at.
        var met = await server.Do(static server =>
        {
            var (player, met) = (server.Players.Find("mara")!, new List<long>());
            for (var match = 0; match < 20; match++)
            {
                met.Add(server.Feature<Matchmaking>().Equal(player, NGT_PVP_RANK).Uid);
                // The rising tick gives the entries an order in time, so that it is clear which
                // three are the latest.
                player.User.m_SyncPvpHistory.Add(new PvpSingleHistory { TargetFriendCode = met[^1], RegdateTick = match });
            }

            return met;
        });
        // Twenty matches give 17 windows of four in a row. Four different uids in each window mean
        // that no opponent was among the three before.
        Assert.All(Enumerable.Range(0, met.Count - 3), first => Assert.Distinct(met.Skip(first).Take(4)));
    }

    [Fact]
    public async Task Newcomers_find_companies_at_the_foot_of_every_ladder()
    {
        using var server = await Fighter.StartOpenArena();
        using var mara = await Enter(server, "mara");
        // The player's own league is asked for, where a newcomer would otherwise stand alone.
        const RANK_TYPE Own = RANK_TYPE.MY_LEAGUE;
        Assert.NotEmpty(
            (await mara.Ask<ZVMPacket_PVP_RANK_LIST_ACK>(new ZVMPacket_PVP_RANK_LIST_REQ { rankType = Own })).userProfileDataList
        );
        Assert.NotEmpty(
            (await mara.Ask<ZVMPacket_LEAGUE_PVP_RANK_LIST_ACK>(new ZVMPacket_LEAGUE_PVP_RANK_LIST_REQ { rankType = Own })).list
        );
    }

    [Fact]
    public async Task Absent_players_squad_is_fought_for_a_pass_and_points()
    {
        using var server = await Fighter.StartOpenArena();
        using var mara = await Enter(server, "mara");
        var targets = (await mara.Ask<ZVMPacket_ASYNC_PVP_TARGET_LIST_ACK>(new ZVMPacket_ASYNC_PVP_TARGET_LIST_REQ())).targetList;
        Assert.Equal(10, targets.Count);
        Assert.All(targets, static target => Assert.Equal(8, target.asyncDeck.units.Count));
        // The target with the lowest score is attacked.
        var weakest = targets.MinBy(static target => target.score)!;
        var start = new ZVMPacket_ASYNC_PVP_START_GAME_REQ { gameType = NGT_PVP_STRATEGY, targetFriendCode = weakest.userFriendCode };
        Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_ASYNC_PVP_START_GAME_ACK>(start)).errorCode);
        // The client's preparation keeps the notice until the reply leads on.
        Assert.Single(mara.Told.OfType<ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT>());
        // An attack begins with 10, unlike the 7 of the ranked match above.
        Assert.Equal(10, (await mara.Start(isAuto: true)).m_ZVMGameRuntimeTeamDataA.m_fRespawnCost);
        await mara.Wait(5);

        // Giving up settles the match at once as a defeat.
        await mara.Ask<ZVMPacket_GAME_GIVEUP_ACK>(new ZVMPacket_GAME_GIVEUP_REQ());
        await mara.Wait(5);
        // The order counts: the arena's result must arrive before the general end of the game.
        var notices = mara.Told.Where(static one => one is ZVMPacket_ASYNC_PVP_GAME_END_NOT or ZVMPacket_GAME_END_NOT).ToList();
        var end = Assert.IsType<ZVMPacket_ASYNC_PVP_GAME_END_NOT>(notices[0]);
        Assert.True(Assert.IsType<ZVMPacket_GAME_END_NOT>(notices[1]).giveup);
        // A match given up still pays 50 points but is marked as forfeited in the history.
        Assert.Equal((PVP_RESULT.LOSE, 50, true), (end.result, end.gainPointItem!.TotalCount, end.history!.forfeitured));
        // The item carries the number of passes left after paying, not the price.
        Assert.Equal(9, end.costItem.Single(static item => item.ItemID == ZVMMain.IMI_ASYNC_PVP_TICKET).TotalCount);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task Passes_and_points_come_back_by_the_clock_and_lose_none_of_the_time()
    {
        using var server = await Fighter.StartOpenArena();
        using var mara = await Fighter.Join(server);
        var rules = ZVMPvpCommonConst.Instance;
        await Recover(ZVMMain.IMI_PVP_CHARGE_POINT, rules.ChargePointRefreshInterval, rules.CHARGE_POINT_ONE_STEP);
        await Recover(ZVMMain.IMI_ASYNC_PVP_TICKET, rules.AsyncTicketChargeTimeSpan, rules.AsyncTicketChargeCount);
        Assert.Empty(server.Errors);

        // Runs the same check for both items, each with its own interval and its own amount per
        // interval.
        async Task Recover(int item, TimeSpan interval, int step)
        {
            // Starts from an empty stock, so the counts below consist of refills alone.
            await server.Tell($"leave {item} 0");
            // What is left over of an interval counts towards the next.
            Assert.Equal([0, step, 3L * step], [await After(0.1), await After(1.5), await After(1.5)]);

            async Task<long> After(double intervals)
            {
                // The clock takes whole seconds, so fractions are cut off.
                await server.Tell($"clock {(int)(interval * intervals).TotalSeconds}");
                // Points are only reckoned when somebody looks.
                await mara.Ask<ZVMPacket_PVP_CHARGE_POINT_REFRESH_ACK>(
                    new ZVMPacket_PVP_CHARGE_POINT_REFRESH_REQ { itemId = ZVMMain.IMI_PVP_CHARGE_POINT }
                );
                // The request above names the charge points in both rounds, while the count read
                // here is that of the item being tested.
                return await server.With("mara", player => player.User.m_InventoryData.GetCountMiscItem(item));
            }
        }
    }

    [Fact]
    public async Task Who_is_attacked_by_another_player_hears_of_it_and_may_take_revenge()
    {
        using var server = await Fighter.StartOpenArena();
        using var nils = await Enter(server, "nils");
        using var mara = await Enter(server, "mara");
        // Mara's score is set 10 above what is fair for nils, so that she is a likely target for
        // him. The assignment also returns the new score for the comparison below.
        var (uid, score) = await server.Do(static server =>
        {
            var (mara, standing) = (server.Players.Find("mara")!, server.Feature<Matchmaking>());
            var fair = standing.FairScore(server.Players.Find("nils")!, NGT_ASYNC_PVP);
            return (mara.Uid, Standings.Enter(mara, NGT_ASYNC_PVP).Score = fair + 10);
        });
        List<AsyncPvpTarget> targets;
        // The targets are drawn anew with each request, so it is repeated until mara is among
        // them.
        do
        {
            targets = (await nils.Ask<ZVMPacket_ASYNC_PVP_TARGET_LIST_ACK>(new ZVMPacket_ASYNC_PVP_TARGET_LIST_REQ())).targetList;
        } while (!targets.Exists(target => target.userFriendCode == uid));

        var start = new ZVMPacket_ASYNC_PVP_START_GAME_REQ { gameType = NGT_PVP_STRATEGY, targetFriendCode = uid };
        Assert.Equal(NEC_OK, (await nils.Ask<ZVMPacket_ASYNC_PVP_START_GAME_ACK>(start)).errorCode);
        await nils.Start(isAuto: true);
        // Ends the running match with a victory for nils instead of playing it out.
        await server.Tell("decide nils true");
        var fought = (await nils.Await<ZVMPacket_ASYNC_PVP_GAME_END_NOT>()).history!;
        // What is held back and favoured this week holds for the defence alone.
        Assert.Empty(fought.MyDeckData!.unitUpData);
        // From the attacker's view the target deck is the defence, and it alone has units on the
        // list.
        Assert.NotEmpty(fought.TargetDeckData!.unitUpData);

        // Mara hears of it without asking: her defeat in defence costs 5 points.
        Assert.Equal(score - 5, (await mara.Await<ZVMPacket_STRATEGY_PVP_REFRESH_NOT>()).data!.Score);
        var attackers = (await mara.Ask<ZVMPacket_REVENGE_PVP_TARGET_LIST_ACK>(new ZVMPacket_REVENGE_PVP_TARGET_LIST_REQ())).targetList;
        // Nils is the only attacker, and revenge on him is still open.
        Assert.Equal(("nils", true), (attackers.Single().userNickName, attackers[0].revengeAble));
        // Joining anew shows that the attack has also reached the history sent with the player's
        // state, with the same game and the same loss.
        using var back = await Fighter.Join(server);
        var record = back.User.m_AsyncPvpHistory.GetData(0)!;
        Assert.Equal((PVP_RESULT.LOSE, -5, fought.gameUid), (record.Result, record.GainScore, record.gameUid));
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task Good_squad_that_is_new_to_the_ladder_begins_among_its_equals()
    {
        using var server = await Fighter.StartOpenArena();
        using var mara = await Enter(server, "mara");
        var power = await server.With(
            "mara",
            static player =>
            {
                var army = player.User.m_ArmyData;
                // The units are raised on the server while the standing stays that of a newcomer,
                // so strength has to come from the squad and not from the score.
                army.m_dicMyUnit.Values.ToList().ForEach(static unit => unit.m_UnitLevel = 40);
                return army.GetArmyAvarageOperationPower(StrategyTargets.DefenceSquad);
            }
        );
        var targets = (await mara.Ask<ZVMPacket_ASYNC_PVP_TARGET_LIST_ACK>(new ZVMPacket_ASYNC_PVP_TARGET_LIST_REQ())).targetList;
        // With a power of 10000, for example, each target would have to lie between 3000 and
        // 15000.
        Assert.All(targets, target => Assert.InRange(target.asyncDeck.operationPower, power * 0.3, power * 1.5), throwIfEmpty: true);
    }

    [Fact]
    public async Task What_the_client_would_refuse_is_refused()
    {
        using var server = await Fighter.StartOpenArena();
        // Joins without squads and without ranked access, so that the conditions can be met one at
        // a time, each search naming the next one missing.
        using var mara = await Fighter.Join(server);
        Assert.Equal(NEC_FAIL_PVP_INSUFFICIENT_OPEN_SCORE, await Search());
        await server.With("mara", static player => player.User.m_RankOpen = true);
        Assert.Equal(NEC_FAIL_DECK_NO_SHIP, await Search());
        // The ship was what the search missed; GiveSquads supplies it.
        await server.With("mara", GiveSquads);
        // The standing now belongs to another week whose reward hasn't been claimed, and that
        // blocks the search.
        await server.With("mara", static player => Standings.Enter(player, NGT_PVP_RANK).WeekID = 99);
        Assert.Equal(NEC_FAIL_HAVE_NOT_BEEN_REWARDED, await Search());
        // The reward is paid once. After that the second claim is refused, and the search is free
        // again.
        Assert.NotNull((await mara.Ask<ZVMPacket_PVP_RANK_WEEK_REWARD_ACK>(new ZVMPacket_PVP_RANK_WEEK_REWARD_REQ())).rewardData);
        Assert.Equal(
            NEC_FAIL_ALREADY_REWARD_WEEK_DATA,
            (await mara.Ask<ZVMPacket_PVP_RANK_WEEK_REWARD_ACK>(new ZVMPacket_PVP_RANK_WEEK_REWARD_REQ())).errorCode
        );
        Assert.Equal(NEC_OK, await Search());

        // A target that was never offered to mara can't be attacked, neither as a normal opponent
        // nor in revenge.
        Assert.Equal(NEC_FAIL_ASYNC_PVP_CANNOT_FOUND_TARGET, await Attack(NGT_PVP_STRATEGY, 1001));
        Assert.Equal(NEC_FAIL_ASYNC_PVP_CANNOT_FOUND_TARGET, await Attack(NGT_PVP_STRATEGY_REVENGE, 1001));
        // The first of the second tier.
        Assert.Equal(NEC_FAIL_ASYNC_PVP_CANNOT_FOUND_TARGET, await Attack(NGT_PVP_STRATEGY_NPC, 6));

        // Takes one unit that is held back and all those that are favoured this week, to vote for
        // both kinds.
        var (held, free) = await server.Do(static server =>
        {
            var lists = server.Feature<ArenaBans>().Current;
            return (lists.unitFinalBanList.Keys.First(), lists.unitUpList.Keys.ToList());
        });
        // Four units are one too many, as the vote for three of the same list shows below.
        Assert.NotEqual(NEC_OK, await Vote(free[..4]));
        Assert.NotEqual(NEC_OK, await Vote([1]));
        // Who is held back a little can be voted for; nobody at all takes the votes back.
        Assert.Equal(NEC_OK, await Vote([held]));
        Assert.Equal(NEC_OK, await Vote([]));
        Assert.Equal(NEC_OK, await Vote(free[..3]));
        Assert.Empty(server.Errors);

        async Task<ZVM_ERROR_CODE> Search() => (await mara.Ask<ZVMPacket_PVP_GAME_MATCH_ACK>(search)).errorCode;

        async Task<ZVM_ERROR_CODE> Attack(ZVM_GAME_TYPE type, long target) =>
            (
                await mara.Ask<ZVMPacket_ASYNC_PVP_START_GAME_ACK>(
                    new ZVMPacket_ASYNC_PVP_START_GAME_REQ { gameType = type, targetFriendCode = target }
                )
            ).errorCode;

        async Task<ZVM_ERROR_CODE> Vote(List<int> units) =>
            (await mara.Ask<ZVMPacket_PVP_CASTING_VOTE_UNIT_ACK>(new ZVMPacket_PVP_CASTING_VOTE_UNIT_REQ { unitIdList = units })).errorCode;
    }

    [Fact]
    public async Task Attacks_of_a_week_wait_for_who_comes_back()
    {
        using var server = await Fighter.StartOpenArena();
        // Joins and leaves at once: mara needs squads to be attacked, but has to be away for it.
        using (await Enter(server, "mara")) { }

        // The clock may not move before the server has noticed that she has left, or the week
        // wouldn't count as absence.
        await server.UntilGone("mara");
        await server.Tell($"clock {7 * 24 * 3600}");
        using var back = await Fighter.Join(server);
        // A week away brings at least 5 attacks but no more than 21.
        Assert.InRange(back.User.m_AsyncPvpHistory.GetCount(), 5, 21);
        var attackers = (await back.Ask<ZVMPacket_REVENGE_PVP_TARGET_LIST_ACK>(new ZVMPacket_REVENGE_PVP_TARGET_LIST_REQ())).targetList;
        Assert.True(attackers[0].revengeAble);
        // The newest attacker can be fought from the revenge list though mara never had the
        // company among her targets.
        var revenge = new ZVMPacket_ASYNC_PVP_START_GAME_REQ
        {
            gameType = NGT_PVP_STRATEGY_REVENGE,
            targetFriendCode = attackers[0].userFriendCode,
        };
        Assert.Equal(NEC_OK, (await back.Ask<ZVMPacket_ASYNC_PVP_START_GAME_ACK>(revenge)).errorCode);

        // What the defence wins counts for the tier, too, and so for the week's reward. What it loses doesn't.
        var tiers = await server.With(
            "mara",
            static player =>
            {
                // The score lies just below the next tier, so that a single victory in defence
                // reaches it.
                var state = Standings.Enter(player, NGT_PVP_STRATEGY);
                (state.Score, state.LeagueTierID) = (1299, 7);
                // The order matters: the win lifts tier 7 to 8, and the defeat after it must leave
                // the 8 alone.
                return new[] { PVP_RESULT.WIN, PVP_RESULT.LOSE }
                    .Select(result =>
                    {
                        Standings.Defend(player, NGT_PVP_STRATEGY, result);
                        return player.User.m_AsyncData.LeagueTierID;
                    })
                    .ToList();
            }
        );
        Assert.Equal([8, 8], tiers);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task Search_that_runs_into_the_closed_hours_ends_without_a_match()
    {
        using var server = await Fighter.StartOpenArena();
        using var mara = await Enter(server, "mara");
        // The time left until the week is closed for counting.
        var left = await server.Do(static _ => ZVMPVPManager.WeekCalcStartDateUtc - ServiceTime.UtcNow);
        // Two seconds before closing, so that the search is still accepted but can't find a
        // company in time.
        await server.Tell($"clock {(int)left.TotalSeconds - 2}");
        Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_PVP_GAME_MATCH_ACK>(search)).errorCode);
        // Long enough for the closing to pass and, on an open day, for a company to have stepped
        // in.
        await mara.Wait(10);
        Assert.Single(mara.Told.OfType<ZVMPacket_PVP_GAME_MATCH_FAIL_NOT>());
        // The last week ends together with its season.
        Assert.Contains((await mara.Ask<ZVMPacket_PVP_GAME_MATCH_ACK>(search)).errorCode, new[] { NEC_FAIL_END_WEEK, NEC_FAIL_END_SEASON });
        // Six hours later the closed time is over.
        await server.Tell($"clock {6 * 3600}");
        // A new week: the old one has not been played, so nothing is to be claimed.
        Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_PVP_GAME_MATCH_ACK>(search)).errorCode);
        Assert.Empty(server.Errors);

        // The league plays on in those hours, here in the second week of a season.
        var countingIn = await server.Do(static _ =>
            ZVMPVPManager.GetSeason(NGT_PVP_LEAGUE, Standings.Season(NGT_PVP_LEAGUE)!.Key + 1)!.StartDateUTC.AddDays(14).AddHours(-3)
            - ServiceTime.UtcNow
        );
        await server.Tell($"clock {(int)countingIn.TotalSeconds}");
        // Both are asked at the same moment: the ranked arena is closed while the league is open.
        Assert.Equal(
            (NEC_FAIL_END_WEEK, NEC_OK),
            await server.Do(static _ => (Standings.CheckOpen(NGT_PVP_RANK), Standings.CheckOpen(NGT_PVP_LEAGUE)))
        );
    }

    [Theory]
    [InlineData(NGT_PVP_RANK)]
    [InlineData(NGT_PVP_STRATEGY)]
    [InlineData(NGT_PVP_LEAGUE)]
    public async Task Match_that_outlasts_its_season_leaves_the_reward_to_be_claimed(ZVM_GAME_TYPE type)
    {
        // The evening on which the season ends.
        using var server = await Fighter.StartServer(now: new(2027, 1, 3, 11, 0, 0, DateTimeKind.Utc));
        await server.Tell("sample veteran");
        // Enters the standing for the season that is still running; the score itself isn't used.
        await server.With("veteran", player => Standings.Enter(player, type).Score);
        // Nine hours on, from 11:00 to 20:00 UTC, the season is over.
        await server.Tell($"clock {9 * 3600}");
        var reward = await server.Do(server =>
        {
            var player = server.Players.Find("veteran")!;
            // The match is counted only now, after the season's end. It may not carry the standing
            // over into the new season, or the old reward would be lost.
            server.Feature<Standings>().Count(player, type, PVP_RESULT.LOSE, targetScore: 1000);
            // Asks whether the standing still held can be rewarded at the present time, in the
            // season that is current by then.
            return ZVMPVPManager.CanRewardSeason(Standings.Held(player.User, type), Standings.Season(type)!.Key, ServiceTime.UtcNow);
        });
        Assert.Equal(NEC_OK, reward);
    }

    [Fact]
    public async Task New_week_begins_without_votes()
    {
        using var server = await Fighter.StartOpenArena();
        using var mara = await Enter(server, "mara");
        // A unit that is held back is one that can be voted for.
        var held = await server.Do(static server => server.Feature<ArenaBans>().Current.unitFinalBanList.Keys.First());
        var vote = new ZVMPacket_PVP_CASTING_VOTE_UNIT_REQ { unitIdList = [held] };
        // The vote has to be in force first, or the empty list a week later would prove nothing.
        Assert.Equal([held], (await mara.Ask<ZVMPacket_PVP_CASTING_VOTE_UNIT_ACK>(vote)).pvpCastingVoteData.unitIdList);
        await server.Tell($"clock {7 * 24 * 3600}");
        // A new connection is needed because the votes are read from the state sent on joining.
        using var again = server.Connect();
        Assert.Empty((await again.Join((await again.Login()).accessToken)).pvpCastingVoteData.unitIdList);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task House_opens_its_next_tier_when_all_of_one_are_beaten()
    {
        using var server = await Fighter.StartOpenArena();
        using var mara = await Fighter.Join(server);
        var paid = await server.Do(static server =>
        {
            var player = server.Players.Find("mara")!;
            long sum = 0;
            // The codes run from 1 to 5 and around again, so each of the five opponents is beaten
            // four times.
            for (var victory = 0; victory < 20; victory++)
            {
                var notice = new ZVMPacket_ASYNC_PVP_GAME_END_NOT();
                server.Feature<HouseOpponents>().Settle(player, new() { m_FriendCode = 1 + (victory % 5) }, PVP_RESULT.WIN, notice);
                // Once the day's points are used up there may be no item, which counts as 0.
                sum += notice.gainPointItem?.TotalCount ?? 0;
            }

            return sum;
        });
        // Twenty victories would pay 140, but there are only so many practice points a day.
        Assert.Equal(100, paid);
        // Only the first tier has been beaten, so just the second is open, however often the
        // victories were repeated.
        Assert.Equal(2, await server.With("mara", static player => player.User.m_NpcData.MaxOpenedTier));
    }

    /// <summary>Makes the next notice be read.</summary>
    static ZVMPacket_CONNECT_CHECK_REQ Nothing => new();

    /// <summary>With squads, and open for ranked matches.</summary>
    static async Task<Fighter> Enter(RunningServer server, string accountId)
    {
        // The first join creates the account, so that it can be prepared on the server. The client
        // returned below joins after that and gets squads and access with its state.
        using (await Fighter.Join(server, accountId)) { }

        await server.With(accountId, GiveSquads);
        await server.With(accountId, static player => player.User.m_RankOpen = true);
        return await Fighter.Join(server, accountId);
    }

    /// <summary>
    /// Returns a value so that it can be handed to server.With like the other functions.
    /// </summary>
    static bool GiveSquads(Player player)
    {
        ArenaSamples.GiveSquads(player.User.m_ArmyData);
        return true;
    }
}
