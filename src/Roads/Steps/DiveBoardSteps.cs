/*
 * Plays a dive on its board, either sector by sector or by the client's own automatic mode. Clicks
 * on sectors wait until the board is open and has finished showing. DiveToTheBoss looks at the
 * player's state on each turn and takes an artifact, fights through DecideSector or moves on
 * through VisitSector, until the scene of the dive's result. ChooseAlike seeds the shared random
 * numbers with the distance travelled, so that the client's own choices repeat from run to run.
 */
namespace Veltrane.Roads;

public static class DiveBoardSteps
{
    /// <summary>
    /// The pattern is also false while no board is open, so this waits for the opening too.
    /// </summary>
    [Step("waits until the board of a dive has shown all that it had to")]
    public static void AwaitBoard(this Road road) => road.Until(static () => Board is { IsHidden: false, IsShowing: false }, "the board");

    [Step("chooses a sector of the next column, counted from above, goes there and reads what is met: visit sector 1")]
    public static void VisitSector(this Road road, int row)
    {
        road.ChooseSector(row);
        road.Click("Search");
        // Right after the click the board may still count as ready, and the next wait would then
        // end before the arrival.
        road.Frames(0.5f);
        road.Until(static () => Board is { IsHidden: false, IsShowing: false } || ZVCPopupDiveEvent.IsInstanceOpen, "the arrival");
        if (ZVCPopupDiveEvent.IsInstanceOpen)
        {
            road.Click("ZVM_UI_DIVE_EVENT_POPUP > Shade");
        }
    }

    [Step("clicks a sector of the next column, counted from above: choose sector 1")]
    public static void ChooseSector(this Road road, int row)
    {
        road.AwaitBoard();
        var player = ZVCDiveGame.GetDiveGameData()!.Player!.PlayerBase;
        // Rows are counted from 1 and slots from 0, so sector 1 is slot 0. The next column has
        // index 0 before the first move and index 1 after it.
        var sector = Board!.Sectors.GetActiveDiveGameSector(player.Distance == 0 ? 0 : 1, row - 1);
        road.ClickAt(Places.Of(sector!.Object).Center);
        road.Frames(1.5f);
    }

    [Step("lets a dive run by itself to its end, with battles decided by a number: let dive run 7")]
    public static void LetDiveRun(this Road road, int seed)
    {
        var luck = new Random(seed);
        road.AwaitBoard();
        // The button is clicked only while the option is off, so a dive already set to run by
        // itself stays so.
        if (!road.User.m_UserOption.m_bAutoDive)
        {
            road.Click("AUTO");
        }

        // Seeds anew at the end of every frame, since the client may draw in any of them. It must
        // be taken off again below, or later scenes would go on drawing from the same seeds.
        road.FrameEnded += ChooseAlike;
        // Next(5) gives 0 to 4 and only 0 loses, so about four battles in five are won. The same
        // seed gives the same series of results.
        road.FightUntil(
            () => road.Game.GetNowScenID() == ZVM_SCEN_ID.NSI_DIVE_RESULT,
            "the end of the dive",
            () => road.Server.Tell($"decide {road.User.m_UserNickName} {luck.Next(5) > 0}")
        );
        road.FrameEnded -= ChooseAlike;
    }

    /// <summary>Whatever each sector brings: finds before battles, the squad that leads, the first artifact.</summary>
    [Step("dives on by hand until the boss has fallen, and loses the first battle if that is asked for: dive to the boss losing")]
    public static void DiveToTheBoss(this Road road, string losing = "")
    {
        // Any text at all asks for the loss. The flag is cleared after the first battle, so the
        // later ones are won.
        var isLost = losing.Length > 0;
        while (road.Game.GetNowScenID() != ZVM_SCEN_ID.NSI_DIVE_RESULT)
        {
            road.AwaitBoard();
            var player = ZVCDiveGame.GetDiveGameData()!.Player!;
            switch (player.PlayerBase.State)
            {
                case ZVMDivePlayerState.SelectArtifact:
                    road.Click("Take#1");
                    // The next turn reads the state again, so the popup has to be gone before it.
                    road.Until(static () => !ZVCPopupDiveArtifactGet.IsInstanceOpen, "the artifact to be in the list");
                    break;
                case ZVMDivePlayerState.BattleReady:
                    road.Click("Battle");
                    road.WaitPlay();
                    road.DecideSector(!isLost);
                    isLost = false;
                    break;
                default:
                    ChooseAlike();
                    // The seed set just before makes this choice depend on the distance alone. The
                    // slot it returns counts from 0, hence the 1 added for VisitSector, which
                    // takes it off again.
                    var next = Board!.Sectors.GetNextDiveGameSectorByAuto(player.PlayerBase.Distance == 0);
                    road.VisitSector(next!.GetSlotIndex() + 1);
                    break;
            }
        }
    }

    [Step("decides the battle of a dive that is being fought, and goes through its result: decide sector true")]
    public static void DecideSector(this Road road, bool isWon)
    {
        road.Server.Tell($"decide {road.User.m_UserNickName} {isWon}");
        road.WaitScene(ZVM_SCEN_ID.NSI_GAME_RESULT);
        // One click may not leave the result, so it goes on clicking, a pause between, until the
        // scene changes. While no result window is open it only waits.
        while (road.Game.GetNowScenID() == ZVM_SCEN_ID.NSI_GAME_RESULT)
        {
            ZVCUIResult.OpenedInstance?.OnClickContinue();
            road.Frames(1);
        }

        road.Settle();
    }

    /// <summary>The client draws which sector and which artifact it takes by itself: in every run the same.</summary>
    static void ChooseAlike() => PerThreadRandom.Instance = new(ZVCDiveGame.GetDiveGameData()?.Player?.PlayerBase.Distance ?? 0);

    static ZVCDiveGame? Board => ZVCDiveGame.OpenedInstance;
}
