/*
 * Passes each reply to the lobby's screen, if it is loaded, and then opens the popup that fits. A
 * season reply with a reward opens the reward popup, one without it the new season's alarm. The
 * battle record is the one popup held in a field, from OpenBattleRecord until ForgetRecords.
 */
namespace Veltrane.Client;

// What the server answers while the lobby runs: its screen shows it, and rewards and new seasons have popups of their own.
public sealed partial class ZVC_SCEN_GAUNTLET_LOBBY
{
    ZVCPopupGauntletBattleRecord? m_ZVCPopupGauntletBattleRecord;

    /// <summary>
    /// The property bears the name of its type; C# allows both meanings, and Instance is found on
    /// the type.
    /// </summary>
    public static ZVCPopupGauntletOutgameReward? ZVCPopupGauntletOutgameReward => ZVCPopupGauntletOutgameReward.Instance;

    public static ZVCPopupGauntletNewSeasonAlarm? ZVCPopupGauntletNewSeasonAlarm => ZVCPopupGauntletNewSeasonAlarm.Instance;

    public static void CheckZVCPopupGauntletOutgameRewardAndClose() => ZVCPopupGauntletOutgameReward.CheckInstanceAndClose();

    public static void CheckZVCPopupGauntletNewSeasonAlarmAndClose() => ZVCPopupGauntletNewSeasonAlarm.CheckInstanceAndClose();

    public void OpenBattleRecord(ZVM_GAME_TYPE gameType)
    {
        // Fetched only when the field is empty; if there is still no instance, the call does
        // nothing and the next one tries again.
        m_ZVCPopupGauntletBattleRecord ??= ZVCPopupGauntletBattleRecord.Instance;
        m_ZVCPopupGauntletBattleRecord?.Open(gameType);
    }

    public void OnRecv(ISerializable reply)
    {
        GauntletLobby?.OnRecv(reply);
        switch (reply)
        {
            case ZVMPacket_PVP_RANK_WEEK_REWARD_ACK week:
                ZVCPopupGauntletOutgameReward?.Open(true, week.rewardData, bRank: true, week.isScoreChanged);
                break;
            // The case with a reward must stand before the bare type, which would otherwise match
            // every season reply. The strategy and league cases below keep the same order.
            case ZVMPacket_PVP_RANK_SEASON_REWARD_ACK { rewardData: { } reward } season:
                ZVCPopupGauntletOutgameReward?.Open(false, reward, bRank: true, season.isScoreChanged);
                break;
            case ZVMPacket_PVP_RANK_SEASON_REWARD_ACK:
                ZVCPopupGauntletNewSeasonAlarm?.Open(bRank: true);
                break;
            case ZVMPacket_ASYNC_PVP_RANK_SEASON_REWARD_ACK { rewardData: { } reward }:
                ZVCPopupGauntletOutgameReward?.Open(false, reward, bRank: false, bChangeScore: false);
                break;
            case ZVMPacket_ASYNC_PVP_RANK_SEASON_REWARD_ACK:
                ZVCPopupGauntletNewSeasonAlarm?.Open(bRank: false);
                break;
            // A weekly league reply without a reward matches no case, so no popup opens for it.
            case ZVMPacket_LEAGUE_PVP_WEEKLY_REWARD_ACK { rewardData: { } reward }:
                ZVCPopupGauntletOutgameReward?.OpenForLeague(reward);
                break;
            case ZVMPacket_LEAGUE_PVP_SEASON_REWARD_ACK { rewardData: { } reward }:
                ZVCPopupGauntletOutgameReward?.OpenForLeague(reward);
                break;
            case ZVMPacket_LEAGUE_PVP_SEASON_REWARD_ACK:
                ZVCPopupGauntletNewSeasonAlarm?.OpenForLeague();
                break;
        }
    }

    void ForgetRecords()
    {
        ZVCUIManager.CloseInstance(m_ZVCPopupGauntletBattleRecord);
        // Cleared along with the closing, or the next OpenBattleRecord would use the closed popup
        // instead of fetching an instance.
        m_ZVCPopupGauntletBattleRecord = null;
    }
}
