namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_UNIT_REVIEW_TAG_LIST_REQ(int unitID) =>
        Send(new ZVMPacket_UNIT_REVIEW_TAG_LIST_REQ { unitID = unitID });

    public static void Send_ZVMPacket_UNIT_REVIEW_TAG_VOTE_REQ(int unitID, short tagType) =>
        Send(new ZVMPacket_UNIT_REVIEW_TAG_VOTE_REQ { unitID = unitID, tagType = tagType });

    public static void Send_ZVMPacket_UNIT_REVIEW_TAG_VOTE_CANCEL_REQ(int unitID, short tagType) =>
        Send(new ZVMPacket_UNIT_REVIEW_TAG_VOTE_CANCEL_REQ { unitID = unitID, tagType = tagType });

    public static void Send_ZVMPacket_UNIT_REVIEW_COMMENT_AND_SCORE_REQ(int unitID, int pageNum, bool bOrderByVotedCount) =>
        SendUnlessWaiting(
            new ZVMPacket_UNIT_REVIEW_COMMENT_AND_SCORE_REQ
            {
                unitID = unitID,
                pageNumber = pageNum,
                isOrderByVotedCount = bOrderByVotedCount,
            }
        );

    public static void Send_ZVMPacket_UNIT_REVIEW_COMMENT_LIST_REQ(int unitID, int pageNum, bool bOrderByVotedCount) =>
        SendUnlessWaiting(
            new ZVMPacket_UNIT_REVIEW_COMMENT_LIST_REQ
            {
                unitID = unitID,
                pageNumber = pageNum,
                isOrderByVotedCount = bOrderByVotedCount,
            }
        );

    public static void Send_ZVMPacket_UNIT_REVIEW_COMMENT_WRITE_REQ(int unitID, string content, bool bRewrite) =>
        SendUnlessWaiting(
            new ZVMPacket_UNIT_REVIEW_COMMENT_WRITE_REQ
            {
                unitID = unitID,
                content = content,
                isRewrite = bRewrite,
            }
        );

    public static void Send_ZVMPacket_UNIT_REVIEW_COMMENT_DELETE_REQ(int unitID) =>
        SendUnlessWaiting(new ZVMPacket_UNIT_REVIEW_COMMENT_DELETE_REQ { unitID = unitID });

    public static void Send_ZVMPacket_UNIT_REVIEW_COMMENT_VOTE_REQ(int unitID, long commentUID) =>
        SendUnlessWaiting(new ZVMPacket_UNIT_REVIEW_COMMENT_VOTE_REQ { unitID = unitID, commentUID = commentUID });

    public static void Send_ZVMPacket_UNIT_REVIEW_COMMENT_VOTE_CANCEL_REQ(int unitID, long commentUID) =>
        SendUnlessWaiting(new ZVMPacket_UNIT_REVIEW_COMMENT_VOTE_CANCEL_REQ { unitID = unitID, commentUID = commentUID });

    public static void Send_ZVMPacket_UNIT_REVIEW_SCORE_VOTE_REQ(int unitID, int score) =>
        SendUnlessWaiting(new ZVMPacket_UNIT_REVIEW_SCORE_VOTE_REQ { unitID = unitID, score = score });

    public static void Send_ZVMPacket_UNIT_REVIEW_USER_BAN_REQ(long userUid) =>
        SendUnlessWaiting(new ZVMPacket_UNIT_REVIEW_USER_BAN_REQ { targetUserUid = userUid });

    public static void Send_ZVMPacket_UNIT_REVIEW_USER_BAN_CANCEL_REQ(long userUid) =>
        SendUnlessWaiting(new ZVMPacket_UNIT_REVIEW_USER_BAN_CANCEL_REQ { targetUserUid = userUid });

    public static void Send_ZVMPacket_UNIT_REVIEW_USER_BAN_LIST_REQ() => SendUnlessWaiting(new ZVMPacket_UNIT_REVIEW_USER_BAN_LIST_REQ());

    // Comments, scores and bans wait for each other, so that a page is never overtaken by an older answer.
    static void SendUnlessWaiting(ISerializable packet)
    {
        if (!Host.IsOpenedWaitBox)
        {
            Send(packet);
        }
    }
}
