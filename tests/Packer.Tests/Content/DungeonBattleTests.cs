/*
 * Plays story dungeons with automatic squads of given levels and compares the number of wins with
 * what the campaign should allow. Story lists the dungeons of an episode, LevelOf turns the
 * experience they give into a level, and Wins fights one dungeon several times with different
 * seeds. The limits are counts of wins, not single results, so one unlucky fight need not fail a
 * test.
 */
using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

/// <summary>Automatic squads play the campaign, so that a change of numbers that breaks its order is noticed.</summary>
public sealed class DungeonBattleTests(LoadedTables tables) : IClassFixture<LoadedTables>
{
    const int Fights = 5;
    const int Maren = 1001;
    const int City = 2;
    const int Harbour = 3;
    const int LongNight = 4;

    /// <summary>Whoever only looks on loses to bosses at their level, but training always helps. Against them it takes more of it.</summary>
    [Fact]
    public void Nobody_is_stuck_in_the_first_episode()
    {
        const int Training = 8;
        const int TrainingForBoss = 16;
        var exp = 0;
        foreach (var dungeon in Story(City))
        {
            // The level rests on the dungeons before this one; its own reward is added at the end
            // of the loop.
            var level = LevelOf(exp);
            var isBoss = dungeon.m_DungeonType != ZVM_DUNGEON_TYPE.NDT_WAVE;
            if (!isBoss)
            {
                Assert.True(Wins(dungeon, Squad.Beginner with { Level = level }) >= 1, $"{dungeon.m_DungeonStrID} at {level}");
            }

            var trained = level + (isBoss ? TrainingForBoss : Training);
            // At level 10 an ordinary dungeon is tried at 18 and a boss at 26, and four of five
            // fights must be won.
            Assert.True(Wins(dungeon, At(trained)) >= 4, $"{dungeon.m_DungeonStrID} at {trained}");
            exp += dungeon.m_RewardUnitEXP;
        }
    }

    [Fact]
    public void The_third_episode_takes_more_than_the_story_gives()
    {
        var exp = Story(City).Concat(Story(Harbour)).Concat(Story(LongNight)).Sum(static dungeon => dungeon.m_RewardUnitEXP);

        Assert.InRange(Wins(Story(City).Last(), Squad.Beginner), 0, 1);
        // Even the experience of all three episodes, the last dungeon's included, must not win one
        // fight in five.
        Assert.Equal(0, Wins(Story(LongNight).Last(), Squad.Beginner with { Level = LevelOf(exp) }));
    }

    [Fact]
    public void A_grown_squad_wins_the_rest_of_the_story()
    {
        foreach (var dungeon in Story(Harbour).Concat(Story(LongNight)))
        {
            Assert.True(Wins(dungeon, Squad.Grown, fights: 3) >= 2, dungeon.m_DungeonStrID);
        }
    }

    [Fact]
    public void The_first_squad_wins_the_last_stage_of_every_episode_ten_levels_above_it()
    {
        // An ending is the stage with the highest dungeon level within one episode and difficulty.
        // Stages without a dungeon, or with just a cutscene, are left out first.
        var endings = ZVMStageTemplet
            .Values.Where(static stage => stage.DungeonTempletBase is { m_DungeonType: not ZVM_DUNGEON_TYPE.NDT_CUTSCENE })
            .GroupBy(static stage => (stage.EpisodeId, stage.m_Difficulty))
            .Select(static stages => stages.MaxBy(static stage => stage.DungeonTempletBase!.m_DungeonLevel)!.DungeonTempletBase!);

        // Brass Four comes to everybody at the end of the first episode.
        var lost = endings.Where(dungeon => Wins(dungeon, At(dungeon.m_DungeonLevel + 10).Swap("KITE", "BRASS_FOUR"), fights: 3) == 0);
        // Comparing the joined names with an empty text makes a failure list all the lost dungeons
        // at once. One win in three is enough to stay off the list.
        Assert.Equal("", string.Join(' ', lost.Select(static dungeon => dungeon.m_DungeonStrID)));
    }

    /// <summary>The first squad, with the limit breaks without which nobody gets there.</summary>
    static Squad At(int level) => Squad.Beginner with { Level = level, LimitBreak = (short)(level / 20) };

    /// <summary>
    /// Only dungeons that give unit experience count, in the order of the episode's stages; stages
    /// without a dungeon drop out.
    /// </summary>
    static IEnumerable<ZVMDungeonTempletBase> Story(int episode) =>
        ZVMEpisodeTemplet
            .Find(episode)!
            .GetLayer(EPISODE_DIFFICULTY.NORMAL)!
            .Stages.Select(static stage => stage.DungeonTempletBase)
            .OfType<ZVMDungeonTempletBase>()
            .Where(static dungeon => dungeon.m_RewardUnitEXP > 0);

    /// <summary>
    /// The highest level whose cumulated experience is covered. Last throws if not even level 1 is,
    /// so its threshold must not be above the given sum.
    /// </summary>
    static int LevelOf(int exp) =>
        Enumerable.Range(1, 100).Last(level => ZVMUnitExpTemplet.FindByUnitId(Maren, level)!.m_iExpCumulated <= exp);

    int Wins(ZVMDungeonTempletBase dungeon, Squad squad, int fights = Fights)
    {
        var wins = Enumerable
            .Range(1, fights)
            .Count(seed =>
            {
                // The seeds run from 1 up to the number of fights, so a repeated call meets the
                // same seeds, each in a new battle.
                var battle = SquadBattle.Enter(dungeon.m_DungeonStrID, squad, seed);
                battle.PlayToEnd();
                return battle.Winner == ZVM_TEAM_TYPE.NTT_A1;
            });
        Assert.Empty(tables.Errors);
        return wins;
    }
}
