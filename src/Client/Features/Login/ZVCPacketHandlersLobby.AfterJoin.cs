using System.Collections;

namespace Veltrane.Client;

// Where a player goes who has just joined: back to what was interrupted, else on from the scene that is open.
public static partial class ZVCPacketHandlersLobby
{
    /// <summary>The battles of the prologue in their order.</summary>
    static readonly (int DungeonID, int StageID)[] prologue = [(1004, 11211), (1005, 11212), (1006, 11213), (1007, 11214)];

    /// <summary>The player reads or watches what comes once. The scene behind it can wait.</summary>
    internal static bool IsBeingRead =>
        ZVCUIResult.IsInstanceOpen
        || ZVCUIGameResultGetUnit.IsInstanceOpen
        || ZVCUIContractSequence.IsInstanceOpen
        || ZVCUICutScenPlayer.IsInstanceOpen
        || ZVCPopupEventRace.OpenedInstance is { IsRun: true }
        || ZVCPopupEventRaceResult.IsInstanceOpen;

    static void GoOnAfterJoin(ZVMPacket_JOIN_LOBBY_ACK sPacket)
    {
        if (sPacket.gameData is null)
        {
            // Its scene begins again, and starts it anew if it is still due.
            ZVCGameEventManager.ClearEvent();
        }

        var user = UserData!;
        var isPrologueDue = ZVCTutorialManager.CheckTutoGameCondAtLogin(user);
        if ((!isPrologueDue || user.CheckDungeonClear(prologue[^1].DungeonID)) && IsDataOutdated())
        {
            ScenManager.ShowBundleUpdate(false);
        }
        else if (sPacket.gameData is { } gameData)
        {
            ReturnToBattle(sPacket, gameData);
        }
        // The battlefield cannot load the next battle of a run: its own has to end first.
        else if (
            !GoOnWithStory(user, isPrologueDue && IsInPrologue)
            && !GoesOnByItself()
            && (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_GAME || (!ZVCPhaseManager.PlayNextPhase() && !ZVCTrimManager.ProcessTrim()))
        )
        {
            ResumeScen();
        }
    }

    /// <summary>Whoever has lost its last battle goes on without it, and only the next sign-in leads back there.</summary>
    static bool IsInPrologue =>
        ScenManager.GetNowScenID() switch
        {
            ZVM_SCEN_ID.NSI_LOGIN => true,
            ZVM_SCEN_ID.NSI_GAME or ZVM_SCEN_ID.NSI_CUTSCENE_DUNGEON or ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY =>
                !ZVCTutorialManager.TutorialCompleted(TutorialStep.NicknameChange),
            _ => false,
        };

    static bool IsDataOutdated() =>
        ZVCPatchDownloader.Instance is { } downloader
        && (downloader.VersionCheckStatus != ZVCPatchDownloader.VersionStatus.UpToDate || downloader.ProloguePlay);

    /// <summary>A draft or a room comes with an empty battle.</summary>
    static void ReturnToBattle(ZVMPacket_JOIN_LOBBY_ACK sPacket, ZVMGameData gameData)
    {
        if (sPacket.leaguePvpRoomData is { } draft)
        {
            ZVCLeaguePVPMgr.ProcessReLogin(draft);
        }
        else if (sPacket.pvpGameLobby is { } lobby)
        {
            if (HasRooms)
            {
                ZVCPrivatePVPRoomMgr.ProcessReLogin(lobby);
            }
            else
            {
                ZVCPrivatePVPMgr.ProcessReLogin(lobby);
            }
        }
        else if (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_GAUNTLET_MATCH)
        {
            ZVC_SCEN_GAUNTLET_MATCH.ProcessReLogin(gameData);
        }
        // The battle comes after the cutscene, and lets whoever still watches that finish.
        else if (ScenManager.GetNowScenID() != ZVM_SCEN_ID.NSI_CUTSCENE_DUNGEON || ZVC_SCEN_CUTSCEN_DUNGEON.IsOver)
        {
            NormalProcessReLoginWhenGameExist(gameData);
        }
    }

    /// <summary>What follows a result or a cutscene begins when the player has seen it.</summary>
    static bool GoesOnByItself()
    {
        switch (ScenManager.GetNowScenID())
        {
            case ZVM_SCEN_ID.NSI_GAME_RESULT when !ZVCScenManager.IsSceneSettled() || !ZVCUIManager.ShowsNothing:
                ZVCUIResult.OpenedInstance?.OnRejoined();
                return true;
            case ZVM_SCEN_ID.NSI_CUTSCENE_DUNGEON:
                ScenManager.Get_ZVC_SCEN_CUTSCEN_DUNGEON()?.OnRejoined();
                return true;
            default:
                return false;
        }
    }

