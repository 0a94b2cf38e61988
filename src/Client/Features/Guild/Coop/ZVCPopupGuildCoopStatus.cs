namespace Veltrane.Client;

/// <summary>How the members have fought in this session, the best one first.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM_COOP", "ZVM_UI_POPUP_CONSORTIUM_COOP_STATUS", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildCoopStatus : Popup<ZVCPopupGuildCoopStatus>
{
    List<GuildDungeonMemberInfo> m_lstMemberInfo = [];

    public ZVCPopupGuildCoopStatusSlot m_pfbSlot = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public LoopingList m_loop = null!;

    public void Open()
    {
        m_lstMemberInfo = ZVCGuildCoopManager.GetGuildMemberInfo();
        m_lstMemberInfo.Sort(ZVCGuildCoopManager.CompMember);
        UIOpened();
        m_loop.Show(m_lstMemberInfo.Count, fromFirst: true);
    }

    protected override void InitUI()
    {
        Bind(m_btnClose, Close);
        _ = new CellPool<ZVCPopupGuildCoopStatusSlot>(m_loop, m_pfbSlot, Fill, static cell => cell.Init());
        ZVCUtil.SetScrollHotKey(m_loop, this);
    }

    /// <summary>Members may have left since the list was counted.</summary>
    void Fill(ZVCPopupGuildCoopStatusSlot cell, int place)
    {
        var member = m_lstMemberInfo.ElementAtOrDefault(place);
        cell.Object.SetActive(member is not null);
        if (member is not null)
        {
            cell.SetData(member, place + 1);
        }
    }
}
