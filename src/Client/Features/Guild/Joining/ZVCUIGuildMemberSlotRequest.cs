using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUIGuildLobby;

namespace Veltrane.Client;

/// <summary>Somebody who would like to join, or who might be invited.</summary>
public sealed class ZVCUIGuildMemberSlotRequest : Component
{
    long m_UserUid;
    string m_UserName = "";

    public ZVCUISlotProfile m_slot = null!;
    public Label m_lbLevel = null!;
    public Label m_lbName = null!;
    public Label m_lbFriendCode = null!;
    public Label m_lbLastLoginTime = null!;
    public ZVCUIComStateButton m_btnInvite = null!;
    public ZVCUIComStateButton m_btnAccept = null!;
    public ZVCUIComStateButton m_btnDenied = null!;

    public void Init()
    {
        m_slot.Init();
        ZVCUtil.SetBindFunction(m_btnInvite, () => GuildDoors.Invite(m_UserUid, m_UserName));
        ZVCUtil.SetBindFunction(m_btnAccept, () => Decide("CONFIRM", isAllow: true));
        ZVCUtil.SetBindFunction(m_btnDenied, () => Decide("REFUSE", isAllow: false));
    }

    public void SetData(FriendListData userData, GUILD_LOBBY_UI_TYPE lobbyUIType)
    {
        var person = userData.commonProfile;
        (m_UserUid, m_UserName) = (person.userUid, person.nickname ?? "");
        m_slot.SetProfiledata(person, null);
        m_lbLevel.Text = GetString("SI_DP_LEVEL_ONE_PARAM", person.level);
        m_lbName.Text = m_UserName;
        m_lbFriendCode.Text = ZVCUtilString.GetFriendCode(person.friendCode);
        m_lbLastLoginTime.Text = ZVCUtilString.GetLastTimeString(userData.lastLoginDate);
        m_btnInvite.Object.SetActive(lobbyUIType == GUILD_LOBBY_UI_TYPE.Invite);
        m_btnInvite.SetLock(GuildDoors.IsInvited(m_UserUid));
        m_btnAccept.Object.SetActive(lobbyUIType == GUILD_LOBBY_UI_TYPE.Member);
        m_btnDenied.Object.SetActive(lobbyUIType == GUILD_LOBBY_UI_TYPE.Member);
    }

    /// <param name="answer">Names the texts of the question.</param>
    void Decide(string answer, bool isAllow)
    {
        var (uid, title) = (m_UserUid, GetString($"SI_PF_CONSORTIUM_MEMBER_CONFIRM_JOIN_{answer}_POPUP_TITLE_DESC"));
        ZVCPopupOKCancel.OpenOKCancelBox(
            title,
            GetString($"SI_DP_CONSORTIUM_MEMBER_CONFIRM_JOIN_{answer}_POPUP_BODY_DESC", m_UserName),
            () => ZVCPacketSender.Send_ZVMPacket_GUILD_ACCEPT_JOIN_REQ(ZVCGuildManager.MyData.guildUid, uid, isAllow),
            null,
            title,
            bUseRed: !isAllow
        );
    }
}
