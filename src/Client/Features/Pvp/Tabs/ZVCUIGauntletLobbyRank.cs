namespace Veltrane.Client;

/// <summary>The tab of ranked matches: who is best, how the own season goes, and the way into a match.</summary>
public sealed class ZVCUIGauntletLobbyRank : GauntletTab
{
    /// <summary>The next defeat costs the tier. Set by the last match, and told once.</summary>
    static bool m_bAlertDemotion;

    readonly FrameTimer everySecond = new(isDueAtOnce: true);
    bool m_bFirstOpen = true;

    public GauntletRanking m_Ranking = null!;
    public Label m_lbRemainTime = null!;
    public ZVCUIGauntletLobbyRightSideRank m_RightSide = null!;

    public static void SetAlertDemotion(bool isAtStake) => m_bAlertDemotion = isAtStake;

    public override void Init()
    {
        m_Ranking.Init(ZVM_GAME_TYPE.NGT_PVP_RANK, ZVCPacketSender.Send_ZVMPacket_PVP_RANK_LIST_REQ);
        m_Ranking.Changed = kind =>
        {
            m_RANK_TYPE = kind;
            ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.SetLatestRANK_TYPE(kind);
        };
        m_RightSide.InitUI();
    }

    public override void SetUI()
    {
        if (m_bAlertDemotion)
        {
            Prompts.WarnText(ZVCUtilString.GET_STRING_GAUNTLET_DEMOTE_WARNING, null);
            m_bAlertDemotion = false;
        }

        m_RightSide.UpdateNowSeasonPVPInfoUI(ZVM_GAME_TYPE.NGT_PVP_RANK);
        if (m_bFirstOpen)
        {
            m_bFirstOpen = false;
            m_Ranking.Forget();
        }

        m_Ranking.Open(m_RANK_TYPE);
        RefreshClock();
        ZVCTutorialManager.TutorialRequired(TutorialPoint.GauntletLobbyRank);
    }

    public override void Close() => m_bFirstOpen = true;

    public override void OnRecv(ISerializable reply)
    {
        switch (reply)
        {
            case ZVMPacket_PVP_RANK_LIST_ACK list:
                m_Ranking.Take(list.rankType, list.userProfileDataList);
                break;
            case ZVMPacket_PVP_CHARGE_POINT_REFRESH_ACK:
                m_RightSide.m_Points.UpdateRankPVPPointUI();
                break;
            case ZVMPacket_PVP_RANK_WEEK_REWARD_ACK or ZVMPacket_PVP_RANK_SEASON_REWARD_ACK:
                m_RightSide.UpdateNowSeasonPVPInfoUI(ZVM_GAME_TYPE.NGT_PVP_RANK);
                m_Ranking.AskAgain();
                break;
            // TODO(ZVCPopupGauntletCastingBan): the replies to votes put out the dot of its button
        }
    }

    protected override void OnFrame()
    {
        if (everySecond.IsDue())
        {
            RefreshClock();
        }
    }

    void RefreshClock()
    {
        m_RightSide.UpdateReadyButton();
        if (ZVMPVPManager.FindSeason(ZVM_GAME_TYPE.NGT_PVP_RANK, ZVCSynchronizedTime.GetServerUTCTime()) is { } season)
        {
            m_lbRemainTime.Text = GauntletClock.TimeLeft(season);
        }
    }
}
