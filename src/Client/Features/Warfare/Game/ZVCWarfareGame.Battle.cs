namespace Veltrane.Client;

// Into a battle and back, and the end of the map.
public sealed partial class ZVCWarfareGame
{
    void TryGameLoadReq()
    {
        // TODO(ZVCWarfareGame): zooms in on the pair, then asks for the battle
    }

    /// <returns>Whether somebody's end is being shown.</returns>
    bool ShowBattleResult() => false; // TODO(ZVCWarfareGame)

    void OpenActionWhenNotStop()
    {
        // TODO(ZVCWarfareGame): goes on from where the map stands
    }

    void ShowEndCutWhenOpened()
    {
        // TODO(ZVCWarfareGame): the last cutscene, then the next order, which brings the result
    }

    static void OnCallBackForResult(ZVM_SCEN_ID scenID) => Operations.GoTo(scenID);
}
