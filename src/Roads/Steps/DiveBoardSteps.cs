namespace Veltrane.Roads;

public static class DiveBoardSteps
{
    [Step("waits until the board of a dive has shown all that it had to")]
    public static void AwaitBoard(this Road road) => road.Until(static () => Board is { IsHidden: false, IsShowing: false }, "the board");

    [Step("chooses a sector of the next column, counted from above, and goes there: visit sector 1")]
    public static void VisitSector(this Road road, int row)
    {
        road.ChooseSector(row);
        road.Click("Search");
        road.Frames(0.5f);
        road.Until(static () => Board is { IsHidden: false } board && (!board.IsShowing || ZVCPopupDiveEvent.IsInstanceOpen), "the arrival");
    }

    [Step("clicks a sector of the next column, counted from above: choose sector 1")]
    public static void ChooseSector(this Road road, int row)
    {
        road.AwaitBoard();
        var player = ZVCDiveGame.GetDiveGameData()!.Player!.PlayerBase;
        var sector = Board!.Sectors.GetActiveDiveGameSector(player.Distance == 0 ? 0 : 1, row - 1);
        road.ClickAt(Places.Of(sector!.Object).Center);
        road.Frames(1.5f);
    }

    [Step("lets a dive run by itself to its end, with battles decided by a number: let dive run 7")]
    public static void LetDiveRun(this Road road, int seed)
    {
        var luck = new Random(seed);
        road.AwaitBoard();
        if (!road.User.m_UserOption.m_bAutoDive)
        {
            road.Click("AUTO");
        }

        road.FightUntil(
            () => road.Game.GetNowScenID() == ZVM_SCEN_ID.NSI_DIVE_RESULT,
            "the end of the dive",
            () => road.Server.Tell($"decide {road.User.m_UserNickName} {luck.Next(5) > 0}")
        );
    }

    static ZVCDiveGame? Board => ZVCDiveGame.OpenedInstance;
}
