/*
 * Checks what the client works out for matches between players: tiers and points by score, the
 * change of a season, the hours in which a week is counted, the vote, ban lists and the open
 * lobby. Each test hands a static lambda to OwnProcess.Play, which plays it in a process of its
 * own, so the clock, the managers and the user's records may be altered freely. Within one lambda
 * that state lasts from step to step. Order therefore matters: counting dates have to be loaded
 * before they are read, and a borrowed record is put back.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Roads.Tests;

/// <summary>Seasons, tiers and weeks, with the shipped tables and the dates that the server has sent.</summary>
public sealed class PvpRuleTests
{
    [Fact]
    public Task Scores_reach_their_tiers_and_fall_back_at_a_new_season() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                // The season is the one that runs by the server's clock, so the tables need one
                // for today.
                var season = ZVCPVPManager.FindPvPSeasonID(NGT_PVP_RANK, ZVCSynchronizedTime.GetServerUTCTime());
                // The pairs stand on both sides of a border: 999 is still tier 6 and 1000 is tier
                // 7. Below zero no tier is found at all, which the null check turns into 0.
                foreach (var (score, tier) in new[] { (-1, 0), (0, 1), (999, 6), (1000, 7), (1299, 7), (99999, 16) })
                {
                    Assert.Equal(tier, ZVCPVPManager.GetRankTempletByScore(NGT_PVP_STRATEGY, season, score)?.LeagueTier ?? 0);
                }

                // The league has a table of its own, and it answers below zero too: -5 finds tier
                // 1, where the strategy table finds nothing.
                foreach (var (score, tier) in new[] { (-5, 1), (499, 1), (500, 2), (99999, 4) })
                {
                    Assert.True(ZVMLeaguePvpRankTemplet.FindByScore(season, score, out var found));
                    Assert.Equal(tier, found.LeagueTier);
                }

                // The numbers fit 25 points and one more or less for each full 12 of the gap: 11
                // adds nothing, 12 adds one, -13 takes one. They end at 45 and 5: 251 gives 25 +
                // 20, 900 gives no more, and -252 would give 4 but stays at 5.
                foreach (var (gap, worth) in new[] { (0, 25), (11, 25), (12, 26), (-13, 24), (251, 45), (900, 45), (-252, 5) })
                {
                    Assert.Equal(worth, ZVCUtil.CalcAddScore(LEAGUE_TYPE.LEAGUE_TYPE_NORMAL, 1000, 1000 + gap));
                }

                // Tiers 0 and 99 lie outside the table and still get a name, that of the nearest
                // end.
                Assert.Equal("Bronze III", ZVCPVPManager.GetLeagueNameByTier(NGT_PVP_RANK, season, 0));
                Assert.Equal("Challenger", ZVCPVPManager.GetLeagueNameByTier(NGT_PVP_RANK, season, 99));
                // Of a score above 1000 a new season takes half, and the tiers that it was worth.
                foreach (var (last, next, tier) in new[] { (390, 390, 3), (999, 999, 6), (1000, 1000, 7), (2100, 1500, 8) })
                {
                    // The old tier of 16 fits none of the expected ones, so a tier that was merely
                    // carried over would be noticed.
                    var old = new PvpState
                    {
                        SeasonID = season - 1,
                        Score = last,
                        LeagueTierID = 16,
                    };
                    // The score is reached in two ways, by itself and as part of the new season's
                    // state, and both have to agree.
                    Assert.Equal(next, ZVCUtil.GetFinalPVPScore(old, NGT_PVP_RANK));
                    var now = old.In(ZVCPVPManager.GetPvpRankSeasonTemplet(season)!, weekID: 1);
                    Assert.Equal((next, tier), (now.Score, now.LeagueTierID));
                }

                // A victory is worth what the score says, as it was promised, though Gold is still held.
                var fallen = new PvpState { Score = 970, LeagueTierID = 7 };
                // By its score of 970 this player belongs in tier 6, one below the tier that is
                // held.
                Assert.Equal(25, fallen.Count(PVP_RESULT.WIN, ZVCPVPManager.GetPvpRankSeasonTemplet(season)!, targetScore: 100));

                // The first match of a season starts from where the last one has left the player, not from the lowest tier.
                var held = road.User.m_LeagueData;
                // MakePvPResultData is given no record, so the user's own has to be replaced for
                // the call. Its season is the last one, and the 2100 points have to come out as
                // 500, which is tier 2 in the league's table above.
                road.User.m_LeagueData = new()
                {
                    SeasonID = season - 1,
                    LeagueTierID = 4,
                    Score = 2100,
                };
                var result = ZVCUIResult.MakePvPResultData(ZVCUIResult.BATTLE_RESULT_TYPE.BRT_WIN, null, null, NGT_PVP_LEAGUE);
                Assert.Equal((500, 2), (result!.m_OrgPVPScore, result.m_OrgPVPTier));
                // Put back at once, since the road goes on with this user.
                road.User.m_LeagueData = held;
                // One point decides: at 1251 there is no alert, at 1250 there is.
                Assert.False(
                    ZVCUtil.IsPVPDemotionAlert(
                        NGT_PVP_RANK,
                        new()
                        {
                            SeasonID = season,
                            LeagueTierID = 8,
                            Score = 1251,
                        }
                    )
                );
                Assert.True(
                    ZVCUtil.IsPVPDemotionAlert(
                        NGT_PVP_RANK,
                        new()
                        {
                            SeasonID = season,
                            LeagueTierID = 8,
                            Score = 1250,
                        }
                    )
                );
            }
        );

    [Fact]
    public Task Nobody_fights_or_collects_while_a_week_is_counted() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                // Weeks are counted on the Sunday of the UTC calendar, which is the night to Monday only east of UTC+4.
                ZVCSynchronizedTime.OnRecv(ZVCSynchronizedTime.GetServerUTCTime(), TimeSpan.FromHours(9));
                // A fixed season, since all times below are reckoned from its start.
                var season = ZVCPVPManager.GetPvpAsyncSeasonTemplet(2)!;
                // A week includes its last instant: exactly seven days after the start it is still
                // week 1, and one second later week 2.
                ZVCPVPManager.ReloadWeekIDForAsync(season.StartDate.AddDays(7).AddSeconds(-1), 2);
                Assert.Equal(1, ZVCPVPManager.GetWeekIDForAsync(season.StartDate.AddDays(7), 2));
                Assert.Equal(2, ZVCPVPManager.GetWeekIDForAsync(season.StartDate.AddDays(7).AddSeconds(1), 2));

                var (start, end) = (ZVCPVPManager.WeekCalcStartDateUtc, ZVCPVPManager.WeekCalcEndDateUtc);
                // The window is now that of the second week: it ends 14 days after the season's
                // start and lasts six hours.
                Assert.Equal((season.StartDate.AddDays(14), 6), (end, (end - start).TotalHours));
                var lastWeek = new PvpState { SeasonID = 2, WeekID = 1 };
                // Both ends of the window are open: at its first and last instant everything is
                // allowed, and half an hour in, all three questions get the same refusal.
                foreach (var (now, answer) in new[] { (start, NEC_OK), (start.AddMinutes(30), NEC_FAIL_END_WEEK), (end, NEC_OK) })
                {
                    Assert.Equal(answer, ZVCPVPManager.CanPlayPVPAsyncGame(road.User, 2, 2, now));
                    Assert.Equal(answer, ZVCPVPManager.CanRewardWeek(NGT_ASYNC_PVP, lastWeek, 2, 2, now));
                    Assert.Equal(answer, ZVCPVPManager.CanRewardSeason(lastWeek, 3, now));
                }

                // Asked at the end, when the counting no longer forbids it, the answer depends on
                // the season alone. For a record of season 2 only season 3 may pay: 2 counts as
                // rewarded already, and 4 is too far on.
                Assert.Equal(NEC_FAIL_ALREADY_REWARD_SEASON_DATA, ZVCPVPManager.CanRewardSeason(lastWeek, 2, end));
                Assert.Equal(NEC_FAIL_INVALID_PVP_SEASON_DATA, ZVCPVPManager.CanRewardSeason(lastWeek, 4, end));
                // The window is loaded anew for the season's last day, and the counting that
                // begins there is none for a weekly reward.
                ZVCPVPManager.ReloadWeekCalcDate(season.EndDate.AddDays(-1));
                Assert.False(ZVCPVPManager.IsRewardWeek(season, ZVCPVPManager.WeekCalcStartDateUtc));
            }
        );

    [Fact]
    public Task The_vote_closes_while_the_week_is_counted_and_opens_with_the_next() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                ZVCSynchronizedTime.OnRecv(ZVCSynchronizedTime.GetServerUTCTime(), TimeSpan.FromHours(9));
                var season = ZVCPVPManager.GetPvpRankSeasonTemplet(2)!;
                // One second into the second week, so that the window read next is that week's.
                ZVCPVPManager.ReloadWeekIDForRank(season.StartDate.AddDays(7).AddSeconds(1), 2);
                var (start, end) = (ZVCPVPManager.WeekCalcStartDateUtc, ZVCPVPManager.WeekCalcEndDateUtc);
                var vote = ZVCPopupGauntletCastingBan.Instance!;
                foreach (var (now, isClosed) in new[] { (start.AddHours(-1), false), (start.AddHours(1), true), (end.AddHours(1), false) })
                {
                    // The clock is set before the popup opens, and the popup is closed after each
                    // case, so that every opening judges the time afresh.
                    ZVCSynchronizedTime.OnRecv(now, TimeSpan.FromHours(9));
                    vote.Open();
                    Assert.Equal(isClosed, vote.m_csbtnVote.m_bLock);
                    vote.Close();
                }
            }
        );

    [Fact]
    public Task Ban_lists_begin_with_the_highest_level() =>
        OwnProcess.Play(
            "rookie",
            static _ =>
            {
                // The levels are in another order than the unit numbers, so a list sorted by
                // number would be noticed.
                ZVCBanManager.UpdatePVPBanData(
                    new()
                    {
                        unitBanList = new()
                        {
                            [1] = Ban(1, 1),
                            [2] = Ban(2, 3),
                            [3] = Ban(3, 2),
                        },
                        unitCastingBanList = new() { [4] = Ban(4, 1) },
                    }
                );
                Assert.Equal([2, 3, 1], BanCards.GetBanned(ZVM_UNIT_TYPE.NUT_NORMAL, ZVCBanManager.BAN_DATA_TYPE.ROTATION));
                // Unit 4 is banned by vote only and must not turn up in the rotation's list above,
                // nor the others here.
                Assert.Equal([4], BanCards.GetBanned(ZVM_UNIT_TYPE.NUT_NORMAL, ZVCBanManager.BAN_DATA_TYPE.CASTING));

                static ZVMBanData Ban(int unit, byte level) => new() { m_UnitID = unit, m_BanLevel = level };
            }
        );

    [Fact]
    public Task The_open_strategy_lobby_shows_a_lost_defence() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.GoToScene(ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY);
                road.Click("Claim");
                road.Click("Strategy");
                road.Expect("Power");
                // This is the user's own record, not a copy. The loop alters it in place and
                // passes the same object on as the server's notice.
                var state = ZVCScenManager.CurrentUserData()!.m_AsyncData;
                var season = road.Find<ZVCUIGauntletLobbyRightSideAsync>()!;
                // A tuple of plain values, which keeps the old numbers while the record changes.
                var before = (state.Score, state.Rank);
                // In the end the record has to be the server's again.
                foreach (var (score, rank) in ((int, int)[])[(before.Score - 5, 321), before])
                {
                    (state.Score, state.Rank) = (score, rank);
                    // The labels are read right after the call, without a frame between, so the
                    // handler itself has to refresh the open lobby.
                    ZVCPacketHandlersLobby.OnRecv(new ZVMPacket_STRATEGY_PVP_REFRESH_NOT { data = state });
                    Assert.Equal(ZVCUtilString.GetArenaScore(score), season.m_lbScore.Text);
                    Assert.Equal($"Rank {rank}", season.m_lbLeagueRank.Text);
                }
            }
        );
}
