using System.Collections;

namespace Veltrane.Client;

/// <summary>The units that contracts among the rewards have brought. The page runs once for each contract.</summary>
public sealed class ZVCUIResultMiscContract : ResultSlotPage
{
    Queue<MiscContractResult> m_lstContractResult = new();
    List<ZVMUnitData> m_lstUnit = [];
    bool m_bAutoSkip;

    /// <summary>Other screens present the units; touches are theirs.</summary>
    bool m_bWait;

    public void SetData(List<MiscContractResult>? lstContractResult)
    {
        m_lstContractResult = new((lstContractResult ?? []).Where(static contract => contract is { units.Count: > 0 }));
        ProcessRequired = m_lstContractResult.Count > 0;
    }

    /// <summary>Moves on to the next contract, if there is one.</summary>
    public bool WillProcess()
    {
        m_lstContractResult.TryDequeue(out var contract);
        m_lstUnit = contract?.units ?? [];
        m_lstRewardSlotData = ZVCUISlot.SlotData.MakeUnitData(contract?.units, bSort: true);

        // Those of the last contract would stand there until these have been presented.
        m_loopRewardList.TotalCount = 0;
        m_loopRewardList.Refresh(force: true);
        return contract is not null;
    }

    public override void OnUserInput() => m_bHadUserInput |= !m_bWait;

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        m_bAutoSkip = bAutoSkip;
        m_bWait = true;
        ZVCUIContractSequence.Present(
            m_lstUnit.Select(static unit => unit.m_UnitID),
            () => ZVCUIGameResultGetUnit.ShowNewUnitGetUI(new ZVMRewardData { unitDataList = m_lstUnit }, () => m_bWait = false, bAutoSkip)
        );
        yield return Wait.Until(() => !m_bWait);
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
