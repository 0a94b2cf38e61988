/*
 * Reads the price of one limit break step from a Lua row: credits and up to two kinds of item,
 * keyed by style, grade and target level. LoadFromLUA hands out an entry only if the four required
 * fields were read and CheckCost finds no negative amount. Validate is a separate, later check
 * that looks the items up in ZVMItemManager, so the item templets have to be loaded before it
 * runs.
 */
namespace Veltrane.Model;

/// <summary>What one limit break of units of a style and grade costs.</summary>
public sealed partial class ZVMLimitBreakItemTemplet : IZVMTemplet
{
    public const int ITEM_MAX_COUNT = 2;

    public ZVM_UNIT_STYLE_TYPE m_ZVM_UNIT_STYLE_TYPE;
    public ZVM_UNIT_GRADE m_ZVM_UNIT_GRADE;

    /// <summary>The limit break level that is reached.</summary>
    public int m_TargetLimitbreakLevel;

    public int m_CreditReq;

    /// <summary>All of them together stand in for one missing duplicate.</summary>
    public List<ItemRequirement> m_lstRequiredItem = [];

    public int Key => ZVMUnitLimitBreakManager.MakeKey(m_ZVM_UNIT_STYLE_TYPE, m_ZVM_UNIT_GRADE, m_TargetLimitbreakLevel);

    public static ZVMLimitBreakItemTemplet? LoadFromLUA(ZVMLua cZVMLua)
    {
        var templet = new ZVMLimitBreakItemTemplet();
        // The single & reads all four fields even after one has failed, where && would stop at the
        // first failure.
        var complete =
            cZVMLua.GetData("m_ZVM_UNIT_STYLE_TYPE", out templet.m_ZVM_UNIT_STYLE_TYPE)
            & cZVMLua.GetData("m_ZVM_UNIT_GRADE", out templet.m_ZVM_UNIT_GRADE)
            & cZVMLua.GetData("m_TargetLimitbreakLevel", ref templet.m_TargetLimitbreakLevel)
            & cZVMLua.GetData("m_CreditReq", ref templet.m_CreditReq);
        for (var slot = 1; slot <= ITEM_MAX_COUNT; slot++)
        {
            cZVMLua.GetData($"m_ItemID_{slot}", out int itemID, 0);
            cZVMLua.GetData($"m_ItemCount_{slot}", out int count, 0);
            // Item ID 0 marks an unused slot. IDs 0 and 5 in slots 1 and 2 give a list that holds
            // item 5 alone, so a position in the list is not a slot number.
            if (itemID != 0)
            {
                templet.m_lstRequiredItem.Add(new(itemID, count));
            }
        }

        return complete && templet.CheckCost(cZVMLua) ? templet : null;
    }

    public void Validate()
    {
        foreach (var (itemID, count) in m_lstRequiredItem)
        {
            // A count of 0 gets past CheckCost, which turns away only negative ones, and is caught
            // here.
            if (count <= 0 || ZVMItemManager.GetItemMiscTempletByID(itemID) is null)
            {
                Log.ErrorAndExit(
                    "[LimitBreakTemplet] 초월 아이템 정보가 존재하지 않음 "
                        + $"eUnitStyle : {m_ZVM_UNIT_STYLE_TYPE}, eUnitGrade : {m_ZVM_UNIT_GRADE}, targetLBLevel : {m_TargetLimitbreakLevel}, "
                        + $"m_ItemMiscID : {itemID}, m_Count : {count}"
                );
            }
        }
    }

    /// <summary>A cost below zero would pay out. Without its row the limit break is refused.</summary>
    bool CheckCost(ZVMLua lua)
    {
        if (m_CreditReq >= 0 && m_lstRequiredItem.TrueForAll(item => item.count >= 0))
        {
            return true;
        }

        ZVMTempletError.Add($"[LimitBreakTemplet] negative cost. filename:{lua.Place}");
        return false;
    }

    public readonly record struct ItemRequirement(int itemID, int count);
}
