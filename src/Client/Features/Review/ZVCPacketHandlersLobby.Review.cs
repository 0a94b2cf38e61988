namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_UNIT_REVIEW_COMMENT_AND_SCORE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            FilterReviews([
                .. sPacket.bestUnitReviewCommentDataList,
                .. sPacket.unitReviewCommentDataList,
                sPacket.myUnitReviewCommentData,
            ]);
            ZVCUIUnitReview.OpenedInstance?.RecvReviewData(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_UNIT_REVIEW_COMMENT_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            FilterReviews(sPacket.unitReviewCommentDataList);
            ZVCUIUnitReview.OpenedInstance?.RecvCommentList(sPacket.unitReviewCommentDataList);
        }
    }

    public static void OnRecv(ZVMPacket_UNIT_REVIEW_COMMENT_WRITE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            FilterReviews([sPacket.myUnitReviewCommentData]);
            ZVCUIUnitReview.OpenedInstance?.RecvMyCommentChanged(sPacket.myUnitReviewCommentData);
        }
    }

    public static void OnRecv(ZVMPacket_UNIT_REVIEW_COMMENT_DELETE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCUIUnitReview.OpenedInstance?.RecvMyCommentChanged(null);
        }
    }

    public static void OnRecv(ZVMPacket_UNIT_REVIEW_COMMENT_VOTE_ACK sPacket) =>
        OnReviewVoted(sPacket.errorCode, sPacket.unitID, sPacket.unitReviewCommentData);

    public static void OnRecv(ZVMPacket_UNIT_REVIEW_COMMENT_VOTE_CANCEL_ACK sPacket) =>
        OnReviewVoted(sPacket.errorCode, sPacket.unitID, sPacket.unitReviewCommentData);

    public static void OnRecv(ZVMPacket_UNIT_REVIEW_SCORE_VOTE_ACK sPacket)
    {
        if (sPacket.errorCode == ZVM_ERROR_CODE.NEC_FAIL_UNIT_REVIEW_SCORE_INTERVAL_HAS_NOT_ELAPSED)
        {
            ZVMPopUpBox.CloseWaitBox();
            ZVCPopupMessageManager.AddPopupMessage(sPacket.errorCode);
        }
        else if (Check(sPacket.errorCode))
        {
            ZVCUIUnitReview.OpenedInstance?.RecvScoreVoteAck(sPacket.unitID, sPacket.unitReviewScoreData);
        }
    }

    public static void OnRecv(ZVMPacket_UNIT_REVIEW_USER_BAN_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCUnitReviewManager.AddBanList(sPacket.targetUserUid);
            ZVCUIUnitReview.OpenedInstance?.RefreshUI();
        }
    }

    public static void OnRecv(ZVMPacket_UNIT_REVIEW_USER_BAN_CANCEL_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCUnitReviewManager.RemoveBanList(sPacket.targetUserUid);
            ZVCUIUnitReview.OpenedInstance?.RefreshUI();
        }
    }

    public static void OnRecv(ZVMPacket_UNIT_REVIEW_USER_BAN_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCUnitReviewManager.m_bReceivedUnitReviewBanList = true;
            ZVCUnitReviewManager.SetBanList(sPacket.banishList);
            ZVCUIUnitReview.OpenedInstance?.OnRecvBanList();
        }
    }

    public static void OnRecv(ZVMPacket_UNIT_REVIEW_TAG_VOTE_ACK sPacket)
    {
        if (OnTagVoted(sPacket.errorCode, sPacket.unitID, sPacket.unitReviewTagData))
        {
            ZVCUICollectionUnitInfo.OpenedInstance?.OnRecvReviewTagVoteAck(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_UNIT_REVIEW_TAG_VOTE_CANCEL_ACK sPacket)
    {
        if (OnTagVoted(sPacket.errorCode, sPacket.unitID, sPacket.unitReviewTagData))
        {
            ZVCUICollectionUnitInfo.OpenedInstance?.OnRecvReviewTagVoteCancelAck(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_UNIT_REVIEW_TAG_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCUICollectionUnitInfo.OpenedInstance?.OnRecvReviewTagListAck(sPacket);
        }
    }

    static void FilterReviews(List<ZVMUnitReviewCommentData> comments) =>
        comments.ForEach(static comment => comment.content = ZVCFilterManager.CheckBadChat(ZVCUtilString.GetWrittenText(comment.content)));

    static void OnReviewVoted(ZVM_ERROR_CODE errorCode, int unitID, ZVMUnitReviewCommentData comment)
    {
        if (errorCode == ZVM_ERROR_CODE.NEC_FAIL_UNIT_REVIEW_COMMENT_NOT_EXIST)
        {
            ZVMPopUpBox.CloseWaitBox();
            Prompts.Say("SI_DP_REVIEW_IS_ALREADY_DELETE");
        }
        else if (Check(errorCode))
        {
            ZVCUIUnitReview.OpenedInstance?.RecvCommentVote(unitID, comment);
        }
    }

    static bool OnTagVoted(ZVM_ERROR_CODE errorCode, int unitID, ZVMUnitReviewTagData tag)
    {
        var isGood = Check(errorCode);
        if (isGood)
        {
            ZVCCollectionManager.SetVote(unitID, tag.tagType, tag.votedCount, tag.isVoted);
        }

        return isGood;
    }
}
