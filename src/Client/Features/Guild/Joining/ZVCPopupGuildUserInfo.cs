using static ClientPacket.Guild.GuildMemberGrade;
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>Beside the profile of a member: what he does for the guild, and what the player's grade allows to do about him.</summary>
public sealed class ZVCPopupGuildUserInfo : Component
{
    bool m_bGradeUp = true;
    string m_TargetUserName = "";
    long m_TargetUserUid;

    public Image m_imgState = null!;
    public Label m_lbState = null!;
    public Label m_lbWeeklyPoint = null!;
    public Label m_lbTotalPoint = null!;
    public SceneObject m_objCheckAttendance = null!;
    public ZVCUIComStateButton m_btnChangeGrade = null!;
    public Label m_lbChangeGrade = null!;
    public ZVCUIComStateButton m_btnGiveMaster = null!;
    public ZVCUIComStateButton m_btnExit = null!;
    public ZVCUIComStateButton m_btnBan = null!;
    public ZVCUIComStateButton m_btnChat = null!;

    static long GuildUid => ZVCGuildManager.MyData.guildUid;

    public void InitUI()
    {
        m_btnChat.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_btnChangeGrade, OnClickChangeGrade);
        ZVCUtil.SetBindFunction(m_btnGiveMaster, OnClickGiveMaster);
        ZVCUtil.SetBindFunction(m_btnExit, OnClickExit);
        ZVCUtil.SetBindFunction(m_btnBan, OnClickBan);
        ZVCUtil.SetBindFunction(m_btnChat, OnClickChat);
    }

    /// <summary>Nothing is shown of somebody who is not in the player's guild, or no longer.</summary>
    public void SetData(ZVMUserProfileData profile)
    {
        var person = profile.commonProfile;
        (m_TargetUserName, m_TargetUserUid) = (person.nickname ?? "", person.userUid);
        var (me, member) = (ZVCGuildManager.Me, ZVCGuildManager.FindMember(m_TargetUserUid));
        Object.SetActive(me is not null && member is not null);
        if (me is null || member is null)
        {
            return;
        }

        m_lbState.Text = ZVCUtilString.GetLastTimeString(member.lastOnlineTime);
        m_imgState.Color = ZVCUIGuildMemberSlotNormal.ColorOfAbsence(member.lastOnlineTime);
        m_lbWeeklyPoint.Text = $"{member.weeklyContributionPoint:N0}";
        m_lbTotalPoint.Text = $"{member.totalContributionPoint:N0}";
        m_objCheckAttendance.SetActive(member.HasAttendanceData(ServiceTime.Recent));
        var isMe = me == member;
        m_btnChangeGrade.Object.SetActive(me.grade == Master && !isMe);
        m_btnGiveMaster.Object.SetActive(me.grade == Master && member.grade == Staff);
        m_btnBan.Object.SetActive(me.grade != Member && me.grade < member.grade);
        m_btnExit.Object.SetActive(isMe && me.grade != Master);
        m_btnChat.Object.SetActive(!isMe);
        m_btnChat.SetLock(ZVCFriendManager.IsBlockedUser(person.friendCode));
        m_bGradeUp = member.grade == Member;
        m_lbChangeGrade.Text = GetString(m_bGradeUp ? "SI_PF_CONSORTIUM_MEMBER_GRADE_UP" : "SI_PF_CONSORTIUM_MEMBER_GRADE_DOWN");
    }

    /// <summary>Closes the profile, which would hide the box with the answer.</summary>
    static void CloseProfile() => ZVCPopupFriendInfo.CheckInstanceAndClose();

    void OnClickChangeGrade()
    {
        var (uid, way, grade) = (m_TargetUserUid, m_bGradeUp ? "UP" : "DOWN", m_bGradeUp ? Staff : Member);
        ZVCPopupOKCancel.OpenOKCancelBox(
            GetString($"SI_PF_CONSORTIUM_MEMBER_GRADE_{way}"),
            GetString($"SI_DP_CONSORTIUM_MEMBER_GRADE_{way}_CONFIRM_POPUP_BODY_DESC", m_TargetUserName),
            () =>
            {
                CloseProfile();
                ZVCPacketSender.Send_ZVMPacket_GUILD_SET_MEMBER_GRADE_REQ(GuildUid, uid, grade);
            }
        );
    }

    void OnClickGiveMaster()
    {
        var uid = m_TargetUserUid;
        ZVCPopupOKCancel.OpenOKCancelBox(
            GetString("SI_PF_CONSORTIUM_MEMBER_GRADE_HANDOVER_CONFIRM_POPUP_TITLE_DESC"),
            GetString("SI_DP_CONSORTIUM_MEMBER_GRADE_HANDOVER_CONFIRM_POPUP_BODY_DESC", m_TargetUserName),
            () =>
            {
                CloseProfile();
                ZVCPacketSender.Send_ZVMPacket_GUILD_MASTER_SPECIFIED_MIGRATION_REQ(GuildUid, uid);
            },
            null,
            "",
            bUseRed: true
        );
    }

    void OnClickBan()
    {
        var uid = m_TargetUserUid;
        ZVCPopupGuildKick.Instance?.Open(
            m_TargetUserName,
            reason =>
            {
                CloseProfile();
                ZVCPacketSender.Send_ZVMPacket_GUILD_BAN_REQ(GuildUid, uid, reason);
            }
        );
    }

    static void OnClickExit() =>
        ZVCPopupOKCancel.OpenOKCancelBoxbyStringID(
            "SI_PF_CONSORTIUM_MEMBER_EXIT_CONFIRM_POPUP_TITLE_DESC",
            "SI_PF_CONSORTIUM_MEMBER_EXIT_CONFIRM_POPUP_BODY_DESC",
            static () => ZVCPacketSender.Send_ZVMPacket_GUILD_EXIT_REQ(GuildUid)
        );

    void OnClickChat()
    {
        if (ZVCGuildManager.IsGuildMemberByUID(m_TargetUserUid))
        {
            ZVCPopupFriendInfo.OpenChat(m_TargetUserUid, m_btnChat.m_bLock);
        }
    }
}
