namespace Veltrane.Client;

/// <summary>A burden or a favour, with the steps in which it can be taken.</summary>
public sealed class ZVCUIFierceBattleSelfPenaltyContent : Component
{
    readonly List<ZVCUIFierceBattleSelfPenaltySlot> m_lstChildSlots = [];

    public Label m_lbTitle = null!;
    public Label m_lbDesc = null!;
    public ZVCUIFierceBattleSelfPenaltySlot m_pfbSlot = null!;
    public SceneObject m_rtParent = null!;

    /// <param name="lstPenaltys">Of one group, at least one.</param>
    public void SetData(List<ZVMFiercePenaltyTemplet> lstPenaltys, Action<ZVMFiercePenaltyTemplet> dSlotClick)
    {
        m_lbTitle.Text = ZVCStringTable.GetString(lstPenaltys[0].PenaltyGroupName);
        m_lbDesc.Text = ZVCStringTable.GetString(lstPenaltys[0].PenaltyGroupDesc);
        foreach (var (slot, penalty) in m_lstChildSlots.ShowCopies(lstPenaltys, m_pfbSlot, m_rtParent))
        {
            slot.SetData(penalty, dSlotClick);
        }
    }

    /// <summary>The other steps of a group are dimmed, and can still be chosen.</summary>
    public void ShowChoice(List<ZVMFiercePenaltyTemplet> chosen)
    {
        var isTaken = m_lstChildSlots.Exists(slot => slot.Object.ActiveSelf && chosen.Contains(slot.TempletData!));
        foreach (var slot in m_lstChildSlots.Where(static slot => slot.Object.ActiveSelf))
        {
            var isChosen = chosen.Contains(slot.TempletData!);
            slot.m_objSelect.SetActive(isChosen);
            slot.m_objDisable.SetActive(isTaken && !isChosen);
        }
    }
}
