/*
 * Plays the main story's normal stages in order through the client, and reports the day, battles,
 * medals and squad after each. Play hands every uncleared stage to Clear, which enters it until it
 * is won; after a defeat come the chores, and Train if those hardly helped. Enter picks a way to
 * play by the kind of stage (cutscene, map or battle) and then returns to the episode or home
 * scene with popups closed. Entry costs go through Afford, which lets days pass when the means are
 * short. The running count in battles is shared by all of these, and Play takes differences of it.
 */
using Veltrane.Client;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>
/// A player of little ambition: he keeps his first squad, lets it fight by itself, and buys nothing. Only a defeat makes him
/// look after it, and go to the drills or back to an easier stage.
/// </summary>
sealed class Campaign(Road road)
{
    const int MostTries = 10;
    const int LevelsBetweenTries = 3;
    const int UnitDrill = 101;
    const int CreditDrill = 103;

    readonly Chores chores = new(road);
    int battles;

    /// <summary>
    /// Starts at 1 and rises with each day that Afford skips.
    /// </summary>
    public int Day { get; private set; } = 1;

    /// <summary>The most battles, lost or repeated, between two new stages.</summary>
    public int LongestDetour { get; private set; }

    public void Play()
    {
        (road.WatchesCutscenes, road.Patience) = (false, 60);
        road.Server("seed 7");
        var story = ZVMEpisodeTemplet.Values.Where(static episode => episode.m_EPCategory == EPISODE_CATEGORY.EC_MAINSTREAM);
        var stages = story.SelectMany(StagesOf).Where(static stage => stage.m_STAGE_SUB_TYPE != STAGE_SUB_TYPE.SST_TUTORIAL).ToList();
        // The filter is evaluated as the loop arrives at a stage, so one cleared in the meantime
        // is passed over. The list itself keeps cleared stages, since Train picks its repeats from
        // it.
        foreach (var stage in stages.Where(stage => !IsCleared(stage)))
        {
            var before = battles;
            Clear(stage, stages);
            // One battle is the victory itself: five battles make a detour of 4. A cutscene has
            // none and gives -1, which Max drops.
            LongestDetour = Math.Max(LongestDetour, battles - before - 1);
            Figures.Say(
                $"{stage.Key} {stage.m_StageBattleStrID}",
                $"day {Day}, {battles - before} battles, {Medals(stage)} medals, {chores.Standing(stage)}"
            );
        }
    }

    static IEnumerable<ZVMStageTemplet> StagesOf(ZVMEpisodeTemplet episode) => episode.GetLayer(EPISODE_DIFFICULTY.NORMAL)!.Stages;

    static bool IsScene(ZVMStageTemplet stage) => stage.DungeonTempletBase?.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_CUTSCENE;

    /// <summary>
    /// A stage with neither dungeon nor map counts as level 0.
    /// </summary>
    public static int LevelOf(ZVMStageTemplet stage) =>
        stage.DungeonTempletBase?.m_DungeonLevel ?? stage.WarfareTemplet?.m_WarfareLevel ?? 0;

    /// <summary>
    /// One for the clear and one for each mission met, so 1 to 3; 0 without clear data.
    /// </summary>
    int Medals(ZVMStageTemplet stage) =>
        road.User.GetDungeonClearData(stage.DungeonTempletBase?.m_DungeonID ?? 0) is { } clear
            ? 1 + (clear.missionResult1 ? 1 : 0) + (clear.missionResult2 ? 1 : 0)
            : 0;

    bool IsCleared(ZVMStageTemplet stage) => road.User.CheckStageCleared(stage);

    bool CanPay(ZVMStageTemplet stage) => road.User.CheckPrice(stage.EntryCost(), stage.m_StageReqItemID);

    void Clear(ZVMStageTemplet stage, List<ZVMStageTemplet> story)
    {
        // Tries counts defeats already dealt with, so the eleventh defeat in a row on a stage
        // throws.
        for (var tries = 0; !Enter(stage); tries++)
        {
            if (tries == MostTries)
            {
                throw new RoadFailure($"{stage.m_StageBattleStrID} cannot be won: {chores.Standing(stage)}");
            }

            Figures.Say("  lost", chores.Standing(stage));
            var power = chores.Power;
            chores.DoAll();
            // Less than three percent gained means that the chores alone will not turn the battle:
            // from 1000, a power of 1020 leads to training, 1040 straight to the next try. The
            // chores after training spend what it brought in.
            if (chores.Power < power * 1.03)
            {
                Train(story);
                chores.DoAll();
            }
        }
    }

    void Train(List<ZVMStageTemplet> story)
    {
        var wanted = chores.Level + LevelsBetweenTries;
        Drill(UnitDrill);
        Drill(CreditDrill);
        // The drills may already have raised the average by three levels, in which case nothing is
        // repeated.
        for (var runs = 0; runs < MostTries && chores.Level < wanted; runs++)
        {
            // The latest cleared battle that is neither cutscene nor map and lies within reach;
            // failing that, the story's first stage.
            Repeat(
                story.LastOrDefault(
                    stage => IsCleared(stage) && !IsScene(stage) && stage.WarfareTemplet is null && IsWithinReach(stage),
                    story[0]
                )
            );
        }
    }

    /// <summary>
    /// Repeat skips through a stage that may be multiplied instead of fighting it, so its level
    /// does not matter. Any other must not be above the squad's average.
    /// </summary>
    bool IsWithinReach(ZVMStageTemplet stage) => stage.MayBeMultiplied(false) || LevelOf(stage) <= chores.Level;

