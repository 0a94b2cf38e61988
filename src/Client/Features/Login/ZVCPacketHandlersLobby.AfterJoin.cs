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
            && ScenManager.NowScen?.LeadsOnAfterRejoin() != true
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

    /// <summary>Each scene says itself how it goes on: see <see cref="ZVC_SCEN_BASIC.GoOnAfterRejoin"/>.</summary>
    static void ResumeScen()
    {
        if (ScenManager.NowScen is not { } scene || scene.GoOnAfterRejoin())
        {
            return;
        }

        // Lessons lead on from home, wherever one was broken off.
        if (!ZVCTutorialManager.TutorialCompleted(TutorialStep.Achieventment))
        {
            ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);
        }
        else if (ScenManager.AwaitsData)
        {
            ScenManager.AskForDataAgain();
        }
        else if (IsBeingRead)
        {
            ScenManager.StartRoutine(ResumeWhenRead(scene));
        }
        // Beginning again would lead the player back to where he does not want to be. The next scene asks for what it needs.
        else if (!ScenManager.IsLeaving)
        {
            scene.CatchUp();
        }
    }

    static IEnumerator ResumeWhenRead(ZVC_SCEN_BASIC scene)
    {
        while (IsBeingRead)
        {
            yield return null;
        }

        if (ScenManager.NowScen == scene && ZVCScenManager.IsSceneSettled())
        {
            ResumeScen();
        }
    }
}
