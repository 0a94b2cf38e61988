/*
 * Links the lobby to the server. TryGetRewardREQ runs after a tab is chosen or a new period begins
 * and sends one reward request at most, through the two static senders. OnRecv takes the replies
 * that the scene passes on and hands each to the tabs it concerns.
 */
using static Veltrane.Client.ZVC_GAUNTLET_LOBBY_TAB;

namespace Veltrane.Client;

// What the server is asked for when a tab opens, and who gets its replies.
public sealed partial class ZVCUIGauntletLobby
{
    /// <summary>
    /// Tabs without a case, the league's among them, send nothing.
    /// </summary>
    public static void SendWeekRewardREQ(ZVC_GAUNTLET_LOBBY_TAB tab)
    {
        switch (tab)
        {
            case NGLT_ASYNC:
                ZVCPacketSender.Send_ZVMPacket_ASYNC_PVP_RANK_WEEK_REWARD_REQ();
                break;
            case NGLT_RANK:
                ZVCPacketSender.Send_ZVMPacket_PVP_RANK_WEEK_REWARD_REQ();
                break;
        }
    }

    public static void SendSeasonRewardREQ(ZVC_GAUNTLET_LOBBY_TAB tab)
    {
        switch (tab)
        {
            case NGLT_LEAGUE:
                ZVCPacketSender.Send_ZVMPacket_LEAGUE_PVP_SEASON_REWARD_REQ();
                break;
            case NGLT_ASYNC:
                ZVCPacketSender.Send_ZVMPacket_ASYNC_PVP_RANK_SEASON_REWARD_REQ();
                break;
            case NGLT_RANK:
                ZVCPacketSender.Send_ZVMPacket_PVP_RANK_SEASON_REWARD_REQ();
                break;
        }
    }

    public void OnRecv(ISerializable reply)
    {
        switch (reply)
        {
            case ZVMPacket_PVP_RANK_LIST_ACK
            or ZVMPacket_PVP_CASTING_VOTE_UNIT_ACK
            or ZVMPacket_PVP_CASTING_VOTE_SHIP_ACK
            or ZVMPacket_PVP_CASTING_VOTE_OPERATOR_ACK
            or ZVMPacket_PVP_RANK_WEEK_REWARD_ACK
            or ZVMPacket_PVP_RANK_SEASON_REWARD_ACK:
                m_ZVCUIGauntletLobbyRank.OnRecv(reply);
                break;
            case ZVMPacket_LEAGUE_PVP_RANK_LIST_ACK or ZVMPacket_LEAGUE_PVP_WEEKLY_REWARD_ACK or ZVMPacket_LEAGUE_PVP_SEASON_REWARD_ACK:
                m_ZVCUIGauntletLobbyLeague.OnRecv(reply);
                break;
            // This reply is not bound to one mode, so the rank, league and strategy tabs all get
            // it, whichever is shown.
            case ZVMPacket_PVP_CHARGE_POINT_REFRESH_ACK:
                m_ZVCUIGauntletLobbyRank.OnRecv(reply);
                m_ZVCUIGauntletLobbyLeague.OnRecv(reply);
                UIGauntletLobbyAsync.OnRecv(reply);
                break;
            // Whatever is not named above goes to the strategy tab in use, so a new reply meant
            // for another tab needs a case of its own.
            default:
                UIGauntletLobbyAsync.OnRecv(reply);
                break;
        }
    }

    /// <summary>The reward of a week or season that has ended since the last visit. The league has no weeks to ask for.</summary>
    void TryGetRewardREQ()
    {
        var (tab, type, now) = (m_ZVC_GAUNTLET_LOBBY_TAB, GetGameType(m_ZVC_GAUNTLET_LOBBY_TAB), ZVCSynchronizedTime.GetServerUTCTime());
        var state = ZVCPVPManager.GetState(ZVCScenManager.CurrentUserData(), type);
        // Without a state for the mode, or between two seasons, there is nothing to measure a
        // reward against, and nothing is sent.
        if (state is null || ZVMPVPManager.FindSeason(type, now) is not { } season)
        {
            return;
        }

        // The week goes first, and the else keeps it to one request: where both are due, this call
        // sends only the week's.
        if (ZVCPVPManager.IsWeekRewardDue(type, state, season.Key, now))
        {
            SendWeekRewardREQ(tab);
        }
        else if (ZVCPVPManager.CanRewardSeason(state, season.Key, now) == ZVM_ERROR_CODE.NEC_OK)
        {
            SendSeasonRewardREQ(tab);
        }
    }
}
