/*
 * Lists rewards in slots made on demand, and one bonus reward in a slot of its own. SetData makes
 * the slots, the process waits for input, and Close destroys them. SetData only adds slots, so
 * Close has to come between two calls, or the old ones stay beside the new.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>What taking units apart has brought.</summary>
public sealed class ZVCUIResultSubUIRearmament : ZVCUIResultSubUIBase
{
    readonly List<ZVCUISlot> m_lstRewardSlot = [];

    public SceneObject m_ObjSynergy = null!;
    public ZVCUISlot m_SynergyRewardSlot = null!;
    public SceneObject m_rtExtractRewardSlotParent = null!;

    public void SetData(ZVMRewardData? rewardData, ZVMRewardData? synergyRewardData)
    {
        ProcessRequired = rewardData is not null;
        foreach (var entry in ZVCUISlot.MakeSlotDataListFromReward(rewardData))
        {
            if (ZVCUISlot.GetNewInstance(m_rtExtractRewardSlotParent) is { } slot)
            {
                slot.SetData(entry);
                slot.SetActive(true);
                m_lstRewardSlot.Add(slot);
            }
        }

        // Only the first item of the synergy reward is shown; without a reward or an item the
        // bonus hides.
        var bonus = synergyRewardData?.miscItemDataList.FirstOrDefault();
        m_ObjSynergy.SetActive(bonus is not null);
        if (bonus is not null)
        {
            m_SynergyRewardSlot.Init();
            m_SynergyRewardSlot.SetData(ZVCUISlot.SlotData.MakeMiscItemData(bonus));
        }
    }

    public override void Close()
    {
        base.Close();
        m_lstRewardSlot.ForEach(static slot => slot.Object.Destroy());
        m_lstRewardSlot.Clear();
    }

    /// <summary>Only a touch ends this page.</summary>
    protected override IEnumerator InnerProcess(bool bAutoSkip) => WaitTimeOrUserInput(-1);
}
