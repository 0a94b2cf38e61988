namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    /// <summary>The friends screen, while the player is there.</summary>
    static ZVCUIFriend? FriendScreen => ScenManager.Get_ZVC_SCEN_FRIEND()?.Screen;

    public static void OnRecv(ZVMPacket_FRIEND_LIST_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        switch (sPacket.friendListType)
        {
            case ZVM_FRIEND_LIST_TYPE.FRIEND:
                ZVCFriendManager.SetFriendList(sPacket.list);
                break;
            case ZVM_FRIEND_LIST_TYPE.RECEIVE_REQUEST:
                ZVCFriendManager.SetReceivedREQList(sPacket.list);
                break;
            case ZVM_FRIEND_LIST_TYPE.BLOCKER:
                ZVCFriendManager.SetBlockList(sPacket.list);
                break;
        }

        RefreshFriends();
        FriendScreen?.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_FRIEND_SEARCH_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            FriendScreen?.OnRecv(sPacket);
            ZVC_SCEN_GUILD_LOBBY.Current?.OnRecv(sPacket.list);
        }
    }

    public static void OnRecv(ZVMPacket_FRIEND_RECOMMEND_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            FriendScreen?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_FRIEND_REQUEST_ACK sPacket)
    {
        if (!CheckAndCloseProfile(sPacket.errorCode))
        {
            return;
        }

        switch (ScenManager.GetNowScenID())
        {
            case ZVM_SCEN_ID.NSI_WARFARE_GAME:
                Prompts.Report("SI_DP_FRIEND_ADD_REQ_COMPLETE");
                break;
            case ZVM_SCEN_ID.NSI_OFFICE:
                Prompts.Tell("SI_DP_FRIEND_ADD_REQ_COMPLETE", static () => Prompts.Report("SI_OFFICE_BIZ_CARD_SENT"));
                break;
            default:
                Prompts.Tell("SI_DP_FRIEND_ADD_REQ_COMPLETE");
                break;
        }

        FriendScreen?.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_FRIEND_REQUEST_NOT sPacket)
    {
        ZVCFriendManager.AddReceivedREQ(sPacket.friendProfileData.commonProfile.friendCode);
        RefreshFriends();
        FriendScreen?.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_FRIEND_CANCEL_REQUEST_ACK sPacket)
    {
        if (CheckAndCloseProfile(sPacket.errorCode))
        {
            FriendScreen?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_FRIEND_CANCEL_REQUEST_NOT sPacket)
    {
        ZVCFriendManager.RemoveReceivedREQ(sPacket.friendCode);
        RefreshFriends();
        FriendScreen?.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_FRIEND_ACCEPT_ACK sPacket)
    {
        if (!CheckAndCloseProfile(sPacket.errorCode))
        {
            return;
        }

        if (sPacket.isAllow)
        {
            ZVCFriendManager.AddFriend(sPacket.friendCode);
            // The reply has only the code: without the record nobody can be listed in the chat.
            ZVCPacketSender.Send_ZVMPacket_FRIEND_LIST_REQ(ZVM_FRIEND_LIST_TYPE.FRIEND);
        }

        ZVCFriendManager.RemoveReceivedREQ(sPacket.friendCode);
        FriendScreen?.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_FRIEND_ACCEPT_NOT sPacket)
    {
        if (sPacket.isAllow)
        {
            ZVCFriendManager.AddFriend(sPacket.friendProfileData);
            ZVCChatManager.AddFriend(sPacket.friendProfileData.commonProfile);
        }

        RefreshFriends();
        FriendScreen?.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_FRIEND_DELETE_ACK sPacket)
    {
        if (CheckAndCloseProfile(sPacket.errorCode))
        {
            Forget(sPacket.friendCode);
            RefreshFriends();
            FriendScreen?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_FRIEND_DELETE_NOT sPacket)
    {
        Forget(sPacket.friendCode);
        RefreshFriends();
        FriendScreen?.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_FRIEND_BLOCK_ACK sPacket)
    {
        if (!CheckAndCloseProfile(sPacket.errorCode))
        {
            return;
        }

        if (sPacket.isCancel)
        {
            Prompts.Tell("SI_DP_FRIEND_BLOCK_CANCEL_NOTICE");
            ZVCFriendManager.RemoveBlockUser(sPacket.friendCode);
        }
        else
        {
            Forget(sPacket.friendCode);
            ZVCFriendManager.AddBlockUser(sPacket.friendCode);
        }

        ScenManager.Get_SCEN_HOME()?.UpdateRightSide3DButton(ZVCUILobby.eUIMenu.Friends);
        ZVCPopupPrivateChatLobby.OpenedInstance?.OnRecvFriendBlock(sPacket.friendCode);
        FriendScreen?.OnRecv(sPacket);
    }

    static bool CheckAndCloseProfile(ZVM_ERROR_CODE errorCode)
    {
        if (!Check(errorCode))
        {
            return false;
        }

        ZVCPopupFriendInfo.CheckInstanceAndClose();
        return true;
    }

    static void Forget(long friendCode)
    {
        ZVCFriendManager.DeleteFriend(friendCode);
        ZVCChatManager.RemoveFriendByFriendCode(friendCode);
    }

    static void RefreshFriends()
    {
        ScenManager.Get_SCEN_HOME()?.UpdateRightSide3DButton(ZVCUILobby.eUIMenu.Friends);
        ZVCPopupFriendInfo.OpenedInstance?.RefreshButtons();
        ZVCPopupPrivateChatLobby.OpenedInstance?.RefreshUI(bResetScroll: false);
    }
}
