/*
 * Reads and changes the player's currencies and tickets, which are misc items held by
 * m_InventoryData; only the mission achieve points live in m_MissionData. Paid and Free ask the
 * inventory for one part of an item's count, and SetFree writes the free part, so the public
 * members mostly just pick an item id. The price checks and PredictUseCash only compute: paying
 * itself changes nothing here until a setter is called with the new counts.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUserData
{
    public long GetCash() => m_InventoryData.GetCountMiscItem(ZVMMain.IMI_QUARTZ);

    public long GetCashPaid() => Paid(ZVMMain.IMI_QUARTZ);

    public long GetCashBonus() => Free(ZVMMain.IMI_QUARTZ);

    public long GetCredit() => m_InventoryData.GetCountMiscItem(ZVMMain.IMI_CREDIT);

    public long GetZeroduze() => m_InventoryData.GetCountMiscItem(ZVMMain.IMI_ZERODUZE);

    public long GetInformation() => m_InventoryData.GetCountMiscItem(ZVMMain.IMI_INFORMATION);

    // The paid count of a daily ticket is its ordinary one, the free count its bonus.
    public long GetDailyTicket() => Paid(ZVMMain.IMI_DAILY_TICKET);

    public long GetDailyTicket_A() => Paid(ZVMMain.IMI_DAILY_TICKET_A);

    public long GetDailyTicket_B() => Paid(ZVMMain.IMI_DAILY_TICKET_B);

    public long GetDailyTicket_C() => Paid(ZVMMain.IMI_DAILY_TICKET_C);

    public long GetDailyTicketBonus() => Free(ZVMMain.IMI_DAILY_TICKET);

    public long GetDailyTicketA_Bonus() => Free(ZVMMain.IMI_DAILY_TICKET_A);

    public long GetDailyTicketB_Bonus() => Free(ZVMMain.IMI_DAILY_TICKET_B);

    public long GetDailyTicketC_Bonus() => Free(ZVMMain.IMI_DAILY_TICKET_C);

    /// <summary>
    /// Writes the paid part alone, so its counterpart is GetCashPaid; GetCash asks the inventory
    /// without naming a payment type.
    /// </summary>
    public void SetCash(long cash) => m_InventoryData.UpdateItemInfo(ZVMMain.IMI_QUARTZ, cash, ZVM_ITEM_PAYMENT_TYPE.NIPT_PAID);

    public void SetCashBonus(long cash_bonus) => SetFree(ZVMMain.IMI_QUARTZ, cash_bonus);

    public void SetCredit(long credit) => SetFree(ZVMMain.IMI_CREDIT, credit);

    public void SetZeroduze(long zeroduze) => SetFree(ZVMMain.IMI_ZERODUZE, zeroduze);

    public void SetInformation(long information) => SetFree(ZVMMain.IMI_INFORMATION, information);

    public void SetDailyTicketBonus(long count) => SetFree(ZVMMain.IMI_DAILY_TICKET, count);

    /// <summary>Item 0 marks a free product.</summary>
    public bool CheckPrice(int price, int itemID) => price >= 0 && (itemID == 0 || m_InventoryData.GetCountMiscItem(itemID) >= price);

    /// <summary>
    /// A missing product counts as not affordable. The price tested is the one m_ShopData works out
    /// for the whole ProductCount, not a unit price.
    /// </summary>
    public bool HaveEnoughResourceToBuy(ShopItemTemplet? productTemplet, int ProductCount) =>
        productTemplet is not null && CheckPrice(m_ShopData.GetRealPrice(productTemplet, ProductCount), productTemplet.m_PriceItemID);

    /// <summary>What would be left of both parts after paying, the free part first. False, and no change, when it is too little.</summary>
    public bool PredictUseCash(long CashCost, out long newCash, out long newBonusCash)
    {
        newCash = GetCashPaid();
        newBonusCash = GetCashBonus();
        // On failure both out values hold the present counts, so a caller must look at the result
        // before using them.
        if (newCash + newBonusCash < CashCost)
        {
            return false;
        }

        // With 100 paid, 30 bonus and a cost of 50, fromBonus is 30, which leaves 0 bonus and 100
        // - (50 - 30) = 80 paid.
        var fromBonus = Math.Min(newBonusCash, CashCost);
        newBonusCash -= fromBonus;
        newCash -= CashCost - fromBonus;
        return true;
    }

    public long GetZeroduzeCap() => ZVCExpManager.GetUserExpTemplet(this)?.m_ZeroduzeCap ?? 0;

    /// <summary>1 at the cap, above it and without one.</summary>
    public float GetZeroduzeCapProgress()
    {
        var cap = GetZeroduzeCap();
        // Testing for a cap of 0 first keeps the division from being reached without a templet.
        // The cast comes before the division to keep the fraction: 30 of 120 gives 0.25, where
        // whole numbers would give 0.
        return cap == 0 || GetZeroduze() >= cap ? 1 : (float)GetZeroduze() / cap;
    }

    public long GetMissionAchievePoint() => m_MissionData.achievePoint;

    public void SetMissionAchievePoint(long achieve_point) => m_MissionData.achievePoint = achieve_point;

    long Paid(int itemID) => m_InventoryData.GetCountMiscItem(itemID, isPaid: true);

    long Free(int itemID) => m_InventoryData.GetCountMiscItem(itemID, isPaid: false);

    void SetFree(int itemID, long count) => m_InventoryData.UpdateItemInfo(itemID, count, ZVM_ITEM_PAYMENT_TYPE.NIPT_FREE);
}
