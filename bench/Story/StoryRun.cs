namespace Veltrane.Bench;

/// <summary>One company's way through the main story, with only what the game gives.</summary>
sealed class StoryRun(ICompany company, StoryPlayer player)
{
    public const int BattlesOfAnEvening = 26;
    public const int MostEveningsOfIdler = 10;

    /// <summary>What a careful player has not won by then is passed over, so that the rest is measured too.</summary>
    const int MostTries = 12;

    const int BattlesBetweenVisits = 5;
    const int MostToCatchUp = 3;

    /// <summary>From this company level on there are daily drills.</summary>
    const int LevelOfDrills = 4;

    /// <summary>
    /// What he does once an evening: the tickets of the three drills, and with the energy that would lie there, runs for the ship's plates and
    /// for training data, on the days on which they go.
    /// </summary>
    static readonly (int Episode, int Times)[] chores = [(101, 3), (102, 3), (103, 3), (602, 2), (603, 2)];

    readonly Upkeep upkeep = new(company);
    int battles;
    int battlesThisEvening;
    int battlesAtLastVisit;
    int eveningOfLastChores;

    /// <summary>Before the first fight for each stage.</summary>
    public event Action<ZVMStageTemplet>? Tries;

    public int Evening { get; private set; } = 1;

    /// <summary>Evenings with a part of the last one.</summary>
    public double Evenings => Evening - 1 + (battlesThisEvening / (double)BattlesOfAnEvening);

    bool Grows => player != StoryPlayer.Idler;

    bool IsOver => !Grows && Evening > MostEveningsOfIdler;

    public IEnumerable<StageRecord> Play()
    {
        var story = ZVMEpisodeTemplet.Values.Where(static episode => episode.m_EPCategory == EPISODE_CATEGORY.EC_MAINSTREAM);
        var stages = story.SelectMany(StagesOf).Where(static stage => stage.m_STAGE_SUB_TYPE != STAGE_SUB_TYPE.SST_TUTORIAL).ToList();
        // A first start has led through some of them already.
        foreach (var stage in stages.Where(stage => !company.User.CheckStageCleared(stage)))
        {
            if (IsOver)
            {
                yield break;
            }

            if (stage.WarfareTemplet is not null)
            {
                Begin(stage);
                company.Sail(stage, CountBattle);
            }
            else if (stage.DungeonTempletBase!.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_CUTSCENE)
            {
                company.Watch(stage);
            }
            else
            {
                yield return Clear(stage, stages);
            }
        }
    }

    static IEnumerable<ZVMStageTemplet> StagesOf(ZVMEpisodeTemplet episode) => episode.GetLayer(EPISODE_DIFFICULTY.NORMAL)!.Stages;

    StageRecord Clear(ZVMStageTemplet stage, List<ZVMStageTemplet> story)
    {
        var (tries, repeats, isWon, standing) = (0, 0, false, "");
        while (!isWon && (tries < MostTries || !Grows) && !IsOver)
        {
            // Another squad, or what has been collected since, is worth a second try. Who loses again has to grow first.
            if (tries > (Grows ? 1 : 0))
            {
                Repeat(story);
                repeats++;
            }

            Prepare(stage, hasLost: tries > 0);
            repeats += tries == 0 ? CatchUp(stage, story) : 0;
            standing = upkeep.Standing(stage);
            if (tries == 0)
            {
                Tries?.Invoke(stage);
            }

            isWon = Fight(stage);
            tries++;
        }

        if (!isWon && Grows)
        {
            company.Pass(stage);
        }

        var (dungeon, medals) = (stage.DungeonTempletBase!, isWon ? MedalsOf(stage) : 0);
        return new(dungeon.m_DungeonStrID["ZVM_DUNGEON_".Length..], IsBoss(stage), isWon, tries, repeats, medals, Evening, standing);
    }

