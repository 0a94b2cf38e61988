namespace Veltrane.Client;

// Weeks and seasons that have ended. The popups show a standing that is put into their slots first.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_PVP_RANK_WEEK_REWARD_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || UserData is not { } user)
        {
            return;
        }

        user.m_PvpData.WeekID = sPacket.pvpData?.WeekID ?? user.m_PvpData.WeekID;
        if (sPacket.rewardData is null)
        {
            return;
        }

        user.GetReward(sPacket.rewardData);
        if (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY)
        {
            user.m_PvpData = sPacket.isScoreChanged ? sPacket.pvpData ?? user.m_PvpData : user.m_PvpData;
            ZVCPopupGauntletOutgameReward.m_ZVMPVPData = user.m_PvpData;
            ArenaLobby?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_PVP_RANK_SEASON_REWARD_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && UserData is { } user)
        {
            EndSeason(ref user.m_PvpData, sPacket.pvpData, sPacket.rewardData, sPacket.isScoreChanged ? sPacket.reducedPvpData : null);
            ShowInLobby(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_ASYNC_PVP_RANK_WEEK_REWARD_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || UserData is not { } user)
        {
            return;
        }

        user.m_AsyncData.WeekID = sPacket.weekID;
        if (sPacket.rewardData is null)
        {
            return;
        }

        user.GetReward(sPacket.rewardData);
        if (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY)
        {
            ZVCPopupGauntletOutgameReward.m_ZVMPVPData = user.m_AsyncData;
            ZVCPopupGauntletOutgameReward.Instance?.Open(true, sPacket.rewardData, bRank: false, bChangeScore: false);
        }
    }

    public static void OnRecv(ZVMPacket_ASYNC_PVP_RANK_SEASON_REWARD_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && UserData is { } user)
        {
            EndSeason(ref user.m_AsyncData, sPacket.pvpState, sPacket.rewardData, null);
            user.m_NpcData = sPacket.npcPvpData ?? user.m_NpcData;
            ShowInLobby(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_LEAGUE_PVP_SEASON_REWARD_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && UserData is { } user)
        {
            EndSeason(ref user.m_LeagueData, sPacket.pvpData, sPacket.rewardData, null);
            ShowInLobby(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_LEAGUE_PVP_WEEKLY_REWARD_ACK sPacket) => ShowInLobby(sPacket.errorCode, sPacket);

    /// <summary>The home screen waits for this reply, also for a refusal.</summary>
    public static void OnRecv(ZVMPacket_LEAGUE_PVP_WEEKLY_RANKER_ACK sPacket) =>
        ScenManager.Get_SCEN_HOME()?.ShowChampions(Check(sPacket.errorCode) ? sPacket.userProfileData : null);

    static void EndSeason(ref PvpState held, PvpState? next, ZVMRewardData? reward, PvpState? reduced)
    {
        ZVCPopupGauntletNewSeasonAlarm.m_PrevZVMPVPData = ZVCPopupGauntletOutgameReward.m_ZVMPVPData = reduced ?? held;
        held = next ?? held;
        if (reward is not null)
        {
            UserData?.GetReward(reward);
        }
    }
}
