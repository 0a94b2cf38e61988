namespace Veltrane.Client;

// Each of the two orders loads its pages as the player scrolls to its end.
public sealed partial class ZVCUIUnitReview
{
    ReviewPages byNew = new([]);
    ReviewPages byLike = new([]);
    List<ZVMUnitReviewCommentData> m_lstBestCommentData = [];
    bool m_bSortByLike;
    bool m_bMyReviewExist;

    public LoopingList m_LoopScroll = null!;
    public ZVCUIUnitReviewSlot m_pfbReviewSlot = null!;
    public Label m_lbReviewCount = null!;

    /// <summary>The button of the present order is shown, and leads to the other.</summary>
    public ZVCUIComStateButton m_btnSortByDate = null!;
    public ZVCUIComStateButton m_btnSortByVoted = null!;

    ReviewPages Pages => m_bSortByLike ? byLike : byNew;

    public void RecvCommentList(List<ZVMUnitReviewCommentData> commentDataList)
    {
        Pages.Add(commentDataList);
        RefreshUI();
    }

    /// <param name="myReview">None after a deletion.</param>
    public void RecvMyCommentChanged(ZVMUnitReviewCommentData? myReview)
    {
        // The old comment is gone, even if it was one of the best.
        m_lstBestCommentData.RemoveAll(static comment => comment.userUID == ZVCScenManager.CurrentUserData()?.m_UserUID);
        StartLists(myReview);
        RequestNextPage();
    }

    public void RecvCommentVote(int unitID, ZVMUnitReviewCommentData commentData)
    {
        foreach (
            var comment in byNew
                .Comments.Concat(byLike.Comments)
                .Where(comment => unitID == m_nUnitID && comment.commentUID == commentData.commentUID)
        )
        {
            (comment.votedCount, comment.isVoted) = (commentData.votedCount, commentData.isVoted);
        }

        RefreshUI();
    }

    public void RefreshUI()
    {
        m_btnSortByDate.Object.SetActive(!m_bSortByLike);
        m_btnSortByVoted.Object.SetActive(m_bSortByLike);
        m_lbReviewCount.Text = CountText(Pages.Comments.Count);
        m_LoopScroll.TotalCount = Pages.Comments.Count;
        m_LoopScroll.Refresh();
    }

    void InitList()
    {
        _ = new CellPool<ZVCUIUnitReviewSlot>(m_LoopScroll, m_pfbReviewSlot, FillCell, static slot => slot.Init());
        ZVCUtil.SetScrollHotKey(m_LoopScroll, this);
        ZVCUtil.SetBindFunction(m_btnSortByDate, () => SetOrder(byLikes: true));
        ZVCUtil.SetBindFunction(m_btnSortByVoted, () => SetOrder(byLikes: false));
    }

    void StartLists(ZVMUnitReviewCommentData? own)
    {
        m_bMyReviewExist = own is not null;
        List<ZVMUnitReviewCommentData> pinned = own is null ? m_lstBestCommentData : [own, .. m_lstBestCommentData];
        (byNew, byLike, m_input.Text) = (new(pinned), new(pinned), "");
        ShowInputCount();
        RefreshUI();
        m_LoopScroll.JumpTo(0);
    }

    void SetOrder(bool byLikes)
    {
        m_bSortByLike = byLikes;
        RefreshUI();
        m_LoopScroll.JumpTo(0);
        if (Pages.LoadedPages == 0)
        {
            RequestNextPage();
        }
    }

    /// <summary>The sender drops a request while another is under way, so no page is asked for twice.</summary>
    void RequestNextPage() => ZVCPacketSender.Send_ZVMPacket_UNIT_REVIEW_COMMENT_LIST_REQ(m_nUnitID, Pages.LoadedPages + 1, m_bSortByLike);

    void FillCell(ZVCUIUnitReviewSlot slot, int idx)
    {
        var comment = Pages.Comments[idx];
        slot.SetData(comment, m_nUnitID, m_lstBestCommentData.Exists(best => best.commentUID == comment.commentUID));
        if (idx == Pages.Comments.Count - 1 && Pages is { LoadedPages: > 0, IsComplete: false })
        {
            RequestNextPage();
        }
    }
}