    void Repeat(ZVMStageTemplet stage)
    {
        if (!stage.MayBeMultiplied(false))
        {
            // Enter counts the battle itself, and a defeat here has no consequence beyond the lost
            // run.
            Enter(stage);
            return;
        }

        // A skipped run does not pass through Fight, so it is counted here.
        battles++;
        Afford(stage);
        road.PrepareStage(stage.Key);
        road.Click("Skip");
        road.Click("StartButton");
        road.Expect("All done");
        road.Click("Ok");
        // A new level may bring popups, which keep the squad's screen open.
        chores.CloseAll();
        road.GoToScene(ZVM_SCEN_ID.NSI_EPISODE);
        chores.CloseAll();
    }

    /// <summary>Uses up the tickets, on the highest rung that the squad is strong enough for.</summary>
    void Drill(int episode)
    {
        var rungs = StagesOf(ZVMEpisodeTemplet.Find(episode)!).Where(static rung => rung.m_StageReqItemCount > 0).ToList();
        // At most three runs, and none if the cheapest check, the first rung's price, already
        // fails.
        for (var tries = 0; tries < 3 && CanPay(rungs[0]) && ZVCContentManager.IsContentsUnlocked(ContentsType.DAILY); tries++)
        {
            // Cleared rungs and the one after them: with four cleared, the first five. The highest
            // of these not above the squad's level is entered, or else the first.
            var open = rungs.Take(rungs.Count(IsCleared) + 1);
            Enter(open.LastOrDefault(rung => LevelOf(rung) <= chores.Level, rungs[0]));
        }
    }

    /// <summary>Whether it has been won.</summary>
    bool Enter(ZVMStageTemplet stage)
    {
        Afford(stage);
        var isWon =
            IsScene(stage) ? Watch(stage)
            : stage.WarfareTemplet is { } map ? Sail(stage, map)
            : Fight(stage);
        // Leave does one thing towards the exit and returns false, so the scene is checked again
        // before the next press.
        road.Until(() => road.Game.GetNowScenID() is ZVM_SCEN_ID.NSI_EPISODE or ZVM_SCEN_ID.NSI_HOME || Leave(), "the way back");
        chores.CloseAll();
        return isWon;

        bool Leave()
        {
            road.Frames(0.5f);
            if (ZVCUIWarfareResult.IsInstanceOpen && Things.Find("Continue").Count > 0)
            {
                road.Click("Continue");
            }
            else if (road.Game.GetNowScenID() == ZVM_SCEN_ID.NSI_GAME_RESULT || ZVCUIResult.IsInstanceOpen)
            {
                road.Press(Key.Escape);
            }

            return false;
        }
    }

    void Afford(ZVMStageTemplet stage)
    {
        // What is waiting to be collected may cover the price, which saves a day.
        if (!CanPay(stage))
        {
            chores.Collect();
        }

        while (!CanPay(stage))
        {
            Day++;
            road.MoveClock(TimeSpan.FromDays(1));
            chores.Collect();
        }
    }

    bool Watch(ZVMStageTemplet stage)
    {
        // The reservation tells the cutscene scene what to play, so it comes before the change of
        // scene.
        road.Game.Get_ZVC_SCEN_CUTSCEN_DUNGEON()!.SetReservedDungeonType(stage.DungeonTempletBase!.m_DungeonID);
        road.Game.ScenChangeFade(ZVM_SCEN_ID.NSI_CUTSCENE_DUNGEON);
        road.Until(() => IsCleared(stage), "the scene's end");
        return true;
    }

    /// <summary>
    /// The map counts as won, so that it plays itself. Its battles are fought all the same, but for maps that want more squads than he cares
    /// to train.
    /// </summary>
    bool Sail(ZVMStageTemplet stage, ZVMWarfareTemplet map)
    {
        chores.FormSquads(map.m_UserTeamCount);
        if (!IsCleared(stage))
        {
            // Whoever has cleared it is not paid for the first victory any more.
            var first = stage.GetFirstRewardData();
            road.Server.Tell($"clear {stage.Key}");
            road.Server.Tell($"give {first.Type} {first.RewardId} {first.RewardQuantity}");
            // The commands changed the account on the server; signing in again brings the client
            // up to date.
            road.SignInAgain();
        }

        // Cuts the first twelve characters without checking them, so the map's name must begin
        // with this prefix.
        road.PlayMap(
            map.m_WarfareStrID["ZVM_WARFARE_".Length..],
            () =>
            {
                battles++;
                // Maps for three or more squads have each battle decided in his favour by command.
                if (map.m_UserTeamCount > 2)
                {
                    road.Server.Tell($"decide {road.User.m_UserNickName} true");
                }
            }
        );
        return ZVCWarfareGame.GetZVMWarfareGameData() is { isWinTeamA: true };
    }

    bool Fight(ZVMStageTemplet stage)
    {
        battles++;
        road.PrepareStage(stage.Key);
        road.Click("StartButton");
        road.WaitPlay();
        road.FightAutomatically();
        if (ZVCContentManager.IsContentsUnlocked(ContentsType.BATTLE_2X))
        {
            road.Battle().Send_Packet_GAME_SPEED_2X_REQ(ZVM_GAME_SPEED_TYPE.NGST_2);
        }

        // The game moves on only as frames are run here, and the winner is read once play has
        // ended.
        while (road.BattleState() == ZVM_GAME_STATE.NGS_PLAY)
        {
            road.Frame();
        }

        return ZVC_SCEN_GAME.GetIsWinGame();
    }
}