    static bool GoOnWithStory(ZVMUserData user, bool isPrologueDue)
    {
        var scenID = ScenManager.GetNowScenID();
        var missed = StoryBookmark.FindMissed(user, prologue.Select(static battle => battle.DungeonID));
        if (missed is null || (!isPrologueDue && scenID != ZVM_SCEN_ID.NSI_LOGIN))
        {
            return isPrologueDue && StartPrologue(user);
        }

        // A cutscene that is being played leads on by itself.
        if (scenID != ZVM_SCEN_ID.NSI_CUTSCENE_DUNGEON)
        {
            ZVC_SCEN_CUTSCEN_DUNGEON.PlayThen(missed, null, GoOn);
        }

        return true;

        void GoOn()
        {
            if (!isPrologueDue || !StartPrologue(user))
            {
                ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);
            }
        }
    }

    /// <returns>False when all its battles are won.</returns>
    static bool StartPrologue(ZVMUserData user)
    {
        foreach (var (dungeonID, stageID) in prologue)
        {
            if (user.CheckDungeonClear(dungeonID))
            {
                continue;
            }

            AskForOptions(() =>
                ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(new ZVMEventDeckData(), stageID, 0, dungeonID, 0, false, 1, 0)
            );
            return true;
        }

        return false;
    }

    /// <summary>Before the first blow falls: whether blows have numbers is one of them. Whoever skips the prologue is asked at home.</summary>
    static void AskForOptions(ZVCPopupFirstRunOptionSetup.OnClose then)
    {
        if (ZVCPopupFirstRunOptionSetup.IsOptionSetupRequired() && ZVCPopupFirstRunOptionSetup.Instance is { } setup)
        {
            setup.Open(then);
        }
        else
        {
            then();
        }
    }

    /// <summary>A scene may have missed replies while the connection was gone, so most begin again.</summary>
    static void ResumeScen()
    {
        var scenID = ScenManager.GetNowScenID();
        switch (scenID)
        {
            case ZVM_SCEN_ID.NSI_LOGIN:
                ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);
                break;
            case ZVM_SCEN_ID.NSI_GAME:
                ScenManager.Get_SCEN_GAME()?.OnRejoinedWithoutGame();
                break;
            // Nothing is left there: the request that was to lead on has been lost.
            case ZVM_SCEN_ID.NSI_GAME_RESULT:
                if (ZVCRepeatOperaion.Current?.TryStartNext() != true)
                {
                    ZVC_SCEN_GAME.DoAfterGiveUp();
                }

                break;
            // They need nothing more of the server, and would be empty a second time.
            case ZVM_SCEN_ID.NSI_DIVE_RESULT
            or ZVM_SCEN_ID.NSI_TRIM_RESULT
            or ZVM_SCEN_ID.NSI_SHADOW_RESULT
            or ZVM_SCEN_ID.NSI_CUTSCENE_SIM
            or ZVM_SCEN_ID.NSI_VOICE_LIST:
                break;
            case ZVM_SCEN_ID.NSI_COLLECTION:
                ZVCUICollection.OpenedInstance?.OnRecvTeamCollectionRewardAck();
                break;
            // Lessons lead on from home, wherever one was broken off.
            case var _ when !ZVCTutorialManager.TutorialCompleted(TutorialStep.Achieventment):
                ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);
                break;
            case var _ when ScenManager.AwaitsData:
                ScenManager.AskForDataAgain();
                break;
            case var _ when IsBeingRead:
                ScenManager.StartRoutine(ResumeWhenRead(scenID));
                break;
            default:
                Refresh(scenID);
                break;
        }
    }

    static void Refresh(ZVM_SCEN_ID scenID)
    {
        switch (scenID)
        {
            case ZVM_SCEN_ID.NSI_GAUNTLET_MATCH:
                ScenManager.Get_ZVC_SCEN_GAUNTLET_MATCH()?.ProcessReLogin();
                break;
            case ZVM_SCEN_ID.NSI_GAUNTLET_LEAGUE_ROOM:
                ZVCLeaguePVPMgr.CancelAllProcess();
                TellMatchIsOff();
                break;
            case ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_ROOM or ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_ROOM_DECK_SELECT:
                ZVCPrivatePVPRoomMgr.CancelAllProcess();
                TellMatchIsOff();
                break;
            // Whoever was getting ready there is on the way out already.
            case ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_READY:
                TellMatchIsOff();
                break;
            // Beginning again would lead the player back to where he does not want to be. The next scene asks for what it needs.
            case var _ when ScenManager.IsLeaving:
                break;
            case ZVM_SCEN_ID.NSI_BASE:
                ZVC_SCEN_BASE.RefreshUIForReconnect();
                break;
            case ZVM_SCEN_ID.NSI_OFFICE:
                ScenManager.Get_ZVC_SCEN_OFFICE()?.ProcessReLogin();
                break;
            case ZVM_SCEN_ID.NSI_EPISODE:
                ZVC_SCEN_EPISODE.ProcessRelogin();
                break;
            case ZVM_SCEN_ID.NSI_WARFARE_GAME:
                ScenManager.Get_ZVC_SCEN_WARFARE_GAME()?.ProcessReLogin();
                break;
            case ZVM_SCEN_ID.NSI_WORLDMAP:
                ScenManager.Get_ZVC_SCEN_WORLDMAP()?.ProcessReLogin();
                break;
            default:
                ScenManager.ScenChangeFade(scenID);
                break;
        }
    }

    static IEnumerator ResumeWhenRead(ZVM_SCEN_ID scenID)
    {
        while (IsBeingRead)
        {
            yield return null;
        }

        if (ScenManager.GetNowScenID() == scenID && ZVCScenManager.IsSceneSettled())
        {
            ResumeScen();
        }
    }

    /// <summary>Tells the player that the match is off: the server has not waited.</summary>
    static void TellMatchIsOff() => ZVCPopupMessageManager.AddPopupMessage(ZVCPrivatePVPMgr.CancelText(PrivatePvpCancelType.None));
}
