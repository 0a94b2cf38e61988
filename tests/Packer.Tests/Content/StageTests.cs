/*
 * Checks which stages, rewards and conditions the rules grant to a player, and which errors a
 * badly written stage raises. Progress is written straight into a fresh user's data and then put
 * to the episode and unlock managers. Bad stages are built from a line of Lua, loaded, joined and
 * validated, with their errors gathered in the fixture's list.
 */
using Veltrane.Model.Tests;
using static Veltrane.Model.STAGE_UNLOCK_REQ_TYPE;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Packer.Tests;

/// <summary>The rules of stages and episodes, on the game's own tables.</summary>
public sealed class StageTests(LoadedTables tables) : IClassFixture<LoadedTables>
{
    const int City = 2;
    const int Run = 13001;

    /// <summary>
    /// xUnit makes a new instance for each case, so no progress carries over from one to the next.
    /// </summary>
    readonly ZVMUserData user = new();

    [Fact]
    public void A_clear_opens_the_next_stage_for_that_player_alone()
    {
        var second = ZVMEpisodeMgr.FindStageTemplet(City, 1, 6, EPISODE_DIFFICULTY.NORMAL);
        Assert.Equal("ZVM_DUNGEON_WET_STREETS", second?.DungeonTempletBase?.m_DungeonStrID);

        user.m_dicZVMDungeonClearData[1101] = new();
        user.PhaseClears[Run] = new();

        Assert.True(ZVMEpisodeMgr.CheckEpisodeMission(user, second));
        // An empty user gets the opposite answer, which shows that the clear belongs to the player
        // and not to the shared stage.
        Assert.False(ZVMEpisodeMgr.CheckEpisodeMission(new(), second));
        // One cleared stage is not enough for the second act.
        Assert.False(ZVMEpisodeMgr.CheckPossibleAct(user, City, 2, EPISODE_DIFFICULTY.NORMAL));
        Assert.True(ZVMContentUnlockManager.IsContentUnlocked(user, new UnlockInfo(SURT_CLEAR_PHASE, 1)));
        Assert.False(ZVMContentUnlockManager.IsContentUnlocked(new(), new UnlockInfo(SURT_CLEAR_PHASE, 1)));
    }

    // 40 medals: ten stages and two warfares of three, and the four of the prologue. Rewards at 30, 60 and 100 percent are 12, 24 and 40.
    [Theory]
    [InlineData(11, 0, 11 / 40f, NEC_FAIL_EPISODE_COMPLETE_REWARD_NOT_ENOUGH_COUNT)]
    [InlineData(12, 0, 0.3f, NEC_OK)]
    [InlineData(13, 1, 13 / 40f, NEC_FAIL_EPISODE_COMPLETE_REWARD_NOT_ENOUGH_COUNT)]
    [InlineData(24, 1, 0.6f, NEC_OK)]
    [InlineData(39, 2, 39 / 40f, NEC_FAIL_EPISODE_COMPLETE_REWARD_ALREADY_GIVEN)]
    [InlineData(40, 3, 1f, NEC_FAIL_EPISODE_COMPLETE_REWARD_INVALID_REWARD)]
    public void Medals_decide_progress_and_rewards(int medals, int reward, float progress, ZVM_ERROR_CODE answer)
    {
        // Just the third reward, index 2, has been given. It therefore answers "already given" at
        // 39 medals, although it would need 40, and index 3 lies past the last reward even with
        // all 40.
        user.UpdateEpisodeCompleteData(
            new()
            {
                m_EpisodeID = City,
                m_EpisodeCompleteCount = medals,
                m_bRewards = [false, false, true],
            }
        );

        Assert.Equal(progress, ZVMEpisodeMgr.GetEPProgressPercent(user, ZVMEpisodeTemplet.Find(City), EPISODE_DIFFICULTY.NORMAL), 1e-5);
        Assert.Equal(answer, ZVMEpisodeMgr.CanGetEpisodeCompleteReward(user, City, EPISODE_DIFFICULTY.NORMAL, reward));
    }

