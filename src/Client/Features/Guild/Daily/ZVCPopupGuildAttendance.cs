namespace Veltrane.Client;

/// <summary>What attending brings, and how many came yesterday.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_POPUP_ATTENDANCE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildAttendance : Popup<ZVCPopupGuildAttendance>
{
    readonly List<ZVCPopupGuildAttendanceSlot> m_lstSlot = [];

    public Label m_lbLastAttendanceCount = null!;
    public ZVCPopupGuildAttendanceSlot m_pfbSlot = null!;
    public SceneObject m_trSlotParent = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public ZVCUIComStateButton m_btnOK = null!;

    /// <summary>Shown to a member who has joined today.</summary>
    public SceneObject m_objInvalid = null!;

    public void Open(int lastAttendanceCount)
    {
        m_objInvalid.SetActive(ZVCGuildManager.IsFirstDay());
        m_lbLastAttendanceCount.Text = $"{lastAttendanceCount}";
        var rules = GuildAttendanceTemplet.Instance;
        List<GuildAttendanceTemplet.AdditionalReward> rewards =
        [
            .. rules.BasicRewards.Select(static reward => new GuildAttendanceTemplet.AdditionalReward(0, reward)),
            .. rules.AdditionalRewards,
        ];
        foreach (var (row, (needed, reward)) in m_lstSlot.ShowCopies(rewards, m_pfbSlot, m_trSlotParent))
        {
            row.SetData(needed, reward, needed > 0 && lastAttendanceCount >= needed);
        }

        UIOpened();
    }

    protected override void InitUI()
    {
        Bind(m_btnClose, Close);
        Bind(m_btnOK, Close, HotkeyEventType.Confirm);
    }
}
