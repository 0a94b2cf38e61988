namespace Veltrane.Client;

/// <summary>Finds people to invite: by name, or as the server recommends them.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_POPUP_INVITE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildInvite : Popup<ZVCPopupGuildInvite>
{
    List<FriendListData> m_lstUserData = [];

    public ZVCUIComStateButton m_btnClose = null!;
    public Label m_lbInviteWaitingCount = null!;
    public InputField m_IFSearch = null!;
    public ZVCUIComStateButton m_btnSearch = null!;
    public LoopingList m_loop = null!;
    public ZVCUIGuildMemberSlot m_pfbSlot = null!;
    public SceneObject m_objNone = null!;

    /// <summary>The players listed last stay until the new ones come.</summary>
    public void Open()
    {
        m_IFSearch.Text = "";
        UIOpened();
        Refresh();
        Search();
    }

    public void OnRecv(List<FriendListData> list)
    {
        m_lstUserData = list;
        Refresh();
        m_loop.JumpTo(0);
    }

    /// <summary>Whoever is no longer of the staff has nobody to invite.</summary>
    public override void OnGuildDataChanged()
    {
        if (ZVCGuildManager.Me is { grade: not GuildMemberGrade.Member })
        {
            Refresh();
        }
        else
        {
            Close();
        }
    }

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUIGuildMemberSlot>(
            m_loop,
            m_pfbSlot,
            (row, index) => row.SetData(m_lstUserData[index], ZVCUIGuildLobby.GUILD_LOBBY_UI_TYPE.Invite),
            static row => row.Init(GuildDoors.OpenProfile)
        );
        Bind(m_btnClose, Close);
        Bind(m_btnSearch, Search);
        m_IFSearch.Submitted.Add(_ =>
        {
            Search();
            Selection.Clear();
        });
    }

    void Search()
    {
        if (string.IsNullOrWhiteSpace(m_IFSearch.Text))
        {
            ZVCPacketSender.Send_ZVMPacket_GUILD_RECOMMEND_INVITE_LIST_REQ(ZVCGuildManager.MyData.guildUid);
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_FRIEND_SEARCH_REQ(m_IFSearch.Text);
        }
    }

    void Refresh()
    {
        var (count, most) = (ZVCGuildManager.MyGuildData?.inviteList.Count ?? 0, ZVMCommonConst.Guild.MaxInviteCount);
        m_lbInviteWaitingCount.Text = $"{count}/{most}";
        m_lbInviteWaitingCount.Color = count >= most ? Palette.Harm : Palette.Text;
        m_loop.TotalCount = m_lstUserData.Count;
        m_loop.Refresh();
        m_objNone.SetActive(m_lstUserData.Count == 0);
    }
}
