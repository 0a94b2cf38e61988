namespace Veltrane.Client;

/// <summary>Lets the player give a unit one to five stars.</summary>
[ScreenLayout("ab_ui_zvm_ui_unit_review", "ZVM_UI_UNIT_REVIEW_POPUP_AVG_SCORE_UPLOAD", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupUnitReviewScore : Popup<ZVCPopupUnitReviewScore>
{
    const int MAX_VOTED_COUNT = 9999;

    OnVoteScore? dOnVoteScore;
    int m_nLastVotedScore;
    int m_selectedScore;

    public Label m_lbCount = null!;

    /// <summary>Stars, lit up to the chosen score.</summary>
    public List<ZVCUIComStateButton> m_lstScore = [];
    public ZVCUIComStateButton m_btnOk = null!;
    public ZVCUIComStateButton m_btnCancel = null!;

    public delegate void OnVoteScore(int score);

    /// <param name="onVote">Is only told of a score that differs from the player's last.</param>
    public void OpenUI(ZVMUnitReviewScoreData score, OnVoteScore onVote)
    {
        (dOnVoteScore, m_nLastVotedScore) = (onVote, score.myScore);
        var key =
            score.votedCount > MAX_VOTED_COUNT ? "SI_DP_UNIT_REVIEW_SCORE_VOTE_PLUS_ONE_PARAM" : "SI_DP_UNIT_REVIEW_SCORE_VOTE_ONE_PARAM";
        m_lbCount.Text = ZVCStringTable.GetString(key, score.votedCount);
        UIOpened();
        Choose(Math.Clamp((int)score.myScore, 1, m_lstScore.Count));
    }

    protected override void InitUI()
    {
        foreach (var (place, star) in m_lstScore.Index())
        {
            Bind(star, () => Choose(place + 1));
        }

        Bind(
            m_btnOk,
            () => CloseThen(m_selectedScore == m_nLastVotedScore ? null : () => dOnVoteScore?.Invoke(m_selectedScore)),
            HotkeyEventType.Confirm
        );
        Bind(m_btnCancel, Close);
    }

    void Choose(int score)
    {
        m_selectedScore = score;
        foreach (var (place, star) in m_lstScore.Index())
        {
            star.GetComponent<Image>()?.Color = place < score ? Palette.Gold : Palette.Line;
        }
    }
}
