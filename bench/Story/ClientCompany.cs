/*
 * Carries out a company's actions on the real client: single requests over its connection, battles
 * and maps through its screens, and clears and gifts as server commands. Fight, Sail and Watch end
 * in GoBack, which leaves the client in the episode or home scene with nothing over it, ready for
 * the next call. Commands that change the account are followed by a new sign-in, because User is
 * the client's own picture of it.
 */
using Veltrane.Client;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>The company that the real client shows.</summary>
/// <param name="seed">Decides how its battles go.</param>
sealed class ClientCompany(Road road, int seed = 0) : ICompany
{
    const int MostPresses = 100;

    int battles;

    public ZVMUserData User => road.User;

    public bool Ask(ISerializable request)
    {
        road.Game.GetConnectGame()!.Send(request, ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_NORMAL);
        road.Frame();
        road.Settle();
        // A refusal shows itself as a message box, so no box means granted. This has to be read
        // before CloseAll takes the box away.
        var isGranted = !ZVCPopupOKCancel.isOpen();
        if (IsCovered)
        {
            CloseAll();
        }

        return isGranted;
    }

    public void TakeMail()
    {
        road.GoToScene(ZVM_SCEN_ID.NSI_HOME);
        CloseAll();
        if (ZVCMailManager.HasNewMail())
        {
            road.Click("Mail");
            road.Click("Claim all");
            CloseAll();
            road.Press(Key.Escape);
        }
    }

    public void PassDay() => road.MoveClock(TimeSpan.FromDays(1));

    /// <summary>
    /// Each battle has its own seed: with seed 3 the first gets 30001, the second 30002. Runs with
    /// neighbouring seeds share none within their first 10,000 battles.
    /// </summary>
    public bool Fight(ZVMStageTemplet stage, bool byHand)
    {
        // With the same luck, whoever has lost would lose again and again.
        road.Server($"seed {(seed * 10_000) + ++battles}");
        road.PrepareStage(stage.Key);
        road.Click("StartButton");
        road.WaitPlay();
        road.FightAutomatically();
        // Whoever plays himself wants to see what comes.
        if (!byHand && ZVCContentManager.IsContentsUnlocked(ContentsType.BATTLE_2X))
        {
            road.Battle().Send_Packet_GAME_SPEED_2X_REQ(ZVM_GAME_SPEED_TYPE.NGST_2);
        }

        // Made after WaitPlay, since it needs a battle that is running.
        var thinker = byHand ? new Thinker(road.Battle(), new ClientCards(road.Battle())) : null;
        if (byHand)
        {
            // FightAutomatically has been called in either case, so the automatic respawn is
            // turned off after it; otherwise units would come without the thinker's say.
            road.Battle().Send_Packet_GAME_AUTO_RESPAWN_REQ(bAutoRespawn: false, bMsg: true);
        }

        while (road.BattleState() == ZVM_GAME_STATE.NGS_PLAY)
        {
            // The thinker acts on the state before the frame and is told how much time a frame
            // takes.
            thinker?.Watch(road.FrameTime);
            road.Frame();
        }

        // Read before GoBack leaves the battle's result behind.
        var isWon = ZVC_SCEN_GAME.GetIsWinGame();
        GoBack();
        return isWon;
    }

    public void Sail(ZVMStageTemplet stage, Action onBattle)
    {
        var (map, first) = (stage.WarfareTemplet!, stage.GetFirstRewardData());
        if (!User.CheckStageCleared(stage))
        {
            // Whoever has cleared it is not paid for the first victory any more.
            road.Server.Tell($"clear {stage.Key}");
            // The clear command takes the first victory's place, so its reward is handed over
            // here. A stage cleared earlier gets neither.
            road.Server.Tell($"give {first.Type} {first.RewardId} {first.RewardQuantity}");
            road.SignInAgain();
        }

        road.PlayMap(map.m_WarfareStrID["ZVM_WARFARE_".Length..], onBattle);
        GoBack();
    }

    public void Watch(ZVMStageTemplet scene)
    {
        road.Game.Get_ZVC_SCEN_CUTSCEN_DUNGEON()!.SetReservedDungeonType(scene.DungeonTempletBase!.m_DungeonID);
        road.Game.ScenChangeFade(ZVM_SCEN_ID.NSI_CUTSCENE_DUNGEON);
        // The clear arriving in the user's data is the sign that the scene is over.
        road.Until(() => User.CheckStageCleared(scene), "the scene's end");
        GoBack();
    }

    /// <summary>
    /// Only marks the stage as cleared; unlike Sail, it hands over no reward.
    /// </summary>
    public void Pass(ZVMStageTemplet stage)
    {
        road.Server.Tell($"clear {stage.Key}");
        road.SignInAgain();
    }

    static bool IsCovered =>
        ZVCUIManager.IsAnyPopupOpened() || ZVCUIResult.IsInstanceOpen || ZVCUIGameResultGetUnit.IsInstanceOpen || ZVCUIEvent.IsInstanceOpen;

    /// <summary>Presses back until nothing lies over the scene.</summary>
    void CloseAll()
    {
        // A press resets quiet, so the loop ends only after a further round in which nothing has
        // appeared.
        for (var quiet = 0; quiet < 2; quiet++)
        {
            road.Frames(0.2f);
            road.Settle();
            for (var presses = 0; IsCovered; presses++, quiet = 0)
            {
                if (presses == MostPresses)
                {
                    throw new RoadFailure("a popup does not close");
                }

                road.Press(Key.Escape);
                road.Frames(0.3f);
            }
        }
    }

    void GoBack()
    {
        // Until asks for the scene first and calls Leave only while it is another one; Leave
        // returns false so that its press is checked by the next look at the scene.
        road.Until(() => road.Game.GetNowScenID() is ZVM_SCEN_ID.NSI_EPISODE or ZVM_SCEN_ID.NSI_HOME || Leave(), "the way back");
        CloseAll();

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
}
