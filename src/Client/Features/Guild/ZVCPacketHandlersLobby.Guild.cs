namespace Veltrane.Client;

// What the guild tells its members, and what master and staff have decided. After that the guild's whole record comes as a notice.
public static partial class ZVCPacketHandlersLobby
{
    const string GuildNews = "SI_PF_CONSORTIUM_OVERLAY_MESSAGE_HEAD_DESC";

    public static void OnRecv(ZVMPacket_GUILD_DATA_UPDATED_NOT sPacket) => ZVCGuildManager.SetMyGuildData(sPacket.guildData);

    public static void OnRecv(ZVMPacket_GUILD_USER_PROFILE_UPDATED_NOT sPacket) =>
        ZVCGuildManager.ChangeGuildMemberData(sPacket.commonProfile, sPacket.lastOnlineTime);

    public static void OnRecv(ZVMPacket_GUILD_BAN_NOT sPacket)
    {
        LeaveGuild(default);
        ZVCChatManager.ResetGuildMemberChatList();
        TellGuild(
            "SI_DP_CONSORTIUM_MEMBER_FORCE_EXIT_TOAST_MESSAGE_TITLE_DESC",
            "SI_DP_CONSORTIUM_MEMBER_FORCE_EXIT_INFORMATION_POPUP_BODY_DESC",
            isGood: false
        );
    }

    public static void OnRecv(ZVMPacket_GUILD_DELETED_NOT sPacket) => LeaveGuild(default);

    public static void OnRecv(ZVMPacket_GUILD_LEVEL_UP_NOT sPacket) =>
        TellGuild(GuildNews, "SI_DP_CONSORTIUM_OVERLAY_MESSAGE_BODY_LEVEL_UP", isGood: true, GuildName, sPacket.guildLevel);

    public static void OnRecv(ZVMPacket_GUILD_MEMBER_GRADE_UPDATED_NOT sPacket)
    {
        var isPromoted = sPacket.gradeAfter < sPacket.gradeBefore;
        TellGuild(
            "SI_DP_CONSORTIUM_MEMBER_CHANGE_PERMISSION_TOAST_MESSAGE_TITLE_DESC",
            isPromoted
                ? "SI_DP_CONSORTIUM_MEMBER_GRADE_UP_INFORMATION_POPUP_BODY_DESC"
                : "SI_DP_CONSORTIUM_MEMBER_FRADE_DOWN_INFORMATION_POPUP_BODY_DESC",
            isPromoted,
            GuildName
        );
    }

    public static void OnRecv(ZVMPacket_GUILD_MASTER_SPECIFIED_MIGRATION_NOT sPacket) =>
        TellGuild(
            "SI_DP_CONSORTIUM_MEMBER_CHANGE_MASTER_TOAST_MESSAGE_TITLE_DESC",
            "SI_DP_CONSORTIUM_MEMBER_GRADE_HANDOVER_INFORMATION_POPUP_BODY_DESC",
            isGood: true,
            GuildName
        );

    public static void OnRecv(ZVMPacket_GUILD_UPDATE_NOTICE_NOT sPacket) =>
        TellGuild(
            "SI_PF_CONSORTIUM_LOBBY_INFORMATION_CHANGE_OVERLAY_TITLE_TEXT",
            "SI_PF_CONSORTIUM_LOBBY_INFORMATION_CHANGE_OVERLAY_BODY_TEXT",
            isGood: true
        );

    public static void OnRecv(ZVMPacket_GUILD_CLOSE_ACK sPacket) =>
        Confirm(
            sPacket.errorCode,
            "SI_PF_CONSORTIUM_OPTION_DISMANTLE_POPUP_TITLE_DESC",
            "SI_PF_CONSORTIUM_OPTION_DISMANTLE_POPUP_CONFIRM_DESC"
        );

