using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    static void KeepMatch(ZVMUserData user, ZVM_GAME_TYPE gameType, ZVMPVPResultDataForClient result)
    {
        if (gameType is NGT_PVP_RANK or NGT_PVP_LEAGUE)
        {
            if (result.myInfo is { } now)
            {
                ref var standing = ref gameType == NGT_PVP_RANK ? ref user.m_PvpData : ref user.m_LeagueData;
                PvpState.SetPrevScore(standing.Score);
                standing = now;
                user.LastPvpPointChargeTimeUTC = ZVCSynchronizedTime.ToUtcTime(result.pvpPointChargeTime);
                user.m_LeagueOpen = gameType == NGT_PVP_RANK ? result.leaguePvpOpen : user.m_LeagueOpen;
            }

            user.m_InventoryData.AddItemMisc(result.pvpPoint);
            user.m_InventoryData.UpdateItemInfo(result.pvpChargePoint);
            var isAtStake = ZVCUtil.IsPVPDemotionAlert(gameType, gameType == NGT_PVP_RANK ? user.m_PvpData : user.m_LeagueData);
            if (gameType == NGT_PVP_RANK)
            {
                ZVCUIGauntletLobbyRank.SetAlertDemotion(isAtStake);
            }
            else
            {
                ZVCUIGauntletLobbyLeague.SetAlertDemotion(isAtStake);
            }
        }

        var history = gameType switch
        {
            NGT_PVP_RANK => user.m_SyncPvpHistory,
            NGT_PVP_PRIVATE => user.m_PrivatePvpHistory,
            NGT_PVP_LEAGUE => user.m_LeaguePvpHistory,
            _ => null,
        };
        if (result.history is not null)
        {
            history?.Add(result.history);
        }

        ZVCPublisherModule.Push.UpdateLocalPush(ZVC_GAME_OPTION_ALARM_GROUP.PVP_POINT_COMPLETE, bForce: true);
    }
}
