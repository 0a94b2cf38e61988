namespace Veltrane.Client;

/// <summary>What each level brings a guild.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_POPUP_LV_INFO", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildLvInfo : Popup<ZVCPopupGuildLvInfo>
{
    readonly List<ZVCPopupGuildLvInfoSlot> m_lstSlot = [];

    public ZVCPopupGuildLvInfoSlot m_pfbSlot = null!;
    public ScrollView m_scList = null!;
    public SceneObject m_trSlotParent = null!;
    public PointerTriggers m_btnBG = null!;
    public ZVCUIComStateButton m_btnOK = null!;
    public ZVCUIComStateButton m_btnClose = null!;

    public void Open()
    {
        List<GuildExpTemplet> levels = [.. ZVMTempletContainer<GuildExpTemplet>.Values.OrderBy(static level => level.GuildLevel)];
        foreach (var (row, level) in m_lstSlot.ShowCopies(levels, m_pfbSlot, m_trSlotParent))
        {
            row.SetData(level);
        }

        UIOpened();
        m_scList.NormalizedPosition = new(0, 1);
    }

    protected override void InitUI()
    {
        ZVCUtil.SetEventTriggerDelegate(m_btnBG, Close);
        Bind(m_btnOK, Close, HotkeyEventType.Confirm);
        Bind(m_btnClose, Close);
    }
}
