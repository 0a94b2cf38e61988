/*
 * Picks the units, equipment and items with the longest names and puts them into cards, slots,
 * cost lines, a price and a counter. Fill does this once for English and once for Korean, loading
 * the texts of each language before ShowNames measures the names, because the longest name may
 * belong to a different thing in each.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Gallery;

/// <summary>The longest names of both languages and the largest count, wherever they have least room.</summary>
sealed class LongestPage : CardShelf
{
    /// <summary>
    /// Ten digits, yet still below int.MaxValue (2,147,483,647).
    /// </summary>
    const int Most = 2_000_000_000;

    public override string Name => "LONGEST";

    protected override void Fill()
    {
        // The loads below replace the texts in use, so the current language is remembered here and
        // loaded again at the end.
        var spoken = ZVCStringTable.GetNationalCode();
        foreach (var language in (ZVM_NATIONAL_CODE[])[ZVM_NATIONAL_CODE.NNC_ENG, ZVM_NATIONAL_CODE.NNC_KOREA])
        {
            Tests.ContentTexts.Load(GalleryContent.Game.Root, language);
            ShowNames();
        }

        Tests.ContentTexts.Load(GalleryContent.Game.Root, spoken);
    }

    /// <summary>
    /// Length counts characters, not drawn width, and of equally long names the first wins. The
    /// type needs at least one kind that is not a monster, or there is nothing to return.
    /// </summary>
    static ZVMUnitTempletBase Longest(ZVM_UNIT_TYPE type) =>
        ZVMUnitTempletBase
            .Values.Where(kind => kind.m_ZVM_UNIT_TYPE == type && !kind.m_bMonster)
            .MaxBy(static kind => kind.GetUnitName().Length)!;

    static SlotData Longest(IEnumerable<SlotData> things) => things.MaxBy(static thing => GetName(thing).Length)!;

    void ShowNames()
    {
        Add<ZVCUIUnitSelectListSlot>("CARD_UNIT").SetData(Longest(ZVM_UNIT_TYPE.NUT_NORMAL), 110, true, null);
        Add<ZVCUIOperatorSelectListSlot>("CARD_OPERATOR")
            .SetData(ZVCOperatorUtil.GetDummyOperator(Longest(ZVM_UNIT_TYPE.NUT_OPERATOR).m_UnitID, true), ZVMDeckIndex.None, true, null);
        Add<ZVCUIShipSelectListSlot>("CARD_SHIP").SetData(Longest(ZVM_UNIT_TYPE.NUT_SHIP), 100, true, null);
        var piece = Longest(All<ZVMEquipTemplet>().Select(static each => SlotData.MakeEquipData(each.Key, 10)));
        Slot(piece, showsName: true);
        var item = Longest(All<ZVMItemMiscTemplet>().Select(static each => SlotData.MakeMiscItemData(each.Key, Most)));
        Slot(item, showsName: true).SetHaveCount(Most);
        NextRow();
        // The two counts differ by one here and are equal on the next line, so the slot is seen in
        // both cases.
        Add<ZVCUIItemCostSlot>("COST_SLOT").SetData(item.ID, Most, Most - 1);
        Add<ZVCUIItemCostSlot>("COST_SLOT").SetData(ZVMMain.IMI_CREDIT, Most, Most);
        Add<ZVCUIItemCostSlot>("COST_LINE").SetData(item.ID, Most, Most - 1);
        Skip(40);
        Add<ZVCUIPriceTag>("PRICE", "ab_ui_zvm_ui_popup_ok_cancel_box").SetData(ZVMMain.IMI_CREDIT, Most);
        Skip(40);
        Add<ZVCUIComItemCount>("COUNTER").UpdateData(new ZVMItemMiscData(ZVMMain.IMI_CREDIT, Most, 0), ZVMMain.IMI_CREDIT);
        Slot(SlotData.MakeMiscItemData(ZVMMain.IMI_CREDIT, Most));
        NextRow();
    }
}
