/*
 * Takes a battle from its end notice to what the player sees next. The result waits in
 * GameResultUIData until EndGameWithReservedGameData takes it out and passes it to OnEndGame,
 * which splits by battles against players and others. EndPveGame either goes straight on, with the
 * next phase or the prologue, or opens the result scene with a follow-up action chosen beforehand.
 * OnRejoinedWithoutGame covers a battle that ended while the connection was down.
 */
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

// The end of a battle: the result's scene gets what it has to show, and with it what happens when the player has seen that.
public sealed partial class ZVC_SCEN_GAME
{
    const int LastPrologueStageID = 11214;

    /// <summary>From the host's end notice until the battle on the screen has ended too.</summary>
    public ZVCUIResult.BattleResultData? GameResultUIData { get; set; }

    /// <summary>The battle on the screen has yet to hear how it ended.</summary>
    public static bool AwaitsOutcome => Current is { GameResultUIData: null } && !IsWithoutServer;

    /// <summary>
    /// A practice or replay gets no outcome from the server, so AwaitsOutcome is false for it and a
    /// rejoin leaves it running.
    /// </summary>
    static bool IsWithoutServer => Game.GetGameDataDummy() is { m_ZVM_GAME_TYPE: NGT_PRACTICE } || ZVCReplayMgr.IsPlayingReplay();

    public ZVCUIResult.BattleResultData? Get_BattleResultData() => GameResultUIData;

    public void ReserveGameEndData(ZVCUIResult.BattleResultData? resultData) => GameResultUIData = resultData;

    /// <summary>Whether the story goes on after this battle. A first clear counts once.</summary>
    public static bool CheckCutscen(ZVM_GAME_TYPE gameType, int stageID, int dungeonID)
    {
        // Returns before the Remove below, so an unattended run does not use up the first clear.
        if (CheckAutoGame())
        {
            return false;
        }

        var isWanted = ZVCScenManager.CurrentUserData()?.m_UserOption.m_bPlayCutscene ?? true;
        // Remove stands before isWanted because || stops at the first true. With cutscenes
        // switched on, the other order would keep the mark, and a later run with them switched off
        // would still show the story. A first clear shows it even when the option is off; a
        // dungeon without a template shows none.
        return gameType switch
        {
            NGT_DIVE => true,
            NGT_PHASE => isWanted || !ZVCPhaseManager.CheckPhaseStageClear(stageID),
            _ => ZVMDungeonManager.GetDungeonTempletBase(dungeonID) is not null
                && (ZVCUtil.m_sHsFirstClearDungeon.Remove(dungeonID) || isWanted),
        };
    }

    public void EndGameWithReservedGameData()
    {
        if (GameResultUIData is { } result)
        {
            // Taken out before use, so that a second call cannot show the same result again.
            GameResultUIData = null;
            OnEndGame(result);
        }
        else
        {
            Prompts.Fail("SI_DP_ERROR_SERVER_GAME_DATA_AND_GO_LOBBY", () => GoTo(ZVM_SCEN_ID.NSI_HOME));
        }
    }

    public void OnEndGame(ZVCUIResult.BattleResultData resultData)
    {
        ZVCUIGameOption.CheckInstanceAndClose();
        m_NUF_GAME_Panel?.Hide();
        ScenManager.Get_ZVC_SCEN_GAME_RESULT()?.SetStageID(resultData.m_stageID);
        if (Game.IsPVP())
        {
            EndPvpGame(resultData);
        }
        else if (Game.IsPVE())
        {
            EndPveGame(resultData, Game.GetGameData()!.m_DungeonID);
        }
        else
        {
            // A battle of neither kind opens its result right here, without the result scene, and
            // leads home.
            Log.Error("Reward UI Type Not Defined!");
            ZVCUIResult.Instance?.OpenBattleResult(resultData, ExitGameToHome, bAutoSkip: false);
        }
    }

    public override bool GoOnAfterRejoin()
    {
        OnRejoinedWithoutGame();
        return true;
    }

    /// <summary>The connection is back, but the server knows of no battle any more.</summary>
    void OnRejoinedWithoutGame()
    {
        if (IsWithoutServer)
        {
            return;
        }

        // The end notice had arrived before the rejoin, so the battle can end in the usual way.
        if (GameResultUIData is not null)
        {
            EndGameWithReservedGameData();
            return;
        }

        ZVCPopupMessageManager.AddPopupMessage(ZVCStringTable.GetString("SI_BATTLE_ENDED_WHILE_AWAY"), bWaitForGameEnd: true);
        // The outcome is unknown, but a phase or trim run may go on. The result scene serves as a
        // stop in between, and ProcessTrim runs just when PlayNextPhase returns false.
        if (ZVCPhaseManager.ShouldPlayNextPhase() || ZVCTrimManager.TrimModeState is not null)
        {
            ShowResult(static () => _ = ZVCPhaseManager.PlayNextPhase() || ZVCTrimManager.ProcessTrim());
        }
        else
        {
            DoAfterGiveUp();
        }
    }

