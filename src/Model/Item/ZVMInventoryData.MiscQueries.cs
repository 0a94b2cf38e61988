using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

public sealed partial class ZVMInventoryData
{
    /// <summary>Counts last shown by the widgets that count up and down to the new one.</summary>
    [NotWired]
    readonly Dictionary<int, long> m_dicItemUpdateCheck = [];

    public ZVMItemMiscData? GetItemMisc(int itemID) => m_ItemMiscData.GetValueOrDefault(itemID);

    public ZVMItemMiscData? GetItemMisc(ZVMItemMiscTemplet templet) => GetItemMisc(templet.m_ItemMiscID);

    public bool GetItemMisc(int itemID, [NotNullWhen(true)] out ZVMItemMiscData? itemData) =>
        m_ItemMiscData.TryGetValue(itemID, out itemData);

    public long GetCountMiscItem(int itemID) => GetItemMisc(itemID)?.TotalCount ?? 0;

    public long GetCountMiscItem(ZVMItemMiscTemplet templet) => GetCountMiscItem(templet.m_ItemMiscID);

    public long GetCountMiscItem(int itemID, bool isPaid) =>
        GetItemMisc(itemID) is not { } item ? 0
        : isPaid ? item.CountPaid
        : item.CountFree;

    public long GetCountDailyTrainingTicket() => GetCountMiscItem(ZVMMain.IMI_DAILY_TICKET);

    public long GetCountDailyTrainingTicket_A() => GetCountMiscItem(ZVMMain.IMI_DAILY_TICKET_A);

    public long GetCountDailyTrainingTicket_B() => GetCountMiscItem(ZVMMain.IMI_DAILY_TICKET_B);

    public long GetCountDailyTrainingTicket_C() => GetCountMiscItem(ZVMMain.IMI_DAILY_TICKET_C);

    public int GetCountMiscItemTypes() => m_ItemMiscData.Count;

    /// <summary>Kinds of item that the inventory view shows.</summary>
    public int GetCountMiscExceptCurrency() => m_ItemMiscData.Values.Count(IsShownInInventory);

    public List<ZVMItemMiscData> GetEmblemData() => [.. m_ItemMiscData.Values.Where(item => item.GetTemplet()?.IsEmblem() ?? false)];

    /// <summary>Whether the count differs from the one last shown. The first count of an item is taken without a change.</summary>
    public bool IsFirstUpdate(int itemID, long count) =>
        !m_dicItemUpdateCheck.TryAdd(itemID, count) && m_dicItemUpdateCheck[itemID] != count;

    /// <summary>The count last shown, which the new one replaces; 0 for an item never shown.</summary>
    public long GetPreviousItemCount(int itemID, long count)
    {
        if (!m_dicItemUpdateCheck.TryGetValue(itemID, out var previous))
        {
            return 0;
        }

        m_dicItemUpdateCheck[itemID] = count;
        return previous;
    }

    static bool IsShownInInventory(ZVMItemMiscData item)
    {
        if (item.GetTemplet() is { } templet)
        {
            return !templet.IsHideInInven() && item.TotalCount > 0;
        }

        Log.Error($"GetItemMiscTempletByID null itemID: {item.ItemID}");
        return false;
    }
}
