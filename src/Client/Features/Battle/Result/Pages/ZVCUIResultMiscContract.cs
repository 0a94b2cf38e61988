using System.Collections;

namespace Veltrane.Client;

/// <summary>The units that contracts among the rewards have brought. The page runs once for each contract.</summary>
public sealed class ZVCUIResultMiscContract : ResultSlotPage
{
    Queue<MiscContractResult> m_lstContractResult = new();
    bool m_bAutoSkip;

    public void SetData(List<MiscContractResult>? lstContractResult)
    {
        m_lstContractResult = new((lstContractResult ?? []).Where(static contract => contract is { units.Count: > 0 }));
        ProcessRequired = m_lstContractResult.Count > 0;
    }

    /// <summary>Moves on to the next contract, if there is one.</summary>
    public bool WillProcess()
    {
        m_lstContractResult.TryDequeue(out var contract);
        m_lstRewardSlotData = ZVCUISlot.SlotData.MakeUnitData(contract?.units, bSort: true);
        return contract is not null;
    }

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        m_bAutoSkip = bAutoSkip;
        // TODO(ZVCUIContractSequence): it plays first, at the units' highest grade; then ZVCUIGameResultGetUnit; touches wait for both
        FillUnseen();
        yield return Reveal();
        FinishProcess();
    }

    protected override IEnumerator Hold()
    {
        if (m_bAutoSkip)
        {
            yield return WaitTimeOrUserInput(1);
        }
        else
        {
            yield return Wait.Seconds(0.5f);
            yield return WaitAniOrInput(null);
        }
    }
}
