namespace Veltrane.Client;

/// <summary>The tab of ranked matches.</summary>
public sealed class ZVCUIGauntletLobbyRank : GauntletLadderTab
{
    static bool m_bAlertDemotion;

    protected override ZVM_GAME_TYPE Type => ZVM_GAME_TYPE.NGT_PVP_RANK;

    protected override TutorialPoint Lesson => TutorialPoint.GauntletLobbyRank;

    public static void SetAlertDemotion(bool isAtStake) => m_bAlertDemotion = isAtStake;

    public override void Close()
    {
        base.Close();
        ZVCPopupGauntletBanList.CheckInstanceAndClose();
        ZVCPopupGauntletBanListV2.CheckInstanceAndClose();
        ZVCPopupGauntletCastingBan.CheckInstanceAndClose();
    }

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
                BeginAnew();
                break;
            case ZVMPacket_PVP_CASTING_VOTE_UNIT_ACK or ZVMPacket_PVP_CASTING_VOTE_SHIP_ACK or ZVMPacket_PVP_CASTING_VOTE_OPERATOR_ACK:
                m_RightSide.UpdateNowSeasonPVPInfoUI(Type);
                break;
        }
    }

    protected override void AskForList(RANK_TYPE kind, bool all) => ZVCPacketSender.Send_ZVMPacket_PVP_RANK_LIST_REQ(kind, all);

    protected override bool TakeDemotionAlert()
    {
        var isAtStake = m_bAlertDemotion;
        m_bAlertDemotion = false;
        return isAtStake;
    }

    protected override string TimeLeft(PvpSeason season) => GauntletClock.TimeLeft(season);
}
