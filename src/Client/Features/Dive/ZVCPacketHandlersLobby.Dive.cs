/*
 * Takes the server's answers and notices about dives into the user's data and then tells the
 * scene. Answers are checked for an error first. The data changes whatever scene is open, while
 * the scenes of the dive hear of most messages just when they are current, and after the change,
 * so that they draw the new state. The date of the next ticket charge is different: it is stored
 * in the scene for choosing dives even while another is open.
 */
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

// The record of the run is the player's. The board may have been left when an answer comes.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_DIVE_START_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || UserData is not { } user)
        {
            return;
        }

        user.m_DiveGameData = sPacket.diveGameData;
        user.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
        if (user.m_WorldmapData.GetCityData(sPacket.cityID) is { worldMapEventGroup: var found } && sPacket.diveGameData is { } dive)
        {
            // Ties the run to the city that found it. ZVCUIDiveReadySlot.IsUnderWay asks for the
            // city by the same uid.
            found.eventUid = dive.DiveUid;
            CheckEvent(ZVMWorldMapEventTemplet.Find(found.worldmapEventID), dive);
        }

        ZVMDiveGameManager.UpdateAllDiveDeckState(ZVM_DECK_STATE.DECK_STATE_DIVE, user);
        ZVCDiveGame.ClearReservedUnitDieShow();
        ZVC_SCEN_DIVE.SetIntro(true);
        ZVC_SCEN_DIVE.SetSectorAddEventWhenStart(true);
        ScenManager.ScenChangeFade(NSI_DIVE);
    }

    public static void OnRecv(ZVMPacket_DIVE_MOVE_FORWARD_ACK sPacket)
    {
        if (!CheckDive(sPacket.errorCode))
        {
            return;
        }

        // A move can bring a reward, which is credited here even if the board has been left.
        if (sPacket.diveSyncData?.RewardData is { } reward)
        {
            UserData?.GetReward(reward);
        }

        UserData?.m_DiveGameData?.UpdateDataByMove(sPacket.diveSyncData);
        if (ScenManager.GetNowScenID() == NSI_DIVE)
        {
            ZVC_SCEN_DIVE.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_DIVE_SELECT_ARTIFACT_ACK sPacket)
    {
        if (!CheckDive(sPacket.errorCode))
        {
            return;
        }

        UserData?.m_DiveGameData?.UpdateData(isWin: false, sPacket.diveSyncData);
        if (ScenManager.GetNowScenID() == NSI_DIVE)
        {
            ZVC_SCEN_DIVE.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_DIVE_SUICIDE_ACK sPacket)
    {
        if (!CheckDive(sPacket.errorCode) || UserData is not { m_DiveGameData: { } dive } user || sPacket.diveSyncData is not { } sync)
        {
            return;
        }

        ReserveFall(sync, ZVC_DIVE_GAME_UNIT_DIE_TYPE.NDGUDT_WARP);
        dive.UpdateData(isWin: false, sync);
        // UpdateData has just renewed the player's state, so this check has to follow it. On
        // Annihilation the run ends and the result opens from any scene; otherwise the run goes
        // on, and the board is told if it is open.
        if (dive.Player?.PlayerBase.State == ZVMDivePlayerState.Annihilation)
        {
            EndDive(user, dive, sync, artifacts: null, stage: null);
            ScenManager.ScenChangeFade(NSI_DIVE_RESULT);
        }
        else if (ScenManager.GetNowScenID() == NSI_DIVE)
        {
            ZVC_SCEN_DIVE.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_DIVE_GIVE_UP_ACK sPacket)
    {
        if (!CheckDive(sPacket.errorCode))
        {
            return;
        }

        // Read before the record is cleared, since afterwards the run can no longer tell what kind
        // of dive it was.
        var isEventDive = UserData?.m_DiveGameData?.Floor?.Templet?.IsEventDive == true;
        if (UserData is { } user)
        {
            ZVMDiveGameManager.FreeCityOfRun(user);
            user.ClearDiveGameData();
        }

        switch (ScenManager.GetNowScenID())
        {
            case NSI_DIVE:
                ZVC_SCEN_DIVE.OnRecv(sPacket, isEventDive);
                break;
            case NSI_DIVE_READY:
                ZVC_SCEN_DIVE_READY.OnRecv(sPacket);
                break;
        }
    }

    public static void OnRecv(ZVMPacket_DIVE_AUTO_ACK sPacket)
    {
        // Check is used here and not CheckDive, so a refusal does not reach ZVCDiveGame.OnRefused.
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        UserData?.m_UserOption?.m_bAutoDive = sPacket.isAuto;
        if (ScenManager.GetNowScenID() == NSI_DIVE)
        {
            ZVC_SCEN_DIVE.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_DIVE_EXPIRE_NOT sPacket)
    {
        // The notice counts for the running stage alone. With stage 12 running, a notice for 15
        // changes nothing, and neither does one that comes without a run.
        if (UserData is not { m_DiveGameData.Floor.stageID: var running } user || running != sPacket.stageID)
        {
            return;
        }

        // Cleared first, so that the scenes told below no longer find the dive under way.
        user.ClearDiveGameData();
        ZVCUtil.ProcessDiveExpireTime();
        switch (ScenManager.GetNowScenID())
        {
            case NSI_HOME:
                ScenManager.Get_SCEN_HOME()?.OnRecv(sPacket);
                break;
            case NSI_WORLDMAP:
                ZVC_SCEN_WORLDMAP.OnRecv(sPacket);
                break;
            case NSI_DIVE_READY:
                ZVC_SCEN_DIVE_READY.OnRecv(sPacket);
                break;
            case NSI_DIVE:
                ZVC_SCEN_DIVE.OnRecv(sPacket);
                break;
        }
    }

    /// <summary>The choice of dives waits for this, also for a refusal.</summary>
    public static void OnRecv(ZVMPacket_DIVE_NEXT_RESET_TICKET_CHARGE_DATE_ACK sPacket)
    {
        ZVMPopUpBox.CloseWaitBox();
        var scene = ScenManager.Get_ZVC_SCEN_DIVE_READY();
        if (sPacket.errorCode == ZVM_ERROR_CODE.NEC_OK)
        {
            scene?.SetResetTicketChargeDate(sPacket.nextResetTicketChargeDate);
        }
        else
        {
            ZVCPopupMessageManager.AddPopupMessage(sPacket.errorCode);
        }

        // Comes after the date is set, so that the scene can use it at once. After a refusal it
        // goes on with the date it had.
        scene?.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_DIVE_RESET_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || UserData is not { } user)
        {
            return;
        }

        // With the clear records gone, dives count as not cleared again. This has to happen before
        // the scene redraws, as the cells ask CheckDiveClear.
        user.m_DiveClearData.Clear();
        user.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
        if (ScenManager.GetNowScenID() == NSI_DIVE_READY)
        {
            ZVC_SCEN_DIVE_READY.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_DIVE_RESET_TICKET_CHARGE_NOT sPacket)
    {
        UserData?.GetReward(sPacket.rewardData);
        ScenManager.Get_ZVC_SCEN_DIVE_READY()?.SetResetTicketChargeDate(sPacket.nextResetTicketChargeDate);
        if (ScenManager.GetNowScenID() == NSI_DIVE_READY)
        {
            ZVC_SCEN_DIVE_READY.OnRecv(sPacket);
        }
    }

    /// <summary>
    /// Besides the usual check, a refusal is passed on to ZVCDiveGame.OnRefused. Callers must
    /// return on false, before they touch the record of the run.
    /// </summary>
    static bool CheckDive(ZVM_ERROR_CODE errorCode)
    {
        if (Check(errorCode))
        {
            return true;
        }

        ZVCDiveGame.OnRefused();
        return false;
    }

    /// <summary>Logs an event that does not fit. The server has let the squads in, so the dive goes on.</summary>
    static void CheckEvent(ZVMWorldMapEventTemplet? found, ZVMDiveGameData dive)
    {
        // A missing event also lands here, since null differs from WET_DIVE. The second message is
        // for a dive event that names another stage, such as 7 while the run is at 9.
        if (found?.eventType != ZVM_WORLDMAP_EVENT_TYPE.WET_DIVE)
        {
            Log.Error("FATAL : Dive event가 없는 도시의 dive에 진입 성공. 서버 로직 에러");
        }
        else if (found.stageID != dive.Floor?.stageID)
        {
            Log.Error("FATAL : Dive event가 지정하는 dive stage와 다른 dive에 진입. 서버 로직 에러");
        }
    }
}
