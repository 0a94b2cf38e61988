using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

// Answers are entered into the record here; the warfare scene, where it is the current one, shows them.
public static partial class ZVCPacketHandlersLobby
{
    static ZVC_SCEN_WARFARE_GAME? WarfareScene =>
        ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_WARFARE_GAME ? ScenManager.Get_ZVC_SCEN_WARFARE_GAME() : null;

    static ZVCWarfareGame? WarfareMap => WarfareScene is null ? null : ZVCWarfareGame.OpenedInstance;

    public static void OnRecv(ZVMPacket_WARFARE_GAME_START_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            if (ZVCRepeatOperaion.Current is { m_bIsOnGoing: true } repeat)
            {
                ZVCPopupOKCancel.ClosePopupBox();
                repeat.Stop(ErrorTexts.Find(sPacket.errorCode.ToString()));
                ZVCPopupRepeatOperation.Instance?.OpenForResult(null);
            }

            WarfareMap?.m_ZVCWarfareGameHUD.SetActiveRepeatOperationOnOff(false);
            WarfareMap?.SetUserUnitDeckWarfareState();
            return;
        }

        UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
        ScenManager.SetWarfareGameData(sPacket.warfareGameData);
        WarfareScene?.OnRecv(sPacket);
        var map = ZVCWarfareManager.GetWarfareStrID(sPacket.warfareGameData.warfareTempletID);
        if (WarfareScene is not null && UserData?.CheckWarfareClear(map) == false)
        {
            StoredSettings.Store.SetInt(ZVCUtil.GetEnteredKey(UserData, map), 0);
        }
    }

    public static void OnRecv(ZVMPacket_WARFARE_GAME_NEXT_ORDER_ACK sPacket)
    {
        WarfareMap?.InitWaitNextOrder();
        WarfareMap?.SetPause(false);
        if (
            sPacket.errorCode
            is NEC_FAIL_WARFARE_GAME_NEXT_ORDER_WARFARE_STATE_INGAME_PLAYING
                or NEC_FAIL_WARFARE_GAME_CANNOT_GET_NEXT_ORDER_AT_TURN_A
        )
        {
            Log.Warn($"ZVMPacket_WARFARE_GAME_NEXT_ORDER_ACK - errorCode : {sPacket.errorCode}");
            ZVMPopUpBox.CloseWaitBox();
            return;
        }

        if (sPacket.errorCode == NEC_FAIL_WARFARE_NOT_ENOUGH_SUPPLEMENT && WarfareScene is not null && ZVCRepeatOperaion.IsRunning)
        {
            ZVMPopUpBox.CloseWaitBox();
            WarfareMap?.SetPause(true);
            ZVCRepeatOperaion.Current!.Stop(ErrorTexts.Find(sPacket.errorCode.ToString()));
            ZVCPopupRepeatOperation.Instance?.OpenForResult(static () => WarfareMap?.SetPause(false));
            return;
        }

        if (Check(sPacket.errorCode))
        {
            ZVCUIGameOption.CheckInstanceAndClose();
            WarfareMap?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_WARFARE_GAME_MOVE_ACK sPacket)
    {
        WarfareMap?.SetPause(false);
        if (Check(sPacket.errorCode))
        {
            WarfareMap?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_WARFARE_GAME_TURN_FINISH_ACK sPacket)
    {
        WarfareMap?.SetPause(false);
        if (Check(sPacket.errorCode))
        {
            WarfareMap?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_WARFARE_GAME_GIVE_UP_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        StopWarfare();
        WarfareScene?.OnRecv(sPacket);
        if (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_EPISODE)
        {
            ZVC_SCEN_EPISODE.OnRecv(sPacket);
        }

        // In a palace the player wanted to begin its battle instead.
        ZVCUIShadowBattle.OpenedInstance?.StartCurrentBattle();
    }

    public static void OnRecv(ZVMPacket_WARFARE_GAME_AUTO_ACK sPacket)
    {
        var isAwaited = WarfareMap is { WaitAutoPacket: true };
        if (isAwaited)
        {
            WarfareMap!.WaitAutoPacket = false;
            WarfareMap.SetPause(false);
        }

        if (!ZVCPacketHandlers.Check_ZVM_ERROR_CODE(sPacket.errorCode, bCloseWaitBox: isAwaited))
        {
            return;
        }

        if (UserData is { m_UserOption: var option })
        {
            (option.m_bAutoWarfare, option.m_bAutoWarfareRepair) = (sPacket.isAuto, sPacket.isAutoRepair);
            WarfareMap?.SetActiveAutoOnOff(sPacket.isAuto, sPacket.isAutoRepair);
        }
    }

    public static void OnRecv(ZVMPacket_WARFARE_GAME_USE_SERVICE_ACK sPacket)
    {
        WarfareMap?.SetPause(false);
        if (Check(sPacket.errorCode))
        {
            ZVCWarfareManager.UseService(UserData, ScenManager.WarfareGameData, sPacket);
            UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
            WarfareMap?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_WARFARE_RECOVER_ACK sPacket)
    {
        WarfareMap?.SetPause(false);
        if (Check(sPacket.errorCode))
        {
            UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
            WarfareMap?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_WARFARE_FRIEND_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCWarfareManager.SetSupportList(sPacket.friends, sPacket.guests);
            WarfareMap?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_WARFARE_EXPIRED_NOT sPacket)
    {
        StopWarfare();
        ZVCUtil.ProcessWFExpireTime();
        WarfareMap?.ForceBack();
        ZVCUIEpisodeViewer.OpenedInstance?.UpdateINGWarfareDirectGoUI();
        if (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_OPERATION)
        {
            ZVC_SCEN_OPERATION.OnRecv(sPacket);
        }
        else if (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_HOME)
        {
            ScenManager.Get_SCEN_HOME()?.OnRecv(sPacket);
        }
    }

    static void StopWarfare()
    {
        ScenManager.WarfareGameData?.warfareGameState = NWGS_STOP;
        UserData?.m_ArmyData.ResetDeckStateOf(ZVM_DECK_STATE.DECK_STATE_WARFARE);
    }
}
