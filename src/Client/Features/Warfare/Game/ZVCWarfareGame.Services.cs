namespace Veltrane.Client;

// Repairs, supplies, and the return of lost squads.
public sealed partial class ZVCWarfareGame
{
    public void UseRepairItem()
    {
        // TODO(ZVCWarfareGame): after a question
    }

    public void UseSupplyItem()
    {
        // TODO(ZVCWarfareGame): after a question
    }

    public void OnTouchRecoveryBtn()
    {
        // TODO(ZVCWarfareGame): marks the tiles beside own squads where a lost one can come back
    }

    public ZVM_ERROR_CODE CheckRecoveryDeck(ZVMDeckIndex deckIndex) => ZVM_ERROR_CODE.NEC_OK; // TODO(ZVCWarfareGame)

    public void OnRecoveryDeck(ZVMDeckIndex deckIndex)
    {
        // TODO(ZVCWarfareGame): after a question about its price
    }

    void CancelRecovery()
    {
        // TODO(ZVCWarfareGame)
    }
}
