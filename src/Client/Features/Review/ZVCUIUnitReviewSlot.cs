using static Veltrane.Client.ZVCPacketSender;
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>One comment. The player can like it, and delete their own or block the author of another.</summary>
public sealed class ZVCUIUnitReviewSlot : Component
{
    ZVMUnitReviewCommentData comment = new();
    int m_nUnitID;

    public Label m_lbUserLevel = null!;
    public Label m_lbUserName = null!;
    public SceneObject m_objUserBest = null!;
    public SceneObject m_objMyReviewTag = null!;
    public Label m_lbUserDate = null!;
    public ZVCUIComStateButton m_btnDelete = null!;
    public Label m_lbDelete = null!;
    public ZVCUIComToggle m_tglUserLike = null!;
    public Label m_lbUserLikeCount = null!;
    public Label m_lbDesc = null!;

    bool IsMyReview => comment.userUID == ZVCScenManager.CurrentUserData()?.m_UserUID;

    bool IsBannedUser => ZVCUnitReviewManager.IsBannedUser(comment.userUID);

    public void Init()
    {
        m_tglUserLike.OnValueChanged.Add(OnLikeChanged);
        ZVCUtil.SetBindFunction(m_btnDelete, OnClickDelete);
    }

    public void SetData(ZVMUnitReviewCommentData commentData, int unitID, bool bBest)
    {
        (comment, m_nUnitID) = (commentData, unitID);
        m_lbUserLevel.Text = GetString("SI_DP_LEVEL_ONE_PARAM", comment.level);
        m_lbUserName.Text = comment.nickName ?? "";
        m_lbUserLevel.Color = m_lbUserName.Color = IsMyReview ? Palette.Gold : Palette.Info;
        m_objUserBest.SetActive(bBest);
        m_objMyReviewTag.SetActive(IsMyReview);
        m_lbUserDate.Text = ZVCUtilString.GetDateString(ZVMTime.UTCtoLocal(new DateTime(comment.regDate)));
        m_tglUserLike.UnLock();
        ShowLike();
        m_tglUserLike.SetLock(IsMyReview);
        m_lbUserLikeCount.Text = ZVCUIUnitReview.CountText(comment.votedCount);
        m_lbDelete.Text = GetDeleteDesc();
        m_lbDesc.Text = IsBannedUser ? GetString("SI_DP_REVIEW_BANNED_CONTENT") : comment.content ?? "";
        m_lbDesc.Color = IsBannedUser ? Palette.Muted : Palette.Text;
    }

    public string GetDeleteDesc() =>
        GetString(
            IsMyReview ? "SI_DP_POPUP_UNIT_REVIEW_DELETE"
            : IsBannedUser ? "SI_DP_REVIEW_UNBAN"
            : "SI_DP_REVIEW_BAN"
        );

    static void Ask(string key, Action then) => ZVCPopupUnitReviewDelete.Instance?.OpenUI(GetString("SI_DP_NOTICE"), GetString(key), then);

    /// <summary>The toggle follows the record, so that a refused request leaves it right.</summary>
    void ShowLike() => m_tglUserLike.Select(comment.isVoted && !IsMyReview, bForce: true, bImmediate: true);

    void OnLikeChanged(bool likes)
    {
        if (likes)
        {
            Send_ZVMPacket_UNIT_REVIEW_COMMENT_VOTE_REQ(m_nUnitID, comment.commentUID);
        }
        else
        {
            Send_ZVMPacket_UNIT_REVIEW_COMMENT_VOTE_CANCEL_REQ(m_nUnitID, comment.commentUID);
        }

        ShowLike();
    }

    void OnClickDelete()
    {
        var author = comment.userUID;
        if (IsMyReview)
        {
            Ask("SI_DP_REVIEW_DELETE", () => Send_ZVMPacket_UNIT_REVIEW_COMMENT_DELETE_REQ(m_nUnitID));
        }
        else if (IsBannedUser)
        {
            Ask("SI_DP_REVIEW_BAN_CANCEL_DESC", () => Send_ZVMPacket_UNIT_REVIEW_USER_BAN_CANCEL_REQ(author));
        }
        else
        {
            Ask("SI_DP_REVIEW_BAN_DESC", () => Send_ZVMPacket_UNIT_REVIEW_USER_BAN_REQ(author));
        }
    }
}
