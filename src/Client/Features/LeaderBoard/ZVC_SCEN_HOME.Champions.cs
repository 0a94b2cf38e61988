using System.Collections;
using System.Globalization;

namespace Veltrane.Client;

// Once a week, home shows the league's best three.
public sealed partial class ZVC_SCEN_HOME
{
    ZVCPopupTopPlayer? m_PopupTopPlayer;
    bool m_bWaitGauntletLeagueTopAck;

    /// <summary>Remembers on this device that the champions have been shown.</summary>
    public static void RememberChampions(DateTime seen) =>
        StoredSettings.Store.SetString(ZVCPVPManager.GetLeagueTop3Key(), seen.Ticks.ToString(CultureInfo.InvariantCulture));

    /// <summary>None: the league could not tell, and home goes on.</summary>
    public void ShowChampions(List<ZVMUserProfileData>? champions)
    {
        m_bWaitGauntletLeagueTopAck = false;
        if (champions is not [var first, ..] || !ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_LEAGUE_MODE))
        {
            return;
        }

        if (m_PopupTopPlayer is null or { IsDestroyed: true })
        {
            m_PopupTopPlayer = ZVCPopupTopPlayer.OpenInstance("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_POPUP_LEAGUE_TOP3");
        }

        m_PopupTopPlayer?.Open(
            "",
            ZVCStringTable.GetString("SI_PF_LEAGUEMATCH_CHAMPION"),
            ZVCStringTable.GetString("SI_PF_LEAGUEMATCH"),
            null,
            LeaderBoardSlotData.MakeSlotDataList(LeaderBoardType.BT_PVP_LEAGUE_TOP, champions),
            first.emblems,
            0,
            null
        );
    }

    /// <summary>Whoever cannot enter the arena yet hears nothing of its champions.</summary>
    static bool AreChampionsDue(DateTime now) =>
        ZVCContentManager.IsContentsUnlocked(ContentsType.PVP)
        && ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_LEAGUE_MODE)
        && !(
            long.TryParse(
                StoredSettings.Store.GetString(ZVCPVPManager.GetLeagueTop3Key()),
                NumberStyles.Integer,
                CultureInfo.InvariantCulture,
                out var ticks
            )
            && ticks >= ZVMTime.GetResetTime(now, ZVMTime.TimePeriod.Week).Ticks
        );

    IEnumerator CheckGauntletLeagueTopPlayers()
    {
        var now = ZVCSynchronizedTime.GetServerUTCTime();
        if (!AreChampionsDue(now))
        {
            yield break;
        }

        Log.Debug("Home Process : Gauntlet Top3 Check");
        RememberChampions(now);
        m_bWaitGauntletLeagueTopAck = true;
        ZVCPacketSender.Send_ZVMPacket_LEAGUE_PVP_WEEKLY_RANKER_REQ();
        while (m_bWaitGauntletLeagueTopAck || m_PopupTopPlayer is { IsDestroyed: false, IsOpen: true })
        {
            yield return null;
        }
    }
}
