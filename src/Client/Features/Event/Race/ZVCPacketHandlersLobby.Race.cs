/*
 * Takes in the server's race messages: the day's state is kept in static members of
 * ZVCUIEventSubUIRace, and the open page and race popup are told of it. Answers that do not pass
 * Check change none of that state.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPACKET_RACE_RESET_NOT sPacket)
    {
        ZVCUIEventSubUIRace.RaceDay = sPacket.currentRaceIndex;
        ZVCUIEventSubUIRace.RaceSummary = sPacket.summary;
        ZVCUIEvent.OpenedInstance?.RefreshUI();
    }

    public static void OnRecv(ZVMPACKET_RACE_TEAM_SELECT_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            KeepRace(sPacket.racePrivate);
            ZVCUIEventSubUIRace.OpenRace();
        }
    }

    public static void OnRecv(ZVMPACKET_RACE_START_ACK sPacket)
    {
        if (sPacket.errorCode != ZVM_ERROR_CODE.NEC_OK)
        {
            // First, because the race may close, and with it whatever lies above.
            ZVCPopupEventRace.OpenedInstance?.OnStartRefused();
        }

        if (!Check(sPacket.errorCode))
        {
            return;
        }

        // Cost and reward are booked even if the race popup has been closed meanwhile; only the
        // show is then left out.
        UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItemList);
        UserData?.GetReward(sPacket.rewardData);
        KeepRace(sPacket.racePrivate);
        ZVCPopupEventRace.OpenedInstance?.OnRecv(sPacket);
    }

    /// <summary>
    /// Without a summary there is nothing to hold the player's state, so it is dropped and the page
    /// is not refreshed.
    /// </summary>
    static void KeepRace(ZVMRacePrivate own)
    {
        if (ZVCUIEventSubUIRace.RaceSummary is { } summary)
        {
            summary.racePrivate = own;
            ZVCUIEvent.OpenedInstance?.RefreshUI();
        }
    }
}
