namespace Veltrane.Model;

/// <summary>The count of one miscellaneous item, split by how it was obtained. Also an amount gained or paid.</summary>
public sealed partial class ZVMItemMiscData : ISerializable
{
    public int m_ItemMiscID;
    public long m_CountFree;
    public long m_CountPaid;

    /// <summary>The bonus that applied when the count was granted, carried for display.</summary>
    public int BonusRatio;

    public ZVMItemMiscData() { }

    public ZVMItemMiscData(int ItemID, long CountFree, long CountPaid, int bonusRatio = 0)
    {
        m_ItemMiscID = ItemID;
        m_CountFree = CountFree;
        m_CountPaid = CountPaid;
        BonusRatio = bonusRatio;
    }

    public int ItemID
    {
        get => m_ItemMiscID;
        set => m_ItemMiscID = value;
    }

    public long CountFree
    {
        get => m_CountFree;
        set => m_CountFree = value;
    }

    public long CountPaid
    {
        get => m_CountPaid;
        set => m_CountPaid = value;
    }

    public long TotalCount => m_CountFree + m_CountPaid;

    public ZVM_ITEM_PAYMENT_TYPE PaymentType =>
        m_CountPaid <= 0 ? ZVM_ITEM_PAYMENT_TYPE.NIPT_FREE
        : m_CountFree > 0 ? ZVM_ITEM_PAYMENT_TYPE.NIPT_BOTH
        : ZVM_ITEM_PAYMENT_TYPE.NIPT_PAID;

    public ZVMItemMiscTemplet? GetTemplet() => ZVMItemManager.GetItemMiscTempletByID(m_ItemMiscID);
}
