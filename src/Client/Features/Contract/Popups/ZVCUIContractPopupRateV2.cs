namespace Veltrane.Client;

/// <summary>The odds of a contract: of each grade, and of each unit, the featured ones first.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_contract", "ZVM_UI_POPUP_CONTRACT_RATE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIContractPopupRateV2 : SingleScreen<ZVCUIContractPopupRateV2>
{
    List<ContractUnitSlotData> m_lstUnitSlot = [];

    public Label m_lbTitle = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public ZVCUIComStateButton m_BG = null!;

    /// <summary>SSR, SR, R and N.</summary>
    public List<Label> m_lstGradeRate = null!;

    /// <summary>They stay above the list. When there are more featured units than these, all go into the list.</summary>
    public List<ZVCUIContractPopupRateSlot> m_lstFeatured = null!;
    public LoopingList m_List = null!;
    public ZVCUIContractPopupRateSlot m_pfbSlot = null!;
    public SceneObject? m_objTaiwanNotice;
    public float m_fRowHeight = 64;

    public override eMenutype eUIType => eMenutype.Popup;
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
        _ = new CellPool<ZVCUIContractPopupRateSlot>(m_List, m_pfbSlot, (slot, index) => slot.SetData(m_lstUnitSlot[index]));
        ZVCUtil.SetScrollHotKey(m_List);
        ZVCUtil.SetBindFunction(m_btnClose, Close);
        ZVCUtil.SetBindFunction(m_BG, Close);
        m_objTaiwanNotice?.SetActive(ZVCStringTable.GetNationalCode() == ZVM_NATIONAL_CODE.NNC_TRADITIONAL_CHINESE);
    }

    void Open(string? name, RandomGradeTempletV2? grades, IRandomUnitPool? pool)
    {
        if (grades is null || pool is null)
        {
            return;
        }

        Object.Show();
        m_lbTitle.Text = ZVCStringTable.GetString("SI_DP_CONTRACT_POPUP_RATE_DETAIL_PERCENT_01", name);
        float[] rates = [grades.FinalRateSsrPercent, grades.FinalRateSrPercent, grades.FinalRateRPercent, grades.FinalRateNPercent];
        foreach (var (label, rate) in m_lstGradeRate.Zip(rates))
        {
            label.Text = $"{rate:0.##}%";
        }

        // The pool may hold the rates of another contract that shares it.
        pool.CalcFinalRates(grades);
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
        var featured = units.Count(static unit => unit.Pickup) is var count && count <= m_lstFeatured.Count ? count : 0;
        foreach (var (index, slot) in m_lstFeatured.Index())
        {
            slot.SetData(index < featured ? units[index] : null);
        }

        m_lstUnitSlot = units[featured..];
        m_List.Object.OffsetMax = m_List.Object.OffsetMax with { Y = -featured * m_fRowHeight };
        m_List.TotalCount = m_lstUnitSlot.Count;
        m_List.PrepareCells();
        m_List.JumpTo(0);
        m_List.Refresh(force: true);
        UIOpened();
    }
}
