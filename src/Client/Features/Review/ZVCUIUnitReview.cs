namespace Veltrane.Client;

/// <summary>What players think of a unit: a score from 1 to 5, and one comment each.</summary>
[ScreenLayout("ab_ui_zvm_ui_unit_review", "ZVM_UI_UNIT_REVIEW", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIUnitReview : SingleScreen<ZVCUIUnitReview>
{
    const int MAX_REVIEW_COUNT = 9999;

    int m_nUnitID;
    ZVMUnitReviewScoreData m_cScoreData = new();

    public ZVCUICharacterView m_CharacterView = null!;
    public Label m_lbUnitClass = null!;
    public Label m_lbUnitTitle = null!;
    public Label m_lbUnitName = null!;
    public Label m_lbCurScore = null!;
    public Image m_imgCurScore = null!;
    public Label m_lbMyScore = null!;
    public ZVCUIComStateButton m_btnScore = null!;
    public InputField m_input = null!;
    public Label m_lbReviewInputCount = null!;
    public ZVCUIComStateButton m_btnRegistReview = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_UNIT_REVIEW");

    public static string CountText(int count) => count > MAX_REVIEW_COUNT ? $"{count}+" : $"{count}";

    public void OpenUI(int unitID)
    {
        if (!ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.UNIT_REVIEW_SYSTEM) || ZVMUnitTempletBase.Find(unitID) is not { } unit)
        {
            return;
        }

        (m_nUnitID, m_bSortByLike, m_lstBestCommentData) = (unitID, false, []);
        UIOpened();
        m_CharacterView.SetCharacterIllust(unit);
        (m_lbUnitClass.Text, m_lbUnitTitle.Text, m_lbUnitName.Text) = (
            ZVCUtilString.GetUnitStyleString(unit),
            unit.GetUnitTitle(),
            unit.GetUnitName()
        );
        SetScoreData(new());
        StartLists(null);
        if (ZVCUnitReviewManager.m_bReceivedUnitReviewBanList)
        {
            OnRecvBanList();
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_UNIT_REVIEW_USER_BAN_LIST_REQ();
        }
    }

    public void OnRecvBanList() =>
        ZVCPacketSender.Send_ZVMPacket_UNIT_REVIEW_COMMENT_AND_SCORE_REQ(m_nUnitID, 1, bOrderByVotedCount: false);

    public void RecvReviewData(ZVMPacket_UNIT_REVIEW_COMMENT_AND_SCORE_ACK sPacket)
    {
        m_lstBestCommentData = sPacket.bestUnitReviewCommentDataList;
        StartLists(sPacket.myUnitReviewCommentData is { content.Length: > 0 } own ? own : null);
        RecvCommentList(sPacket.unitReviewCommentDataList);
        SetScoreData(sPacket.unitReviewScoreData);
    }

    public void RecvScoreVoteAck(int unitID, ZVMUnitReviewScoreData scoreData)
    {
        if (unitID == m_nUnitID)
        {
            SetScoreData(scoreData);
        }
    }

    public override void CloseInternal()
    {
        m_CharacterView.CleanUp();
        Object.Hide();
    }

    protected override void InitUI()
    {
        m_CharacterView.Init();
        InitList();
        ZVCUtil.SetBindFunction(m_btnScore, OnClickScore);
        ZVCUtil.SetBindFunction(m_btnRegistReview, OnClickRegist);
        m_input.Validator = ZVCFilterManager.FilterEmojiInput;
        m_input.ValueChanged.Add(ShowInputCount);
        m_input.Submitted.Add(OnClickRegist);
    }

    void SetScoreData(ZVMUnitReviewScoreData score)
    {
        m_cScoreData = score;
        m_lbCurScore.Text = score.votedCount < 1 ? "  -  " : $"{score.avgScore:F1}";
        m_imgCurScore.FillAmount = score.avgScore / 5;
        m_lbMyScore.Text = score.myScore == 0 ? "" : ZVCStringTable.GetString("SI_PF_REVIEW_MY_SCORE_ONE_PARAM", score.myScore);
    }

    void ShowInputCount() => m_lbReviewInputCount.Text = $"{m_input.Text.Length} / {m_input.CharacterLimit}";

    void OnClickScore() =>
        ZVCPopupUnitReviewScore.Instance?.OpenUI(
            m_cScoreData,
            score => ZVCPacketSender.Send_ZVMPacket_UNIT_REVIEW_SCORE_VOTE_REQ(m_nUnitID, score)
        );

    void OnClickRegist()
    {
        if (string.IsNullOrWhiteSpace(m_input.Text))
        {
            return;
        }

        Selection.Set(null);
        if (m_bMyReviewExist)
        {
            ZVCPopupUnitReviewDelete.Instance?.OpenUI(
                ZVCStringTable.GetString("SI_DP_POPUP_UNIT_REVIEW_DELETE"),
                ZVCStringTable.GetString("SI_DP_REVIEW_DELETE_AND_WRITE"),
                Write
            );
        }
        else
        {
            Write();
        }
    }

    void Write() => ZVCPacketSender.Send_ZVMPacket_UNIT_REVIEW_COMMENT_WRITE_REQ(m_nUnitID, m_input.Text, m_bMyReviewExist);
}
