namespace Veltrane.Client;

// Plays back what an answer brings, and asks for the next order when that is over.
public sealed partial class ZVCWarfareGame
{
    /// <summary>The answer is there, whatever it says.</summary>
    public void InitWaitNextOrder()
    {
        // TODO(ZVCWarfareGame)
    }

    public void SendGetNextOrderREQ()
    {
        // TODO(ZVCWarfareGame): one at a time, and only when CheckGetNextOrderCond allows it
    }

    /// <summary>For the end of a movement: only while that unit's side has the turn.</summary>
    public void SendGetNextOrderREQ(ZVCWarfareGameUnit? unit)
    {
        // TODO(ZVCWarfareGame)
    }

    public void OnStartUserPhase()
    {
        // TODO(ZVCWarfareGame): a map that plays itself goes on
    }

    public void OnStartEnemyPhase()
    {
        // TODO(ZVCWarfareGame): the enemy's first order
    }

    public void SetActiveAutoOnOff(bool bAuto, bool bAutoSupply)
    {
        // TODO(ZVCWarfareGame): the switches, and the next order if it is the player's turn
    }

    void ProcessWarfareGameSyncData(WarfareSyncData? sync)
    {
        // TODO(ZVCWarfareGame): turn, units, arrivals, moves, contacts, flights, tiles, in that order
    }
}
