/*
 * Shows the rate of each grade and the chance of each unit, for a contract or for an item that
 * works as one. The two public Open methods reduce their templet to a name, a grade table and a
 * unit pool; the private Open has the pool work out its rates and turns the units into line data.
 * UpdatePickUpTable then splits these between the fixed lines on top and m_lstUnitSlot, which
 * feeds the scrolling list.
 */
namespace Veltrane.Client;

/// <summary>The odds of a contract: of each grade, and of each unit, the featured ones first.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_contract", "ZVM_UI_POPUP_CONTRACT_RATE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIContractPopupRateV2 : Popup<ZVCUIContractPopupRateV2>
{
    /// <summary>
    /// Holds what the scrolling list shows, without the units that stand in the fixed lines, so a
    /// row's index counts from the first unit below those.
    /// </summary>
    List<ContractUnitSlotData> m_lstUnitSlot = [];

    public Label m_ZVM_UI_POPUP_OK_BOX_TOP_TEXT = null!;
    public ZVCUIComStateButton m_ZVM_UI_POPUP_CLOSEBUTTON = null!;
    public ZVCUIComStateButton m_BG = null!;

    /// <summary>SSR, SR, R and N.</summary>
    public List<Label> m_lstGradeRate = null!;

    /// <summary>They stay above the list. When there are more featured units than these, all go into the list.</summary>
    public List<ZVCUIContractPopupRateSlot> m_ZVM_UI_POPUP_CONTRACT_RATE_FEATURED = null!;
    public LoopingList m_ZVM_UI_POPUP_CONTRACT_RATE_SCROLL = null!;
    public ZVCUIContractPopupRateSlot m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT = null!;
    public SceneObject? m_ZVM_UI_POPUP_CONTRACT_RATE_TEXT_TWN;
    public float m_fRowHeight = 64;

    public override string MenuName => "세부 확률";

    public void Open(ContractTempletV2? templet) => Open(templet?.GetContractName(), templet?.RandomGradeTemplet, templet?.UnitPoolTemplet);

    public void Open(ZVMItemMiscTemplet? contractItemTemplet) =>
        Open(
            contractItemTemplet?.GetItemName(),
            contractItemTemplet?.MiscContractTemplet?.RandomGradeTemplet,
            contractItemTemplet?.MiscContractTemplet?.UnitPoolTemplet
        );

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUIContractPopupRateSlot>(
            m_ZVM_UI_POPUP_CONTRACT_RATE_SCROLL,
            m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT,
            ProvideProbabilitySlotData
        );
        ZVCUtil.SetScrollHotKey(m_ZVM_UI_POPUP_CONTRACT_RATE_SCROLL);
        ZVCUtil.SetBindFunction(m_ZVM_UI_POPUP_CLOSEBUTTON, Close);
        ZVCUtil.SetBindFunction(m_BG, Close);
        m_ZVM_UI_POPUP_CONTRACT_RATE_TEXT_TWN?.SetActive(ZVCStringTable.GetNationalCode() == ZVM_NATIONAL_CODE.NNC_TRADITIONAL_CHINESE);
    }

    void Open(string? name, RandomGradeTempletV2? grades, IRandomUnitPool? pool)
    {
        // A null anywhere along the chains of the public overloads ends up here, before the popup
        // is shown.
        if (grades is null || pool is null)
        {
            return;
        }

        Object.Show();
        m_ZVM_UI_POPUP_OK_BOX_TOP_TEXT.Text = ZVCStringTable.GetString("SI_DP_CONTRACT_POPUP_RATE_DETAIL_PERCENT_01", name);
        // Zip pairs rates and labels by position, so this order must match m_lstGradeRate. It
        // stops at the shorter of the two, and a missing label drops its rate without an error.
        float[] rates = [grades.FinalRateSsrPercent, grades.FinalRateSrPercent, grades.FinalRateRPercent, grades.FinalRateNPercent];
        foreach (var (label, rate) in m_lstGradeRate.Zip(rates))
        {
            // The format drops trailing zeros: 3.5 reads 3.5% and 10 reads 10%.
            label.Text = $"{rate:0.####}%";
        }

        // The pool may hold the rates of another contract that shares it.
        pool.CalcFinalRates(grades);
        // False sorts before true, hence the negation to bring featured units to the front.
        // UpdatePickUpTable relies on that when it cuts the list by index. The sort is stable, so
        // the pool's order holds within each group.
        List<ContractUnitSlotData> units =
        [
            .. pool
                .UnitTemplets.OrderBy(static unit => !unit.PickUpTarget)
                .Select(static unit => new ContractUnitSlotData(
                    unit.UnitTemplet,
                    unit.FinalRatePercent,
                    unit.RatioUpTarget,
                    unit.PickUpTarget
                )),
        ];
        UpdatePickUpTable(units);
        UIOpened();
    }

    void UpdatePickUpTable(List<ContractUnitSlotData> units)
    {
        var (above, list) = (m_ZVM_UI_POPUP_CONTRACT_RATE_FEATURED, m_ZVM_UI_POPUP_CONTRACT_RATE_SCROLL);
        // With three fixed lines and two featured units this is 2: the third line is hidden and
        // the list starts at units[2]. With four featured units it is 0, so the lines are all
        // hidden and the list takes every unit.
        var featured = units.Count(static unit => unit.Pickup) is var count && count <= above.Count ? count : 0;
        foreach (var (index, slot) in above.Index())
        {
            slot.SetData(index < featured ? units[index] : null);
        }

        m_lstUnitSlot = units[featured..];
        // The top edge of the list moves down by a row for each line above it: two lines of 64
        // give -128, none gives 0.
        list.Object.OffsetMax = list.Object.OffsetMax with { Y = -featured * m_fRowHeight };
        list.TotalCount = m_lstUnitSlot.Count;
        // Rows are filled by index from m_lstUnitSlot, so the list, its height and its count are
        // set before the cells are touched.
        list.PrepareCells();
        list.JumpTo(0);
        list.Refresh(force: true);
    }

    void ProvideProbabilitySlotData(ZVCUIContractPopupRateSlot slot, int index) => slot.SetData(m_lstUnitSlot[index]);
}
