namespace Veltrane.Client;

// Before the start: squads on landing points.
public sealed partial class ZVCWarfareGame
{
    public void OnClickDivePoint(int pointIndex)
    {
        // TODO(ZVCWarfareGame): the squad screen in mode WarfareBatch opens over the map
    }

    public void OnClickAssultPoint(int pointIndex)
    {
        // TODO(ZVCWarfareGame): the same, for assault ships alone
    }

    public ZVM_ERROR_CODE CheckWarfareBatch(ZVMDeckIndex deckIndex) => ZVM_ERROR_CODE.NEC_OK; // TODO(ZVCWarfareGame)

    public void OnClickWarfareBatch(ZVMDeckIndex deckIndex)
    {
        // TODO(ZVCWarfareGame): the squad lands
    }

    public void BatchSupporter(long friendCode)
    {
        // TODO(ZVCWarfareGame): a lent squad lands
    }

    public void OnCancelBatch(int gameUnitUID)
    {
        // TODO(ZVCWarfareGame): takes a squad off the map again
    }

    /// <returns>Whether the request went out at once.</returns>
    public bool OnClickGameStart(bool bRepeatOperation) => false; // TODO(ZVCWarfareGame): asks for missing supplies first

    public void SetUserUnitDeckWarfareState() => m_unitMgr.SetUserUnitDeckWarfareState();

    void PrepareWarfareGameStart()
    {
        // TODO(ZVCWarfareGame): the map in play, right after the start
    }

    /// <summary>Puts the squads where they stood last time.</summary>
    bool ProcessRetry() => false; // TODO(ZVCWarfareGame)
}
