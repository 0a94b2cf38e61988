/*
 * Checks the player record: its starting state, copying, cash, clears, stage counts, deletion and
 * mentoring. The test framework builds a new instance for each test or data row, so each starts
 * with a fresh user and a fresh world. The world also stops the clock, which is why the time
 * limits can be tested exactly at their edge.
 */
namespace Veltrane.Model.Tests;

public sealed class UserDataTests : IDisposable
{
    /// <summary>
    /// Must stay above the user: fields are set up in this order, so tables and clock are in place
    /// before the user is built.
    /// </summary>
    readonly SmallWorld tables = new();
    readonly ZVMUserData user = new();

    public void Dispose() => tables.Dispose();

    [Fact]
    public void A_new_player_starts_at_level_one()
    {
        Assert.Equal((1, 0, ""), (user.UserLevel, user.UserLevelEXP, user.m_UserNickName));
        Assert.True(user.m_eAuthLevel.IsNormalUser());
        Assert.Equal((9001, 9001), (user.BackgroundID, user.BackgroundBGMID));
        Assert.Null(user.m_DiveGameData);
        Assert.Same(user, user.m_ArmyData.Owner);
        // Two reads of the property give two different objects, so a change made to one result
        // does not show in the next read.
        Assert.NotSame(user.EventCollectionInfo, user.EventCollectionInfo);
    }

    [Fact]
    public void The_record_of_the_server_replaces_only_what_it_carries()
    {
        user.m_UserNickName = "Ann";
        user.SetCredit(5);
        user.m_ArmyData.AddNewUnit(new() { m_UnitUID = 1, m_UnitID = SmallWorld.Soldier });
        // The target gets values of its own first, to tell what is overwritten from what is kept.
        // Its credit of 9 gives way to 5, its open rank stays, and its dive data becomes null
        // because the source has none.
        var held = new ZVMUserData { m_RankOpen = true, m_DiveGameData = new() };
        held.SetCredit(9);

        held.DeepCopyFrom(user);
        Assert.Equal(("Ann", 5, 1), (held.m_UserNickName, held.GetCredit(), held.m_ArmyData.GetCurrentUnitCount()));
        Assert.True(held.m_RankOpen);
        Assert.Null(held.m_DiveGameData);
    }

    /// <summary>
    /// Starts from 30 paid and 50 bonus cash. A cost of 60 uses up the bonus and takes 10 of the
    /// paid cash, leaving 20. A cost of 90 exceeds the total of 80, so the answer is false and both
    /// balances come back unreduced.
    /// </summary>
    [Theory]
    [InlineData(60, true, 20, 0)]
    [InlineData(40, true, 30, 10)]
    [InlineData(80, true, 0, 0)]
    [InlineData(90, false, 30, 50)]
    public void Bonus_cash_is_spent_first(long cost, bool enough, long paid, long bonus)
    {
        user.SetCash(30);
        user.SetCashBonus(50);
        Assert.Equal(enough, user.PredictUseCash(cost, out var newCash, out var newBonusCash));
        // The 80 is the sum of both kinds, and it is unchanged because predicting spends nothing.
        Assert.Equal((paid, bonus, 80), (newCash, newBonusCash, user.GetCash()));
    }

    [Fact]
    public void Clears_add_up_and_only_the_first_one_may_unlock_contents()
    {
        var unlocks = new List<int>();
        // The callback is static and would outlive this test, so the finally block takes it away
        // even when a call throws.
        ModelCallbacks.ContentsMayUnlock = (_, dungeon) => unlocks.Add(dungeon);
        try
        {
            user.SetDungeonClearDataOnlyTrue(
                new()
                {
                    dungeonId = 5,
                    missionResult1 = true,
                    onetimeRewardResults = [false, true],
                }
            );
            // The second clear of dungeon 5 brings the other mission result and a reward list that
            // is one entry longer.
            user.SetDungeonClearDataOnlyTrue(
                new()
                {
                    dungeonId = 5,
                    missionResult2 = true,
                    onetimeRewardResults = [true, false, true],
                }
            );
        }
        finally
        {
            ModelCallbacks.ContentsMayUnlock = null;
        }

        var clear = user.GetDungeonClearData(5)!;
        Assert.True(clear.missionResult1 && clear.missionResult2);
        // Rewards are joined index by index, true if either clear had it: [false, true] with
        // [true, false, true] gives [true, true]. The first list sets the length, so the third
        // entry is lost and index 2 reads as false below.
        Assert.Equal([true, true], clear.onetimeRewardResults);
        // Dungeon 5 was cleared twice but is announced once.
        Assert.Equal([5], unlocks);
        Assert.Equal((true, false), (user.CheckDungeonOneTimeReward(5, 1), user.CheckDungeonOneTimeReward(5, 2)));
    }