    public static void OnRecv(ZVMPacket_GUILD_CLOSE_CANCEL_ACK sPacket) =>
        Confirm(
            sPacket.errorCode,
            "SI_PF_CONSORTIUM_OPTION_DISMANTLE_CANCEL_POPUP_TITLE_DESC",
            "SI_PF_CONSORTIUM_OPTION_DISMANTLE_CANCEL_POPUP_CONFIRM_DESC"
        );

    public static void OnRecv(ZVMPacket_GUILD_MASTER_MIGRATION_ACK sPacket) =>
        Confirm(
            sPacket.errorCode,
            "SI_PF_CONSORTIUM_OPTION_DISMANTLE_HANDOVER_CONFIRM_POPUP_TITLE_DESC",
            "SI_PF_CONSORTIUM_OPTION_DISMANTLE_HANDOVER_CONFIRM_POPUP_BODY_DESC"
        );

    public static void OnRecv(ZVMPacket_GUILD_SET_MEMBER_GRADE_ACK sPacket) => CheckOverProfile(sPacket.errorCode);

    public static void OnRecv(ZVMPacket_GUILD_BAN_ACK sPacket) => CheckOverProfile(sPacket.errorCode);

    public static void OnRecv(ZVMPacket_GUILD_MASTER_SPECIFIED_MIGRATION_ACK sPacket) => CheckOverProfile(sPacket.errorCode);

    public static void OnRecv(ZVMPacket_GUILD_ACCEPT_JOIN_ACK sPacket) => Check(sPacket.errorCode);

    public static void OnRecv(ZVMPacket_GUILD_CANCEL_INVITE_ACK sPacket) => Check(sPacket.errorCode);

    public static void OnRecv(ZVMPacket_GUILD_UPDATE_DATA_ACK sPacket) => Check(sPacket.errorCode);

    public static void OnRecv(ZVMPacket_GUILD_UPDATE_NOTICE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCGuildManager.SetLastNoticeChangedTimeUTC(ZVCSynchronizedTime.GetServerUTCTime());
        }
    }

    public static void OnRecv(ZVMPacket_GUILD_UPDATE_MEMBER_GREETING_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            Prompts.Report("SI_PF_CONSORTIUM_MEMBER_INTRODUCE_WRITE_SUCCESS_TOAST_MESSAGE_TEXT");
        }
    }

    public static void OnRecv(ZVMPacket_GUILD_INVITE_ACK sPacket) =>
        Confirm(sPacket.errorCode, "SI_PF_CONSORTIUM_POPUP_INVITE_TITLE", "SI_PF_CONSORTIUM_INVITE_SEND_SUCCESS_BODY_DESC");

    public static void OnRecv(ZVMPacket_GUILD_RECOMMEND_INVITE_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVC_SCEN_GUILD_LOBBY.Current?.OnRecv(sPacket.list);
        }
    }

    static string GuildName => ZVCGuildManager.MyGuildData?.name ?? "";

    static void LeaveGuild(DateTime joinDisableTime)
    {
        ZVCGuildManager.SetMyData(new() { guildJoinDisableTime = joinDisableTime });
        ZVCGuildManager.SetMyGuildData(null);
        ZVCGuildCoopManager.ResetGuildCoopState();
    }

    static void TellGuild(string title, string text, bool isGood, params object[] arguments) =>
        ZVCPopupMessageGuild.Instance?.Open(ZVCStringTable.GetString(title), ZVCStringTable.GetString(text, arguments), isGood);

    static void Confirm(ZVM_ERROR_CODE errorCode, string title, string text)
    {
        if (Check(errorCode))
        {
            ZVCPopupOKCancel.OpenOKBox(ZVCStringTable.GetString(title), ZVCStringTable.GetString(text));
        }
    }

    /// <summary>Closes the profile, which would hide the box that tells why.</summary>
    static void CheckOverProfile(ZVM_ERROR_CODE errorCode)
    {
        if (errorCode != ZVM_ERROR_CODE.NEC_OK)
        {
            ZVCPopupFriendInfo.CheckInstanceAndClose();
        }

        Check(errorCode);
    }
}