    static void ShowResult(Action show)
    {
        ScenManager.Get_ZVC_SCEN_GAME_RESULT()?.SetDoAtScenStart(show);
        ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_GAME_RESULT);
    }

    static void EndPveGame(ZVCUIResult.BattleResultData result, int dungeonID)
    {
        var isWon = result.m_BATTLE_RESULT_TYPE == ZVCUIResult.BATTLE_RESULT_TYPE.BRT_WIN;
        // A won phase battle with another to follow skips the result; a lost one falls through to
        // it.
        if (GameType == NGT_PHASE && isWon && ZVCPhaseManager.ShouldPlayNextPhase())
        {
            GoOnWithPhase(result.m_stageID, dungeonID);
            return;
        }

        ZVCLoadingScreenManager.CleanupIntroObject();
        // Contains leaves the first clear mark in place, unlike the Remove in CheckCutscen. A
        // prologue dungeon that is no first clear and may be given up gets the ordinary result.
        if (
            GameType == NGT_TUTORIAL
            && ZVCTutorialManager.IsPrologueDungeon(dungeonID)
            && (ZVCUtil.m_sHsFirstClearDungeon.Contains(dungeonID) || !ZVCTutorialManager.CanGiveupDungeon(dungeonID))
        )
        {
            GoOnWithPrologue(dungeonID, isWon);
            return;
        }

        // Worked out here and not in the lambda, which runs when the result scene starts. GameType
        // and CheckAutoGame read the game client's battle, and ScenEnd ends that.
        var (leave, isAuto) = (ActionAfterResult(result), CheckAutoGame());
        var goOn = isWon ? AfterClosingCutscene(result.m_stageID, dungeonID, leave) : leave;
        ShowResult(() =>
        {
            ZVCUIResult.Instance?.OpenBattleResult(result, goOn, isAuto);
            if (result.m_stageID == LastPrologueStageID)
            {
                ZVCPublisherModule.Notice.OpenPromotionalBanner(ZVCPublisherModule.ZVCPMNotice.eOptionalBannerPlaces.ep1act4clear, null);
            }
        });
    }

    /// <summary>What follows a victory: the dungeon's closing cutscene, that of the run which it ends, and then the action.</summary>
    static Action AfterClosingCutscene(int stageID, int dungeonID, Action goOn)
    {
        var stage = ZVMStageTemplet.Find(stageID);
        var ofDungeon = ZVMDungeonManager.GetDungeonTempletBase(dungeonID)?.m_CutScenStrIDAfter ?? "";
        var ofRun = GameType == NGT_PHASE && !ZVCPhaseManager.ShouldPlayNextPhase() ? stage?.PhaseTemplet?.m_CutScenStrIDAfter : null;
        // The length is tested first because CheckCutscen removes the first clear mark; a dungeon
        // without closing cutscenes keeps it. A null ofRun counts as empty text. The two IDs are
        // tested together, so PlayThen also receives an empty one when just the other is set.
        return (ofDungeon + ofRun).Length > 0 && CheckCutscen(GameType, stageID, dungeonID)
            ? () => ZVC_SCEN_CUTSCEN_DUNGEON.PlayThen(ofDungeon, stage, () => ZVC_SCEN_CUTSCEN_DUNGEON.PlayThen(ofRun, stage, goOn))
            : goOn;
    }

    /// <summary>
    /// Picks the action without running it. The shadow palace needs the result itself, so its
    /// action captures that.
    /// </summary>
    static Action ActionAfterResult(ZVCUIResult.BattleResultData result) =>
        GameType switch
        {
            NGT_DUNGEON or NGT_PHASE => RepeatOrExit,
            NGT_WARFARE => ExitToWarfare,
            NGT_DIVE => ExitToDiveInstance,
            NGT_RAID or NGT_RAID_SOLO => ExitToRaid,
            NGT_SHADOW_PALACE => () => ExitToShadow(result),
            NGT_FIERCE => ExitToFierce,
            NGT_GUILD_DUNGEON_ARENA or NGT_GUILD_DUNGEON_BOSS => ExitToGuildCoop,
            NGT_TRIM => GoOnWithTrim,
            _ => ExitTutorial,
        };

    static void RepeatOrExit()
    {
        // A missing repeat operation gives null, which counts as not started, so the player leaves
        // for the stages.
        if (ZVCRepeatOperaion.Current?.TryStartNext() != true)
        {
            ExitToStages();
        }
    }
}
