namespace Veltrane.Client;

/// <summary>Explains the synergy: what each kind of unit adds to the chance, and what can be drawn.</summary>
[ScreenLayout("ab_ui_rearm", "AB_UI_POPUP_REARM_RECORD_SYNERGY", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopupRearmamentExtractSynergyInfo : Popup<ZVCUIPopupRearmamentExtractSynergyInfo>
{
    public Label m_lbAwakePercent = null!;
    public Label m_lbSSRPercent = null!;
    public Label m_lbSRPercent = null!;
    public LoopingList m_LoopScroll = null!;
    public ZVCUIRearmamentExtractSynergySlot m_pfbSynergySlot = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;
    public PointerTriggers m_evtPanel = null!;

    static IReadOnlyList<(int Ratio, MiscItemUnit Item)> Bonuses => ZVMUnitExtractBonuseTemplet.Instance?.Datas ?? [];

    public void Open()
    {
        m_lbAwakePercent.Text = $"{ZVMCommonConst.ExtractBonusRatePercent_Awaken}%";
        m_lbSSRPercent.Text = $"{ZVMCommonConst.ExtractBonusRatePercent_SSR}%";
        m_lbSRPercent.Text = $"{ZVMCommonConst.ExtractBonusRatePercent_SR}%";
        UIOpened();
        m_LoopScroll.TotalCount = Bonuses.Count;
        m_LoopScroll.JumpTo(0);
    }

    protected override void InitUI()
    {
        Bind(m_csbtnOK, Close, HotkeyEventType.Confirm);
        ZVCUtil.SetEventTriggerDelegate(m_evtPanel, Close);
        _ = new CellPool<ZVCUIRearmamentExtractSynergySlot>(
            m_LoopScroll,
            m_pfbSynergySlot,
            static (row, index) => row.SetData(Bonuses[index].Item.ItemId, Bonuses[index].Item.Count, Bonuses[index].Ratio)
        );
        ZVCUtil.SetScrollHotKey(m_LoopScroll, this);
    }
}
