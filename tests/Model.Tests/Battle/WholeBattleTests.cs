/*
 * Plays whole battles on a BattleField, from the dungeon's table text to a winner, and checks the
 * result, the clock and the records sent out. A test builds the field, calls Begin, which sets up
 * the teams, and may go on with Play and Deploy before it runs to a state or a condition. Wave
 * dungeons and boss dungeons are covered, and the last test compares two runs pack by pack.
 */
namespace Veltrane.Model.Tests;

public sealed class WholeBattleTests
{
    const string Wave = "m_DungeonType='NDT_WAVE'";

    /// <summary>Two waves of one wolf; the second has 20 seconds.</summary>
    const string TwoWaves = """
        m_listDungeonWave={
            {m_WaveID=1, m_NextWaveID=2, m_fNextWavetime=60, m_listDungeonUnitRespawnB={ {m_UnitStrID='WOLF', m_ZVMDungeonEventTiming={m_ZVM_DUNGEON_EVENT_TYPE='NDET_ONE_TIME'}} }},
            {m_WaveID=2, m_NextWaveID=0, m_fNextWavetime=20, m_listDungeonUnitRespawnB={ {m_UnitStrID='WOLF', m_ZVMDungeonEventTiming={m_ZVM_DUNGEON_EVENT_TYPE='NDET_ONE_TIME'}} }},
        }
        """;

    [Fact]
    public void A_soldier_clears_both_waves()
    {
        using var field = new BattleField(Wave, TwoWaves);
        field.Begin();
        field.Play();
        Assert.Equal((1, 60f), (field.Runtime.m_WaveID, field.Runtime.m_fRemainGameTime));
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, field.Deploy(11));
        // The limit of 59 lies below the first wave's 60 seconds, so the second wave can have come
        // only through the wolf's death and not through the clock.
        Assert.True(field.RunUntil(() => field.Runtime.m_WaveID == 2, seconds: 59), "the first wolf still lives");
        // The second wave has its own time, and its events count from its start.
        Assert.Equal(20, field.Runtime.m_fRemainGameTime, tolerance: 0.2f);
        Assert.Equal(field.Runtime.m_GameTime, field.Runtime.m_PrevWaveEndTime, tolerance: 0.2f);
        Assert.True(field.RunTo(ZVM_GAME_STATE.NGS_END));

        Assert.Equal(ZVM_TEAM_TYPE.NTT_A1, field.Runtime.m_WinTeam);
        Assert.Equal((2, 0), (field.Game.m_GameRecord.TotalDieCountB, field.Game.m_GameRecord.TotalDieCountA));
        // The wave change is sent as another NGS_PLAY with the new wave's number. NGS_END is
        // reached but leaves no game state record.
        Assert.Equal(
            "NGS_PLAY 1, NGS_PLAY 2, NGS_FINISH 2",
            string.Join(
                ", ",
                field
                    .Game.Records.SelectMany(one => one.m_ZVMGameSyncData_GameState)
                    .Select(one => $"{one.m_ZVM_GAME_STATE} {one.m_WaveID}")
            )
        );
    }

    [Fact]
    public void Whoever_outlives_the_last_wave_wins()
    {
        using var field = new BattleField(Wave, TwoWaves);
        // No soldier defends, so the ship gets enough health to survive both wolves.
        field.Begin(soldiers: 0, change: data => data.m_ZVMGameTeamDataA.m_fInitHP = 900);
        Assert.True(field.RunTo(ZVM_GAME_STATE.NGS_FINISH));
        Assert.Equal(ZVM_TEAM_TYPE.NTT_A1, field.Runtime.m_WinTeam);
        // The waves last 60 + 20 = 80 seconds; the other 4 on the game clock pass outside them.
        Assert.Equal(84, field.Runtime.m_GameTime, tolerance: 0.5f);
        Assert.True(field.Find(BattleField.Ship)!.GetNowHP() < 900, "the wolves have not reached the ship");
    }

    /// <summary>
    /// The same wolf is beaten with 100 seconds but not with 3, and without a soldier the other
    /// side wins even with the longer time.
    /// </summary>
    [Theory]
    [InlineData("m_DungeonType='NDT_BOSS_KILL', m_fGameTime=100", 1, ZVM_TEAM_TYPE.NTT_A1)]
    [InlineData("m_DungeonType='NDT_BOSS_KILL', m_fGameTime=3", 1, ZVM_TEAM_TYPE.NTT_B1)]
    [InlineData("m_DungeonType='NDT_BOSS_KILL', m_fGameTime=100", 0, ZVM_TEAM_TYPE.NTT_B1)]
    public void A_boss_must_fall_in_time(string dungeon, int soldiers, ZVM_TEAM_TYPE winner)
    {
        using var field = new BattleField(dungeon, "m_BossUnitStrID='WOLF', m_BossUnitLevel=1");
        field.Begin(soldiers);
        field.Play();
        if (soldiers > 0)
        {
            field.Deploy(11);
        }

        Assert.True(field.RunTo(ZVM_GAME_STATE.NGS_FINISH));
        Assert.Equal(winner, field.Runtime.m_WinTeam);
    }

    [Fact]
    public void The_same_seed_and_commands_give_the_same_battle()
    {
        Assert.Equal(Play(seed: 5), Play(seed: 5));

        // Each run disposes its field before the next one is built, so both start alike.
        // m_bAutoRespawn sends the soldiers out without commands from the test. The packs are
        // compared as text, so a difference in any byte of the stream fails the test.
        static List<string> Play(int seed)
        {
            using var field = new BattleField(Wave, TwoWaves);
            field.Begin(soldiers: 4, seed: seed);
            field.TeamA.m_bAutoRespawn = true;
            field.RunTo(ZVM_GAME_STATE.NGS_END);
            return [.. field.Game.Packs.Select(pack => pack.ToBase64())];
        }
    }
}
