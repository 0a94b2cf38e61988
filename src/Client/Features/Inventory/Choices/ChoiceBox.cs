namespace Veltrane.Client;

/// <summary>A screen on which the player picks one thing out of a choice box.</summary>
public abstract class ChoiceBox<T> : SingleScreen<T>
    where T : ChoiceBox<T>
{
    public ChoiceBoxBanner m_Banner = null!;

    public override string MenuName => ZVCStringTable.GetString(TitleKey);

    protected ZVMItemMiscTemplet? Box { get; private set; }

    protected abstract string TitleKey { get; }

    /// <summary>A box with nothing to offer does not open.</summary>
    public void Open(ZVMItemMiscTemplet? itemMiscTemplet)
    {
        if (itemMiscTemplet is not null && ZVCRandomBoxManager.GetRandomBoxItemTempletList(itemMiscTemplet.m_RewardGroupID) is { } entries)
        {
            Box = itemMiscTemplet;
            m_Banner.SetData(itemMiscTemplet);
            Offer(entries);
            UIOpened();
        }
    }

    protected abstract void Offer(List<ZVMRandomBoxItemTemplet> entries);

    protected void Pick(int id, long count = 1, int setOptionID = 0) =>
        ZVCPopupSelectionConfirm.Instance?.Open(Box, id, count, setOptionID);

    protected void Show(LoopingList list, int count)
    {
        m_Banner.m_objEmpty.SetActive(count == 0);
        list.TotalCount = count;
        list.JumpTo(0);
    }
}
