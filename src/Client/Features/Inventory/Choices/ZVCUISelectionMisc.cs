/*
 * Lets the player pick one item and its amount from a choice box. Offer keeps a sorted copy of the
 * entries, Fill draws cells from that copy by index, and a click passes the item's id and largest
 * amount to Pick.
 */
namespace Veltrane.Client;

/// <summary>Offers the items of a choice box.</summary>
[ScreenLayout("AB_UI_ZVM_UI_UNIT_SELECTION", "ZVM_UI_MISC_SELECTION", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUISelectionMisc : ChoiceBox<ZVCUISelectionMisc>
{
    List<ZVMRandomBoxItemTemplet> m_lstRandomBoxItemTemplet = [];

    public LoopingList m_List = null!;
    public ZVCUISlot m_pfbSlot = null!;

    protected override string TitleKey => "SI_DP_CHOICE_TITLE_MISC";

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUISlot>(m_List, m_pfbSlot, Fill, static slot => slot.Init());
        ZVCUtil.SetScrollHotKey(m_List, this);
    }

    protected override void Offer(List<ZVMRandomBoxItemTemplet> entries)
    {
        // The order number decides and the reward id breaks ties: (1, 50) comes before (2, 10),
        // and (2, 10) before (2, 30).
        m_lstRandomBoxItemTemplet = [.. entries.OrderBy(static entry => (entry.m_OrderList, entry.m_RewardID))];
        Show(m_List, entries.Count);
    }

    void Fill(ZVCUISlot slot, int index)
    {
        var entry = m_lstRandomBoxItemTemplet[index];
        var (id, most) = (entry.m_RewardID, entry.TotalQuantity_Max);
        slot.SetMiscItemData(id, most, bShowName: true, bShowCount: true, bEnableLayoutElement: true, (_, _) => Pick(id, most));
        // The cell was given the largest amount as its count; this adds the range from smallest to
        // largest.
        slot.SetCountRange(entry.TotalQuantity_Min, most);
        slot.SetHaveCount(Holdings.Count(id));
    }
}
