using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_GUILD_CREATE_REQ(string name, GuildJoinType joinType, long badgeId, string greeting) =>
        Send(
            new ZVMPacket_GUILD_CREATE_REQ
            {
                guildName = name,
                guildJoinType = joinType,
                badgeId = badgeId,
                greeting = greeting,
            }
        );

    public static void Send_ZVMPacket_GUILD_CLOSE_REQ(long guildUid) => Send(new ZVMPacket_GUILD_CLOSE_REQ { guildUid = guildUid });

    public static void Send_ZVMPacket_GUILD_CLOSE_CANCEL_REQ(long guildUid) =>
        Send(new ZVMPacket_GUILD_CLOSE_CANCEL_REQ { guildUid = guildUid });

    public static void Send_ZVMPacket_GUILD_JOIN_REQ(long guildUid, GuildJoinType joinType) =>
        Send(new ZVMPacket_GUILD_JOIN_REQ { guildUid = guildUid, guildJoinType = joinType });

    public static void Send_ZVMPacket_GUILD_CANCEL_JOIN_REQ(long guildUid) =>
        Send(new ZVMPacket_GUILD_CANCEL_JOIN_REQ { guildUid = guildUid });

    public static void Send_ZVMPacket_GUILD_ACCEPT_JOIN_REQ(long guildUid, long userUid, bool bAllow) =>
        Send(
            new ZVMPacket_GUILD_ACCEPT_JOIN_REQ
            {
                guildUid = guildUid,
                joinUserUid = userUid,
                isAllow = bAllow,
            }
        );

    public static void Send_ZVMPacket_GUILD_EXIT_REQ(long guildUid) => Send(new ZVMPacket_GUILD_EXIT_REQ { guildUid = guildUid });

    public static void Send_ZVMPacket_GUILD_MASTER_SPECIFIED_MIGRATION_REQ(long guildUid, long targetUserUid) =>
        Send(new ZVMPacket_GUILD_MASTER_SPECIFIED_MIGRATION_REQ { guildUid = guildUid, targetUserUid = targetUserUid });

    public static void Send_ZVMPacket_GUILD_DATA_REQ(long uid) => Send(new ZVMPacket_GUILD_DATA_REQ { guildUid = uid }, NOWBT_SMALL);

    public static void Send_ZVMPacket_GUILD_INVITE_REQ(long guildUid, long userUid) =>
        Send(new ZVMPacket_GUILD_INVITE_REQ { guildUid = guildUid, userUid = userUid }, NOWBT_SMALL);

    public static void Send_ZVMPacket_GUILD_CANCEL_INVITE_REQ(long guildUid, long userUid) =>
        Send(new ZVMPacket_GUILD_CANCEL_INVITE_REQ { guildUid = guildUid, userUid = userUid }, NOWBT_SMALL);

    public static void Send_ZVMPacket_GUILD_ACCEPT_INVITE_REQ(long guildUid, bool bAllow) =>
        Send(new ZVMPacket_GUILD_ACCEPT_INVITE_REQ { guildUid = guildUid, isAllow = bAllow }, NOWBT_SMALL);

    public static void Send_ZVMPacket_GUILD_SET_MEMBER_GRADE_REQ(long guildUid, long targetUserUid, GuildMemberGrade grade) =>
        Send(
            new ZVMPacket_GUILD_SET_MEMBER_GRADE_REQ
            {
                guildUid = guildUid,
                targetUserUid = targetUserUid,
                grade = grade,
            },
            NOWBT_SMALL
        );

    public static void Send_ZVMPacket_GUILD_BAN_REQ(long guildUid, long targetUserUid, int banReason) =>
        Send(
            new ZVMPacket_GUILD_BAN_REQ
            {
                guildUid = guildUid,
                targetUserUid = targetUserUid,
                banReason = banReason,
            },
            NOWBT_SMALL
        );

    public static void Send_ZVMPacket_GUILD_MASTER_MIGRATION_REQ(long guildUid) =>
        Send(new ZVMPacket_GUILD_MASTER_MIGRATION_REQ { guildUid = guildUid }, NOWBT_SMALL);

    public static void Send_ZVMPacket_GUILD_UPDATE_DATA_REQ(long guildUid, long badgeId, string greeting, GuildJoinType guildJoinType) =>
        Send(
            new ZVMPacket_GUILD_UPDATE_DATA_REQ
            {
                guildUid = guildUid,
                badgeId = badgeId,
                greeting = greeting,
                guildJoinType = guildJoinType,
            },
            NOWBT_SMALL
        );

    public static void Send_ZVMPacket_GUILD_UPDATE_NOTICE_REQ(long guildUid, string notice) =>
        Send(new ZVMPacket_GUILD_UPDATE_NOTICE_REQ { guildUid = guildUid, notice = notice }, NOWBT_SMALL);

    public static void Send_ZVMPacket_GUILD_UPDATE_MEMBER_GREETING_REQ(long guildUid, string greeting) =>
        Send(new ZVMPacket_GUILD_UPDATE_MEMBER_GREETING_REQ { guildUid = guildUid, greeting = greeting }, NOWBT_SMALL);

    public static void Send_ZVMPacket_GUILD_ATTENDANCE_REQ(long guildUid) =>
        Send(new ZVMPacket_GUILD_ATTENDANCE_REQ { guildUid = guildUid }, NOWBT_SMALL);

    public static void Send_ZVMPacket_GUILD_RECOMMEND_INVITE_LIST_REQ(long guildUid) =>
        Send(new ZVMPacket_GUILD_RECOMMEND_INVITE_LIST_REQ { guildUid = guildUid }, NOWBT_SMALL);

    public static void Send_ZVMPacket_GUILD_SEARCH_REQ(string keyword) =>
        Send(new ZVMPacket_GUILD_SEARCH_REQ { keyword = keyword }, NOWBT_INVALID);

    public static void Send_ZVMPacket_GUILD_LIST_REQ(GuildListType listType) =>
        Send(new ZVMPacket_GUILD_LIST_REQ { guildListType = listType }, NOWBT_INVALID);

    public static void Send_ZVMPacket_GUILD_DONATION_REQ(int donationId)
    {
        if (Host.MyGuildUid is { } guildUid)
        {
            Send(new ZVMPacket_GUILD_DONATION_REQ { guildUid = guildUid, donationId = donationId });
        }
    }

    public static void Send_ZVMPacket_GUILD_BUY_BUFF_REQ(int welfareId)
    {
        if (Host.MyGuildUid is { } guildUid)
        {
            Send(new ZVMPacket_GUILD_BUY_BUFF_REQ { guildUid = guildUid, welfareId = welfareId });
        }
    }

    public static void Send_ZVMPacket_GUILD_BUY_WELFARE_POINT_REQ(int buyCount)
    {
        if (Host.MyGuildUid is { } guildUid)
        {
            Send(new ZVMPacket_GUILD_BUY_WELFARE_POINT_REQ { guildUid = guildUid, buyCount = buyCount });
        }
    }
}