    [Fact]
    public void Nothing_to_clear_counts_as_cleared()
    {
        // Id 0 and null stand for no requirement and pass, while an unknown name or an id without
        // a record does not.
        Assert.True(user.CheckDungeonClear(0) && user.CheckWarfareClear(0));
        Assert.True(user.CheckDungeonClear("") && user.CheckUnlockedVeltraneCase(null));
        Assert.False(user.CheckDungeonClear("UNKNOWN") || user.CheckWarfareClear(7) || user.CheckStageCleared(7));
    }

    // Plays and restores count until the reset, the best time from then on.
    [Theory]
    [InlineData(1, 4, 2, 0)]
    [InlineData(-1, 0, 0, 99)]
    public void Stage_counts_end_at_the_reset(int hoursToReset, int plays, int restores, int bestTime)
    {
        // One record serves both rows, and only the side of the reset on which Now falls differs.
        // An hour before it, the 4 plays and 2 restores count and the best time reads 0. An hour
        // after it, the counts read 0 and the time reads 99.
        user.SetStagePlayData([
            new()
            {
                stageId = 3,
                playCount = 4,
                totalPlayCount = 40,
                restoreCount = 2,
                bestClearTimeSec = 99,
                nextResetDate = SmallWorld.Now.AddHours(hoursToReset),
            },
        ]);

        Assert.Equal((plays, restores, bestTime), (user.GetStatePlayCnt(3), user.GetStageRestoreCnt(3), user.GetStageBestClearSec(3)));
        // Skipping the reset and asking for the total gives 40 on either side of it.
        Assert.Equal(40, user.GetStatePlayCnt(3, bSkipNextResetData: true, bTotalCnt: true));
        Assert.Equal(0, user.GetStatePlayCnt(3, IsServiceTime: true));
    }

    [Fact]
    public void Whatever_is_in_use_cannot_be_deleted()
    {
        var army = user.m_ArmyData;
        army.UnlockDeck(ZVM_DECK_TYPE.NDT_NORMAL, 1);
        // Five units of the same kind, so only their use tells them apart: 1 stays free, 2 wears
        // an item, 3 is in a deck, 4 leads a city and 5 is on the background.
        for (var uid = 1; uid <= 5; uid++)
        {
            army.AddNewUnit(new() { m_UnitUID = uid, m_UnitID = SmallWorld.Soldier });
        }

        army.AddNewShip(new() { m_UnitUID = 10, m_UnitID = SmallWorld.Ship });
        army.GetUnitFromUID(2)!.InitEquipItemFromDb(0, 0, 0, 8);
        army.SetDeckUnitByIndex(new(ZVM_DECK_TYPE.NDT_NORMAL), 0, 3);
        user.m_WorldmapData.worldMapCityDataMap.Add(1, new() { leaderUnitUID = 4 });
        user.backGroundInfo!.unitInfoList.Add(new() { unitUid = 5 });

        // Only the uid is filled in, so the answer has to come from looking it up in the user's
        // data. The free ship 10 passes like the free unit 1, while 11 is not in the army and is
        // refused.
        Assert.Equal([1, 10], new long[] { 1, 2, 3, 4, 5, 10, 11 }.Where(uid => user.CanDelete(new() { m_UnitUID = uid })));
    }

    [Fact]
    public void Newcomers_and_returning_players_are_so_for_a_time()
    {
        // Registered exactly seven days ago: a limit of seven days still includes that moment, a
        // limit of six does not.
        user.m_ZVMUserDateData.m_RegisterTime = SmallWorld.Now.AddDays(-7);
        Assert.True(user.IsNewbieUser(7));
        Assert.False(user.IsNewbieUser(6));

        // The period ends exactly at Now and still counts as running.
        var period = new ZVMReturningUserState
        {
            type = ReturningUserType.Return15,
            startDate = SmallWorld.Now.AddDays(-1),
            endDate = SmallWorld.Now,
        };
        // The same type given twice is logged as an error, and the player still counts as
        // returning.
        user.SetReturningUserStates([period, period]);
        Assert.True(user.IsReturnUser() && user.IsReturnUser(ReturningUserType.Return15));
        Assert.Equal(["Return15 is already exist!!"], tables.Log.Errors);
    }

    [Fact]
    public void Mentors_are_found_among_invitations_and_recommendations()
    {
        static FriendListData Friend(long uid, string name) =>
            new()
            {
                commonProfile = new() { userUid = uid, nickname = name },
            };

        user.UpdateReceiveList([Friend(1, "Ann")], null);
        Assert.Equal(("Ann", ""), (user.GetMentorName(1), user.GetMentorName(2)));
        // The entry to remove is given with uid 1 and without its name, so the name plays no part
        // in finding it.
        user.DeleteRecommandMentee(Friend(1, ""));
        Assert.Empty(user.MentoringData.lstRecommend!);

        // The second entry has neither state nor data set and adds nothing to the count of
        // graduates.
        user.UpdateMyMenteeMatchList([new() { state = MentoringState.Graduated, data = Friend(3, "Bob") }, new()]);
        Assert.Equal((1, "Bob"), (user.GetMenteeMissionCompletCnt(), user.GetMenteeName(3)));
    }
}