    [Fact]
    public void A_run_lists_each_enemy_once_with_the_boss_first()
    {
        var enemies = ZVMDungeonManager.GetEnemyUnits(ZVMStageTemplet.Find(Run)).Values.Order(new ZVCEnemyData.CompNED()).ToList();

        Assert.Equal(ZVM_BOSS_TYPE.NBT_DUNGEON_BOSS, enemies[0].m_ZVM_BOSS_TYPE);
        Assert.Distinct(enemies.Select(static enemy => enemy.Key));
        // The boss is left out because its level need not be the highest. OrderByDescending is
        // stable, so the comparison holds just when the levels already fall, whatever the order
        // among equals.
        Assert.Equal(enemies.Skip(1).OrderByDescending(static enemy => enemy.m_Level), enemies.Skip(1));
    }

    /// <summary>
    /// The type decides what the value must name: 1101 is good for a cleared dungeon but does not
    /// satisfy the type that also concerns a start time.
    /// </summary>
    [Theory]
    [InlineData(SURT_CLEAR_DUNGEON, 1101, "", true)]
    [InlineData(SURT_CLEAR_DUNGEON, 7, "", false)]
    [InlineData(SURT_CLEAR_DUNGEON_START_DATETIME, 1101, "", false)]
    [InlineData(SURT_UNIT_LEVEL_50, 7, "", false)]
    [InlineData(SURT_CLEAR_LAST_STAGE, 7, "", false)]
    [InlineData(SURT_RETURN_USER, 0, "Return15", true)]
    [InlineData(SURT_INTERVAL, 0, "NEVER", false)]
    public void A_condition_must_name_what_exists(STAGE_UNLOCK_REQ_TYPE type, int value, string text, bool isValid) =>
        Assert.Equal(isValid, ZVMContentUnlockManager.IsValidMissionUnlockType(new(type, value, text)));

    /// <summary>
    /// Each case spoils one thing in a stage that is otherwise good. In the first, 'mon' and 'MON'
    /// count as the same day in spite of their case.
    /// </summary>
    [Theory]
    [InlineData("m_EnterLimitDays = { 'mon', 'MON', 'Fri' }", "요일 중복 설정: MON")]
    [InlineData("m_EnterLimit = 3, m_RestoreLimit = 2, m_RestoreLimitReqItemCount = 5", "복원 관련 값이 지정되지 않음")]
    [InlineData("m_bActiveBattleSkip = true", "입장재화가 있어야합니다")]
    [InlineData("m_StageBattleStrID = 'NONE'", "던전 정보가 존재하지 않음")]
    [InlineData("m_StageBasicUnlockType = false", "invalid m_StageBasicUnlockType")]
    public void A_bad_stage_is_one_error(string columns, string error)
    {
        // The fixture's list is shared, and Single below would count the errors of earlier cases.
        tables.Errors.Clear();
        var stage = Read(columns);
        // Loading may already refuse the stage and return null; its one error must then come from
        // there.
        stage?.Join();
        stage?.Validate();

        Assert.Contains(error, Assert.Single(tables.Errors));
    }

    [Theory]
    [InlineData(3, true)]
    [InlineData(4, false)]
    public void Saturday_lasts_until_four_on_Sunday(int hour, bool isOpen)
    {
        var (stage, clock) = (Read("m_EnterLimitDays = { 'SAT' }")!, ServiceTime.Clock);
        // 27 December 2026 is a Sunday. At 03:00 the stage for Saturday is still open, at 04:00 it
        // is closed.
        ServiceTime.Clock = new StoppedClock(new(2026, 12, 27, hour, 0, 0), TimeSpan.Zero);
        var answer = stage.IsOpenedDayOfWeek();
        // Restored before the assert, because the clock is static and a failure would leave it
        // stopped for other tests.
        ServiceTime.Clock = clock;

        Assert.Equal(isOpen, answer);
    }

    /// <summary>
    /// The given columns come last in the table, so that 'NONE' for m_StageBattleStrID takes the
    /// place of the good name before it.
    /// </summary>
    static ZVMStageTemplet? Read(string columns)
    {
        using var lua = new ZVMLua();
        lua.DoString(
            "T = { m_EpisodeID = 9, m_EpisodeStrID = 'E', m_Difficulty = 'NORMAL', m_StageType = 'ST_DUNGEON', m_StageBasicUnlockType = 'SBUT_OPEN',"
                + $" m_StageBattleStrID = 'ZVM_BATTLE_PRACTICE', m_UnlockReqType = 'SURT_ALWAYS_UNLOCKED', {columns} }}"
        );
        lua.OpenTable("T");
        return ZVMStageTemplet.LoadFromLUA(lua);
    }
}
