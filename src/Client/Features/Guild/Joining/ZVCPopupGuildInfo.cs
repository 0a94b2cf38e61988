using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>Any guild, with its members.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_POPUP_INFO", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildInfo : Popup<ZVCPopupGuildInfo>
{
    ZVMGuildData m_GuildData = new();

    public ZVCUIGuildBadge m_BadgeUI = null!;
    public Label m_lbLevel = null!;
    public Label m_lbName = null!;
    public Label m_lbDesc = null!;
    public Label m_lbMemberCount = null!;
    public Label m_lbJoinType = null!;
    public LoopingList m_loopMember = null!;
    public ZVCUIGuildMemberSlot m_pfbSlot = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public ZVCUIComStateButton m_btnJoin = null!;

    /// <summary>Only for a player without a guild, who has not asked this one and is not asked by it.</summary>
    bool MayJoin =>
        !ZVCGuildManager.HasGuild()
        && m_GuildData.guildJoinType != GuildJoinType.Closed
        && !ZVCGuildManager.AlreadyRequested(m_GuildData.guildUid)
        && !ZVCGuildManager.AlreadyInvited(m_GuildData.guildUid);

    public void Open(ZVMGuildData guildData)
    {
        m_GuildData = guildData;
        m_BadgeUI.SetData(guildData.badgeId);
        m_lbName.Text = guildData.name ?? "";
        m_lbLevel.Text = GetString("SI_DP_LEVEL_ONE_PARAM", guildData.guildLevel);
        m_lbDesc.Text = ZVCFilterManager.CheckBadChat(ZVCUtilString.GetWrittenText(guildData.greeting));
        m_lbJoinType.Text = GuildJoinTypes.NameOf(guildData.guildJoinType);
        m_lbMemberCount.Text = $"({guildData.members.Count}/{ZVCGuildManager.GetMaxGuildMemberCount(guildData.guildLevel)})";
        m_btnJoin.Object.SetActive(MayJoin);
        if (!IsOpen)
        {
            UIOpened();
        }

        m_loopMember.TotalCount = guildData.members.Count;
        m_loopMember.JumpTo(0);
    }

    /// <summary>The player may have been let into a guild meanwhile.</summary>
    public override void OnGuildDataChanged() => m_btnJoin.Object.SetActive(MayJoin);

    protected override void InitUI()
    {
        m_BadgeUI.InitUI();
        _ = new CellPool<ZVCUIGuildMemberSlot>(
            m_loopMember,
            m_pfbSlot,
            (row, index) => row.SetData(m_GuildData.members[index], m_GuildData.guildUid == ZVCGuildManager.MyData.guildUid),
            static row => row.Init(GuildDoors.OpenProfile)
        );
        ZVCUIComLoopScrollHotkey.AddHotkey(m_loopMember, this);
        Bind(m_btnClose, Close);
        Bind(
            m_btnJoin,
            () => ZVCUIGuildListSlot.AskToJoin(m_GuildData.guildUid, m_GuildData.name ?? "", m_GuildData.guildJoinType, Close),
            HotkeyEventType.Confirm
        );
    }
}
