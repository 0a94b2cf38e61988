using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_ACCOUNT_UNLINK_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        Auth.ResetConnection();
        MoveToLogin();
    }

    public static void OnRecv(ZVMPacket_ACCOUNT_KICK_NOT sPacket)
    {
        ZVMPopUpBox.OpenWaitBox();
        Auth.Logout(OnLogoutComplete);
    }

    public static void OnLogoutComplete(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        if (!CheckError(resultCode, additionalError))
        {
            return;
        }

        ScenManager.Get_SCEN_HOME()?.ResetFirstLobby();
        Prompts.Tell("SI_DP_QOB_LOGOUT_SUCCESS", MoveToLogin);
    }

    public static void OnRecv(ZVMPacket_CHANGE_NICKNAME_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || UserData is not { } user)
        {
            return;
        }

        user.m_UserNickName = sPacket.nickname ?? "";
        user.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
        ZVCPopupNickname.CheckInstanceAndClose();
        ZVCUIUserInfo.OpenedInstance?.RefreshNickname();
        if (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_HOME)
        {
            ScenManager.Get_SCEN_HOME()?.RefreshNickname();
        }

        FriendScreen?.m_ZVCUIFriendMyProfile.Refresh();
        Statistics.LogClientAction(ZVCPMStatistics.eClientAction.PlayerNameChanged);
    }

    public static void OnRecv(ZVMPacket_UPDATE_NICKNAME_NOT sPacket)
    {
        if (UserData is { } user)
        {
            user.m_UserNickName = sPacket.nickname ?? "";
        }
    }

    /// <summary>An item that recharges with time has done so.</summary>
    public static void OnRecv(ZVMPacket_CHARGE_ITEM_NOT sPacket)
    {
        if (sPacket.itemData is not { ItemID: not 0 } item || UserData is not { } user)
        {
            return;
        }

        user.SetUpdateDate(sPacket);
        user.m_InventoryData.UpdateItemInfo(item);
        ScenManager.Get_SCEN_HOME()?.RefreshRechargeZeroduze();
    }

    public static void OnRecv(ZVMPacket_UPDATE_MARKET_REVIEW_ACK sPacket)
    {
        if (sPacket.errorCode == ZVM_ERROR_CODE.NEC_OK)
        {
            Marketing.SetMarketReviewCompleted();
        }
    }

    public static void OnRecv(ZVMPacket_ACCOUNT_LINK_ACK sPacket) => Check(sPacket.errorCode);

    public static void OnRecv(ZVMPacket_ACCOUNT_LEAVE_STATE_ACK sPacket) { }

    public static void OnRecv(ZVMPacket_SURVEY_COMPLETE_ACK sPacket) => Check(sPacket.errorCode);

    // The link of two accounts: the manager checks the replies itself.
    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_ACK sPacket) => ZVCAccountLinkMgr.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_NOT sPacket) => ZVCAccountLinkMgr.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_ACK sPacket) => ZVCAccountLinkMgr.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_NOT sPacket) => ZVCAccountLinkMgr.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_SELECT_USERDATA_ACK sPacket) => ZVCAccountLinkMgr.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_SUCCESS_NOT sPacket) => ZVCAccountLinkMgr.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_ACK sPacket) => ZVCAccountLinkMgr.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_NOT sPacket) => ZVCAccountLinkMgr.OnRecv(sPacket);
}
