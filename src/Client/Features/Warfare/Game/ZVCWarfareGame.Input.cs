namespace Veltrane.Client;

// What the player does in play.
public sealed partial class ZVCWarfareGame
{
    public void OnClickUnit(int gameUnitUID)
    {
        // TODO(ZVCWarfareGame): selects, swaps or attacks; before the start it opens ZVCPopupWarfareSelectShip
    }

    public void OnClickPossibleArrivalTile(int tileIndex)
    {
        // TODO(ZVCWarfareGame): the selected squad sails there
    }

    public void OnClickNextTurn()
    {
        // TODO(ZVCWarfareGame): asks first while squads can still act
    }

    public void OnClickPause()
    {
        // TODO(ZVCWarfareGame): opens the options
    }

    public void OnClickSquadInfo()
    {
        // TODO(ZVCWarfareGame): the selected squad in ZVCPopupWarfareSelectShip
    }

    public void GiveUp()
    {
        // TODO(ZVCWarfareGame): after a question
    }

    /// <summary>The map waits, for up to 12 hours.</summary>
    public void TempLeave()
    {
        // TODO(ZVCWarfareGame): home
    }

    public override void OnBackButton()
    {
        // TODO(ZVCWarfareGame): leaves before the start, pauses in play
        ForceBack();
    }
}
