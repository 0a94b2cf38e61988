/*
 * Draws one guild of the join screen and offers the steps that its list allows: ask, withdraw,
 * accept or refuse. Init binds the buttons, and SetData then gives the row a guild and a list
 * type, again and again as the row is reused, so the handlers read the fields at the moment of the
 * click. Point is called after SetData to set the highlight. Joining, withdrawing, accepting and
 * refusing each open a box first and send their request from its OK action.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUIGuildJoin.GuildJoinUIType;

namespace Veltrane.Client;

/// <summary>A guild that one may join, with the step that its list allows.</summary>
public sealed class ZVCUIGuildListSlot : Component, IPointerEnter
{
    /// <summary>
    /// An empty guild until the first SetData, so that the handlers bound in Init have an object to
    /// read.
    /// </summary>
    GuildListData m_GuildData = new();
    ZVCUIGuildJoin.GuildJoinUIType m_GuildJoinUIType;
    Action<long>? pointed;

    public ZVCUIComStateButton m_btnSlot = null!;
    public ZVCUIGuildBadge m_Badge = null!;

    /// <summary>In the colour of the badge.</summary>
    public Image m_imgGround = null!;

    public Label m_lbGuildLevel = null!;
    public Label m_lbGuildName = null!;
    public Label m_lbGuildMasterName = null!;
    public Label m_lbGuildMemberCount = null!;
    public Label m_lbGuildDesc = null!;
    public ZVCUIComStateButton m_btnJoin = null!;
    public Label m_lbBtnText = null!;
    public SceneObject m_objWayOn = null!;

    /// <summary>Refuses an invitation.</summary>
    public ZVCUIComStateButton m_btnCancel = null!;

    /// <param name="pointed">Gets the guild that the pointer has come over.</param>
    public void Init(Action<long> pointed)
    {
        this.pointed = pointed;
        // The guild is looked up when the button is clicked, not when it is bound, so a reused row
        // asks for the guild it shows now.
        ZVCUtil.SetBindFunction(m_btnSlot, () => ZVCPacketSender.Send_ZVMPacket_GUILD_DATA_REQ(m_GuildData.guildUid));
        ZVCUtil.SetBindFunction(m_btnJoin, OnClickJoinBtn);
        ZVCUtil.SetBindFunction(m_btnCancel, OnClickCancel);
    }

    public void SetData(GuildListData guild, ZVCUIGuildJoin.GuildJoinUIType type)
    {
        (m_GuildData, m_GuildJoinUIType) = (guild, type);
        Object.Name = $"Guild{guild.guildUid}";
        m_Badge.SetData(guild.badgeId);
        // The badge has to be filled before its frame colour is read. The ground keeps its own
        // alpha and takes over only the colour.
        m_imgGround.Color = m_Badge.m_imgFrame.Color.WithAlpha(m_imgGround.Color.A);
        m_lbGuildLevel.Text = GetString("SI_DP_LEVEL_ONE_PARAM", guild.guildLevel);
        m_lbGuildName.Text = guild.name ?? "";
        m_lbGuildMasterName.Text = guild.masterNickname ?? "";
        // The upper number depends on the guild's level, not on a field of the guild.
        m_lbGuildMemberCount.Text = $"{guild.memberCount}/{ZVCGuildManager.GetMaxGuildMemberCount(guild.guildLevel)}";
        m_lbGuildDesc.Text = ZVCFilterManager.CheckBadChat(ZVCUtilString.GetWrittenText(guild.greeting));
        m_btnCancel.Object.SetActive(type == Invited);
        // JoinType reads the two fields set at the top of this method. A guild that wants approval
        // still shows the name of DirectJoin here when it has invited the player.
        m_lbBtnText.Text = type == Requested ? GetString("SI_DP_FRIEND_REQ_CANCEL") : GuildJoinTypes.NameOf(JoinType);
    }

    /// <summary>Highlights the button of that guild's row, and no other.</summary>
    public void Point(long guildUid)
    {
        // A row in the Requested list is not highlighted even when its guild matches, since its
        // button withdraws the request instead of leading on.
        var isWayOn = guildUid == m_GuildData.guildUid && m_GuildJoinUIType != Requested;
        m_objWayOn.SetActive(isWayOn);
        m_lbBtnText.Color = isWayOn ? Palette.Ink : Palette.Text;
    }

    void IPointerEnter.OnPointerEnter(PointerEventData eventData) => pointed?.Invoke(m_GuildData.guildUid);

    /// <summary>Whoever is invited need not ask.</summary>
    GuildJoinType JoinType => m_GuildJoinUIType == Invited ? GuildJoinType.DirectJoin : m_GuildData.guildJoinType;

    void OnClickJoinBtn()
    {
        // Taken into locals because the OK action runs later, when the row may already show
        // another guild. The type is the guild's own, without the exception for invitations; only
        // the Search case uses it.
        var (uid, name, type) = (m_GuildData.guildUid, m_GuildData.name ?? "", m_GuildData.guildJoinType);
        switch (m_GuildJoinUIType)
        {
            case Search:
                AskToJoin(uid, name, type);
                break;
            case Requested:
                ZVCPopupOKCancel.OpenOKCancelBox(
                    GetString("SI_PF_CONSORTIUM_JOIN_CONFIRM_JOIN_CANCEL_POPUP_TITLE_DESC"),
                    GetString("SI_DP_CONSORTIUM_JOIN_CONFIRM_JOIN_CANCEL_POPUP_BODY_DESC", name),
                    () => ZVCPacketSender.Send_ZVMPacket_GUILD_CANCEL_JOIN_REQ(uid)
                );
                break;
            case Invited:
                // Accepting and refusing send the same packet and differ in bAllow; OnClickCancel
                // is the other half.
                ZVCPopupOKCancel.OpenOKCancelBox(
                    GetString("SI_PF_CONSORTIUM_JOIN_INVITE_JOIN_AGREE_POPUP_TITLE_DESC"),
                    GetString("SI_DP_CONSORTIUM_JOIN_RIGHTOFF_JOIN_POPUP_BODY_DESC", name),
                    () => ZVCPacketSender.Send_ZVMPacket_GUILD_ACCEPT_INVITE_REQ(uid, bAllow: true)
                );
                break;
        }
    }

    /// <param name="sent">Runs once the request has been sent.</param>
    internal static void AskToJoin(long guildUid, string name, GuildJoinType type, Action? sent = null) =>
        ZVCPopupOKCancel.OpenOKCancelBox(
            GetString("SI_PF_CONSORTIUM_JOIN_CONFIRM_JOIN_POPUP_TITLE_DESC"),
            GetString("SI_DP_CONSORTIUM_JOIN_RIGHTOFF_JOIN_POPUP_BODY_DESC", name),
            () =>
            {
                // Nothing is sent until the player agrees, and the caller's action follows the
                // request, so it does not run when the box is cancelled.
                ZVCGuildManager.Send_GUILD_JOIN_REQ(guildUid, name, type);
                sent?.Invoke();
            },
            null,
            type switch
            {
                GuildJoinType.NeedApproval => GetString("SI_PF_CONSORTIUM_JOIN_CONFIRM_JOIN_POPUP_APPROVE_BTN_DESC"),
                GuildJoinType.DirectJoin => GetString("SI_PF_CONSORTIUM_JOIN_RIGHTOFF_JOIN_POPUP_APPROVE_BTN_DESC"),
                _ => "",
            }
        );

    void OnClickCancel()
    {
        // Only the uid needs a copy: the name goes into the text at once, while the uid is read
        // when OK is pressed and the row may have been filled anew.
        var uid = m_GuildData.guildUid;
        ZVCPopupOKCancel.OpenOKCancelBox(
            GetString("SI_PF_CONSORTIUM_INVITE_JOIN_REJECT_POPUP_TITLE_DESC"),
            GetString("SI_DP_CONSORTIUM_INVITE_JOIN_REJECT_POPUP_BODY_DESC", m_GuildData.name ?? ""),
            () => ZVCPacketSender.Send_ZVMPacket_GUILD_ACCEPT_INVITE_REQ(uid, bAllow: false)
        );
    }
}
