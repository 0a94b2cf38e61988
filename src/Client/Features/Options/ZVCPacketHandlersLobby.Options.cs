namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_GAME_OPTION_CHANGE_ACK sPacket)
    {
        ZVMPopUpBox.CloseWaitBox();
        if (!ZVCPacketHandlers.Check_ZVM_ERROR_CODE(sPacket.errorCode) || ZVCScenManager.CurrentUserData()?.m_UserOption is not { } record)
        {
            return;
        }

        record.m_bActionCamera = sPacket.isActionCamera;
        record.m_bTrackCamera = sPacket.isTrackCamera;
        record.m_bViewSkillCutIn = sPacket.isViewSkillCutIn;
        record.m_bDefaultPvpAutoRespawn = sPacket.defaultPvpAutoRespawn;
        record.m_bAutoSyncFriendDeck = sPacket.autoSyncFriendDeck;
        ZVCGameClient.OnRecv(sPacket);
        ZVCScenManager.GetScenManager()?.GetGameOptionData().ConfirmServerOption();
    }

    public static void OnRecv(ZVMPacket_UPDATE_PVP_INVITATION_OPTION_ACK sPacket)
    {
        ZVMPopUpBox.CloseWaitBox();
        if (
            ZVCPacketHandlers.Check_ZVM_ERROR_CODE(sPacket.errorCode) && ZVCScenManager.GetScenManager()?.GetGameOptionData() is { } options
        )
        {
            ZVCScenManager.CurrentUserData()?.m_UserOption.privatePvpInvitation = sPacket.value;
            options.ConfirmPrivatePvpInvite(sPacket.value);
            options.Save();
            ZVCUIGameOption.CheckInstanceAndClose();
        }
    }

    public static void OnRecv(ZVMPacket_TESSAL_COUPON_USE_ACK sPacket)
    {
        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(sPacket.errorCode))
        {
            ZVCPopupMessageManager.AddPopupMessage(
                ZVCStringTable.GetString("SI_PF_OPTION_ACCOUNT_COUPON_SUCCESS"),
                ZVCPopupMessage.eMessagePosition.Middle,
                bIsRefusal: false
            );
        }
    }
}