    static bool IsBoss(ZVMStageTemplet stage) => stage.DungeonTempletBase!.m_DungeonType != ZVM_DUNGEON_TYPE.NDT_WAVE;

    int MedalsOf(ZVMStageTemplet stage) =>
        company.User.GetDungeonClearData(stage.DungeonTempletBase!.m_DungeonID) is { } clear
            ? 1 + (clear.missionResult1 ? 1 : 0) + (clear.missionResult2 ? 1 : 0)
            : 0;

    void Prepare(ZVMStageTemplet stage, bool hasLost)
    {
        if (!Grows)
        {
            return;
        }

        if (hasLost || battles - battlesAtLastVisit >= BattlesBetweenVisits)
        {
            battlesAtLastVisit = battles;
            upkeep.DoAll();
        }

        if (eveningOfLastChores < Evening && company.User.m_UserLevel >= LevelOfDrills)
        {
            eveningOfLastChores = Evening;
            Array.ForEach(chores, one => Drill(one.Episode, one.Times));
        }

        upkeep.FormSquad(stage, takesLearners: false);
        if (!hasLost && !IsBoss(stage) && upkeep.Level > stage.DungeonTempletBase!.m_DungeonLevel)
        {
            upkeep.FormSquad(stage, takesLearners: true);
        }
    }

    /// <summary>Each stage shows its enemies' level. Who is below it fights again what he knows, a few times at most.</summary>
    int CatchUp(ZVMStageTemplet stage, List<ZVMStageTemplet> story)
    {
        var fought = 0;
        while (Grows && fought < MostToCatchUp && upkeep.Level < stage.DungeonTempletBase!.m_DungeonLevel)
        {
            Repeat(story);
            fought++;
        }

        return fought;
    }

    /// <summary>On the highest rung that the squad is strong enough for.</summary>
    void Drill(int episode, int times)
    {
        var rungs = StagesOf(ZVMEpisodeTemplet.Find(episode)!)
            .Where(static rung => rung.m_StageReqItemCount > 0 && rung.IsOpenedDayOfWeek())
            .ToList();
        for (
            var fought = 0;
            fought < times && rungs.Count > 0 && company.CanPay(rungs[0]) && ZVMEpisodeMgr.CheckEpisodeMission(company.User, rungs[0]);
            fought++
        )
        {
            var open = rungs.Take(rungs.Count(company.User.CheckStageCleared) + 1);
            var rung = open.LastOrDefault(rung => rung.DungeonTempletBase!.m_DungeonLevel <= upkeep.Level, rungs[0]);
            upkeep.FormSquad(rung, takesLearners: true);
            if (!Fight(rung))
            {
                return;
            }
        }
    }

    /// <summary>The last ordinary stage that was won once more, for what it teaches.</summary>
    void Repeat(List<ZVMStageTemplet> story)
    {
        var stage = story.LastOrDefault(stage =>
            company.User.CheckStageCleared(stage) && stage.DungeonTempletBase is { m_DungeonType: ZVM_DUNGEON_TYPE.NDT_WAVE }
        );
        if (stage is not null)
        {
            Fight(stage);
        }
    }

    bool Fight(ZVMStageTemplet stage)
    {
        Begin(stage);
        CountBattle();
        return company.Fight(stage, player == StoryPlayer.Thinker);
    }

    /// <summary>Nobody goes to bed in the middle of a map.</summary>
    void Begin(ZVMStageTemplet stage)
    {
        if (battlesThisEvening >= BattlesOfAnEvening)
        {
            EndEvening();
        }

        while (!company.CanPay(stage))
        {
            upkeep.Collect();
            if (!company.CanPay(stage))
            {
                EndEvening();
            }
        }
    }

    void CountBattle() => (battles, battlesThisEvening) = (battles + 1, battlesThisEvening + 1);

    void EndEvening()
    {
        (Evening, battlesThisEvening) = (Evening + 1, 0);
        company.PassDay();
    }
}
